import type { ResumedDevice } from '@/data/resumed-device';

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
  /** The device gets a firmware over Bluetooth, or has got it. */
  readonly isUpdating: boolean;
  readonly hasUpdated: boolean;
  /** The update goes on without a screen. */
  readonly hasBackgroundTask: boolean;
}

interface Reaction {
  /** What to do with the update. */
  readonly firmware?: 'resume' | 'stop';
  /** Connect anew over Bluetooth, ask the device how it is, or turn to it through the cloud. */
  readonly link?: 'bluetooth' | 'ask' | 'cloud';
}

export function reactionTo(situation: Situation): Reaction {
  const { kind, wantsBle, hasBle, isUpdating } = situation;
  const isDropped = wantsBle && !hasBle;
  // A set-up and an update find their way back to the device themselves.
  if (kind === 'onboarding') return isDropped && situation.hasUpdated ? { firmware: 'resume' } : {};
  if (kind === 'device-detail' && isUpdating) return isDropped ? { firmware: 'resume' } : {};
  const reaction: Reaction = situation.hasBackgroundTask ? { firmware: 'stop' } : {};
  if (situation.asksPermission) return reaction;
  if (!wantsBle) return { ...reaction, link: 'cloud' };
  return { ...reaction, link: isDropped && !situation.isPro ? 'bluetooth' : 'ask' };
}
