import { expect, test } from './fixtures';
import { addOrchardHub } from '@simulator/seed/crowd';

test.use({ garden: 'home' });

test('a hose timer moves to another hub, whatever goes wrong on the way', async ({ app }) => {
  test.slow();
  const { page, simulator } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const dialog = page.getByRole('dialog');
  const timer = simulator.device('greenhouse');
  const isIn = (mesh: string) =>
    simulator.tables.meshes.find(mesh)?.ble_network_key === timer.state.network_key;
  addOrchardHub(simulator);
  await app.openAs('demo@tavlo.test', 'my-tavlo.device-detail?id=greenhouse');
  await button('Move to another hub').click();
  await page.getByRole('radio', { name: /Orchard hub/ }).click();

  const path = '/api/meshes/orchard_mesh';
  const troubles = [
    [{ path, fault: 'answers', status: 503 }, 'couldn’t ask the cloud', 'garden_mesh'],
    [{ device: timer.mac, fault: 'outOfReach' }, 'doesn’t reach it', 'garden_mesh'],
    [{ path, method: 'PUT', fault: 'answers', status: 422 }, 'with its old hub again', 'garden_mesh'],
    [{ device: '0a1b2c0000f1', fault: 'offline' }, 'new hub doesn’t hear it', 'orchard_mesh'],
  ] as const;
  await button('Move it').click();
  for (const [index, [fault, words, group]] of troubles.entries()) {
    const heal = simulator.faults.add(fault);
    if (index > 0) await button('Try again').click();
    await expect(dialog).toContainText(words, { timeout: 90_000 });
    expect(isIn(group)).toBe(true);
    heal();
  }
  await button('OK').click();
  expect(simulator.tables.devices.find('greenhouse')?.mesh_id).toBe('orchard_mesh');
});
