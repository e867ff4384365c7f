import { type TextKey, useT } from '@/locales/core';
import { findMany, isPro, read, readActiveDeviceId, useTracked } from '@/db/core';
import { HeaderTitle } from '../header';
import { fullName } from '@/data/device';

interface GardenTitleProps {
  readonly title: TextKey;
  /** When it isn't the one at hand. */
  readonly deviceId?: string | undefined;
}

/** The title of what shows one garden. Whoever has several, or looks after those of others, reads which one it is. */
export function GardenTitle({ title, deviceId }: GardenTitleProps) {
  const t = useT();
  const garden = useTracked(() => {
    const device = read(['records', 'devices', deviceId ?? readActiveDeviceId() ?? '']);
    const hasSeveral = isPro() || findMany('records.devices', { type: 'sprinkler_timer' }).length > 1;
    return hasSeveral && device !== undefined ? fullName(device) : undefined;
  });
  return <HeaderTitle note={garden}>{t(title)}</HeaderTitle>;
}
