import { type TextKey, useT } from '@/locales/core';
import { isPro, read, readActiveDeviceId, useTracked } from '@/db/core';
import { HeaderTitle } from '../header';
import { nameAndStreet } from '@/data/device';

interface GardenTitleProps {
  readonly title: TextKey;
  /** When it isn't the one at hand. */
  readonly deviceId?: string | undefined;
}

/** The title of what shows one garden. Professionals, who turn from one to the next, read which one that is. */
export function GardenTitle({ title, deviceId }: GardenTitleProps) {
  const t = useT();
  const garden = useTracked(() => {
    const device = read(['records', 'devices', deviceId ?? readActiveDeviceId() ?? '']);
    return isPro() && device !== undefined ? nameAndStreet(device) : undefined;
  });
  return <HeaderTitle note={garden}>{t(title)}</HeaderTitle>;
}
