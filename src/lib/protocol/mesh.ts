/*
 * The bit-packed messages of timers that share a Bluetooth mesh. The fields follow each other without gaps, each
 * with its lowest bit first, from the lowest bit of the first byte on. ASSUMED, until the firmware confirms them:
 * the widths of `mesh-device-id` and `message-id`, and all bodies but that of `instantaneous-flow`.
 */

/** An integer of so many bits, without or with a sign. */
export type MeshInteger = `uint-${number}` | `int-${number}`;

/** A number on the way, a name in the app. */
export interface MeshEnum {
  readonly type: MeshInteger;
  readonly values: Readonly<Record<number, string>>;
}

/** A field by its name. "_" is padding, and a list is a group of fields of its own. */
export type MeshField = readonly [name: string, type: MeshInteger | MeshEnum | MeshSpec];

/** Fields that are there only when an earlier one has that value. */
interface MeshCondition {
  readonly field: string;
  readonly is: unknown;
  readonly spec: MeshSpec;
}

export type MeshSpec = readonly (MeshField | MeshCondition)[];

const meshDeviceId = 'uint-16';

export const meshMessageIds = {
  0: 'configure-device',
  1: 'device-info',
  2: 'device-status',
  3: 'device-health',
  4: 'identify',
  5: 'utc-time',
  6: 'mesh-rssi',
  7: 'manual-preset-run',
  8: 'station-valve-status',
  9: 'active-programs',
  10: 'schedule-info-0',
  11: 'instantaneous-flow',
  12: 'last-water-cycle-info',
  13: 'device-control',
  14: 'enable-flow-sensor',
  15: 'configure-flow-sensor',
  16: 'rain-delay',
  17: 'schedule-info-1',
  18: 'schedule-info-2',
  19: 'schedule-valid-times',
  20: 'schedule-start-times',
  22: 'schedule-station-run-time',
  24: 'watering-delay-end-time',
  32: 'flood-sensor-configuration',
  33: 'flood-sensor-alarm-ack',
  34: 'flood-sensor-control',
  4095: 'invalid-message',
} as const;

export type MeshMessageId = (typeof meshMessageIds)[keyof typeof meshMessageIds];

export const meshHeaderSpec = [
  ['mesh-device-id', meshDeviceId],
  ['seq', 'uint-6'],
  ['command', { type: 'uint-2', values: { 0: 'read', 1: 'read-ack', 2: 'write', 3: 'write-ack' } }],
  ['message-id', { type: 'uint-12', values: meshMessageIds }],
  ['destination', { type: 'uint-2', values: { 0: 'mesh-device', 1: 'gatt-device', 2: 'server' } }],
] as const satisfies MeshSpec;

const programSpec = [
  'program',
  { type: 'uint-3', values: { 0: 'manual', 1: 'a', 2: 'b', 3: 'c', 4: 'd', 5: 'e', 6: 'f', 7: 'g' } },
] as const satisfies MeshField;

/** Of a slot in which no start time is. */
export const noStartTime = 4095;

/** ASSUMED. So often the flow sensor of a hose timer ticks for each gallon. */
export const ticksPerGallon = 1_500;

/* These have whole bytes, so that a number too large for them is refused and never cut. */
const station: MeshField = ['station', 'uint-8'];
const runTime: MeshField = ['run-time-secs', 'uint-24'];

