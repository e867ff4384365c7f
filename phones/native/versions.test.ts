import { expect, it } from 'vitest';
import { globSync, readFileSync } from 'node:fs';

interface Package {
  readonly version: string;
}

/** The version that is installed, if there is such a library. */
function installed(library: string): string | undefined {
  try {
    const { version }: Package = JSON.parse(readFileSync(`node_modules/${library}/package.json`, 'utf8'));
    return version;
  } catch {
    return undefined;
  }
}

/** What the files of the native half say that they are written after: "expo-camera 58.0". */
const notes = globSync('phones/**/*.ts').flatMap(file =>
  [...readFileSync(file, 'utf8').matchAll(/(@?[a-z][\w./-]*) (\d[\d.]*)/g)].flatMap(
    ([, library = '', told = '']) => {
      const version = installed(library);
      return version === undefined ? [] : [{ file, library, told, version }];
    },
  ),
);

it('plays the libraries that are installed: look through each file that is named here, then note the new version', () => {
  const isOld = ({ told, version }: (typeof notes)[number]) =>
    !told.includes('.') || !`${version}.`.startsWith(`${told}.`);
  expect(notes.filter(isOld)).toEqual([]);
  expect(notes.length).toBeGreaterThan(40);
});
