import { Icon } from '../icons/icon';
import type { StyleRef } from '@/styles/theme';

interface RssiIconProps {
  /** From 0 to 1, as `rssiStrength` tells it. */
  readonly strength: number | undefined;
  readonly style?: StyleRef;
}

const icons = ['wifi-strength-1', 'wifi-strength-2', 'wifi-strength-3', 'wifi-strength-4'] as const;

/** The strength of a signal in bars; nothing when it is not known. */
export function RssiIcon({ strength, style }: RssiIconProps) {
  if (strength === undefined) return null;
  return <Icon name={icons[Math.floor(strength * 4)] ?? 'wifi-strength-4'} style={style} />;
}
