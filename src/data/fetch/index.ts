import { type FetchParams, readFetchMeta, recordFetch } from '@/data/fetch-times';
import { type FetchType, type Params, type Results, methods } from './methods';
import { countFetch, isUnderWay } from './under-way';
import { error, print } from '@/util/log';
import { datetime } from '@/util/time';
import { isSignedIn } from '@/db/core';
import { within } from '@/util/waiting';
import { withinSession } from '@/data/within-session';

export { findHelp } from './help-content';
export type { FetchType, Params } from './methods';
export { areProgramsKnown } from './programs';
export { hasNextPage } from './pages';

interface FetchOptions {
  /** Ends the fetch: whatever the cloud still answers is written nowhere. */
  readonly signal?: AbortSignal;
}

/** How old the last fetch may be for the app to go by it; five minutes when nothing is said. */
interface MaximumAge {
  readonly days?: number;
  readonly minutes?: number;
  readonly seconds?: number;
}

/** The kinds that need not be told what to fetch. */
type BareType = { [Type in FetchType]: undefined extends Params[Type] ? Type : never }[FetchType];

type Fetched<Type extends FetchType> = Promise<Results[Type] | undefined>;

interface Fetch<Options> {
  <Type extends BareType>(type: Type, params?: Params[Type], options?: Options): Fetched<Type>;
  <Type extends FetchType>(type: Type, params: Params[Type], options?: Options): Fetched<Type>;
}

interface Run {
  readonly answer: Promise<unknown>;
  /** Fires when nobody waits for it any more. */
  readonly ending: AbortSignal;
  readonly at: number;
}

/** A request that hangs for longer may have lost its connection, so others send their own. */
const freshMs = 5_000;

/** What the cloud is being asked for, down to the page. */
const runs = new Map<string, Run>();

const runOf = (type: FetchType, params: unknown) => JSON.stringify([type, params]);

async function run<Type extends FetchType>(
  type: Type,
  params: Params[Type],
  ending: AbortSignal,
): Fetched<Type> {
  const answer = methods[type](params, ending);
  const [name, own] = [runOf(type, params), { answer, ending, at: Date.now() }];
  runs.set(name, own);
  try {
    return await answer;
  } finally {
    if (runs.get(name) === own) runs.delete(name);
  }
}

/**
 * Asks the cloud, puts what it answers into the store, and resolves with it; with nothing when that failed,
 * whatever the reason, or when nobody is signed in. Only the state of the cloud itself is open to everybody.
 */
export const fetch: Fetch<FetchOptions> = async <Type extends FetchType>(
  type: Type,
  params: Params[Type],
  { signal }: FetchOptions = {},
): Fetched<Type> => {
  if (type === 'system-status') return methods[type](params, signal ?? new AbortController().signal);
  if (!isSignedIn()) return undefined;
  const done = countFetch(type, params);
  try {
    return await withinSession(signal, ending => run(type, params, ending));
  } catch (failure) {
    error('Error fetching', type, failure);
    return undefined;
  } finally {
    done();
  }
};

/** Whether the cloud is being asked for this. */
export const isFetching = <Type extends FetchType>(type: Type, params?: Params[Type]): boolean =>
  isUnderWay(type, params);

/** Whether the cloud has answered this: then nothing in the store means that there is nothing. */
export const isFetched = <Type extends FetchType>(type: Type, params?: Params[Type]): boolean =>
  readFetchMeta(type, params).at !== undefined;

/** Whether the last fetch of this is older than that, or never was. */
export function isFetchExpired<Type extends FetchType>(
  type: Type,
  params?: Params[Type],
  maximumAge: MaximumAge = {},
): boolean {
  const { at = 0 } = readFetchMeta(type, params);
  const oldest = datetime(Date.now()).minus(Object.keys(maximumAge).length > 0 ? maximumAge : { minutes: 5 });
  return at <= oldest.toMillis() || at > Date.now();
}

/** The same request, if another part of the app has just sent it and the record didn't go out of date since. */
function runUnderWay(type: FetchType, params: unknown): Run | undefined {
  const others = runs.get(runOf(type, params));
  const isFresh = others !== undefined && Math.abs(Date.now() - others.at) < freshMs;
  return isFresh && readFetchMeta(type, params as FetchParams).at !== 0 ? others : undefined;
}

/** Waits for a request that others have sent. When they give it up before its answer comes, it is sent anew. */
async function join<Type extends FetchType>(
  { answer, ending }: Run,
  type: Type,
  params: Params[Type],
  signal: AbortSignal | undefined,
): Fetched<Type> {
  const limit = signal === undefined ? ending : AbortSignal.any([ending, signal]);
  const found = await within(answer, { signal: limit }).catch(() => undefined);
  if (signal?.aborted === true) return undefined;
  return ending.aborted ? fetch(type, params, { signal }) : (found as Results[Type] | undefined);
}

/** Fetches unless the last fetch is still fresh, or just under way: then the store has what it brings. */
export const fetchOnce: Fetch<FetchOptions & MaximumAge> = async <Type extends FetchType>(
  type: Type,
  params: Params[Type],
  { signal, ...maximumAge }: FetchOptions & MaximumAge = {},
): Fetched<Type> => {
  if (isFetchExpired(type, params, maximumAge)) {
    const others = runUnderWay(type, params);
    return others === undefined ? fetch(type, params, { signal }) : join(others, type, params, signal);
  }
  print('Skipping fetch.', type, 'has not expired for params:', params);
  return undefined;
};

type PagedType = 'devices' | 'graph.search-devices';

async function fetchPage<Type extends PagedType>(
  type: Type,
  params: Params[Type],
  options?: FetchOptions,
): Fetched<Type> {
  const found = await fetch(type, params, options);
  if (Object.keys(found ?? {}).length > 0) recordFetch(type, params);
  return found;
}

/** Fetches the page after the last one that held anything, the first at first. */
export function fetchNextPage<Type extends PagedType>(
  type: Type,
  params?: Params[Type],
  options?: FetchOptions,
): Fetched<Type> {
  const { page = 0, 'per-page': size } = readFetchMeta(type, params);
  const next = { page: page + 1, ...(size !== undefined && { 'per-page': size }), ...params };
  return fetchPage(type, next, options);
}

/** Begins the list anew: the next page is the second again. */
export const fetchFirstPage = <Type extends PagedType>(
  type: Type,
  params?: Params[Type],
  options?: FetchOptions,
): Fetched<Type> => fetchPage(type, { page: 1, ...params }, options);
