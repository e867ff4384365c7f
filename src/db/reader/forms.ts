import { isMoment } from '@/util/time';
import { isPlainObject } from '@/util/equal';

/** How something that comes from outside is read. */
export interface Reader<Value> {
  /**
   * The value itself where it is as the app takes it, a copy without what can't be read, or nothing. The flaws name
   * what was left out, never what it was.
   */
  readonly read: (value: unknown, flaws: string[]) => Value | undefined;
}

/** A field without which the record is none. */
export interface Needed<Value> extends Reader<Value> {
  readonly isNeeded: true;
}
export const needed = <Value>({ read }: Reader<Value>): Needed<Value> => ({ read, isNeeded: true });

/** What passes the test. */
export const only = <Value>(fits: (value: unknown) => boolean): Reader<Value> => ({
  read: value => (fits(value) ? (value as Value) : undefined),
});

const isNumber = (value: unknown, from: number, below: number) =>
  typeof value === 'number' && value >= from && value < below;

export const text = only<string>(value => typeof value === 'string');
/** One of a few words. Next year may bring others: they stay as they came, and nothing is made of them. */
export const word = only<never>(value => typeof value === 'string');
export const flag = only<boolean>(value => typeof value === 'boolean');
/** Devices count in 32 bits. What is beyond that is none of theirs, and no time or length can be made of it. */
export const number = only<number>(value => isNumber(value, -(2 ** 32), 2 ** 32));
/** A length, a time or a volume. */
export const amount = only<number>(value => isNumber(value, 0, 2 ** 32));
/** Stations, and what else is counted one by one: whole lists are made of it. */
export const count = only<number>(value => isNumber(value, 0, 1000) && Number.isInteger(value));
/** Epoch milliseconds. */
export const time = only<number>(value => isNumber(value, 0, 8.64e15));
/** An ISO date-time. */
export const moment = only<string>(value => typeof value === 'string' && isMoment(value));
/** What only passes through the app. */
export const any = only<unknown>(() => true);

/** As the first reader takes it, else as the second does. */
export const either = <One, Other>(one: Reader<One>, other: Reader<Other>): Reader<One | Other> => ({
  read: (value, flaws) => one.read(value, flaws) ?? other.read(value, flaws),
});

/** In place of what can't be read, something that says as much. */
export const orElse = <Value>({ read }: Reader<Value>, otherwise: Value): Reader<Value> => ({
  read: (value, flaws) => read(value, flaws) ?? otherwise,
});

/** A list, without the entries that can't be read. */
export const list = <Item>(item: Reader<Item>): Reader<readonly Item[]> => ({
  read(value, flaws) {
    if (!Array.isArray(value)) return undefined;
    let read: Item[] | undefined;
    for (let index = 0; index < value.length; index++) {
      const given: unknown = value[index];
      const known = item.read(given, flaws);
      if (known === undefined) flaws.push('entry');
      if (known === given) read?.push(known as Item);
      else {
        read ??= value.slice(0, index) as Item[];
        if (known !== undefined) read.push(known);
      }
    }
    return read ?? (value as readonly Item[]);
  },
});

/** A list that counts as a whole, as where places in it mean something. One entry that can't be read costs all. */
export const row = <Item>(item: Reader<Item>): Reader<readonly Item[]> => ({
  read(value) {
    const flaws: string[] = [];
    const items = list(item).read(value, flaws);
    return flaws.length === 0 ? items : undefined;
  },
});

/** Things by names that only the cloud knows. */
export const mapOf = <Item>(item: Reader<Item>): Reader<Readonly<Record<string, Item>>> => ({
  read(value, flaws) {
    if (!isPlainObject(value)) return undefined;
    const entries = Object.entries(value).flatMap(([name, given]) => {
      const known = item.read(given, flaws);
      if (known === undefined) flaws.push('entry');
      return known === undefined ? [] : [[name, known] as const];
    });
    return Object.fromEntries(entries);
  },
});

/** Of each field of the type what it has to be: the compiler sees to it that none is forgotten. */
export type Fields<Item> = {
  readonly [Name in keyof Item as string extends Name ? never : Name]-?: object extends Pick<Item, Name>
    ? Reader<NonNullable<Item[Name]>>
    : Needed<Item[Name]>;
};

const isThere = (value: unknown) => value !== undefined && value !== null;

/** A record, without the fields that can't be read. What the app doesn't know stays in it as it came. */
export function record<Item extends object>(fields: Fields<Item>): Reader<Item> {
  const known = Object.entries<Reader<unknown> | Needed<unknown>>(fields).map(([name, reader]) => ({
    name,
    read: reader.read,
    isNeeded: 'isNeeded' in reader,
  }));
  return {
    read(value, flaws) {
      if (!isPlainObject(value)) return undefined;
      let copy: Record<string, unknown> | undefined;
      for (const { name, read, isNeeded } of known) {
        const given = value[name];
        if (given === undefined && !isNeeded) continue;
        const before = flaws.length;
        const field = isNeeded || isThere(given) ? read(given, flaws) : undefined;
        for (let inside = before; inside < flaws.length; inside++) flaws[inside] = `${name}.${flaws[inside]}`;
        if (field === undefined && (isNeeded || isThere(given))) flaws.push(name);
        if (field === undefined && isNeeded) return undefined;
        if (field === given) continue;
        copy ??= { ...value };
        if (field === undefined) delete copy[name];
        else copy[name] = field;
      }
      return (copy ?? value) as Item;
    },
  };
}
