import { EmptyList, Page } from '@/components/core';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Somebody has removed the zone that the screen is about. What isn't loaded yet is not gone. */
export function GoneZone({ device_id }: { readonly device_id: string }) {
  const t = useT();
  const isKnown = useRead(['records', 'devices', device_id, 'zones']) !== undefined;
  return (
    isKnown && (
      <Page>
        <EmptyList title={t('zone.gone')} />
      </Page>
    )
  );
}
