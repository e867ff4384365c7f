/*
 * Keeps a phone's files in the map `pocket.files`, by address without a closing slash. A string is
 * the content of a file, and null marks a folder. The classes hold only an address and look it up
 * anew on each call, so several objects can stand for the same file. Missing or occupied places
 * throw `failure`, checked before the map is changed.
 */
import { SharedObject, expoModule } from './modules-core';
import { host, isAndroid, pocket } from '../given';

/*
 * expo-file-system 59.0, FileSystemModule.kt and .swift: files and folders by their address. A character of a content is
 * a byte of the file.
 */

const home = isAndroid ? '/data/user/0/app.tavlo.garden' : '/var/mobile/Containers/Data/Application/0';
export const documents = `file://${home}/${isAndroid ? 'files' : 'Documents'}`;
export const caches = `file://${home}/${isAndroid ? 'cache' : 'Library/Caches'}`;

const { files } = pocket;

const plain = (uri: string) => uri.replace(/\/$/, '');
const folderOf = (uri: string) => plain(uri).replace(/\/[^/]*$/, '');
/**
 * These two folders are there from the start and have no entry in the map, so they also outlast
 * their own deletion.
 */
const isBase = (uri: string) => [documents, caches].includes(plain(uri));
const isThere = (uri: string) => isBase(uri) || files.has(plain(uri));
/**
 * A missing address gives undefined, not null, and so doesn't count as a folder.
 */
const isFolder = (uri: string) => isBase(uri) || files.get(plain(uri)) === null;
/**
 * The slash behind the address keeps `/ab/c` from counting as inside `/a`. The result is a copy,
 * so entries can be deleted while going through it.
 */
const within = (uri: string) => [...files.keys()].filter(file => file.startsWith(`${plain(uri)}/`));

const failure = (what: string, uri: string) =>
  Object.assign(new Error(`Unable to ${what}: '${uri}'`), { code: 'ERR_FILESYSTEM' });

const toBytes = (text: string) => Uint8Array.from(text, char => char.charCodeAt(0));

interface Writing {
  readonly overwrite?: boolean;
}

abstract class Path extends SharedObject {
  uri: string;

  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  validatePath(): void {}

  async move(to: Path, { overwrite = false }: Writing = {}): Promise<void> {
    if (!isThere(this.uri)) throw failure('move what does not exist', this.uri);
    const name = this.uri.split('/').at(-1);
    // Moving into a folder keeps the name; any other target is taken as the new address itself.
    const target = plain(to instanceof FileSystemDirectory ? `${plain(to.uri)}/${name}` : to.uri);
    if (!isFolder(folderOf(target))) throw failure('move into no folder', target);
    if (isThere(target) && !overwrite) throw failure('move onto what exists', target);
    files.set(target, files.get(plain(this.uri)) ?? null);
    files.delete(plain(this.uri));
    // The object follows what it moved, so later calls look at the new place.
    this.uri = target;
  }
}

