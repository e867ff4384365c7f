import { Gone, PlaceTaken, Refusal } from './saved';
import { isPro, read } from '@/db/core';
import { joinPresent, streetIn } from '@/util/strings';
import type { SaveProblem } from '@/schema/forms/save-problem';

interface Named {
  readonly name?: string;
}

/** What the record is called, if anything. Professionals, whose gardens are called alike, read the street, too. */
export function nameIn(record: object): Named {
  const { name, id, device_id = id }: { readonly [Key in 'name' | 'id' | 'device_id']?: unknown } = record;
  if (typeof name !== 'string' || name === '') return {};
  const device = isPro() ? read(['records', 'devices', String(device_id)]) : undefined;
  return { name: joinPresent([name, streetIn(device?.address)], ' · ') };
}

/** What to tell of a save that failed; `otherwise` says what becomes of a change that could not be sent. */
export function problemOf(failure: Error, otherwise: 'kept' | 'dropped', named: Named = {}): SaveProblem {
  if (failure instanceof Gone) return { kind: 'gone' };
  if (failure instanceof PlaceTaken) return { kind: 'taken', by: failure.by, ...named };
  if (failure instanceof Refusal) {
    const { fields, isForbidden } = failure;
    return { kind: 'refused', fields, ...(isForbidden && { isForbidden }), ...named };
  }
  return { kind: otherwise };
}
