import { type HandOver, handOverOf } from './hand-over';
import { type Step, situationNow } from '../runner';
import { goOnWithoutNetwork, undoSkip } from './skip';
import { runStages, shownAt } from './run-stages';
import { attempt } from './attempt';
import { connectCellular } from './cellular';
import { connectEthernet } from './ethernet';
import { deviceIsa } from '@/models/device-models';
import { goThroughHub } from './through-hub';
import { keep } from './key';
import { navigate } from '@/lib/navigation';
import { nextStep } from '../runner';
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

/** Gets the device ready for its network, and leads to where it joins one. */
const getOnline = (): Promise<void> =>
  attempt(shownAt(preloadStages), async signal => {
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
    // Whoever comes back has the choice again.
    undoSkip();
    keep({ 'alone?': false });
    return getOnline();
  },
};
