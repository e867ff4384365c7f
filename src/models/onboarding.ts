import type { Flow } from '@/schema/onboarding';

/*
 * What people set up, and how it will be connected. Each pass of a set-up has a flow; steps ask whether it "is a" word
 * of this table, so a choice on the way only puts a narrower flow in its place.
 */
const parents: Readonly<Record<Flow, readonly Flow[]>> = {
  'onboarding/irrigation-flow': [],
  'onboarding/hub-flow': [],
  /** No network at all: the device is reached by whoever stands beside it. */
  'onboarding/bt-only-flow': [],
  'onboarding/cellular-flow': [],
  'onboarding/ethernet-flow': [],

  'onboarding/rk40-flow': ['onboarding/irrigation-flow'],
  'onboarding/rk41-flow': ['onboarding/irrigation-flow'],
  'onboarding/rk42-flow': ['onboarding/irrigation-flow'],
  'onboarding/rk40-bt-only-flow': ['onboarding/rk40-flow', 'onboarding/bt-only-flow'],
  'onboarding/rk41-bt-only-flow': ['onboarding/rk41-flow', 'onboarding/bt-only-flow'],
  'onboarding/rk42-bt-only-flow': ['onboarding/rk42-flow', 'onboarding/bt-only-flow'],

  'onboarding/dp41-flow': ['onboarding/irrigation-flow'],
  'onboarding/dp41-bt-only-flow': ['onboarding/dp41-flow', 'onboarding/bt-only-flow'],
  'onboarding/dp41-tl1-flow': ['onboarding/irrigation-flow', 'onboarding/hub-flow'],
  'onboarding/dp41g2-flow': ['onboarding/irrigation-flow'],
  'onboarding/dp5x-flow': ['onboarding/irrigation-flow'],
  'onboarding/dp5x-bt-only-flow': ['onboarding/dp5x-flow', 'onboarding/bt-only-flow'],

  'onboarding/jnv-flow': ['onboarding/irrigation-flow'],
  'onboarding/jnv-wifi-flow': ['onboarding/jnv-flow'],
  'onboarding/jnv-ethernet-flow': ['onboarding/jnv-flow', 'onboarding/ethernet-flow'],
  'onboarding/jnv-cellular-flow': ['onboarding/jnv-flow', 'onboarding/cellular-flow'],
  'onboarding/jnv-bt-only-flow': ['onboarding/jnv-flow', 'onboarding/bt-only-flow'],
  'onboarding/pdg-flow': ['onboarding/irrigation-flow', 'onboarding/cellular-flow'],
  'onboarding/pdg-bt-only-flow': ['onboarding/pdg-flow', 'onboarding/bt-only-flow'],

  'onboarding/tl1-flow': ['onboarding/hub-flow'],
  'onboarding/flood-sensor-flow': [],
};

export const flows = Object.keys(parents) as readonly Flow[];

/** Whether the flow is the other one or a narrower form of it. */
export const isaFlow = (flow: Flow | undefined, wider: Flow): boolean =>
  flow !== undefined && (flow === wider || parents[flow].some(parent => isaFlow(parent, wider)));

const btOnlyFlows = [
  ['onboarding/dp41-flow', 'onboarding/dp41-bt-only-flow'],
  ['onboarding/dp5x-flow', 'onboarding/dp5x-bt-only-flow'],
  ['onboarding/rk40-flow', 'onboarding/rk40-bt-only-flow'],
  ['onboarding/rk41-flow', 'onboarding/rk41-bt-only-flow'],
  ['onboarding/rk42-flow', 'onboarding/rk42-bt-only-flow'],
  ['onboarding/jnv-flow', 'onboarding/jnv-bt-only-flow'],
  ['onboarding/pdg-flow', 'onboarding/pdg-bt-only-flow'],
] as const satisfies readonly (readonly [Flow, Flow])[];

/** The flow for who goes on without a network; undefined where there is none, or where it is that one already. */
export const btOnlyFlowOf = (flow: Flow | undefined): Flow | undefined =>
  isaFlow(flow, 'onboarding/bt-only-flow')
    ? undefined
    : btOnlyFlows.find(([wider]) => isaFlow(flow, wider))?.[1];

/** The flow that such a one was made of; undefined where people chose beforehand how it is connected. */
export const networkFlowOf = (flow: Flow | undefined): Flow | undefined =>
  flow === 'onboarding/jnv-bt-only-flow'
    ? undefined
    : btOnlyFlows.find(([, narrower]) => narrower === flow)?.[0];

const wifiFlows = {
  'onboarding/rk40-flow': 'onboarding/rk40-flow',
  'onboarding/rk41-flow': 'onboarding/rk41-flow',
  'onboarding/rk42-flow': 'onboarding/rk42-flow',
  'onboarding/jnv-flow': 'onboarding/jnv-wifi-flow',
} as const satisfies { readonly [Wider in Flow]?: Flow };

/** The flow for who chooses a Wi-Fi after all; undefined for devices that have none of their own to choose. */
export const wifiFlowOf = (flow: Flow | undefined): Flow | undefined =>
  (Object.keys(wifiFlows) as (keyof typeof wifiFlows)[])
    .filter(wider => isaFlow(flow, wider))
    .map(wider => wifiFlows[wider])[0];
