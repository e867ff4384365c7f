import { clearMmkv, readMmkv, writeMmkv } from '@/db/core';
import type { Editing } from './editing';
import { editedFields } from './lay-over';

const instance = 'unsent-edits';

/** Only what somebody has changed in a record, beside how that was before. */
export interface Edits {
  readonly data: object;
  readonly original: object;
}

export function editsIn<Item extends object>({ data, original }: Editing<Item>): Edits {
  const names = editedFields(original, data);
  const pick = (item: Item) => Object.fromEntries(names.map(name => [name, item[name]]));
  return { data: pick(data), original: pick(original) };
}

/** What people have changed in the records of one form and the cloud doesn't have yet. It outlasts the app's run. */
export function unsentEdits(form: string) {
  const all = () => (readMmkv(instance, form, 'map') ?? {}) as Readonly<Record<string, Edits | undefined>>;

  /** Keeps the edits of the record of that name, or forgets them. */
  function keep(name: string, edits: Edits | undefined): void {
    const { [name]: before, ...others } = all();
    if (edits !== undefined) writeMmkv(instance, form, { ...others, [name]: edits });
    else if (Object.keys(others).length > 0) writeMmkv(instance, form, others);
    else if (before !== undefined) void clearMmkv(instance, form);
  }

  return { find: (name: string) => all()[name], keep };
}
