import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { notFound } from '../cloud/refusal';
import { Bytes } from './routes';

const types: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** A file of the built app. An address inside the app is no file: there the app itself answers. */
export async function fileOf(folder: string, path: string): Promise<Bytes> {
  const extension = extname(path);
  const name = extension === '' ? 'index.html' : normalize(path);
  const content = await readFile(join(folder, name)).catch(() => undefined);
  if (!content) throw notFound();
  return new Bytes(content, types[extension === '' ? '.html' : extension]);
}
