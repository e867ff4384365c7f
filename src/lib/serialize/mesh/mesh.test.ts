/*
 * Checks the mesh codec from the bits up: field specs against exact bytes, the message header,
 * random messages there and back, then the translation between message bodies and app events in
 * both directions. Bit order and units are pinned by tables of worked rows, while widths and cut
 * frames are covered by generated input. The clock stands still in each test, since some expected
 * events hold times counted back from the present.
 */
import { type BitStream, readStream, writeStream } from './bits';
import { type MeshMessage, decode, decodeFields, encode, encodeFields } from './core';
import { type MeshMessageId, type MeshSpec, meshBodySpec, meshMessageIds } from '@/lib/protocol/mesh';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { minMtu, totalProtocolOverhead } from '@/lib/protocol/ble';
import type { BleMessage } from '@/schema/ble';
import { deserialize } from './deserialize';
import fc from 'fast-check';
import { serialize } from './serialize';
import { toIso } from '@/util/time';

const now = Date.parse('2026-06-01T10:00:00Z');
const ago = (seconds: number) => toIso(now - seconds * 1000);

// With the clock frozen at `now`, a derived time such as ago(450) can be compared exactly instead
// of within a tolerance.
beforeEach(() => {
  vi.useFakeTimers({ now });
  vi.spyOn(console, 'log').mockReturnValue();
});

describe('bits', () => {
  // Fields are packed from the lowest bit up. In the third row a = 5 fills bits 0 to 2, the
  // padding `_` is written as 0 although 3 was given, and 0xabc puts its low three bits (100) on
  // top of the first byte and the rest, 0x157, into the next two. A conditional spec takes no bits
  // when its condition fails: with a = 1 the bits are 1, 10, 1 from the bottom up, with a = 0 only
  // 0 and 1.
  it.each<[MeshSpec, MeshMessage | object, readonly number[]]>([
    [[['a', 'uint-6']], { a: 63 }, [0b11_1111]],
    [[['a', 'uint-6']], { a: 64 }, [0]],
    [
      [
        ['a', 'uint-3'],
        ['_', 'uint-2'],
        ['b', 'uint-12'],
      ],
      { a: 5, b: 0xabc, _: 3 },
      [0b100_00_101, 0x57, 1],
    ],
    [[['a', 'int-12']], { a: -1 }, [0xff, 0x0f]],
    [[['a', 'int-16']], { a: -2 }, [0xfe, 0xff]],
    [[['a', { type: 'uint-2', values: { 2: 'two' } }]], { a: 'two' }, [2]],
    [
      [['a', 'uint-1'], { field: 'a', is: 1, spec: [['b', 'uint-2']] }, ['c', 'uint-1']],
      { a: 1, b: 2, c: 1 },
      [0b1101],
    ],
    [
      [['a', 'uint-1'], { field: 'a', is: 1, spec: [['b', 'uint-2']] }, ['c', 'uint-1']],
      { a: 0, c: 1 },
      [0b10],
    ],
    [
      [
        ['a', [['b', 'uint-4']]],
        ['c', 'uint-4'],
      ],
      { a: { b: 9 }, c: 6 },
      [0x69],
    ],
  ])('%j with %j are written and read', (spec, fields, bytes) => {
    expect([...encodeFields(spec, fields as never)]).toEqual(bytes);
    // Padding is not reported by the decoder, so it is taken out of what is expected; the default
    // of 0 lets rows without it go the same way.
    const { _, ...told } = { _: 0, ...fields };
    // 64 needs seven bits, so a six-bit field keeps only zeros and reads back as 0.
    const cut = 'a' in told && told.a === 64 ? { a: 0 } : told;
    expect(decodeFields(spec, Uint8Array.from(bytes))).toEqual(cut);
  });

  // Widths of 1 to 32 bits are tried at each of the eight positions within a byte, so values that
  // straddle bytes are covered too.
  it('hold every number of their width, and none that needs more bytes', () => {
    fc.assert(
      fc.property(
        fc.integer({ min: 1, max: 32 }),
        fc.boolean(),
        fc.nat(7),
        fc.double({ min: 0, max: 1, noNaN: true }),
        (width, isSigned, offset, share) => {
          const type = isSigned ? (`int-${width}` as const) : (`uint-${width}` as const);
          const low = isSigned ? -(2 ** (width - 1)) : 0;
          // A share of 1 would land one past the top, so the result is capped: for int-8 it gives
          // -128 + 256 = 128, which becomes 127.
          const value = Math.min(low + Math.floor(share * 2 ** width), low + 2 ** width - 1);
          const stream: BitStream = { bytes: [], at: 0 };
          // Leading ones move the value off the byte boundary, and would show up in it if
          // neighbouring bits leaked.
          for (let i = 0; i < offset; i += 1) writeStream('uint-1', 1, stream);
          writeStream(type, value, stream);
          // Reading and writing move the same cursor, so it must go back to where the value began.
          stream.at = offset;
          expect(readStream(type, stream)).toBe(value);
          // Fewer than eight bits are left in the last byte after the value, so another whole byte
          // can't be read.
          expect(readStream('uint-8', stream)).toBeUndefined();
          // 2 ** 33 needs five bytes, more than the widest type here takes, so it is refused at
          // every width. A value that is only a few bits too wide is cut instead, as the row with
          // 64 shows.
          expect(() => writeStream(type, 2 ** 33, stream)).toThrow('does not fit');
        },
      ),
    );
  });
});

