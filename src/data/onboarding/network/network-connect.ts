import { type HandOver, handOverOf } from './hand-over';
import { type Step, situationNow } from '../runner';
import { clear, read, write } from '@/db/core';
import { goOnWithoutNetwork, undoSkip } from './skip';
import { runStages, shownAt } from './run-stages';
import type { OnboardingDevice } from '@/schema/onboarding';
import { attempt } from './attempt';
import { connectCellular } from './cellular';
import { connectEthernet } from './ethernet';
import { deviceIsa } from '@/models/device-models';
import { goThroughHub } from './through-hub';
import { keep } from './key';
import { navigate } from '@/lib/navigation';
import { nextStep } from '../runner';
import { noteUsable } from '@/data/onboarding/half-made';
import { preloadStages } from './stages';

const handOvers: Readonly<Record<HandOver, () => unknown>> = {
  cable: () => connectEthernet(),
  'mobile-network': connectCellular,
  wifi: () => navigate('onboarding.network-connect.wifi-ap-list'),
  'choose-hub': () => navigate('onboarding.network-connect.mesh-client-how-to-connect'),
  alone: goOnWithoutNetwork,
  'through-hub': goThroughHub,
  nothing: () => nextStep('network-connect'),
};

const isSensor = (device: OnboardingDevice | undefined) => deviceIsa(device, 'device-model/flood-sensor');

/** The sensor has been through all stages in this pass: from then on it talks through its hub, not with the phone. */
const isReady = (sensor: OnboardingDevice | undefined) => sensor?.['socket-type'] === 'websocket';

/** The sensor is ready, and it is the next one's turn; after the last one it is the first one's again. */
function turnToNextSensor(): void {
  const { 'current-device': device = {}, 'devices-to-onboard': others = [] } = read('onboarding') ?? {};
  noteUsable(device);
  const [next, ...rest] = [...others, { ...device, 'socket-type': 'websocket' } as const];
  write([
    ['onboarding.current-device', next],
    ['onboarding.devices-to-onboard', rest],
  ]);
  clear('onboarding.step-state.network-connect');
}

/** Sensors are all linked while they still lie beside the phone. Then people put them in their places. */
async function linkSensors(signal: AbortSignal): Promise<() => unknown> {
  while (!isReady(read('onboarding.current-device'))) {
    await runStages(preloadStages, signal);
    signal.throwIfAborted();
    turnToNextSensor();
  }
  return () => navigate('onboarding.preinstruction.fs-place-sensors');
}

/** Gets the device ready for its network, and leads to where it joins one. */
const getOnline = (): Promise<void> =>
  attempt(shownAt(preloadStages), async signal => {
    if (isSensor(read('onboarding.current-device'))) return linkSensors(signal);
    await runStages(preloadStages, signal);
    return handOvers[handOverOf(situationNow())];
  });

/** Sets a hose timer up without a hub, though people have one. */
export function joinAlone(): Promise<void> {
  keep({ 'alone?': true });
  return getOnline();
}

export const networkConnect: Step = {
  id: 'network-connect',
  applies: ({ device }) => deviceIsa(device, 'comm-model/app-connect-method'),
  start: () => {
    const device = read('onboarding.current-device');
    if (isSensor(device) && isReady(device)) return goThroughHub();
    // Whoever comes back has the choice again.
    undoSkip();
    keep({ 'alone?': false });
    return getOnline();
  },
};
