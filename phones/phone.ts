import { type App, startApp } from './start-app';
import { type Pocket, newPocket } from './pocket';
import type { Name } from './native/screen';
import { Network } from './network';
import type { PushMessage } from './native/expo/task-manager';
import type { Simulator } from '@simulator/simulator';
import { demoPassword } from '@simulator/seed/people';
import type vm from 'node:vm';
import { setTimeout as wait } from 'node:timers/promises';

export interface PhoneOptions {
  readonly platform: 'android' | 'ios';
  /** The app's release bundle. */
  readonly bundle: vm.Script;
  readonly simulator: Simulator;
  readonly timeShift: number;
  readonly pocket?: Partial<Pocket>;
}

interface Push {
  readonly token: Promise<string>;
  readonly close: () => void;
}

/** Only what hangs takes this long, however busy the machine is. */
const longestMs = 60_000;
const lookEveryMs = 20;

/** A phone without a screen, in the simulated garden: what shows is read, what is pressed goes the way of a finger. */
export class Phone {
  readonly simulator: Simulator;
  readonly pocket: Pocket;
  readonly log: string[] = [];
  readonly #options: PhoneOptions;
  /** The phone's own connections, which outlive the app's. */
  readonly #network: Network;
  #appNetwork: Network;
  #app: App | undefined;
  /** How the cloud finds this phone. */
  #push: Push | undefined;
  /** What went wrong in the runs before this one. */
  readonly #faults: string[] = [];

  constructor(options: PhoneOptions) {
    this.#options = options;
    this.simulator = options.simulator;
    this.pocket = newPocket(options.pocket);
    this.#network = new Network(options.simulator.url);
    this.#appNetwork = this.#network;
  }

  get platform(): PhoneOptions['platform'] {
    return this.#options.platform;
  }

  /** The app as it runs. */
  get app(): App {
    if (!this.#app) throw new Error('The app is closed');
    return this.#app;
  }

  /** All that must not have happened. */
  get faults(): readonly string[] {
    return [...this.#faults, ...(this.#app?.faults ?? [])];
  }

  set hasInternet(is: boolean) {
    this.#network.hasInternet = is;
    this.#appNetwork.hasInternet = is;
  }

  /** Opens the app; if it was open it ends without a word, as a phone does it for want of memory. */
  start(): void {
    this.#begin(true);
  }

  /** Ends the app. What it keeps stays in the pocket. */
  end(): void {
    this.#faults.push(...(this.#app?.faults ?? []));
    this.#app?.end();
    this.#app = undefined;
  }

  close(): void {
    this.end();
    this.#network.close();
  }

  get text(): string {
    return this.app.read();
  }

  /** Waits until people can read that, or until it is so. */
  async until(sign: Name | (() => boolean)): Promise<void> {
    const isSo = () => {
      if (typeof sign === 'function') return sign();
      return typeof sign === 'string' ? this.text.includes(sign) : sign.test(this.text);
    };
    const end = performance.now() + longestMs;
    while (!isSo()) {
      if (performance.now() > end) throw this.#failure(`Never came: ${String(sign)}`);
      await wait(lookEveryMs);
    }
  }

  /** Presses one after the other, each as soon as it is there. */
  async press(...names: readonly Name[]): Promise<void> {
    for (const name of names) await this.until(() => this.app.press(name));
  }

  async type(field: string, text: string): Promise<void> {
    await this.until(() => this.app.type(field, text));
  }

  async logIn(email: string): Promise<void> {
    await this.type('email_text_field', email);
    await this.type('password_text_field', demoPassword);
    await this.press('Log in');
  }

  #failure(what: string): Error {
    return new Error(
      [what, `On the screen: ${this.text}`, ...this.faults, ...this.log.slice(-20)].join('\n'),
    );
  }

  #begin(isSeen: boolean): void {
    this.end();
    const { platform, bundle, timeShift, simulator } = this.#options;
    this.#appNetwork = new Network(simulator.url, this.#network.hasInternet);
    this.#app = startApp(bundle, {
      platform,
      pocket: this.pocket,
      isSeen,
      timeShift,
      network: this.#appNetwork,
      print: text => void this.log.push(text),
      openPush: tell => this.#openPush(tell),
      closePush: () => this.#closePush(),
    });
  }

  /** The phone itself hears of the cloud's messages, whether the app runs or not. */
  #openPush(tell: (token: string) => void): void {
    this.#push ??= this.#registerPush();
    void this.#push.token.then(tell);
  }

  #registerPush(): Push {
    let know = (_token: string) => {};
    const token = new Promise<string>(resolve => (know = resolve));
    const { close } = this.#network.connect('/push', [], {
      message: text => {
        const told: PushMessage | { readonly token: string } = JSON.parse(text);
        if ('token' in told) know(told.token);
        else void this.#receive(told);
      },
    });
    return { token, close: () => void token.then(() => close()) };
  }

  /** A token that is being made comes, and is gone at once. */
  #closePush(): void {
    this.#push?.close();
    this.#push = undefined;
  }

  async #receive(message: PushMessage): Promise<void> {
    if (this.platform === 'android') {
      if (!this.#app) this.#begin(false);
      return this.app.receivePush(message);
    }
    // iOS puts the message into words by itself.
    const { id, data } = message;
    const content = { title: data.title_loc_key, body: data.body_loc_key };
    if (this.#app?.appState() === 'active') return;
    this.pocket.shown.set(id, { identifier: id, content, trigger: { type: 'push', payload: data } });
  }
}
