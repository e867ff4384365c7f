import { type DeviceState, newDevice } from './state';
import { behavioursOf, needsHub } from './families';
import { isUp, uplinks } from './uplinks';
import { keepLog, keepReport } from '../cloud/reports';
import { plannedSlots, programInstructions } from './instructions';
import type { Clock } from '../clock';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { Faults } from '../faults';
import type { Habits } from '../habits';
import { SimulatedDevice } from './device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import type { Tables } from '../cloud/tables';
import { plannedModes } from './scheduled-modes';
import { wifi } from '../wifi/networks';

interface Parts {
  readonly clock: Clock;
  readonly faults: Faults;
  readonly tables: Tables;
  readonly habits: Habits;
  /** A device has another way to the cloud, or none. */
  readonly moved: () => void;
  readonly download: (url: string) => Uint8Array | undefined;
  /** Brings people what a device said. */
  readonly tell: (device: DeviceRecord, event: DeviceEvent) => void;
}

/** What the device was told when it was set up. */
const settingsOf = (record: DeviceRecord): Partial<DeviceState> => ({
  timezone_id: record.timezone?.timezone_id ?? 'UTC',
  zones: record.zones ?? [],
  pumps: record.pumps ?? [],
  flow_sensors: record.flow_sensors ?? [],
  smart_accessories: record.smart_accessories ?? [],
  sleep_settings: record.cellular_settings?.sleep_settings ?? [],
  local_ui_settings: record.local_ui_settings ?? {},
});

/** The key that it got when it was set up: one of its own, or the one that its group shares. */
const keyOf = ({ ble_network_key, mesh_id, network_topology_id }: DeviceRecord, tables: Tables) =>
  ble_network_key ??
  tables.meshes.find(mesh_id ?? '')?.ble_network_key ??
  tables.network_topologies.find(network_topology_id ?? '')?.network_key;

/** The numbers of the device and of its hub in their mesh. */
function meshNumbers({ id, mesh_id }: DeviceRecord, tables: Tables) {
  const { bridge_device_id, devices = [] } = tables.meshes.find(mesh_id ?? '') ?? {};
  const numberOf = (wanted: string | null | undefined) => {
    const member = devices.find(({ device_id }) => device_id === wanted);
    return member?.ble_device_id === undefined ? undefined : Number(member.ble_device_id);
  };
  return { mesh_device_id: numberOf(id), bridge_device_id: numberOf(bridge_device_id) };
}

/** A device that was there before anybody looked has all that it needs. */
const stateOf = (record: DeviceRecord, tables: Tables): DeviceState => ({
  ...newDevice({
    mac_address: record.mac_address ?? '',
    hardware_version: record.hardware_version ?? '',
    firmware_version: record.firmware_version ?? '',
    num_stations: record.num_stations ?? 0,
  }),
  ...settingsOf(record),
  status: record.status ?? {},
  usual_mode: record.status?.run_mode === 'off' ? 'off' : 'auto',
  battery: record.battery,
  network_key: keyOf(record, tables),
  ...meshNumbers(record, tables),
  uplinks: { [record.network_interface ?? 'wifi']: uplinks.connected },
  wifi_name: wifi.home.ssid,
  is_wifi_open: false,
});

/** Of the mobile network the cloud knows by itself. */
const byCellular = ({ state }: SimulatedDevice): Partial<DeviceRecord> =>
  isUp(state.uplinks.cellular) ? { network_interface: 'cellular' } : {};

/** How long before a planned mode begins a device is told: a program of that very minute already goes by it. */
const toldAheadMs = 1_000;

