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
  /** They read that it isn't, and that nothing comes of it any more. */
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

/** A program that takes a place puts out whichever is there. */
function puttingOut(word: Word, all: readonly Word[], before: State): readonly Word[] {
  const [garden, newcomer, what] = partsOf(word.thing);
  if (what !== 'place' || word.value === undefined) return [];
  const places = [...[...before].map(([thing, value]) => ({ thing, value })), ...all];
  const others = places.filter(({ thing, value }) => {
    const [inGarden, of, part] = partsOf(thing);
    return inGarden === garden && of !== newcomer && part === 'place' && value === word.value;
  });
  return others.flatMap(({ thing }) => {
    const [, other] = partsOf(thing);
    return [
      { ...word, thing: nameOf(garden, other, 'place'), value: undefined },
      { ...word, thing: nameOf(garden, other, 'on'), value: false },
    ];
  });
}

/** The longest time between a phone's question and the save that follows from the answer. */
const questionCountsMs = 21_000;

/**
 * Between a phone's question and its save the cloud can't tell it what others save, and a program goes there as a whole.
 */
function isCrossed({ by, thing, from, until }: Word, heard: readonly Heard[]): boolean {
  const [garden, of] = partsOf(thing);
  const type = /^(?:settings|zone)/.test(of) ? 'devices' : 'sprinkler_timer_programs';
  const isAbout = (one: Heard) =>
    one.type === type && one.garden === garden && [undefined, of].includes(one.program);
  const about = heard.filter(isAbout);
  const isOwn = (one: Heard) => one.by === by && one.isSave && one.at >= from && one.at <= until;
  return about.some((save, index) => {
    const earlier = about.slice(0, index);
    const asked = earlier.findLastIndex(one => one.by === save.by && !one.isSave);
    const isFresh = save.at - (earlier[asked]?.at ?? -Infinity) < questionCountsMs;
    return save.isSave && save.by !== by && isFresh && earlier.slice(asked).some(isOwn);
  });
}

/** Of a program that somebody has deleted only this counts: whoever saves it after that makes it anew. */
function isGone(thing: string, words: readonly Word[], now: State): boolean {
  const [garden, of, what] = partsOf(thing);
  const there = nameOf(garden, of, 'there');
  const isProgram = words.some(word => word.thing === there) || now.has(there);
  const isDeleted = words.some(word => word.thing === there && word.value === undefined);
  return isProgram && what !== 'there' && (isDeleted || !now.has(there));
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
  const also = words.flatMap(word => puttingOut(word, words, before));
  const isLast = ({ by, thing }: Word, index: number) =>
    !words.slice(index + 1).some(later => later.by === by && later.thing === thing);
  const isOverruled = ({ by, thing, from }: Word) =>
    [...words.filter(word => word.by !== by), ...also].some(
      other => other.thing === thing && other.until > from && isEqual(other.value, now.get(thing)),
    );
  const lost = words
    .filter(isLast)
    .filter(({ thing }) => !isGone(thing, words, now))
    .filter(word => !isEqual(now.get(word.thing), word.value))
    .filter(word => !word.isGivenUp && !isOverruled(word) && !isCrossed(word, heard))
    .map(
      ({ by, thing, value }) => `${thing}: ${by} wanted ${text(value)}, and it is ${text(now.get(thing))}`,
    );
  const untouched = [...new Set([...before.keys(), ...now.keys()])]
    .filter(thing => ![...words, ...also].some(word => word.thing === thing) && !isGone(thing, words, now))
    .filter(thing => !isEqual(before.get(thing), now.get(thing)))
    .map(thing => `${thing}: nobody wanted ${text(now.get(thing))} in place of ${text(before.get(thing))}`);
  return [...lost, ...untouched];
}
