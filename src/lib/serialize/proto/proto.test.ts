/*
 * Checks the way from app commands to device bytes and back against envelopes made by hand. Tables
 * pin down the bytes of given commands and the events of given payloads, then partitionStream gets
 * joined, cut and damaged envelopes. At the end fast-check draws random commands from the field
 * descriptions in `commands` and sends them through transcode, decode and encodeMessage. The
 * helpers build envelopes apart from the code under test, except for generateCrc, which both share
 * and which is therefore tested by itself first.
 */
import { type CommandName, type DeviceCommand, commands } from '@/lib/protocol/commands';
import type { Field, Form } from '@/lib/protocol/fields';
import { type ProtoField, protoMessages } from '@/lib/protocol/proto';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { decode, encode, partitionStream, transcode } from './core';
import { decodeMessage, encodeMessage } from './messages';
import type { BleMessage } from '@/schema/ble';
import type { Shape } from './shape';
import fc from 'fast-check';
import { generateCrc } from '../common';
import { toIso } from '@/util/time';

/**
 * The clock stands at this moment in each test, so that a start time reckoned back from now can be
 * compared exactly.
 */
const now = Date.parse('2026-06-01T10:00:00Z');
const timestamp = expect.any(String);
const hex = (bytes: Uint8Array) =>
  Buffer.from(bytes)
    .toString('hex')
    .replace(/..(?=.)/g, '$& ');
const bytes = (text: string) => new Uint8Array(Buffer.from(text.replaceAll(' ', ''), 'hex'));
/**
 * Cuts off the four fixed bytes and the two of the length in front, and the two of the checksum
 * behind.
 */
const payloadOf = (envelope: Uint8Array) => envelope.subarray(6, -2);

/** An envelope made by hand around the payload. */
function envelope(payload: string | Uint8Array): Uint8Array {
  const body = typeof payload === 'string' ? bytes(payload) : payload;
  // The length counts the payload and the two checksum bytes, low byte first: the payload 32 00
  // gives 04 00.
  const head = Uint8Array.from([
    0x31,
    0x50,
    0x42,
    0x4e,
    (body.length + 2) % 256,
    (body.length + 2) >> 8,
    ...body,
  ]);
  // The checksum covers the fixed bytes and the length as well as the payload, and it too goes low
  // byte first.
  const crc = generateCrc(head);
  return Uint8Array.from([...head, crc % 256, crc >> 8]);
}

beforeEach(() => {
  vi.useFakeTimers({ now });
  // Not every phone has one.
  vi.stubGlobal('TextDecoder', undefined);
  // Keeps the output quiet and records the calls, which the password test reads.
  vi.spyOn(console, 'log').mockReturnValue();
});

// 0x31c3 is the well-known check value of CRC-16/XMODEM. That rule starts from 0, so no bytes give
// 0.
it('has the checksum that everybody gets by this rule', () => {
  expect(generateCrc(new TextEncoder().encode('123456789'))).toBe(0x31_c3);
  expect(generateCrc(new Uint8Array())).toBe(0);
});

