import { read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { Gone } from '@/data/form/saved';
import type { SmartWatering } from '@/schema/forms/programs';
import { recordForm } from '@/data/form';
import { saveEditedDevice } from '@/data/device-form';
import { showModalIfNotSmartCapable } from './preconditions';
import { updateZones } from '@/models/sprinkler-timer';

const path = 'forms.programs.smart-watering';

const smartWateringOf = (device: DeviceRecord | undefined): SmartWatering | undefined =>
  device && {
    id: device.id,
    suggested_start_time: device.suggested_start_time ?? null,
    zones: Object.fromEntries(
      (device.zones ?? []).map(zone => [zone.station, zone.smart_watering_enabled === true]),
    ),
  };

const form = recordForm(path, {
  newest: ({ id }) => smartWateringOf(read(['records', 'devices', id])),
  save: async ({ id, suggested_start_time, zones }) => {
    const device = read(['records', 'devices', id]);
    if (device === undefined) return { failure: new Gone('This timer is gone') };
    const { zones: before = {} } = smartWateringOf(device) ?? {};
    // A zone that nobody has switched here isn't said to be off: it may not tell, and somebody else may turn it on.
    const changed = updateZones(device, zone => {
      const { [zone.station]: smart_watering_enabled } = zones;
      return smart_watering_enabled === before[zone.station] ? zone : { ...zone, smart_watering_enabled };
    });
    const { record, failure } = await saveEditedDevice({
      ...changed,
      status: undefined,
      suggested_start_time,
    });
    return { record: smartWateringOf(record), failure };
  },
});

/** Takes up the smart watering of this timer, as it is now. */
export function openSmartZones(deviceId: string): void {
  const current = smartWateringOf(read(['records', 'devices', deviceId]));
  if (current !== undefined) form.open(current);
}

/** Each change counts at once. One that could not be saved is taken back: the screen says what is. */
async function change(changed: SmartWatering): Promise<void> {
  write(`${path}.data`, changed);
  if ((await form.save('dropped')) !== undefined) return;
  const isShown = read(`${path}.data.id`) === changed.id;
  form.discard(changed);
  if (isShown) openSmartZones(changed.id);
}

/** Lets smart watering look after these zones, if their timer is up to it, or no longer. */
export async function setSmartZones(stations: readonly number[], enabled: boolean): Promise<void> {
  const edited = read(`${path}.data`);
  const device = read(['records', 'devices', edited?.id ?? '']);
  if (edited === undefined || device === undefined) return;
  if (enabled && showModalIfNotSmartCapable(device) !== undefined) return;
  const zones = Object.fromEntries(stations.map(station => [station, enabled]));
  await change({ ...edited, zones: { ...edited.zones, ...zones } });
}

/** Sets when smart watering starts; without a time it decides itself. */
export async function setSmartStart(suggested_start_time: string | null): Promise<void> {
  const edited = read(`${path}.data`);
  if (edited !== undefined) await change({ ...edited, suggested_start_time });
}
