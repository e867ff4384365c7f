/*
 * Answers a small query language over devices: conditions, sorting, paging and a choice of fields.
 * The request is split into options and field names, and the search then narrows the devices to
 * those this person may use, joins each with its owner and matches, sorts and pages the result.
 * Only the asked fields leave at the end.
 */
import { type ApiRoutes, type MemberCall, pageOf } from '../resource';
import { type Fields, isFields, textOf } from '../../http/fields';
import type { DeviceRecord } from '@/schema/device';
import { badField } from '../refusal';
import { mayUse } from '../access';

/** What stands at `user.first_name` or the like, as one text. */
function textAt(record: unknown, path: string): string {
  // Walks one key at a time and ends in undefined as soon as a step is no object:
  // `user.first_name` goes to the owner first, then to the name.
  const found = path
    .split('.')
    .reduce<unknown>((value, key) => (isFields(value) ? value[key] : undefined), record);
  // An object is read as its values with spaces between, so a condition on `user` can match
  // anything directly in the owner's record.
  return isFields(found) ? Object.values(found).join(' ') : textOf(found);
}

/** `{name: {$regex: "front", $options: "i"}}`: the expression is found in the field. */
const fulfils = (record: unknown, condition: unknown): boolean =>
  isFields(condition) &&
  Object.entries(condition).every(([path, wanted]) => {
    const { $regex, $options } = isFields(wanted) ? wanted : {};
    return new RegExp(textOf($regex), textOf($options)).test(textAt(record, path));
  });

/**
 * A field that is missing comes back as null, so each asked name appears in the answer.
 */
const pick = (record: object, names: readonly string[]) =>
  Object.fromEntries(names.map(name => [name, Reflect.get(record, name) ?? null]));

/**
 * The owner is joined before matching and sorting because both may name paths below `user`. One
 * fulfilled entry of $or is enough, but within an entry all paths have to match. Without a sort
 * text the order of the table stays.
 */
function searchDevices({ world: { tables }, user }: MemberCall, options: Fields, fields: readonly unknown[]) {
  const withOwner = (device: DeviceRecord) => ({ ...device, user: tables.users.find(device.user_id ?? '') });
  const { $or: conditions, sort, page } = options;
  const found = tables.devices.all
    .filter(device => mayUse(tables, user, device))
    .map(withOwner)
    .filter(device => !Array.isArray(conditions) || conditions.some(one => fulfils(device, one)))
    .toSorted((one, other) =>
      typeof sort === 'string' ? textAt(one, sort).localeCompare(textAt(other, sort)) : 0,
    );
  // Plain texts name device fields and lists name joined ones: 'name' and ['user', 'email'] give a
  // device name and the owner's email. Lists for joins other than user are ignored.
  const names = fields.filter(field => typeof field === 'string');
  const ownerNames = fields.filter(Array.isArray).flatMap(([join, ...rest]) => (join === 'user' ? rest : []));
  return pageOf(found, page, options['per-page']).map(device => ({
    ...pick(device, names),
    user: pick(device.user ?? {}, ownerNames),
  }));
}

export const searchRoutes: ApiRoutes = {
  'POST /graph2': call => {
    // The expected shape is ['devices', {options}, ...fields].
    const { query } = call.body;
    if (!Array.isArray(query) || query[0] !== 'devices') throw badField('query', 'is not known');
    const [, options, ...fields] = query;
    return { devices: searchDevices(call, isFields(options) ? options : {}, fields) };
  },
};
