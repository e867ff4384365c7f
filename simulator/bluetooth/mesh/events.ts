/*
 * Turns a device event into the id and named fields of one mesh message. sayInMesh looks the event
 * up by name. Events about watering, mode or idling serve only as a cue: their message is read off
 * the device's state and the given time. The others are built from the event's own fields, and an
 * event without an entry gives undefined.
 */
import type { DeviceEvent, EventName } from '@/lib/protocol/events';
import type { MeshFields, MeshMessage } from './bits';
import type { DeviceState } from '../../devices/state';
import { ticksPerGallon } from '@/lib/protocol/mesh';

type Said = readonly [id: MeshMessage['message-id'], payload: MeshFields];

/** When programs may water again. */
const endOfPause = ({ rain_delay = 0, rain_delay_started_at: since }: DeviceState['status']) =>
  rain_delay > 0 && since !== undefined ? Date.parse(since) + rain_delay * 3_600_000 : 0;

function statusOf({ run, status, usual_mode }: DeviceState, now: number): Said {
  // The first step counts as the one under way. Stations count from 1 here and from 0 in the mesh,
  // hence the minus one.
  const [step] = run?.steps ?? [];
  if (run !== undefined && step !== undefined) {
    return [
      'device-status',
      {
        status: 'watering-in-progress',
        station: step.station - 1,
        program: run.program,
        'time-remaining-secs': (step.end - now) / 1_000,
        'total-time-secs': step.ms / 1_000,
      },
    ];
  }
  // A delay of 2 hours begun 30 minutes ago leaves 90. Without a delay the end is 0, so this is
  // far below zero and the mode decides.
  const minutesLeft = (endOfPause(status) - now) / 60_000;
  if (minutesLeft > 0)
    return ['device-status', { status: 'rain-delay', 'delay-remaining-mins': minutesLeft }];
  return ['device-status', { status: usual_mode === 'off' ? 'off' : 'idle' }];
}

type Say<Name extends EventName> = (event: DeviceEvent<Name>, state: DeviceState, now: number) => Said;

const status: Say<EventName> = (_event, state, now) => statusOf(state, now);

/** How the device tells each thing; all that is about watering with its whole status. */
const says: { readonly [Name in EventName]?: Say<Name> } = {
  device_status: status,
  watering_in_progress: status,
  watering_in_progress_notification: status,
  device_idle: status,
  change_mode: status,
  rain_delay: ({ delay = 0 }) => ['rain-delay', { 'delay-secs': delay * 3_600 }],
  device_info: ({ fw_version }) => [
    'device-info',
    { 'device-type': 'hosetap-timer', 'firmware-version': Number(fw_version) },
  ],
  battery_status: ({ mv }) => ['device-health', { 'battery-level-mv': mv }],
  // Slot letters become bits: a and c give 1 + 4 = 5. The bits are added, so each letter may be
  // listed only once.
  active_programs: ({ programs = [] }) => [
    'active-programs',
    { 'program-flags': programs.reduce((flags, slot) => flags + 2 ** 'abcdefg'.indexOf(slot), 0) },
  ],
  flow_sensor_state_changed: ({ cycle_run_time_sec = 0, flow_rate_gpm = 0, cycle_volume_gal = 0 }) => [
    'instantaneous-flow',
    {
      'flow-freq-hz': (flow_rate_gpm * ticksPerGallon) / 60,
      'run-time-secs': cycle_run_time_sec,
      'water-volume-ticks': cycle_volume_gal * ticksPerGallon,
    },
  ],
};

export function sayInMesh(event: DeviceEvent, state: DeviceState, now: number): Said | undefined {
  // The table's types say that the name and the fields belong together.
  const say = says[event.event] as Say<EventName> | undefined;
  return say?.(event, state, now);
}
