import type { Behaviour, SimulatedDevice } from '../device';

export const sayHello = (device: SimulatedDevice) =>
  device.say({
    event: 'device_connected',
    num_stations: device.state.num_stations,
    timestamp: device.clock.iso(),
  });

/** The whole of it. Flood sensors have a name of their own for that. */
export function tellStatus(device: SimulatedDevice) {
  device.note({ timestamp: device.clock.iso() });
  const { status } = device.state;
  const event = status.flood_alarm_status === undefined ? 'device_status' : 'fs_status_update';
  device.say({ event, ...status });
}

function tellModel(device: SimulatedDevice) {
  const { num_stations, firmware_version, hardware_version } = device.state;
  device.say({
    event: 'device_info',
    num_stations,
    fw_version: firmware_version,
    hw_version: hardware_version,
  });
}

/** How long a device takes to find the cloud again. */
const reconnectMs = 3_000;

/** Says hello when it reaches the cloud; what it is and how it is, when it is asked. */
export const hello: Behaviour = {
  connects: sayHello,
  hears: {
    get_device_status_info: tellStatus,
    onboarding_complete: tellStatus,
    get_device_info: tellModel,
    reset_device_connection: device => device.later('hello', reconnectMs, () => sayHello(device)),
  },
};