it('has a header as devices read it', () => {
  const message = {
    'mesh-device-id': 1,
    seq: 5,
    command: 'write',
    'message-id': 'identify',
    destination: 'gatt-device',
  } as const;
  // 16 bits of the id; 000101 and 10 above it; then 12 bits with the 4, and 01.
  expect([...encode(message)]).toEqual([1, 0, 0b10_000101, 4, 0b01_0000]);
  // A message sent without a payload comes back with an empty one, not with none.
  expect(decode(encode(message))).toEqual({ ...message, payload: {} });
});

const ids = Object.values(meshMessageIds);
/**
 * 60 takes six bits, or seven in a signed field. A spec with a narrower field, other than uint-1,
 * would need smaller numbers here, or its value would not come back whole.
 */
const someNumbers = fc.constantFrom(0, 1, 3, 60);

/** Any fields that fit the body, with the names that its tables have. */
function bodyOf(spec: MeshSpec): fc.Arbitrary<Readonly<Record<string, unknown>>> {
  // Conditional parts are left out of the generated body. The decoded message may therefore hold
  // more than was sent, which toMatchObject allows.
  const fields = spec.flatMap(element => ('field' in element ? [] : [element]));
  return fc.record(
    Object.fromEntries(
      fields.map(([name, type]) => [
        name,
        typeof type === 'object' && 'type' in type
          ? fc.constantFrom(...Object.values(type.values))
          : someNumbers.map(value => (type === 'uint-1' ? value % 2 : value)),
      ]),
    ),
  );
}

it('takes every message there and back in one frame, and none that is cut for another', () => {
  // The id is drawn first because the spec of the payload depends on it.
  const message = fc
    .constantFrom(...ids)
    .chain(id =>
      fc.record({ 'message-id': fc.constant(id), payload: bodyOf(meshBodySpec[id]), seq: fc.nat(63) }),
    );
  fc.assert(
    fc.property(message, fc.nat(), (sent, place) => {
      // 258 is 0x0102, so both bytes of the device id differ from zero and from each other.
      const full = { 'mesh-device-id': 258, command: 'write', destination: 'server', ...sent } as const;
      const bytes = encode(full);
      // A mesh message is not split, so even the longest body must fit what the smallest MTU
      // leaves after the protocol's overhead.
      expect(bytes.length).toBeLessThanOrEqual(minMtu - totalProtocolOverhead);
      expect(decode(bytes)).toMatchObject(full);
      // The remainder is at most length - 1, so at least the last byte is missing, and sometimes
      // all of them are.
      const cut = decode(bytes.subarray(0, place % bytes.length));
      // The comparison is turned round here: whatever the cut frame still tells must agree with
      // the full message. The payload is only required to exist, since its last fields may be
      // damaged.
      expect(full).toMatchObject(cut.payload === undefined ? cut : { ...cut, payload: expect.anything() });
      // A cut message may yield fewer events, a plain one named after its id, or one without a
      // name, but no event that belongs to something else.
      for (const { deserialized } of deserialize(cut)) {
        const whole = deserialize(full).map(item => item.deserialized.event);
        const name = sent['message-id'].replaceAll('-', '_');
        expect([...whole, name, undefined]).toContain(deserialized.event);
      }
    }),
    { numRuns: 1_000 },
  );
});

