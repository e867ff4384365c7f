import { type StorePath, read, writeEntries } from '@/db/core';
import type { Zone } from '@/schema/device';
import { drawnArea } from './shape';

/** Whoever goes on from the area of a sprinkler agrees to it as it is drawn, also when that fitted from the start. */
export function agreeToArea(zonePath: readonly (string | number)[]): void {
  const geometry = drawnArea((read(zonePath as StorePath) ?? {}) as Partial<Zone>);
  if (geometry !== undefined) writeEntries([{ path: [...zonePath, 'geometry'], value: geometry }]);
}
