import { TabStrip } from '@/components/core';
import { useT } from '@/locales/core';
import { write } from '@/db/core';

interface ForYouHeaderProps {
  /** The name of the first tab, which shows the device. */
  readonly label: string;
  readonly isForYouChosen: boolean;
  readonly hasShop: boolean;
  /** Back to the device. */
  readonly onFirstTab: () => void;
}

/** Two tabs: the device, and what else there is for its owner. */
export function ForYouHeader({ label, isForYouChosen, hasShop, onFirstTab }: ForYouHeaderProps) {
  const t = useT();
  return (
    <TabStrip
      logId="home-tab"
      tabs={[
        { name: 'device', label },
        { name: 'for-you', label: t(hasShop ? 'shop' : 'home.for-you') },
      ]}
      chosen={isForYouChosen ? 'for-you' : 'device'}
      onChoose={name => (name === 'device' ? onFirstTab() : write('navigation.tab', name))}
    />
  );
}
