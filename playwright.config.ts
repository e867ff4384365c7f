import { defineConfig } from '@playwright/test';
import { phones, touch } from './tools/phone';

export default defineConfig({
  testDir: 'stories',
  testMatch: '**/*.story.ts',
  globalSetup: './stories/setup.ts',
  fullyParallel: true,
  forbidOnly: process.env.CI !== undefined,
  timeout: 20_000,
  outputDir: '.cache/stories',
  reporter: [['list'], ['json', { outputFile: '.cache/results/stories.json' }]],
  use: {
    ...phones.large,
    ...touch,
    locale: 'en-US',
    trace: 'retain-on-failure',
  },
});
