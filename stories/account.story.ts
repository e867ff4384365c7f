/*
 * Plays through what people do with their account in the running app, against a simulated cloud.
 * Each test opens a screen as someone, adds faults to the simulator, acts through the page, and
 * then checks both what is shown and what the simulator's tables hold. Faults stay until they are
 * cleared, healed or used up by their times, so where they are added and ended is part of each
 * story. Polling is used where a save goes on after the press that caused it.
 */
import { type App, expect, show, test } from './fixtures';

const profile = 'my-tavlo.tavlo-account.core';
/**
 * Reads the request log afresh at each call, so it can be polled or counted at any point of a
 * test.
 */
const saves = (app: App) => app.simulator.requests.filter(({ method }) => method === 'PUT');

test('who changes their name while the cloud is slow finds it saved once, as they left it', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.core');
  // Added after the app was opened, so the slow answers begin with the profile and don't hold up
  // the login.
  simulator.faults.add({ path: '/api/users/*', fault: 'answersLate', ms: 400 });
  await page.getByText('Profile').click();
  await page.getByLabel('First name').fill('Sam');
  await page.getByRole('radio', { name: 'Metric' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  // Going back doesn't wait for the answer, which is 400 ms late, so the table has to be polled.
  await expect.poll(() => simulator.tables.users.find('demo')?.first_name).toBe('Sam');
  await page.getByText('Profile').click();
  await expect(page.getByLabel('First name')).toHaveValue('Sam');
  await page.getByRole('button', { name: 'Back' }).last().click();
  // The exact list proves that the name and the units went out in a single PUT, and that looking
  // at the profile a second time sent no other.
  await expect
    .poll(() => saves(app).map(({ body }) => body))
    .toEqual([{ user: { id: 'demo', first_name: 'Sam', preferences: { units: 'metric' } } }]);
});

test('an account is deleted after three questions, and not when the cloud refuses', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', profile);
  // Looks inside the dialog only, so that a button of the screen behind it can't be pressed by
  // mistake.
  const press = (name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
  await page.getByText('Delete my account').click();
  await press('Continue');
  await expect(page.getByText('keep their last programs')).toBeVisible();
  await press('Continue');
  // With times: 1 this refusal is used up by the first “Delete it”; the second attempt meets the
  // late answer added below.
  simulator.faults.add({ method: 'DELETE', path: '/api/users/*', fault: 'answers', status: 500, times: 1 });
  await press('Delete it');
  await expect(page.getByText('We can’t tell if it’s deleted')).toBeVisible();
  // A refused deletion must leave the user in the table, whatever the dialog says.
  expect(simulator.tables.users.find('demo')).toBeDefined();
  // Once it is on its way, nothing calls it off.
  simulator.faults.add({ method: 'DELETE', path: '/api/users/*', fault: 'answersLate', ms: 1_000 });
  // The answer takes 1,000 ms, which leaves time to see that Cancel is disabled and that Escape
  // doesn't close the dialog.
  await press('Delete it');
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Cancel' })).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  expect(simulator.tables.users.find('demo')).toBeUndefined();
});

test('who ends the app while their account is being deleted is asked to log in again', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', profile);
  // Removing the user straight from the table plays a deletion that was completed while the app
  // was not running. Opening the app again then finds a login without an account.
  simulator.tables.users.remove('demo');
  await app.open();
  await expect(page.getByText('You’ve been logged out')).toBeVisible();
  await page.getByRole('button', { name: 'Log in again' }).click();
  await expect(page.getByRole('button', { name: 'Log in', exact: true })).toBeVisible();
});

