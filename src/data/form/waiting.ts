import { clearMmkv, read, readMmkv, write, writeMmkv } from '@/db/core';
import { withInstance } from '@/db/impl/mmkv';

const instance = 'unsent-edits';

/** What people want and the cloud doesn't have yet, each by its name. It outlasts the app's run. */
export function waitingIn<Item extends object>(list: string) {
  const path = ['forms', 'waiting', list] as const;
  const all = () => (read(path) ?? readMmkv(instance, list, 'map') ?? {}) as Readonly<Record<string, Item>>;

  /** Keeps what waits under that name, or forgets it. */
  function keep(name: string, item: Item | undefined): void {
    const { [name]: before, ...others } = all();
    if (before === item) return;
    const left = item === undefined ? others : { ...others, [name]: item };
    write(path, left);
    if (Object.keys(left).length > 0) writeMmkv(instance, list, left);
    else void clearMmkv(instance, list);
  }

  return { all, keep };
}

type Texts = Readonly<Record<string, string>>;

/** All that waits, as the phone keeps it. */
export const readWaiting = (): Texts =>
  withInstance(instance, 'Could not read what waits:', ({ keys, get }) =>
    Object.fromEntries(keys().map(list => [list, get(list) ?? ''])),
  ) ?? {};

export const bringBackWaiting = (texts: Texts): void =>
  withInstance(instance, 'Could not bring back what waits:', ({ set }) => {
    for (const [list, text] of Object.entries(texts)) set(list, text);
  });
