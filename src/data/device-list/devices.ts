import { type DeroviveDevice, getDeroviveDevices } from '@/data/derovive';
import { fmtMac, formatAddress } from '@/util/strings';
import { isPro, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { deviceToOwnerName } from '@/data/device';

interface LastAccess {
  /** Only on the second mention of a device, among those used last. */
  readonly 'last-accessed'?: number;
}

export type ListedTimer = DeviceRecord & LastAccess;
export type ListedValve = DeroviveDevice & LastAccess;
export type ListedDevice = ListedTimer | ListedValve;

export const isValve = (device: ListedDevice): device is ListedValve => device.type === 'derovive_device';

const rememberedCount = 10;

/** Professionals find the devices that they turned to last once more, on top of the list. */
function lastAccessed(devices: readonly ListedDevice[]): readonly ListedDevice[] {
  if (!isPro()) return [];
  const byId = new Map(devices.map(device => [device.id, device]));
  return Object.values(read('records.last-accessed', {}))
    .toSorted((one, other) => other['last-accessed'] - one['last-accessed'])
    .flatMap(({ id, 'last-accessed': at }) => {
      const device = byId.get(id);
      return device === undefined ? [] : [{ ...device, 'last-accessed': at }];
    })
    .slice(0, rememberedCount);
}

/** The name of whoever the device belongs to, as far as it is known. */
export const ownerOf = (device: ListedDevice): string | undefined =>
  deviceToOwnerName(isValve(device) ? { id: device.id, user_id: device.user_id } : device);

const textsOf = (device: ListedDevice): readonly (string | undefined)[] =>
  isValve(device)
    ? [device.name, ownerOf(device)]
    : [
        device.mac_address,
        fmtMac(device.mac_address),
        device.name,
        formatAddress(device.address ?? {}, ' '),
        ownerOf(device),
      ];

/** A list says "12 Rose Lane, Springfield": what stands between the words is of no interest. */
const wordsOf = (text = ''): string =>
  text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean)
    .join(' ');

/** Each word that people type begins one that they read: "front hill" for the front garden in Hill Road. */
function hasWords(wanted: string, texts: readonly string[]): boolean {
  const shown = texts.join(' ').split(' ');
  return wanted.split(' ').every(word => shown.some(one => one.startsWith(word)));
}

/** People find a device by any part of its name, its address there or in the network, or its owner's name. */
export function getDevicesMatching<Device extends ListedDevice>(
  text: string,
  devices: readonly Device[],
): readonly Device[] {
  const wanted = wordsOf(text);
  if (wanted === '') return devices;
  return devices.filter(device => {
    const texts = textsOf(device).map(text => wordsOf(text));
    return texts.some(one => one.includes(wanted)) || hasWords(wanted, texts);
  });
}

/** All devices that people can reach, as far as they are of the wanted kind and fit what is searched for. */
export function listDevices(
  isWanted: (device: ListedDevice) => boolean = () => true,
): readonly ListedDevice[] {
  const devices = [...Object.values(read('records.devices', {})), ...getDeroviveDevices()].filter(isWanted);
  return getDevicesMatching(read('forms.device-list.search-text', ''), [
    ...devices,
    ...lastAccessed(devices),
  ]);
}
