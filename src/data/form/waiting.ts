import { clearMmkv, read, readMmkv, write, writeMmkv } from '@/db/core';
import { withInstance } from '@/db/impl/mmkv';

const instance = 'unsent-edits';

/**
 * A list of what people want and the cloud doesn't have yet, each under a name. The phone keeps it when the app ends.
 */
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

/** All these lists, as the phone keeps them. */
export const readWaiting = (): Texts =>
  withInstance(instance, 'Could not read what waits:', ({ keys, get }) =>
    Object.fromEntries(keys().map(list => [list, get(list) ?? ''])),
  ) ?? {};

export const bringBackWaiting = (texts: Texts): void =>
  withInstance(instance, 'Could not bring back what waits:', ({ set }) => {
    for (const [list, text] of Object.entries(texts)) set(list, text);
  });
