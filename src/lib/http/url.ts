import { pluralize } from '@/util/plural';
import { read } from '@/db/core';

/** Resources that are not lists of records and so have no plural. */
const singular = new Set(['session', 'user_feedback', 'customer_chat', 'graph2']);

/** The cloud's resource of a record type, also its key in the store; a path stays as it is. */
export const normalizedRecordType = (type: string): string =>
  singular.has(type) || /[/?]/.test(type) ? type : pluralize(type);

/** One segment of a path, whatever the id holds; dots alone would lead out of the resource. */
export const pathSegment = (id: string | number): string =>
  encodeURIComponent(id).replace(/^\.\.?$/, dots => dots.replaceAll('.', '%252E'));

export const makeUrl = (type: string, ...ids: readonly (string | number)[]): string =>
  [read('config.web-service-url'), normalizedRecordType(type), ...ids.map(pathSegment)].join('/');

/** The cloud's resource that the address leads to; none at any other host. */
export function resourceOf(url: string): string | undefined {
  const base = `${read('config.web-service-url')}/`;
  return url.startsWith(base) ? url.slice(base.length).split(/[/?]/, 1)[0] : undefined;
}

export type QueryParams = Readonly<Record<string, string | number | boolean | undefined>>;

export function appendQueryParams(url: string, params: QueryParams): string {
  const pairs = Object.entries(params).flatMap(([key, value]) =>
    value === undefined ? [] : [`${encodeURIComponent(key)}=${encodeURIComponent(value)}`],
  );
  return `${url}?${pairs.join('&')}`;
}
