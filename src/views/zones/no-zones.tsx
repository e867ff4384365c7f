import { Button, ScrollView, Text } from '@/components/core';
import { Picture } from '@/components/art/picture';
import { editZones } from '@/data/zones';
import { useT } from '@/locales/core';

/** Nothing is watered yet: leads to the choice of zones. */
export function NoZones({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  return (
    <ScrollView contentContainerStyle={['flex-grow-1', 'center-center', 'p-20', { gap: 16 }]}>
      <Picture name="underground-sprinkler" size={120} />
      <Text accessibilityRole="header" style="h2">
        {t('no-zones.title')}
      </Text>
      <Button onPress={() => editZones(deviceId)}>{t('zone.no-zones')}</Button>
    </ScrollView>
  );
}
