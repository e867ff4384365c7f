/*
 * Sets up a timer through its own Wi-Fi on a phone without mobile data, and checks that the set-up
 * survives a cancelled wait, a wrong password and a phone that can't join by itself. The stories
 * share begin, which stops at the question whether the timer is on, and go on from there.
 */
import { type App, expect, test } from './fixtures';
import { button, question, until } from './screen';
import { enterPassword } from './new-device';
import { unbox } from '@simulator/devices/boxes';

/** The phone has no internet while it is in the timer's Wi-Fi. */
async function begin(app: App) {
  await app.page.clock.install();
  const timer = unbox(app.simulator, 'rk41g1');
  // Added before the app opens, so that it never sees the phone with mobile data.
  app.simulator.faults.add({ phone: true, fault: 'noMobileData' });
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(app.page, 'Wi-Fi timer').click();
  await question(app.page, 'Is it turned on?');
  return timer;
}

test('a timer without Bluetooth is reached in its own Wi-Fi, and comes online', async ({ app }) => {
  const { page, simulator } = app;
  const timer = await begin(app);
  await button(page, 'Use the timer’s own Wi-Fi').click();
  await question(page, 'Which Wi-Fi should it use?');
  await enterPassword(app);
  await until(app, 'What do you want to call it?');
  // By the time the name is asked for, the phone must have left the timer's Wi-Fi, or it would
  // still be cut off from the internet.
  expect(simulator.ownWifi.timer).toBeUndefined();
  expect(simulator.tables.devices.all.find(({ mac_address }) => mac_address === timer.mac)).toMatchObject({
    user_id: 'new',
    is_connected: true,
    network_interface: 'wifi',
    num_stations: 4,
  });
});

// Two points of the same wait, so that the next try has to cope with a timer that has got less far
// or further.
for (const moment of ['Joining “Garden”', 'Waiting for it to get online']) {
  test(`who stops waiting at “${moment}” goes on from there at the next try`, async ({ app }) => {
    const { page } = app;
    await begin(app);
    await button(page, 'Use the timer’s own Wi-Fi').click();
    await question(page, 'Which Wi-Fi should it use?');
    await enterPassword(app);
    await until(app, moment);
    await button(page, 'Cancel').click();
    // The timer gets 20 seconds in which nobody is waiting for it, so the next try may find it
    // further on than it was at "Cancel".
    await app.passPhoneTime(20_000);
    await button(page, 'Connect').click();
    await until(app, 'What do you want to call it?');
  });
}

test('a wrong password keeps the timer where it is, and the right one lets it go', async ({ app }) => {
  const { page } = app;
  await begin(app);
  await button(page, 'Use the timer’s own Wi-Fi').click();
  await question(page, 'Which Wi-Fi should it use?');
  // Without a second argument enterPassword types the password that works, as the second try below
  // does.
  await enterPassword(app, 'sprinkler');
  await until(app, 'It’s usually a typo in the password');
  await button(page, 'OK').click();
  await question(page, 'Which Wi-Fi should it use?');
  await enterPassword(app);
  await until(app, 'What do you want to call it?');
});

test('on a phone that joins no Wi-Fi by itself people are told how, and the timer says whether they did', async ({
  app,
}) => {
  const { page, simulator } = app;
  simulator.faults.add({ phone: true, fault: 'joinsNoWifi' });
  const timer = await begin(app);
  await button(page, 'Use the timer’s own Wi-Fi').click();
  await question(page, 'Join the timer’s Wi-Fi');
  await button(page, 'I’ve joined it').click();
  await until(app, 'The timer isn’t answering');
  simulator.ownWifi.join(timer);
  await button(page, 'Try again').click();
  await question(page, 'Which Wi-Fi should it use?');

  // Who gives up gets their internet back.
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await question(page, 'Which one do you have?');
  await button(page, 'Back').click();
  await expect.poll(() => simulator.ownWifi.timer).toBeUndefined();
});
