import { read, write } from '@/db/core';
import { landscapeOf, resetLandscapeDescription, saveEditedZone, storedZone } from './save-zone';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { recordForm, tryUntilSaved } from '@/data/form';
import { showModalIfNotSmartCapable } from '@/data/smart-watering';
import { trimName } from '@/util/strings';

/** Where the copy of the zone that people are editing stands, and that of what is known of its ground and plants. */
export const smartZonePrefix = 'forms.smart-attributes.data.zone';
export const smartLandscapeDescriptionPrefix = 'forms.smart-attributes.data.landscape-description';

/** The zone that people are editing. All screens about one zone share it: each finds what was entered on another. */
export const zoneForm = recordForm('forms.smart-attributes', {
  newest: edited => storedZone(edited['device-id'], edited.station) ?? edited,
  save: saveEditedZone,
  identity: edited => [edited['device-id'], edited.station],
  tidy: edited => ({ ...edited, zone: trimName(edited.zone) }),
});

/** What people entered for another zone and could not save is tried once more, before its place is taken. */
function saveOtherZone(deviceId: string, station: number): void {
  const edited = read('forms.smart-attributes.data');
  if (edited === undefined || (edited['device-id'] === deviceId && edited.station === station)) return;
  if (storedZone(edited['device-id'], edited.station) !== undefined) void zoneForm.save();
}

/**
 * Takes up this zone for editing, or goes on with it. Each screen about a zone begins with this, so that whatever is
 * entered there belongs to the zone that it shows.
 */
export function openZone(deviceId: string, station: number, signal?: AbortSignal): void {
  const record = storedZone(deviceId, station);
  if (record === undefined) return;
  saveOtherZone(deviceId, station);
  zoneForm.open(record);
  if (record['landscape-description'].id === undefined) {
    void fetch('landscape_descriptions', deviceId, { signal }).then(() => zoneForm.refresh());
  }
}

/** The device whose zone is being edited. */
export const currentDevice = (): DeviceRecord | undefined =>
  read(['records', 'devices', read('forms.smart-attributes.data.device-id', '')]);

export const currentStation = (): number | undefined => read('forms.smart-attributes.data.station');

const enabledPath = `${smartZonePrefix}.smart_watering_enabled` as const;

/** Turns smart watering of the zone on, if its timer is up to it, or off. It counts at once. */
export async function setSmartWatering(enabled: boolean): Promise<void> {
  const device = currentDevice();
  if (device === undefined || (enabled && showModalIfNotSmartCapable(device) !== undefined)) return;
  const station = currentStation();
  write(enabledPath, enabled);
  const saved = await zoneForm.save();
  const isSameZone = currentDevice()?.id === device.id && currentStation() === station;
  // Nobody shall believe that a zone waters by itself when it doesn't.
  if (saved === undefined && isSameZone) write(enabledPath, !enabled);
}

/** Gives the zone's figures their usual values. What was entered for them and not saved yet gives way. */
export async function resetLandscape(): Promise<void> {
  const { 'device-id': deviceId = '', station = 0 } = read('forms.smart-attributes.data') ?? {};
  const known = landscapeOf(deviceId, station);
  const usual = known && (await tryUntilSaved(resetLandscapeDescription, known));
  if (usual === undefined || currentDevice()?.id !== deviceId || currentStation() !== station) return;
  write([
    [smartLandscapeDescriptionPrefix, usual],
    ['forms.smart-attributes.original.landscape-description', usual],
  ]);
}
