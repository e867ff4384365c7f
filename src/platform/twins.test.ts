/*
 * Writes a TypeScript file that holds each phone module against its browser twin with `satisfies`,
 * and lets `tsc` judge it.
 */
import { expect, it } from 'vitest';
import { mkdirSync, writeFileSync } from 'node:fs';
import { execFile } from 'node:child_process';
import { glob } from 'node:fs/promises';
import { promisify } from 'node:util';
import { resolve } from 'node:path';

const folder = '.cache/twins';

// The app is compiled against the browser's version of a file, so a phone's would be wrong without a word.
it('every file for phones fits where its twin for the browser does', async () => {
  const files = await Array.fromAsync(glob('src/**/*.{native,ios,android}.{ts,tsx}'));
  // Without this, a pattern that matches nothing would pass.
  expect(files.length).toBeGreaterThan(20);
  const lines = files.map((file, index) => {
    const phone = resolve(file).replace(/\.tsx?$/, '');
    // From "position.native.ts" the first step leaves "position.native", this one "position".
    const twin = phone.replace(/\.\w+$/, '');
    return `import * as phone${index} from '${phone}';\nimport * as twin${index} from '${twin}';\nphone${index} satisfies typeof twin${index};`;
  });
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/all.ts`, lines.join('\n'));
  writeFileSync(`${folder}/tsconfig.json`, '{ "extends": "../../tsconfig.json", "include": ["all.ts"] }');
  // `execFile` rejects when `tsc` finds errors; their text is taken from stdout, so that the
  // failing test shows them.
  const found = await promisify(execFile)('tsc', ['--noEmit', '--project', folder]).then(
    () => '',
    (failure: { readonly stdout: string }) => failure.stdout,
  );
  expect(found).toBe('');
});
