/*
 * Plays the timer's end of a TCP connection to test how the client connects, identifies the
 * device, calls again and says goodbye. The platform's `openTcp` is replaced by one that makes a
 * `Call`, through which a test opens, speaks or hangs up. What the client sends is collected in
 * `sent`, and what it publishes on the `tcp` topic in `heard`. Connection state outlives a single
 * test, so each ends with `disconnect`.
 */
import type { TcpAddress, TcpConnection, TcpListeners } from '@/platform/tcp';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { connect, connectedDeviceId, disconnect, isConnected, prove, write } from './rk41-gen1';
import { subscribe, unsubscribe } from '../socket';
import { bytesToText } from '@/util/bytes';
import { publishAppState } from '../app-state';
import { write as writeToDb } from '@/db/core';

/** A connection whose other end is the test. */
class Call implements TcpConnection {
  readyState = 0;
  readonly sent: string[] = [];
  readonly address: TcpAddress;
  readonly ears: TcpListeners;
  constructor(address: TcpAddress, ears: TcpListeners) {
    this.address = address;
    this.ears = ears;
  }
  /**
   * Cuts off the end mark before parsing and keeps the event's name alone. Each call must
   * therefore bring exactly one whole message.
   */
  send(bytes: Uint8Array) {
    this.sent.push(JSON.parse(bytesToText(bytes).slice(0, -1)).event);
  }
  /**
   * Changes the state without telling the listeners; `end` is the one that reports a closing to
   * them.
   */
  close() {
    this.readyState = 3;
  }
  /**
   * Returns a wait of 0 ms, so that awaiting it lets pending promises go on before the test looks.
   */
  open() {
    this.readyState = 1;
    this.ears.opened();
    return wait(0);
  }
  /**
   * Sends the text as it stands: tests add the end mark themselves and can thus stop in the middle
   * of a message.
   */
  say(text: string) {
    this.ears.heard(new TextEncoder().encode(text));
  }
  end(reason?: Error) {
    this.readyState = 3;
    this.ears.closed(reason);
  }
}

/**
 * Vitest moves `vi.mock` above the imports, so the array that its factory uses has to be hoisted
 * too.
 */
const phone = vi.hoisted(() => ({ calls: [] as unknown[] }));
vi.mock('@/platform/tcp', () => ({
  openTcp: (address: TcpAddress, ears: TcpListeners) => {
    phone.calls.push(new Call(address, ears));
    return phone.calls.at(-1);
  },
}));

/**
 * The same array under its proper type. It has to be emptied in place, as a new one would be
 * unknown to the mock.
 */
const calls = phone.calls as Call[];
const newest = () => calls.at(-1)!;
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const iAm = (mac: string) => `{"event":"device_info","id":"${mac}"}\0`;

let heard: unknown[] = [];
/**
 * Hands over the news and empties the list, so the next look shows just what came since.
 */
const takeHeard = () => heard.splice(0);

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
  calls.length = 0;
  heard = [];
  // The one known device has the address `0a1b`; a timer that gives another address belongs to no
  // record.
  writeToDb([
    ['records.devices', { old: { id: 'old', mac_address: '0a1b' } }],
    ['sockets', {}],
  ]);
  // Shortens each event to its name, followed by the sender's address or else the error, if that
  // is a string.
  subscribe('tcp', 'test', ({ payload: { event, error } = {}, mac_address }) => {
    const about = mac_address ?? error;
    heard.push(typeof about === 'string' ? `${event} ${about}` : event);
  });
});
afterEach(() => {
  disconnect();
  unsubscribe('test');
  vi.useRealTimers();
});

