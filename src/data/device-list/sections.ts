import { type ListedDevice, type ListedTimer, ownerOf } from './devices';
import { read, readActiveDeviceId } from '@/db/core';
import { groupBy } from '@/util/collection';
import { t } from '@/locales/core';
import { worstSensor } from '@/data/flood-sensors';

/** The key of the section with the devices that were used last; no person has this id. */
const lastAccessedKey = 'last-accessed';

export interface DeviceSection {
  readonly key: string;
  readonly title: string;
  readonly isFolded: boolean;
  readonly data: readonly ListedDevice[];
}

const types: readonly (string | undefined)[] = [
  'sprinkler_timer',
  'bridge',
  'flood_sensor',
  'derovive_device',
];

const rankOf = ({ type }: ListedDevice) => (types.includes(type) ? types.indexOf(type) : types.length);

const byName = (one: { readonly name?: string }, other: { readonly name?: string }) =>
  (one.name ?? '').localeCompare(other.name ?? '');

/** The active device comes first, then those used last, then timers before hubs before sensors, each by name. */
function sortDevices(devices: readonly ListedDevice[]): readonly ListedDevice[] {
  const activeId = readActiveDeviceId();
  const usedAt = (device: ListedDevice) => device['last-accessed'] ?? 0;
  return devices
    .toSorted(byName)
    .toSorted((one, other) => rankOf(one) - rankOf(other))
    .toSorted((one, other) => usedAt(other) - usedAt(one))
    .toSorted((one, other) => Number(other.id === activeId) - Number(one.id === activeId));
}

const isSensor = (device: ListedDevice): device is ListedTimer => device.type === 'flood_sensor';

/** All flood sensors of one owner stand in one row: their home shows them together. All is well when none is worse. */
function foldFloodSensors(devices: readonly ListedDevice[]): readonly ListedDevice[] {
  const sensors = devices.filter(isSensor);
  const first = sensors.find(({ id }) => id === readActiveDeviceId()) ?? sensors[0];
  if (first === undefined) return devices;
  const others = devices.filter(device => !isSensor(device));
  return [...others, { ...first, ...worstSensor(sensors), id: first.id, name: t('flood-sensors') }];
}

function titleOf(key: string, [device]: readonly ListedDevice[]): string {
  if (key === lastAccessedKey) return t('switch-devices.last-used');
  if (key === '' || key === read('common.session.user_id') || device === undefined) {
    return t('switch-devices.my-devices');
  }
  return ownerOf(device) ?? t('switch-devices.shared');
}

/** The devices by their owners: those used last come first, then one's own, then the others' by their names. */
export function groupDevicesByUser(
  devices: readonly ListedDevice[],
  groupFloodSensors = false,
): readonly DeviceSection[] {
  // What people search for shows, wherever it lies.
  const isSearching = read('forms.device-list.search-text') !== undefined;
  const folded = isSearching ? {} : read('forms.device-list-collapsed', {});
  const groups = groupBy(devices, device =>
    device['last-accessed'] === undefined ? (device.user_id ?? '') : lastAccessedKey,
  );
  const sections = [...groups].map(([key, group]) => {
    const isFolded = folded[key] !== undefined;
    const shown = groupFloodSensors ? foldFloodSensors(group) : group;
    return { key, title: titleOf(key, group), isFolded, data: isFolded ? [] : sortDevices(shown) };
  });
  const mine = t('switch-devices.my-devices');
  const rank = ({ key, title }: DeviceSection) => (key === lastAccessedKey ? 0 : title === mine ? 1 : 2);
  return sections
    .toSorted((one, other) => one.title.localeCompare(other.title))
    .toSorted((one, other) => rank(one) - rank(other));
}
