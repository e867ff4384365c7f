/*
 * Plays TCP sockets over connections of the host and tells the app of them through events that
 * carry the socket's id. `connect` enters a `Call` in `calls`, where it stays after the end, so
 * that later calls with that id still find it. Because `connect` does its work in `later` while
 * `write` looks at once, a write has to wait until the call is entered.
 */
import { cover, isAllowed } from './leave';
import { isAndroid, pocket } from './given';
import type { Connection } from '../host';
import { crash } from './faults';
import { emit } from './react-native/callable';
import { events } from './module';
import { host } from './given';
import { later } from './clock';

/*
 * react-native-tcp-socket 6.4, TcpSocketModule.java and TcpSockets.m: events have everyday names and go to everybody,
 * and Android ends an app that names a connection which isn't there.
 */

interface Call {
  connection?: Connection;
  isOpen: boolean;
  isOver: boolean;
}

const calls = new Map<number, Call>();

const localNetworkSince = 37;

/** An iPhone asks at the first call into the local network, which fails like every other until people have answered. */
function mayCall(): boolean {
  // API 36 passes without the permission, 37 needs it.
  if (isAndroid) return pocket.api < localNetworkSince || isAllowed('ACCESS_LOCAL_NETWORK');
  if (pocket.localNetwork === undefined) {
    // Set before asking, so that the next call fails without a second question until `cover` calls
    // back.
    pocket.localNetwork = false;
    cover(() => (pocket.localNetwork = isAllowed('LOCAL_NETWORK')));
  }
  return pocket.localNetwork;
}

interface Options {
  readonly connectTimeout?: number;
}

function connect(id: number, address: string, port: number, { connectTimeout = 0 }: Options): void {
  const call: Call = { isOpen: false, isOver: false };
  calls.set(id, call);
  const lose = (error: string) => {
    if (!call.isOver) emit('error', { id, error });
  };
  // The call is already in `calls`, so a refused one can still be hung up.
  if (!mayCall())
    return lose(isAndroid ? 'connect failed: EPERM (Operation not permitted)' : 'No route to host');
  const connection = {
    localAddress: '192.168.4.2',
    localPort: 40_000,
    remoteAddress: address,
    remotePort: port,
    remoteFamily: 'IPv4',
  };
  call.connection = host.connect(`/tcp?host=${address}&port=${port}`, [], {
    message: (data, isBinary) => {
      if (call.isOver) return;
      // Bytes are the data, text is the host's own word on the connection: 'open' means connected,
      // other text is the error.
      if (isBinary) emit('data', { id, data });
      else if (data !== 'open') lose(data);
      else {
        call.isOpen = true;
        emit('connect', { id, connection });
      }
    },
    closed: () => {
      if (!call.isOver) emit('end', { id });
    },
    failed: lose,
  });
  if (connectTimeout > 0) {
    later(() => {
      if (!call.isOpen) lose('failed to connect: timeout');
    }, connectTimeout);
  }
}

function find(id: number): Call | undefined {
  const call = calls.get(id);
  if (!call && isAndroid) crash(`IllegalArgumentException: No socket with id ${id}`);
  return call;
}

function hangUp(id: number): void {
  const call = find(id);
  if (!call || call.isOver) return;
  // Set before closing, so that a `closed` from the host brings no 'end' after it. A second
  // hang-up stops above and sends no second 'close'.
  call.isOver = true;
  call.connection?.close();
  later(() => emit('close', { id, hadError: false }));
}

export const tcpSockets = {
  ...events,
  connect: (id: number, address: string, port: number, options: Options) =>
    later(() => connect(id, address, port, options)),
  write: (id: number, bytes: string, msgId: number) => {
    find(id)?.connection?.sendBytes(bytes);
    later(() => emit('written', { id, msgId, err: null }));
  },
  end: (id: number) => later(() => hangUp(id)),
  destroy: (id: number) => later(() => hangUp(id)),
};
