import { Directory, File, Paths } from 'expo-file-system';
import type { DirectoryEntry } from './files';
import { Platform } from 'react-native';

const uriOf = (path: string): string => `file://${path.split('/').map(encodeURIComponent).join('/')}`;
const pathOf = (uri: string): string => decodeURIComponent(uri.replace(/^file:\/\//, '')).replace(/\/$/, '');

/** An iPhone's backup takes what lies among the documents, and all that the app keeps can be fetched again. */
export const documentsDirectory = pathOf((Platform.OS === 'ios' ? Paths.cache : Paths.document).uri);

export const readDirectory = async (path: string): Promise<readonly DirectoryEntry[]> =>
  new Directory(uriOf(path)).list().map(entry => ({
    name: entry.name,
    path: pathOf(entry.uri),
    size: entry.size ?? 0,
    isFile: entry instanceof File,
    isDirectory: entry instanceof Directory,
  }));

export const pathExists = async (path: string): Promise<boolean> => Paths.info(uriOf(path)).exists;

export async function deletePath(path: string): Promise<void> {
  const uri = uriOf(path);
  (Paths.info(uri).isDirectory === true ? new Directory(uri) : new File(uri)).delete();
}

export async function makeDirectory(path: string): Promise<void> {
  new Directory(uriOf(path)).create({ intermediates: true, idempotent: true });
}

/** The file is there only once it is whole: the app may be closed while Android still writes. */
export async function downloadTo(url: string, path: string): Promise<number> {
  const unfinished = new File(uriOf(`${path}.part`));
  const file = await File.downloadFileAsync(url, unfinished, { idempotent: true });
  await file.move(new File(uriOf(path)), { overwrite: true });
  return file.size;
}

export const readBase64 = (path: string): Promise<string> => new File(uriOf(path)).base64();

export const readStart = (path: string, count: number): Promise<string> =>
  new File(uriOf(path)).slice(0, count).text();
