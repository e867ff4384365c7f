import { readMmkv, writeMmkv } from '../impl/mmkv';
import type { OpenRecord, Records } from '@/schema/records';
import { read, write, writeEntries } from '../store';
import { readMasterHelpIndex } from '../impl/loaders';

type HelpType = 'help_categories' | 'help_indexes';

/** Keeps a help page or its index, and beside it the version by which a later fetch sees what is new. */
function writeHelp(type: HelpType, record: OpenRecord): void {
  const { id, version } = record;
  if (id === undefined) return;
  write(['records', type, id], record);
  writeMmkv([
    [type, [type, id], record],
    ['help_cache', [type, id], { id, version }],
  ]);
}

/** Brings a kept record back into the store. */
function loadHelp(type: HelpType, id: string): OpenRecord | undefined {
  const record = readMmkv(type, [type, id]);
  if (record !== undefined) write(['records', type, id], record);
  return record;
}

export const writeHelpCategoryToDbAndMmkv = (category: OpenRecord) => writeHelp('help_categories', category);
export const writeHelpIndexToDbAndMmkv = (index: OpenRecord) => writeHelp('help_indexes', index);
export const loadHelpCategory = (id: string) => loadHelp('help_categories', id);
export const loadHelpIndex = (id: string) => loadHelp('help_indexes', id);

type MasterHelpIndex = NonNullable<Records['master_help_index']>;

export function writeMasterHelpIndexToDbAndMmkv(index: MasterHelpIndex | undefined): void {
  if (index === undefined) return;
  write('records.master_help_index', index);
  writeMmkv('master_help_index', 'master_help_index', index);
}

export function loadMasterHelpIndex(): MasterHelpIndex | undefined {
  writeEntries(readMasterHelpIndex());
  return read('records.master_help_index');
}