class FileSystemFile extends Path {
  get exists(): boolean {
    return typeof files.get(plain(this.uri)) === 'string';
  }
  get size(): number | null {
    // One character is one byte, so the length is the size. Folders and missing files give null,
    // an empty file 0.
    return files.get(plain(this.uri))?.length ?? null;
  }
  get #content(): string {
    const content = files.get(plain(this.uri));
    // Tests the type and not the truth of the content, so that an empty file can be read.
    if (typeof content !== 'string') throw failure('read', this.uri);
    return content;
  }
  delete(): void {
    if (!this.exists) throw failure('delete what does not exist', this.uri);
    files.delete(plain(this.uri));
  }
  async base64(): Promise<string> {
    return btoa(this.#content);
  }
  async text(): Promise<string> {
    return this.#content;
  }
  async bytes(): Promise<Uint8Array> {
    return toBytes(this.#content);
  }
  open() {
    // Taken once on opening: later changes to the file don't show in these reads.
    const content = this.#content;
    let offset = 0;
    const read = (count: number) => {
      // The place moves first and the slice looks back. Of ten bytes, reads of 4 give 4, 4, then
      // the last 2, then nothing.
      offset += count;
      return toBytes(content.slice(offset - count, offset));
    };
    return { readBytesSync: read, readBytes: async (count: number) => read(count), close: () => {} };
  }
}

interface Making {
  readonly intermediates?: boolean;
  readonly idempotent?: boolean;
}

class FileSystemDirectory extends Path {
  get exists(): boolean {
    return isFolder(this.uri);
  }
  create({ intermediates = false, idempotent = false }: Making = {}): void {
    if (isThere(this.uri)) {
      if (!idempotent) throw failure('create what exists', this.uri);
      return;
    }
    const parent = folderOf(this.uri);
    if (!isFolder(parent) && !intermediates) throw failure('create in no folder', this.uri);
    // Works upwards until a folder exists: for `a/b/c` with only `a` there, `b` is made first and
    // then `c`.
    if (!isFolder(parent)) new FileSystemDirectory(parent).create({ intermediates, idempotent: true });
    files.set(plain(this.uri), null);
  }
  delete(): void {
    if (!this.exists) throw failure('delete what does not exist', this.uri);
    for (const file of within(this.uri)) files.delete(file);
    files.delete(plain(this.uri));
    // The stores live in `pocket.stores` and not in the map of files, so they have to be emptied
    // separately.
    if (plain(this.uri) === `${documents}/mmkv`) pocket.stores.clear();
  }
  listAsRecords() {
    if (!this.exists) throw failure('list', this.uri);
    // `within` reaches down to any depth; only direct children belong in the list.
    const own = within(this.uri).filter(file => folderOf(file) === plain(this.uri));
    return own.map(uri => ({ uri, isDirectory: isFolder(uri) }));
  }
}

/** Lays a file where pictures and the like are put for the app. Gives its address. */
export function layInCache(content: string, name: string): string {
  const uri = `${caches}/${name}`;
  // Replaces an earlier file of that name. Only the file gets an entry, not the folders in its
  // name.
  files.set(uri, content);
  return uri;
}

interface Download {
  readonly idempotent?: boolean;
  readonly headers?: Readonly<Record<string, string>>;
}

async function downloadFileAsync(
  url: string,
  to: Path,
  { idempotent = false, headers = {} }: Download = {},
): Promise<{ readonly uri: string }> {
  const { status, bytes } = await new Promise<{ readonly status: number; readonly bytes: string }>(
    (resolve, reject) => {
      const question = { method: 'GET', headers: Object.entries(headers), body: undefined };
      host.fetch(url, question, resolve, reason => reject(failure(`download, ${reason}`, url)));
    },
  );
  // A refused page also arrives as an answer, so the status is checked before anything is written.
  if (status < 200 || status > 299) throw failure(`download, response has status: ${status}`, url);
  // In a folder the file is named after the last part of the URL: `/a/b.png` becomes `b.png`.
  const uri = plain(to instanceof FileSystemDirectory ? `${plain(to.uri)}/${url.split('/').at(-1)}` : to.uri);
  if (isThere(uri) && !idempotent) throw failure('download onto what exists', uri);
  if (!isFolder(folderOf(uri))) throw failure('download into no folder', uri);
  files.set(uri, bytes);
  return { uri };
}

export const fileSystem = expoModule('FileSystem', {
  FileSystemFile,
  FileSystemDirectory,
  documentDirectory: `${documents}/`,
  cacheDirectory: `${caches}/`,
  bundleDirectory: 'asset:///',
  // Where nothing exists `isDirectory` is null, which tells it apart from a file.
  info: (uri: string) => ({ exists: isThere(uri), isDirectory: isThere(uri) ? isFolder(uri) : null }),
  downloadFileAsync,
});
