/*
 * Sends leak messages to a logged-in phone in three states of the app, and follows each from the
 * pocket's `shown` to the page of its device. Each step names another garden, so a page left open
 * from the step before can't pass for the new one.
 */
import { expect, test } from '../fixtures';
import { people } from '@simulator/seed/people';

test('a message shows whether the app is open, away or closed, and leads to its device', async ({
  phone,
}) => {
  const { pocket, simulator } = phone;
  const { mobile_push_subscriptions: subscriptions, devices } = simulator.tables;
  const tellOfLeak = (id: string) => {
    const device = devices.find(id);
    expect(device && simulator.pushes.tell(device, { text: 'leak' })).toBe(1);
  };
  // Exactly one may show, so a pressed notification has to be gone before the next arrives.
  const arrives = () => phone.until(() => pocket.shown.size === 1);
  const pressIt = () => phone.app.pressNotification([...pocket.shown.keys()][0] ?? '');

  await phone.logIn(people.demo.email);
  // The cloud has nobody to tell until the phone's subscription is in its table.
  await phone.until(() => subscriptions.all.length === 1);
  await phone.until('Front garden');
  // In an open app an iPhone leaves it to the app, which has the news already.
  if (phone.platform === 'android') {
    tellOfLeak('back_garden');
    await arrives();
    pressIt();
    await phone.until('Back garden');
  }

  phone.app.putAway();
  tellOfLeak('greenhouse');
  await arrives();
  pressIt();
  phone.app.comeBack();
  await phone.until('Greenhouse');

  phone.end();
  // With the app ended, Android begins it unseen to take the message, and `start` then replaces
  // that run. An iPhone puts the message into `shown` by itself. Either way it waits in the
  // pocket, which outlives the app.
  tellOfLeak('front_garden');
  await arrives();
  phone.start();
  pressIt();
  await phone.until('Front garden');
});
