import { readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { run } from './processes';
import { stripVTControlCharacters } from 'node:util';
import { tmpdir } from 'node:os';

/** One of the things that must hold. */
interface Step {
  readonly name: string;
  readonly command: readonly [string, ...string[]];
  readonly env?: Readonly<Record<string, string>>;
  /** Where a test runner leaves its report; one of this run alone, since another may go on beside it. */
  readonly report?: string;
  readonly words?: Words;
}

/** How a test runner puts what people want to know of it. */
interface Words {
  /** One more test is done, or a file with so many of them. */
  readonly done: RegExp;
  /** How many there are, where it says so at the start. */
  readonly all?: RegExp;
  /** From here on it tells what failed. */
  readonly failures: RegExp;
  readonly failed: RegExp;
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
    words: {
      done: /^ [✓❯] .+ \((\d+) tests?\b/gm,
      failures: /^⎯+ Failed /m,
      failed: /^ FAIL +(.+)$/gm,
    },
  },
];

export const inBrowser: Step = {
  name: 'stories',
  command: ['playwright', 'test', '--reporter=list,json'],
  env: { PLAYWRIGHT_JSON_OUTPUT_FILE: stories },
  report: stories,
  words: {
    done: /^ +[✓✘] +\d+ /gm,
    all: /^Running (\d+) tests/m,
    failures: /^ +1\) /m,
    failed: /^ +\d+\) (.+?) ─*$/gm,
  },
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

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** How many tests of each step are done by now, and how many there are. */
const progress = new Map<string, { readonly done: number; readonly all: string | undefined }>();

async function take({ name, command: [program, ...args], env, report, words }: Step) {
  const hear = (said: string) => {
    if (words === undefined) return;
    const text = stripVTControlCharacters(said);
    const { done, all } = progress.get(name) ?? { done: 0 };
    const more = [...text.matchAll(words.done)].map(([, count = 1]) => Number(count));
    progress.set(name, { done: done + sum(more), all: all ?? words.all?.exec(text)?.[1] });
  };
  const { ok, output, seconds } = await run(program, args, env, hear);
  progress.delete(name);
  const { passed, failed } = report === undefined ? { passed: 0, failed: 0 } : await countsIn(report);
  console.log(`${ok ? '✓' : '✗'} ${name.padEnd(8)} ${seconds.toFixed(1).padStart(5)} s`);
  const text = stripVTControlCharacters(output);
  // What held only at the second try may be a fault that comes seldom.
  const [unsteady] = /^ +\d+ flaky\n(?: {4}.+\n?)+/m.exec(text) ?? [];
  if (unsteady !== undefined) console.log(unsteady.trimEnd());
  if (ok) return { passed, failed, names: [] };
  const start = words === undefined ? -1 : text.search(words.failures);
  console.log(text.slice(Math.max(start, 0)));
  const names = words === undefined ? [] : [...text.matchAll(words.failed)].map(([, one]) => one);
  // Whatever fails without a failed test to show for it counts as one.
  return { passed, failed: Math.max(1, failed), names: names.length > 0 ? names : [name] };
}

const quietMs = 30_000;

/**
 * Takes one round after the other, the steps of each at once, and ends with the names of what failed, and the count.
 */
export async function takeAll(...rounds: readonly (readonly Step[])[]): Promise<void> {
  const timer = setInterval(() => {
    const parts = [...progress].map(
      ([name, { done, all }]) => `${done}${all === undefined ? '' : ` of ${all}`} ${name}`,
    );
    if (parts.length > 0) console.log(`… ${parts.join(' and ')} are done`);
  }, quietMs);
  const counts: Awaited<ReturnType<typeof take>>[] = [];
  for (const steps of rounds) counts.push(...(await Promise.all(steps.map(take))));
  clearInterval(timer);
  const failed = sum(counts.map(count => count.failed));
  for (const name of new Set(counts.flatMap(({ names }) => names))) console.log(`✗ ${name}`);
  console.log(`${sum(counts.map(count => count.passed))} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}