describe('a command', () => {
  // Each row has a command and its payload without header and checksum. Rain delay 24 reads like
  // this: c2 01 is field 24 with a length, 03 the length, 08 field 1 as a varint, and a0 0b is 32
  // + 11 * 128 = 1440 minutes. Sets travel as bit masks: programs a and c give 1 + 4 = 05, days 0
  // and 6 give 1 + 64 = 41 in hex.
  it.each<[DeviceCommand | BleMessage, string]>([
    [{ event: 'get_battery_status', device_id: 'd' }, '32 00'],
    [{ event: 'stop_watering' }, 'a2 01 02 08 03'],
    [{ event: 'skip_active_station' }, 'b2 01 00'],
    [{ event: 'change_mode', mode: 'auto' }, 'a2 01 02 08 01'],
    [
      { event: 'change_mode', mode: 'manual', stations: [{ station: 3, run_time: 5 }] },
      'a2 01 0b 08 03 12 07 0a 05 08 02 10 ac 02',
    ],
    // What came as 138 seconds goes as 138 seconds; less than a second is none.
    [
      {
        event: 'change_mode',
        mode: 'manual',
        stations: [
          { station: 1, run_time: 138 / 60 },
          { station: 2, run_time: 0.01 },
        ],
      },
      'a2 01 11 08 03 12 0d 0a 05 08 00 10 8a 01 0a 04 08 01 10 00',
    ],
    [{ event: 'change_mode', mode: 'manual', program: 'ac' }, 'a2 01 06 08 03 12 02 10 05'],
    [{ event: 'change_mode', mode: 'manual', program: 'manual', stations: [] }, 'a2 01 02 08 03'],
    [{ event: 'rain_delay', delay: 24 }, 'c2 01 03 08 a0 0b'],
    [{ event: 'rain_delay', delay: 0 }, 'c2 01 02 08 00'],
    [{ event: 'set_manual_preset_runtime', preset_run_time_sec: 600 }, 'ba 01 03 08 d8 04'],
    [{ event: 'set_active_programs', programs: ['a', 'c'] }, 'd2 01 02 08 05'],
    [{ event: 'set_active_programs', programs: [] }, 'd2 01 02 08 00'],
    [
      { event: 'set_epoch_time', time_sec_epoch_utc: 1_000_000, timezone_offset_sec: -3_600 },
      'e2 01 0f 08 c0 84 3d 10 f0 e3 ff ff ff ff ff ff ff 01',
    ],
    [{ event: 'get_network_status', network_interface: 'ethernet_interface' }, '3a 02 08 02'],
    [
      { event: 'set_station_configs', stations: [{ station: 1, name: '  ', pump_ids: [] }] },
      'fa 01 06 0a 04 0a 02 08 00',
    ],
    [
      { event: 'ap-connect', ssid: 'hi', password: 'pw', 'sec-type': 'wpa2', 'use-dhcp': true, rssi: -40 },
      'a2 02 0e 08 01 12 02 68 69 1a 02 70 77 20 04 28 01',
    ],
    [
      {
        event: 'network_connect',
        interface: 'ethernetInterface',
        use_dhcp: false,
        'ipv4-address': '1.2.0.0',
      },
      'a2 02 07 08 02 28 00 30 81 04',
    ],
    [
      {
        event: 'set_program',
        program: 'b',
        budget: 0,
        frequency: { type: 'days', days: [0, 6] },
        start_times: ['06:30'],
        run_times: [{ station: 1, run_time: 1 }],
        program_start_date: '1970-01-02T00:00:00Z',
        updated_via: 'ble',
      },
      'ca 01 18 08 02 20 00 28 80 a3 05 42 02 86 03 4a 04 08 00 10 3c 50 04 62 02 08 41',
    ],
    [
      { event: 'set_program', program: 'a', frequency: { type: 'interval' } },
      'ca 01 0a 08 01 20 64 50 01 6a 02 08 01',
    ],
    [
      { event: 'set_program', program: 'a', frequency: { type: 'not-set' } },
      'ca 01 09 08 01 20 64 50 01 82 01 00',
    ],
  ])('%o has these bytes', (command, payload) => {
    const sent = transcode(command);
    expect(hex(payloadOf(sent))).toBe(payload);
    expect(sent).toEqual(envelope(payload));
  });

  // One part that cannot be written refuses the whole command. Names count at each level: `summer`
  // fails inside an event that is itself known.
  it.each<[string, BleMessage]>([
    ['that devices do not know', { event: 'subscribe_device' }],
    ['with a field that they do not know', { event: 'set_epoch_time', summer: true }],
    ['with a time that nobody can read', { event: 'set_program', program: 'a', start_times: ['6 o’clock'] }],
    ['for no slot', { event: 'set_program', program: 'x' }],
    ['with a number that does not fit', { event: 'set_manual_preset_runtime', preset_run_time_sec: -1 }],
    ['without a name', {}],
  ])('%s is refused', (_which, command) => expect(() => transcode(command)).toThrow());

  it('keeps its passwords out of the log', () => {
    transcode({ event: 'ap_connect', ssid: 'hi', password: 'geheim' });
    // This one is refused for its sec_type, so that the failing way is covered too.
    expect(() => transcode({ event: 'ap_connect', ssid: 'hi', password: 'geheim', sec_type: 'x' })).toThrow();
    const log = vi.mocked(console.log).mock.calls.join('\n');
    // Without this check an empty log would pass the next one.
    expect(log).toContain('Proto Serialize:');
    expect(log).not.toContain('geheim');
  });
});

