import { type Platform, buildPhones, scriptIn } from '../tools/phone-build';
import { test as base, expect } from '@playwright/test';
import { Phone } from './phone';
import type { Pocket } from './pocket';
import type { Simulator } from '@simulator/simulator';
import { loadLayout } from './layout';
import { readFile } from 'node:fs/promises';
import { startMorning } from '../tools/time';
import { startSimulator } from '@simulator/start';
import vm from 'node:vm';

export { expect };

export interface OfWorker {
  readonly platform: Platform;
  readonly bundle: vm.Script;
}

interface OfPlay {
  /** How much later than the machine's clock it is for phone, garden and cloud alike. */
  readonly timeShift: number;
  readonly simulator: Simulator;
  readonly pocket: Partial<Pocket>;
  readonly phone: Phone;
}

/** Every play gets a fresh phone beside a garden of its own. */
export const test = base.extend<OfPlay, OfWorker>({
  platform: ['android', { scope: 'worker', option: true }],
  bundle: [
    async ({ platform }, provide) => {
      await loadLayout();
      const script = await scriptIn(await buildPhones(), platform);
      await provide(new vm.Script(await readFile(script, 'utf8'), { filename: 'app.js' }));
    },
    { scope: 'worker', timeout: 600_000 },
  ],
  pocket: [{}, { option: true }],
  // oxlint-disable-next-line no-empty-pattern -- Playwright finds here the names of what a fixture needs
  timeShift: async ({}, provide) => provide(startMorning()),
  simulator: async ({ timeShift: _now }, provide) => {
    const simulator = await startSimulator();
    await provide(simulator);
    await simulator.close();
  },
  phone: async ({ platform, bundle, simulator, timeShift, pocket }, provide) => {
    const phone = new Phone({ platform, bundle, simulator, timeShift, pocket });
    phone.start();
    await provide(phone);
    phone.close();
    expect(phone.faults).toEqual([]);
  },
});
