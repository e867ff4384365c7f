import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';
import type { SocketPayload } from '@/lib/socket';
import { isEqual } from '@/util/equal';
import { isInRainDelay } from '@/data/device/status';
import { readEvent } from './read-event';
import { runOf } from '@/data/watering-status/run';

/** The status shows what the command asked for. `before` is the status at the time of the command. */
export function isDone(
  command: DeviceCommand,
  status: DeviceStatus,
  before: DeviceStatus | undefined,
): boolean {
  const run = runOf({ status });
  switch (command.event) {
    case 'change_mode': {
      const { mode, program: slots, stations = [] } = command;
      if (mode !== 'manual') return status.run_mode === mode;
      if (slots !== undefined) return run?.program !== undefined && slots.includes(run.program);
      return stations.length === 0 ? run === undefined : isEqual(run?.stations, stations);
    }
    case 'stop_watering':
      return run === undefined;
    case 'skip_active_station':
      return run?.current_station !== runOf({ status: before })?.current_station;
    case 'rain_delay':
      return (isInRainDelay({ status }) ? status.rain_delay : 0) === command.delay;
    default:
      return false;
  }
}

/** It tells of water, but not of all that was asked for: so it answers the command before. */
function lacksStations(payload: SocketPayload, command: DeviceCommand): boolean {
  const told = readEvent(payload);
  if (command.event !== 'change_mode' || told === undefined || !('stations' in told)) return false;
  const {
    stations = [],
    water_event_queue: queue = [],
    current_station: current,
  } = told as Partial<DeviceEvent<'watering_in_progress'>>;
  const all = [...stations, ...queue].map(({ station }) => station);
  return (
    all.length > 0 && command.stations?.every(({ station }) => [...all, current].includes(station)) === false
  );
}

/**
 * The message says something else than what was asked for. A device that was linked anew tells how it is, in the same
 * words in which it would answer.
 */
export function speaksAgainst(payload: SocketPayload, command: DeviceCommand): boolean {
  const { event, mode, delay } = payload;
  if (lacksStations(payload, command)) return true;
  if (event === 'change_mode') {
    if (command.event !== 'change_mode') return command.event === 'stop_watering' && mode === 'manual';
    // To water nothing is to stop.
    const isStop = command.stations?.length === 0;
    return !isStop && mode !== command.mode;
  }
  // Some devices tell the hours that are left.
  return (
    event === 'rain_delay' && command.event === 'rain_delay' && Math.abs(Number(delay) - command.delay) >= 1
  );
}

/** The message is a status that shows it done, as when the answer itself got lost with the connection. */
export function showsDone(
  payload: SocketPayload,
  command: DeviceCommand,
  before: DeviceStatus | undefined,
): boolean {
  const told = readEvent(payload);
  return told?.event === 'device_status' && isDone(command, told, before);
}
