import { phones, touch } from './tools/phone';
import type { OfWorker } from './phones/fixtures';
import { defineConfig } from '@playwright/test';
import { failures } from './stories/setup';
import { platforms } from './tools/phone-build';

// Two runs at once must not clear away each other's pictures; the workers find here what their run is called.
process.env.STORIES_RUN ??= String(process.pid);

export default defineConfig<object, OfWorker>({
  projects: [
    { name: 'browser', testDir: 'stories', testMatch: '**/*.story.ts' },
    { name: 'bundles', testDir: 'phones', testMatch: 'bundles.ts' },
    ...platforms.map(platform => ({
      name: platform,
      testDir: 'phones/plays',
      testMatch: '**/*.play.ts',
      dependencies: ['bundles'],
      use: { platform },
    })),
  ],
  globalSetup: './stories/setup.ts',
  fullyParallel: true,
  // They wait for each other's answers more than they reckon.
  workers: '100%',
  forbidOnly: process.env.CI !== undefined,
  // On a busy machine a browser crashes at its start once in a few hundred times.
  retries: process.env.CI === undefined ? 0 : 1,
  // Only what hangs takes this long, however busy the machine is.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  outputDir: `${failures}/${process.env.STORIES_RUN}`,
  reporter: 'list',
  use: {
    ...phones.large,
    deviceScaleFactor: 1,
    ...touch,
    locale: 'en-US',
    screenshot: 'only-on-failure',
  },
});
