import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import type { LaunchOptions } from '@playwright/test';
import chromium from '@sparticuz/chromium';

const names = ['google-chrome-stable', 'google-chrome', 'chromium', 'chromium-browser', 'chrome'];

function onPath(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names
    .flatMap(name => folders.map(folder => join(folder, name)))
    .find(file => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });
}

/**
 * The browser that BROWSER_PATH names, else the Chrome or Chromium of this machine, else the one that comes with
 * our packages, which brings its own font.
 */
export async function findBrowser(): Promise<LaunchOptions> {
  const found = process.env.BROWSER_PATH ?? onPath();
  if (found !== undefined) return { executablePath: found };
  const executablePath = await chromium.executablePath();
  return { executablePath, env: { ...process.env, FONTCONFIG_PATH: '/tmp/fonts' } };
}
