/*
 * Lays down what a user, a mesh, an event, a partner's location and other account records have to
 * look like to be read. The readers are built once, when the module loads, out of the forms, and
 * keep nothing between readings. A field that does not fit is left out and named in the caller's
 * flaws, while a needed one that fails makes its whole record undefined; inside a list that costs
 * just the one entry.
 */
import type {
  AppUpdate,
  DeviceAuthorization,
  EventLog,
  ForYouCard,
  Mesh,
  MobilePushSubscription,
  NetworkTopology,
  SystemStatus,
  User,
  UserPreferences,
} from '@/schema/records';
import type {
  DeroviveConfig,
  DeroviveLinkedDevice,
  DeroviveLocation,
  DeroviveValve,
} from '@/schema/derovive';
import type { FlumeDevice, FlumeLocation } from '@/schema/flume';
import {
  type Reader,
  count,
  either,
  flag,
  list,
  moment,
  needed,
  number,
  only,
  record,
  text,
  time,
  word,
} from './forms';

/**
 * Shared by the user and by the person inside an authorization. None is needed, so a person
 * without a name is still read.
 */
const names = { first_name: text, last_name: text, email: text };

export const userFields = {
  ...names,
  id: needed(text),
  business_name: text,
  roles: list(text),
  preferences: record<UserPreferences>({ units: word, remember_wifi_credentials: flag }),
  has_flume: flag,
  has_derovive: flag,
};
export const user = record<User>(userFields);

/** Not every service writes its ids as texts. */
const foreignId: Reader<string> = {
  // The number 7 becomes '7'. That makes the record a copy but adds no flaw, since nothing was
  // lost.
  read: (value, flaws) => text.read(typeof value === 'number' ? String(value) : value, flaws),
};

/**
 * A member without its device_id drops out and the mesh stays; the flaws then say
 * devices.device_id and devices.entry.
 */
export const mesh = record<Mesh>({
  id: needed(text),
  name: text,
  ble_network_key: text,
  bridge_device_id: text,
  devices: list(record({ device_id: needed(text), ble_device_id: foreignId })),
});

export const topology = record<NetworkTopology>({
  id: needed(text),
  user_id: text,
  network_key: text,
  bridge_devices: list(record({ device_id: needed(text) })),
  devices: list(record({ device_id: needed(text), network_device_id: foreignId })),
});

/**
 * An authorization that lacks either its own id or the device's is none. Both times are epoch
 * milliseconds, so an ISO text there is left out.
 */
export const authorization = record<DeviceAuthorization>({
  id: needed(text),
  device_id: needed(text),
  user_id: text,
  authorization_code: text,
  abilities: record({ manage_users: flag, control_device: flag, control_derovive: flag }),
  user: record(names),
  first_name: text,
  last_name: text,
  heard_at: time,
  named_at: time,
});

/**
 * The kind of message is needed, the id is not. A fault is a text or false: true is left out,
 * while false survives because the readers only take undefined or null for a miss.
 */
export const eventLog = record<EventLog>({
  id: text,
  device_id: text,
  device_name: text,
  device_type: word,
  message_type: needed(text),
  timestamp: moment,
  data: record({
    fault: either(
      text,
      only<false>(value => value === false),
    ),
    stations: list(number),
    smart_accessories: list(number),
    is_connected: flag,
    percent: number,
    flood_alarm_status: text,
    temp_alarm_status: text,
    temp_f: number,
  }),
});

/**
 * Both ids may come as numbers and leave as texts.
 */
export const flumeLocation = record<FlumeLocation>({
  id: needed(foreignId),
  name: text,
  devices: list(record<FlumeDevice>({ id: needed(foreignId), type: number, name: text, last_seen: text })),
});

export const deroviveLocation = record<DeroviveLocation>({
  uid: needed(text),
  name: text,
  user_id: text,
  devices: list(
    record<DeroviveValve>({
      uid: needed(text),
      name: text,
      motor_state: text,
      active: flag,
      alert_count: count,
    }),
  ),
});

/**
 * An entry of the outer list needs no field and stays even when empty; a linked device without its
 * device_id goes.
 */
export const deroviveConfig = record<DeroviveConfig>({
  id: needed(text),
  user_id: text,
  derovive_device_config: list(
    record({
      derovive_location_id: text,
      derovive_location_name: text,
      derovive_device_id: text,
      derovive_device_name: text,
      devices: list(
        record<DeroviveLinkedDevice>({
          device_id: needed(text),
          valve_shutoff_failure: flag,
          off_mode_on_shutoff: flag,
          flood_alert: flag,
        }),
      ),
    }),
  ),
});

/**
 * Every field is needed here, so one that fails costs the whole subscription.
 */
export const pushSubscription = record<MobilePushSubscription>({
  id: needed(text),
  user_id: needed(text),
  token: needed(text),
  service: needed(word),
  app_key: needed(word),
});

export const forYouCard = record<ForYouCard>({
  card_title: text,
  card_description: text,
  card_type: text,
  image_url: text,
  card_cta: record({ cta_text: text, link_url: text }),
  publish_date: text,
});

export const systemStatus = record<SystemStatus>({ status: word, message: text, completion_eta: text });

/**
 * A build stays a text or a number, whichever it came as.
 */
export const appUpdate = record<AppUpdate>({
  id: text,
  os: text,
  environment: text,
  build: either(text, number),
  date: text,
  name: text,
  url: text,
});