describe('what a device says', () => {
  const started = (secondsAgo: number) => toIso(now - secondsAgo * 1000);

  // One payload may give several events: deviceStatusInfo tells mode, watering and faults at once.
  // A zero that was sent is kept, as in `charging: false`, while a field that was not sent leaves
  // no key, as in the last row. Bytes that are not UTF-8 still give text: 34 ff becomes 4ÿ. Rain
  // delay 3d is 61 minutes and comes out as 2 hours. The start a0 0b is minute 1440, one past the
  // end of the day, and is left out.
  it.each<[string, readonly object[]]>([
    // deviceInfo, with the device's address.
    [
      '0a 03 aa 01 ff e2 03 0a 08 06 12 02 c3 a4 1a 02 34 ff',
      [{ event: 'device_info', id: 'aa01ff', num_stations: 6, hw_version: 'ä', fw_version: '4ÿ' }],
    ],
    ['f2 03 05 08 b8 17 10 00', [{ event: 'battery_status', mv: 3000, charging: false }]],
    [
      'a2 01 0b 08 03 12 07 0a 05 08 02 10 ac 02',
      [{ event: 'change_mode', mode: 'manual', stations: [{ station: 3, run_time: 5 }] }],
    ],
    ['c2 01 02 08 3d', [{ event: 'rain_delay', delay: 2 }]],
    ['da 01 00', [{ event: 'set_date_time' }]],
    // wateringStatus: the third station of program b, 60 of its 90 seconds left.
    [
      'a2 04 12 08 02 10 02 18 3c 20 5a 28 01 32 06 08 02 10 02 18 5a',
      [
        {
          event: 'watering_in_progress',
          stations: [{ station: 3, run_time: 1.5 }],
          current_station: 3,
          water_event_queue: [{ program: 'b', station: 3, run_time_sec: 90 }],
          status: 'wateringInProgress',
          time_remaining_sec: 60,
          program: 'b',
          total_run_time_sec: 90,
          started_watering_station_at: started(30),
        },
      ],
    ],
    // deviceStatusInfo: idle, without a fault.
    [
      'ea 03 06 12 02 08 01 22 00',
      [{ event: 'change_mode', mode: 'auto' }, { event: 'device_idle' }, { event: 'no_fault_status' }],
    ],
    // Parts of it: the battery alone, and that nothing waters.
    ['ea 03 07 0a 05 08 b8 17 10 00', [{ event: 'battery_status', mv: 3000, charging: false }]],
    ['ea 03 02 22 00', [{ event: 'device_idle' }]],
    // faultStatus: stations 1 and 33, the first accessory, the pump.
    [
      'ba 04 08 08 01 10 01 18 01 20 01',
      [{ event: 'fault_status', stations: [1, 33], smart_accessory_fault: [0], pump_fault: true }],
    ],
    ['8a 04 02 08 05', [{ event: 'active_programs', programs: ['a', 'c'] }]],
    // setProgramSchedule, with a start at 06:30 and another beyond the day.
    [
      'ca 01 15 08 02 20 00 42 04 86 03 a0 0b 4a 05 08 00 10 ac 02 62 02 08 41',
      [
        {
          event: 'set_program',
          program: 'b',
          budget: 0,
          start_times: ['06:30'],
          run_times: [{ station: 1, run_time: 5 }],
          frequency: { type: 'days', days: [0, 6] },
          updated_via: 'ble',
        },
      ],
    ],
    [
      'ca 01 05 08 01 82 01 00',
      [{ event: 'set_program', program: 'a', frequency: { type: 'not-set' }, updated_via: 'ble' }],
    ],
    [
      '9a 04 13 12 11 0a 02 68 69 10 04 18 d8 ff ff ff ff ff ff ff ff 01',
      [{ event: 'ap_list', entries: [{ ssid: 'hi', sec_type: 'wpa2', rssi: -40 }] }],
    ],
    [
      'fa 03 0a 08 01 10 01 18 01 20 01 28 02',
      [
        {
          event: 'network_status',
          network_interface: 'wifiInterface',
          network_interface_state: 'networkInterfaceState_connected',
          network_interface_status: 'networkInterfaceStatus_ok',
          server_interface_state: 'serverInterfaceState_connected',
          server_interface_status: 'serverInterfaceStatus_unknown',
        },
      ],
    ],
    // A field and a value of a later firmware.
    ['f2 03 06 08 b8 17 f8 07 01', [{ event: 'battery_status', mv: 3000 }]],
  ])('%s is heard', (payload, events) => {
    const { items, rest } = partitionStream(envelope(payload));
    // Each event has a timestamp, which the rows leave out, so it is added here.
    expect(items).toEqual(events.map(event => ({ ...event, timestamp })));
    expect(rest).toBeUndefined();
  });

  it('leaves open when a station of unknown length started', () => {
    // The start is reckoned from the total and the time left: 90 - 60 = 30 seconds ago in the
    // table above. Here the 60 are given but no total, so the key must be absent.
    const [event] = partitionStream(envelope('a2 04 04 10 02 18 3c')).items;
    expect(event).toMatchObject({ current_station: 3, time_remaining_sec: 60 });
    expect(event).not.toHaveProperty('started_watering_station_at');
  });
});

