import { cards } from '@/models/cards';

/*
 * How a device makes itself known over Bluetooth: the maker's two bytes, the type's code, flags, a byte that nobody
 * reads, and the last three bytes of its MAC address, the last one first. The
 * maker's bytes are ASSUMED, until the firmware confirms them. The codes stand on the models' cards.
 */

export const manufacturerPrefixes: readonly (readonly [number, number])[] = [[0x4e, 0x58]];

export const advertisedFlags = {
  /** The address follows. */
  hasAddress: 0x10,
  isInBootloader: 0x20,
  bit6: 0x40,
  /** It belongs to nobody yet. */
  isNotProvisioned: 0x80,
} as const;

/** What the hardware versions of devices begin with, by the code of their type. */
export const advertisedTypes = Object.values(cards).map(
  ({ advertises, codes }) => [advertises, codes[0]] as const,
);
