import type { Kept, Phone } from './phone';
import type { Simulator } from '@simulator/simulator';
import { vi } from 'vitest';

/** How the air is between a phone and the cloud. */
interface Air {
  isThere: boolean;
  /** What happens to the answers that come next: each is either lost, or so much late. */
  readonly answers: ('lost' | number)[];
  /** How long whatever leaves at this moment is under way, each way. */
  delay: () => number;
  /** Hears of each request as it reaches the cloud. */
  note: (method: string, url: URL, body: unknown) => void;
}

const airs = new Map<string, Air>();
let underWay = 0;

const later = (ms: number) => new Promise<void>(resolve => void setTimeout(resolve, ms));

const reach = globalThis.fetch;

/** No time passes before all of the answer is here, so a seed always plays alike. */
async function reachWhole(url: URL, init: RequestInit | undefined): Promise<Response> {
  const answer = await reach(url, init);
  await answer.clone().arrayBuffer();
  return answer;
}

/**
 * The phones share this machine's way to the cloud, and each has an air of its own in it. By the name in the address
 * they can be told apart.
 */
function spoilFetch(): void {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (asked, init) => {
    const url = new URL(asked instanceof Request ? asked.url : asked);
    const air = airs.get(url.username);
    url.username = '';
    const lost = () => new TypeError('Network request failed');
    const getThrough = async () => {
      const ms = air?.delay() ?? 0;
      if (ms > 0) await later(ms);
      if (air?.isThere !== true) throw lost();
    };
    await getThrough();
    air?.note(init?.method ?? 'GET', url, init?.body);
    const fate = air?.answers.shift();
    underWay += 1;
    const answer = await reachWhole(url, init).finally(() => {
      underWay -= 1;
    });
    if (typeof fate === 'number') await later(fate);
    if (fate === 'lost') throw lost();
    await getThrough();
    return answer;
  });
}

const stepMs = 200;

async function settle(): Promise<void> {
  for (let quiet = 0; quiet < 8; quiet = underWay === 0 ? quiet + 1 : 0)
    await new Promise(resolve => void setImmediate(resolve));
}

/** One phone of the household, with the person who holds it. */
export class Person {
  readonly name: string;
  readonly email: string;
  readonly #simulator: Simulator;
  phone!: Phone;
  #isRunning = false;
  #air: Air = { isThere: true, answers: [], delay: () => 0, note: () => {} };
  /** For how long the dialog on top has been there. */
  #seen: { readonly modal: string | undefined; readonly since: number } = { modal: undefined, since: 0 };

  constructor(name: string, email: string, simulator: Simulator) {
    this.name = name;
    this.email = email;
    this.#simulator = simulator;
  }

  /** Another phone, on which the app was installed just now; or the same one, after the app has ended. */
  async open(deviceId: string, kept?: Kept): Promise<void> {
    vi.resetModules();
    this.#air = { ...this.#air, answers: [] };
    airs.set(this.name, this.#air);
    process.env.EXPO_PUBLIC_SIMULATOR_URL = this.#simulator.url.replace('//', `//${this.name}@`);
    this.phone = (await import('./phone')).phone;
    if (kept === undefined) await this.phone.startApp(this.#simulator, this.email);
    else await this.phone.reopen(kept);
    this.phone.db.write('system.os', 'android');
    this.#setSocket();
    if (kept === undefined) this.phone.db.writeMmkv('common', 'active-device-id', deviceId);
    this.phone.db.write('common.active-device-id', deviceId);
    void this.phone.appLaunchSetup();
    this.#isRunning = true;
  }

  /** The app ends in the midst of whatever it does, and is opened again. */
  async restart(): Promise<void> {
    if (!this.#isRunning) return;
    const deviceId = this.phone.db.read('common.active-device-id') ?? '';
    await this.open(deviceId, await this.end());
  }

  /** The phone's owner or its system ends the app in the midst of whatever it does. */
  async end(): Promise<Kept> {
    this.#isRunning = false;
    const kept = this.phone.keptOnPhone();
    this.phone.db.write('common.session', {});
    await this.phone.stopDeviceSession();
    return kept;
  }

  /** The app runs and shows more than that it begins. */
  get isOpen(): boolean {
    return this.#isRunning && this.phone.db.read('common.session.loading') !== true;
  }

  get hasNetwork(): boolean {
    return this.#air.isThere;
  }

  #setSocket(): void {
    const address = `${this.#simulator.url.replace('http', 'ws')}/socket`;
    this.phone.db.write('config.web-socket-url', this.hasNetwork ? address : 'ws://127.0.0.1:1');
  }

  setNetwork(isThere: boolean): void {
    if (this.#air.isThere === isThere) return;
    this.#air.isThere = isThere;
    this.#setSocket();
    if (!isThere) this.#simulator.sockets.closeAll();
  }

  spoilAnswer(fate: 'lost' | number): void {
    this.#air.answers.push(fate);
  }

  slowDown(delay: () => number): void {
    this.#air.delay = delay;
  }

  listen(note: Air['note']): void {
    this.#air.note = note;
  }

  clearAir(): void {
    this.#air.answers.length = 0;
    this.slowDown(() => 0);
    this.setNetwork(true);
  }

  /** Reads the dialog on top for a while, then presses one of its buttons. */
  answerDialogs(isAgain: () => boolean): void {
    const { db, commandModal, tryAgain } = this.phone;
    const state = db.read('forms.manual-watering-status-modal.state');
    const [modal] = db.read('common.modal-stack') ?? [];
    if (modal !== this.#seen.modal) this.#seen = { modal, since: Date.now() };
    const readFor = Date.now() - this.#seen.since;
    const isAtWork = modal === commandModal && state?.step === 'sent';
    if (modal === undefined || readFor < (isAtWork ? 45_000 : 3_000)) return;
    this.#seen = { modal, since: Date.now() };
    if (modal === 'save-failed') this.phone.decideOnFailedSave(isAgain());
    else if (modal === commandModal && !isAtWork && isAgain()) tryAgain();
    else db.closeModal(modal);
  }
}

/** A time that people, phones and the garden share. It moves only when somebody lets it pass. */
export function holdHouseholdTime(simulator: Simulator): void {
  spoilFetch();
  vi.useFakeTimers({
    now: simulator.clock.now(),
    toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'performance'],
  });
}

/** Lets time pass, and has somebody look after each step. */
export async function pass(simulator: Simulator, ms: number, look: () => void = () => {}): Promise<void> {
  for (let passed = 0; passed < ms; passed += stepMs) {
    simulator.clock.advance(stepMs);
    await vi.advanceTimersByTimeAsync(stepMs);
    await settle();
    look();
  }
}
