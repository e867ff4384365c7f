/*
 * Covers the order in which visits hand over, and what happens when their handlers throw. The
 * current visit lives in the module, so the last visit of the first test is still open when the
 * second one starts, and ends there.
 */
import { expect, it, vi } from 'vitest';
import { startVisit } from './current-visit';

it('ends one visit before the next begins, once, and tells its work to stop', () => {
  const log: string[] = [];
  const visit = (name: string) =>
    startVisit({
      begin: signal => {
        log.push(`${name} begins`);
        signal.addEventListener('abort', () => log.push(`${name} stops`));
      },
      end: () => log.push(`${name} ends`),
    });
  const leaveHome = visit('home');
  const leaveZones = visit('zones');
  // Both visits are over by now or end here just once: home ended when zones began, so this call
  // adds nothing to the log.
  leaveHome();
  leaveZones();
  visit('home');
  expect(log).toEqual([
    'home begins',
    'home stops',
    'home ends',
    'zones begins',
    'zones stops',
    'zones ends',
    'home begins',
  ]);
});

it('goes on to the next screen when a handler fails', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const fail = () => {
    throw new Error('broken');
  };
  startVisit({ begin: fail, end: fail });
  const begin = vi.fn();
  startVisit({ begin });
  expect(begin).toHaveBeenCalledOnce();
  // One failure comes from the first `begin`, the other from its `end`, which runs as the second
  // visit starts.
  expect(log).toHaveBeenCalledTimes(2);
});
