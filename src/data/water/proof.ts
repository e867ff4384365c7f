import { type AnsweredCommand, commands } from '@/lib/protocol/commands';
import { type Said, type SaidRun, runsOneOf, said } from './said';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';
import type { StationRunTime } from '@/schema/watering';
import { isInRainDelay } from '@/data/device/status';
import { runOf } from '@/data/watering-status/run';

/** Devices count in seconds. */
const slackMins = 1 / 60;

/** All the stations that were asked for and no others, each for as long as it was to water. */
const hasStations = ({ stations, station: current }: SaidRun, asked: readonly StationRunTime[]): boolean =>
  stations.every(({ station }) => asked.some(one => one.station === station)) &&
  asked.every(({ station, run_time }) => {
    const told = stations.find(one => one.station === station);
    return told === undefined
      ? stations.length === 0 && station === current
      : Math.abs(told.run_time - run_time) <= slackMins;
  });

/** After a program the next one may follow: its end alone says nothing of a stop. */
function isStopped({ run }: Said, before: DeviceStatus | undefined): boolean {
  const { program = 'manual' } = runOf({ status: before }) ?? {};
  return run === 'idle' || (run === 'over' && program === 'manual');
}

function isTurned(
  { mode, program: slots, stations = [] }: Extract<AnsweredCommand, { event: 'change_mode' }>,
  { mode: told, run }: Said,
): boolean {
  if (mode !== 'manual') return told === mode;
  // Old timers say no more than that.
  if (run === undefined) return told === mode;
  if (typeof run === 'string') return false;
  return slots === undefined ? run.program === 'manual' && hasStations(run, stations) : runsOneOf(run, slots);
}

/** The hours for which it pauses, as far as the word tells them. */
function pauseIn(event: DeviceEvent): number | undefined {
  if (event.event === 'rain_delay') return event.delay;
  if (event.event !== 'device_status') return undefined;
  return isInRainDelay({ status: event }) ? event.rain_delay : 0;
}

/**
 * The device says what the command asked for, whoever has brought that about. No word names the command that it
 * answers, and that it waters, say, proves no "off". `before` is its status at the time of the command.
 */
export function proves(
  event: DeviceEvent,
  command: AnsweredCommand,
  before: DeviceStatus | undefined,
): boolean {
  const word = said(event, before);
  switch (command.event) {
    case 'change_mode': {
      const { mode, program, stations = [] } = command;
      // To water nothing is to stop.
      const isStop = mode === 'manual' && program === undefined && stations.length === 0;
      return isStop ? isStopped(word, before) : isTurned(command, word);
    }
    case 'stop_watering':
      return isStopped(word, before);
    case 'skip_active_station': {
      if (event.event === 'skip_active_station' || typeof word.run === 'string') return true;
      const station = word.run?.station;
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
