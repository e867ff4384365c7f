import { type Variant, buildWeb, settingsFor } from './web-build';
import { phones, touch } from './phone';
import { shiftTime, startMorning } from './time';
import { chromium } from '@playwright/test';
import { findBrowser } from './browser';
import { startSimulator } from '@simulator/start';

interface PocketOptions {
  readonly language: string;
  readonly size: keyof typeof phones;
  readonly variant?: Variant;
  readonly isDark?: boolean;
}

/** A phone in the browser with the app as it is now, in the morning, and the cloud that it talks to. */
export async function openPocket({ language, size, variant, isDark = false }: PocketOptions) {
  const folder = await buildWeb(variant, settingsFor(language));
  const timeShift = startMorning();
  const simulator = await startSimulator({ folder });
  const browser = await chromium.launch(await findBrowser());
  const colorScheme = isDark ? 'dark' : 'light';
  const context = await browser.newContext({ ...phones[size], ...touch, colorScheme, locale: language });
  // What compiles these files leaves a call of its own in functions.
  await context.addInitScript('globalThis.__name = run => run');
  await context.addInitScript(shiftTime, timeShift);
  const close = async () => {
    await browser.close();
    await simulator.close();
  };
  return { simulator, context, close };
}
