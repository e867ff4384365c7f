import type { DeviceRecord } from '@/schema/device';
import { Text } from '@/components/core';
import { runOf } from '@/data/watering-status/run';
import { useT } from '@/locales/core';
import { zoneTextNumberName } from '@/data/device';

/** Names the zone that gets water, which may be another one than people look at. */
export function NowWatering({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const station = runOf(device)?.current_station;
  return (
    station !== undefined && (
      <Text style={['h2', 'text-center']}>{t('zone.now-watering', zoneTextNumberName(device, station))}</Text>
    )
  );
}
