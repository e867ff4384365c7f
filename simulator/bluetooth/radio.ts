import { BluetoothLink } from './link';
import type { Clock } from '../clock';
import type { DeviceFleet } from '../devices/fleet';
import type { Faults } from '../faults';
import type { PhoneWifi } from '../wifi/phone';
import type { SimulatedDevice } from '../devices/device';
import type { WebSocket } from 'ws';
import { advertisementOf } from './advertisement';
import { once } from 'node:events';
import { setTimeout as wait } from 'node:timers/promises';

/** What the app asks of its phone. */
interface Request {
  readonly id: number;
  readonly request: string;
  readonly peripheral?: string;
  readonly characteristic?: string;
  readonly value?: readonly number[];
  readonly seconds?: number;
  readonly mtu?: number;
  readonly isPatient?: boolean;
  readonly ssid?: string;
}

export interface Surroundings {
  readonly clock: Clock;
  readonly devices: DeviceFleet;
  readonly faults: Faults;
  /** A device that a phone is linked to is not heard by others. */
  readonly isTaken: (device: SimulatedDevice) => boolean;
  readonly wifi: PhoneWifi;
  /** A phone has let go of a device: others may have waited for that. */
  readonly freed: () => void;
}

const advertisesEveryMs = 500;

/** What phones agree to; of a wish beyond the longest they say nothing at all. */
const mtus = { longest: 517, granted: 185 };

/** As Android calls the device. */
const idOf = ({ mac }: SimulatedDevice) => mac.toUpperCase().replace(/..(?!$)/g, '$&:');

/** What phones take their time for. */
const slowMs: Readonly<Record<string, number>> = { connect: 400, services: 400 };

/** Android looks no longer for a device unless it is told to. */
const impatientMs = 30_000;

const never = new Promise<never>(() => {});

/** The Bluetooth of one phone, somewhere in the garden. */
export class Radio {
  readonly #around: Surroundings;
  readonly #socket: WebSocket;
  readonly #links = new Map<string, BluetoothLink>();
  /** Devices that are to be linked as soon as they come near. */
  readonly #awaited = new Map<string, () => void>();
  #scan: NodeJS.Timeout | undefined;
  #wasOn: boolean;
  /** How much the app has asked of its link. */
  #steps = 0;

