/*
 * Checks who gets to hear what arrives over the links, and which message counts as a device's
 * answer. The tests publish events by hand through `notifySubscribers` and look at handlers, log
 * lines or the promise of a wait. Time is faked, so time limits pass without real waiting.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { clear, write } from '@/db/core';
import { notifySubscribers, readUntil, subscribe, waitFor } from './socket';
import { stripVTControlCharacters } from 'node:util';

/**
 * Set up once for all tests; `mockClear` later forgets the calls but keeps the output silenced.
 */
const log = vi.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => {
  clear('pipeline');
  log.mockClear();
  vi.useFakeTimers();
  // Two devices, so that one can give the wrong answer. When a wait names a device by id, its
  // address is looked up here.
  write('records.devices', {
    front: { id: 'front', mac_address: 'aa01' },
    back: { id: 'back', mac_address: 'aa02' },
  });
});

const idle = { event: 'device_idle' };

// The firehose alone doesn't count as a listener of a link: it gets the two BLE events, after that
// link has a subscriber of its own, but not those of TCP and WS. All four are logged, since
// logging comes before the check.
it('logs what arrives and hands it on only where somebody listens', () => {
  const all = vi.fn();
  subscribe('firehose', 'all', all);
  notifySubscribers('tcp', { payload: idle });
  expect(all).not.toHaveBeenCalled();
  subscribe('ble', 'one', () => {});
  notifySubscribers('ble', { command: 'write', seq: 5 });
  notifySubscribers('ble', {});
  notifySubscribers('websocket', {});
  expect(all).toHaveBeenCalledTimes(2);
  expect(log.mock.calls.map(call => stripVTControlCharacters(String(call[0])))).toEqual([
    'TCP << {"payload":{"event":"device_idle"}}',
    'BLE [:write 5] << {"command":"write","seq":5}',
    'BLE << {}',
    'WS << {}',
  ]);
});

// The cloud's answer is matched by id and the others by address. The direct link gives neither,
// and an event without any sender's mark is accepted.
it.each([
  ['the cloud', 'websocket', { payload: { ...idle, device_id: 'front' } }],
  ['Bluetooth', 'ble', { payload: idle, mac_address: 'aa01' }],
  ['a direct link', 'tcp', { payload: idle }],
  ['its own Wi-Fi', 'tcp', { payload: idle, mac_address: 'aa01' }],
] as const)('hears only the device that was asked, over %s', async (_link, type, answer) => {
  const heard = vi.fn();
  const waiting = waitFor('front', 'device_idle', { timeoutMs: 1000 }).then(heard);
  // None of these may end the wait: three come from the other device, one has no payload, and the
  // last is from the right device but names another event.
  notifySubscribers('websocket', { payload: { ...idle, device_id: 'back' } });
  notifySubscribers('ble', { payload: idle, mac_address: 'aa02' });
  notifySubscribers('tcp', { payload: idle, mac_address: 'aa02' });
  notifySubscribers('ble', { event: 'state-transition', mac_address: 'aa01' });
  notifySubscribers(type, { ...answer, payload: { ...answer.payload, event: 'change_mode' } });
  // Half the time limit, so the wait is still open when the right answer comes.
  await vi.advanceTimersByTimeAsync(500);
  expect(heard).not.toHaveBeenCalled();
  notifySubscribers(type, answer);
  await waiting;
  expect(heard).toHaveBeenCalledExactlyOnceWith(answer.payload);
});

// With an address at hand, `aa01` is passed over and `aa09` taken. A record with neither id nor
// address takes the first message, whatever address that carries.
it('hears a device that has no record yet by its address, and one that knows not even that', async () => {
  const answer = waitFor({ mac_address: 'aa09' }, () => true, { timeoutMs: 1000 });
  notifySubscribers('ble', { payload: { n: 1 }, mac_address: 'aa01' });
  notifySubscribers('ble', { payload: { n: 2 }, mac_address: 'aa09' });
  await expect(answer).resolves.toEqual({ n: 2 });

  const first = waitFor({}, () => true, { timeoutMs: 1000 });
  notifySubscribers('tcp', { payload: { n: 3 }, mac_address: 'aa07' });
  await expect(first).resolves.toEqual({ n: 3 });
});

it('gives up when no answer comes over the link that it reads', async () => {
  // The expectation is attached before the clock moves, so the rejection finds a handler at once.
  const failed = expect(readUntil('tcp', 'device_idle', { timeoutMs: 1000 })).rejects.toThrow(
    'Read Timed Out',
  );
  // The right event over the wrong link: `readUntil` listens to TCP alone, so the time limit still
  // runs out.
  notifySubscribers('ble', { payload: idle });
  await vi.advanceTimersByTimeAsync(1000);
  await failed;
});
