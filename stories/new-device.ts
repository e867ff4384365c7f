import { type App, expect } from './fixtures';
import type { DeviceRecord } from '@/schema/device';
import type { Page } from '@playwright/test';
import type { SimulatedDevice } from '@simulator/devices/device';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name }).filter({ visible: true });

type Press = readonly [role: 'button' | 'radio' | 'checkbox', name: string | RegExp];

/** Presses all of them, one after the other. Gives how many that were. */
export async function press(page: Page, ...presses: readonly (Press | string)[]): Promise<number> {
  for (const one of presses) {
    const [role, name] = typeof one === 'string' ? (['button', one] as const) : one;
    await page.getByRole(role, { name }).filter({ visible: true }).last().click();
  }
  return presses.length;
}

/** Lets time run, for the phone and the garden alike, until that question comes. */
export const until = ({ page, simulator }: App, question: string, meanwhile = async () => {}) =>
  expect(async () => {
    simulator.clock.advance(500);
    await page.clock.fastForward(500);
    await meanwhile();
    await expect(heading(page, question)).toBeVisible({ timeout: 50 });
  }).toPass({ intervals: [10] });

/** What the cloud knows of the device. */
export const recordOf = ({ simulator }: App, { mac }: SimulatedDevice): DeviceRecord | undefined =>
  simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac);
