import { Text, View } from '@/components/core';
import { useT } from '@/locales/core';

interface WateringInProgressProps {
  readonly deviceId: string;
}

/** What a timer shows while it waters: the dial or the cards, and how to skip and stop. */
export function WateringInProgress(_props: WateringInProgressProps) {
  const t = useT();
  return (
    <View style="card">
      <Text>{t('not-here-yet.home')}</Text>
    </View>
  );
}
