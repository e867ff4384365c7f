import { fetch, fetchOnce, isFetched } from '@/data/fetch';
import { landscapeOf, resetLandscapeDescription, saveEditedZone, storedZone } from './save-zone';
import { read, write } from '@/db/core';
import { recordForm, tryUntilSaved } from '@/data/form';
import type { DeviceRecord } from '@/schema/device';
import { askForNewestDevice } from '@/data/newest-device';
import { isDeviceGone } from '@/data/device/gone';
import { isEqual } from '@/util/equal';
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
  sendsByItself: {
    isFit: () => true,
    askForNewest: async ({ 'device-id': id }, signal) => {
      await Promise.all([askForNewestDevice(id, signal), fetch('landscape_descriptions', id, { signal })]);
      // As long as nobody knows the ground, all that was entered for it would look outdated.
      if (!isFetched('landscape_descriptions', id) && !isDeviceGone(id))
        throw new Error('Nobody knows what the ground is like');
    },
  },
});

/** The form holds one zone, so edits of another one are saved first, unless people know that these wait. */
function saveOtherZone(deviceId: string, station: number): void {
  const { data: edited, asked } = read('forms.smart-attributes') ?? {};
  if (edited === undefined || (edited['device-id'] === deviceId && edited.station === station)) return;
  if (isEqual(edited, asked)) return;
  if (storedZone(edited['device-id'], edited.station) !== undefined) void zoneForm.save();
}

/** How old the app's knowledge of a zone may be as its screen opens: another phone may have changed it since. */
const fresh = { seconds: 30 };

/**
 * Takes up this zone for editing, or goes on with it. Each screen about a zone begins with this, so that whatever is
 * entered there belongs to the zone that it shows. The signal tells that people have left the screen.
 */
export function openZone(deviceId: string | undefined, station: number, signal: AbortSignal): void {
  // A link from outside may lead here without a word about the zone.
  if (deviceId === undefined) return;
  const takeUp = () => {
    const record = signal.aborted ? undefined : storedZone(deviceId, station);
    if (record === undefined) return;
    saveOtherZone(deviceId, station);
    zoneForm.open(record);
  };
  takeUp();
  const options = { ...fresh, signal };
  void Promise.all([
    fetchOnce('device', deviceId, options),
    fetchOnce('landscape_descriptions', deviceId, options),
  ]).then(takeUp);
}

/** The device whose zone is being edited. */
const currentDevice = (): DeviceRecord | undefined =>
  read(['records', 'devices', read('forms.smart-attributes.data.device-id', '')]);

export const currentStation = (): number | undefined => read('forms.smart-attributes.data.station');

const enabledPath = `${smartZonePrefix}.smart_watering_enabled` as const;

/** Turns smart watering of the zone on, if its timer is up to it, or off. It counts at once. */
export async function setSmartWatering(enabled: boolean): Promise<void> {
  const device = currentDevice();
  const station = currentStation();
  if (device === undefined || station === undefined) return;
  if (enabled && showModalIfNotSmartCapable(device) !== undefined) return;
  write(enabledPath, enabled);
  if ((await zoneForm.save('dropped')) !== undefined) return;
  // The switch goes back to what holds, so that nobody believes that the zone waters by itself.
  const isEnabled = storedZone(device.id, station)?.zone.smart_watering_enabled ?? false;
  if (currentDevice()?.id === device.id && currentStation() === station) write(enabledPath, isEnabled);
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
