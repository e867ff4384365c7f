import { type DeviceModel, isa } from './device-hierarchy';
import type { DeviceKeyword } from './abilities';
import type { Flow } from '@/schema/onboarding';
import type { TextKey } from '@/locales/core';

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
  'onboarding/dp41g2-bt-only-flow': ['onboarding/dp41g2-flow', 'onboarding/bt-only-flow'],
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

/** A kind of device that people can set up. */
export interface Product {
  readonly flow: Flow;
  readonly name: TextKey;
  /** As it stands on the label. */
  readonly code: string;
  /** What it consists of, one set up after the other. A hub comes first: the others reach the cloud through it. */
  readonly models: readonly [DeviceModel, ...DeviceModel[]];
  /** Only offered where this holds. */
  readonly only?: 'jnv' | 'pdg';
  /** Professionals set these up most. */
  readonly isForPros?: true;
}

/** All that can be set up, in the order in which people choose from it. */
export const products: readonly Product[] = [
  { flow: 'onboarding/rk42-flow', name: 'device.name.rk42', code: 'RK42', models: ['device-model/rk42'] },
  { flow: 'onboarding/rk40-flow', name: 'device.name.rk40', code: 'RK40', models: ['device-model/rk40'] },
  {
    flow: 'onboarding/rk41-flow',
    name: 'device.name.rk41',
    code: 'RK41',
    models: ['device-model/rk41'],
    isForPros: true,
  },
  {
    flow: 'onboarding/dp41-tl1-flow',
    name: 'device.name.dp41+tl1',
    code: 'DP41 + TL1',
    models: ['device-model/tl1', 'device-model/dp41'],
  },
  { flow: 'onboarding/dp41-flow', name: 'device.name.dp41', code: 'DP41', models: ['device-model/dp41'] },
  {
    flow: 'onboarding/dp41g2-flow',
    name: 'device.name.dp41g2',
    code: 'DP41 G2',
    models: ['device-model/dp41g2'],
  },
  { flow: 'onboarding/tl1-flow', name: 'device.name.tl1', code: 'TL1', models: ['device-model/tl1'] },
  {
    flow: 'onboarding/flood-sensor-flow',
    name: 'device.name.flood-sensors',
    code: 'WD1',
    models: ['device-model/wd1'],
  },
  {
    flow: 'onboarding/dp5x-flow',
    name: 'device.name.dp5x',
    code: 'DP51 – DP54',
    models: ['device-model/dp5x'],
  },
  {
    flow: 'onboarding/jnv-flow',
    name: 'device.name.jnv',
    code: 'JNV',
    models: ['device-model/jnv'],
    only: 'jnv',
    isForPros: true,
  },
  {
    flow: 'onboarding/pdg-flow',
    name: 'device.name.pdg',
    code: 'PDG',
    models: ['device-model/pdg'],
    only: 'pdg',
    isForPros: true,
  },
];

/** What is being set up, by whatever way it will be connected. */
export const productOf = (flow: Flow | undefined): Product | undefined =>
  products.find(product => isaFlow(flow, product.flow));

/** The flow for who goes on without a network; undefined where there is none, or where it is that one already. */
export function btOnlyFlowOf(flow: Flow | undefined): Flow | undefined {
  const narrower = productOf(flow)?.flow.replace('-flow', '-bt-only-flow');
  return isaFlow(flow, 'onboarding/bt-only-flow') ? undefined : flows.find(one => one === narrower);
}

/** The flow that such a one was made of; undefined where people chose beforehand how it is connected. */
export const networkFlowOf = (flow: Flow | undefined): Flow | undefined =>
  flow === 'onboarding/jnv-bt-only-flow' || !isaFlow(flow, 'onboarding/bt-only-flow')
    ? undefined
    : productOf(flow)?.flow;

/** The flow for who chooses a Wi-Fi after all; undefined for devices that have none of their own to choose. */
export function wifiFlowOf(flow: Flow | undefined): Flow | undefined {
  if (isaFlow(flow, 'onboarding/jnv-flow')) return 'onboarding/jnv-wifi-flow';
  const product = productOf(flow);
  const isOne = (keyword: DeviceKeyword) => isa(product?.models[0], keyword);
  return isOne('comm-model/wifi') && isOne('device-model/sprinkler-timer') ? product?.flow : undefined;
}
