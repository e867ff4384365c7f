/*
 * Checks the moves between set-up flows, the family table behind them, and that products and flows
 * cover each other. The moves go through productOf, which leads a narrower flow back to the
 * product it belongs to.
 */
import { btOnlyFlowOf, flows, isaFlow, productOf, products, wifiFlowOf } from './onboarding';
import { deviceModels, isa } from './device-hierarchy';
import { expect, it } from 'vitest';

// For jnv-wifi-flow the product's flow is jnv-flow, which gives jnv-bt-only-flow. For tl1-flow the
// name made that way is not in the table, so the answer is undefined.
it.each([
  ['onboarding/dp41-flow', 'onboarding/dp41-bt-only-flow', undefined],
  ['onboarding/dp41g2-flow', 'onboarding/dp41g2-bt-only-flow', undefined],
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
  expect(without.every(flow => isaFlow(flow, 'onboarding/bt-only-flow'))).toBe(true);
  expect(isaFlow('onboarding/jnv-bt-only-flow', 'onboarding/jnv-flow')).toBe(true);
  expect(isaFlow('onboarding/jnv-flow', 'onboarding/jnv-bt-only-flow')).toBe(false);
  expect(isaFlow(undefined, 'onboarding/jnv-flow')).toBe(false);
});

it('offers every model that is made, and knows whatever is offered by each of its flows', () => {
  const offered = products.flatMap(({ models }) => models);
  // A product may name a family, such as dp5x, and then covers each model that derives from it.
  const left = deviceModels.filter(model => !offered.some(one => isa(model, one)));
  expect(left, 'Make it one of the "products", or a kind of one').toEqual([]);
  // These words only describe a connection or a purpose, so no product stands behind them.
  const kinds = ['irrigation', 'hub', 'bt-only', 'cellular', 'ethernet'].map(
    kind => `onboarding/${kind}-flow`,
  );
  expect(flows.filter(flow => productOf(flow) === undefined)).toEqual(expect.arrayContaining(kinds));
  // The line above lets further flows pass; the equal length rules them out.
  expect(flows.filter(flow => productOf(flow) === undefined)).toHaveLength(kinds.length);
});
