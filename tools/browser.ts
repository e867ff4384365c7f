import { accessSync, constants, renameSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import type { LaunchOptions } from '@playwright/test';
import chromium from '@sparticuz/chromium';
import { tmpdir } from 'node:os';

const names = ['google-chrome-stable', 'google-chrome', 'chromium', 'chromium-browser', 'chrome'];

function onPath(): string | undefined {
  const folders: readonly string[] = (process.env.PATH ?? '').split(delimiter);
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

/** Texts in the font that comes with the packaged browser; this machine's own fonts have the letters it lacks. */
function fontSettings(): string {
  const folder = join(tmpdir(), 'fonts');
  const file = join(folder, 'tavlo.conf');
  const draft = `${file}.${process.pid}`;
  writeFileSync(
    draft,
    `<fontconfig>
      <dir>${folder}</dir><dir>/usr/share/fonts</dir><cachedir>${folder}-cache</cachedir>
      <alias binding="strong"><family>sans-serif</family><prefer><family>Open Sans</family></prefer></alias>
    </fontconfig>`,
  );
  // Another browser may be reading the file as it starts, so it changes in one step.
  renameSync(draft, file);
  return file;
}

/**
 * The browser that BROWSER_PATH names, else the Chrome or Chromium of this machine, else the one that comes with
 * our packages, which runs on Linux only.
 */
export async function findBrowser(): Promise<LaunchOptions> {
  const found = process.env.BROWSER_PATH ?? onPath();
  if (found !== undefined) return { executablePath: found };
  if (process.platform !== 'linux') return { channel: 'chrome' };
  const executablePath = await chromium.executablePath();
  return { executablePath, env: { ...process.env, FONTCONFIG_FILE: fontSettings() } };
}
