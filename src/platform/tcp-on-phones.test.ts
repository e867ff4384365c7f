/*
 * Plays sequences of socket events and hang-ups against `openTcp`, with a fake in place of the
 * native TCP library. Each case opens one connection, runs its acts in order and compares what the
 * listeners were told. Whatever happened, the socket must end up without listeners and the
 * connection in state 3.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { EventEmitter } from 'node:events';
import { openTcp } from './tcp.native';

/** The library with its native half on Android: what it forgives, and what it tells when. */
const phone = vi.hoisted(() => ({ sockets: [] as unknown[] }));

class Socket extends EventEmitter {
  isBegun = false;
  isDestroyed = false;
  isListening = true;
  constructor() {
    super();
    phone.sockets.push(this);
  }
  connect({ connectTimeout }: { connectTimeout: number }) {
    expect(connectTimeout).toBe(5_000);
  }
  destroy() {
    // Stands for the crash on Android when a connection is ended before anything came from its
    // native half.
    if (!this.isBegun) throw new Error('The app has crashed');
    this.isDestroyed = true;
  }
  _unregisterEvents() {
    this.isListening = false;
  }
  /** Something comes from the native half. */
  tell(event: string, detail?: unknown) {
    this.isBegun = true;
    if (!this.isListening) return;
    // The library destroys the socket before it tells of the failure, so handlers find it already
    // gone.
    if (event === 'error') this.destroy();
    this.emit(event, detail);
  }
}
vi.mock('react-native-tcp-socket', () => ({
  default: {
    // A getter, because the mock is hoisted above the class: `Socket` is read only once a
    // connection is opened.
    get Socket() {
      return Socket;
    },
  },
}));

// Empties the array in place, so that the first socket is the one of the running case.
beforeEach(() => void phone.sockets.splice(0));

type Act = readonly [event: string, detail?: unknown];

it.each<[string, readonly Act[], readonly string[]]>([
  ['is refused', [['error', 'ECONNREFUSED'], ['close']], ['closed ECONNREFUSED']],
  [
    'hears the timer',
    [['connect'], ['data', Buffer.from('hi')], ['close']],
    ['opened', 'heard 104,105', 'closed'],
  ],
  ['loses the Wi-Fi', [['connect'], ['error', 'ECONNABORTED']], ['opened', 'closed ECONNABORTED']],
  ['is given up before it is there', [['give up'], ['connect'], ['data', Buffer.from('hi')]], []],
  ['is given up and then refused', [['give up'], ['error', 'ECONNREFUSED']], []],
  ['is given up later', [['connect'], ['give up'], ['data', Buffer.from('hi')], ['close']], ['opened']],
])('a call that %s leaves nothing behind', (_how, acts, told) => {
  const heard: string[] = [];
  const connection = openTcp(
    { host: '192.168.10.1', port: 5_001, timeoutMs: 5_000 },
    {
      opened: () => heard.push('opened'),
      heard: bytes => heard.push(`heard ${bytes.join()}`),
      closed: reason => heard.push(['closed', ...(reason ? [reason.message] : [])].join(' ')),
    },
  );
  const [socket] = phone.sockets as Socket[];
  for (const [event, detail] of acts) {
    if (event === 'give up') connection.close();
    else socket?.tell(event, detail);
  }
  expect(heard).toEqual(told);
  // In "is given up before it is there", `close` only sets state 3; the later connect destroys the
  // socket and ends the listening.
  expect([socket?.isListening, connection.readyState]).toEqual([false, 3]);
});
