/*
 * Checks that Wi-Fi passwords survive the way to the phone and back, and that they can be read
 * only with the session key that wrote them. Each test starts with no instances and a fresh
 * session key.
 */
import { beforeEach, expect, it } from 'vitest';
import {
  deleteWifiCredentialsFromDbAndMmkv,
  readWifiCredentialsFromMmkv,
  writeWifiCredentialsToMmkv,
} from './wifi';
import { destroyAllMmkvInstances, withInstance } from '../impl/mmkv';
import { replaceDb, write } from '../store';

beforeEach(() => {
  destroyAllMmkvInstances();
  replaceDb({});
  write('common.session.nebix_api_key', 'key-of-ann');
});

const keptTexts = () =>
  withInstance('vault.wifi_credentials', 'test', ({ keys, get }) =>
    keys().map(key => `${key} ${get(key)}`),
  ) ?? [];

// The cases cover a text of exactly one block, characters of several UTF-8 bytes, and an empty
// password, which must come back as '' and not as undefined.
it.each([
  ['Home', 'sixteen-letters!'],
  ['Caf\u00E9 \u{1F469}\u200D\u{1F33E}', 'gie\u00DFen \u{1F4A7}\u{1F331}'],
  ['Open', ''],
])('remembers the password of %s', (ssid, password) => {
  writeWifiCredentialsToMmkv({ ssid, password });
  expect(readWifiCredentialsFromMmkv(ssid)).toEqual({ ssid, password });
  expect(keptTexts().join()).not.toContain(ssid);
});

it('encrypts each time anew and keeps one entry for a network', () => {
  writeWifiCredentialsToMmkv({ ssid: 'Home', password: 'sixteen-letters!' });
  const [first] = keptTexts();
  writeWifiCredentialsToMmkv({ ssid: 'Home', password: 'sixteen-letters!' });
  const [second, ...more] = keptTexts();
  // The entry's key depends on the network name alone, so the second write replaces the first.
  expect(more).toEqual([]);
  expect(second).not.toBe(first);
  // Two blocks of text and salt, and one of padding.
  expect(second).toMatch(/"password":\{"cipher-text":"[\da-f]{96}"/);
});

it('tells nothing to another session, to none, or once it is deleted', async () => {
  writeWifiCredentialsToMmkv({ ssid: 'Home', password: 'secret' });
  write('common.session.nebix_api_key', 'key-of-bob');
  expect(readWifiCredentialsFromMmkv('Home')).toBeUndefined();
  replaceDb({});
  expect(readWifiCredentialsFromMmkv('Home')).toBeUndefined();
  // Without a session key nothing is written, hence still one entry, that of Home.
  writeWifiCredentialsToMmkv({ ssid: 'Garden', password: 'secret' });
  expect(keptTexts()).toHaveLength(1);
  // Deleting needs no session, as it only hashes the name.
  await deleteWifiCredentialsFromDbAndMmkv('Home');
  expect(keptTexts()).toEqual([]);
});