describe('a stream', () => {
  // 14 bytes: 6 of head, 6 of payload, 2 of checksum. The idle envelope has 11, so its first 10
  // lack just the last byte.
  const battery = envelope('f2 03 03 08 b8 17');
  const idle = envelope('aa 04 00');
  const join = (...parts: readonly Uint8Array[]) => Uint8Array.from(parts.flatMap(part => [...part]));
  const named = (stream: Uint8Array) => {
    const { items, rest } = partitionStream(stream);
    return [items.map(({ event }) => event), rest?.length];
  };

  // An unfinished envelope at the end comes back as the rest, whose length is the last value of a
  // row. A broken one is dropped and reading goes on at the next: the shortened battery message
  // still claims 14 bytes, 5 of them from the idle one, which must be heard all the same. A
  // foreign byte at the very start, however, costs the whole stream.
  it.each<[string, Uint8Array, readonly string[], number?]>([
    ['of two messages', join(battery, idle), ['battery_status', 'watering_complete']],
    ['with the beginning of a third', join(battery, idle.subarray(0, 10)), ['battery_status'], 10],
    ['with less than a header', join(battery, idle.subarray(0, 3)), ['battery_status'], 3],
    ['that begins with something else', join(Uint8Array.of(1), battery), []],
    ['whose first message lost its end', join(battery.subarray(0, 9), idle), ['watering_complete']],
    ['with a changed byte', join(battery.with(9, 0), idle), ['watering_complete']],
  ])('%s', (_which, stream, events, rest) => expect(named(stream)).toEqual([events, rest]));
});

/* Any value of the form that a field of a command has. */
const station = fc.integer({ min: 1, max: 32 });
const ids = fc.array(fc.nat(9), { maxLength: 3 });
/**
 * Made from whole seconds, since seconds are what travels; this brings up fractions such as 138 /
 * 60.
 */
const minutes = fc.nat(86_400).map(seconds => seconds / 60);
const stations = fc.array(fc.record({ station, run_time: minutes }), { minLength: 1, maxLength: 5 });
/**
 * The fallback for fields that `special` does not name. The type demands an entry for each Form.
 * Invalid dates are excluded because toISOString throws on them.
 */
const anyOf: Readonly<Record<Form, fc.Arbitrary<unknown>>> = {
  number: fc.nat(65_535),
  text: fc.string({ maxLength: 20 }),
  flag: fc.boolean(),
  moment: fc
    .date({ min: new Date(86_400_000), max: new Date(4e12), noInvalidDate: true })
    .map(date => date.toISOString()),
  record: fc.constant({ type: 'interval', interval: 3, interval_start_time: '2026-06-01T10:00:00Z' }),
  numbers: ids,
  texts: fc.subarray(['a', 'b', 'g']),
  records: fc.constant([]),
  stations,
  queue: fc.constant([]),
  any: fc.constant(1),
};
/**
 * Not every text is a time of day or an address, so these fields need narrower values. A key with
 * the event in front holds for that command alone: `stations` of set_station_configs carry names
 * and pumps, those of change_mode do not.
 */
