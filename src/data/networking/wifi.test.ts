/*
 * Follows a Wi-Fi network through joining: from the list a device reports, over the check of
 * password and addresses, to the command sent back and the password kept afterwards. The helpers
 * run against the real serializer and the app's own store, so the last test first writes a session
 * and a preference that they read.
 */
import { encode, partitionStream } from '@/lib/serialize/tcp-json/core';
import { expect, test } from 'vitest';
import { lacksPassword, networksIn, noteJoined, withRememberedPassword } from './wifi';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { WifiForm } from '@/schema/network';
import { bytesToText } from '@/util/bytes';
import { isWrong } from './ipv4';
import { joinCommand } from './commands';
import { readEvent } from '@/data/socket/read-event';
import { write } from '@/db/core';

// The two wpa2 entries for Orchard merge into the stronger, -50, while wpa3 stays a choice of its
// own. Barn tells no strength and counts as -100, which puts it last.
test('networks are offered once each, the strongest first; those without a name are not', () => {
  const entries = [
    { ssid: 'Orchard', sec_type: 'wpa2', rssi: -80 },
    { ssid: '', sec_type: 'wpa2', rssi: -40 },
    { ssid: 'Barn', sec_type: 'open' },
    { ssid: 'Orchard', sec_type: 'wpa2', rssi: -50 },
    { ssid: 'Orchard', sec_type: 'wpa3', rssi: -60 },
  ];
  expect(networksIn({ entries }).map(({ ssid, sec_type, rssi }) => `${ssid} ${sec_type} ${rssi}`)).toEqual([
    'Orchard wpa2 -50',
    'Orchard wpa3 -60',
    'Barn open -100',
  ]);
  expect(networksIn({})).toEqual([]);
});

// An empty or missing address isn't wrong, merely not entered; blanks around a good one do no
// harm.
test.each([
  ['192.168.1.20', false],
  [' 10.0.0.1 ', false],
  ['', false],
  [undefined, false],
  ['300.1.2.3', true],
  ['10.0.0', true],
  ['10.0.0.1.', true],
  ['1.2.3.x', true],
])('%s is no address: %s', (text, wrong) => expect(isWrong(text)).toBe(wrong));

// A form that doesn't tell its security counts as secured.
test('only an open network needs no password', () => {
  const forms: readonly WifiForm[] = [
    { ssid: 'Orchard', sec_type: 'wpa2' },
    { ssid: 'Orchard' },
    { sec_type: 'wpa2', password: '' },
    { sec_type: 'open' },
    { sec_type: 'wpa2', password: 'x' },
  ];
  expect(forms.map(lacksPassword)).toEqual([true, true, true, false, false]);
});

test('a device is told what was entered, and no address that is none', () => {
  const chosen = { ssid: 'Orchard', sec_type: 'wpa2', rssi: -50, password: 'apples' };
  expect(joinCommand(chosen)).toEqual({
    event: 'ap_connect',
    ssid: 'Orchard',
    sec_type: 'wpa2',
    password: 'apples',
    use_dhcp: true,
  });
  const typed = {
    ssid: 'Barn',
    sec_type: 'open',
    use_dhcp: false,
    ipv4_address: ' 10.0.0.7',
    ipv4_gateway: '1.2',
  };
  expect(joinCommand(typed)).toEqual({
    event: 'ap_connect',
    ssid: 'Barn',
    sec_type: 'open',
    use_dhcp: false,
    ipv4_address: '10.0.0.7',
  });
});

test('one of the first timers hears again how the network is secured, as it has told that itself', () => {
  // This device says "sec" where others say "sec_type", and the zero character ends its message in
  // the stream.
  const heard = '{"event":"ap_list","entries":[{"ssid":"Orchard","sec":"wpa2","rssi":-50}]}\0';
  const [told] = partitionStream(new TextEncoder().encode(heard)).items;
  const [network] = networksIn(readEvent(told ?? {}) as DeviceEvent<'ap_list'>);
  const command = encode(joinCommand({ ...network, password: 'apples' }));
  expect(bytesToText(command)).toContain('"passphrase":"apples","sec":"wpa2"');
});

test('a password that worked is remembered if people want that, and forgotten if they no longer do', async () => {
  write('common.session', { user_id: 'ann', nebix_api_key: 'key' });
  const remembered = () => withRememberedPassword({ ssid: 'Orchard' }).password;
  const want = (remember_wifi_credentials: boolean) =>
    write('records.user', { id: 'ann', preferences: { remember_wifi_credentials } });
  want(true);
  noteJoined({ ssid: 'Orchard', password: 'apples' });
  // Joining without a password must not wipe the one already remembered.
  noteJoined({ ssid: 'Orchard' });
  expect(remembered()).toBe('apples');
  want(false);
  noteJoined({ ssid: 'Orchard', password: 'apples' });
  // Forgetting isn't awaited by noteJoined, so the result has to be polled for.
  await expect.poll(remembered).toBeUndefined();
});
