/*
 * Rewrites the text files of the languages after the English ones, which serve as the template for
 * order, keys and areas. A language that is asked for and has no folder is first made known to the
 * app. Then the wanted languages are tidied, and after that their country names are written and
 * their gaps reported. English is read both as code, for its order, and as modules, for its
 * values. Formatting comes last, over the whole folder.
 */
import { giveUp, run } from './processes';
import { mkdir, readFile, readdir, rm, writeFile } from 'node:fs/promises';
import { existsSync } from 'node:fs';
import { plurals } from '@/locales/plurals';
import { resolve } from 'node:path';

const folder = 'src/locales';
const usage = `npm run texts -- [language]
Puts the texts of each language, or of one such as "de", in the order of the English ones, drops those that English no
longer has, and tells which are missing or don't fit. Those stand in English behind "//" where they belong. A language
that isn't there yet, such as "nl", gets its files. Run it after a new area of texts, too.`;

/** What is written by other means than text by text. */
const fixed = ['countries', 'documents', 'index', 'regions'];

const namesIn = async (language: string) =>
  (await readdir(`${folder}/${language}`)).map(name => name.replace('.ts', '')).toSorted();

/** The areas of English in the order in which the app looks through them, and the file of each. */
async function readAreas(): Promise<readonly { readonly name: string; readonly file: string }[]> {
  // The code is read as text, since the order and the file of an area can't be had from the
  // imported values. An import of "home, garden" from './en/start' maps both names to "start".
  const code = await readFile(`${folder}/en-us.ts`, 'utf8');
  const files = new Map(
    [...code.matchAll(/^import \{ (.+) \} from '\.\/en\/(.+)';$/gm)].flatMap(([, names = '', file = '']) =>
      names.split(', ').map(name => [name, file] as const),
    ),
  );
  // The list decides the order, not the imports. Both patterns lean on the layout: an import on
  // one line, and two spaces before "() =>".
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
  // "iw" is the older code for Hebrew, and Intl is asked by today's "he".
  const names = new Intl.DisplayNames(language.replace('iw', 'he'), { type: 'region' });
  const lines = countries.map(({ 'alpha-2': code }) => `  ${code}: ${quoted(names.of(code) ?? code)},`);
  const code = `/** Written by \`npm run texts\`. */\nexport const countries: Readonly<Record<string, string>> = {\n${lines.join('\n')}\n};\n`;
  await writeFile(`${folder}/${language}/countries.ts`, code);
}

type Areas = Awaited<ReturnType<typeof readAreas>>;

/** The way of counting that puts the same numbers together as people of the language do. */
function pluralOf(language: string): string {
  const rules = new Intl.PluralRules(language.replace('iw', 'he'));
  const counts = Array.from({ length: 200 }, (_, count) => count);
  // Puts in place of each count the first one that has the same form. English gives 0,1,0,0 and so
  // on, French 0,0,2,2. So two rules are equal when they group alike, whatever they call their
  // forms.
  const groups = (groupOf: (count: number) => unknown) =>
    counts.map(count => counts.findIndex(other => groupOf(other) === groupOf(count))).join();
  const wanted = groups(count => rules.select(count));
  // The first rule that groups 0 to 199 in the same way is taken; fractions aren't compared.
  const found = Object.entries(plurals).find(([, { formFor }]) => groups(formFor) === wanted);
  if (found === undefined)
    throw new Error(`${folder}/plurals.ts lacks the way in which "${language}" counts`);
  return found[0];
}

