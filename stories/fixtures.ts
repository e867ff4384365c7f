import { type Habits, real } from '@simulator/habits';
import { type Page, test as base, expect } from '@playwright/test';
import { type Variant, buildWeb, settingsFor } from '../tools/web-build';
import { shiftTime, startMorning } from '../tools/time';
import type { Simulator } from '@simulator/simulator';
import { createHash } from 'node:crypto';
import { findBrowser } from '../tools/browser';
import { joinEstate } from '@simulator/seed/estate';
import { signInBeforehand } from '../tools/phone';
import { startSimulator } from '@simulator/start';

export { expect };

/** In steps of this length the cloud's answers reach the phone in time, as they would if nobody hurried the clock. */
const stepMs = 2_500;

/** The app in someone's hand, with a cloud and devices of its own behind it. */
export class App {
  readonly page: Page;
  readonly simulator: Simulator;

  constructor(page: Page, simulator: Simulator) {
    this.page = page;
    this.simulator = simulator;
  }

  async open(route = ''): Promise<void> {
    await this.page.goto(`${this.simulator.url}/${route}`);
  }

  /** Opens the app for someone who was signed in when it was closed. */
  async openAs(email: string, route = '', deviceId?: string): Promise<void> {
    await signInBeforehand(this.page, this.simulator, email, deviceId);
    await this.open(route);
  }

  /** Makes it that time, for the garden, the cloud and the phone alike; from then on the phone's clock stands still. */
  async setTime(time: number | Date): Promise<void> {
    this.simulator.clock.advance(Number(time) - this.simulator.clock.now());
    await this.page.clock.install({ time });
  }

  /** Lets so much time go by for all of them. */
  async passTime(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= stepMs) {
      const step = Math.min(left, stepMs);
      this.simulator.clock.advance(step);
      await this.passPhoneTime(step);
    }
  }

  /** Lets so much time go by for the phone alone. */
  async passPhoneTime(ms: number): Promise<void> {
    for (let left = ms; left > 0; left -= stepMs) {
      await this.page.clock.runFor(Math.min(left, stepMs));
      await this.page.evaluate(() => fetch('/favicon.ico').catch(() => {}));
    }
  }

  /** What the app asked of the cloud so far, as in "PUT /api/devices/balcony". */
  asked(): readonly string[] {
    return this.simulator.requests.map(({ method, path }) => `${method} ${path}`);
  }
}

/** Puts the app away, or brings it back. */
export const show = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

interface OfWorker {
  /** The edition of the app. */
  readonly variant: Variant;
  /** A language that the app has to know, also while it isn't offered yet. */
  readonly language: string;
  readonly simulator: Simulator;
}

interface OfStory {
  readonly app: App;
  /** Whether the account holds a home's devices or 25; each story gets one of them, and always the same. */
  readonly garden: 'home' | 'estate' | undefined;
  /** What is not as in the real world for this story. */
  readonly habits: Partial<Habits>;
}

/** The setting GARDEN names one for all stories that don't care. */
const gardenFor = (title: string) =>
  process.env.GARDEN ?? ((createHash('sha256').update(title).digest()[0] ?? 0) % 2 === 0 ? 'home' : 'estate');

/** Every story gets a fresh garden; each worker has a simulator of its own. */
export const test = base.extend<OfStory, OfWorker>({
  launchOptions: [
    // oxlint-disable-next-line no-empty-pattern -- Playwright finds here the names of what a fixture needs
    async ({}, provide) => provide(await findBrowser()),
    { scope: 'worker' },
  ],
  variant: ['retail', { scope: 'worker', option: true }],
  language: ['en-US', { scope: 'worker', option: true }],
  simulator: [
    async ({ variant, language }, provide) => {
      const simulator = await startSimulator({ folder: await buildWeb(variant, settingsFor(language)) });
      await provide(simulator);
      await simulator.close();
    },
    { scope: 'worker', timeout: 180_000 },
  ],
  habits: [{}, { option: true }],
  garden: [undefined, { option: true }],
  app: async ({ page, simulator, habits, garden }, provide, { title }) => {
    await page.context().addInitScript(shiftTime, startMorning());
    Object.assign(simulator.habits, real, habits);
    simulator.resetForNewcomers();
    if ((garden ?? gardenFor(title)) === 'estate') joinEstate(simulator.world);
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    await provide(new App(page, simulator));
    expect(errors).toEqual([]);
    expect(simulator.world.company.undone).toEqual([]);
  },
});
