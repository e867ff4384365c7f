import type { Behaviour, SimulatedDevice } from '../device';
import { DateTime } from 'luxon';
import { watchPrograms } from './runs-programs';

/** A device believes the clock time that it is told; which zone that is meant for it can't know. */
function setClock(device: SimulatedDevice, told: DateTime) {
  const here = told.setZone(device.state.timezone_id, { keepLocalTime: true });
  device.change({ clock_ahead_ms: here.toMillis() - device.clock.now() });
  watchPrograms(device);
}

/** Has a clock of its own, which can be set. */
export const keepsTime: Behaviour = {
  hears: {
    set_date_time: (device, { current_time_iso8601: text }) =>
      setClock(device, DateTime.fromISO(text, { setZone: true })),
    set_epoch_time: (device, { time_sec_epoch_utc: seconds, timezone_offset_sec: offset }) =>
      setClock(device, DateTime.fromSeconds(seconds + offset, { zone: 'UTC' })),
  },
};