export const meshBodySpec: Readonly<Record<MeshMessageId | 'ota-command', MeshSpec>> = {
  'configure-device': [
    [
      'setting',
      {
        type: 'uint-4',
        values: {
          0: 'mesh-device-id',
          1: 'bridge-device-id',
          2: 'clear-network-settings',
          3: 'reset-device',
          4: 'bootloader-mode',
        },
      },
    ],
    ['device-id', meshDeviceId],
  ],
  'device-info': [
    ['device-type', { type: 'uint-8', values: { 1: 'hosetap-timer', 2: 'flood-sensor' } }],
    ['firmware-version', 'uint-16'],
  ],
  'device-status': [
    [
      'status',
      { type: 'uint-3', values: { 1: 'idle', 2: 'watering-in-progress', 3: 'off', 4: 'rain-delay' } },
    ],
    station,
    programSpec,
    ['time-remaining-secs', 'uint-24'],
    ['total-time-secs', 'uint-24'],
    ['delay-remaining-mins', 'uint-16'],
  ],
  'device-health': [['battery-level-mv', 'uint-16']],
  identify: [],
  'utc-time': [
    ['utc-time-secs', 'uint-32'],
    ['local-time-offset-mins', 'int-12'],
  ],
  'mesh-rssi': [['rssi', 'int-8']],
  'manual-preset-run': [runTime],
  'station-valve-status': [['open-valves', 'uint-8']],
  /** The lowest bit is slot "a". */
  'active-programs': [['program-flags', 'uint-8']],
  'schedule-info-0': [
    programSpec,
    [
      'program-type',
      { type: 'uint-3', values: { 1: 'day-of-week', 2: 'interval', 3: 'odd-days', 4: 'even-days' } },
    ],
    ['start-day-epoch-days', 'uint-16'],
    ['interval-days', 'uint-8'],
    ['budget', 'uint-8'],
    ['is-basic-program', 'uint-1'],
    ['is-smart-program', 'uint-1'],
    ['sun', 'uint-1'],
    ['mon', 'uint-1'],
    ['tue', 'uint-1'],
    ['wed', 'uint-1'],
    ['thu', 'uint-1'],
    ['fri', 'uint-1'],
    ['sat', 'uint-1'],
  ],
  'schedule-info-1': [],
  'schedule-info-2': [],
  'instantaneous-flow': [
    ['flow-freq-hz', meshDeviceId],
    ['run-time-secs', meshDeviceId],
    ['water-volume-ticks', 'uint-24'],
  ],
  'last-water-cycle-info': [runTime, ['water-volume-ticks', 'uint-24']],
  'device-control': [
    [
      'command',
      {
        type: 'uint-4',
        values: { 1: 'set-run-mode', 2: 'run-manual-station', 3: 'skip-current-station', 4: 'stop-watering' },
      },
    ],
    {
      field: 'command',
      is: 'set-run-mode',
      spec: [['run-mode', { type: 'uint-2', values: { 1: 'auto', 2: 'off', 3: 'manual' } }]],
    },
    { field: 'command', is: 'run-manual-station', spec: [station, runTime] },
  ],
  'enable-flow-sensor': [
    ['send-time-secs', 'uint-16'],
    ['send-interval-ms', 'uint-16'],
  ],
  'configure-flow-sensor': [],
  'rain-delay': [['delay-secs', 'uint-24']],
  'schedule-valid-times': [programSpec, ['program-start-day', 'uint-16'], ['program-stop-day', 'uint-16']],
  'schedule-start-times': [
    programSpec,
    ['start-time-0-mins', 'uint-12'],
    ['start-time-1-mins', 'uint-12'],
    ['start-time-2-mins', 'uint-12'],
    ['start-time-3-mins', 'uint-12'],
  ],
  'schedule-station-run-time': [programSpec, station, ['station-order', 'uint-8'], runTime],
  'watering-delay-end-time': [['delay-until-epoch-secs', 'uint-32']],
  'flood-sensor-configuration': [],
  'flood-sensor-alarm-ack': [],
  'flood-sensor-control': [],
  'invalid-message': [],

  /** What the bootloader is told and answers. It goes without a header. */
  'ota-command': [
    ['command', { type: 'uint-4', values: { 1: 'start-update', 2: 'install-update', 3: 'ota-reply' } }],
    {
      field: 'command',
      is: 'start-update',
      spec: [
        ['ota-version', 'uint-16'],
        ['ota-size', 'uint-32'],
      ],
    },
    {
      field: 'command',
      is: 'ota-reply',
      spec: [
        [
          'status',
          {
            type: 'uint-4',
            values: { 1: 'ready', 2: 'image-validation-passed', 3: 'image-validation-failed' },
          },
        ],
      ],
    },
  ],
};
