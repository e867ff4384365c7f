import { delete as deleteRecord } from '@/lib/http';
import { isPlainObject } from '@/util/equal';

/**
 * Whether the cloud doesn't know the record any more. An earlier try may have deleted it, and only its answer got lost.
 */
const isGone = (refusal: unknown, status: number | undefined): boolean =>
  status === 404 || (isPlainObject(refusal) && refusal.message === 'not found');

/** The record was not deleted, or nobody knows: without a status there was no answer. */
class NotDeleted extends Error {
  readonly status: number | undefined;

  constructor(type: string, cause: unknown, status: number | undefined) {
    super(`The cloud keeps the ${type}`, { cause });
    this.status = status;
  }
}

/**
 * Whether the cloud has said no. After a fault in the cloud, or without an answer, the record may be gone all the same.
 */
export const isRefusal = (failure: unknown): boolean =>
  failure instanceof NotDeleted && failure.status !== undefined && failure.status < 500;

const ask = (type: string, id: string) =>
  deleteRecord(
    type,
    { id },
    {
      logTag: `delete-${type}`,
      success: () => 'gone' as const,
      error: (refusal, _answer, status) =>
        isGone(refusal, status) ? ('gone' as const) : new NotDeleted(type, refusal, status),
    },
  );

/** Rejects when the record is still there. Without an answer it is tried once more: the first try may have done it. */
export async function deleteInCloud(type: string, id: string): Promise<void> {
  const first = await ask(type, id);
  const answer = first instanceof NotDeleted && first.status === undefined ? await ask(type, id) : first;
  if (answer !== 'gone') throw answer ?? new Error('Nobody is signed in');
}
