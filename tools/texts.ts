import { readFile, readdir, writeFile } from 'node:fs/promises';
import { existsSync } from 'node:fs';
import { plurals } from '@/locales/plurals';
import { resolve } from 'node:path';
import { run } from './processes';

const folder = 'src/locales';
const usage = `npm run texts -- [language]
Puts the texts of each language, or of one such as "de", in the order of the English ones, drops those that English no
longer has, and tells which are missing or don't fit. Run it after a new file in ${folder}/<language>.`;

/** What the build needs whole stands as it is. */
const fixed = ['countries', 'documents', 'index', 'phone', 'push'];

const namesIn = async (language: string) =>
  (await readdir(`${folder}/${language}`)).map(name => name.replace('.ts', '')).toSorted();

/** The areas of English in the order in which the app looks through them, and the file of each. */
async function readAreas(): Promise<readonly { readonly name: string; readonly file: string }[]> {
  const code = await readFile(`${folder}/en-us.ts`, 'utf8');
  const files = new Map(
    [...code.matchAll(/^import \{ (.+) \} from '\.\/en\/(.+)';$/gm)].flatMap(([, names = '', file = '']) =>
      names.split(', ').map(name => [name, file] as const),
    ),
  );
  return [...code.matchAll(/^ {2}\(\) => (\w+),$/gm)].map(([, name = '']) => ({
    name,
    file: files.get(name) ?? '',
  }));
}

const quoted = (text: string) =>
  `'${text
    .replace(/[\\']/g, '\\$&')
    .replaceAll('\n', '\\n')
    .replace(
      /[\u00A0\u00AD\u200E\u200F\u202F]/g,
      sign => `\\u${sign.charCodeAt(0).toString(16).toUpperCase().padStart(4, '0')}`,
    )}'`;

/** The names of the countries, which phones can't tell the app. */
async function writeCountries(language: string): Promise<void> {
  const { countries } = await import('@/models/country-codes');
  const names = new Intl.DisplayNames(language.replace('iw', 'he'), { type: 'region' });
  const lines = countries.map(({ 'alpha-2': code }) => `  ${code}: ${quoted(names.of(code) ?? code)},`);
  const code = `/** Written by \`npm run texts\`. */\nexport const countries: Readonly<Record<string, string>> = {\n${lines.join('\n')}\n};\n`;
  await writeFile(`${folder}/${language}/countries.ts`, code);
}

type Areas = Awaited<ReturnType<typeof readAreas>>;

async function writeList(language: string, areas: Areas): Promise<void> {
  const there = areas.filter(({ file }) => existsSync(`${folder}/${language}/${file}.ts`));
  const files = Map.groupBy(there, ({ file }) => file);
  const imports = [...files].map(([file, found]) => {
    const names = found.map(({ name }) => name).toSorted();
    return { names, line: `import { ${names.join(', ')} } from './${file}';` };
  });
  const lines = [...imports, { names: ['Areas'], line: "import type { Areas } from '../languages';" }]
    .toSorted(({ names: [one = '', ...more] }, { names: [other = '', ...others] }) =>
      more.length === others.length ? (one < other ? -1 : 1) : others.length - more.length,
    )
    .map(({ line }) => line);
  const code = `${lines.join('\n')}

/** Written by \`npm run texts\`. */
export const areas: Areas = [
${there.map(({ name }) => `  () => ${name},`).join('\n')}
];
`;
  await writeFile(`${folder}/${language}/index.ts`, code);
}

/** The English file with the texts of the language in place of its own; without those that aren't there yet. */
function translated(
  language: string,
  file: string,
  english: string,
  texts: Readonly<Record<string, string>>,
) {
  const lines = english.split('\n').flatMap(line => {
    const [, area] = /^export const (\w+) = \{$/.exec(line) ?? [];
    if (area !== undefined) return `export const ${area}: TextsOf<'${language}', typeof english.${area}> = {`;
    if (line.startsWith('}')) return '};';
    if (line === '') return line;
    const [, key] = /^ {2}'?([^':]+)'?:/.exec(line) ?? /^ {2}'(.+?)':/.exec(line) ?? [];
    const text = key === undefined ? undefined : texts[key];
    return text === undefined ? [] : `  '${key}': ${quoted(text)},`;
  });
  return `import type * as english from '../en/${file}';
import type { TextsOf } from '../languages';

${lines.join('\n').trimStart()}`;
}

/** All texts of the language, in whichever of its files they stand. */
async function textsIn(language: string): Promise<Readonly<Record<string, string>>> {
  const files = (await namesIn(language)).filter(name => !fixed.includes(name));
  const areas = await Promise.all(
    files.map(async file => Object.values(await import(resolve(folder, language, `${file}.ts`)))),
  );
  return Object.assign({}, ...areas.flat());
}

async function main() {
  const [only] = process.argv.slice(2);
  if (only === '--help') return console.log(usage);
  const others = Object.keys(plurals).filter(language => language !== 'en');
  const wanted = only === undefined ? others : others.filter(language => language === only);
  if (wanted.length === 0) throw new Error(`There is no language "${only}": ${others.join(', ')}`);
  const areas = await readAreas();
  for (const language of wanted) await writeList(language, areas);

  // Only now are the lists as they will be in the app.
  const { gapsIn } = await import('@/locales/gaps');
  const { englishAreas } = await import('@/locales/en-us');
  for (const language of wanted) {
    await writeCountries(language);
    const texts = await textsIn(language);
    for (const file of (await namesIn(language)).filter(name => !fixed.includes(name))) {
      const english = await readFile(`${folder}/en/${file}.ts`, 'utf8');
      await writeFile(`${folder}/${language}/${file}.ts`, translated(language, file, english, texts));
    }

    const gaps = gapsIn(language);
    console.log(`${language}: ${gaps.size === 0 ? 'all there' : `${gaps.size} texts to do`}`);
    const byArea = englishAreas.map((open, index) => ({
      name: areas[index]?.name,
      keys: Object.keys(open()),
    }));
    const isMissing = ({ keys }: (typeof byArea)[number]) =>
      keys.every(key => gaps.get(key) === 'is missing');
    const missing = byArea.filter(isMissing).map(({ name }) => name);
    if (missing.length > 0) console.log(`  missing areas: ${missing.join(', ')}`);
    for (const area of byArea.filter(one => !isMissing(one))) {
      for (const key of area.keys.filter(one => gaps.has(one))) {
        console.log(`  ${area.name}: "${key}" ${gaps.get(key)}`);
      }
    }
  }
  await run('oxfmt', [folder]);
}

void main();
