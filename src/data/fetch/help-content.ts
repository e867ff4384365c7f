import type { HelpFile, HelpIndexEntry } from '@/schema/help';
import { type HttpRequestOptions, fetch } from '@/lib/http';
import {
  loadHelpIndex,
  read,
  readMmkv,
  writeHelpCategoryToDbAndMmkv,
  writeHelpIndexToDbAndMmkv,
  writeMasterHelpIndexToDbAndMmkv,
} from '@/db/core';
import { inBatches } from './in-batches';
import { localeIs } from '@/locales/common';
import type { OpenRecord } from '@/schema/records';
import { print } from '@/util/log';
import { recordFetch } from './common';

/** Downloads a file of the help pages. They are there for everybody, so nobody has to say who asks. */
const fetchHelp = <Answer, Result, Failed>(
  path: string,
  options: HttpRequestOptions<Answer, Result, Failed>,
) => fetch(`${read('config.help-content-url', '')}/${path}`, { logTag: path, ...options });

const fetchFile = (name: string, file: HelpFile, write: (record: OpenRecord) => void, signal: AbortSignal) =>
  fetchHelp(file.url_path, {
    signal,
    success: (record: OpenRecord) => {
      write(record);
      return record;
    },
    error: (reason): undefined => {
      print(`Error loading help ${name} `, file.id);
      print(reason);
    },
  });

const fetchMasterIndex = (signal: AbortSignal) =>
  fetchHelp('master.json', {
    signal,
    success: (index: Readonly<Record<string, HelpIndexEntry>>) => {
      writeMasterHelpIndexToDbAndMmkv(index);
      return true;
    },
    error: (reason): undefined => {
      print('Error loading master help index', reason);
    },
  });

/** Whether the kept file is another one than the cloud has now. */
const isExpired = (kept: Readonly<Record<string, unknown>> | undefined, { version }: HelpFile) =>
  kept?.version === undefined || kept.version !== version;

/** The help for a kind of device: in the person's language, else in the first that there is. */
export function findHelp(hwMatch: string): HelpIndexEntry | undefined {
  const entries = Object.values(read('records.master_help_index', {})).filter(
    ({ hw_match }) => hw_match === hwMatch,
  );
  return entries.find(({ locale }) => localeIs(locale)) ?? entries[0];
}

/** Brings the help for a kind of device up to date; without the cloud it is what the phone kept. */
export async function fetchHelpContent(params: { readonly hw_match: string }, signal: AbortSignal) {
  const isCurrent = (await fetchMasterIndex(signal)) === true;
  const entry = findHelp(params.hw_match);
  if (entry === undefined || signal.aborted) return undefined;

  const kept = loadHelpIndex(entry.id);
  const index = isExpired(kept, entry)
    ? await fetchFile('index', entry, writeHelpIndexToDbAndMmkv, signal)
    : kept;
  const expired = Object.values(entry.categories ?? {}).filter(category =>
    isExpired(readMmkv('help_cache', ['help_categories', category.id], 'map'), category),
  );
  const loaded = await inBatches(expired, signal, category =>
    fetchFile('category', category, writeHelpCategoryToDbAndMmkv, signal),
  );
  if (isCurrent && index !== undefined && loaded.length === expired.length)
    recordFetch('help-content', params);
  return index ?? kept;
}
