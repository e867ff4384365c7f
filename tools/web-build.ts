import { glob, mkdir, readFile, readdir, rename, rm, stat, utimes } from 'node:fs/promises';
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { isOffered } from '@/locales/common';
import { join } from 'node:path';
import { run } from './processes';

export type Variant = 'retail' | 'pro';

const sources = [
  'src/**/*.*',
  '{assets,public}/**/*.*',
  '{index,app.config}.ts',
  '{babel,metro}.config.js',
  'package-lock.json',
];

/** The simulator also hands out test builds of the app, once it has some. */
const testBuilds = {
  EXPO_PUBLIC_TEST_BUILDS_EMAIL: 'demo@tavlo.test',
  EXPO_PUBLIC_TEST_BUILDS_PASSWORD: 'green-garden',
};

/** What a build needs to show a language that isn't offered yet; the usual build does for all others. */
export const settingsFor = (language: string): Readonly<Record<string, string>> =>
  isOffered(language.replaceAll('-', '_')) && language !== 'en-XA'
    ? {}
    : { EXPO_PUBLIC_ALL_LANGUAGES: 'true' };

async function hashOfSources(variant: Variant, more: Readonly<Record<string, string>>): Promise<string> {
  const files = (await Array.fromAsync(glob(sources))).filter(file => !file.includes('.test.')).toSorted();
  const settings = Object.keys(process.env).filter(name => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(variant);
  for (const [name, value] of Object.entries(more)) hash.update(`${name}=${value}`);
  for (const name of settings.toSorted()) hash.update(`${name}=${process.env[name]}`);
  for (const file of files) hash.update(file).update(await readFile(file));
  return hash.digest('hex').slice(0, 16);
}

/** The machine's own time: tests have `Date` tell another one. */
const now = () => performance.timeOrigin + performance.now();

/** Removes what lies in the folder but for the newest few. What bears a date to come was marked by a test's clock. */
export async function keepNewest(folder: string, count: number): Promise<void> {
  const names = await readdir(folder).catch(() => []);
  const ages = await Promise.all(
    names.map(async name => {
      // Another run may have finished or removed it this moment.
      const found = await stat(join(folder, name)).catch(() => undefined);
      const at = found?.mtimeMs ?? Infinity;
      return { name, at: at > now() + 60_000 && found ? 0 : at };
    }),
  );
  const old = ages.toSorted((one, other) => other.at - one.at).slice(count);
  await Promise.all(old.map(({ name }) => rm(join(folder, name), { recursive: true, force: true })));
}

interface Export {
  readonly variant: Variant;
  /** A folder for builds of this kind, and how many stay there. */
  readonly cache: string;
  readonly kept: number;
  /** What Expo's export is told. */
  readonly options: readonly string[];
  readonly settings: Readonly<Record<string, string>>;
}

/** The folder of a build of the app as it is now. What was built before from the same sources is taken again. */
export async function buildApp({ variant, cache, kept, options, settings }: Export): Promise<string> {
  const folder = join(cache, await hashOfSources(variant, settings));
  if (existsSync(folder)) {
    // It is in use again, and not to be cleared away.
    await utimes(folder, now() / 1_000, now() / 1_000);
    return folder;
  }
  await mkdir(cache, { recursive: true });
  const unfinished = `${folder}-${process.pid}`;
  const { ok, output } = await run('expo', ['export', ...options, '--output-dir', unfinished], {
    EXPO_PUBLIC_VARIANT: variant,
    ...settings,
  });
  if (!ok) throw new Error(`The app does not build:\n${output}`);
  // Someone else may have built the same meanwhile.
  await rename(unfinished, folder).catch(() => rm(unfinished, { recursive: true, force: true }));
  await keepNewest(cache, kept);
  return folder;
}

/** The web app, with more settings where these are given. */
export const buildWeb = (
  variant: Variant = 'retail',
  more: Readonly<Record<string, string>> = {},
): Promise<string> =>
  buildApp({
    variant,
    cache: '.cache/web',
    kept: 20,
    options: ['--platform', 'web'],
    settings: { ...testBuilds, ...more },
  });
