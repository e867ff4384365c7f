import { type Variant, buildWeb, settingsFor } from './web-build';
import { phones, touch } from './phone';
import { shiftTime, startMorning } from './time';
import { chromium } from '@playwright/test';
import { findBrowser } from './browser';
import { startSimulator } from '@simulator/start';

interface Phone {
  readonly language: string;
  readonly size: keyof typeof phones;
  readonly isDark?: boolean;
}

/** Hands out phones in the browser with the app as it is now, in the morning, each with a cloud of its own. */
export async function openDrawer(variant?: Variant, ...languages: readonly string[]) {
  const folder = await buildWeb(variant, Object.assign({}, ...languages.map(settingsFor)));
  const timeShift = startMorning();
  const browser = await chromium.launch(await findBrowser());

  const takePhone = async ({ language, size, isDark = false }: Phone) => {
    const simulator = await startSimulator({ folder });
    const colorScheme = isDark ? 'dark' : 'light';
    const context = await browser.newContext({ ...phones[size], ...touch, colorScheme, locale: language });
    // What compiles these files leaves a call of its own in functions.
    await context.addInitScript('globalThis.__name = run => run');
    await context.addInitScript(shiftTime, timeShift);
    const putBack = async () => {
      await context.close();
      await simulator.close();
    };
    return { simulator, context, putBack };
  };
  return { takePhone, close: () => browser.close() };
}
