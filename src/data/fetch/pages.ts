import { type Reader, list } from '@/db/reader';
import type { DeviceRecord } from '@/schema/device';
import { mapById } from '@/data/fetch-times';

type Devices = Readonly<Record<string, DeviceRecord>>;

/** The cloud lists so many at a time. */
export const pageSize = 20;

export interface ListPage<Item> {
  readonly items: readonly Item[];
  /** How many the cloud has sent, also those that can't be read. */
  readonly count: number;
}

/** Reads a page of a list that may have more. */
export const pageOf = <Item>(item: Reader<Item>): Reader<ListPage<Item>> => ({
  read(value, flaws) {
    const items = list(item).read(value, flaws);
    return items && { items, count: (value as readonly unknown[]).length };
  },
});

const fullPages = new WeakSet<Devices>();

/** The devices of a page by their ids. */
export function devicesOn({ items, count }: ListPage<DeviceRecord>, size: number): Devices {
  const devices = mapById(items);
  if (count >= size) fullPages.add(devices);
  return devices;
}

/** Whether others may follow the page: it was full, and brought something that wasn't among those before it. */
export const hasNextPage = (page: Devices, before: Devices): boolean =>
  fullPages.has(page) && Object.keys(page).some(id => !Object.hasOwn(before, id));