  constructor(around: Surroundings, socket: WebSocket) {
    this.#around = around;
    this.#socket = socket;
    this.#wasOn = this.#isOn;
    socket.on('message', (data: Buffer) => void this.#hear(JSON.parse(data.toString()) as Request));
    void once(socket, 'close').then(() => this.#end());
  }

  /** Something around has changed: who is too far away is gone, and who came near may be linked. */
  follow(): void {
    const isOn = this.#isOn;
    if (isOn !== this.#wasOn) this.#tell({ event: 'state', state: this.#state });
    this.#wasOn = isOn;
    if (!isOn) this.#stopScan();
    for (const [id, { device }] of this.#links) if (!isOn || this.#isFar(device)) this.#drop(id);
    for (const tryAgain of this.#awaited.values()) tryAgain();
    if (this.#scan !== undefined) this.#advertise();
  }

  isLinkedTo(device: SimulatedDevice): boolean {
    return this.#links.has(idOf(device));
  }

  get #isOn() {
    return !this.#around.faults.hasPhone('bluetoothOff');
  }

  get #state() {
    if (this.#around.faults.hasPhone('refusesBluetooth')) return 'unauthorized';
    return this.#isOn ? 'on' : 'off';
  }

  #isFar(device: SimulatedDevice) {
    return this.#around.faults.has(device.mac, 'outOfReach');
  }

  #tell(message: object) {
    if (this.#socket.readyState === this.#socket.OPEN) this.#socket.send(JSON.stringify(message));
  }

  #advertise() {
    const { devices, faults, isTaken } = this.#around;
    for (const device of devices.all) {
      if (this.#isFar(device) || isTaken(device)) continue;
      const hasKey = device.state.network_key !== undefined && !faults.has(device.mac, 'noKey');
      const bytes = advertisementOf(device.state, hasKey);
      if (bytes === undefined) continue;
      this.#tell({ event: 'discovered', advertisement: { id: idOf(device), rssi: -58, bytes } });
    }
  }

  #stopScan() {
    clearInterval(this.#scan);
    this.#scan = undefined;
  }

  #startScan(seconds: number) {
    this.#stopScan();
    const end = performance.now() + seconds * 1_000;
    this.#scan = setInterval(() => {
      if (performance.now() > end) this.#stopScan();
      else this.#advertise();
    }, advertisesEveryMs);
    setImmediate(() => this.#advertise());
  }

  /** Whoever holds the clock in their hand need not wait for the air. */
  async #takeTime(request: string): Promise<void> {
    const ms = slowMs[request];
    if (ms !== undefined && this.#around.clock.speed > 0) await wait(ms);
  }

  /** Resolves once the device is near enough; never when the app disconnects before. */
  async #connect(id: string, isPatient: boolean): Promise<void> {
    const begun = () => {};
    this.#awaited.set(id, begun);
    await this.#takeTime('connect');
    if (this.#awaited.get(id) !== begun) return never;
    return new Promise((resolve, reject) => {
      const giveUp = () => {
        if (this.#awaited.get(id) !== meet) return;
        this.#awaited.delete(id);
        reject(new Error('Device disconnected'));
      };
      if (!isPatient) setTimeout(giveUp, impatientMs).unref();
      const meet = () => {
        const device = this.#around.devices.all.find(one => idOf(one) === id);
        if (!this.#isOn || !device || this.#isFar(device) || this.#around.isTaken(device)) return;
        this.#awaited.delete(id);
        this.#steps = 0;
        const link = new BluetoothLink(device, this.#around.faults, {
          notify: value => this.#tell({ event: 'notified', peripheral: id, value: [...value] }),
          // What the phone has sent did arrive. By then it may have another link.
          drop: () => void wait(20).then(() => this.#links.get(id) === link && this.#drop(id)),
        });
        this.#links.set(id, link);
        resolve();
      };
      this.#awaited.set(id, meet);
      meet();
    });
  }

  #drop(id: string) {
    this.#awaited.delete(id);
    const link = this.#links.get(id);
    if (link === undefined) return;
    this.#links.delete(id);
    link.end();
    this.#tell({ event: 'disconnected', peripheral: id });
    this.#around.freed();
  }

  #end() {
    this.#stopScan();
    for (const id of this.#links.keys()) this.#drop(id);
  }

  async #hear(request: Request) {
    try {
      if (request.request !== 'connect') await this.#takeTime(request.request);
      this.#tell({ answers: request.id, result: await this.#obey(request) });
    } catch (failure) {
      this.#tell({ answers: request.id, error: failure instanceof Error ? failure.message : 'failed' });
    }
  }

  /** What can be asked without a device. */
  #obey(request: Request): unknown {
    const { peripheral = '', seconds = 0 } = request;
    switch (request.request) {
      case 'start':
        return undefined;
      case 'allow':
        return !this.#around.faults.hasPhone('refusesBluetooth');
      case 'location':
        return !this.#around.faults.hasPhone('locationOff');
      case 'state':
        return this.#state;
      case 'enable':
        if (this.#isOn) return undefined;
        throw new Error('User refused to enable');
      case 'scan':
        // Android says nothing at all to a scan while it is off.
        return this.#isOn ? this.#startScan(seconds) : never;
      case 'stop-scan':
        return this.#stopScan();
      case 'wifi-list':
        return this.#around.wifi.list();
      case 'wifi-join':
        return this.#around.wifi.join(request.ssid ?? '');
      case 'wifi-leave':
        return this.#around.wifi.leave();
      case 'connect':
        return this.#connect(peripheral, request.isPatient === true);
      case 'disconnect':
        return this.#drop(peripheral);
      default:
        return this.#use(peripheral, request);
    }
  }

  /** What can be asked of a device that is linked. */
  #use(id: string, { request, value = [], mtu = 0, ...of }: Request): unknown {
    // iOS writes them in capitals.
    const characteristic = of.characteristic?.toLowerCase() ?? '';
    const link = this.#links.get(id);
    if (link === undefined) throw new Error('Peripheral not connected');
    this.#steps += 1;
    if (this.#around.faults.strikeStep(link.device.mac, this.#steps)) {
      this.#drop(id);
      throw new Error('Device disconnected');
    }
    switch (request) {
      case 'services':
      case 'high-priority':
        return undefined;
      case 'mtu':
        if (mtu > mtus.longest) return never;
        link.mtu = Math.min(mtu, mtus.granted);
        return link.mtu;
      case 'read':
        return [...link.read(characteristic)];
      case 'write':
        return link.write(characteristic, Buffer.from(value));
      case 'notify':
        return link.startNotifications(characteristic);
      default:
        throw new Error(`No phone can do "${request}"`);
    }
  }
}
