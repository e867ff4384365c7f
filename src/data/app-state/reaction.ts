import type { ResumedDevice } from './resumed-device';

/** How the app finds things when people come back to it. */
export interface Situation {
  /** What they were doing with the device. */
  readonly kind: ResumedDevice['kind'];
  readonly isPro: boolean;
  /** The device is to be reached over Bluetooth. */
  readonly wantsBle: boolean;
  readonly hasBle: boolean;
  /** The phone still asks whether the app may use Bluetooth. */
  readonly asksPermission: boolean;
  /** New software is on its way from this phone. */
  readonly isUpdating: boolean;
}

/** Connect anew over Bluetooth, ask the device how it is, or turn to it through the cloud. */
type Reaction = 'bluetooth' | 'ask' | 'cloud';

export function reactionTo(situation: Situation): Reaction | undefined {
  const { kind, wantsBle, hasBle, isPro } = situation;
  // A set-up and an update find their way back to the device themselves.
  if (kind === 'onboarding' || situation.isUpdating || situation.asksPermission) return undefined;
  if (!wantsBle) return 'cloud';
  return !hasBle && !isPro ? 'bluetooth' : 'ask';
}
