/*
 * Waters single zones and moves the controls on their pages, and checks the result where it
 * counts: in the timer's state for water, in the cloud's table for a setting. Swipes go through
 * `until`, which tries again until the app takes them.
 */
import { flowing } from '@simulator/devices/watering';
import { people } from '@simulator/seed/people';
import { test } from '../fixtures';

test('a test on a zone’s page counts down until people stop it', async ({ phone, simulator }) => {
  const timer = simulator.device('front_garden');
  await phone.logIn(people.demo.email);
  await phone.press('Zones', /Front lawn/, 'Test', 'Water now');
  await phone.until(() => flowing(timer.state)?.station === 1);
  // Ten minutes count down from 10:00, so 9:50 to 9:59 passes: the run has to be fresh and the
  // clock moving.
  await phone.until(/Stop 9:5\d/);
  await phone.press(/^Stop/);
  await phone.until(() => timer.state.run === undefined);
  // After a stop the page must offer a new test, not stay with the old countdown.
  await phone.press('Test');
  await phone.until('Test the zone');
});

test('the dial turns under a finger, and the dialog around it stays where it is', async ({ phone }) => {
  await phone.logIn(people.demo.email);
  await phone.press('Zones', /Front lawn/, 'Test');
  await phone.until('| 10 | min');
  await phone.until(() => phone.app.swipe('Run time', 'up and down', false));
  // Any two digits but 10 will do: '| 25 | min' passes, '| 10 | min' doesn't. How far the dial
  // turns is left open.
  await phone.until(/ \| (?!10)\d\d \| min/);
});

test('who waters by hand chooses among the zones', async ({ phone, simulator }) => {
  const timer = simulator.device('front_garden');
  await phone.logIn(people.demo.email);
  // The first 'Water now' opens the choice of zones, the second starts the water.
  await phone.press('Water now', 'Zone 2: Side lawn', 'Water now');
  await phone.until(() => flowing(timer.state)?.station === 2);
});

test('what people slide in a hurry is saved as it shows', async ({ phone, simulator }) => {
  await phone.logIn(people.demo.email);
  await phone.press('Zones', /Herb bed/, 'Soil, plants, sun', /^Adjustments/, 'Water more or less often');
  await phone.until('Plants can use up | 50%');
  await phone.until(() => phone.app.swipe('Plants can use up', 'aside', true));
  await phone.until('Plants can use up | 47%');
  // The screen shows percent and the table keeps a fraction: 47% has to arrive as 0.47.
  const isSaved = () =>
    simulator.tables.landscape_descriptions.all.some(saved => saved.max_allowable_depletion === 0.47);
  await phone.until(isSaved);
});
