import { type StoreEntry, type StorePath, useRead, writeEntries } from '@/db/core';
import type { LandscapeDescription } from '@/schema/records';
import type { Zone } from '@/schema/device';
import { zoneName } from '@/data/device';

/** What every editor of what a zone is like gets. It writes there at once; whoever shows it saves. */
export interface SmartAttributeEditorOptions {
  /** Where the edited zone stands in the store. */
  readonly zonePath: StorePath;
  /** Where what is known of its ground and plants stands. */
  readonly ldPath: StorePath;
  readonly station: number;
}

interface Change {
  readonly zone?: Partial<Zone>;
  readonly landscape?: Partial<LandscapeDescription>;
}

const keysBelow = (path: StorePath, key: string): StorePath => [
  ...(typeof path === 'string' ? path.split('.') : path),
  key,
];

const entriesOf = (path: StorePath, fields: object = {}): readonly StoreEntry[] =>
  Object.entries(fields).map(([key, value]) => ({ path: keysBelow(path, key), value }));

/** The zone that an editor is about, and how to change it: whatever belongs together changes in one step. */
export function useEdited({ zonePath, ldPath, station }: SmartAttributeEditorOptions) {
  const zone = (useRead(zonePath) ?? {}) as Partial<Zone>;
  return {
    zone,
    /** What people call it. */
    name: zoneName({ id: '' }, { ...zone, station }),
    landscape: (useRead(ldPath) ?? {}) as Partial<LandscapeDescription>,
    change: ({ zone, landscape }: Change) =>
      writeEntries([...entriesOf(zonePath, zone), ...entriesOf(ldPath, landscape)]),
  };
}
