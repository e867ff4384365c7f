import { downloadFile, exists, mkdir, pathify, readStart } from '@/lib/rn-fs';
import { readMmkv, writeMmkv } from '@/db/core';
import { print } from '@/util/log';

const folder = 'manuals';

const isPdf = async (path: string): Promise<boolean> =>
  (await exists(path)) && (await readStart(path, 1_024)).includes('%PDF-');

/** What the server calls the document as it is now. Nothing where it doesn't tell, or can't be asked. */
async function editionOf(uri: string): Promise<string | undefined> {
  try {
    const { ok, headers } = await fetch(uri, { method: 'HEAD' });
    return ok ? (headers.get('etag') ?? headers.get('last-modified') ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

/** Loads the document into that file, which counts from then on. */
async function load(uri: string, name: string, path: string, edition = ''): Promise<string> {
  await mkdir(folder);
  await downloadFile(uri, path);
  // A network that wants a login first answers with its own page.
  if (!(await isPdf(path))) throw new Error('What was loaded is no PDF');
  writeMmkv('help_cache', ['manuals', name], path);
  writeMmkv('help_cache', ['editions', name], edition);
  return path;
}

/**
 * The manuals of which a newer edition is being looked for: two searches at once would write into the file that is
 * about to be opened.
 */
const underWay = new Set<string>();

async function loadNewest(uri: string, name: string, path: string): Promise<void> {
  const edition = await editionOf(uri);
  const isKnown = edition !== undefined && edition === readMmkv('help_cache', ['editions', name], 'string');
  if (!isKnown) await load(uri, name, path, edition);
}

async function pathOf(uri: string): Promise<string> {
  const name = uri.replace(/[^\w.]+/g, '-').slice(-120);
  const [one, other] = [`${folder}/${name}`, `${folder}/new-${name}`];
  const kept = readMmkv('help_cache', ['manuals', name], 'string') ?? one;
  if (!(await isPdf(kept))) return load(uri, name, one, await editionOf(uri));
  if (!underWay.has(name)) {
    underWay.add(name);
    loadNewest(uri, name, kept === one ? other : one)
      .catch(failure => print('The manual stays as it is:', failure))
      .finally(() => underWay.delete(name));
  }
  return kept;
}

/**
 * The document's file on the phone. One that is there opens at once; if there is a newer one it is loaded beside it,
 * and opens the next time.
 */
export const fileOfManual = async (uri: string): Promise<string> => `file://${pathify(await pathOf(uri))}`;
