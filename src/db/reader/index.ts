import type { DeviceLastAccess, ImageRecord, OpenRecord, Records } from '@/schema/records';
import { type Reader, count, list, mapOf, needed, record, text, time } from './forms';
import {
  appUpdate,
  authorization,
  deroviveConfig,
  deroviveLocation,
  eventLog,
  flumeLocation,
  forYouCard,
  mesh,
  pushSubscription,
  topology,
  user,
} from './account';
import { deviceAsset, savedProgram, waterBook, wateringEvent } from './watering';
import { helpCategory, helpIndex, helpIndexEntry } from './help';
import type { FetchMeta } from '@/schema/app-db';
import { device } from './device';
import { landscapeDescription } from './landscape';
import { returning } from './as-it-came';
import { warn } from '@/util/log';

export * from './forms';
export { type Shortened, giveBack } from './as-it-came';

const image = record<ImageRecord>({ station: count, image_url: text, image_data: text });

/** Each kind of record as the app takes it, whether it comes from the cloud, a device or the phone's own memory. */
export const kinds = {
  user: returning(user),
  users: returning(user),
  devices: returning(device),
  sprinkler_timer_programs: returning(savedProgram),
  meshes: returning(mesh),
  network_topologies: returning(topology),
  device_authorizations: returning(authorization),
  landscape_descriptions: returning(landscapeDescription),
  water: waterBook,
  watering_events: wateringEvent,
  event_logs: eventLog,
  flume_locations: flumeLocation,
  derovive_locations: deroviveLocation,
  derovive_configs: returning(deroviveConfig),
  mobile_push_subscriptions: pushSubscription,
  help_categories: helpCategory,
  help_indexes: helpIndex,
  master_help_index: mapOf(helpIndexEntry),
  support_chats: record<OpenRecord>({ id: text }),
  for_you: list(forYouCard),
  'app-update': appUpdate,
  'last-accessed': record<DeviceLastAccess>({ id: needed(text), 'last-accessed': needed(time) }),
  'device-assets': deviceAsset,
  'device-images': image,
} as const satisfies { readonly [Type in keyof Records]-?: Reader<unknown> };

/** When something was fetched. */
export const fetchMeta = record<FetchMeta>({ page: count, 'per-page': count, at: time });

const shownFlaws = 8;

/**
 * What came from outside, as far as it can be read. The log tells which fields were left out; what they held may be a
 * secret, and stands nowhere.
 */
export function readFrom<Value>(source: string, reader: Reader<Value>, value: unknown): Value | undefined {
  const flaws: string[] = [];
  const read = reader.read(value, flaws);
  if (read === undefined) warn('Could not read', source, flaws.slice(-1));
  else if (flaws.length > 0) {
    warn(`Left out ${flaws.length} times in`, source, [...new Set(flaws)].slice(0, shownFlaws));
  }
  return read;
}
