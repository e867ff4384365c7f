/*
 * Checks the texts made for code, for people and for support, and the ways in which addresses and
 * bytes are carried. Most cases pair a plain input with one at an edge: empty, too long, or with a
 * part missing.
 */
import { base64ToBytes, bytesToBase64, intToIpStr, ipStrToInt } from './bytes';
import {
  camelCase,
  fmtMac,
  formatAddress,
  kebabCase,
  mapToCustomerString,
  numListToStringRange,
  pascalCase,
  trimName,
  truncate,
} from './strings';
import { expect, it } from 'vitest';

// Capitals in a row are one word, so "UTC" becomes "Utc", and digits stay with the letters before
// them.
it.each([
  ['rain_delay', 'rain-delay', 'rainDelay', 'RainDelay'],
  ['rainDelayTimeMins', 'rain-delay-time-mins', 'rainDelayTimeMins', 'RainDelayTimeMins'],
  ['ipv4-address', 'ipv4-address', 'ipv4Address', 'Ipv4Address'],
  ['timeSecEpochUTC', 'time-sec-epoch-utc', 'timeSecEpochUtc', 'TimeSecEpochUtc'],
  ['', '', '', ''],
])('writes the name "%s" in each way', (name, kebab, camel, pascal) => {
  expect([kebabCase(name), camelCase(name), pascalCase(name)]).toEqual([kebab, camel, pascal]);
});

// Eleven digits give five pairs, and the odd one is dropped. The separator of `formatAddress` goes
// around the town, whose own parts keep their commas. A cut that ends in a space loses it before
// the dots.
it('writes what people read', () => {
  expect(fmtMac('a1b2c3d4e5f')).toBe('A1:B2:C3:D4:E5');
  expect(fmtMac(undefined)).toBe('');
  expect(formatAddress({ city: 'Boulder', state: '', country: 'US' })).toBe('Boulder, US');
  expect(
    formatAddress({ street: '1 Elm St', city: 'Boulder', state: 'CO', postal_code: '80301' }, '\n'),
  ).toBe('1 Elm St\nBoulder, CO, 80301');
  expect([truncate('  Front yard zone  ', 6), truncate(' Front ', 5)]).toEqual(['Front...', 'Front']);
  expect([[7], [5, 1, 3, 2], []].map(numListToStringRange)).toEqual(['7', '1-3, 5', '']);
  expect(trimName({ id: 1, name: ' Lawn ' })).toEqual({ id: 1, name: 'Lawn' });
});

// Only a value of letters, hyphens and underscores is rewritten as a name: the digits keep the
// version and the MAC address as they are.
it('lists facts for support, with versions and dates as they are', () => {
  const facts = {
    app_version: '1.2.3',
    os: 'android',
    mac_address: 'a1b2c3d4e5f6',
    'num-zones': 4,
    none: undefined,
  };
  expect(mapToCustomerString(facts)).toBe(
    'AppVersion: 1.2.3\nOs: Android\nMacAddress: a1b2c3d4e5f6\nNumZones: 4',
  );
});

// The first part is the lowest byte: 1 + 2 * 256 is 513. Of 300 only the low eight bits count,
// which is 44, and a fifth part is ignored.
it.each([
  ['1.2.0.0', 513, '1.2.0.0'],
  ['0.0.0.1', 2 ** 24, '0.0.0.1'],
  ['255.255.255.255', 2 ** 32 - 1, '255.255.255.255'],
  ['300.1.2.3.4', 44 + 256 + 2 * 2 ** 16 + 3 * 2 ** 24, '44.1.2.3'],
  ['', 0, '0.0.0.0'],
])('carries the address "%s" as %d', (text, number, back) => {
  expect(ipStrToInt(text)).toBe(number);
  expect(intToIpStr(number)).toBe(back);
});

it('carries bytes as base64', () => {
  const bytes = Uint8Array.from({ length: 256 }, (_, i) => i);
  expect(base64ToBytes(bytesToBase64(bytes))).toEqual(bytes);
  // The slash belongs to the standard alphabet of base64; the one for URLs has an underscore
  // there.
  expect(base64ToBytes('AQL/')).toEqual(Uint8Array.of(1, 2, 255));
});
