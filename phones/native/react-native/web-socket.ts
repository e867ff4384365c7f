/*
 * Links React Native's sockets to connections of the host. `connect` files each connection under
 * the id that the caller gives; the other methods find it by that id, and what the host reports
 * goes back as an event that carries the same id.
 */
import type { Connection } from '../../host';
import { emit } from './callable';
import { events } from '../module';
import { host } from '../given';

/* react-native 0.89, WebSocketModule.kt and RCTWebSocketModule.mm. */

const open = new Map<number, Connection>();

export const webSocketModule = {
  ...events,
  connect: (url: string, protocols: readonly string[] | null, _options: object, id: number) =>
    void open.set(
      id,
      host.connect(url, protocols ?? [], {
        open: () => emit('websocketOpen', { id, protocol: '' }),
        message: (data, isBinary) =>
          emit('websocketMessage', { id, type: isBinary ? 'binary' : 'text', data }),
        closed: (code, reason) => emit('websocketClosed', { id, code, reason }),
        failed: message => emit('websocketFailed', { id, message }),
      }),
    ),
  // With an id that isn't in the map nothing is sent and nothing fails.
  send: (text: string, id: number) => open.get(id)?.send(text),
  sendBinary: (bytes: string, id: number) => open.get(id)?.sendBytes(bytes),
  ping: (id: number) => open.get(id)?.ping(),
  close: (code: number, reason: string, id: number) => open.get(id)?.close(code, reason),
};
