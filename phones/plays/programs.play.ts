/*
 * Changes program B in the app and checks that the timer in the garden holds the same, from the
 * first save to the deletion. A second play tells two strokes over one slider apart: along the
 * page it must do nothing, aside it must set the value.
 */
import { expect, test } from '../fixtures';
import { people } from '@simulator/seed/people';
import { setTimeout as wait } from 'node:timers/promises';

test('a program is planned, switched off and deleted, and the timer follows', async ({
  phone,
  simulator,
}) => {
  const timer = simulator.device('front_garden');
  await phone.logIn(people.demo.email);
  // The letter B and the name run together in what can be pressed, hence the pattern without a
  // space.
  await phone.press('Programs', /^BFlowers and herbs/, 'Start a new one', 'Add a start time');
  // iPhones have a wheel in a dialog of ours, Android brings its own.
  if (phone.platform === 'ios') await phone.press('Done');
  await phone.until(/Starts at \| \d/);
  await phone.press('Add all', 'Done', 'Every few days', 'Save');
  await phone.until(() => timer.state.programs.b?.name === 'Program B');
  // Looks at the named fields alone. 'Every few days' was left as it came, which gives an interval
  // of 1.
  expect(timer.state.programs.b).toMatchObject({ enabled: true, frequency: { interval: 1 } });
  expect(timer.state.programs.b?.run_times).toHaveLength(6);

  // The bare name is the switch, while the letter with the name, pressed below, opens the program.
  await phone.press('Program B');
  await phone.until(() => timer.state.programs.b?.enabled === false);
  await phone.press(/^BProgram B/, 'Edit', 'Delete');
  await phone.until('Delete “Program B”?');
  await phone.press('Delete');
  await phone.until(() => timer.state.programs.b === undefined);
  // The missing name would also hold on some other page, so the heading has to be there too.
  await phone.until(() => phone.text.includes('Saved programs') && !phone.text.includes('Program B'));
});

test('who scrolls over the amount of water changes nothing, who strokes it aside sets it', async ({
  phone,
}) => {
  await phone.logIn(people.demo.email);
  await phone.press('Programs', /^BFlowers and herbs/, 'Edit');
  await phone.until(/Amount of water \| 100%/);
  await phone.until(() => phone.app.swipe('Amount of water', 'up and down', true));
  // The 100% already shows, so `until` would pass at once. Half a second gives a wrong change time
  // to appear.
  await wait(500);
  expect(phone.text).toMatch(/Amount of water \| 100%/);
  await phone.until(() => phone.app.swipe('Amount of water', 'aside', true));
  await phone.until(/Amount of water \| 80%/);
});
