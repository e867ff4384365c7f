import { basename } from 'node:path';
import { glob } from 'node:fs/promises';
import { run } from './processes';

/** Runs the benchmarks one after the other, or the one that is named: `npm run bench -- store`. */
async function main() {
  const [wanted] = process.argv.slice(2);
  const files = (await Array.fromAsync(glob('tools/bench/*.ts'))).toSorted();
  const names = files.map(file => basename(file, '.ts'));
  if (wanted !== undefined && !names.includes(wanted)) {
    throw new Error(`There is no benchmark "${wanted}", only ${names.join(', ')}`);
  }
  for (const name of names) {
    if (wanted !== undefined && wanted !== name) continue;
    const { ok, output, seconds } = await run('tsx', [`tools/bench/${name}.ts`]);
    console.log(`── ${name} (${seconds.toFixed(1)} s)\n${output}`);
    if (!ok) process.exitCode = 1;
  }
}

void main();
