import { extname, join, normalize } from 'node:path';
import { Bytes } from './routes';
import { notFound } from '../cloud/refusal';
import { readFile } from 'node:fs/promises';

const types: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** The bundler gives files a name with their hash: another content has another address. */
const hasHash = /[-.][0-9a-f]{32}\.\w+$/;

/** A file of the built app. Any other address is a place inside the app, and the app itself answers there. */
export async function fileOf(folder: string, path: string): Promise<Bytes> {
  const type = types[extname(path)];
  const name = type === undefined ? 'index.html' : normalize(path);
  const content = await readFile(join(folder, name)).catch(() => undefined);
  if (!content) throw notFound();
  return new Bytes(content, type ?? types['.html'], 200, hasHash.test(name));
}
