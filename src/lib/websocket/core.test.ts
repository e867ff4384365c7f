/*
 * Runs the cloud connection against a fake WebSocket on a fake clock. The tests play the far end
 * through `TestSocket.newest` and count attempts by the length of `TestSocket.all`. That list is
 * emptied before each test, but the link and the knowledge whether the cloud answers pings belong
 * to the module and outlive a test, so the order of the tests matters.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { connect, disconnect, prove, resetConnection, send } from './core';
import { read, write } from '@/db/core';
import { subscribe, unsubscribe } from '../socket';
import { publishAppState } from '../app-state';

/** A socket whose other end is the test. */
class TestSocket extends EventTarget {
  static readonly CLOSED = 3;
  static readonly OPEN = 1;
  static all: TestSocket[] = [];
  static get newest(): TestSocket {
    return TestSocket.all.at(-1)!;
  }
  readyState = 0;
  readonly sent: { event: string; nebix_session_token?: string | null }[] = [];

  constructor(readonly url: string) {
    super();
    TestSocket.all.push(this);
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  close() {
    if (this.readyState === 3) return;
    this.readyState = 3;
    this.dispatchEvent(new Event('close'));
  }
  /**
   * Advancing by 0 ms lets waiting promises go on, so whoever awaits this finds the hello and the
   * queued messages already in `sent`.
   */
  open() {
    this.readyState = 1;
    this.dispatchEvent(new Event('open'));
    return vi.advanceTimersByTimeAsync(0);
  }
  say(payload: object) {
    this.dispatchEvent(new MessageEvent('message', { data: JSON.stringify(payload) }));
  }
  get names() {
    return this.sent.map(({ event }) => event);
  }
}

const state = () => read('sockets.websocket.core-websocket.connection-state');
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', TestSocket);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  TestSocket.all = [];
  write([
    ['common', { session: { nebix_api_key: 'key-1' } }],
    ['pipeline', {}],
  ]);
});
afterEach(() => {
  // Comes first: the link outlives the test, and its timers belong to the fake clock, which the
  // next line takes away.
  disconnect();
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('introduces itself before anything that was sent meanwhile, and stays alive', async () => {
  void send({ event: 'one' });
  void send({ event: 'two' });
  await TestSocket.newest.open();
  void send({ event: 'three' });
  await wait(25_000);

  expect(TestSocket.all).toHaveLength(1);
  // The first ping goes out on opening, as no pong has come yet, and so precedes `three`; the
  // second is the keep-alive at 25 s.
  expect(TestSocket.newest.names).toEqual(['app_connection', 'one', 'two', 'ping', 'three', 'ping']);
  expect(TestSocket.newest.sent[0]?.nebix_session_token).toBe('key-1');
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain('key-1');
  expect(state()).toBe('connected');
});

it('opens again after growing pauses, at once when the phone is back, and never after a goodbye', async () => {
  void connect();
  await TestSocket.newest.open();
  // Counts a try only in the last millisecond: one that came early is already in `before`, and the
  // result would be 0. In the loop the new sockets stay unopened, so the pauses grow: 1, 2, 4, 8,
  // then 15 instead of 16 s.
  const triesAfter = async (ms: number) => {
    TestSocket.newest.close();
    expect(state()).toBe('disconnected');
    await wait(ms - 1);
    const before = TestSocket.all.length;
    await wait(1);
    return TestSocket.all.length - before;
  };
  for (const seconds of [1, 2, 4, 8, 15, 15]) expect(await triesAfter(seconds * 1_000)).toBe(1);

  TestSocket.newest.close();
  publishAppState('active');
  expect(TestSocket.all).toHaveLength(8);

  write('common.network-connected', false);
  TestSocket.newest.close();
  write('common.network-connected', true);
  expect(TestSocket.all).toHaveLength(9);
  await TestSocket.newest.open();
  expect(state()).toBe('connected');

  disconnect();
  publishAppState('active');
  await wait(600_000);
  expect([TestSocket.all.length, state()]).toEqual([9, 'disconnected']);

  for (const _visit of ['first', 'next']) {
    void connect();
    await TestSocket.newest.open();
    expect(await triesAfter(1_000)).toBe(1);
    disconnect();
  }
});

it('does not trust a connection through which the phone has slept', async () => {
  void connect();
  await TestSocket.newest.open();
  await wait(120_000);
  publishAppState('active');
  expect(TestSocket.all).toHaveLength(1);

  // Moves the clock without running timers, as sleep does: 120 s in which no ping went out, unlike
  // the 120 s before.
  vi.setSystemTime(Date.now() + 120_000);
  publishAppState('active');
  await TestSocket.newest.open();
  expect([TestSocket.all.length, state()]).toEqual([2, 'connected']);
});

it('replaces a connection that has died unclosed, but asks no more of a cloud than it does', async () => {
  void connect();
  await TestSocket.newest.open();
  // A cloud that never answers pings is no dead one.
  await wait(100_000);
  expect(TestSocket.all).toHaveLength(1);
  TestSocket.newest.say({ event: 'pong' });
  // Now that a pong has come, the ping at 125 s has a limit of 15 s, which `device_status` meets
  // as well as a pong would. The ping at 150 s gets no word, so the socket is replaced at 165 s,
  // just where the waits end.
  await wait(25_000);
  TestSocket.newest.say({ event: 'device_status' });
  await wait(24_999);
  expect(TestSocket.all).toHaveLength(1);
  await wait(15_001);
  await TestSocket.newest.open();
  expect([TestSocket.all.length, state()]).toEqual([2, 'connected']);

  prove();
  await wait(5_000);
  expect(TestSocket.all).toHaveLength(3);
  expect(TestSocket.all[1]?.readyState).toBe(TestSocket.CLOSED);
});

it('gives up what waits for a connection that does not come', async () => {
  const sent = send({ event: 'water' });
  // The expectation is attached before time passes, or the rejection would go unhandled. `send`
  // resolves with false instead.
  const failed = expect(connect()).rejects.toThrow('Timed out');
  await wait(10_000);
  await Promise.all([sent, failed]);
  await wait(1_000);
  await TestSocket.newest.open();
  // `water` is not sent late. No ping follows the hello either, because the pong in the test
  // before left `answersPings` true.
  expect(TestSocket.newest.names).toEqual(['app_connection']);
});

it('hears only its newest connection', async () => {
  const heard: unknown[] = [];
  subscribe('websocket', 'test', ({ payload }) => heard.push(payload));
  void connect();
  const older = TestSocket.newest;
  await older.open();
  write('common.session.nebix_api_key', 'key-2');
  // Not awaited yet: it resolves only once the new socket is open, which the next line brings
  // about.
  const reset = resetConnection();
  await TestSocket.newest.open();
  await reset;
  older.say({ event: 'old' });
  older.close();
  TestSocket.newest.say({ event: 'new' });
  TestSocket.newest.dispatchEvent(new MessageEvent('message', { data: '{"event":' }));

  expect(heard).toEqual([{ event: 'new' }]);
  expect(TestSocket.newest.sent[0]?.nebix_session_token).toBe('key-2');
  expect(state()).toBe('connected');
  unsubscribe('test');
});