describe('what a mesh timer says', () => {
  // The timestamp is dropped, so that the rows hold only what follows from the payload.
  const events = (id: MeshMessageId, payload: object) =>
    deserialize({ 'message-id': id, payload: payload as Readonly<Record<string, unknown>> }).map(
      ({ deserialized: { timestamp: _timestamp, ...event } }) => event,
    );
  const auto = { event: 'change_mode', mode: 'auto' };

  // Stations count from 0 on the mesh and from 1 in events. Delays are rounded up to whole hours:
  // 61 minutes or 3,601 seconds give 2, exactly 3,600 give 1, and an end time in the past gives 0.
  // With 150 of 600 seconds left, the station started 450 seconds ago. Flow works out at 1,500
  // ticks a gallon: 50 Hz is 3,000 ticks a minute, so 2 gallons a minute. Program flags of 5 are
  // bits 0 and 2, hence a and c.
  it.each<[MeshMessageId, object, readonly BleMessage[]]>([
    [
      'device-info',
      { 'device-type': 'hosetap-timer', 'firmware-version': 43 },
      [{ event: 'device_info', num_stations: 1, hw_version: 'DP41-0000', fw_version: '43' }],
    ],
    [
      'device-info',
      { 'device-type': 'flood-sensor', 'firmware-version': 2 },
      [{ device_type: 'flood-sensor', firmware_version: 2 }],
    ],
    ['device-status', { status: 'idle' }, [auto, { event: 'device_idle' }]],
    ['device-status', { status: 'off' }, [{ event: 'change_mode', mode: 'off' }, { event: 'device_idle' }]],
    [
      'device-status',
      { status: 'rain-delay', 'delay-remaining-mins': 61 },
      [{ event: 'rain_delay', delay: 2 }, { event: 'device_idle' }],
    ],
    [
      'device-status',
      {
        status: 'watering-in-progress',
        station: 0,
        program: 'b',
        'time-remaining-secs': 150,
        'total-time-secs': 600,
      },
      [
        {
          event: 'watering_in_progress',
          current_station: 1,
          program: 'b',
          time_remaining_sec: 150,
          total_run_time_sec: 600,
          started_watering_station_at: ago(450),
          stations: [{ station: 1, run_time: 10 }],
        },
      ],
    ],
    [
      'device-control',
      { command: 'set-run-mode', 'run-mode': 'off' },
      [{ event: 'change_mode', mode: 'off' }],
    ],
    [
      'device-control',
      { command: 'run-manual-station', station: 0, 'run-time-secs': 90 },
      [
        { event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 1.5 }] },
        {
          event: 'watering_in_progress',
          current_station: 1,
          program: 'manual',
          rain_sensor_hold: false,
          started_watering_station_at: ago(0),
          stations: [{ station: 1, run_time: 1.5 }],
          time_remaining_sec: 90,
        },
      ],
    ],
    ['device-control', { command: 'stop-watering' }, [auto, { event: 'watering_complete' }]],
    ['rain-delay', { 'delay-secs': 3_601 }, [{ event: 'rain_delay', delay: 2 }]],
    ['rain-delay', { 'delay-secs': 3_600 }, [{ event: 'rain_delay', delay: 1 }]],
    [
      'watering-delay-end-time',
      { 'delay-until-epoch-secs': now / 1000 - 9_000 },
      [{ event: 'rain_delay', delay: 0 }],
    ],
    [
      'utc-time',
      { 'utc-time-secs': 5, 'local-time-offset-mins': 120 },
      [{ event: 'set_epoch_time', time_sec_epoch_utc: 5, timezone_offset_sec: 7_200 }],
    ],
    [
      'instantaneous-flow',
      { 'flow-freq-hz': 50, 'run-time-secs': 60, 'water-volume-ticks': 3_000 },
      [{ event: 'flow_sensor_state_changed', cycle_run_time_sec: 60, flow_rate_gpm: 2, cycle_volume_gal: 2 }],
    ],
    [
      'device-health',
      { 'battery-level-mv': 2_900 },
      [{ event: 'battery_status', mv: 2_900, charging: false }],
    ],
    ['active-programs', { 'program-flags': 5 }, [{ event: 'active_programs', programs: ['a', 'c'] }]],
    ['mesh-rssi', { rssi: -60 }, [{ event: 'mesh_rssi', rssi: -60 }]],
  ])('%s %j', (id, payload, expected) => expect(events(id, payload)).toEqual(expected));
});