test('feedback that could not be sent is still there, and goes out once', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.feedback');
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await expect(send).toBeDisabled();
  // The slider takes its value from where it is pressed. This spot has to give five stars, which
  // the last expectation of the test checks.
  await page.getByRole('slider', { name: 'Your rating' }).click({ position: { x: 210, y: 20 } });
  await expect(page.getByText('Tell others')).toBeVisible();
  await send.click();
  await expect(page.getByRole('dialog')).toContainText('count every star');
  await page.getByRole('button', { name: 'OK' }).click();
  await app.open('my-tavlo.feedback');
  // The spaces at both ends are deliberate: the draft must come back with them, while the content
  // that is stored must be trimmed. The & and # have to arrive unchanged.
  await page.getByLabel('What do you like').fill('  More roses & less #rain  ');
  simulator.faults.add({ path: '/api/user_feedback', fault: 'dropsConnection' });
  await send.click();
  await expect(page.getByRole('dialog')).toContainText('it’s still here');
  await page.getByRole('button', { name: 'OK' }).click();
  simulator.faults.clear();
  // What the cloud refuses is not received either.
  const refusal = { path: '/api/user_feedback', fault: 'answers', status: 422, body: {} } as const;
  // Adding a fault returns a function that takes away just this one; heal calls it before the last
  // attempt.
  const heal = simulator.faults.add(refusal);
  await send.click();
  await expect(page.getByRole('dialog')).toContainText('it’s still here');
  await page.getByRole('button', { name: 'OK' }).click();
  heal();
  // The phone ends the app.
  await app.open('my-tavlo.feedback');
  // The app was opened anew, so the text can only come from what was kept on the phone.
  await expect(page.getByLabel('What do you like')).toHaveValue('  More roses & less #rain  ');
  await send.click();
  await expect(page.getByRole('dialog')).toContainText('We read every word');
  await page.getByRole('button', { name: 'OK' }).click();
  // toMatchObject also compares the length of an array. One entry means that neither the failed
  // attempts nor the rating sent at first left a row.
  expect(simulator.tables.user_feedback.all).toMatchObject([{ content: 'More roses & less #rain' }]);
  // The rating is kept with the user's preferences rather than with the feedback, and may arrive
  // later, hence the poll.
  await expect.poll(() => simulator.tables.users.find('demo')?.preferences?.user_rating).toBe(5);
});

test('a name that the cloud refuses is told with its field, and can be taken back', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', profile);
  // The refusal names one attribute, from which the dialog has to find the field called
  // “Business”.
  const refusal = { errors: [{ attribute: 'business_name', messages: ['is taken'] }] };
  const refused = {
    path: '/api/users/*',
    method: 'PUT',
    fault: 'answers',
    status: 422,
    body: refusal,
  } as const;
  simulator.faults.add(refused);
  await expect(page.getByLabel('First name')).toHaveValue('Robin');
  await page.getByLabel('First name').fill('Sam');
  await page.getByLabel('Business').fill('Green & Sons');
  // Nobody leaves the screen or presses a button here: hiding the app and showing it again is
  // enough to bring the refusal up.
  await show(page, 'hidden');
  await show(page, 'visible');
  await expect(page.getByRole('dialog')).toContainText('“Business” can’t be saved');
  // The fault ends before the undo, so that the remaining change, the first name, can be saved.
  simulator.faults.clear();
  await page.getByRole('button', { name: 'Undo the change' }).click();
  await expect(page.getByLabel('Business')).toHaveValue('');
  // One refused field must not cost the other: the new first name arrives although it was entered
  // along with the business name.
  await expect.poll(() => simulator.tables.users.find('demo')?.first_name).toBe('Sam');
  expect(simulator.tables.users.find('demo')?.business_name).not.toBe('Green & Sons');
});

test('a program that is not saved yet waits for who was logged out, and who logs out is told', async ({
  app,
}) => {
  const { page, simulator } = app;
  // Takes the last of several matches; without last(), Playwright would refuse a click on more
  // than one button.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await app.openAs('demo@tavlo.test', 'programs.edit?device_id=front_garden&id=front_garden_a');
  await page.getByRole('textbox', { name: 'Name' }).fill('My lawns');
  // A 401 for every path makes the save fail as it does for someone whose login no longer counts.
  simulator.faults.add({ path: '/api/*', fault: 'answers', status: 401 });
  await press('Save');
  await expect(page.getByRole('dialog')).toContainText('safe on this phone');
  await press('Not now');

  // At the start they read that they were logged out.
  await app.open();
  await press('Log out');
  await expect(page.getByRole('dialog')).toContainText('Some of your changes aren’t saved yet');
  // Cancelling must keep the unsaved program, as the rest of the test depends on it.
  await press('Cancel');
  await press('Log in again');
  simulator.faults.clear();
  await page.getByLabel('Email', { exact: true }).last().fill('demo@tavlo.test');
  await page.getByLabel('Password', { exact: true }).last().fill('green-garden');
  await press('Log in');
  // The name isn't entered again after the login, so it can reach the table only from the change
  // that was kept.
  await expect
    .poll(() => simulator.tables.sprinkler_timer_programs.find('front_garden_a')?.name)
    .toBe('My lawns');
  await app.open(profile);
  // With the program saved, logging out no longer warns of lost changes but shows its usual text.
  await press('Log out');
  await expect(page.getByRole('dialog')).toContainText('Your timers keep watering as planned');
});

test('who was logged out and gives up reads that their last settings would be lost', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', profile);
  // Added before the units are changed, so the choice can't reach the cloud and is still unsaved
  // when the app is opened again.
  simulator.faults.add({ path: '/api/*', fault: 'answers', status: 401 });
  await page.getByText('Metric', { exact: true }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Not now' }).click();
  await app.open();
  await page.getByRole('button', { name: 'Log out', exact: true }).last().click();
  await expect(page.getByRole('dialog')).toContainText('Some of your changes aren’t saved yet');
});

