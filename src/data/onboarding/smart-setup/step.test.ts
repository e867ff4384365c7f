/*
 * Checks to whom the smart watering step applies, and that choosing it takes in all zones at
 * first. The first test builds its own situation and puts the session and the network into the
 * database, the second works on the setup of a pass.
 */
import { chooseSmart, setupNow, smartSetup, updateSetup } from './step';
import { expect, it, vi } from 'vitest';
import type { Flow } from '@/schema/onboarding';
import { isaFlow } from '@/models/onboarding';
import { smartZones } from './answers';
import { write } from '@/db/core';

vi.mock('@/lib/navigation');

it.each<[string, Flow, boolean, boolean]>([
  ['RK42-0001', 'onboarding/rk42-flow', false, true],
  ['RK42-0001', 'onboarding/rk42-bt-only-flow', false, false],
  ['DP52-0001', 'onboarding/dp5x-flow', true, true],
  ['DP52-0001', 'onboarding/dp5x-flow', false, false],
  ['DP41G2-0001', 'onboarding/dp41g2-flow', false, false],
  ['DP41-0001', 'onboarding/dp41-flow', false, false],
])('%s in the %s, with a hub: %s, is offered smart watering: %s', (hardware_version, flow, hasHub, isSo) => {
  write('common.session.user_id', 'me');
  // The hub's record exists in every row; what varies is whether the device's network lists it as
  // a bridge. The DP52 rows differ in nothing else, and only the one with the bridge is offered
  // the step.
  write('records', {
    devices: { hub: { id: 'hub', hardware_version: 'TL1G2-0001' } },
    network_topologies: { home: { id: 'home', bridge_devices: hasHub ? [{ device_id: 'hub' }] : [] } },
  });
  const device = { hardware_version, user_id: 'me', network_topology_id: 'home' };
  const situation = { device, flowIsa: (wider: Flow) => isaFlow(flow, wider), onboarding: {} };
  expect(smartSetup.applies?.(situation)).toBe(isSo);
});

it('looks after all zones, unless people choose some of them', () => {
  write('onboarding', { flow: 'onboarding/rk42-flow' });
  updateSetup(() => ({ zones: { 1: { station: 1 }, 2: { station: 2 } } }));
  chooseSmart();
  expect(smartZones(setupNow())).toHaveLength(2);
});