describe('a command for a mesh timer', () => {
  const denver = { timezone: { timezone_id: 'America/Denver' } };
  // Keeps only the way, the id and the payload of each message; a read without a payload shows up
  // as undefined.
  const sent = (command: BleMessage) =>
    serialize(command, denver).map(({ 'message-id': id, command: way, payload }) => [way, id, payload]);
  const control = (payload: object) => [['write', 'device-control', payload]];

  // The date row gives noon at +02:00, which is `now`, yet expects the offset of Denver in summer,
  // -360 minutes, because the place decides and not the text. The row with 'rain-delay' shows that
  // a hyphenated name is found too, and that a `command` in the event replaces the way but keeps
  // the payload. 'constructor' must give nothing, although every plain object inherits a property
  // of that name.
  it.each<[BleMessage, readonly unknown[]]>([
    [
      { event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 1.5 }] },
      control({ command: 'run-manual-station', station: 0, 'run-time-secs': 90 }),
    ],
    [{ event: 'change_mode', mode: 'manual', stations: [] }, control({ command: 'stop-watering' })],
    [{ event: 'stop_watering' }, control({ command: 'stop-watering' })],
    [{ event: 'rain_delay', delay: 24 }, [['write', 'rain-delay', { 'delay-secs': 86_400 }]]],
    [{ event: 'get_device_status_info' }, [['read', 'device-status', undefined]]],
    [{ event: 'rain-delay', delay: 1, command: 'read' }, [['read', 'rain-delay', { 'delay-secs': 3_600 }]]],
    [
      { event: 'set_date_time', current_time_iso8601: '2026-06-01T12:00:00+02:00' },
      [['write', 'utc-time', { 'utc-time-secs': now / 1000, 'local-time-offset-mins': -360 }]],
    ],
    [
      { event: 'mesh_assign_device_id', mesh_device_id: 7 },
      [['write', 'configure-device', { setting: 'mesh-device-id', 'device-id': 7 }]],
    ],
    [{ event: 'sync_request' }, []],
    [{ event: 'constructor' }, []],
  ])('%j', (command, messages) => expect(sent(command)).toEqual(messages));

  it('puts a program in its slot, by the days of the garden', () => {
    const program = {
      event: 'set_program',
      program: 'b',
      start_times: ['06:30', '6 o’clock'],
      run_times: [{ station: 1, run_time: 10 }],
    };
    // Slot 1 is empty because '6 o’clock' can't be read as a time, slots 2 and 3 because no times
    // were given for them.
    const noTimes = { 'start-time-1-mins': 4_095, 'start-time-2-mins': 4_095, 'start-time-3-mins': 4_095 };
    // Days are numbered from Sunday as 0, so 1 and 5 are Monday and Friday.
    const days = { sun: 0, mon: 1, tue: 0, wed: 0, thu: 0, fri: 1, sat: 0 };
    // Midnight in Denver.
    const program_start_date = '1970-02-01T07:00:00Z';
    // The order of the four messages is part of the expectation. 1 February is day 31 counted from
    // 1 January 1970 as day 0, 06:30 is minute 390, and 10 minutes are 600 seconds. The stop day
    // is 0 because the program has no end date.
    expect(sent({ ...program, frequency: { type: 'days', days: [1, 5] }, program_start_date })).toEqual([
      [
        'write',
        'schedule-info-0',
        { program: 'b', 'program-type': 'day-of-week', 'start-day-epoch-days': 31, budget: 100, ...days },
      ],
      ['write', 'schedule-valid-times', { program: 'b', 'program-start-day': 31, 'program-stop-day': 0 }],
      ['write', 'schedule-start-times', { program: 'b', 'start-time-0-mins': 390, ...noTimes }],
      [
        'write',
        'schedule-station-run-time',
        { program: 'b', station: 0, 'station-order': 0, 'run-time-secs': 600 },
      ],
    ]);
    // Without a program start date the start of the interval supplies the first day, and no
    // weekday flags are sent.
    const interval = { type: 'interval', interval: 3, interval_start_time: program_start_date };
    expect(sent({ ...program, frequency: interval })[0]).toEqual([
      'write',
      'schedule-info-0',
      {
        program: 'b',
        'program-type': 'interval',
        'start-day-epoch-days': 31,
        'interval-days': 3,
        budget: 100,
      },
    ]);
    // An interval without a length means every day.
    const daily = sent({ ...program, frequency: { type: 'interval' } })[0];
    expect(daily?.[2]).toMatchObject({ 'program-type': 'interval', 'interval-days': 1 });
    // A program without any frequency is refused rather than sent with a guessed one.
    expect(() => sent(program)).toThrow('on which days');
  });

  it('does not pretend to run a program by hand', () => {
    // Without the refusal this command would end up as stop-watering, because it names no station.
    expect(() => sent({ event: 'change_mode', mode: 'manual', program: 'a' })).toThrow('runs no program');
  });
});
