/*
 * Builds the phone bundles of both editions into dist, with each platform's script compiled to
 * bytecode. Both editions are built at once, and a failure in one is printed and sets the exit
 * code without stopping the other.
 */
import { buildPhones, platforms, scriptIn } from './phone-build';
import { cp, readFile, rm, writeFile } from 'node:fs/promises';
import type { Variant } from './web-build';
import { compileScript } from './bytecode';
import { join } from 'node:path';

async function bundle(variant: Variant): Promise<boolean> {
  const since = performance.now();
  const folder = `dist/${variant}`;
  try {
    await cp(await buildPhones(variant), folder, { recursive: true });
    await Promise.all(
      platforms.map(async platform => {
        const script = await scriptIn(folder, platform);
        await compileScript(script);
        // Goes only after compiling, which reads it.
        await rm(script);
      }),
    );
    const list = join(folder, 'metadata.json');
    // The list still names the scripts that were just removed: an entry ending in .js" now ends in
    // .hbc".
    await writeFile(list, (await readFile(list, 'utf8')).replaceAll('.js"', '.hbc"'));
  } catch (error) {
    console.log(`✗ ${folder}\n${String(error)}`);
    return false;
  }
  console.log(`✓ ${folder} ${((performance.now() - since) / 1_000).toFixed(1)} s`);
  return true;
}

/** The release bundles of both phones, in both editions. */
async function main() {
  await rm('dist', { recursive: true, force: true });
  const outcomes = await Promise.all([bundle('retail'), bundle('pro')]);
  process.exitCode = outcomes.every(ok => ok) ? 0 : 1;
}

void main();
