import { type App, expect, test } from './fixtures';
import { exactButton as button, dialog } from './screen';
import { Nonsense } from '@simulator/nonsense';
import { showState } from '@simulator/devices/states';

/**
 * Nobody knows what the cloud will send next year. SEED and ROUNDS play other answers, and more of them: each round breaks
 * some hundred records.
 */
const first = Number(process.env.SEED ?? 1);
const rounds = Number(process.env.ROUNDS ?? 2);

const screens = [
  'home.core',
  'zones.core',
  'programs.core',
  'calendar.core',
  'my-tavlo.core',
  'my-tavlo.devices',
  'my-tavlo.watering-history',
  'my-tavlo.alerts',
  'my-tavlo.device-groups',
  'my-tavlo.device-detail?id=front_garden',
  'zones.zone-details?device_id=front_garden&station=1',
  'home.program-details?program_id=front_garden_a',
];

/** Opens each screen, twice: by the second time all that it shows has come. */
async function lookAround({ page }: App, seed: number): Promise<void> {
  const failures: string[] = [];
  page.on('console', message => {
    if (message.text().includes('Could not draw')) failures.push(message.text());
  });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  for (const route of [...screens, ...screens]) {
    const [name, query] = route.split('?');
    await page.evaluate(
      ([to, params]) =>
        (globalThis as unknown as { navigate: (...to: unknown[]) => void }).navigate(to, params),
      [name, Object.fromEntries(new URLSearchParams(query))] as const,
    );
    await expect(page.getByRole('main').last(), `${route} of seed ${seed}`).toBeVisible();
    expect(failures, `${route} of seed ${seed}`).toEqual([]);
  }
  page.removeAllListeners('console');
}

for (let seed = first; seed < first + rounds; seed += 1) {
  test(`records that make no sense cost only themselves: seed ${seed}`, async ({ app }) => {
    const { page, simulator } = app;
    // Every other time the timer in use is broken, too, and may not be there at all.
    const whole = seed % 2 === 0 ? ['balcony', 'front_garden'] : ['balcony'];
    const nonsense = new Nonsense(seed, record => 'id' in record && whole.includes(String(record.id)));
    showState(simulator, 'watering-by-hand');
    simulator.faults.add({ path: '/api/*', fault: 'answersNonsense', change: nonsense.spoil });
    // A timer that has lost its model may seem to need a hub, and the app says so.
    await page.addLocatorHandler(dialog(page), () => button(page, 'OK').click());
    await app.openAs('demo@tavlo.test');
    await lookAround(app, seed);
    await page.evaluate(`navigate('my-tavlo.devices')`);
    await expect(page.getByText('Balcony').last()).toBeVisible();
    await page.evaluate(`navigate('home.core')`);
    for (const name of ['Programs', 'Calendar', 'Home']) await page.getByRole('tab', { name }).click();
    if (whole.includes('front_garden')) {
      await button(page, 'Stop').click();
      await expect.poll(() => simulator.device('front_garden').state.run).toBeUndefined();
    }
    console.log(`Seed ${seed}: ${nonsense.count} records were broken.`);
  });
}
