import type { Flow } from '@/schema/onboarding';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';
import type { StyleRef } from '@/styles/theme';
import { isaFlow } from '@/models/onboarding';

const flowPictures = [
  ['onboarding/dp41-tl1-flow', 'hub-and-hose-timer'],
  ['onboarding/rk40-flow', 'indoor-timer'],
  ['onboarding/dp41-flow', 'hose-timer-flow'],
  ['onboarding/dp41g2-flow', 'hose-timer-flow'],
  ['onboarding/dp5x-flow', 'hose-timer-1'],
  ['onboarding/jnv-flow', 'controller'],
  ['onboarding/pdg-flow', 'monitoring-system'],
  ['onboarding/tl1-flow', 'hub'],
  ['onboarding/flood-sensor-flow', 'flood-sensor'],
] as const satisfies readonly (readonly [Flow, PictureName])[];

interface FlowImageProps {
  readonly flow: Flow | undefined;
  readonly size?: number;
  readonly style?: StyleRef;
}

/** The picture of what is being set up. */
export const FlowImage = ({ flow, ...look }: FlowImageProps) => (
  <Picture name={flowPictures.find(([wider]) => isaFlow(flow, wider))?.[1] ?? 'outdoor-timer'} {...look} />
);
