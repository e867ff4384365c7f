/*
 * How a device makes itself known over Bluetooth: the maker's two bytes, the type's code, flags, a byte that nobody
 * reads, and the last three bytes of its MAC address, the last one first. ASSUMED, until the firmware confirms them:
 * the maker's bytes and the codes.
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
export const advertisedTypes: Readonly<Record<number, string>> = {
  1: 'rk40',
  2: 'rk40i',
  3: 'rk40h',
  4: 'rk40hi',
  5: 'rk40e',
  6: 'rk40ei',
  7: 'rk40eh',
  8: 'rk40f',
  9: 'rk40fh',
  10: 'rkg4sh',
  11: 'rk41g2',
  12: 'rk41g2h',
  13: 'rk41e',
  14: 'rk41eh',
  15: 'rk41f',
  16: 'rk41fh',
  17: 'rkg5s',
  18: 'rkg5sh',
  19: 'rk42',
  20: 'rk42h',
  21: 'rk42hi',
  22: 'kzx700',
  23: 'dp41',
  24: 'dp41a',
  25: 'dp41g2',
  26: 'dp51',
  27: 'dp51a',
  28: 'dp52',
  29: 'dp52a',
  30: 'dp54',
  31: 'dp54a',
  32: 'jnv',
  33: 'pdg',
  40: 'tl1',
  41: 'tl1g2',
  42: 'wd1',
  43: 'tl1s',
};
