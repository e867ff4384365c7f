import { type TextKey, useT } from '@/locales/core';
import { read, readDevice, useTracked } from '@/db/core';
import { safeZone, zoneName } from '@/data/device';
import { HeaderTitle } from '@/components/core';
import type { ZoneParams } from '@/schema/routes';
import { useAskedZone } from './shown-zone';

interface ZoneHeaderTitleProps extends Partial<ZoneParams> {
  readonly title: TextKey;
}

/** What the screen is for, and the zone that it is about. */
export function ZoneHeaderTitle({ title, ...asked }: ZoneHeaderTitleProps) {
  const t = useT();
  const { device_id, station } = useAskedZone(asked);
  const name = useTracked(() => {
    const device = readDevice(device_id);
    // A new name counts from the moment that it was entered. The zone may be gone.
    const edited = read('forms.smart-attributes.data');
    const isEdited = edited?.['device-id'] === device_id && edited.station === station;
    const zone = safeZone(device, station) && (isEdited ? edited.zone : safeZone(device, station));
    return zone && zoneName(device, zone);
  });
  return <HeaderTitle note={name}>{t(title)}</HeaderTitle>;
}
