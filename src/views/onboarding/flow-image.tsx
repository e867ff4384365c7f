/*
 * Picks one picture for a flow from the models its product consists of, with an outdoor timer
 * where no picture is found.
 */
import type { Flow } from '@/schema/onboarding';
import { Picture } from '@/components/art/picture';
import type { StyleRef } from '@/styles/theme';
import { getDeviceAttr } from '@/models/device-types';
import { productOf } from '@/models/onboarding';

interface FlowImageProps {
  readonly flow: Flow | undefined;
  readonly size?: number;
  readonly style?: StyleRef;
}

/** The picture of what is being set up. */
export function FlowImage({ flow, ...look }: FlowImageProps) {
  // A product with two models leaves one in `others` and gets the joint picture.
  const [model, ...others] = productOf(flow)?.models ?? [];
  const picture = others.length > 0 ? 'hub-and-hose-timer' : getDeviceAttr(model, 'image');
  return <Picture name={picture ?? 'outdoor-timer'} {...look} />;
}