const special: Readonly<Record<string, fc.Arbitrary<unknown>>> = {
  mode: fc.constantFrom('auto', 'off', 'manual'),
  'set_program.program': fc.constantFrom('a', 'b', 'g'),
  start_times: fc.subarray(['00:00', '06:30', '23:59']),
  network_interface: fc.constantFrom('wifi_interface', 'cellular_interface'),
  interface: fc.constant('ethernetInterface'),
  sec_type: fc.constantFrom('wpa2', 'open', 'unknown'),
  ...Object.fromEntries(
    ['address', 'subnet_mask', 'gateway', 'primary_dns', 'secondary_dns'].map(name => [
      `ipv4_${name}`,
      fc.ipV4(),
    ]),
  ),
  'set_station_configs.stations': fc.array(fc.record({ station, name: fc.string(), pump_ids: ids })),
  pumps: fc.array(fc.record({ pump_id: fc.nat(9), pump_start_delay_sec: fc.nat(99) })),
  flow_sensors: fc.array(fc.record({ flow_sensor_id: fc.nat(9), k_value: fc.float({ noNaN: true }) })),
  sleep_settings: fc.array(fc.record({ time_to_wake_mins_from_midnight: fc.nat(1439) })),
  smart_accessories: fc.array(
    fc.record({ serial_number: fc.constant('0a1b'), stations_map: fc.subarray([0, 5]) }),
  ),
};
/**
 * Left out of anyCommand. The round trip subtracts the length of this list from the number of
 * commands, so each name must be a real command and stand here once.
 */
const cloudOnly: readonly string[] = [
  'subscribe_device',
  'fs_identify',
  'onboarding_complete',
  'send_network_topology',
  'get_ap_connect_status',
  'update_firmware',
  'clear_network_settings',
  'set_bootloader_mode',
];

/**
 * The narrowest generator wins: first the one for event and field, then for the field name, then
 * for the form. A new command is drawn without a change here, but its fields may need an entry in
 * `special`.
 */
const anyCommand = fc
  .constantFrom(...(Object.keys(commands) as CommandName[]).filter(name => !cloudOnly.includes(name)))
  .chain(event =>
    fc.record({
      event: fc.constant(event),
      ...Object.fromEntries(
        Object.entries<Field>(commands[event].fields).map(([name, { form }]) => [
          name,
          special[`${event}.${name}`] ?? special[name] ?? anyOf[form],
        ]),
      ),
    }),
  );

// Reading finds fields by number in a Map, where a second field with the same number would push
// out the first.
it.each(Object.entries(protoMessages))('no two fields of %s have the same number', (_name, fields) => {
  const numbers = Object.values<ProtoField>(fields).map(([number]) => number);
  expect(numbers.filter((number, index) => numbers.indexOf(number) !== index)).toEqual([]);
});

it('takes every command there and back', () => {
  const seen = new Set<string>();
  fc.assert(
    fc.property(anyCommand, command => {
      // Random draws could miss a command; the count at the end shows whether they did.
      seen.add(command.event);
      const message = decode(transcode(command));
      expect(Object.keys(message)).toHaveLength(1);
      // The device's reader finds what the app's writer meant, so that written again it is the same.
      const again = encodeMessage(message as Shape<'Message', 'encode'>);
      // Compares the message with its own second trip, not with the command, whose names and units
      // are different.
      expect(decodeMessage(again)).toEqual(message);
    }),
    { numRuns: 1_500 },
  );
  // Fails if a command was never drawn, so the number of runs must stay far above the number of
  // commands.
  expect(seen.size).toBe(Object.keys(commands).length - cloudOnly.length);
});

it('hears nothing that was not said, however the bytes arrive', () => {
  // `id` holds plain bytes, so an empty object is no value for it.
  const names = Object.keys(protoMessages.Message).filter(name => name !== 'id');
  const message = fc.constantFrom(...names).map(name => encode({ [name]: {} }));
  fc.assert(
    fc.property(fc.oneof(message, anyCommand.map(transcode)), fc.nat(), fc.nat(7), (sent, place, bit) => {
      // Less than the length in each case, so the cut takes away at least one byte and the byte to
      // change exists.
      const at = place % sent.length;
      expect(partitionStream(sent.subarray(0, at)).items).toEqual([]);
      expect(partitionStream(sent.with(at, sent[at]! ^ (1 << bit))).items).toEqual([]);
    }),
    { numRuns: 1_000 },
  );
  fc.assert(
    fc.property(fc.uint8Array({ maxLength: 60 }), noise => {
      expect(partitionStream(noise).items).toEqual([]);
      // Also what passes the checksum may be nonsense: it costs only itself.
      const after = Uint8Array.from([...envelope(noise), ...envelope('aa 04 00')]);
      // The noise now has a valid header and checksum and might even decode to an event, so only
      // the last one is certain.
      expect(partitionStream(after).items.at(-1)).toMatchObject({ event: 'watering_complete' });
    }),
  );
});
