import type { Behaviour, SimulatedDevice } from '../device';

const tellStatus = (device: SimulatedDevice) => {
  device.note({ status_updated_at: device.clock.iso(), timestamp: device.clock.iso() });
  device.say({ event: 'device_status', ...device.state.status });
};

/** Says hello when it is switched on, and how it is when it is asked. */
export const hello: Behaviour = {
  wakes: device =>
    device.say({
      event: 'device_connected',
      num_stations: device.state.num_stations,
      timestamp: device.clock.iso(),
    }),
  hears: { get_device_status_info: tellStatus },
};
