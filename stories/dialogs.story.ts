/*
 * Tries how dialogs open, close and follow or cover one another, on the simulator's gallery page
 * and without signing in. Every test starts from a freshly loaded gallery, opens a dialog with a
 * button there, and then watches what becomes of the dialog and the page behind it.
 */
import { expect, test } from './fixtures';
import type { Page } from '@playwright/test';

/**
 * With several buttons of one name the last in the document is taken; without that choice
 * Playwright would refuse to click.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

test.beforeEach(async ({ app }) => {
  await app.page.goto(`${app.simulator.url}/gallery`);
});

test('a dialog stays while it is read, and goes with the back button or a tap beside it', async ({ app }) => {
  const { page } = app;
  const dialog = page.getByRole('dialog', { name: 'Delete this program?' });
  // Kept as functions, so that each way of leaving runs in its own round, on a newly opened
  // dialog.
  const leave = [() => page.keyboard.press('Escape'), () => page.mouse.click(200, 20)];
  for (const close of leave) {
    await press(page, 'Delete program');
    // One that is on its way out takes no further taps.
    for (let times = 0; times < 2; times += 1) {
      await dialog.getByText('Program B waters').click();
      await dialog.getByRole('heading').click();
    }
    await close();
    await expect(dialog).toBeHidden();
    await expect(page.getByRole('button', { name: 'Delete program' })).toBeFocused();
  }
});

test('a dialog that closes or makes way for the next one can not be pressed a second time', async ({
  app,
}) => {
  const { page } = app;
  const pressThrice = async (name: string) => {
    const button = page.getByRole('dialog').getByRole('button', { name, exact: true });
    // The spot is measured once and clicked by coordinates, so the second and third click land
    // there whatever has taken the button's place. A click on the locator would wait for the
    // button instead.
    const box = await button.boundingBox();
    await page.mouse.click((box?.x ?? 0) + 20, (box?.y ?? 0) + 20, { clickCount: 3 });
  };
  await press(page, 'Delete program');
  await pressThrice('Delete');
  await expect(page.getByRole('dialog')).toHaveText(/Program B is gone/);
  await press(page, 'Done');
  await expect(page.getByRole('dialog')).toBeHidden();

  await press(page, 'Rename zone');
  await pressThrice('Save');
  await expect(page.getByRole('dialog')).toBeHidden();
  // Three presses on each button, yet either action has counted once.
  await expect(page.getByText('Deleted 1 times, saved 1 times')).toBeVisible();
});

test('a dialog keeps what was typed while another lies over it', async ({ app }) => {
  const { page } = app;
  await press(page, 'Rename zone');
  const name = page.getByRole('dialog').getByRole('textbox', { name: 'Name' });
  await name.fill('Tulips');
  await press(page, 'What grows here: Roses');
  await expect(name).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(name).toHaveValue('Tulips');
  // Finding 'Roses' in the button's name again shows that leaving with Escape chose nothing.
  await press(page, 'What grows here: Roses');
  await page.getByRole('radio', { name: 'Herbs' }).click();
  await expect(page.getByRole('button', { name: 'What grows here: Herbs' })).toBeVisible();
  await expect(name).toHaveValue('Tulips');
});

test('a dialog that can not be drawn says so, and the app goes on', async ({ app }) => {
  const { page } = app;
  await press(page, 'Open a broken dialog');
  await expect(page.getByRole('dialog')).toHaveText(/Something went wrong/);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Dialogs' })).toBeAttached();
});
