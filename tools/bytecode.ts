import { join } from 'node:path';
import { run } from './processes';

const systems: Readonly<Record<string, string>> = {
  darwin: 'osx-bin',
  linux: 'linux64-bin',
  win32: 'win64-bin',
};
const compiler = join('node_modules/hermes-compiler/hermesc', systems[process.platform] ?? '', 'hermesc');

/** Compiles a script for the phones' own engine, as the native projects do it. Gives the file. */
export async function compileScript(script: string, ...more: readonly string[]): Promise<string> {
  const compiled = script.replace(/js$/, 'hbc');
  const { ok, output } = await run(compiler, ['-emit-binary', '-O', '-w', ...more, '-out', compiled, script]);
  if (!ok) throw new Error(`The phones' engine does not take it:\n${output}`);
  return compiled;
}
