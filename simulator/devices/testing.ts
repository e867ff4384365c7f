/*
 * Sets up a simulator with a single controller and returns what tests need to drive and watch it.
 * The seed writes the device and its programs into the cloud's tables, then a link to the
 * controller turns what it says into short lines in `said`. Time stands still until `pass` moves
 * it, and answers to `ask` turn up as it moves.
 */
import { DateTime } from 'luxon';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import { Simulator } from '../simulator';
import type { SprinklerTimerProgram } from '@/schema/watering';

/** What matters of an event to someone who reads along. */
function wordsOf(event: DeviceEvent): readonly unknown[] {
  // Events without a case of their own still get a line, with the time and the name alone.
  switch (event.event) {
    case 'change_mode':
      return [event.mode];
    case 'rain_delay':
      return [event.delay];
    case 'fault_status':
      return event.stations ?? [];
    case 'watering_in_progress':
    case 'watering_in_progress_notification':
      // Gives "1 pump" while the pump of station 1 is starting, and "1" once water flows.
      return [event.current_station, ...(event.status === 'pumpDelay' ? ['pump'] : [])];
    default:
      return [];
  }
}

/**
 * A controller with four zones, in Denver unless it says otherwise, at the given time there. The programs are in the
 * slots "a", "b" and so on.
 */
export function garden(
  time: string,
  programs: readonly SprinklerTimerProgram[] = [],
  device: Partial<DeviceRecord> = {},
) {
  // Used both to read `time` and to stamp the lines, so tests can write local times throughout.
  const zone = device.timezone?.timezone_id ?? 'America/Denver';
  const simulator = new Simulator('http://garden.test', {
    clock: { speed: 0, now: DateTime.fromISO(time, { zone }).toMillis() },
    seed: ({ tables }) => {
      // The caller's fields come last and replace whole values: a `status` given there drops the
      // `run_mode` set here.
      tables.devices.put({
        id: 'garden',
        mac_address: '0a1b2c0000aa',
        hardware_version: 'JNV-0001',
        num_stations: 4,
        timezone: { timezone_id: zone },
        status: { run_mode: 'auto' },
        ...device,
      });
      for (const [index, program] of programs.entries()) {
        const slot = 'abcd'[index] ?? '';
        // The program is spread last, so it can bring its own `run_times` or `enabled: false`.
        tables.sprinkler_timer_programs.put({
          id: slot,
          device_id: 'garden',
          program: slot,
          enabled: true,
          run_times: [{ station: 1, run_time: 10 }],
          ...program,
        });
      }
    },
  });
  const controller = simulator.device('garden');
  const { clock, tables } = simulator;
  const timeThere = () => DateTime.fromMillis(clock.now(), { zone }).toFormat('HH:mm:ss');
  const said: string[] = [];
  controller.connect({
    send: event => said.push([timeThere(), event.event, ...wordsOf(event)].join(' ')),
    drop: () => {},
  });
  return {
    simulator,
    device: controller,
    said,
    ask: (command: DeviceCommand) => controller.hear(command, { drop: () => {} }),
    /** Lets minutes pass. */
    pass: (minutes: number) => clock.advance(minutes * 60_000),
    record: () => tables.devices.find('garden'),
    /** What the cloud knows that was watered: station and minutes. */
    watered: () =>
      tables.watering_events.all
        .flatMap(({ irrigation = [] }) => irrigation)
        .map(({ program, station, run_time }) => [program, station, run_time]),
  };
}
