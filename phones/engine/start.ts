import { type Platform, scriptIn } from '../../tools/phone-build';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import type { Pocket } from '../pocket';
import assert from 'node:assert/strict';
import { compileScript } from '../../tools/bytecode';
import { lacking } from './lacking';
import { run } from '../../tools/processes';
import { scriptOf } from '../../tools/script';
import vm from 'node:vm';

export interface EngineStart {
  /** A folder with the app for both phones. */
  readonly folder: string;
  readonly pocket: Pocket;
  /** The start is over when this is drawn, whether people see it yet or not. */
  readonly text: string;
}

/** The value as JavaScript, with maps and sets, whatever world these are of. */
function sourceOf(value: unknown): string {
  const kind = Object.prototype.toString.call(value).slice(8, -1);
  if (kind === 'Map' || kind === 'Set') return `new ${kind}(${sourceOf([...(value as Iterable<unknown>)])})`;
  if (Array.isArray(value)) return `[${value.map(sourceOf).join()}]`;
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? 'undefined';
  const fields = Object.entries(value).map(([name, field]) => `${JSON.stringify(name)}:${sourceOf(field)}`);
  return `{${fields.join()}}`;
}

const platform: Platform = 'android';
const measured = 'began';

/** All that the engine has to run for one start, in a single file of its own code. */
async function compose({ folder, pocket, text }: EngineStart, index: number): Promise<string> {
  const parts = [
    `globalThis.kept = ${sourceOf(pocket)};`,
    scriptOf('phones/engine/host.ts', 'engine'),
    'globalThis.host = engine.host;',
    scriptOf('phones/native/index.ts', 'native'),
    `globalThis.${measured} = Date.now();`,
    await readFile(await scriptIn(folder, platform), 'utf8'),
    `;native.open();
    let last, left = 1000;
    engine.run(() => {
      left -= 1;
      const drawing = native.drawing();
      if (drawing === last) return left > 0;
      last = drawing;
      if (!native.isDrawn(${JSON.stringify(text)})) return true;
      print(Date.now() - ${measured});
      return false;
    });`,
  ];
  await mkdir('.cache/engine', { recursive: true });
  const script = `.cache/engine/${process.pid}-${index}.js`;
  await writeFile(script, parts.join('\n'));
  // Metro has rewritten the app's own loops; the engine takes ours as they are only when it is told to.
  return compileScript(script, '-Xes6-block-scoping');
}

/** The names of all that Node has, by their holder, as a new world of it tells; without what is of Node alone. */
const builtIns = `(() => {
  const own = ['arguments', 'caller', 'stackTraceLimit'];
  const found = { globalThis: Object.getOwnPropertyNames(globalThis) };
  const add = (path, holder) => { found[path] = Object.getOwnPropertyNames(holder).filter(name => !own.includes(name)); };
  for (const name of found.globalThis) {
    const value = globalThis[name];
    if (value === globalThis || (typeof value !== 'function' && typeof value !== 'object')) continue;
    add(name, value);
    if (value.prototype) add(name + '.prototype', value.prototype);
  }
  return found;
})()`;

/** React Native brings it. */
const brought = ['console'];

/** Holds what the phones lack against the engine itself. */
export async function checkLacking(engine: string): Promise<void> {
  const names = vm.runInContext(builtIns, vm.createContext()) as Readonly<Record<string, readonly string[]>>;
  const known = Object.entries(names).filter(([path]) => !brought.includes(path));
  const script = `.cache/engine/lacking.js`;
  await mkdir('.cache/engine', { recursive: true });
  await writeFile(
    script,
    `const find = path => path === 'globalThis' ? globalThis : path.split('.').reduce((holder, name) => holder?.[name], globalThis);
    const lacks = ([path, names]) => [path, find(path) ? names.filter(name => !(name in find(path))) : []];
    print(JSON.stringify(Object.fromEntries(${JSON.stringify(known)}.map(lacks).filter(([, names]) => names.length > 0))));`,
  );
  const { output } = await run(engine, ['-w', script]);
  assert.deepEqual(
    JSON.parse(output),
    lacking,
    'The phones lack something else than phones/engine/lacking.ts says',
  );
}

const turns = 31;

/**
 * The quickest of many starts in the phones' own engine, in milliseconds: all others were held up by something else. They
 * take turns, so that a busy moment of this machine hits them all.
 */
export async function measureStarts(
  engine: string,
  starts: readonly EngineStart[],
): Promise<readonly number[]> {
  const programs: string[] = [];
  for (const start of starts) programs.push(await compose(start, programs.length));
  const quickest = programs.map(() => Infinity);
  for (let turn = 0; turn < turns; turn += 1) {
    for (const [index, program] of programs.entries()) {
      const { output } = await run(engine, ['-w', program]);
      if (!/^\d+\s*$/.test(output))
        throw new Error(`The engine does not get there:\n${output.slice(0, 2_000)}`);
      quickest[index] = Math.min(quickest[index] ?? Infinity, Number(output));
    }
  }
  return quickest;
}
