import { delete as deleteRecord } from '@/lib/http';
import { isPlainObject } from '@/util/equal';

/** What the cloud doesn't know any more is gone: an earlier answer may have got lost. */
const isGone = (refusal: unknown, status: number | undefined): boolean =>
  status === 404 || (isPlainObject(refusal) && refusal.message === 'not found');

/** Rejects when the cloud keeps the record. */
export async function deleteInCloud(type: string, id: string): Promise<void> {
  const answer = await deleteRecord(
    type,
    { id },
    {
      logTag: `delete-${type}`,
      success: () => 'gone' as const,
      error: (refusal, _answer, status) =>
        isGone(refusal, status)
          ? ('gone' as const)
          : new Error(`The cloud keeps the ${type}`, { cause: refusal }),
    },
  );
  if (answer !== 'gone') throw answer ?? new Error('Nobody is signed in');
}
