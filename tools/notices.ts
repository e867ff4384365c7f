import { readFile, readdir } from 'node:fs/promises';

interface Lock {
  readonly packages: Readonly<
    Record<string, { readonly version?: string; readonly license?: string; readonly dev?: boolean }>
  >;
}

/** What the package itself says of its licence, or else the licence's name. */
async function licenceOf(folder: string, name = 'unknown'): Promise<string> {
  const files = (await readdir(folder).catch(() => [])).filter(file =>
    /^(?:licen[cs]e|copying|notice)/i.test(file),
  );
  const texts = await Promise.all(files.toSorted().map(file => readFile(`${folder}/${file}`, 'utf8')));
  return texts.length === 0 ? `Licence: ${name}` : texts.map(text => text.trim()).join('\n\n');
}

/** The notices that the licences of all libraries ask for, each text once below the packages that it is for. */
export async function notices(): Promise<string> {
  const { packages }: Lock = JSON.parse(await readFile('package-lock.json', 'utf8'));
  const users = new Map<string, string[]>();
  for (const [folder, { version = '', license, dev = false }] of Object.entries(packages)) {
    if (folder === '' || dev) continue;
    const text = await licenceOf(folder, license);
    const user = `${folder.replace(/^.*node_modules\//, '')} ${version}`;
    users.set(text, [...(users.get(text) ?? []), user]);
  }
  const line = '-'.repeat(80);
  return [...users].map(([text, names]) => `${names.join('\n')}\n\n${text}\n`).join(`\n${line}\n\n`);
}
