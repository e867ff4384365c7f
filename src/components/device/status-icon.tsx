/*
 * Draws the sign that statusSign works out for a device, with a translated label for those who
 * can't see it.
 */
import type { DeviceRecord } from '@/schema/device';
import { Picture } from '../art/picture';
import type { StyleRef } from '@/styles/theme';
import { statusSign } from './status-sign';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface StatusIconProps {
  readonly device: DeviceRecord;
  readonly style?: StyleRef;
}

/** Says at a glance how the device is. */
export function StatusIcon({ device, style }: StatusIconProps) {
  const t = useT();
  const sign = useTracked(() => statusSign(device));
  // Undefined means that nothing is wrong as far as known, but the connection isn't known either;
  // no sign is shown then.
  if (sign === undefined) return null;
  return <Picture name={sign} size={24} style={style} label={t(`device-sign.${sign}`)} />;
}
