import { type Said, type SaidRun, runsOneOf } from './said';
import type { WaterBook } from '@/schema/watering';
import { clamp } from '@/util/math';

/*
 * What a device says can come late, and then tells of what was before the last command. Whoever takes it at its word
 * takes Stop away from water that runs, or shows a run that is over. So it is neither taken nor dropped: the device is
 * asked, and as long as nobody knows, the water counts as running.
 */

/** What the device says of its water now. */
export interface Told {
  readonly word: 'told';
  readonly run?: Said['run'];
  /** It has been switched on or off, as nobody knew before. */
  readonly isSwitched?: boolean;
  /** It tells all of how it is, as when it is asked. */
  readonly isStatus: boolean;
  /** It came by a link to the device itself, where no word overtakes another. */
  readonly isDirect: boolean;
  /** When the device was so, as far as that is told. */
  readonly at?: number;
}

export type WaterWord =
  | { readonly word: 'start'; readonly wanted: string | readonly number[]; readonly until: number }
  | { readonly word: 'stop' }
  | { readonly word: 'question' }
  /** What the app knows can't be right any more. */
  | { readonly word: 'doubt' }
  | Told;

/** What was said before a command may come so long after it. */
const lateMs = 30_000;
/** What comes late comes all at once, and a valve takes its time. */
const settleMs = 1_000;
/** A device tells by itself within this time what has become of its water. */
const tellsWithinMs = 5_000;
/** People look at a wrong switch meanwhile. */
const longestPauseMs = 15_000;
/** Who has been silent for long is let be for a part of that time. */
const restPart = 1 / 20;
/** The clocks of devices and the cloud agree to within this time. */
const clockMs = 5_000;

/** What lies ahead was noted by a clock that has been put right since. */
const isFresh = ({ turn }: WaterBook, now: number): boolean =>
  turn !== undefined && Math.abs(now - turn.at) < lateMs;

/** Water that was asked for here may flow. */
export const mayFlow = ({ own }: WaterBook, now: number): boolean => own !== undefined && now < own.until;

export const isQuestionDue = ({ open }: WaterBook, now: number): boolean =>
  open !== undefined && (now >= open.due || now < open.since);

/** The device was asked since its water was turned, and this is how it was then. */
function isAnswer({ turn, open }: WaterBook, { isStatus, isDirect, at }: Told): boolean {
  const { askedAt } = open ?? {};
  if (turn === undefined || askedAt === undefined) return false;
  if (isDirect) return askedAt >= turn.at;
  // Somebody else may have asked just before the command, and that answer be late.
  const from = Math.min(askedAt - clockMs, turn.at + settleMs);
  return isStatus && askedAt >= turn.at + settleMs && (at ?? askedAt) >= from;
}

/** By a link to the device itself, only a command can be newer than what comes. */
const isInOrder = ({ turn }: WaterBook, { isDirect }: Told): boolean => isDirect && turn?.isTold === true;

const counts = (book: WaterBook, told: Told, now: number): boolean =>
  !isFresh(book, now) || isAnswer(book, told) || isInOrder(book, told);

/** It was turned on a moment ago, and this says that there is no water: no record takes that over. */
export const isDoubtful = (book: WaterBook, told: Told, now: number): boolean =>
  typeof told.run === 'string' && book.turn?.isOn === true && !counts(book, told, now);

/** Asks soon. Whoever has just been asked is given time: an answer that is in doubt itself asks nothing at once. */
function askSoon({ open, ...book }: WaterBook, now: number, inMs = settleMs): WaterBook {
  if (open?.askedAt !== undefined) return { ...book, open };
  const { since = now, due = Infinity } = open ?? {};
  return { ...book, open: { since, due: Math.min(due, now + inMs) } };
}

const isWanted = ({ own }: WaterBook, run: SaidRun): boolean => {
  if (own === undefined) return false;
  const { wanted } = own;
  if (typeof wanted === 'string') return runsOneOf(run, wanted);
  const { program, station, stations } = run;
  const all = station === undefined ? stations.map(one => one.station) : [station];
  return program === 'manual' && all.every(one => wanted.includes(one));
};

function runs(book: WaterBook, told: Told, run: SaidRun, now: number): WaterBook {
  const { own, turn } = book;
  const isOwn = isWanted(book, run);
  if (!counts(book, told, now)) {
    if (turn?.isOn === false) return askSoon(book, now);
    // The run from before, told late: what was asked for since then is still to come.
    if (turn?.isTold === false && !isOwn) return book;
  }
  const isKnown = turn?.isOn === true && turn.isTold;
  // Of the first run that is heard of nobody knows how long it has been on.
  const on = { isOn: true, at: turn === undefined ? 0 : now, isTold: true };
  return {
    ...(isOwn && own !== undefined && { own }),
    turn: isKnown ? turn : on,
  };
}

function rests(book: WaterBook, told: Told, now: number): WaterBook {
  const { turn } = book;
  const isKnown = turn?.isOn === false && turn.isTold && isFresh(book, now);
  const off = { turn: isKnown ? turn : { isOn: false, at: now, isTold: true } };
  if (!isFresh(book, now) || isAnswer(book, told)) return off;
  if (turn?.isOn === true && !isInOrder(book, told)) return askSoon(book, now);
  // After a run the next one may follow, and after a command only a status tells all that has become of it.
  if (turn?.isTold === false) {
    const { own: _, ...others } = book;
    return askSoon(others, now, told.isDirect ? 0 : settleMs);
  }
  return told.run === 'over' ? askSoon(off, now) : off;
}

/** The book after the word. */
export function next(book: WaterBook, word: WaterWord, now: number): WaterBook {
  const open = { since: now, due: now + tellsWithinMs };
  switch (word.word) {
    case 'start': {
      const { wanted, until } = word;
      return {
        // Should the new start not get there, the older water runs on.
        own: { wanted, until: Math.max(until, book.own?.until ?? 0) },
        turn: { isOn: true, at: now, isTold: false },
        open,
      };
    }
    // Only a wish: until the device has heard it, the water runs on.
    case 'stop':
      return { ...book, turn: { isOn: false, at: now, isTold: false }, open };
    case 'question': {
      if (book.open === undefined) return book;
      const since = Math.min(book.open.since, now);
      const silentMs = now - since;
      const pause = Math.max(clamp(silentMs, tellsWithinMs, longestPauseMs), silentMs * restPart);
      return { ...book, open: { since, askedAt: now, due: now + pause } };
    }
    case 'doubt':
      return book.open === undefined ? { ...book, open } : book;
    case 'told': {
      const { run, isSwitched = false } = word;
      const after =
        typeof run === 'string'
          ? rests(book, word, now)
          : run === undefined
            ? book
            : runs(book, word, run, now);
      return isSwitched && !counts(book, word, now) ? askSoon(after, now) : after;
    }
  }
}
