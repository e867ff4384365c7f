import * as build from './build-commands';
import type { CellularSettings, DeviceRecord, FlowSensor, Pump, SmartAccessory } from '@/schema/device';
import { read, readActiveDeviceId } from '@/db/core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { deviceIsa } from '@/models/device-models';
import { isTimeSure } from './time-of-day';
import { randomHostName } from '@/data/device/identity';
import { writeTo } from './write';

/** The function that sends the device what `command` makes of the other arguments. */
const writer =
  <Args extends readonly unknown[]>(command: (...args: Args) => DeviceCommand) =>
  async (deviceId: string | undefined, ...args: Args): Promise<void> => {
    await writeTo(deviceId, command(...args));
  };

/** Sends a command that the caller has put together, as for the settings of a controller. */
export const tell = writer((command: DeviceCommand) => command);

/** The function that sends a command which says everything by its name. */
const plain = (event: Plain) => writer(() => ({ event }));
type Plain = {
  [Name in DeviceCommand['event']]: { event: Name } extends DeviceCommand<Name> ? Name : never;
}[DeviceCommand['event']];

export const setProgram = writer(build.setProgram);
export const setActivePrograms = writer(build.setActivePrograms);
export const getActivePrograms = plain('get_active_programs');

export const getDeviceInfo = plain('get_device_info');
export const getDeviceStatus = plain('get_device_status_info');
export const getInstantaneousFlow = plain('get_instantaneous_flow');
export const getDeviceHealth = plain('get_device_health');
export const getBatteryStatus = plain('get_battery_status');
export const getSmartAccessories = plain('get_smart_accessories');
const networkStatus = (network_interface: 'wifi_interface' | 'ethernet_interface') =>
  writer(() => ({ event: 'get_network_status', network_interface }));
export const getNetworkStatus = networkStatus('wifi_interface');

/** Asks for the state of the battery, in the way of the device's kind; one without a battery is asked nothing. */
export async function getBatteryInfo(device: DeviceRecord): Promise<void> {
  if (!deviceIsa(device, 'device-feature/battery-operated')) return;
  const ask = deviceIsa(device, 'comm-model/ble-mesh') ? getDeviceHealth : getBatteryStatus;
  await ask(device.id);
}

const placeOf = (deviceId: string | undefined) => read('records.devices', {})[deviceId ?? ''];

/** Sets the device's clock, unless the phone doesn't know the time well enough. */
export async function setDateTime(deviceId = readActiveDeviceId()): Promise<void> {
  if (await isTimeSure()) await writeTo(deviceId, build.setDateTime(placeOf(deviceId)));
}

/** Sets the clock in both of the ways that devices know: by the date and time, and by the seconds since 1970. */
export async function setTime(deviceId = readActiveDeviceId()): Promise<void> {
  if (!(await isTimeSure())) return;
  await writeTo(deviceId, build.setDateTime(placeOf(deviceId)));
  await writeTo(deviceId, build.setEpochTime(placeOf(deviceId)));
}

export const setManualPresetRuntime = writer((preset_run_time_sec: number) => ({
  event: 'set_manual_preset_runtime',
  preset_run_time_sec,
}));
export const setUiLockout = writer((ui_lockout_enabled: boolean) => ({
  event: 'set_settings',
  ui_lockout_enabled,
}));
export const setLight = writer((ui_lights_enabled: boolean) => ({
  event: 'set_settings',
  ui_lights_enabled,
}));
export const setStationConfigs = writer(build.setStationConfigs);
export const setSmartAccessories = writer((smart_accessories: readonly SmartAccessory[]) => ({
  event: 'set_smart_accessories',
  smart_accessories,
}));
export const setCellularSleepSettings = writer(({ sleep_settings = [] }: CellularSettings) => ({
  event: 'set_cellular_sleep_settings',
  sleep_settings,
}));

/** Lets the device report its flow every so often, for as long as said. */
export const enableFlowSensorEvent = writer((seconds: number, intervalMs: number) => ({
  event: 'get_flow_sensor_data',
  send_data_duration_sec: seconds,
  send_data_interval_milli_sec: intervalMs,
}));

/** Tells the device where it finds the cloud: at the host, or at any of those that the settings name. */
export async function setServerHostName({
  host = randomHostName(),
  deviceId = readActiveDeviceId(),
}: { readonly host?: string; readonly deviceId?: string } = {}): Promise<void> {
  if (host === undefined) throw new Error('No address of the cloud is known');
  await writeTo(deviceId, { event: 'set_server_host_name', server_host_name: host });
}

export const meshAssignBridgeDeviceId = writer((bridge_device_id: number) => ({
  event: 'mesh_assign_bridge_device_id',
  bridge_device_id,
}));
export const setMeshDeviceId = writer((mesh_device_id: number) => ({
  event: 'set_mesh_device_id',
  mesh_device_id,
}));

export const resetDevice = plain('reset_device');
export const resetDeviceConnection = plain('reset_device_connection');
export const enableDebugOutput = writer((enabled: boolean) => ({ event: 'enable_debug_output', enabled }));

/*
 * The app itself doesn't use these, and the linter sees to that: they send a command and wait for nothing. What people
 * press goes through `command`, and whoever needs the answer asks.
 */
export const waterStations = writer(build.waterStations);
export const stopWatering = plain('stop_watering');
export const skipStation = plain('skip_active_station');
export const setAutoMode = writer(() => ({ event: 'change_mode', mode: 'auto' }));
export const setOffMode = writer(() => ({ event: 'change_mode', mode: 'off' }));
/** Hours; 0 ends a delay. */
export const rainDelay = writer((delay: number) => ({ event: 'rain_delay', delay }));
export const getCellularStatus = plain('get_cellular_status');
export const getStationConfigs = plain('get_station_configs');
export const getEthernetStatus = networkStatus('ethernet_interface');
export const setPumpConfigs = writer((pumps: readonly Pump[]) => ({ event: 'set_pump_configs', pumps }));
export const flowSensorParams = writer((flow_sensors: readonly FlowSensor[]) => ({
  event: 'flow_sensor_params',
  flow_sensors,
}));
export const syncRequest = plain('sync_request');
export const subscribeDevice = plain('subscribe_device');