/** All devices there are, and their way to the cloud. */
export class DeviceFleet {
  readonly #devices = new Map<string, SimulatedDevice>();
  readonly #parts: Parts;
  /** Until when the cloud has told each device of its planned mode. */
  readonly #toldMode = new Map<SimulatedDevice, number>();
  /** What each device's owner had planned when the cloud reached it last. */
  readonly #knownPlans = new Map<SimulatedDevice, string | undefined>();
  /** What the cloud has planned for each when it last reached it. */
  readonly #toldPrograms = new Map<SimulatedDevice, ReturnType<typeof plannedSlots>>();
  /** Where each program was on when the cloud told its device of it. */
  readonly #runsIn = new Map<string, string>();
  /** Since when those are gone of whom the cloud still believes that they are there. */
  readonly #gone = new Map<SimulatedDevice, number>();
  #forgetMode = () => {};

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  get all(): readonly SimulatedDevice[] {
    return [...this.#devices.values()];
  }

  find(mac: string | undefined): SimulatedDevice | undefined {
    return this.#devices.get(mac ?? '');
  }

  /** Switches a device on; whether someone owns it already is the cloud's business. */
  add(state: DeviceState): SimulatedDevice {
    const device = new SimulatedDevice(this.#parts, state, behavioursOf(state.hardware_version));
    this.#devices.set(device.mac, device);
    this.#toldMode.set(device, this.#parts.clock.now());
    device.connect({ send: event => this.#report(device, event), drop: () => {} });
    device.start();
    return device;
  }

  /** The cloud passes a command on to a device; one that is offline never gets it. */
  pass(record: DeviceRecord, command: DeviceCommand, drop: () => void): void {
    const device = this.find(record.mac_address);
    if (device && this.#isOnline(device)) device.hear(command, { drop });
  }

  /**
   * The cloud notices who has come or gone, and brings those that it reaches in step with their records. Whoever
   * comes, or comes back, says hello.
   */
  follow(): void {
    const { tables, clock } = this.#parts;
    for (const record of tables.devices.all) {
      const known = this.find(record.mac_address);
      const device = known ?? this.add(stateOf(record, tables));
      const isOnline = this.#isOnline(device);
      if (isOnline || !known) this.#instruct(device, record);
      const isBack = isOnline && this.#gone.delete(device);
      const isConnected =
        isOnline || (known !== undefined && record.is_connected === true && this.#isBelieved(device));
      if (record.is_connected === isConnected) {
        if (isBack) device.reachCloud();
        continue;
      }
      const since = isConnected ? { last_connected_at: clock.iso(), ...byCellular(device) } : {};
      const noticed = tables.devices.put({ ...record, ...since, is_connected: isConnected });
      if (known && record.type === 'flood_sensor') {
        keepLog(tables, noticed, 'connection_status_change', clock.iso(), { is_connected: isConnected });
      }
      if (isConnected) device.reachCloud();
    }
    this.#waitForMode();
  }

  /** Nobody tells the cloud that a device is gone: it notices when it has not heard of it for a while. */
  #isBelieved(device: SimulatedDevice): boolean {
    const { clock, faults, habits } = this.#parts;
    const macs = [device.mac, ...this.#hubsOf(device).map(({ mac_address }) => mac_address ?? '')];
    const said = macs.flatMap(mac => faults.msOf(mac, 'offline') ?? []);
    const noticesAfter = said[0] ?? habits.noticesLossAfterMs;
    const since = this.#gone.get(device) ?? clock.now();
    if (!this.#gone.has(device)) clock.after(noticesAfter, () => this.follow());
    this.#gone.set(device, since);
    if (clock.now() < since + noticesAfter) return true;
    this.#gone.delete(device);
    return false;
  }

  /** A device behind a hub gets no further than the hub does. */
  #isOnline(device: SimulatedDevice): boolean {
    if (device.has('offline') || device.state.is_in_bootloader === true) return false;
    if (!needsHub(device.state.hardware_version)) return Object.values(device.state.uplinks).some(isUp);
    return this.#hubsOf(device).some(({ mac_address = '' }) => {
      const hub = this.find(mac_address);
      return hub === undefined ? !this.#parts.faults.has(mac_address, 'offline') : this.#isOnline(hub);
    });
  }

  /** The hubs that understand the device: those who have its key, and in a mesh the one that it talks to. */
  #hubsOf({ mac, state }: SimulatedDevice): readonly DeviceRecord[] {
    const { devices, meshes, network_topologies: networks } = this.#parts.tables;
    const record = devices.all.find(one => one.mac_address === mac);
    const mesh = meshes.find(record?.mesh_id ?? '');
    const network = networks.find(record?.network_topology_id ?? '');
    const hub = mesh?.devices?.find(({ device_id }) => device_id === mesh.bridge_device_id)?.ble_device_id;
    const knowsHub = hub === undefined || Number(hub) === state.bridge_device_id;
    const isInMesh = mesh !== undefined && mesh.ble_network_key === state.network_key && knowsHub;
    const isInNetwork = network !== undefined && network.network_key === state.network_key;
    const ids = [
      ...(isInMesh ? [mesh.bridge_device_id] : []),
      ...(isInNetwork ? (network.bridge_devices ?? []).map(({ device_id: id }) => id) : []),
    ];
    return ids.flatMap(id => devices.find(id ?? '') ?? []);
  }

  #recordOf(device: SimulatedDevice): DeviceRecord | undefined {
    return this.#parts.tables.devices.all.find(record => record.mac_address === device.mac);
  }

  #instruct(device: SimulatedDevice, record: DeviceRecord) {
    const { tables, clock } = this.#parts;
    device.change(settingsOf(record));
    const programs = tables.sprinkler_timer_programs.all.filter(({ device_id: id }) => id === record.id);
    const planned = plannedSlots(programs, device.wallTime.toISODate() ?? '');
    const left = this.#placesLeft(programs);
    const instructions = programInstructions(
      planned,
      device.state.programs,
      this.#toldPrograms.get(device),
    ).filter(({ program }) => planned[program] !== undefined || !left.includes(program));
    this.#toldPrograms.set(device, planned);
    for (const command of instructions) device.obey(command);
    const soon = clock.now() + toldAheadMs;
    const { last } = plannedModes(record, soon);
    const plan = JSON.stringify(record.scheduled_modes);
    // What people have planned for a device while it was away waits for it.
    const isNews = record.is_connected === false && this.#knownPlans.get(device) !== plan;
    if (last && (isNews || last.at > (this.#toldMode.get(device) ?? 0))) {
      device.obey({ event: 'change_mode', mode: last.mode });
    }
    this.#toldMode.set(device, soon);
    this.#knownPlans.set(device, plan);
  }

  /**
   * The places from which programs have gone elsewhere while they were on. The cloud tells a device what has become of a
   * program, not that its old place is free, so there it goes on. What comes over Bluetooth it leaves to the phone.
   */
  #placesLeft(programs: readonly SprinklerTimerProgram[]): readonly string[] {
    return programs.flatMap(({ id = '', program: slot, enabled, updated_via }) => {
      const before = this.#runsIn.get(id);
      if (before !== undefined && before !== slot && enabled === true) return before;
      if (enabled === true && typeof slot === 'string') this.#runsIn.set(id, slot);
      else if (updated_via !== 'ble') this.#runsIn.delete(id);
      return [];
    });
  }

  /** Comes back to the devices in time for the next planned mode. */
  #waitForMode() {
    this.#forgetMode();
    const { tables, clock } = this.#parts;
    const soon = clock.now() + toldAheadMs;
    const planned = tables.devices.all.filter(record => record.scheduled_modes);
    const next = Math.min(...planned.map(record => plannedModes(record, soon).next));
    if (next < Infinity) this.#forgetMode = clock.after(next - soon, () => this.follow());
  }

  #report(device: SimulatedDevice, event: DeviceEvent) {
    const record = this.#recordOf(device);
    if (!record || !this.#isOnline(device)) return;
    keepReport(this.#parts.tables, record, device.state, event);
    device.change({ watered: [] });
    this.#parts.tell(record, event);
  }
}
