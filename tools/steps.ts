import { readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { run } from './processes';
import { tmpdir } from 'node:os';

/** One of the things that must hold. */
interface Step {
  readonly name: string;
  readonly command: readonly [string, ...string[]];
  readonly env?: Readonly<Record<string, string>>;
  /** Where a test runner leaves its report; one of this run alone, since another may go on beside it. */
  readonly report?: string;
}

/** What the two test runners tell of their tests. */
interface Report {
  readonly numPassedTests?: number;
  readonly numFailedTests?: number;
  readonly stats?: { readonly expected: number; readonly flaky: number; readonly unexpected: number };
}

const units = join(tmpdir(), `units-${process.pid}.json`);
const stories = join(tmpdir(), `stories-${process.pid}.json`);

export const checks: readonly Step[] = [
  { name: 'format', command: ['oxfmt', '--check', '.'] },
  { name: 'lint', command: ['oxlint', '--type-aware'] },
  { name: 'types', command: ['tsc', '--noEmit'] },
  {
    name: 'units',
    command: ['vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${units}`],
    report: units,
  },
];

export const inBrowser: Step = {
  name: 'stories',
  command: ['playwright', 'test', '--reporter=list,json'],
  env: { PLAYWRIGHT_JSON_OUTPUT_FILE: stories },
  report: stories,
};

async function countsIn(report: string) {
  const text = await readFile(report, 'utf8').catch(() => '{}');
  await rm(report, { force: true });
  const { numPassedTests = 0, numFailedTests = 0, stats }: Report = JSON.parse(text);
  return {
    passed: numPassedTests + (stats ? stats.expected + stats.flaky : 0),
    failed: numFailedTests + (stats?.unexpected ?? 0),
  };
}

async function take({ name, command: [program, ...args], env, report }: Step) {
  const { ok, output, seconds } = await run(program, args, env);
  const { passed, failed } = report === undefined ? { passed: 0, failed: 0 } : await countsIn(report);
  console.log(`${ok ? '✓' : '✗'} ${name.padEnd(8)} ${seconds.toFixed(1).padStart(5)} s`);
  if (!ok) console.log(output);
  // Whatever fails without a failed test to show for it counts as one.
  return { passed, failed: ok ? failed : Math.max(1, failed) };
}

/** Takes all steps at once and ends with their count. */
export async function takeAll(steps: readonly Step[]): Promise<void> {
  const counts = await Promise.all(steps.map(take));
  const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
  const failed = sum(counts.map(count => count.failed));
  console.log(`${sum(counts.map(count => count.passed))} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}
