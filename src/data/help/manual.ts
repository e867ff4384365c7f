import { downloadFile, exists, mkdir, pathify, readStart } from '@/lib/rn-fs';
import { readMmkv, writeMmkv } from '@/db/core';
import { print } from '@/util/log';

const folder = 'manuals';

const isPdf = async (path: string): Promise<boolean> =>
  (await exists(path)) && (await readStart(path, 1_024)).includes('%PDF-');

/** Loads the document into that file, which counts from then on. */
async function load(uri: string, name: string, path: string): Promise<string> {
  await mkdir(folder);
  await downloadFile(uri, path);
  // A network that wants a login first answers with its own page.
  if (!(await isPdf(path))) throw new Error('What was loaded is no PDF');
  writeMmkv('help_cache', ['manuals', name], path);
  return path;
}

async function pathOf(uri: string): Promise<string> {
  const name = uri.replace(/[^\w.]+/g, '-').slice(-120);
  const [one, other] = [`${folder}/${name}`, `${folder}/new-${name}`];
  const kept = readMmkv('help_cache', ['manuals', name], 'string') ?? one;
  const isKept = await isPdf(kept);
  const newest = load(uri, name, kept === one ? other : one);
  if (!isKept) return newest;
  newest.catch(failure => print('The manual stays as it is:', failure));
  return kept;
}

/**
 * The document's file on the phone. One that is there opens at once; the newest is loaded beside it, and opens the next
 * time.
 */
export const fileOfManual = async (uri: string): Promise<string> => `file://${pathify(await pathOf(uri))}`;