// Each row gives a way to fail, the reason that callers get and the news published. Hanging up
// without a reason brings no `socket_error`.
it.each<[string, () => unknown, string, readonly string[]]>([
  [
    'refuses',
    () => newest().end(new Error('ECONNREFUSED')),
    'ECONNREFUSED',
    ['socket_error ECONNREFUSED', 'socket_disconnected'],
  ],
  ['is silent', () => wait(5_000), 'Timed out', ['socket_error Timed out', 'socket_disconnected']],
  ['hangs up at once', () => newest().end(), 'The connection was closed', ['socket_disconnected']],
])('calls again after a pause when the timer %s', async (_how, fail, reason, news) => {
  // `connect` and `write` wait for the same call, so both fail with its reason. Handlers are
  // attached before the failure, or the rejections would go unhandled.
  const failures = [connect(), write({ event: 'stop_watering' })].map(attempt =>
    expect(attempt).rejects.toThrow(reason),
  );
  await wait(0);
  await fail();
  await Promise.all(failures);
  expect(takeHeard()).toEqual(news);
  // The pause is one second: nothing after 999 ms, the second call one millisecond later.
  await wait(999);
  expect([calls.length, isConnected()]).toEqual([1, false]);
  await wait(1);
  await newest().open();
  expect([calls.length, isConnected(), takeHeard()]).toEqual([2, true, ['socket_connected']]);
  // What nobody waits for any more is not sent.
  expect(newest().sent).toEqual(['get_device_info']);
});

it('leads to no device before the timer has said who it is, and to that one only', async () => {
  // Both writes are made before the connection is open. They are held back and go out in order,
  // after the question who the timer is.
  const writes = [connect(), write({ event: 'stop_watering' }), write({ event: 'skip_active_station' })];
  await wait(0);
  await newest().open();
  await Promise.all(writes);
  expect(newest().sent).toEqual(['get_device_info', 'stop_watering', 'skip_active_station']);
  // The message is cut within `device_info`, so the client has to keep `{"event":"dev` until the
  // rest arrives. The first `device_idle` carries no address yet; the one after the introduction
  // does.
  newest().say('{"event":"device_idle"}\0{"event":"dev');
  expect(connectedDeviceId()).toBeUndefined();
  newest().say('ice_info","id":"0A1B"}\0{"event":"device_idle"}\0');
  expect(connectedDeviceId()).toBe('old');
  expect(takeHeard()).toEqual(['socket_connected', 'device_idle', 'device_info 0a1b', 'device_idle 0a1b']);

  // Another timer has the same address.
  newest().say('{"event":');
  // The unfinished message must go with its connection. Put before the next timer's introduction,
  // it would make that unreadable.
  newest().end();
  await wait(1_000);
  await newest().open();
  expect(connectedDeviceId()).toBeUndefined();
  newest().say(iAm('0a1c'));
  expect(connectedDeviceId()).toBeUndefined();
  expect(takeHeard()).toEqual(['socket_disconnected', 'socket_connected', 'device_info 0a1c']);
});

it('replaces a connection that has died unclosed', async () => {
  void connect();
  await wait(0);
  await newest().open();
  newest().say(iAm('0A1B'));
  await wait(600_000);
  publishAppState('active');
  // A single byte is sign of life enough, though it completes no message: five seconds later there
  // is still just one call.
  newest().say('{');
  await wait(5_000);
  expect(calls).toHaveLength(1);
  // This time nothing is heard for five seconds: the old connection is closed, `No answer` is
  // published and a new call is made, which isn't open yet.
  prove();
  await wait(5_000);
  expect([calls.length, calls[0]?.readyState, isConnected()]).toEqual([2, 3, false]);
  expect(takeHeard().slice(2)).toEqual(['socket_error No answer', 'socket_disconnected']);
});

it('hears and says nothing more after a goodbye, whenever that comes', async () => {
  // Goodbye comes at three moments: before the call is made, while it is opening and once it is
  // open.
  const asked = connect();
  disconnect();
  await expect(asked).rejects.toThrow('not wanted');
  const opening = expect(connect()).rejects.toThrow();
  await wait(0);
  disconnect();
  await newest().open();
  await opening;
  void connect();
  await wait(0);
  await newest().open();
  disconnect();
  // Whatever the dropped connection still brings must have no effect, nor may the app's return or
  // ten minutes' time start a new call.
  newest().say(iAm('0A1B'));
  newest().end(new Error('late'));
  publishAppState('active');
  await wait(600_000);
  await expect(write({ event: 'stop_watering' })).rejects.toThrow('Not connected');
  // Three times `connect` but two calls, as the first was taken back before it went out. The one
  // `socket_connected` is from the third.
  expect([calls.length, takeHeard(), connectedDeviceId()]).toEqual([2, ['socket_connected'], undefined]);
});
