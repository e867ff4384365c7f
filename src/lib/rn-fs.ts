import * as files from '@/platform/files';
import { print } from '@/util/log';

/** The whole path of a file: one that doesn't start with a slash lies in the app's own folder, never above it. */
export function pathify(path: string): string {
  if (path.startsWith('/')) return path;
  if (path.split('/').includes('..')) throw new Error(`The path ${path} leaves the app's folder`);
  return `${files.documentsDirectory}/${path}`.replace(/\/{2,}/g, '/').replace(/\/$/, '');
}

export const readDir = async (path = '') => files.readDirectory(pathify(path));
export const exists = async (path: string) => files.pathExists(pathify(path));
export const mkdir = async (path: string) => files.makeDirectory(pathify(path));
export const readFile = async (path: string) => files.readBase64(pathify(path));
export const readStart = async (path: string, count: number) => files.readStart(pathify(path), count);

/** Deletes a file; one that isn't there counts as deleted. */
export async function unlink(path: string): Promise<void> {
  if (await exists(path)) await files.deletePath(pathify(path));
}

/** Loads what lies at the address into the file; returns its size in bytes. */
export async function downloadFile(url: string, path: string): Promise<number> {
  const target = pathify(path);
  try {
    const size = await files.downloadTo(url, target);
    print('Downloaded', url, 'to', target, size);
    return size;
  } catch (reason) {
    print('FAILED to download', url, 'to', target, reason);
    throw reason;
  }
}