/** The one door to the language: all that the app takes of it. */
async function writeDoor(language: string, areas: Areas): Promise<void> {
  // An import of a file that isn't there would break the language, and a new one has no documents
  // yet.
  const more = ['countries', 'documents', 'regions'].filter(name =>
    existsSync(`${folder}/${language}/${name}.ts`),
  );
  // Areas that share a file share one import, with the names sorted: "home" and "garden" of
  // "start" become { garden, home }.
  const files = [...Map.groupBy(areas, ({ file }) => file)].map(([file, found]) => {
    const names = found.map(({ name }) => name).toSorted();
    return { names, line: `import { ${names.join(', ')} } from './${file}';` };
  });
  // Imports with more names come first, and those with equally many go by their first name.
  // Capitals sort before small letters, so "Language" stands ahead of "countries".
  const lines = [
    ...files,
    ...more.map(name => ({ names: [name], line: `import { ${name} } from './${name}';` })),
    { names: ['Language'], line: "import type { Language } from '../languages';" },
    { names: ['plurals'], line: "import { plurals } from '../plurals';" },
  ]
    .toSorted(({ names: [one = '', ...rest] }, { names: [other = '', ...others] }) =>
      rest.length === others.length ? (one < other ? -1 : 1) : others.length - rest.length,
    )
    .map(({ line }) => line);
  const code = `${lines.join('\n')}

/** Written by \`npm run texts\`. */
export const ${language}: Language = {
  plural: () => plurals.${pluralOf(language)},
${more.map(name => `  ${name}: () => ${name},\n`).join('')}  areas: [
${areas.map(({ name }) => `    () => ${name},`).join('\n')}
  ],
};
`;
  await writeFile(`${folder}/${language}/index.ts`, code);
}

/** Puts the line before the first one of its kind that comes after it in the alphabet, or behind the last. */
function insert(code: string, line: string, kind: RegExp): string {
  // Expects the lines of that kind to be in order already. Between "de" and "fr", "es" goes before
  // "fr", the first greater name; "nl" finds none and goes behind "fr". Lines of another kind have
  // no name and are passed over. The pattern must not carry the g flag, or exec would remember its
  // position from line to line.
  const lines = code.split('\n');
  const nameOf = (one: string) => kind.exec(one)?.[1];
  const after = lines.findIndex(one => (nameOf(one) ?? '') > (nameOf(line) ?? ''));
  const at = after < 0 ? lines.findLastIndex(one => nameOf(one) !== undefined) + 1 : after;
  return lines.toSpliced(at, 0, line).join('\n');
}

/** Makes a language known to the app. */
async function begin(language: string): Promise<void> {
  // Without this fallback an unknown code would come back as its own name and pass for a language.
  const names = new Intl.DisplayNames('en', { type: 'language', fallback: 'none' });
  const name = /^[a-z]{2}$/.test(language) ? names.of(language) : undefined;
  if (name === undefined) {
    throw new Error(`"${language}" is no language: it takes a code of two letters, such as "nl"`);
  }
  // Called for its error alone: a language whose way of counting is lacking stops here, before a
  // folder or an entry is made.
  pluralOf(language);
  await mkdir(`${folder}/${language}`);
  const list = `${folder}/every-language.ts`;
  const code = await readFile(list, 'utf8');
  const imported = `import { ${language} } from './${language}';`;
  const listed = insert(code, imported, /^import (?:type )?\{ (\w+) \}/);
  // The second insert works on the result of the first, so the import and the entry are written
  // together.
  await writeFile(list, insert(listed, `  ${language}: () => ${language},`, /^ {2}(\w+): \(\) => \1,$/));
  console.log(`${name} gets its files in ${folder}/${language}`);
}

type Texts = Readonly<Record<string, string>>;

/** The English file with the texts of the language in place of its own; those that aren't there yet, behind "//". */
async function translated(language: string, file: string, texts: Texts): Promise<string> {
  const code = await readFile(`${folder}/en/${file}.ts`, 'utf8');
  // The path is made absolute because an import doesn't start from the working directory, as
  // readFile does. The areas of the file are merged into one lookup by key.
  const english: Texts = Object.assign(
    {},
    ...Object.values(await import(resolve(folder, 'en', `${file}.ts`))),
  );
  const lines = code.split('\n').flatMap(line => {
    const [, area] = /^export const (\w+) = \{$/.exec(line) ?? [];
    if (area !== undefined) return `export const ${area}: TextsOf<'${language}', typeof english.${area}> = {`;
    if (line.startsWith('}')) return '};';
    if (line === '') return line;
    const [, key = ''] = /^ {2}'?([^':]+)'?:/.exec(line) ?? /^ {2}'(.+?)':/.exec(line) ?? [];
    // Lines without a key of English fall away, such as comments and the further lines of a long
    // text. Nothing of the text is lost, as its value comes from the import.
    if (english[key] === undefined) return [];
    // A missing "save" becomes // 'save': 'Save', which is no part of the object, so it still
    // counts as missing at the next run.
    const [mark, text] = texts[key] === undefined ? ['// ', english[key]] : ['', texts[key]];
    return `  ${mark}'${key}': ${quoted(text)},`;
  });
  return `import type * as english from '../en/${file}';
import type { TextsOf } from '../languages';

${lines.join('\n').trimStart()}`;
}

