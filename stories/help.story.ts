/*
 * Reads the help as people do: article by article, from the printed manual, and in the language of
 * the phone. The first story loads the help over a slow connection and then cuts it, so the second
 * reading has to come from what the app has kept.
 */
import { expect, test } from './fixtures';
import { isOffered } from '@/locales/common';

test('help is read page by page, and again without a network', async ({ app }) => {
  const { page, simulator } = app;
  // Earlier pages can stay in the document beneath the current one, so the last match is the
  // button to press.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  const readIt = async () => {
    await press('Watering');
    await press('Set up a program');
    await expect(page.getByText('A program waters the zones')).toBeVisible();
    await press('Next');
    await expect(page.getByText('Choose days, start times and zones.')).toBeVisible();
    // The steps shown so far end at three; a visible four would mean that the numbering runs too
    // far.
    await expect(page.getByText('3.', { exact: true })).toBeVisible();
    await expect(page.getByText('4.', { exact: true })).toBeHidden();
    await press('Next');
    await press('Back to Help');
  };
  await app.openAs('demo@tavlo.test', 'my-tavlo.help');
  // Whoever is quicker than the cloud waits on the page, which comes all the same.
  simulator.faults.add({ path: '/help/categories/*', fault: 'answersLate', ms: 1_500 });
  await press('Yes');
  await readIt();

  // Added after the first full reading, so that there was a chance to keep the texts, and before
  // the reload, which empties the page's memory.
  simulator.faults.add({ path: '/help/*', fault: 'dropsConnection' });
  await page.reload();
  await press('Yes');
  await readIt();
  // This article wasn't opened while the network worked, so keeping only what was read wouldn't be
  // enough.
  await press('When the weather changes');
  await press('Before the first frost');
  await expect(page.getByText('let the pipes run empty')).toBeVisible();
});

test('the printed manual opens, or says that it can’t, and holds nobody up', async ({ app }) => {
  const { page } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await app.openAs('demo@tavlo.test', 'my-tavlo.help.device?hw_match=rk42');
  await press('Connection');
  await press('The printed manual');
  // Either outcome passes, because the manual may be out of reach. Both at once would be two
  // matches and fail.
  await expect(page.locator('iframe').or(page.getByRole('alert'))).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await press('Back');
  await expect(page.getByText('How can we help?')).toBeVisible();
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });
  test('help speaks the language of the phone, where there is one', async ({ app }) => {
    // Skips the story as long as German isn't offered, since none of these texts could then
    // appear.
    test.skip(!isOffered('de_DE'), 'The app speaks no German yet');
    await app.openAs('demo@tavlo.test', 'my-tavlo.help.device?hw_match=rk42');
    await app.page.getByRole('button', { name: 'Bewässern' }).click();
    await app.page.getByRole('button', { name: 'Jetzt eine Zone bewässern' }).click();
    await expect(app.page.getByText('Öffne die Startseite')).toBeVisible();
  });
});
