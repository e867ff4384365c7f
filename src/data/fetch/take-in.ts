import { clearMmkv, writeEntries, writeMmkv } from '@/db/core';
import type { Records } from '@/schema/records';

type ById<Item> = Readonly<Record<string, Item>>;

interface Answer<Item> {
  readonly type: keyof Records;
  /** The records of the type that the store has. */
  readonly stored: ById<Item>;
  readonly came: ById<Item>;
  /** The instance on the phone that keeps the record: that of its device or of its user. */
  readonly ownerOf: (record: Item) => string;
  /** What of a record may rest on the phone; all, when nothing is said. */
  readonly kept?: (record: Item) => Item;
  /** The owners whose records the cloud has told completely: what it did not name is gone. */
  readonly complete?: readonly string[];
}

export const deviceInstance = (deviceId: string | undefined): string => `devices.${deviceId}`;

/** Brings the store and the phone to what the cloud has answered, each in one step. */
export function takeIn<Item>({
  type,
  stored,
  came,
  ownerOf,
  kept = record => record,
  complete = [],
}: Answer<Item>): void {
  const told = new Set(complete);
  const others = Object.entries(stored).filter(([, record]) => !told.has(ownerOf(record)));
  writeEntries([{ path: ['records', type], value: { ...Object.fromEntries(others), ...came } }]);
  for (const owner of told) void clearMmkv(owner, new RegExp(`^${type}\\.`));
  writeMmkv(Object.entries(came).map(([id, record]) => [ownerOf(record), [type, id], kept(record)] as const));
}
