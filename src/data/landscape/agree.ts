import { type StorePath, read, writeEntries } from '@/db/core';
import type { Zone } from '@/schema/device';
import { drawnArea } from './shape';

/** People who go on from the drawing of a sprinkler's area agree to it, so it is noted even if they changed nothing. */
export function agreeToArea(zonePath: readonly (string | number)[]): void {
  const geometry = drawnArea((read(zonePath as StorePath) ?? {}) as Partial<Zone>);
  if (geometry !== undefined) writeEntries([{ path: [...zonePath, 'geometry'], value: geometry }]);
}
