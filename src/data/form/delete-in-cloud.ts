import { delete as deleteRecord } from '@/lib/http';
import { isPlainObject } from '@/util/equal';

/** What the cloud doesn't know any more is gone: an earlier answer may have got lost. */
const isGone = (refusal: unknown, status: number | undefined): boolean =>
  status === 404 || (isPlainObject(refusal) && refusal.message === 'not found');

/** What came of it; without a status nobody has answered. */
class NotDeleted extends Error {
  readonly status: number | undefined;

  constructor(type: string, cause: unknown, status: number | undefined) {
    super(`The cloud keeps the ${type}`, { cause });
    this.status = status;
  }
}

/** The cloud has said no. Where it is in trouble, or its answer got lost, the record may be gone all the same. */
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

/** Rejects when the cloud keeps the record. If only its answer got lost, the second question tells. */
export async function deleteInCloud(type: string, id: string): Promise<void> {
  const first = await ask(type, id);
  const answer = first instanceof NotDeleted && first.status === undefined ? await ask(type, id) : first;
  if (answer !== 'gone') throw answer ?? new Error('Nobody is signed in');
}
