import type { HelpFile, HelpIndexEntry } from '@/schema/help';
import { type HttpRequestOptions, fetch } from '@/lib/http';
import { type Reader, kinds } from '@/db/reader';
import {
  loadHelpIndex,
  read,
  readMmkv,
  writeHelpCategoryToDbAndMmkv,
  writeHelpIndexToDbAndMmkv,
  writeMasterHelpIndexToDbAndMmkv,
} from '@/db/core';
import { inBatches } from './in-batches';
import { ownLocale } from '@/locales/common';
import { print } from '@/util/log';
import { recordFetch } from '@/data/fetch-times';

/** Downloads a file of the help pages. They are there for everybody, so nobody has to say who asks. */
const fetchHelp = <Answer, Result, Failed>(
  path: string,
  options: HttpRequestOptions<Answer, Result, Failed>,
) => fetch(`${read('config.help-content-url', '')}/${path}`, { logTag: path, ...options });

const fetchFile = <Page extends object>(
  name: string,
  file: HelpFile,
  reads: Reader<Page>,
  write: (page: Page) => void,
  signal: AbortSignal,
) =>
  fetchHelp(file.url_path, {
    signal,
    reads,
    success: page => {
      write(page);
      return page;
    },
    error: (reason): undefined => {
      print(`Error loading help ${name} `, file.id);
      print(reason);
    },
  });

const fetchMasterIndex = (signal: AbortSignal) =>
  fetchHelp('master.json', {
    signal,
    reads: kinds.master_help_index,
    success: index => {
      writeMasterHelpIndexToDbAndMmkv(index);
      return true;
    },
    error: (reason): undefined => {
      print('Error loading master help index', reason);
    },
  });

/** Whether the kept file is another one than the cloud has now. */
const isExpired = (kept: { readonly version?: unknown } | undefined, { version }: HelpFile) =>
  kept?.version === undefined || kept.version !== version;

const languageOf = (name = '') => name.split('_')[0];

/** The help for a kind of device: in the person's language, else in English, else in the first that there is. */
export function findHelp(hwMatch: string): HelpIndexEntry | undefined {
  const entries = Object.values(read('records.master_help_index', {})).filter(
    ({ hw_match }) => hw_match === hwMatch,
  );
  const own = ownLocale();
  const inLanguage = (language: string | undefined) =>
    entries.find(entry => languageOf(entry.locale) === language);
  return (
    entries.find(entry => entry.locale === own) ??
    inLanguage(languageOf(own)) ??
    inLanguage('en') ??
    entries[0]
  );
}

/** Brings the help for a kind of device up to date; without the cloud it is what the phone kept. */
export async function fetchHelpContent(params: { readonly hw_match: string }, signal: AbortSignal) {
  const isCurrent = (await fetchMasterIndex(signal)) === true;
  const entry = findHelp(params.hw_match);
  if (entry === undefined || signal.aborted) return undefined;

  const kept = loadHelpIndex(entry.id);
  const index = isExpired(kept, entry)
    ? await fetchFile('index', entry, kinds.help_indexes, writeHelpIndexToDbAndMmkv, signal)
    : kept;
  const expired = Object.values(entry.categories ?? {}).filter(category =>
    isExpired(readMmkv('help_cache', ['help_categories', category.id], 'map'), category),
  );
  const loaded = await inBatches(expired, signal, category =>
    fetchFile('category', category, kinds.help_categories, writeHelpCategoryToDbAndMmkv, signal),
  );
  if (isCurrent && index !== undefined && loaded.length === expired.length)
    recordFetch('help-content', params);
  return index ?? kept;
}
