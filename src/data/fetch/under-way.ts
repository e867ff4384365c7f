import { type FetchParams, fetchKey } from '@/data/fetch-times';
import { clear, read, write } from '@/db/core';

const pathOf = (type: string, params: FetchParams) => ['fetching', `${type} ${fetchKey(params)}`] as const;

export const isUnderWay = (type: string, params: FetchParams): boolean =>
  read(pathOf(type, params)) !== undefined;

/** Notes that the cloud is being asked for this, until the returned function is called. */
export function countFetch(type: string, params: FetchParams): () => void {
  const path = pathOf(type, params);
  write(path, read(path, 0) + 1);
  return () => {
    const others = read(path, 1) - 1;
    if (others > 0) write(path, others);
    else clear(path);
  };
}
