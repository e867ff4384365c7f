import { type App, expect } from './fixtures';
import type { Locator, Page } from '@playwright/test';

type Name = string | RegExp;

/** The screens that people came from lie below the one that they see. */
const shown = (found: Locator) => found.filter({ visible: true }).last();

export const button = (page: Page, name: Name) => shown(page.getByRole('button', { name }));
/** The one that is called just so, where others have longer names that begin alike. */
export const exactButton = (page: Page, name: Name) =>
  shown(page.getByRole('button', { name, exact: typeof name === 'string' }));
export const dialog = (page: Page) => page.getByRole('dialog');
export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name }).filter({ visible: true });
export const question = (page: Page, name: string) => expect(heading(page, name)).toBeVisible();

type Press = readonly [role: 'button' | 'radio' | 'checkbox', name: Name];

/** Leaves the timer with its owner too far away for Bluetooth. */
export const walkAway = ({ simulator }: App, timer = 'Front garden') =>
  simulator.faults.add({ device: simulator.device(timer).mac, fault: 'outOfReach' });

/** Presses all of them, one after the other. Gives how many that were. */
export async function press(page: Page, ...presses: readonly (Press | Name)[]): Promise<number> {
  for (const one of presses) {
    const [role, name] = typeof one === 'string' || one instanceof RegExp ? (['button', one] as const) : one;
    await shown(page.getByRole(role, { name })).click();
  }
  return presses.length;
}

interface Waiting {
  readonly stepMs?: number;
  readonly meanwhile?: () => Promise<void>;
}

/** Lets time run, for the phone and the garden alike, until people read that. */
export const until = (
  { page, simulator }: App,
  text: Name,
  { stepMs = 500, meanwhile = async () => {} }: Waiting = {},
) =>
  expect(async () => {
    simulator.clock.advance(stepMs);
    await page.clock.fastForward(stepMs);
    await meanwhile();
    await expect(shown(page.getByText(text))).toBeVisible({ timeout: 50 });
  }).toPass({ intervals: [10], timeout: 60_000 });

/** Has the app fail each time that it draws the part with this in its code: a name and what it stands for. */
export const breakPart = ({ page }: App, code: string | RegExp) =>
  page.route('**/*.js', async route => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll(
      code,
      part => `${part.split(':')[0]}:(()=>{throw new Error("This can't be drawn")})()`,
    );
    await route.fulfill({ response, body });
  });
