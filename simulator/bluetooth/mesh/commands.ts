/*
 * Turns decoded mesh messages into the device commands that the rest of the simulator uses. Reads
 * become questions by a table, and writes are sorted by message id and converted to the units and
 * names of the commands. Most writes stand for themselves, but the parts of a program are gathered
 * in `MeshCommands` until the one with the run time arrives. Whatever is not understood yields an
 * empty list, not an error.
 */
import type { MeshFields, MeshMessage } from './bits';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceState } from '../../devices/state';
import { noStartTime } from '@/lib/protocol/mesh';

/**
 * Anything that is not a number counts as 0, so absent fields need no check of their own.
 */
const number = (value: unknown) => (typeof value === 'number' ? value : 0);
/**
 * The place in the list is the number of the day, with Sunday as 0.
 */
const days = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];
/**
 * The place in the list is the bit that stands for the program.
 */
const slots = 'abcdefg'.split('');

/**
 * Day 0 means that no date is set. Day 1 gives 1970-01-02T00:00:00.000Z.
 */
const isoOfDay = (day: unknown) =>
  number(day) === 0 ? undefined : new Date(number(day) * 86_400_000).toISOString();

/**
 * 390 minutes after midnight become 06:30.
 */
const clockTime = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':');

function frequencyOf(fields: MeshFields): DeviceCommand<'set_program'>['frequency'] {
  switch (fields['program-type']) {
    case 'day-of-week':
      // With `mon` and `wed` at 1 this gives [1, 3].
      return { type: 'days', days: days.flatMap((name, day) => (fields[name] === 1 ? [day] : [])) };
    case 'interval':
      return {
        type: 'interval',
        interval: number(fields['interval-days']),
        interval_start_time: isoOfDay(fields['start-day-epoch-days']) ?? '',
      };
    case 'odd-days':
      return { type: 'odd' };
    case 'even-days':
      return { type: 'even' };
    default:
      return { type: 'not-set' };
  }
}

function programOf(fields: MeshFields, { programs }: DeviceState): DeviceCommand<'set_program'> {
  const slot = String(fields.program as string);
  const seconds = number(fields['run-time-secs']);
  const [program_start_date, program_end_date] = ['program-start-day', 'program-stop-day'].map(name =>
    isoOfDay(fields[name]),
  );
  // `enabled` comes from the device's state, as it is switched by the active-programs message; a
  // slot not known yet starts disabled. Start times holding `noStartTime` are left out, while 0 is
  // a real one, midnight. A run time of 90 seconds becomes 1.5 minutes, and 0 means no run at all.
  // Dates that are not set leave no key behind.
  return {
    event: 'set_program',
    program: slot,
    enabled: programs[slot]?.enabled ?? false,
    budget: number(fields.budget),
    frequency: frequencyOf(fields),
    start_times: [0, 1, 2, 3]
      .map(index => number(fields[`start-time-${index}-mins`]))
      .filter(minutes => minutes !== noStartTime)
      .map(clockTime),
    run_times: seconds === 0 ? [] : [{ station: 1, run_time: seconds / 60 }],
    ...(program_start_date !== undefined && { program_start_date }),
    ...(program_end_date !== undefined && { program_end_date }),
  };
}

function controlOf(payload: MeshFields): readonly DeviceCommand[] {
  switch (payload.command) {
    case 'set-run-mode':
      // Every mode but 'off' counts as 'auto'.
      return [{ event: 'change_mode', mode: payload['run-mode'] === 'off' ? 'off' : 'auto' }];
    case 'run-manual-station': {
      // Stations count from 0 in the message and from 1 in the command. The time turns from
      // seconds into minutes: 600 become 10.
      const station = number(payload.station) + 1;
      const run_time = number(payload['run-time-secs']) / 60;
      return [{ event: 'change_mode', mode: 'manual', stations: [{ station, run_time }] }];
    }
    case 'skip-current-station':
      return [{ event: 'skip_active_station' }];
    case 'stop-watering':
      return [{ event: 'stop_watering' }];
    default:
      return [];
  }
}

/** What the device is to remember of its mesh. */
function settingOf({ setting, 'device-id': id }: MeshFields): readonly DeviceCommand[] {
  switch (setting) {
    case 'mesh-device-id':
      return [{ event: 'mesh_assign_device_id', mesh_device_id: number(id) }];
    case 'bridge-device-id':
      return [{ event: 'mesh_assign_bridge_device_id', bridge_device_id: number(id) }];
    case 'clear-network-settings':
      return [{ event: 'clear_network_settings' }];
    case 'reset-device':
      return [{ event: 'reset_device' }];
    case 'bootloader-mode':
      return [{ event: 'set_bootloader_mode' }];
    default:
      return [];
  }
}

/**
 * A read of an id that is not listed here is answered with no command.
 */
const questions: { readonly [Id in MeshMessage['message-id']]?: DeviceCommand } = {
  'device-status': { event: 'get_device_status_info' },
  'device-info': { event: 'get_device_info' },
  'device-health': { event: 'get_device_health' },
  'instantaneous-flow': { event: 'get_instantaneous_flow' },
  'active-programs': { event: 'get_active_programs' },
};

/** Understands what the app writes. A program comes in four messages, the last of which completes it. */
export class MeshCommands {
  /**
   * The parts of the program being written; they last from one call to the next, so each link
   * needs its own object.
   */
  #program: MeshFields = {};

  in({ command, payload, ...message }: MeshMessage, state: DeviceState): readonly DeviceCommand[] {
    const id = message['message-id'];
    if (command === 'read') return questions[id] === undefined ? [] : [questions[id]];
    // Acknowledgements, for example, end here.
    if (command !== 'write') return [];
    switch (id) {
      case 'configure-device':
        return settingOf(payload);
      case 'device-control':
        return controlOf(payload);
      case 'utc-time':
        // The offset turns from minutes into seconds: -300 become -18,000.
        return [
          {
            event: 'set_epoch_time',
            time_sec_epoch_utc: number(payload['utc-time-secs']),
            timezone_offset_sec: number(payload['local-time-offset-mins']) * 60,
          },
        ];
      case 'rain-delay':
        // Seconds become hours: 86,400 make a delay of 24.
        return [{ event: 'rain_delay', delay: number(payload['delay-secs']) / 3_600 }];
      case 'manual-preset-run':
        return [
          { event: 'set_manual_preset_runtime', preset_run_time_sec: number(payload['run-time-secs']) },
        ];
      case 'active-programs':
        // Flags of 5, binary 101, give the programs a and c. A program whose bit is 0 is missing
        // from the list.
        return [
          {
            event: 'set_active_programs',
            programs: slots.filter((_slot, bit) => ((number(payload['program-flags']) >> bit) & 1) === 1),
          },
        ];
      case 'enable-flow-sensor':
        return [
          {
            event: 'get_flow_sensor_data',
            send_data_duration_sec: number(payload['send-time-secs']),
            send_data_interval_milli_sec: number(payload['send-interval-ms']),
          },
        ];
      case 'schedule-info-0':
        // Replaces instead of merging, so nothing of an earlier program slips into this one.
        this.#program = payload;
        return [];
      case 'schedule-valid-times':
      case 'schedule-start-times':
        // These two may come in either order, but after schedule-info-0, which would wipe them
        // out.
        this.#program = { ...this.#program, ...payload };
        return [];
      case 'schedule-station-run-time':
        // Only this part yields a command; without it the gathered ones have no effect.
        return [programOf({ ...this.#program, ...payload }, state)];
      default:
        // The dialect acknowledges such a write all the same, as it does every write it can
        // decode.
        return [];
    }
  }
}
