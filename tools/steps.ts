import { readFile, rm } from 'node:fs/promises';
import { run } from './processes';

/** One of the things that must hold. */
interface Step {
  readonly name: string;
  readonly command: readonly [string, ...string[]];
  /** Where a test runner leaves its report. */
  readonly report?: string;
}

/** What the two test runners tell of their tests. */
interface Report {
  readonly numPassedTests?: number;
  readonly numFailedTests?: number;
  readonly stats?: { readonly expected: number; readonly flaky: number; readonly unexpected: number };
}

export const checks: readonly Step[] = [
  { name: 'format', command: ['oxfmt', '--check', '.'] },
  { name: 'lint', command: ['oxlint', '--type-aware'] },
  { name: 'types', command: ['tsc', '--noEmit'] },
  { name: 'units', command: ['vitest', 'run'], report: '.cache/results/units.json' },
];

export const stories: Step = {
  name: 'stories',
  command: ['playwright', 'test'],
  report: '.cache/results/stories.json',
};

async function countsIn(report: string) {
  const text = await readFile(report, 'utf8').catch(() => '{}');
  const { numPassedTests = 0, numFailedTests = 0, stats }: Report = JSON.parse(text);
  return {
    passed: numPassedTests + (stats ? stats.expected + stats.flaky : 0),
    failed: numFailedTests + (stats?.unexpected ?? 0),
  };
}

async function take({ name, command: [program, ...args], report }: Step) {
  if (report !== undefined) await rm(report, { force: true });
  const { ok, output, seconds } = await run(program, args);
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
