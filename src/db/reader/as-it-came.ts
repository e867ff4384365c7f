import type { Reader } from './forms';
import { layOver } from './lay-over';

export interface Shortened {
  /** The record with what this app can't read. */
  readonly 'as-it-came'?: object;
}

/** For records that people change: where something had to be left out, the record also holds how it came. */
export const returning = <Value extends object>({ read }: Reader<Value>): Reader<Value> => ({
  read(value, flaws) {
    const before = flaws.length;
    const known = read(value, flaws);
    return known === undefined || flaws.length === before ? known : { ...known, 'as-it-came': value };
  },
});

/** The record as the cloud gets it back: what was changed here, and all else as it came. */
export function giveBack<Value extends object>(record: Value, reader: Reader<Value> | undefined): Value {
  const { 'as-it-came': came, ...changed }: Value & Shortened = record;
  if (came === undefined) return record;
  const known = reader?.read(came, []);
  return known === undefined ? (changed as Value) : layOver(came as Value, known, changed as Value);
}
