import type { DeviceRecord, Zone } from '@/schema/device';
import { isBleConnected, saveDevice } from '@/data/device';
import { letGoOfZones, noteRemovedZones } from '@/data/program/removed-zones';
import { read, readDevice, write } from '@/db/core';
import { recordForm, savingModal, showWhile } from '@/data/form';
import type { Saved } from '@/data/form/saved';
import type { ZoneList } from '@/schema/forms/zones';
import { byStation } from '@/models/sprinkler-timer';
import { createZone } from './create-zone';
import { fetch } from '@/data/fetch';
import { isEqual } from '@/util/equal';
import { syncBle } from '@/data/active-device/sync-ble';
import { warn } from '@/util/log';

const listOf = ({ id, zones = [] }: DeviceRecord): ZoneList => ({
  id,
  zones: Object.fromEntries(zones.map(zone => [zone.station, zone])),
});

export const zonesIn = ({ zones }: ZoneList): readonly Zone[] =>
  Object.values(zones)
    .filter(zone => zone !== undefined)
    .toSorted(byStation);

/** A device that is linked to the phone hears of its zones from there. */
async function tellDevice(deviceId: string): Promise<void> {
  const device = readDevice(deviceId);
  if (!isBleConnected(device)) return;
  await syncBle(device, new AbortController().signal).catch(failure =>
    warn('Could not bring the device in step:', failure),
  );
}

/**
 * Saves which zones the device has, then brings into line what depends on them: programs, photos, and what the
 * cloud knows of the soil. A step that failed is the first one of the next try.
 */
async function saveZones(list: ZoneList): Promise<Saved<ZoneList>> {
  const device = readDevice(list.id);
  const before = (device.zones ?? []).toSorted(byStation);
  const zones = zonesIn(list);
  if (!isEqual(zones, before)) {
    const gone = before.filter(({ station }) => list.zones[station] === undefined).map(zone => zone.station);
    const note = () => noteRemovedZones(list.id, gone, zones.length === 0);
    note();
    const saved = await saveDevice({ ...device, zones });
    if (saved.record === undefined) return { failure: saved.failure };
    // While they were still there, nothing was to be done about them.
    note();
  }
  const { failure } = await letGoOfZones(list.id);
  await Promise.all([fetch('zone-images', list.id), fetch('landscape_descriptions', list.id)]);
  void tellDevice(list.id);
  const record = listOf(readDevice(list.id));
  return failure === undefined ? { record } : { record, failure };
}

const zoneList = recordForm('forms.zone-list', {
  newest: ({ id }) => {
    const device = read(['records', 'devices', id]);
    return device && listOf(device);
  },
  save: saveZones,
});

const setEditing = (isEditing: boolean) => write('forms.zone-list.editing?', isEditing);

/** Lets people choose the zones of the device. */
export function editZones(deviceId: string): void {
  zoneList.open(listOf(readDevice(deviceId)));
  setEditing(true);
}

/** Forgets what was changed and not saved. What is on its way people still hear of. */
export function stopEditingZones(): void {
  const list = read('forms.zone-list.data');
  if (list !== undefined && !zoneList.isLeaving(list)) zoneList.discard();
  setEditing(false);
}

/** One zone for each station of the device that has none yet. */
export function getNonActiveZones(device: DeviceRecord, active: readonly Zone[]): readonly Zone[] {
  const stations = Array.from({ length: device.num_stations ?? 0 }, (_, index) => index + 1);
  return stations
    .filter(station => !active.some(zone => zone.station === station))
    .map(station => createZone(device, station));
}

const put = (changes: ZoneList['zones']) =>
  write('forms.zone-list.data.zones', { ...read('forms.zone-list.data.zones'), ...changes });

export const addZones = (zones: readonly Zone[]): void =>
  put(Object.fromEntries(zones.map(zone => [zone.station, zone])));

export const removeZones = (zones: readonly Zone[]): void =>
  put(Object.fromEntries(zones.map(({ station }) => [station, undefined])));

/** Saves what people chose. Until all of it is done, they go on choosing, unless they have left. */
export async function saveZoneList(): Promise<void> {
  const list = read('forms.zone-list.data');
  await showWhile(savingModal, zoneList.save());
  // People may have gone on to another device meanwhile.
  if (read('forms.zone-list.data.id') !== list?.id) return;
  // Who has left and gives up shall not find the zones gone from the next choice.
  if (read('forms.zone-list.editing?') !== true || !zoneList.isEdited()) stopEditingZones();
}
