import { btOnlyFlowOf, flows, isaFlow, wifiFlowOf } from './onboarding';
import { expect, it } from 'vitest';

it.each([
  ['onboarding/dp41-flow', 'onboarding/dp41-bt-only-flow', undefined],
  ['onboarding/dp5x-flow', 'onboarding/dp5x-bt-only-flow', undefined],
  ['onboarding/rk40-flow', 'onboarding/rk40-bt-only-flow', 'onboarding/rk40-flow'],
  ['onboarding/rk41-bt-only-flow', undefined, 'onboarding/rk41-flow'],
  ['onboarding/jnv-flow', 'onboarding/jnv-bt-only-flow', 'onboarding/jnv-wifi-flow'],
  ['onboarding/jnv-wifi-flow', 'onboarding/jnv-bt-only-flow', 'onboarding/jnv-wifi-flow'],
  ['onboarding/jnv-bt-only-flow', undefined, 'onboarding/jnv-wifi-flow'],
  ['onboarding/pdg-flow', 'onboarding/pdg-bt-only-flow', undefined],
  ['onboarding/tl1-flow', undefined, undefined],
  ['onboarding/flood-sensor-flow', undefined, undefined],
] as const)('%s goes on without a network as %s, and with a Wi-Fi as %s', (flow, without, withWifi) => {
  expect([btOnlyFlowOf(flow), wifiFlowOf(flow)]).toEqual([without, withWifi]);
});

it('knows every flow without a network as one, and as one of its family', () => {
  const without = flows.filter(flow => flow.endsWith('-bt-only-flow'));
  expect(without).toHaveLength(7);
  expect(without.every(flow => isaFlow(flow, 'onboarding/bt-only-flow'))).toBe(true);
  expect(isaFlow('onboarding/jnv-bt-only-flow', 'onboarding/jnv-flow')).toBe(true);
  expect(isaFlow('onboarding/jnv-flow', 'onboarding/jnv-bt-only-flow')).toBe(false);
  expect(isaFlow(undefined, 'onboarding/jnv-flow')).toBe(false);
});
