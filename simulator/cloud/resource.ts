import type { Call, Routes } from '../http/routes';
import { type Fields, countOf, isFields } from '../http/fields';
import type { RecordOf, TableName } from './tables';
import { badField, notAuthorized, notFound } from './refusal';
import type { User } from '@/schema/records';
import type { World } from '../world';
import { usableDevice } from './access';

/** A request of someone who is signed in. */
export interface MemberCall extends Call {
  readonly world: World;
  readonly user: User;
}

export type ApiRoutes = Routes<MemberCall>;

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** What the cloud does with the records of one kind; a new kind is one such entry. */
export interface Resource<Name extends TableName> {
  readonly table: Name;
  /** The name under which an app sends one record. */
  readonly type: string;
  /** What an app may ask for; everything, when this is left out. */
  readonly methods?: readonly Method[];
  /** Asked for by a device's id, all of that device's records come. */
  readonly byDevice?: boolean;
  readonly sees: (call: MemberCall, record: RecordOf<Name>) => boolean;
  /** Who may change a record; whoever sees it, when this is left out. */
  readonly changes?: (call: MemberCall, record: RecordOf<Name>) => boolean;
  readonly removes?: (call: MemberCall, record: RecordOf<Name>) => boolean;
  /** Refuses what is sent, or answers what of it is kept. */
  readonly accepts?: (call: MemberCall, fields: Fields, before: RecordOf<Name> | undefined) => Fields;
  readonly saved?: (call: MemberCall, record: RecordOf<Name>) => void;
  readonly removed?: (call: MemberCall, record: RecordOf<Name>) => void;
}

/** The record inside a request's body. */
export function unwrap({ body }: Call, ...types: readonly string[]): Fields {
  const fields = types.map(type => body[type]).find(isFields);
  if (!fields) throw badField(types[0] ?? '', "can't be blank");
  return fields;
}

const defaultPage = 20;

/** The page that was asked for, or the whole list. */
export function pageOf<Item>(items: readonly Item[], page: unknown, perPage: unknown): readonly Item[] {
  if (page === undefined || page === null) return items;
  const size = countOf(perPage, defaultPage);
  const start = (countOf(page, 1) - 1) * size;
  return items.slice(start, start + size);
}

/** Whether the record has the asked values; `a|b` asks for either. */
function isAskedFor(record: object, query: URLSearchParams): boolean {
  return [...query].every(([name, value]) => {
    if (name === 'page' || name === 'per-page') return true;
    const found: unknown = Reflect.get(record, name);
    return value.split('|').includes(String(found));
  });
}

/** The routes under which the cloud lists, shows, takes in, changes and removes the records of one kind. */
export function resource<Name extends TableName>(entry: Resource<Name>): ApiRoutes {
  const { table: name, type, sees, changes = sees, removes = changes } = entry;
  type Row = RecordOf<Name>;
  const tableOf = ({ world }: MemberCall) => world.tables[name] as unknown as Rows<Row>;

  const recordFor = (call: MemberCall, may: typeof sees): Row => {
    const record = tableOf(call).find(call.params.id ?? '');
    if (!record) throw notFound();
    if (!may(call, record)) throw notAuthorized(403);
    return record;
  };

  const save = (call: MemberCall, before?: Row) => {
    const fields = unwrap(call, type, name);
    const accepted = entry.accepts?.(call, fields, before) ?? fields;
    const record = tableOf(call).merge(before?.id, accepted);
    entry.saved?.(call, record);
    return tableOf(call).find(record.id);
  };

  const showForDevice = (call: MemberCall) => {
    const device = usableDevice(call.world.tables, call.user, call.params.id);
    return tableOf(call).all.filter(record => Reflect.get(record, 'device_id') === device.id);
  };

  const routes: ApiRoutes = {
    [`GET /${name}`]: call => {
      const seen = tableOf(call).all.filter(record => isAskedFor(record, call.query) && sees(call, record));
      return pageOf(seen, call.query.get('page'), call.query.get('per-page'));
    },
    [`GET /${name}/:id`]: call => (entry.byDevice ? showForDevice(call) : recordFor(call, sees)),
    [`POST /${name}`]: call => save(call),
    [`PUT /${name}/:id`]: call => save(call, recordFor(call, changes)),
    [`DELETE /${name}/:id`]: call => {
      const record = recordFor(call, removes);
      tableOf(call).remove(record.id);
      entry.removed?.(call, record);
      return {};
    },
  };
  const { methods } = entry;
  if (!methods) return routes;
  return Object.fromEntries(
    Object.entries(routes).filter(([route]) => methods.some(method => route.startsWith(method))),
  );
}

interface Rows<Row> {
  readonly all: readonly Row[];
  readonly find: (id: string) => Row | undefined;
  readonly merge: (id: string | undefined, fields: Fields) => Row;
  readonly remove: (id: string) => void;
}
