import { simulatorUrl } from './simulator';

/** Who is called in the phone's own network, and for how long. */
export interface TcpAddress {
  readonly host: string;
  readonly port: number;
  readonly timeoutMs: number;
}

/** What a connection tells of itself. */
export interface TcpListeners {
  readonly opened: () => void;
  readonly heard: (bytes: Uint8Array) => void;
  /** It is over, with the reason if something went wrong. It says nothing more. */
  readonly closed: (reason?: Error) => void;
}

export interface TcpConnection {
  /** 0 while it opens, 1 when it is open, more once it is over. */
  readonly readyState: number;
  /** Throws unless the connection is open. */
  readonly send: (bytes: Uint8Array) => void;
  readonly close: () => void;
}

/**
 * A browser opens no TCP connections. The simulator does that for it, and passes every byte on; a text tells how the
 * connection itself is.
 */
export function openTcp({ host, port }: TcpAddress, listeners: TcpListeners): TcpConnection {
  const socket = new WebSocket(`${simulatorUrl.replace(/^http/, 'ws')}/tcp?host=${host}&port=${port}`);
  socket.binaryType = 'arraybuffer';
  let readyState = 0;
  const end = (reason?: Error) => {
    if (readyState > 1) return;
    readyState = 3;
    socket.close();
    listeners.closed(reason);
  };
  socket.addEventListener('message', ({ data }: MessageEvent<string | ArrayBuffer>) => {
    if (readyState > 1) return;
    if (typeof data !== 'string') return listeners.heard(new Uint8Array(data));
    if (data !== 'open') return end(new Error(data));
    readyState = 1;
    listeners.opened();
  });
  socket.addEventListener('close', () => end());
  return {
    get readyState() {
      return readyState;
    },
    send: bytes => socket.send(Uint8Array.from(bytes)),
    close: () => {
      readyState = 3;
      socket.close();
    },
  };
}
