import { isEqual } from '@/util/equal';

/** How things are by their names, each of a garden, of something in it and of what people can have a word on there. */
export type State = ReadonlyMap<string, unknown>;

/** What somebody wanted of a thing. */
export interface Word {
  readonly by: string;
  readonly thing: string;
  readonly value: unknown;
  /** When they said it, and when they read that it's done: until then it may come true at any time. */
  readonly from: number;
  readonly until: number;
  /** How their phone showed it as they said that. */
  readonly seen: unknown;
  /** They read that it isn't yet. */
  readonly hasWaited: boolean;
  /** They read that nothing comes of it any more. */
  readonly isGivenUp: boolean;
}

/** What reached the cloud, in this order: a question about a record, or a save. */
export interface Heard {
  readonly by: string;
  readonly isSave: boolean;
  readonly type: 'devices' | 'sprinkler_timer_programs';
  readonly garden: string;
  /** Its name, if it's about one program alone. */
  readonly program?: string | undefined;
  readonly at: number;
}

export const nameOf = (garden: string, of: string, what: string): string => [garden, of, what].join(' / ');
const partsOf = (thing: string) => thing.split(' / ') as [garden: string, of: string, what: string];

/**
 * What a word means for others in the same garden: a program that takes a place puts out whichever is there, and no
 * program waters a zone that is removed, nor stays without any.
 */
function alsoMeant(word: Word, all: readonly Word[], before: State): readonly Word[] {
  const [garden, of, what] = partsOf(word.thing);
  const known = [...[...before].map(([thing, value]) => ({ thing, value })), ...all];
  const others = (part: string, value?: unknown) =>
    known
      .filter(one => value === undefined || one.value === value)
      .map(({ thing }) => partsOf(thing))
      .flatMap(([inGarden, other, name]) =>
        inGarden === garden && other !== of && name === part ? other : [],
      );
  const mean = (other: string, part: string, value: unknown) => ({
    ...word,
    thing: nameOf(garden, other, part),
    value,
  });
  if (what === 'place' && word.value !== undefined)
    return others(what, word.value).flatMap(one => [mean(one, 'place', undefined), mean(one, 'on', false)]);
  const [kind, station] = of.split(' ');
  if (kind !== 'zone' || what !== 'there') return [];
  const watered = `waters ${station}`;
  return others(watered).flatMap(one => [mean(one, watered, undefined), mean(one, 'there', undefined)]);
}

/** The longest time between a phone's question and the save that follows from the answer. */
const questionCountsMs = 31_000;

/**
 * Between a phone's question and its save the cloud can't tell it what others save, and a program goes there as a whole.
 */
function isCrossed(
  { by, thing, value, until }: Word,
  words: readonly Word[],
  heard: readonly Heard[],
): boolean {
  const isSame = (word: Word) => word.by === by && word.thing === thing && isEqual(word.value, value);
  const { from = 0 } = words.find(isSame) ?? {};
  const [garden, of, what] = partsOf(thing);
  const type = /^(?:settings|zone)/.test(of) ? 'devices' : 'sprinkler_timer_programs';
  // Who puts a program into a place has to do with the one that was there, too.
  const programs = ['place', 'on'].includes(what) ? undefined : [undefined, of];
  const isAbout = (one: Heard) =>
    one.type === type && one.garden === garden && programs?.includes(one.program) !== false;
  const about = heard.filter(isAbout);
  return about.some((own, index) => {
    if (own.by !== by || !own.isSave || own.at < from || own.at > until) return false;
    const [earlier, later] = [about.slice(0, index), about.slice(index + 1)];
    return later.some(
      save =>
        save.isSave &&
        save.by !== by &&
        earlier.some(ask => ask.by === save.by && !ask.isSave && save.at - ask.at < questionCountsMs),
    );
  });
}

/** Of what somebody has removed only this counts: whoever saves a program after that makes it anew. */
function isGone(thing: string, words: readonly Word[], now: State): boolean {
  const [garden, of, what] = partsOf(thing);
  const there = nameOf(garden, of, 'there');
  const isRemoved = words.some(word => word.thing === there && word.value === undefined);
  return of !== 'settings' && what !== 'there' && (isRemoved || !now.has(there));
}

const text = (value: unknown) => JSON.stringify(value) ?? 'nothing';

/**
 * What is otherwise than people have wanted it last, though nobody has told them so. Somebody else's word may stand in
 * place of theirs, unless it was done before they said theirs.
 */
export function findLost(
  words: readonly Word[],
  before: State,
  now: State,
  heard: readonly Heard[],
): readonly string[] {
  const also = words.flatMap(word => alsoMeant(word, words, before));
  const isLast = ({ by, thing }: Word, index: number) =>
    !words.slice(index + 1).some(later => later.by === by && later.thing === thing);
  // What had to wait gives way to others of whom its person couldn't know.
  const isOverruled = ({ by, thing, from, hasWaited, seen }: Word) =>
    [...words.filter(word => word.by !== by), ...also].some(
      ({ thing: same, value, until }) =>
        same === thing &&
        isEqual(value, now.get(thing)) &&
        (until > from || (hasWaited && !isEqual(value, seen))),
    );
  const lost = words
    .filter(isLast)
    .filter(({ thing }) => !isGone(thing, words, now))
    .filter(word => !isEqual(now.get(word.thing), word.value))
    .filter(word => !word.isGivenUp && !isOverruled(word) && !isCrossed(word, words, heard))
    .map(
      ({ by, thing, value }) => `${thing}: ${by} wanted ${text(value)}, and it is ${text(now.get(thing))}`,
    );
  const untouched = [...new Set([...before.keys(), ...now.keys()])]
    .filter(thing => ![...words, ...also].some(word => word.thing === thing) && !isGone(thing, words, now))
    .filter(thing => !isEqual(before.get(thing), now.get(thing)))
    .map(thing => `${thing}: nobody wanted ${text(now.get(thing))} in place of ${text(before.get(thing))}`);
  const isZoneGone = (thing: string) => {
    const [garden, , what] = partsOf(thing);
    const [waters, station] = what.split(' ');
    return waters === 'waters' && !now.has(nameOf(garden, `zone ${station}`, 'there'));
  };
  const watered = also
    .filter(({ thing, isGivenUp }) => isZoneGone(thing) && !isGivenUp && now.has(thing))
    .filter(word => !isCrossed(word, also, heard))
    .map(({ by, thing }) => `${thing}: ${by} has removed that zone`);
  return [...lost, ...untouched, ...watered];
}
