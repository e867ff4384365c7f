import { type Zone as Place, datetime, toIso } from '@/util/time';
import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { Zone } from '@/schema/device';
import { compactMap } from '@/util/collection';
import { programFields } from '@/lib/protocol/events';
import { trueNow } from '@/util/true-time';

/*
 * The commands whose content has to be worked out. Any other is written where it is needed, as in
 * `{ event: 'stop_watering' }`.
 */

/** Waters the stations one after another, in the given order. */
export const waterStations = (stations: readonly StationRunTime[]): DeviceCommand<'change_mode'> => ({
  event: 'change_mode',
  mode: 'manual',
  stations: stations.map(({ station, run_time }) => ({ station, run_time })),
});

/** The fields that devices keep of a program. */
export const slotFieldsOf = (program: object): Partial<DeviceCommand<'set_program'>> =>
  Object.fromEntries(
    Object.entries(program).filter(([name, value]) => Object.hasOwn(programFields, name) && value !== null),
  );

/** Puts the program in its slot. One without a slot has no place on a device. */
export function setProgram(program: SprinklerTimerProgram): DeviceCommand<'set_program'> {
  const slot = program.program ?? '';
  if (slot === '') throw new Error('The program has no slot');
  return { ...slotFieldsOf(program), event: 'set_program', program: slot };
}

/** Switches on the slots of these programs, and all others off. */
export const setActivePrograms = (
  programs: readonly Pick<SprinklerTimerProgram, 'program'>[],
): DeviceCommand<'set_active_programs'> => ({
  event: 'set_active_programs',
  programs: programs.map(({ program }) => program ?? '').filter(slot => slot !== ''),
});

/** Tells the device the names of its zones and what belongs to them. */
export const setStationConfigs = (zones: readonly Zone[]): DeviceCommand<'set_station_configs'> => ({
  event: 'set_station_configs',
  stations: zones.map(({ station, name, pump_ids, rain_sensor_ids, flow_sensor_ids }) =>
    compactMap({ station, name, pump_ids, rain_sensor_ids, flow_sensor_ids }),
  ),
});

/** Sets the clock to the time at the device, which may be far from the phone; the phone's own may be wrong. */
export const setDateTime = (device?: Place): DeviceCommand<'set_date_time'> => ({
  event: 'set_date_time',
  current_time_iso8601: toIso(datetime(trueNow(), device)),
});

export function setEpochTime(device?: Place): DeviceCommand<'set_epoch_time'> {
  const time = datetime(trueNow(), device);
  return {
    event: 'set_epoch_time',
    time_sec_epoch_utc: Math.floor(time.toSeconds()),
    timezone_offset_sec: time.offset * 60,
  };
}
