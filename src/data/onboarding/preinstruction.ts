import { type Situation, type Step, situationNow } from './runner';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';

const isSensor = (device: Situation['device']) => deviceIsa(device, 'device-model/flood-sensor');

/**
 * What people read or do before a device is looked for. Flood sensors come in one pass with their hub: there is
 * something else to do before the first device and before the first sensor. A flow that was narrowed before has had
 * its question.
 */
export function instructionsFor({ device, onboarding }: Situation) {
  const { flow, 'devices-onboarded': done = [] } = onboarding;
  if (flow === 'onboarding/pdg-flow') return 'onboarding.preinstruction.pdg.setup-cellular';
  if (flow === 'onboarding/jnv-flow') return 'onboarding.preinstruction.jnv.ask-cellular';
  if (flow !== 'onboarding/flood-sensor-flow') return undefined;
  if (device === undefined) return 'onboarding.preinstruction.fs-preinstruction';
  return isSensor(device) && !done.some(isSensor) ? 'onboarding.preinstruction.fs-link-sensors' : undefined;
}

export const preinstruction: Step = {
  id: 'preinstruction',
  applies: situation => instructionsFor(situation) !== undefined,
  start: () => {
    const route = instructionsFor(situationNow());
    if (route !== undefined) navigate(route);
  },
};
