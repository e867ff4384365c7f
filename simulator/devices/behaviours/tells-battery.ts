import type { Behaviour, SimulatedDevice } from '../device';

const tellBattery = (device: SimulatedDevice) =>
  device.say({ event: 'battery_status', mv: device.state.battery?.mv, charging: false });

/** Tells how much its batteries have left. */
export const tellsBattery: Behaviour = {
  hears: { get_battery_status: tellBattery, get_device_health: tellBattery },
};
