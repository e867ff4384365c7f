/*
 * Checks the JSON form of messages in both directions: the exact text that a command becomes, and
 * the messages that come out of a stream of bytes. Fixed examples pin down the renaming of fields
 * and the treatment of broken input. A property test then cuts random streams into random pieces
 * and feeds the unread rest back in, as a caller of `partitionStream` has to do.
 */
import * as fc from 'fast-check';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { encode, partitionStream } from './core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { bytesToText } from '@/util/bytes';

beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue());

/**
 * Written with the app's names for the fields; the expected text below has the timer's names, such
 * as `passphrase` for `password` and `ip_addr` for `ipv4_address`.
 */
const network = {
  event: 'ap_connect',
  ssid: 'Gärten',
  password: 'secret',
  sec_type: 'wpa2',
  use_dhcp: false,
  ipv4_address: '10.0.0.9',
  ipv4_subnet_mask: '255.0.0.0',
  ipv4_gateway: '10.0.0.1',
  ipv4_primary_dns: '9.9.9.9',
  ipv4_secondary_dns: '1.1.1.1',
} as const;

// Texts are compared whole, so the order of the keys counts as well. Other commands keep extra
// fields like `device_id`, while `ap_connect` loses it. `use_dhcp` stays although it is false,
// because just undefined values are left out.
it.each<[DeviceCommand & { device_id?: string; sec?: string }, string]>([
  [{ event: 'rain_delay', delay: 24, device_id: 'x1' }, '{"event":"rain_delay","delay":24,"device_id":"x1"}'],
  [
    network,
    '{"event":"ap_connect","ssid":"Gärten","use_dhcp":false,"passphrase":"secret","sec":"wpa2","ip_addr":"10.0.0.9","subnet":"255.0.0.0","gateway":"10.0.0.1","primary_dns":"9.9.9.9","secondary_dns":"1.1.1.1"}',
  ],
  [
    { event: 'ap_connect', ssid: 'Open', sec: 'open', device_id: 'x1' },
    '{"event":"ap_connect","ssid":"Open","sec":"open"}',
  ],
])('a timer is told %j', (command, text) => {
  expect(bytesToText(encode(command))).toBe(`${text}\0`);
});

describe('a stream', () => {
  const bytesOf = (text: string) => new TextEncoder().encode(text);

  // The fourth entry is the expected rest, empty if not given. Of the messages without sense, one
  // is broken JSON, one an array and one empty; each is skipped and the next is still read. The
  // 70,000 bytes without an end exceed the limit of 65,536, so they are given up.
  it.each<[string, string, readonly object[], string?]>([
    ['of two messages', '{"event":"a"}\0{"event":"b"}\0', [{ event: 'a' }, { event: 'b' }]],
    ['with the beginning of a third', '{"event":"a"}\0{"ev', [{ event: 'a' }], '{"ev'],
    [
      'in other words',
      '{"event":"device-info","id":"0A1B","numStations":6}\0',
      [{ event: 'device_info', id: '0a1b', num_stations: 6 }],
    ],
    ['with a message without sense', '{"event":\0[1]\0\0{"event":"b"}\0', [{ event: 'b' }]],
    ['without any end', 'x'.repeat(70_000), []],
  ])('%s', (_which, stream, messages, rest = '') => {
    // A rest that is missing and one that is empty count as the same here.
    const found = partitionStream(bytesOf(stream));
    expect([found.items, bytesToText(found.rest ?? new Uint8Array())]).toEqual([messages, rest]);
  });

  it('says the same in whichever pieces it comes, and a cut message costs that one only', () => {
    // Graphemes can take several bytes, so a piece may end in the middle of a character. A zero
    // character in a name does no harm: JSON escapes it, and it can't pass for the end of a
    // message.
    const message = fc.record({ event: fc.constant('device_info'), name: fc.string({ unit: 'grapheme' }) });
    const cutAt = fc.option(fc.nat(60), { nil: undefined });
    fc.assert(
      fc.property(
        fc.array(fc.tuple(message, cutAt)),
        fc.array(fc.integer({ min: 1, max: 50 })),
        (said, sizes) => {
          // An undefined cut, or one beyond the end of the text, leaves the message whole.
          const whole = said.map(([one, cut]) => JSON.stringify(one).slice(0, cut));
          let left = bytesOf(whole.map(text => `${text}\0`).join(''));
          let rest = new Uint8Array();
          const heard: unknown[] = [];
          // The full length is read before the loop starts, so the last piece takes in whatever
          // the random sizes have left over.
          for (const size of [...sizes, left.length]) {
            const found = partitionStream(Uint8Array.from([...rest, ...left.subarray(0, size)]));
            left = left.subarray(size);
            rest = Uint8Array.from(found.rest ?? []);
            heard.push(...found.items);
          }
          // Each text got its end mark, even a cut one, so nothing may be left waiting.
          expect(rest).toHaveLength(0);
          // A JSON object that lacks its end can't be parsed, so exactly the messages that were
          // really shortened are missing.
          expect(heard).toEqual(
            said.flatMap(([one], at) => (whole[at] === JSON.stringify(one) ? [one] : [])),
          );
        },
      ),
    );
  });
});
