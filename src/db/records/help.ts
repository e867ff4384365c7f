/*
 * Keeps help categories, help indexes and the master index in the store and on the phone, and
 * loads them back from the phone on request. Categories and indexes share one generic writer and
 * loader, which pick the reader by record type. Loading fills the store as well as returning the
 * record, so later reads find it there.
 */
import type { HelpCategory, HelpIndex } from '@/schema/help';
import { type Reader, kinds, readFrom } from '../reader';
import { read, write, writeEntries } from '../store';
import { readMmkv, writeMmkv } from '../impl/mmkv';
import type { Records } from '@/schema/records';
import type { StorePath } from '../path';
import { readMasterHelpIndex } from '../impl/loaders';

interface HelpRecords {
  readonly help_categories: HelpCategory;
  readonly help_indexes: HelpIndex;
}

type HelpType = keyof HelpRecords;

const readers: { readonly [Type in HelpType]: Reader<HelpRecords[Type]> } = kinds;

const placeOf = (type: HelpType, id: string): StorePath => ['records', type, id];

/** Keeps a help page or its index, and beside it the version by which a later fetch sees what is new. */
function writeHelp<Type extends HelpType>(type: Type, record: HelpRecords[Type]): void {
  const { id, version } = record;
  write(placeOf(type, id), record);
  // All pages of a type share one instance, and the small `help_cache` entry repeats the key, so
  // versions can be compared without reading whole pages.
  writeMmkv([
    [type, [type, id], record],
    ['help_cache', [type, id], { id, version }],
  ]);
}

/** Brings a kept record back into the store. */
function loadHelp<Type extends HelpType>(type: Type, id: string): HelpRecords[Type] | undefined {
  const kept = readMmkv(type, [type, id]);
  const record = kept && readFrom(type, readers[type], kept);
  // A record that is absent or that the reader rejects leaves the store untouched, and the caller
  // gets undefined.
  if (record !== undefined) write(placeOf(type, id), record);
  return record;
}

export const writeHelpCategoryToDbAndMmkv = (category: HelpCategory) =>
  writeHelp('help_categories', category);
export const writeHelpIndexToDbAndMmkv = (index: HelpIndex) => writeHelp('help_indexes', index);
export const loadHelpCategory = (id: string) => loadHelp('help_categories', id);
export const loadHelpIndex = (id: string) => loadHelp('help_indexes', id);

type MasterHelpIndex = NonNullable<Records['master_help_index']>;

export function writeMasterHelpIndexToDbAndMmkv(index: MasterHelpIndex | undefined): void {
  if (index === undefined) return;
  write('records.master_help_index', index);
  writeMmkv('master_help_index', 'master_help_index', index);
}

export function loadMasterHelpIndex(): MasterHelpIndex | undefined {
  // If the loader finds nothing, the store stays as it is, and the next line returns whatever
  // index it already holds.
  writeEntries(readMasterHelpIndex());
  return read('records.master_help_index');
}
