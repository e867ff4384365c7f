export interface DirectoryEntry {
  readonly name: string;
  readonly path: string;
  readonly size: number;
  readonly isFile: boolean;
  readonly isDirectory: boolean;
}

/** The folder that the app keeps its files in. A browser has none: there files live as long as the page. */
export const documentsDirectory: string = '/documents';

const files = new Map<string, Uint8Array>();
const directories = new Set([documentsDirectory]);

const parentOf = (path: string): string => path.slice(0, path.lastIndexOf('/'));
const nameOf = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

function bytesOf(path: string): Uint8Array {
  const bytes = files.get(path);
  if (bytes === undefined) throw new Error(`There is no file ${path}`);
  return bytes;
}

export async function readDirectory(path: string): Promise<readonly DirectoryEntry[]> {
  if (!directories.has(path)) throw new Error(`There is no folder ${path}`);
  return [...directories, ...files.keys()]
    .filter(found => parentOf(found) === path)
    .map(found => {
      const bytes = files.get(found);
      return {
        name: nameOf(found),
        path: found,
        size: bytes?.length ?? 0,
        isFile: bytes !== undefined,
        isDirectory: bytes === undefined,
      };
    });
}

export const pathExists = async (path: string): Promise<boolean> => files.has(path) || directories.has(path);

/** Deletes a file, or a folder with all that is in it. */
export async function deletePath(path: string): Promise<void> {
  for (const kept of [files, directories]) {
    for (const found of kept.keys()) if (found === path || found.startsWith(`${path}/`)) kept.delete(found);
  }
}

/** Makes the folder and those above it; one that is there already stays as it is. */
export async function makeDirectory(path: string): Promise<void> {
  for (let missing = path; missing !== '' && !directories.has(missing); missing = parentOf(missing)) {
    directories.add(missing);
  }
}

/** Loads what lies at the address into a file, in place of one that is there; returns its size in bytes. */
export async function downloadTo(url: string, path: string): Promise<number> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The download was answered with status ${response.status}`);
  const bytes = new Uint8Array(await response.arrayBuffer());
  files.set(path, bytes);
  return bytes.length;
}

export const readBase64 = async (path: string): Promise<string> =>
  btoa(Array.from(bytesOf(path), byte => String.fromCharCode(byte)).join(''));

/** The text of the first bytes, which tell what kind of file it is. */
export const readStart = async (path: string, count: number): Promise<string> =>
  new TextDecoder().decode(bytesOf(path).slice(0, count));
