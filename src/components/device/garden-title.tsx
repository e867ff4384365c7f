import { type TextKey, useT } from '@/locales/core';
import { isPro, readActiveDevice, useTracked } from '@/db/core';
import { HeaderTitle } from '../header';
import { nameAndStreet } from '@/data/device';

function gardenAtHand(): string | undefined {
  const device = readActiveDevice();
  return isPro() && device !== undefined ? nameAndStreet(device) : undefined;
}

/** The title of a tab. Professionals, who turn from garden to garden, read which one it shows. */
export function GardenTitle({ title }: { readonly title: TextKey }) {
  const t = useT();
  return <HeaderTitle note={useTracked(gardenAtHand)}>{t(title)}</HeaderTitle>;
}
