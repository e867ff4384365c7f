/*
 * A hose timer is moved to another hub through four failures in a row, with its place checked
 * after each. The timer's own network key, compared with the keys of the groups, tells where it
 * is.
 */
import { expect, test } from './fixtures';
import { press, until } from './screen';
import { addOrchardHub } from '@simulator/seed/crowd';

test.use({ garden: 'home' });

test('a hose timer moves to another hub, whatever goes wrong on the way', async ({ app }) => {
  const { page, simulator } = app;
  const timer = simulator.device('greenhouse');
  const isIn = (mesh: string) =>
    simulator.tables.meshes.find(mesh)?.ble_network_key === timer.state.network_key;
  addOrchardHub(simulator);
  await page.clock.install();
  await app.openAs('demo@tavlo.test', 'my-tavlo.device-detail?id=greenhouse');
  await press(page, 'Move to another hub', ['radio', /Orchard hub/]);

  const path = '/api/meshes/orchard_mesh';
  // Each row holds a fault, the words people read, and the group the timer must be in afterwards.
  // In the last row it has already moved, although the new hub can't hear it.
  const troubles = [
    [{ path, fault: 'answers', status: 503 }, 'couldn’t load its hubs', 'garden_mesh'],
    [{ device: timer.mac, fault: 'outOfReach' }, 'can’t reach it', 'garden_mesh'],
    [{ path, method: 'PUT', fault: 'answers', status: 422 }, 'back with its old hub', 'garden_mesh'],
    [{ device: '0a1b2c0000f1', fault: 'offline' }, 'new hub can’t hear it', 'orchard_mesh'],
  ] as const;
  await press(page, 'Move it');
  for (const [index, [fault, words, group]] of troubles.entries()) {
    const heal = simulator.faults.add(fault);
    // From the second round on there is a failed attempt to repeat.
    if (index > 0) await press(page, 'Try again');
    await until(app, words);
    expect(isIn(group)).toBe(true);
    heal();
  }
  await press(page, 'OK');
  expect(simulator.tables.devices.find('greenhouse')?.mesh_id).toBe('orchard_mesh');
});
