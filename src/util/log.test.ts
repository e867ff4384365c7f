/*
 * Checks the printed lines as a reader of the console would see them, and that secrets are masked
 * on the way there. The console is replaced by a spy, which all the tests share.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { error, info, prefixFgBlue, warn } from './log';
import { redact } from './redact';
import { stripVTControlCharacters } from 'node:util';

const log = vi.spyOn(console, 'log').mockImplementation(() => {});
/**
 * The logger joins badge and values into one string, so the first argument is the whole line; the
 * colour codes are stripped.
 */
const printed = () => log.mock.calls.map(call => stripVTControlCharacters(String(call[0])));

// Forgets the recorded calls but keeps the console muted.
beforeEach(() => log.mockClear());

it('prints one line with a badge and the values in readable form', () => {
  warn('a', 1, undefined, { zones: [1, 2] });
  error(new Error('no link'), false, new Uint8Array(3));
  error();
  // The two spaces after a badge are its own and the one from joining; without values only the
  // badge is left.
  expect(printed()).toEqual([
    ' WARNING  a 1 nil {"zones":[1,2]}',
    ' ERROR  Error: no link false "3 bytes"',
    ' ERROR ',
  ]);
});

// The secrets sit in nested maps, lists, byte arrays, JSON text, a query and an error message. One
// text has an escaped quote inside the password and one breaks off before the closing quote.
it.each([
  [{ ssid: 'Home', password: 'rosebud' }],
  [{ payload: { networkConnect: { passphrase: [114, 111], sshPassword: 'rosebud' } } }],
  [{ devices: [{ ble_network_key: 'rosebud', 'network-enc-key': 'rosebud' }] }],
  [{ headers: { 'Nebix-Api-Key': 'rosebud', nebix_session_token: 'rosebud' } }],
  ['{"event":"ap_connect","password":"rose\\"rosebud bud"}'],
  ['{"password": "rosebud'],
  ['https://host/x?nebix_api_key=rosebud&page=2'],
  [new Error('refused: {"participant-token":"rosebud"}')],
])('shows no secret of %j', value => {
  prefixFgBlue('BLE >>', value);
  info(value);
  expect(printed()).toHaveLength(2);
  for (const text of printed()) {
    expect(text).toContain('***');
    // 114 is the first byte of the passphrase given as numbers.
    expect(text).not.toMatch(/rosebud|114/);
  }
});

it('leaves everything around a secret as it is', () => {
  const event = { event: 'ap_connect', ssid: 'Home', password: 'x', password_sent: true, missing: undefined };
  expect(redact(event)).toEqual({ ...event, password: '***' });
  expect(redact('Wrong password: try again')).toBe('Wrong password: try again');
  expect(redact('a?password=x&b=1')).toBe('a?password=***&b=1');
});

// `JSON.stringify` throws on a circle, so it has to be cut before the value gets there.
it('prints what holds itself', () => {
  const device: Record<string, unknown> = { id: 'd', sent: new Date(0), zones: new Set([1]) };
  device['self'] = device;
  info(device);
  expect(printed()[0]).toContain('{"id":"d","sent":"1970-01-01T00:00:00.000Z","zones":"Set","self":"…"}');
});
