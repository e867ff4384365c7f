/*
 * Runs the smart watering step against a simulated cloud and checks which answers reach it before
 * the step is finished. Each test begins a pass with a device fetched from that cloud, changes the
 * setup, and then sends the app to the background or completes a zone for all. The saves run on
 * their own, so the results are polled from the simulator's table.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { beginPass, endPass } from '../pass';
import { chooseSmart, completeZoneForAll, setupNextZone, smartSetup, updateSetup } from './step';
import { withSmartZones, withTypeToggled, withZonesOfType } from './answers';
import type { Flow } from '@/schema/onboarding';
import { fetch } from '@/data/fetch';
import { publishAppState } from '@/lib/app-state';
import { saveCurrentDevice } from '../save-device';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const timer = 'front_garden';
/**
 * Reads the table anew at each call, which lets `vi.waitFor` see a save that arrives late.
 */
const zonesInCloud = () =>
  simulator.tables.devices
    .find(timer)
    ?.zones?.map(({ soil_type, smart_watering_enabled }) => [soil_type, smart_watering_enabled]);

// The three zones must be in the table before a test fetches the device, since the pass starts
// from that copy.
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  simulator.tables.devices.merge(timer, { zones: [{ station: 1 }, { station: 2 }, { station: 3 }] });
  await startApp(simulator);
});
afterEach(endPass);

async function begin(flow: Flow): Promise<void> {
  beginPass({ flow, 'current-device': await fetch('device', timer) });
  await smartSetup.start(new AbortController().signal);
  chooseSmart();
}

/** People look at their soil, and the phone may end the app meanwhile. */
const walkIntoTheGarden = () => publishAppState('background');

const tellSoil = (station: number, soil_type: string) =>
  updateSetup(({ zones = {}, ...setup }) => ({
    ...setup,
    zones: { ...zones, [station]: { ...zones[station], station, soil_type } },
  }));

it('saves what people have told of a timer’s zones when they put the phone away', async () => {
  await begin('onboarding/rk42-flow');
  updateSetup(setup => withSmartZones(setup, [1, 2]));
  setupNextZone();
  tellSoil(1, 'clay');
  walkIntoTheGarden();
  await vi.waitFor(() =>
    expect(zonesInCloud()).toEqual([
      ['clay', true],
      [undefined, true],
      [undefined, false],
    ]),
  );
});

it('waters no zone while people still choose which', async () => {
  await begin('onboarding/rk42-flow');
  walkIntoTheGarden();
  // Saves take turns, so one begun by going to the background is over when this resolves. The new
  // notes make the device differ from what was last sent, or the save could be skipped.
  await saveCurrentDevice({ notes: 'By the shed' });
  expect(zonesInCloud()?.flat()).not.toContain(true);
});

it('saves the zones that people call alike at once', async () => {
  await begin('onboarding/rk42-flow');
  tellSoil(1, 'clay');
  completeZoneForAll(1);
  await vi.waitFor(() => expect(zonesInCloud()).toEqual(Array(3).fill(['clay', true])));
});

it('saves what people have told of a controller’s zones when they put the phone away', async () => {
  await begin('onboarding/jnv-flow');
  // The type is selected before zones get it, because `answeredByTypes` finds figures only for
  // selected types.
  updateSetup(setup => withZonesOfType(withTypeToggled(setup, 'soil', 'clay'), 'soil', 'clay', [1, 2]));
  walkIntoTheGarden();
  await vi.waitFor(() => expect(zonesInCloud()?.slice(0, 2)).toEqual(Array(2).fill(['clay', true])));
});
