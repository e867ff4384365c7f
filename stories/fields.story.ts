/*
 * Works through the form controls on the gallery page, which is opened anew before each test and
 * needs nobody to be signed in. Some tests type, press and hold as a person would, since focus,
 * the moment a field is left and the length of a press are what they check.
 */
import { expect, test } from './fixtures';
import type { Page } from '@playwright/test';

/** The card with the forms; other screens lie below the gallery. */
const forms = (page: Page) => page.getByRole('heading', { name: 'Forms' }).locator('..');

test.beforeEach(async ({ app }) => {
  await app.page.goto(`${app.simulator.url}/gallery`);
});

test('a form is filled in without leaving the keyboard', async ({ app }) => {
  const { page } = app;
  await forms(page).getByLabel('Name of the zone').click();
  await page.keyboard.type('Tulips');
  await page.keyboard.press('Enter');
  const email = forms(page).getByLabel('Email', { exact: true });
  await expect(email).toBeFocused();
  await expect(page.getByText('This address is not complete.')).toBeVisible();
  // The field already holds an incomplete address. The caret goes to its end first, so that '.org'
  // completes the address and doesn't land in the middle of it.
  await page.keyboard.press('End');
  await page.keyboard.type('.org');
  await expect(page.getByText('This address is not complete.')).toBeHidden();
  await page.keyboard.press('Enter');

  const password = forms(page).getByLabel('Password', { exact: true });
  await expect(password).toBeFocused();
  await page.keyboard.type('roses');
  await expect(password).toHaveAttribute('type', 'password');
  await forms(page).getByRole('button', { name: 'Show password' }).click();
  await expect(password).not.toHaveAttribute('type', 'password');
  await expect(password).toHaveValue('roses');

  const sharing = forms(page).getByRole('switch', { name: 'Share with neighbours' });
  // Clicks the words inside the switch, not the switch as a whole, to show that its label works
  // too. The switch starts out on, so this turns it off and Space turns it on again.
  await sharing.getByText('Share with neighbours').click();
  await expect(sharing).not.toBeChecked();
  await sharing.press('Space');
  await expect(sharing).toBeChecked();
});

test('a number stays as it is typed until the field is left', async ({ app }) => {
  const { page } = app;
  const limit = page.getByLabel('No watering below °F');
  const leave = () => forms(page).getByLabel('Email', { exact: true }).focus();
  await expect(limit).toHaveValue('37.4');
  await limit.fill('');
  // Sends one key at a time, so the field could reformat after any of them. It has to keep '41,50'
  // until it loses focus, and only then reads the comma as a decimal point and drops the last
  // zero: '41.5'.
  await limit.pressSequentially('41,50');
  await expect(limit).toHaveValue('41,50');
  await leave();
  await expect(limit).toHaveValue('41.5');
  // What isn't a number leaves the field empty; the 41.5 from before doesn't come back.
  await limit.fill('cold');
  await leave();
  await expect(limit).toHaveValue('');
});

test('a list opens at what is chosen, and one choice closes it', async ({ app }) => {
  const { page } = app;
  await page.getByRole('button', { name: 'Where the sensor lies: Boiler room' }).click();
  await expect(page.getByRole('radio', { name: 'Boiler room' })).toBeInViewport();
  await page.getByRole('radio', { name: 'Attic' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Where the sensor lies: Attic' })).toBeVisible();
});

test('a step button goes on while it is held, and no longer', async ({ app }) => {
  const { page } = app;
  const more = page.getByRole('button', { name: 'More', exact: true });
  // Matches only 1 hour, 30 to 39 minutes. From 31, the hold below must stay within eight more
  // steps, or this finds nothing.
  const shown = page.getByText(/^1 hour, 3\d minutes$/);
  await more.click();
  await expect(shown).toHaveText('1 hour, 31 minutes');

  // Installed before the button goes down, so that the timers of the hold run on the clock that
  // passPhoneTime moves.
  await page.clock.install();
  await more.hover();
  await page.mouse.down();
  await app.passPhoneTime(1_000);
  await expect(shown).not.toHaveText('1 hour, 31 minutes');
  await page.mouse.up();
  await app.passPhoneTime(100);
  // Read a little after the release, once the last step has been drawn. Two more seconds must
  // leave it as it is.
  const left = await shown.textContent();
  await app.passPhoneTime(2_000);
  await expect(shown).toHaveText(left ?? '');
});

test('a time is picked, also by who has just left the picker', async ({ app }) => {
  const { page } = app;
  const open = page.getByRole('button', { name: 'Pick a time' });
  const picker = page.getByRole('dialog', { name: 'Time' });
  await open.click();
  await picker.getByRole('button', { name: 'Cancel' }).click();
  // The picker was cancelled a moment ago; opening it a second time must work like the first.
  await open.click();
  await picker.getByLabel('Time').fill('06:15');
  await picker.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Starts 2024-05-01 at 06:15')).toBeVisible();
});
