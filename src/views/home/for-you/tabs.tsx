import { hasForYou, hasShop, readForYouCards } from '@/data/fetch/for-you';
import { readDevice, useTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { ForYouHeader } from './for-you-header';
import { ForYouScreen } from './for-you-screen';
import { useT } from '@/locales/core';

interface TabsProps {
  readonly deviceId: string;
  readonly isForYouChosen: boolean;
}

/** The tips and offers that go with the device. */
export function ForYou({ device }: { readonly device: DeviceRecord }) {
  const cards = useTracked(() => readForYouCards(device));
  return <ForYouScreen cards={cards} hasShop={hasShop(device)} />;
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
