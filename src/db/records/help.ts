import { readMmkv, writeMmkv } from '../impl/mmkv';
import type { OpenRecord } from '@/schema/records';
import { write } from '../store';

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

type MasterHelpIndex = Readonly<Record<string, unknown>>;

export function writeMasterHelpIndexToDbAndMmkv(index: MasterHelpIndex | undefined): void {
  if (index === undefined) return;
  write('records.master_help_index', index);
  writeMmkv('master_help_index', 'master_help_index', index);
}

export function loadMasterHelpIndex(): MasterHelpIndex | undefined {
  const index = readMmkv('master_help_index', 'master_help_index');
  if (index !== undefined) write('records.master_help_index', index);
  return index;
}
