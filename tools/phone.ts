import type { BrowserContextOptions, Page } from '@playwright/test';
import type { Simulator } from '@simulator/simulator';
import { demoPassword } from '@simulator/seed/people';

/** The phones that the app is looked at on: the smallest that people still have, and a large one. */
export const phones = {
  small: { viewport: { width: 320, height: 568 }, deviceScaleFactor: 2 },
  large: { viewport: { width: 430, height: 932 }, deviceScaleFactor: 3 },
} satisfies Readonly<Record<string, BrowserContextOptions>>;

export const touch = { hasTouch: true, isMobile: true } satisfies BrowserContextOptions;

/**
 * Signs someone in as if the app had been open before: it finds the session where it keeps it, and the device that
 * it showed last.
 */
export async function signInBeforehand(
  page: Page,
  simulator: Simulator,
  email: string,
  deviceId?: string,
): Promise<void> {
  const { user_id, nebix_api_key } = simulator.accounts.signIn(email, demoPassword);
  const session = { user_id, nebix_api_key, created_at: simulator.clock.iso() };
  // Any page of the same address will do; this one is the quickest.
  await page.goto(`${simulator.url}/status/system-status.json`);
  await page.evaluate(
    kept => {
      localStorage.setItem('mmkv-db-instance-mmkv-dbs/common', '"1"');
      for (const [name, value] of Object.entries(kept)) {
        localStorage.setItem(`mmkv-db-instance-common/${name}`, JSON.stringify(value));
      }
    },
    { session, ...(deviceId !== undefined && { 'active-device-id': deviceId }) },
  );
}

/** Makes all texts larger or smaller, as the phone's owner can in the settings; 1 is the usual size. */
export async function setTextSize(page: Page, scale: number): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Page.setFontSizes', { fontSizes: { standard: Math.round(16 * scale) } });
}
