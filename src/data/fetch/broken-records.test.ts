/*
 * Spoils records of the simulator at random and checks that what a reader lets through can be read
 * again without a change or a complaint.
 */
import { type Reader, kinds } from '@/db/reader';
import { expect, it } from 'vitest';
import { Nonsense } from '@simulator/nonsense';
import { Simulator } from '@simulator/simulator';

it('leaves of each kind of record only what can be read again, whatever the cloud has sent', () => {
  // Differs from run to run, so a failure names it.
  const seed = Date.now() % 1_000_000;
  const nonsense = new Nonsense(seed);
  const { tables } = new Simulator('http://localhost');
  for (const [kind, reader] of Object.entries<Reader<unknown>>(kinds)) {
    const records = kind in tables ? tables[kind as 'devices'].all : [];
    for (const record of records.slice(0, 20)) {
      for (let time = 0; time < 20; time++) {
        const read = reader.read(nonsense.spoil(record), []);
        const flaws: string[] = [];
        // Asks for the very same object: a second reading mustn't even copy.
        if (read !== undefined) expect(reader.read(read, flaws)).toBe(read);
        expect(flaws, `${kind}, seed ${seed}`).toEqual([]);
      }
    }
  }
  expect(nonsense.count).toBeGreaterThan(500);
});
