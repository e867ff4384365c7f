import { type Said, type SaidRun, runsOneOf } from './said';
import type { WaterBook } from '@/schema/watering';
import { clamp } from '@/util/math';

/*
 * What the app knows of a device's water, beside the run in its record:
 *
 * - `own`: what people have asked for here, and until when that may flow.
 * - `turn`: how the water was turned last, on or off, and whether the device has reported that or was only told to.
 * - `open`: what the device has yet to answer, and when it is asked.
 *
 * A report can come late, and then tells of what was before the last command. Say that somebody stops zone 1 and waters
 * zone 3. The device's word on the first, "nothing waters", arrives after the second. Whoever believes it takes the Stop
 * button away from water that runs; whoever drops it shows water for ever that has really ended. So the book does
 * neither: it lets the device be asked, and until the answer is there the water counts as running.
 */

/** What the device says of its water now. */
export interface Report {
  readonly word: 'report';
  readonly run?: Said['run'];
  /** It has been switched on or off, as nobody knew before. */
  readonly isSwitched?: boolean;
  /** It tells all of how the device is, as an answer does. */
  readonly isStatus: boolean;
  /** It came by a link to the device itself, where no report overtakes another. */
  readonly isDirect: boolean;
  /** When the device was so, as far as that is told. */
  readonly at?: number;
}

/** What is entered: commands and questions as they leave the phone, and the device's reports. */
export type WaterWord =
  | { readonly word: 'start'; readonly wanted: string | readonly number[]; readonly until: number }
  | { readonly word: 'stop' }
  | { readonly word: 'question' }
  /** What the app shows can't be right any more. */
  | { readonly word: 'doubt' }
  | Report;

/** A report may be so late. */
const lateMs = 30_000;
/** What comes late comes all at once, and a valve takes its time. */
const settleMs = 1_000;
/** A device reports by itself within this time what has become of its water. */
const reportsWithinMs = 5_000;
/** People look at a wrong switch meanwhile. */
const longestPauseMs = 15_000;
/** A device that has been silent for long is left alone for a part of that time. */
const restPart = 1 / 20;
/** The clocks of devices and the cloud agree to within this time. */
const clockMs = 5_000;

/** The water was turned so short a time ago that reports from before may still come. */
const isFresh = ({ turn }: WaterBook, now: number): boolean =>
  // A turn that lies ahead was noted by a clock that has been put right since.
  turn !== undefined && Math.abs(now - turn.at) < lateMs;

/** Water that was asked for here may flow. */
export const mayFlow = ({ own }: WaterBook, now: number): boolean => own !== undefined && now < own.until;

export const isQuestionDue = ({ open }: WaterBook, now: number): boolean =>
  open !== undefined && (now >= open.due || now < open.since);

/** The device was asked since its water was turned, and this is how it was then. */
function isAnswer({ turn, open }: WaterBook, { isStatus, isDirect, at }: Report): boolean {
  const { askedAt } = open ?? {};
  if (turn === undefined || askedAt === undefined) return false;
  if (isDirect) return askedAt >= turn.at;
  // Somebody else may have asked just before the command, and that answer be late.
  const from = Math.min(askedAt - clockMs, turn.at + settleMs);
  return isStatus && askedAt >= turn.at + settleMs && (at ?? askedAt) >= from;
}

/** Once the device itself has reported the turn, only a command can be newer than what comes by its own link. */
const isInOrder = ({ turn }: WaterBook, { isDirect }: Report): boolean => isDirect && turn?.isTold === true;

/** The report tells of the device as it is since its water was turned last. */
const isBelieved = (book: WaterBook, report: Report, now: number): boolean =>
  !isFresh(book, now) || isAnswer(book, report) || isInOrder(book, report);

/** The water was turned on a moment ago, and this says that there is none: no record takes that over. */
export const isDoubtful = (book: WaterBook, report: Report, now: number): boolean =>
  typeof report.run === 'string' && book.turn?.isOn === true && !isBelieved(book, report, now);

/** The device is asked soon. One that has just been asked is given time: a late answer causes no further question. */
function askSoon({ open, ...book }: WaterBook, now: number, inMs = settleMs): WaterBook {
  if (open?.askedAt !== undefined) return { ...book, open };
  const { since = now, due = Infinity } = open ?? {};
  return { ...book, open: { since, due: Math.min(due, now + inMs) } };
}

/** The run is what people have asked for here. */
function isOwn({ own }: WaterBook, run: SaidRun): boolean {
  if (own === undefined) return false;
  const { wanted } = own;
  if (typeof wanted === 'string') return runsOneOf(run, wanted);
  const { program, station, stations } = run;
  const all = station === undefined ? stations.map(one => one.station) : [station];
  return program === 'manual' && all.every(one => wanted.includes(one));
}

/** The device reports that it waters. */
function afterRun(book: WaterBook, report: Report, run: SaidRun, now: number): WaterBook {
  const { own, turn } = book;
  if (!isBelieved(book, report, now)) {
    if (turn?.isOn === false) return askSoon(book, now);
    // That is the run from before: what was asked for since then is still to come.
    if (turn?.isTold === false && !isOwn(book, run)) return book;
  }
  const isKnown = turn?.isOn === true && turn.isTold;
  // Of the first run that is heard of nobody knows how long it has been on.
  const on = { isOn: true, at: turn === undefined ? 0 : now, isTold: true };
  return {
    ...(isOwn(book, run) && own !== undefined && { own }),
    turn: isKnown ? turn : on,
  };
}

/** The device reports that it waters nothing, or that a run is over. */
function afterRest(book: WaterBook, report: Report, now: number): WaterBook {
  const { own: _, ...others } = book;
  const { turn } = book;
  const isKnown = turn?.isOn === false && turn.isTold && isFresh(book, now);
  const off = { turn: isKnown ? turn : { isOn: false, at: now, isTold: true } };
  if (!isFresh(book, now) || isAnswer(book, report)) return off;
  if (turn?.isOn === true && !isInOrder(book, report)) return askSoon(book, now);
  // That is the end that people have asked for. Only a status tells whether anything else waters by now.
  if (turn?.isTold === false) return askSoon(others, now, report.isDirect ? 0 : settleMs);
  return report.run === 'over' ? askSoon(off, now) : off;
}

function afterReport(book: WaterBook, report: Report, now: number): WaterBook {
  const { run, isSwitched = false } = report;
  let after = book;
  if (typeof run === 'string') after = afterRest(book, report, now);
  else if (run !== undefined) after = afterRun(book, report, run, now);
  // A switch that was reported late would show the wrong mode until somebody opens the app anew.
  return isSwitched && !isBelieved(book, report, now) ? askSoon(after, now) : after;
}

/** The book with this word entered. */
export function afterWord(book: WaterBook, word: WaterWord, now: number): WaterBook {
  const open = { since: now, due: now + reportsWithinMs };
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
    // Until the device has heard it, the water runs on.
    case 'stop':
      return { ...book, turn: { isOn: false, at: now, isTold: false }, open };
    case 'question': {
      if (book.open === undefined) return book;
      const since = Math.min(book.open.since, now);
      const silentMs = now - since;
      const pause = Math.max(clamp(silentMs, reportsWithinMs, longestPauseMs), silentMs * restPart);
      return { ...book, open: { since, askedAt: now, due: now + pause } };
    }
    case 'doubt':
      return book.open === undefined ? { ...book, open } : book;
    case 'report':
      return afterReport(book, word, now);
  }
}
