/*
 * Works out the flow from the run in progress and the device's clock, on request or by a timer
 * that sets itself again until the asked time is over.
 */
import type { Behaviour, SimulatedDevice } from '../device';
import { flowGpm } from '../steps';
import { flowing } from '../watering';

function tellFlow(device: SimulatedDevice) {
  const { state, clock } = device;
  const open = flowing(state);
  // At 2 gallons a minute, 90 seconds make 3 gallons; with nothing flowing all three numbers are
  // 0.
  const seconds = open ? (clock.now() - open.since) / 1_000 : 0;
  const gpm = open ? flowGpm(state, open.station) : 0;
  device.say({
    event: 'flow_sensor_state_changed',
    cycle_run_time_sec: Math.round(seconds),
    flow_rate_gpm: gpm,
    cycle_volume_gal: Math.round(((gpm * seconds) / 60) * 100) / 100,
  });
}

/** Tells how much water flows, once or every so often. */
export const measuresFlow: Behaviour = {
  hears: {
    get_instantaneous_flow: tellFlow,
    get_flow_sensor_data: (device, { send_data_duration_sec, send_data_interval_milli_sec: interval }) => {
      const end = device.clock.now() + send_data_duration_sec * 1_000;
      const tellAgain = () => {
        tellFlow(device);
        // With 5 seconds at an interval of 1,000 it tells five times, the last right at the end.
        if (device.clock.now() + interval <= end) device.later('flow', interval, tellAgain);
      };
      device.later('flow', interval, tellAgain);
    },
  },
};
