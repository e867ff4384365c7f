import type { DeviceRecord, Zone } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { bySlot } from '@/models/sprinkler-timer-program';
import { findMany } from '@/db/core';
import { isReadable } from '@/data/program/places';
import { nextStationRun } from '@/data/schedule';
import { ownPrograms } from '@/data/schedule/slots';
import { toMillis } from '@/util/time';

type Programs = readonly SprinklerTimerProgram[];

export const enabledProgramsOf = (deviceId: string): Programs =>
  findMany('records.sprinkler_timer_programs', { device_id: deviceId, enabled: true });

const waters = ({ run_times = [] }: SprinklerTimerProgram, { station }: Zone) =>
  run_times.some(entry => entry.station === station);

const programsWithZone = (programs: Programs, zone: Zone): Programs =>
  programs.filter(program => waters(program, zone));

/** The enabled programs that water the zone, in the order of their slots. */
export const findProgramsWithZone = (device: DeviceRecord, zone: Zone): Programs =>
  programsWithZone(enabledProgramsOf(device.id), zone).toSorted(bySlot);

/** Some program waters the zone, or the device at all, on days that only newer apps can read: nobody can tell here when. */
export const hasNewerProgram = (deviceId: string, station?: number): boolean =>
  ownPrograms(deviceId).some(
    ({ run_times = [], ...program }) =>
      program.enabled === true &&
      !isReadable(program) &&
      (station === undefined || run_times.length === 0 || run_times.some(run => run.station === station)),
  );

/** When the zone is watered next by a program, in epoch milliseconds. */
export const nextZoneStartTime = (
  device: DeviceRecord,
  { station }: Zone,
  now?: number,
): number | undefined => nextStationRun(device, station, now)?.start;

/** When the station was watered last, in epoch milliseconds. */
export function lastWateringEventStartTime(deviceId: string, station: number): number | undefined {
  const starts = findMany('records.watering_events', { device_id: deviceId })
    .flatMap(({ irrigation = [] }) => irrigation)
    .filter(event => event.station === station)
    .map(({ start_time }) => toMillis(start_time));
  return starts.length === 0 ? undefined : Math.max(...starts);
}

/** The program waters a zone that smart watering gives all it needs. */
export const isProgramOverWatering = (program: SprinklerTimerProgram, zone: Zone): boolean =>
  program.is_smart_program !== true && zone.smart_watering_enabled === true && waters(program, zone);

export const showsOverWateringIcon = (programs: Programs, zone: Zone): boolean =>
  programs.some(program => isProgramOverWatering(program, zone));
