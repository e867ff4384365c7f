/*
 * Turns a decoded mesh message into the events that the app hears. The message id picks a function
 * from a table; for control and status messages that function picks again, by command or by
 * status. What no table knows goes on with its fields as they are, under its id as the event. One
 * message may give several events, and each of them is paired with the same raw message, given a
 * time and brought to the app's spelling of keys.
 */
import type { BleMessage } from '@/schema/ble';
import type { MeshMessage } from './core';
import type { MeshMessageId } from '@/lib/protocol/mesh';
import { bitwiseToVec } from '../proto/bitwise-vectors';
import { compactMap } from '@/util/collection';
import { print } from '@/util/log';
import { programFlags } from '../proto/transformers';
import { snakeifyEvent } from '../common';
import { ticksPerGallon } from '@/lib/protocol/mesh';
import { toIso } from '@/util/time';
import { trueNow } from '@/util/true-time';

/** What the app hears of a message, beside the message itself. */
export interface MeshItem {
  readonly raw: MeshMessage;
  readonly deserialized: BleMessage;
}

/** The body of a message; which fields it holds is the business of its kind. */
type Body = Readonly<Record<string, number>> & { readonly [name in NamedField]?: string };
/**
 * These fields hold names; every other field of a body is typed as a number.
 */
type NamedField = 'command' | 'device-type' | 'program' | 'run-mode' | 'status';

type Deserializer = (body: Body) => BleMessage | readonly BleMessage[];

/** Hours or minutes that have begun count as whole ones; what is over is none. */
const positiveCeil = (value: number) => Math.max(0, Math.ceil(value));

/**
 * Takes hours, so callers convert first: 5400 seconds come in as 1.5 and go out as 2.
 */
const rainDelay = (hours: number): BleMessage => ({ event: 'rain_delay', delay: positiveCeil(hours) });
const changeMode = (mode: string | undefined): BleMessage => ({ event: 'change_mode', mode });
const stopped = () => [changeMode('auto'), { event: 'watering_complete' }];

/**
 * The mesh counts stations from 0 and the app from 1, and the app's run_time is in minutes:
 * station 0 for 90 seconds becomes station 1 with 1.5. The run counts as started now, with all of
 * its time remaining.
 */
function runManualStation({ station: index, 'run-time-secs': seconds }: Body): readonly BleMessage[] {
  const station = index! + 1;
  const stations = [{ station, run_time: seconds! / 60 }];
  return [
    { ...changeMode('manual'), stations },
    {
      event: 'watering_in_progress',
      current_station: station,
      program: 'manual',
      rain_sensor_hold: false,
      started_watering_station_at: toIso(trueNow()),
      stations,
      time_remaining_sec: seconds,
    },
  ];
}

/**
 * The start is worked back from what has already run: with 600 seconds in total and 240 remaining,
 * it lies 360 seconds before now. Absent times count as 0, which puts the start at now.
 */
function wateringInProgress(body: Body): BleMessage {
  const { 'total-time-secs': total = 0, 'time-remaining-secs': remaining = 0 } = body;
  return {
    event: 'watering_in_progress',
    current_station: body['station']! + 1,
    program: body.program,
    time_remaining_sec: remaining,
    total_run_time_sec: total,
    started_watering_station_at: toIso(trueNow() - (total - remaining) * 1000),
    stations: [{ station: 1, run_time: total / 60 }],
  };
}

const controls: Readonly<Record<string, Deserializer>> = {
  'set-run-mode': body => changeMode(body['run-mode']),
  'run-manual-station': runManualStation,
  'skip-current-station': stopped,
  'stop-watering': stopped,
};

const idle: BleMessage = { event: 'device_idle' };

/**
 * A status may stand for two things at once, the mode and whether water runs, hence the lists.
 */
const statuses: Readonly<Record<string, Deserializer>> = {
  'watering-in-progress': wateringInProgress,
  off: () => [changeMode('off'), idle],
  idle: () => [changeMode('auto'), idle],
  // As long as it pauses it waters nothing. Whether it is switched on, it doesn't say.
  'rain-delay': body => [rainDelay(body['delay-remaining-mins']! / 60), idle],
};

/**
 * The id is set last, so that no field of the body can take the place of the event's name.
 */
const unchanged =
  (event: MeshMessageId): Deserializer =>
  body => ({ ...body, event });

/**
 * Units change here to those of the app: an offset of 120 minutes becomes 7200 seconds, and ticks
 * per second times 60, divided by the ticks of a gallon, give gallons per minute. An end time
 * becomes the hours left until then, and one that has passed gives a delay of 0.
 */
const deserializers: { readonly [Id in MeshMessageId]?: Deserializer } = {
  'device-info': body =>
    body['device-type'] === 'hosetap-timer'
      ? {
          event: 'device_info',
          num_stations: 1,
          hw_version: 'DP41-0000',
          fw_version: body['firmware-version']?.toString(),
        }
      : body,
  'device-control': body => (controls[body.command ?? ''] ?? unchanged('device-control'))(body),
  'device-status': body => (statuses[body.status ?? ''] ?? unchanged('device-status'))(body),
  'rain-delay': body => rainDelay(body['delay-secs']! / 3600),
  'watering-delay-end-time': body =>
    rainDelay((body['delay-until-epoch-secs']! * 1000 - trueNow()) / 3_600_000),
  'utc-time': body => ({
    event: 'set_epoch_time',
    time_sec_epoch_utc: body['utc-time-secs'],
    timezone_offset_sec: 60 * body['local-time-offset-mins']!,
  }),
  'enable-flow-sensor': body => ({
    event: 'enable_flow_sensor',
    send_time_secs: body['send-time-secs'],
    interval_ms: body['send-interval-ms'],
  }),
  'instantaneous-flow': body => ({
    event: 'flow_sensor_state_changed',
    cycle_run_time_sec: body['run-time-secs'],
    flow_rate_gpm: (60 * body['flow-freq-hz']!) / ticksPerGallon,
    cycle_volume_gal: body['water-volume-ticks']! / ticksPerGallon,
  }),
  'device-health': body => ({ event: 'battery_status', mv: body['battery-level-mv'], charging: false }),
  'active-programs': ({ 'program-flags': flags }) => ({
    event: 'active_programs',
    programs: flags === undefined ? undefined : bitwiseToVec(programFlags, flags),
  }),
};

/** The events that the message stands for; one without a name that the app knows stands for none. */
export function deserialize(message: MeshMessage): readonly MeshItem[] {
  const { 'message-id': id, payload = {} } = message;
  if (id === undefined) return [];
  // A single event and a list of them come out alike, as a flat list.
  const events = [(deserializers[id] ?? unchanged(id))(payload as Body)].flat() as readonly BleMessage[];
  // The time stands before the event's own fields, so a timestamp that an event brings along wins
  // over it.
  const items = events.map(event => ({
    raw: message,
    deserialized: { timestamp: toIso(trueNow()), ...snakeifyEvent(compactMap(event)) },
  }));
  print('Mesh Deserialize:', message, '=>', items);
  return items;
}
