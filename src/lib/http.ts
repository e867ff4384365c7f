import { type HttpRequestOptions, type Reply, fetch } from './http/fetch';
import { type QueryParams, appendQueryParams, makeUrl } from './http/url';
import { makeHeaders } from './http/headers';

export { type HttpRequestOptions, fetch, noteChange } from './http/fetch';
export { type QueryParams, appendQueryParams, makeUrl, normalizedRecordType, pathSegment } from './http/url';
export { downloadImageAsBase64String } from './http/image';
export { makeHeaders, nebixHeaders } from './http/headers';

type Id = string | number;

/** A verb: what it says of the request, then how to take the answer. Whatever the options name wins. */
type Verb<Params extends readonly unknown[]> = <Answer, Result = undefined, Failed = Error>(
  ...args: [...Params, options?: HttpRequestOptions<Answer, Result, Failed>]
) => Reply<Result, Failed>;

const idsOf = (record: object): readonly Id[] => {
  const { id }: { readonly id?: Id | null } = record;
  return id === undefined || id === null ? [] : [id];
};

export const post: Verb<[path: string, body: unknown]> = (path, body, options) =>
  fetch(makeUrl(path), { method: 'POST', headers: makeHeaders(), body, ...options });

export const create: Verb<[type: string, record: object]> = (type, record, options) =>
  post(type, { [type]: record }, { recordType: type, ...options });

/** Without an id the record goes to the collection. */
export const update: Verb<[type: string, record: object]> = (type, record, options) =>
  fetch(makeUrl(type, ...idsOf(record)), {
    method: 'PUT',
    headers: makeHeaders(),
    body: { [type]: record },
    recordType: type,
    ...options,
  });

const remove: Verb<[type: string, record: { readonly id: Id }]> = (type, record, options) =>
  fetch(makeUrl(type, record.id), {
    method: 'DELETE',
    headers: makeHeaders(),
    body: { [type]: record },
    ...options,
  });
export { remove as delete };

/** The record of that type and id. */
export const findOne: Verb<[type: string, id: Id]> = (type, id, options) =>
  fetch(makeUrl(type, id), { headers: makeHeaders(), ...options });

/** Asks for whatever lies at the path, or does there what the options say. */
export const requestAt: Verb<[path: string]> = (path, options) =>
  fetch(makeUrl(path), { headers: makeHeaders(), ...options });

/** The records of the type that match the query. */
export const search: Verb<[type: string, params: QueryParams]> = (type, params, options) =>
  fetch(appendQueryParams(makeUrl(type), params), { headers: makeHeaders(), ...options });

export const graphQuery: Verb<[query: unknown]> = (query, options) => post('graph2', { query }, options);

export const graphMutate: Verb<[mutation: unknown]> = (mutation, options) =>
  fetch(makeUrl('graph2'), { method: 'PUT', headers: makeHeaders(), body: { mutation }, ...options });
