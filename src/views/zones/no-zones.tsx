import { Button, EmptyList } from '@/components/core';
import { editZones } from '@/data/zones';
import { useT } from '@/locales/core';

/** Nothing is watered yet: leads to the choice of zones. */
export function NoZones({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  return (
    <EmptyList title={t('no-zones.title')}>
      <Button onPress={() => editZones(deviceId)}>{t('zone.no-zones')}</Button>
    </EmptyList>
  );
}
