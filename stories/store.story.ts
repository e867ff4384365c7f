/*
 * Writes to the store of a small page and checks from its counters that only components which read
 * a changed value are drawn again. The counts add up over the whole story, so its steps depend on
 * their order.
 */
import { expect, test } from './fixtures';
import type { store as Store } from './store-page';
import { runOnPage } from '../tools/page-script';

declare const store: typeof Store;

test('a component is drawn once for all that a write changes, and never for what it does not read', async ({
  page,
}) => {
  await runOnPage(page, 'stories/store-page.tsx');
  const session = page.locator('#session');
  const device = page.getByRole('button');
  const draws = () => page.evaluate(() => ({ ...store.draws }));

  await expect(session).toHaveText('false');
  await page.evaluate(() =>
    store.write([
      ['common.session.user_id', 'ann'],
      ['common.session.loading', true],
      ['common.network-connected', true],
    ]),
  );
  await expect(session).toHaveText('ann true true');
  // One drawing at the mount and one for all three values together; three separate writes would
  // have made it 4.
  expect(await draws()).toEqual({ session: 2, device: 0 });

  const devices = {
    a: { id: 'a', name: 'Lawn', zones: [{ station: 1 }] },
    b: { id: 'b', name: 'Hedge' },
  };
  await page.evaluate(
    records =>
      store.write([
        ['records.devices', records],
        ['common.active-device-id', 'a'],
      ]),
    devices,
  );
  await expect(device).toHaveText('Lawn 1');
  await device.click();
  await expect(device).toHaveText('Lawn! 1');
  await page.evaluate(() => store.write(['records', 'devices', 'a', 'zones', 0, 'name'], 'Front'));
  await page.evaluate(() => store.write(['records', 'devices', 'b', 'name'], 'Roses'));
  // The first drawing and the new name make 2. The other two writes add nothing: Device reads only
  // the number of zones, not their names, and b isn't shown.
  expect(await draws()).toEqual({ session: 2, device: 2 });

  await page.evaluate(() => store.write('common.active-device-id', 'b'));
  await expect(device).toHaveText('Roses 0');
  await page.evaluate(() => store.write(['records', 'devices', 'a', 'name'], 'Herbs'));
  expect(await draws()).toEqual({ session: 2, device: 3 });

  await page.evaluate(() => store.clear('records', 'common.active-device-id'));
  await expect(device).toBeHidden();
});