/** All texts of the language, in whichever of its files they stand. */
async function textsIn(language: string): Promise<Texts> {
  const files = (await namesIn(language)).filter(name => !fixed.includes(name));
  const areas = await Promise.all(
    files.map(async file => Object.values(await import(resolve(folder, language, `${file}.ts`)))),
  );
  // The areas become one object, so a text is found by its key wherever it stood. If a key comes
  // twice, the later one wins.
  return Object.assign({}, ...areas.flat());
}

/** Puts all files of the language in order. Texts that moved to another file in English do so, too. */
async function tidy(language: string, areas: Areas): Promise<void> {
  // All texts must be in memory before the first file is written or removed, or those that move
  // between files would be lost.
  const texts = await textsIn(language);
  const files = [...new Set(areas.map(({ file }) => file))];
  const old = (await namesIn(language)).filter(name => ![...fixed, ...files].includes(name));
  for (const file of files) {
    await writeFile(`${folder}/${language}/${file}.ts`, await translated(language, file, texts));
  }
  for (const file of old) await rm(`${folder}/${language}/${file}.ts`);
  const countries = `${folder}/${language}/countries.ts`;
  // A placeholder, so that the door written next already imports the countries; writeCountries
  // fills it later.
  if (!existsSync(countries)) await writeFile(countries, 'export const countries = {};\n');
  await writeDoor(language, areas);
}

/** Tells what is left to do, file by file. */
async function report(language: string, areas: Areas): Promise<void> {
  // Imported here rather than at the top, so that these modules load after main has tidied the
  // languages.
  const { gapsIn } = await import('@/locales/gaps');
  const { englishAreas } = await import('@/locales/en-us');
  const { isOffered } = await import('@/locales/common');
  const gaps = gapsIn(language);
  const hasDocuments = existsSync(`${folder}/${language}/documents.ts`);
  console.log(`${language}: ${gaps.size === 0 ? 'all there' : `${gaps.size} texts to do`}`);
  if (!hasDocuments) console.log('  documents.ts is missing: what people agree on, as in de/documents.ts');
  if (gaps.size === 0 && hasDocuments && !isOffered(language)) {
    console.log(`  people get it once it is one of those "offered" in ${folder}/languages.ts`);
  }
  // Areas are matched with their files by position, so readAreas must give the same order as
  // englishAreas.
  const todo = englishAreas.flatMap((open, index) =>
    Object.keys(open()).flatMap(key => {
      const fault = gaps.get(key);
      return fault === undefined ? [] : { file: `${areas[index]?.file}.ts`, key, fault };
    }),
  );
  for (const [file, found] of Map.groupBy(todo, one => one.file)) {
    // Missing texts are just counted, other faults named: of five found with two others, it prints
    // "3 missing" and two lines.
    const faults = found.filter(({ fault }) => fault !== 'is missing');
    if (found.length > faults.length) console.log(`  ${file}: ${found.length - faults.length} missing`);
    for (const { key, fault } of faults) console.log(`  ${file}: "${key}" ${fault}`);
  }
}

async function main() {
  const [only] = process.argv.slice(2);
  if (only === '--help') return console.log(usage);
  if (only !== undefined && !existsSync(`${folder}/${only}`)) await begin(only);
  const entries = await readdir(folder, { withFileTypes: true });
  const others = entries.filter(entry => entry.isDirectory() && entry.name !== 'en').map(({ name }) => name);
  // Without an argument each language equals itself, so all of them stay.
  const wanted = others.filter(language => language === (only ?? language));
  const areas = await readAreas();
  for (const language of wanted) await tidy(language, areas);
  // Only now are the languages as they will be in the app.
  for (const language of wanted) {
    await writeCountries(language);
    await report(language, areas);
  }
  await run('oxfmt', [folder]);
}

void main().catch(giveUp);
