import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { glob, mkdir, readdir, readFile, rename, rm, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { run } from './processes';

export type Variant = 'retail' | 'pro';

const sources = [
  'src/**/*.*',
  'assets/**/*.*',
  '{index,app.config}.ts',
  '{babel,metro}.config.js',
  'package-lock.json',
];
const cache = '.cache/web';
/** How many builds are kept for a quick way back. */
const kept = 6;

async function hashOfSources(variant: Variant): Promise<string> {
  const files = (await Array.fromAsync(glob(sources))).filter(file => !file.includes('.test.')).toSorted();
  const hash = createHash('sha256').update(variant);
  for (const file of files) hash.update(file).update(await readFile(file));
  return hash.digest('hex').slice(0, 16);
}

async function removeOldest() {
  const folders = await readdir(cache);
  const ages = await Promise.all(
    folders.map(async name => ({ name, at: (await stat(join(cache, name))).mtimeMs })),
  );
  const old = ages.toSorted((one, other) => other.at - one.at).slice(kept);
  await Promise.all(old.map(({ name }) => rm(join(cache, name), { recursive: true, force: true })));
}

/** The folder of the web app as it is now. What was built before from the same sources is taken again. */
export async function buildWeb(variant: Variant = 'retail'): Promise<string> {
  const folder = join(cache, await hashOfSources(variant));
  if (existsSync(folder)) return folder;
  await mkdir(cache, { recursive: true });
  const unfinished = `${folder}-${process.pid}`;
  const { ok, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', unfinished], {
    EXPO_PUBLIC_VARIANT: variant,
  });
  if (!ok) throw new Error(`The web app does not build:\n${output}`);
  // Someone else may have built the same meanwhile.
  await rename(unfinished, folder).catch(() => rm(unfinished, { recursive: true }));
  await removeOldest();
  return folder;
}
