import { expect, it } from 'vitest';
import { readFileSync, readdirSync } from 'node:fs';

const folder = new URL('.', import.meta.url);
const files = readdirSync(folder);

function exportsOf(file: string): readonly string[] {
  const code = readFileSync(new URL(file, folder), 'utf8');
  return [...code.matchAll(/^export (?:async )?(?:const|function|class) (\w+)/gm)]
    .map(([, name = '']) => name)
    .toSorted();
}

// The compiler sees only the browser's version of a capability, so a name that a phone lacks would show there first.
it.each(files.filter(file => /\.native\.tsx?$/.test(file)))(
  '%s offers what its twin for the browser does',
  file => {
    expect(exportsOf(file)).toEqual(exportsOf(file.replace('.native', '')));
  },
);
