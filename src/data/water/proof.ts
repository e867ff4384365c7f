import { type AnsweredCommand, type DeviceCommand, commands } from '@/lib/protocol/commands';
import { type Reported, type ReportedRun, reported, runsOneOf } from './reported';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';
import type { StationRunTime } from '@/schema/watering';
import { isInRainDelay } from '@/data/device/status';
import { runOf } from '@/data/watering-status/run';

/** Devices count in seconds. */
const slackMins = 1 / 60;

/**
 * All the stations that were asked for and no others, each for as long as it was to water. Some devices list only those
 * that are still to come, or none: then the one that is on speaks for itself, or for all.
 */
function hasStations({ stations, station: current }: ReportedRun, asked: readonly StationRunTime[]): boolean {
  const isAsked = (station: number | undefined) => asked.some(one => one.station === station);
  if (stations.length === 0) return isAsked(current);
  const isTold = ({ station, run_time }: StationRunTime) => {
    const told = stations.find(one => one.station === station);
    return told === undefined ? station === current : Math.abs(told.run_time - run_time) <= slackMins;
  };
  return stations.every(({ station }) => isAsked(station)) && asked.every(isTold);
}

/**
 * What the command asks to be watered: the slots of programs, or stations. Undefined for any command that asks for no
 * water: a device that is given nothing to water stops.
 */
export function wantedBy(command: DeviceCommand): string | readonly number[] | undefined {
  if (command.event !== 'change_mode' || command.mode !== 'manual') return undefined;
  const wanted = command.program ?? command.stations?.map(({ station }) => station) ?? [];
  return wanted.length > 0 ? wanted : undefined;
}

/**
 * The end of any run counts. After a program the next one may follow: the book asks about that, and nobody has to wait
 * for it.
 */
const isStopped = ({ run }: Reported): boolean => typeof run === 'string';

function isTurned(
  { mode, program: slots, stations = [] }: Extract<AnsweredCommand, { event: 'change_mode' }>,
  { mode: told, run }: Reported,
): boolean {
  if (mode !== 'manual') return told === mode;
  // Old timers answer with the mode alone.
  if (run === undefined) return told === mode;
  if (typeof run === 'string') return false;
  return slots === undefined ? run.program === 'manual' && hasStations(run, stations) : runsOneOf(run, slots);
}

/** The hours for which the device pauses, as far as the event tells them. */
function pauseIn(event: DeviceEvent): number | undefined {
  if (event.event === 'rain_delay') return event.delay;
  if (event.event !== 'device_status') return undefined;
  return isInRainDelay({ status: event }) ? event.rain_delay : 0;
}

/**
 * Whether the event shows that the device does what the command asked for. No event names the command that it answers,
 * so its content decides: that the device waters, say, proves no "off". `before` is its status at the time of the
 * command.
 */
export function proves(
  event: DeviceEvent,
  command: AnsweredCommand,
  before: DeviceStatus | undefined,
): boolean {
  const report = reported(event, before);
  switch (command.event) {
    case 'change_mode':
      return command.mode === 'manual' && wantedBy(command) === undefined
        ? isStopped(report)
        : isTurned(command, report);
    case 'stop_watering':
      return isStopped(report);
    case 'skip_active_station': {
      if (event.event === 'skip_active_station' || typeof report.run === 'string') return true;
      const station = report.run?.station;
      return station !== undefined && station !== runOf({ status: before })?.current_station;
    }
    case 'rain_delay':
      return Math.abs((pauseIn(event) ?? Infinity) - command.delay) < 1;
    default: {
      const answers: readonly string[] = commands[command.event].answers;
      return answers.includes(event.event);
    }
  }
}
