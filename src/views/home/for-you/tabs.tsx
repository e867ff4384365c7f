import { hasForYou, hasShop } from '@/data/for-you';
import { readDevice, useTracked, write } from '@/db/core';
import { ForYouHeader } from './for-you-header';
import { useT } from '@/locales/core';

interface TabsProps {
  readonly deviceId: string;
  readonly isForYouChosen: boolean;
}

/** Leads from the device to what else there is for its owner, and back. */
export function Tabs({ deviceId, isForYouChosen }: TabsProps) {
  const t = useT();
  const isShown = useTracked(() => hasForYou(readDevice(deviceId)));
  const shop = useTracked(() => hasShop(readDevice(deviceId)));
  return (
    isShown && (
      <ForYouHeader
        label={t('for-you.schedule')}
        isForYouChosen={isForYouChosen}
        hasShop={shop}
        onFirstTab={() => write('navigation.tab', 'schedule')}
      />
    )
  );
}
