/*
 * Checks which moves the navigation functions hand to the navigator and what they log. A fake
 * navigator over a given stack notes each move in a shared list, and the cases compare that list
 * or the log with what they expect. The module keeps its navigator and tab groups from one case to
 * the next, so the order of the cases counts.
 */
import { type Navigator, goToExistingOrPop, navigate, push, setNavigator, setTabGroups } from './navigation';
import { beforeEach, expect, it, vi } from 'vitest';

const log = vi.spyOn(console, 'log').mockImplementation(() => {});
const moves: unknown[][] = [];

/** People on the last of these screens. */
function open(...names: readonly string[]): void {
  // Every move goes into the list as its name followed by its arguments, so one comparison covers
  // which move was made, with what, and how often.
  const note =
    (move: string) =>
    (...args: unknown[]) => {
      moves.push([move, ...args]);
      return true;
    };
  const navigator: Navigator = {
    route: { name: names.at(-1) ?? '' },
    stack: () => names.map(name => ({ name })),
    navigate: note('navigate'),
    push: note('push'),
    replace: note('replace'),
    startOver: note('startOver'),
    pop: note('pop'),
    popToTop: note('popToTop'),
    goBack: note('goBack'),
    dispatch: note('dispatch'),
  };
  setNavigator(navigator);
}

beforeEach(() => {
  moves.length = 0;
  log.mockClear();
});

// Must stay first: nothing takes a navigator away again once a later case has set one. navigate
// gives up before it logs, while push logs first and then finds nobody to ask.
it('moves nowhere before there is a screen', () => {
  navigate('home.core');
  expect(log).not.toHaveBeenCalled();
  push('session.login');
  expect(log).toHaveBeenCalledExactlyOnceWith('"navigate! => " :session.login');
});

it('tells where it goes', () => {
  open('my-tavlo.devices');
  navigate('session.login');
  expect(log).toHaveBeenCalledExactlyOnceWith('"navigate! my-tavlo.devices => :session.login"');
});

// Each row holds the title, the open screens from the lowest up, the arguments of navigate and
// those the navigator should get. With both groups open, my-tavlo.core goes to flood-sensor, the
// last on the stack that has it; home.core ignores the stack and asks the home function. A group's
// own name is no tab, so its parameters pass unchanged.
it.each<[string, readonly string[], Parameters<typeof navigate>, unknown[]]>([
  ['a screen by its name', ['sprinkler-timer'], ['my-tavlo.devices'], ['my-tavlo.devices', undefined]],
  [
    'a tab through its group',
    ['sprinkler-timer', 'my-tavlo.devices'],
    ['zones.core', { device_id: 'a' }],
    ['sprinkler-timer', { screen: 'zones.core', params: { device_id: 'a' } }],
  ],
  [
    'a tab that both groups have in the one seen last',
    ['sprinkler-timer', 'flood-sensor', 'my-tavlo.devices'],
    ['my-tavlo.core'],
    ['flood-sensor', { screen: 'my-tavlo.core', params: undefined }],
  ],
  [
    'a tab whose group is not open in the first that has it',
    ['session.login'],
    ['my-tavlo.core'],
    ['sprinkler-timer', { screen: 'my-tavlo.core', params: undefined }],
  ],
  [
    'home where people are at home, whichever group they see',
    ['sprinkler-timer', 'flood-sensor'],
    ['home.core'],
    ['sprinkler-timer', { screen: 'home.core', params: undefined }],
  ],
  [
    'a group with the tab it is told',
    ['sprinkler-timer'],
    ['flood-sensor', { screen: 'fs-alerts.core' }],
    ['flood-sensor', { screen: 'fs-alerts.core' }],
  ],
])('opens %s', (_case, opened, asked, expected) => {
  setTabGroups(
    [
      { name: 'sprinkler-timer', tabs: ['home.core', 'zones.core', 'my-tavlo.core'] },
      { name: 'flood-sensor', tabs: ['fs-alerts.core', 'home.core', 'my-tavlo.core'] },
    ],
    () => 'sprinkler-timer',
  );
  open(...opened);
  navigate(...asked);
  expect(moves).toEqual([['navigate', ...expected]]);
});

// Of five screens the lowest match is at position 1, so 5 - 1 - 1 = 3 are closed. A match on top
// leaves 0, and no move is made at all.
it.each<[string, readonly string[], unknown[][]]>([
  ['to the lowest of several', ['home', 'my-tavlo.devices', 'x', 'my-tavlo.devices', 'y'], [['pop', 3]]],
  ['nowhere when it shows already', ['home', 'my-tavlo.devices'], []],
  ['one screen back when it is not open', ['home', 'x', 'y'], [['pop', 1]]],
])('returns %s', (_case, opened, expected) => {
  open(...opened);
  goToExistingOrPop('my-tavlo.devices');
  expect(moves).toEqual(expected);
});
