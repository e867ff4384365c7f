import { BleFailure } from '@/lib/ble/core';
import type { UpdateTrouble } from '@/schema/firmware';

/** The image is not to be had, or not whole. */
export class NoImage extends Error {
  override readonly name = 'NoImage';
}

/** The device should have its new software, but nobody can ask it: it may be out of reach by now. */
export class NotHeard extends Error {
  override readonly name = 'NotHeard';
}

/** The device should have its new software. It is there, and answers nothing. */
export class Silent extends Error {
  override readonly name = 'Silent';
}

/** The device is too far away, or has no power. */
export class NotFound extends Error {
  override readonly name = 'NotFound';
}

/** The phone's Bluetooth was needed for something more important. */
export class Interrupted extends Error {
  override readonly name = 'Interrupted';
}

const troubles = [
  [NoImage, 'no-image'],
  [NotHeard, 'not-heard'],
  [Silent, 'silent'],
  [NotFound, 'not-found'],
  [Interrupted, 'interrupted'],
] as const;

/** What people can do something about. */
export const troubleOf = (failure: unknown): UpdateTrouble | undefined =>
  failure instanceof BleFailure ? failure.reason : troubles.find(([kind]) => failure instanceof kind)?.[1];
