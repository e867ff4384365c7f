import { readFile, readdir, writeFile } from 'node:fs/promises';
import { plurals } from '@/locales/plurals';
import { run } from './processes';

const folder = 'src/locales';
const usage = `npm run texts -- [language]
Lists the areas of each language, or of one such as "de", for the app, and tells which texts are missing or don't fit
the English ones. Run it after a new file in ${folder}/<language>.`;

interface Area {
  readonly name: string;
  readonly file: string;
}

async function areasIn(language: string): Promise<readonly Area[]> {
  const names = (await readdir(`${folder}/${language}`)).filter(name => name !== 'index.ts').toSorted();
  const areas = await Promise.all(
    names.map(async name => {
      const code = await readFile(`${folder}/${language}/${name}`, 'utf8');
      const file = name.replace('.ts', '');
      return [...code.matchAll(/^export const (\w+)/gm)].map(([, area = '']) => ({ name: area, file }));
    }),
  );
  return areas.flat();
}

/** The areas in the order in which the app looks through them. */
async function orderOfAreas(): Promise<readonly string[]> {
  const code = await readFile(`${folder}/en-us.ts`, 'utf8');
  return [...code.matchAll(/^ {2}\(\) => (\w+),$/gm)].map(([, name = '']) => name);
}

async function writeList(language: string, order: readonly string[]): Promise<void> {
  const areas = await areasIn(language);
  const files = Map.groupBy(areas, ({ file }) => file);
  const imports = [...files]
    .map(([file, found]) => ({ file, names: found.map(({ name }) => name).toSorted() }))
    .toSorted((one, other) => {
      const [several, single] = [one, other].map(({ names }) => names.length > 1);
      if (several !== single) return several ? -1 : 1;
      return (one.names[0] ?? '') < (other.names[0] ?? '') ? -1 : 1;
    })
    .map(({ file, names }) => `import { ${names.join(', ')} } from './${file}';`);
  const listed = order.filter(name => areas.some(area => area.name === name));
  const list = `${folder}/${language}/index.ts`;
  const code = `import type { Areas } from '../languages';
${imports.join('\n')}

/** Written by \`npm run texts\`. */
export const areas: Areas = [
${listed.map(name => `  () => ${name},`).join('\n')}
];
`;
  await writeFile(list, code);
  await run('oxfmt', [list]);
}

async function main() {
  const [only] = process.argv.slice(2);
  if (only === '--help') return console.log(usage);
  const others = Object.keys(plurals).filter(language => language !== 'en');
  const wanted = only === undefined ? others : others.filter(language => language === only);
  if (wanted.length === 0) throw new Error(`There is no language "${only}": ${others.join(', ')}`);
  const order = await orderOfAreas();
  for (const language of wanted) await writeList(language, order);

  // Only now are the lists as they will be in the app.
  const { gapsIn } = await import('@/locales/gaps');
  const { englishAreas } = await import('@/locales/en-us');
  for (const language of wanted) {
    const gaps = gapsIn(language);
    console.log(gaps.size === 0 ? `${language}: all there` : `${language}: ${gaps.size} texts to do`);
    const missing = new Set([...gaps].filter(([, fault]) => fault === 'is missing').map(([key]) => key));
    const areas = englishAreas.map((open, index) => ({ name: order[index], keys: Object.keys(open()) }));
    const isWhollyMissing = ({ keys }: (typeof areas)[number]) => keys.every(key => missing.has(key));
    const wholly = areas.filter(isWhollyMissing);
    if (wholly.length > 0) console.log(`  missing areas: ${wholly.map(({ name }) => name).join(', ')}`);
    for (const { name, keys } of areas.filter(area => !isWhollyMissing(area))) {
      for (const key of keys) if (gaps.has(key)) console.log(`  ${name}: "${key}" ${gaps.get(key)}`);
    }
  }
}

void main();
