import { isEqual, isPlainObject } from '@/util/equal';

/** The names of the fields in which the copy differs from its original. How a record came from the cloud is nobody's edit. */
export const editedFields = <Item extends object>(original: Item, copy: Item): readonly (keyof Item)[] =>
  (Object.keys({ ...original, ...copy }) as (keyof Item)[]).filter(
    name => name !== 'as-it-came' && !isEqual(original[name], copy[name]),
  );

/** Lists whose entries are things of their own, with what tells one from another. What is gone stays gone. */
const things = new Map([
  ['zones', 'station'],
  ['devices', 'device_id'],
  ['bridge_devices', 'device_id'],
  ['derovive_device_config', 'derovive_device_id'],
  ['flow_sensors', 'flow_sensor_id'],
  ['pumps', 'pump_id'],
]);

/** Lists that say something about things which are elsewhere: whoever says it anew brings the entry back. */
const sayings = new Map([
  ['run_times', 'station'],
  ['group_run_times', 'device_id'],
]);

/** Lists of which each entry is there or not, whatever the others are. */
const sets = new Set(['pump_ids', 'rain_sensor_ids', 'flow_sensor_ids']);

/** Maps that make sense only as a whole. */
const wholes = new Set(['frequency', 'geometry', 'address']);

type Fields = Readonly<Record<string, unknown>>;
type Entries = Readonly<Record<string, Fields>>;

const entriesOf = (list: unknown): readonly unknown[] => (Array.isArray(list) ? list : []);

const hasKey = (entry: unknown, key: string): entry is Fields =>
  isPlainObject(entry) && entry[key] !== undefined && entry[key] !== null;

/** The entries by their key; nothing when it is no list of such. */
function byKey(list: unknown, key: string): Entries | undefined {
  if (list === undefined || list === null) return {};
  if (!Array.isArray(list)) return undefined;
  return Object.fromEntries(
    list.filter(entry => hasKey(entry, key)).map(entry => [String(entry[key]), entry]),
  );
}

/** One entry of a list. Who changed one that is gone by now brings it back only where that makes sense: `whenGone`. */
function mergeEntry(
  newest: Fields | undefined,
  original: Fields | undefined,
  copy: Fields | undefined,
  whenGone: Fields | undefined,
): Fields | undefined {
  if (isEqual(original, copy)) return newest;
  if (copy === undefined) return undefined;
  if (original === undefined) return { ...newest, ...copy };
  const base = newest ?? whenGone;
  return base && layOver(base, original, copy);
}

/** The newest list with somebody's changes on top, entry by entry; nothing when these are no lists by that key. */
function mergeLists(
  newest: unknown,
  original: unknown,
  copy: unknown,
  name: string,
): readonly unknown[] | undefined {
  const key = things.get(name) ?? sayings.get(name);
  if (key === undefined || !Array.isArray(copy)) return undefined;
  const [theirs, before, mine] = [newest, original, copy].map(list => byKey(list, key));
  if (theirs === undefined || before === undefined || mine === undefined) return undefined;
  const merged = Object.keys({ ...theirs, ...mine })
    .map(id => {
      const whenGone = sayings.has(name) ? { [key]: mine[id]?.[key] } : undefined;
      return mergeEntry(theirs[id], before[id], mine[id], whenGone);
    })
    .filter(entry => entry !== undefined);
  // Nobody can tell what has no key from its like, so it stays.
  return [...merged, ...entriesOf(newest).filter(entry => isPlainObject(entry) && !hasKey(entry, key))];
}

/** The newest set with what somebody has added and taken out. */
function mergeSets(newest: unknown, original: unknown, copy: unknown): readonly unknown[] {
  const [theirs, before, mine] = [newest, original, copy].map(entriesOf) as [unknown[], unknown[], unknown[]];
  const added = mine.filter(entry => !before.includes(entry) && !theirs.includes(entry));
  return [...theirs.filter(entry => mine.includes(entry) || !before.includes(entry)), ...added];
}

function mergeField(name: string, newest: unknown, original: unknown, copy: unknown): unknown {
  // Others may have been the first to say anything there, too.
  const before = original ?? {};
  const isMap = isPlainObject(newest) && isPlainObject(before) && isPlainObject(copy);
  if (isMap) return wholes.has(name) ? copy : layOver(newest, before, copy);
  if (sets.has(name)) return mergeSets(newest, original, copy);
  return mergeLists(newest, original, copy, name) ?? copy;
}

/**
 * The newest version of a record with somebody's edits on top: what they changed in their copy of the original
 * is as they made it, all the rest is the newest. Lists of things are merged thing by thing; any other is one value.
 */
export function layOver<Item extends object>(newest: Item, original: Item, copy: Item): Item {
  const edited = editedFields(original, copy).map(name => [
    name,
    mergeField(String(name), newest[name], original[name], copy[name]),
  ]);
  return { ...newest, ...Object.fromEntries(edited) };
}

const emptyLike = (value: unknown) => (typeof value === 'string' ? '' : Array.isArray(value) ? [] : null);

/** The cloud keeps what a change leaves out, so a field that was emptied is sent as an empty one. */
export function withEmptied<Item extends object>(changed: Item, newest: Item): Item {
  const emptied = (Object.keys(newest) as (keyof Item)[])
    .filter(name => changed[name] === undefined && newest[name] !== undefined && newest[name] !== null)
    .map(name => [name, emptyLike(newest[name])] as const);
  return { ...changed, ...Object.fromEntries(emptied) };
}
