import { type Air, callNextPhone, newAir, shareAir, silence, socketIn } from './air';
import type { Kept, Phone } from './phone';
import type { Simulator } from '@simulator/simulator';
import { vi } from 'vitest';

const stepMs = 200;

/** One phone of the household, with the person who holds it. */
export class Person {
  readonly name: string;
  readonly email: string;
  readonly #simulator: Simulator;
  phone!: Phone;
  #isRunning = false;
  readonly #air: Air;
  /** For how long the dialog on top has been there. */
  #seen: { readonly modal: string | undefined; readonly since: number } = { modal: undefined, since: 0 };

  constructor(name: string, email: string, simulator: Simulator) {
    this.name = name;
    this.email = email;
    this.#simulator = simulator;
    this.#air = newAir(name);
  }

  /** Another phone, on which the app was installed just now; or the same one, after the app has ended. */
  async open(deviceId: string, kept?: Kept): Promise<void> {
    vi.resetModules();
    this.#air.answers = [];
    callNextPhone(this.name, this.#simulator);
    this.phone = (await import('./phone')).phone;
    // Without their texts two buttons look like one, of which the second press does nothing.
    this.phone.setLocale('en_US');
    if (kept === undefined) await this.phone.startApp(this.#simulator, this.email);
    else await this.phone.reopen(kept);
    this.phone.db.write('system.os', 'android');
    this.#setSocket();
    if (kept === undefined) this.phone.db.writeMmkv('common', 'active-device-id', deviceId);
    this.phone.db.write('common.active-device-id', deviceId);
    // Until its home is there the app starts, and tries again once it has a network.
    this.phone.db.write('common.session.loading', true);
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
    this.phone.db.write('config.web-socket-url', socketIn(this.#air, this.#simulator));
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
  shareAir();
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
    await silence(8);
    look();
  }
}
