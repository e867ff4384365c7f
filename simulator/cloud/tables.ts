import type { DeroviveConfig, DeroviveLocation } from '@/schema/derovive';
import type {
  DeviceAuthorization,
  EventLog,
  LandscapeDescription,
  Mesh,
  MobilePushSubscription,
  NetworkTopology,
  OpenRecord,
  User,
  WateringEvent,
} from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import type { Fields } from '../http/fields';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { randomBytes } from 'node:crypto';

type Stored<Item> = Item & { readonly id: string };

/** The records of one kind, by id, in the order in which they were made. */
export class Table<Item extends { readonly id: string }> {
  readonly #records = new Map<string, Item>();

  get all(): readonly Item[] {
    return [...this.#records.values()];
  }

  find(id: string): Item | undefined {
    return this.#records.get(id);
  }

  put(record: Item): Item {
    this.#records.set(record.id, record);
    return record;
  }

  /** Lays the fields over the record, or makes a new one of them. Like the cloud, it takes the fields as they come. */
  merge(id: string | undefined, fields: Fields): Item {
    const kept = id === undefined ? undefined : this.find(id);
    return this.put({ ...kept, ...fields, id: id ?? newId() } as unknown as Item);
  }

  remove(id: string): void {
    this.#records.delete(id);
  }

  removeWhere(isMeant: (record: Item) => boolean): void {
    for (const record of this.all) if (isMeant(record)) this.remove(record.id);
  }
}

export const newId = (): string => randomBytes(12).toString('hex');

/** All that the cloud keeps. */
export const emptyTables = () => ({
  users: new Table<User>(),
  devices: new Table<DeviceRecord>(),
  sprinkler_timer_programs: new Table<Stored<SprinklerTimerProgram>>(),
  meshes: new Table<Mesh & { readonly user_id?: string }>(),
  network_topologies: new Table<NetworkTopology>(),
  device_authorizations: new Table<DeviceAuthorization>(),
  landscape_descriptions: new Table<LandscapeDescription>(),
  watering_events: new Table<WateringEvent>(),
  event_logs: new Table<Stored<EventLog>>(),
  mobile_push_subscriptions: new Table<MobilePushSubscription>(),
  firmware_versions: new Table<Stored<OpenRecord>>(),
  user_feedback: new Table<Stored<OpenRecord>>(),
  flume_locations: new Table<Stored<OpenRecord>>(),
  derovive_locations: new Table<Stored<DeroviveLocation>>(),
  derovive_configs: new Table<DeroviveConfig>(),
  /** The test builds of the app on offer. */
  app_builds: new Table<Stored<OpenRecord>>(),
});

export type Tables = ReturnType<typeof emptyTables>;
export type TableName = keyof Tables;
export type RecordOf<Name extends TableName> = ReturnType<Tables[Name]['put']>;