test('who logs out while a save hangs leaves nothing of it to the next person', async ({ app }) => {
  const { page, simulator } = app;
  // Installed before the app opens, so that the timers it sets run on the clock that passPhoneTime
  // moves.
  await page.clock.install();
  await app.openAs('demo@tavlo.test', profile);
  await page.getByLabel('First name').fill('Sam');
  // The delay is far longer than the 6,500 + 2,000 + 90,000 = 98,500 ms of phone time that pass
  // here. With times: 1 only the first PUT hangs, not one of the next person.
  simulator.faults.add({ path: '/api/users/*', method: 'PUT', fault: 'answersLate', ms: 600_000, times: 1 });
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  // The button for logging out without saving is pressed after this wait, while the save is still
  // hanging.
  await app.passPhoneTime(6_500);
  await page.getByRole('button', { name: 'Log out without saving' }).click();
  await page.getByLabel('Email').last().fill('kim@tavlo.test');
  await page.getByLabel('Password', { exact: true }).last().fill('green-garden');
  await page.getByRole('button', { name: 'Log in' }).last().click();
  await app.passPhoneTime(2_000);
  await expect(page.getByRole('tab', { name: 'Account' })).toBeVisible();
  // By now the phone has given the old request up.
  await app.passPhoneTime(90_000);
  await expect(page.getByRole('dialog')).toBeHidden();
  // The whole body is searched as text, so the name is found in whichever field it might be sent.
  expect(saves(app).filter(({ body }) => JSON.stringify(body).includes('Sam'))).toHaveLength(0);
});

test('people choose what they hear of; all of it waits while they want no messages', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.core');
  await page.getByText('Notifications').click();
  const faults = page.getByRole('switch', { name: 'Problems' });
  // Single topics can't be switched until messages as a whole are wanted.
  await expect(faults).toBeDisabled();
  await page.getByRole('switch', { name: 'Send me notifications' }).click();
  // Wanting messages isn't enough: the notice stays until at least one topic is on, which the next
  // press does.
  await expect(page.getByText('You won’t hear from us yet.')).toBeVisible();
  await faults.click();
  await expect(page.getByText('You won’t hear from us yet.')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).last().click();
  const kept = () => simulator.tables.users.find('demo')?.preferences;
  await expect.poll(kept).toMatchObject({ push_notifications: true });
  // Two switches were changed but one PUT was sent, so the changes are saved together.
  expect(saves(app)).toHaveLength(1);
});

test('one phone, two people, six times in a row: neither finds anything of the other', async ({ app }) => {
  const { page, simulator } = app;
  // Each entry pairs a login with the first name of the other person, which must not show up in
  // the profile.
  const people = [
    { email: 'demo@tavlo.test', foreign: 'Kim' },
    { email: 'kim@tavlo.test', foreign: 'Robin' },
  ] as const;
  await app.open();
  for (let turn = 0; turn < 6; turn++) {
    // Even turns take the first person and odd turns the second, so each login follows one of the
    // other.
    const { email, foreign } = people[turn % 2 === 0 ? 0 : 1];
    await page.getByLabel('Email').last().fill(email);
    await page.getByLabel('Password', { exact: true }).last().fill('green-garden');
    await page.getByRole('button', { name: 'Log in' }).last().click();
    await page.getByRole('tab', { name: 'Account' }).click();
    await page.getByText('Profile').click();
    await expect(page.getByText(email)).toBeVisible();
    await expect(page.getByLabel('First name')).not.toHaveValue(foreign);
    // Every other time the cloud is gone, and every third a request is still on its way.
    if (turn % 2 === 1) simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
    // Turn 0 gets just the late answer, turns 1 and 5 just the dropped connection, turn 3 both,
    // and turns 2 and 4 neither. Logging out is thus tried under each combination.
    if (turn % 3 === 0) simulator.faults.add({ path: '/api/users/*', fault: 'answersLate', ms: 300 });
    await page.getByRole('button', { name: 'Log out' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
    await expect(page.getByLabel('Email').last()).toHaveValue('');
    // The next turn begins with a login, which needs the cloud, so the faults of this turn end
    // here.
    simulator.faults.clear();
    // All of the local storage is turned into one text, so a leftover is found under any key.
    const kept = await page.evaluate(() => JSON.stringify(localStorage));
    expect(kept).not.toMatch(/green-garden|@tavlo\.test|nebix_api_key|Front garden/);
  }
});
