import { read, useRead, write } from '@/db/core';
import { saveEditedZone, storedZone } from '@/data/landscape/save-zone';
import { savingModal, showWhile, tryUntilSaved } from '@/data/form';
import { smartZonePrefix, zoneForm } from '@/data/landscape';
import type { EditedZone } from '@/schema/forms/smart-attributes';
import type { Zone } from '@/schema/device';
import type { ZoneParams } from '@/schema/routes';
import { safeZone } from '@/data/device';

const isAbout = (edited: EditedZone | undefined, { device_id, station }: ZoneParams) =>
  edited?.['device-id'] === device_id && edited.station === station;

/** The zone with what people have entered, also on another screen about it. */
export function useEditedZone(shown: ZoneParams): Zone | undefined {
  const edited = useRead('forms.smart-attributes.data');
  const device = useRead(['records', 'devices', shown.device_id]);
  if (edited !== undefined && isAbout(edited, shown)) return edited.zone;
  return device && safeZone(device, shown.station);
}

/** Changes the zone as people edit it. What comes so late that they edit another one changes nothing there. */
export function changeZone(shown: ZoneParams, change: Partial<Zone>): boolean {
  const edited = read('forms.smart-attributes.data');
  if (edited === undefined || !isAbout(edited, shown)) return false;
  write(smartZonePrefix, { ...edited.zone, ...change });
  return true;
}

/** Saves a photo of the zone at once, whatever people do by the time it is there. */
export async function saveZonePhoto(shown: ZoneParams, image_data: string): Promise<void> {
  if (changeZone(shown, { image_data })) {
    await showWhile(savingModal, zoneForm.save());
    return;
  }
  const stored = storedZone(shown.device_id, shown.station);
  if (stored === undefined) return;
  await tryUntilSaved(saveEditedZone, { ...stored, zone: { ...stored.zone, image_data } });
}
