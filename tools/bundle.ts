import { buildPhones, platforms, scriptIn } from './phone-build';
import { cp, readFile, rm, writeFile } from 'node:fs/promises';
import type { Variant } from './web-build';
import { join } from 'node:path';
import { run } from './processes';

const systems: Readonly<Record<string, string>> = {
  darwin: 'osx-bin',
  linux: 'linux64-bin',
  win32: 'win64-bin',
};
const compiler = join('node_modules/hermes-compiler/hermesc', systems[process.platform] ?? '', 'hermesc');

/** Compiles a script for the phones' own engine, as the native projects do it. */
async function compile(script: string): Promise<void> {
  const { ok, output } = await run(compiler, [
    '-emit-binary',
    '-w',
    '-out',
    script.replace(/js$/, 'hbc'),
    script,
  ]);
  if (!ok) throw new Error(`The phones' engine does not take it:\n${output}`);
  await rm(script);
}

async function bundle(variant: Variant): Promise<boolean> {
  const since = performance.now();
  const folder = `dist/${variant}`;
  try {
    await cp(await buildPhones(variant), folder, { recursive: true });
    await Promise.all(platforms.map(async platform => compile(await scriptIn(folder, platform))));
    const list = join(folder, 'metadata.json');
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
