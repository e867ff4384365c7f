import type { TcpAddress, TcpConnection, TcpListeners } from './tcp';
import TcpSocket from 'react-native-tcp-socket';

/**
 * The call goes the way that the phone's traffic goes: on Android whoever joins a network without internet has to lead
 * it there. The library's own choice of a network would lead the whole app there for good.
 */
export function openTcp({ host, port, timeoutMs }: TcpAddress, listeners: TcpListeners): TcpConnection {
  const socket = new TcpSocket.Socket();
  let readyState = 0;
  const end = (reason?: Error) => {
    // After a failure Android may not tell that the connection is over, and the library would listen for ever.
    socket._unregisterEvents();
    if (readyState > 1) return;
    readyState = 3;
    listeners.closed(reason);
  };
  const destroy = () => {
    readyState = 3;
    socket.destroy();
    end();
  };
  socket.on('connect', () => {
    if (readyState > 1) return destroy();
    readyState = 1;
    listeners.opened();
  });
  socket.on('data', data => {
    if (readyState === 1 && typeof data !== 'string') listeners.heard(Uint8Array.from(data));
  });
  // The failure is a text, and the library has destroyed the connection by then.
  socket.on('error', failure => end(new Error(String(failure))));
  socket.on('close', () => end());
  socket.connect({ host, port, connectTimeout: timeoutMs });
  return {
    get readyState() {
      return readyState;
    },
    send: bytes => void socket.write(bytes),
    close: () => {
      // Android crashes when it shall end a connection that it has not begun to make: that is left until it is there.
      if (readyState === 1) destroy();
      readyState = 3;
    },
  };
}
