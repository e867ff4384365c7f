import { clear, keepsFetchesOf, mergeRecs, read, write, writeMmkv } from '@/db/core';
import { error, print } from '@/util/log';
import type { FetchMeta } from '@/schema/app-db';
import { compactMap } from '@/util/collection';
import { isPlainObject } from '@/util/equal';
import { pluralize } from '@/util/plural';

/** What is asked for: the record of an id, the answer to a query, or nothing in particular. */
export type FetchParams = string | null | undefined | object;

/** A page of a longer list. */
export type Page = { readonly page?: number; readonly 'per-page'?: number };

const unchanged = new Set(['for_you', 'help-content']);

/** The name under which the times of a type's fetches are filed; one record and a list of them share it. */
const pluralizeRecordType = (type: string): string => (unchanged.has(type) ? type : pluralize(type));

function textOf(value: unknown): string {
  if (Array.isArray(value)) return `(${value.map(textOf).join(' ')})`;
  if (!isPlainObject(value)) return JSON.stringify(value);
  const names = Object.keys(compactMap(value)).toSorted();
  return `{${names.map(name => `:${name} ${textOf(value[name])}`).join(', ')}}`;
}

/** The text under which a question is filed: the same for all pages of a list. */
export function fetchKey(params: FetchParams): string {
  if (typeof params === 'string') return textOf({ id: params });
  const { page: _page, 'per-page': _size, ...query }: Page = params ?? {};
  return textOf(query);
}

const fetchMetaOf = (params: FetchParams): FetchMeta => {
  const { page = 1, 'per-page': size }: Page = typeof params === 'object' ? (params ?? {}) : {};
  return { page, ...(size !== undefined && { 'per-page': size }), at: Date.now() };
};

/** Notes that all of this has just been fetched: a list, also an empty one, and each record in it. */
export function recordFetch(type: string, ...asked: readonly FetchParams[]): void {
  const name = pluralizeRecordType(type);
  const metas = Object.fromEntries(asked.map(params => [fetchKey(params), fetchMetaOf(params)]));
  mergeRecs(['fetch', name], metas);
  if (!keepsFetchesOf(name)) return;
  writeMmkv(Object.entries(metas).map(([key, meta]) => [['fetch', name], key, meta] as const));
}

/** What was fetched is still the last that is known, but out of date by now: the next `fetchOnce` asks again. */
export function expireFetch(type: string, params: FetchParams): void {
  const path = ['fetch', pluralizeRecordType(type), fetchKey(params)] as const;
  if (read(path) !== undefined) write(path, { ...read(path), at: 0 });
}

/** The page and time of the last fetch that succeeded; an empty record when there was none. */
export const readFetchMeta = (type: string, params?: FetchParams): FetchMeta =>
  read(['fetch', pluralizeRecordType(type), fetchKey(params)], {});

/** Handles a failed fetch: the log tells of it, and the next `fetchOnce` asks again. Records stay as they are. */
export const failed =
  (type: string, params: FetchParams, message: string, shown: unknown = params) =>
  (reason: unknown): undefined => {
    clear(['fetch', pluralizeRecordType(type), fetchKey(params)]);
    error(message, shown);
    print(reason);
  };

interface HasId {
  readonly id: string;
}

export const mapById = <Item extends HasId>(records: readonly Item[]): Readonly<Record<string, Item>> =>
  Object.fromEntries(records.map(record => [record.id, record]));
