import { type ListPage, devicesOn, pageOf, pageSize } from './pages';
import { type Page, failed, readFetchMeta, recordFetch } from '@/data/fetch-times';
import { kinds, needed, record } from '@/db/reader';
import type { DeviceRecord } from '@/schema/device';
import { fetchDeviceHubs } from './hubs';
import { graphQuery } from '@/lib/http';
import { momentNow } from '@/data/device/heard';
import { updateDevices } from './devices';

const type = 'graph.search-devices';

const fields = [
  'address',
  'type',
  'hardware_version',
  'id',
  'image_url',
  'is_connected',
  'last_connected_at',
  'mac_address',
  'name',
  'network_interface',
  'user_id',
  'zones',
  'mesh_id',
  'network_topology_id',
  'num_stations',
  'status',
  ['user', 'first_name', 'last_name', 'id'],
] as const;

const answer = record<{ readonly devices: ListPage<DeviceRecord> }>({
  devices: needed(pageOf(kinds.devices)),
});

type Search = Page & { readonly text?: string };

/** People search for what they read, not for an expression: a bracket is a bracket. */
const contains = (text: string) => ({
  $regex: text.replaceAll(/[\\^$.*+?()[\]{}|]/g, String.raw`\$&`),
  $options: 'i',
});

/** People read an address with commas, and the cloud may keep it without. */
const inAddress = (text: string) => {
  const { $regex, $options } = contains(text);
  return { $regex: $regex.replaceAll(/[\s,]+/g, String.raw`[\s,]+`), $options };
};

/** Devices in whose record the text stands: their MAC address without its colons, their name, place or owner. */
function whereFound(text: string): readonly object[] {
  const found = contains(text);
  const mac = text.replaceAll(':', '');
  const [, firstName = '', lastName = ''] = /^(.+)\s+(\S+)$/.exec(text) ?? [];
  return [
    ...(mac === '' ? [] : [{ mac_address: contains(mac) }]),
    { address: inAddress(text) },
    ...['name', 'user.first_name', 'user.last_name'].map(field => ({ [field]: found })),
    ...(lastName === ''
      ? []
      : [{ 'user.first_name': contains(firstName), 'user.last_name': contains(lastName) }]),
  ];
}

/** One page of the person's devices, or of those in whose record the text stands. */
export async function searchDevices(params: Search | undefined, signal: AbortSignal) {
  const askedAt = momentNow();
  const { page = 1, 'per-page': size = pageSize, text = '' } = params ?? {};
  const query = {
    ...(text.trim() !== '' && { $or: whereFound(text.trim()) }),
    sort: 'user.first_name',
    page,
    'per-page': size,
  };
  const devicesById = await graphQuery(['devices', query, ...fields], {
    logTag: type,
    signal,
    reads: answer,
    success: ({ devices }) => {
      updateDevices(devices.items, fields.flat(), askedAt);
      return devicesOn(devices, size);
    },
    error: (reason): undefined => {
      const { at, ...pages } = readFetchMeta(type, params);
      failed(type, params, 'Error in :graph.search-devices with params', query)(reason);
      // The pages that came before stay, and the list goes on after them.
      if (at !== undefined) recordFetch(type, { ...params, ...pages });
    },
  });
  await fetchDeviceHubs(Object.values(devicesById ?? {}), signal);
  return devicesById;
}
