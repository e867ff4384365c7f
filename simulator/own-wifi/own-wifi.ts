import { Call } from './call';
import type { Faults } from '../faults';
import type { SimulatedDevice } from '../devices/device';
import type { WebSocket } from 'ws';
import { ownWifiPrefix } from '@/lib/protocol/tcp';

/** Every one of the first timers with Wi-Fi is there in its own network. */
const address = '192.168.10.1:5001';

/** The first timers with Wi-Fi have no Bluetooth, but a Wi-Fi of their own, which phones can join. */
export const hasOwnWifi = ({ state }: SimulatedDevice): boolean =>
  /^(?:RK41H?|KZX600)-/i.test(state.hardware_version);

/** How its Wi-Fi is called: by the end of its address. */
export const ownSsid = ({ mac }: SimulatedDevice): string => `${ownWifiPrefix}${mac.slice(6).toUpperCase()}`;

/** The Wi-Fi in which the phones are: that of the house, or of a timer. */
export class OwnWifi {
  readonly #faults: Faults;
  /** Phones that call a timer, with what has come of it. */
  readonly #phones = new Map<WebSocket, Call | undefined>();
  #timer: SimulatedDevice | undefined;

  constructor(faults: Faults) {
    this.#faults = faults;
  }

  /** The timer in whose Wi-Fi the phones are. */
  get timer(): SimulatedDevice | undefined {
    return this.#timer;
  }

  /** Takes the phones into the timer's Wi-Fi; without a timer, back into that of the house. */
  join(timer?: SimulatedDevice): void {
    timer?.change({ is_wifi_open: true });
    this.#timer = timer;
    this.follow();
  }

  /** A phone calls that address. */
  add(socket: WebSocket, query: URLSearchParams): void {
    socket.on('close', () => this.#phones.delete(socket));
    // Nobody is anywhere else: such a call is never answered.
    if (`${query.get('host')}:${query.get('port')}` !== address) return;
    this.#phones.set(socket, undefined);
    this.follow();
  }

  /** Something around has changed: who has left is cut off, and who came near gets an answer. */
  follow(): void {
    if (this.#timer?.state.is_wifi_open === false) this.#timer = undefined;
    for (const [socket, call] of this.#phones) {
      if (call === undefined) this.#answer(socket);
      else if (call.device !== this.#timer) this.#end(socket, () => call.end('ECONNABORTED'));
    }
  }

  closeAll(): void {
    for (const socket of this.#phones.keys()) socket.terminate();
  }

  #answer(socket: WebSocket) {
    const timer = this.#timer;
    if (timer === undefined || this.#faults.has(timer.mac, 'outOfReach')) return;
    if (this.#faults.has(timer.mac, 'refusesLink')) {
      this.#end(socket, () => {
        socket.send('ECONNREFUSED');
        socket.close();
      });
    } else {
      this.#phones.set(socket, new Call(timer, this.#faults, socket));
    }
  }

  #end(socket: WebSocket, end: () => void) {
    this.#phones.delete(socket);
    end();
  }
}
