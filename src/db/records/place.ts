import { clear, writeEntries } from '../store';
import { clearMmkv, writeMmkv } from '../impl/mmkv';
import type { Records } from '@/schema/records';
import { error } from '@/util/log';

type RecordType = keyof Records;
type Id = string | undefined;

/** Where a record lives: in the store, and on the phone in the instance of its owner. */
export interface Place {
  readonly path: readonly string[];
  readonly instance: readonly string[];
  readonly key: readonly string[];
}

/** The place of a record by type and id; undefined while it lacks an id. */
export function placeOf(type: RecordType, id: Id, owner: string = type, ownerId: Id = id): Place | undefined {
  if (id === undefined || ownerId === undefined) return undefined;
  return { path: ['records', type, id], instance: [owner, ownerId], key: [type, id] };
}

/** Puts a record into the store and keeps it on the phone. */
export function keep(place: Place | undefined, record: object): void {
  if (place === undefined) {
    error('Can not keep a record without its ids:', record);
    return;
  }
  writeEntries([{ path: place.path, value: record }]);
  writeMmkv(place.instance, place.key, record);
}

/** Takes a record out of the store at once; resolves when the phone has forgotten it too. */
export async function forget(place: Place | undefined): Promise<void> {
  if (place === undefined) return;
  clear(place.path);
  await clearMmkv(place.instance, place.key);
}
