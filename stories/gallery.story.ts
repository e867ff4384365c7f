/*
 * Opens the gallery page of the simulator, where the widgets stand together, and checks what
 * should hold for them all: accessibility in both colour schemes, one analytics record for a
 * press, and a test button that copes with slow and double presses.
 */
import { expect, test } from './fixtures';
import AxeBuilder from '@axe-core/playwright';

for (const colorScheme of ['light', 'dark'] as const) {
  test(`every widget can be read and used by everybody, ${colorScheme}`, async ({ app }) => {
    const { page } = app;
    await page.emulateMedia({ colorScheme });
    await page.goto(`${app.simulator.url}/gallery`);
    await expect(page.getByRole('main')).toBeVisible();
    const { violations } = await new AxeBuilder({ page }).analyze();
    // Compares rule names and markup instead of a mere count, so a failure shows which element
    // broke which rule.
    expect(violations.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([]);
  });
}

test('a press on any widget is recorded once, with its id', async ({ app }) => {
  const { page } = app;
  await page.goto(`${app.simulator.url}/gallery`);
  await expect(page.getByRole('main')).toBeVisible();
  const [ids, presses] = await page.evaluate(() => {
    const widgets = document.querySelectorAll<HTMLElement>('[role=main] [data-testid][tabindex="0"]');
    const pressed = [...widgets].map(({ dataset }) => dataset.testid);
    // Empties the array in place, since the page goes on writing to the same one. Anything
    // recorded earlier would spoil the comparison.
    sentToAnalytics.length = 0;
    for (const widget of widgets) widget.click();
    const recorded = sentToAnalytics.filter(([, name]) => name === 'button_press');
    return [pressed, recorded] as const;
  });
  // Two empty lists would be equal, so a selector that finds nothing has to fail here.
  expect(ids.length).toBeGreaterThan(50);
  expect(presses).toEqual(ids.map(tag => ['event', 'button_press', { tag }]));
});

test('a press on Test counts however long it takes, and a double one doesn’t end the test', async ({
  app,
}) => {
  const { page } = app;
  const press = { delay: 80 };
  await page.goto(`${app.simulator.url}/gallery`);
  await page.getByTestId('start-test').click(press);
  await page.getByTestId('stop-test').click(press);
  // Start gives way to stop, so the second half of a double click can land on the stop button. The
  // test must still be running afterwards.
  await page.getByTestId('start-test').dblclick(press);
  await expect(page.getByTestId('stop-test')).toBeVisible();
});
