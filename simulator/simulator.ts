import { type Call, type Routes, findRoute } from './http/routes';
import { type Habits, calm } from './habits';
import { type World, createWorld } from './world';
import type { ClockOptions } from './clock';
import type { CloudFault } from './faults';
import type { DeviceState } from './devices/state';
import type { Incoming } from './http/respond';
import type { SimulatedDevice } from './devices/device';
import { answerOfCloud } from './http/answer';
import { fileOf } from './http/files';
import { notFound } from './cloud/refusal';
import { seedDemo } from './seed/demo';

/** One request that the cloud got. */
export interface LoggedRequest {
  readonly method: string;
  /** With the query. */
  readonly path: string;
  readonly body: unknown;
  /** The answer's status; 0 when the connection broke. */
  readonly status: number;
  /** Whether it showed a valid key. */
  readonly user_id: string | undefined;
}

export interface SimulatorOptions {
  readonly habits?: Partial<Habits>;
  /** The web app as it was built; it is served at `/`. */
  readonly folder?: string;
  readonly clock?: ClockOptions;
  readonly seed?: (world: World) => void;
  /** What people can do with it over HTTP. */
  readonly control?: (simulator: Simulator) => Routes<Call>;
}

/** Where the cloud answers; everything else, the rest of `/assets` too, is the app's own files. */
const cloudPaths = /^\/(?:api|chat|status|help|for-you|apps|consent|assets\/(?:files|days))\/|^\/geocoding$/;

/** What takes the cloud some work. */
const workPaths = /^\/(?:api|chat)\//;

const requestsKept = 1_000;

const withoutPasswords = (body: unknown): unknown =>
  JSON.parse(JSON.stringify(body, (key, value: unknown) => (key.includes('password') ? '***' : value)));

/** A small cloud with its devices, on one address. Everything that it holds can be looked at and changed. */
export class Simulator {
  readonly url: string;
  requests: readonly LoggedRequest[] = [];
  visit = 0;
  /** Can be changed at any time. */
  readonly habits: Habits;
  readonly #options: SimulatorOptions;
  readonly #control: Routes<Call>;
  #world: World;

  constructor(url: string, options: SimulatorOptions = {}) {
    this.url = url;
    this.#options = options;
    this.#control = options.control?.(this) ?? {};
    this.habits = { ...calm, ...options.habits };
    this.#world = this.#newWorld();
  }

  get world(): World {
    return this.#world;
  }
  get clock(): World['clock'] {
    return this.#world.clock;
  }
  get faults(): World['faults'] {
    return this.#world.faults;
  }
  get tables(): World['tables'] {
    return this.#world.tables;
  }
  get sockets(): World['sockets'] {
    return this.#world.sockets;
  }
  get radios(): World['radios'] {
    return this.#world.radios;
  }
  get ownWifi(): World['ownWifi'] {
    return this.#world.ownWifi;
  }
  get pushes(): World['pushes'] {
    return this.#world.pushes;
  }
  get support(): World['support'] {
    return this.#world.support;
  }
  get accounts(): World['accounts'] {
    return this.#world.accounts;
  }

  /** All there are, whether somebody owns them or not. */
  get devices(): readonly SimulatedDevice[] {
    return this.#world.devices.all;
  }

  /** Puts another one beside the phones. */
  place(state: DeviceState): SimulatedDevice {
    const device = this.#world.devices.add(state);
    this.radios.follow();
    return device;
  }

  /** The device that goes by that name, id or MAC address. */
  device(name: string): SimulatedDevice {
    const record = this.tables.devices.all.find(one => [one.name, one.id, one.mac_address].includes(name));
    const device = this.#world.devices.find(record?.mac_address ?? name);
    if (!device) throw notFound();
    return device;
  }

  /** All as it was at the start. */
  reset(): void {
    this.stop();
    this.requests = [];
    this.#world = this.#newWorld();
  }

  /** All as it was at the start, for newcomers only: what the pages of before still send is not heard any more. */
  resetForNewcomers(): void {
    this.visit += 1;
    this.reset();
  }

  isOver(visit: number | undefined): boolean {
    return visit !== undefined && this.visit > 0 && visit !== this.visit;
  }

  stop(): void {
    this.clock.stop();
    this.sockets.closeAll();
    this.radios.closeAll();
    this.ownWifi.closeAll();
    this.pushes.closeAll();
    this.support.closeAll();
  }

  async answer(incoming: Incoming): Promise<unknown> {
    const { pathname } = incoming.url;
    if (cloudPaths.test(pathname)) {
      const answer = answerOfCloud(this.#world, incoming);
      if (this.habits.hasCompany) this.#world.company.readAlong(incoming, answer);
      return answer;
    }
    const control = findRoute(this.#control, incoming.method, pathname);
    if (control) {
      return control.handle({
        params: control.params,
        query: incoming.url.searchParams,
        body: incoming.body,
      });
    }
    if (this.#options.folder === undefined) throw notFound();
    return fileOf(this.#options.folder, pathname);
  }

  /** In the Wi-Fi of a timer there is no internet. */
  get isCutOff(): boolean {
    return this.ownWifi.timer !== undefined && this.faults.hasPhone('noMobileData');
  }

  /** How long a request is under way, there and back. */
  delayOf({ url }: Incoming): number {
    return workPaths.test(url.pathname) ? this.habits.answersAfterMs : 0;
  }

  faultFor({ method, url }: Incoming): CloudFault | undefined {
    if (!cloudPaths.test(url.pathname)) return undefined;
    if (this.isCutOff) return { path: url.pathname, fault: 'dropsConnection' };
    return this.faults.strikeRequest(method, url.pathname);
  }

  note({ method, url, body, key, visit }: Incoming, status: number): void {
    if (!cloudPaths.test(url.pathname) || this.isOver(visit)) return;
    const path = url.pathname + url.search;
    const user_id = this.accounts.userOf(key)?.id;
    const request = { method, path, body: withoutPasswords(body), status, user_id };
    this.requests = [...this.requests, request].slice(-requestsKept);
  }

  #newWorld(): World {
    const world = createWorld(this.url, this.habits, this.#options.clock);
    (this.#options.seed ?? seedDemo)(world);
    if (this.habits.hasCompany) world.company.prepare();
    world.smartWatering.follow();
    return world;
  }
}
