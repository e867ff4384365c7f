import { type Reported, type ReportedRun, runsOneOf } from './reported';
import type { WaterBook } from '@/schema/watering';
import { clamp } from '@/util/math';

/*
 * What the app knows of a device's water, beside the run in its record:
 *
 * - `own`: what was started with this phone, and until when that may flow.
 * - `turn`: how the water was turned last, on or off. After a command it is `isReported` only once the device says so.
 * - `question`: there while the app isn't sure how the water is. If no report comes by itself, the device is asked when
 *   this is due.
 *
 * A report can come late, and then tells of what was before the last command. Say that somebody stops zone 1 and waters
 * zone 3. What the device reports on the first command, "nothing waters", arrives after the second. If the app believed
 * that, the Stop button would go while water runs. If it ignored that, it might show water for ever that has really
 * ended. So it does neither: it asks the device, and until the answer is there the water counts as running.
 */

/** What the device reports of its water. */
export interface Report {
  readonly kind: 'report';
  readonly run?: Reported['run'];
  /** The device has changed its mode, as from "auto" to "off". That it waters by hand doesn't count. */
  readonly hasNewMode?: boolean;
  /** As the status has it, a rain delay has begun or ended that the app hadn't heard of. */
  readonly hasNewPause?: boolean;
  /** The report is a whole status, as the answer to a question is. */
  readonly isStatus: boolean;
  /** The report came over Bluetooth or in a timer's own Wi-Fi, not through the cloud: there none overtakes another. */
  readonly isDirect: boolean;
  /** The moment of which the report tells, where it names one. */
  readonly at?: number;
}

/** What is entered into the book: commands and questions as they leave the phone, and the device's reports. */
export type WaterEntry =
  | { readonly kind: 'start'; readonly wanted: string | readonly number[]; readonly until: number }
  | { readonly kind: 'stop' }
  | { readonly kind: 'question' }
  /** What the app shows may be wrong, as when a run's time is up and no end was reported: the device is asked. */
  | { readonly kind: 'doubt' }
  | Report;

/** For so long after a command, reports from before it may still come. */
const lateMs = 30_000;
/**
 * The app waits so long before it asks about a report in doubt: late ones come in one go, and valves take their time.
 */
const settleMs = 1_000;
/** Within this time after a command a device reports by itself what has become of its water. Only then is it asked. */
const reportsWithinMs = 5_000;
/**
 * In the first minutes the pause between two questions grows to this at most: people may be looking at a wrong switch.
 */
const longestPauseMs = 15_000;
/** Later the pause is this part of the silence: a device that was silent for an hour is asked every 3 minutes. */
const silentPart = 1 / 20;
/** The clocks of devices and the cloud agree to within this time. */
const clockMs = 5_000;

/** Whether the water was turned so short a time ago that reports from before may still come. */
const hasJustTurned = ({ turn }: WaterBook, now: number): boolean =>
  // A turn that lies ahead was noted by a clock that has been put right since.
  turn !== undefined && Math.abs(now - turn.at) < lateMs;

/** Whether water that was started with this phone may still flow. */
export const mayFlow = ({ own }: WaterBook, now: number): boolean => own !== undefined && now < own.until;

/**
 * Whether the cloud may still bring a start that has gone by another way since: it was asked for twice, a short time ago.
 */
export const mayStartAgain = (book: WaterBook, now: number): boolean =>
  book.own?.isAskedTwice === true && hasJustTurned(book, now);

/** Whether it is time to ask the device. Where `since` lies ahead, the phone's clock has been put right meanwhile. */
export const isQuestionDue = ({ question }: WaterBook, now: number): boolean =>
  question !== undefined && (now >= question.due || now < question.since);

/** Whether the report answers a question that the device was asked after its water was turned. */
function isAnswer({ turn, question }: WaterBook, { isStatus, isDirect, at }: Report): boolean {
  const { askedAt } = question ?? {};
  if (turn === undefined || askedAt === undefined) return false;
  if (isDirect) return askedAt >= turn.at;
  // The status has to tell of a moment after the command: somebody else may have asked just before it, and that answer
  // come late. Where clocks differ, the moment may seem to lie a little before the question.
  const from = Math.min(askedAt - clockMs, turn.at + settleMs);
  return isStatus && askedAt >= turn.at + settleMs && (at ?? askedAt) >= from;
}

/**
 * Whether the report is newer than the turn because the device has reported that before: by a link to the device itself
 * reports come in their order.
 */
const isInOrder = ({ turn }: WaterBook, { isDirect }: Report): boolean =>
  isDirect && turn?.isReported === true;

/** Whether the report surely tells of the time after the last turn. */
const isBelieved = (book: WaterBook, report: Report, now: number): boolean =>
  !hasJustTurned(book, now) || isAnswer(book, report) || isInOrder(book, report);

/** Whether the report says that nothing waters, though the water was turned on a moment ago. It may be late. */
export const isDoubtful = (book: WaterBook, report: Report, now: number): boolean =>
  typeof report.run === 'string' && book.turn?.isOn === true && !isBelieved(book, report, now);

/** Has the device asked soon. Where an answer is still awaited, a late report brings no further question. */
function askSoon({ question, ...book }: WaterBook, now: number, inMs = settleMs): WaterBook {
  if (question?.askedAt !== undefined) return { ...book, question };
  const { since = now, due = Infinity } = question ?? {};
  return { ...book, question: { since, due: Math.min(due, now + inMs) } };
}

/** Whether the run is what was started with this phone. */
function isOwn({ own }: WaterBook, run: ReportedRun): boolean {
  if (own === undefined) return false;
  const { wanted } = own;
  if (typeof wanted === 'string') return runsOneOf(run, wanted);
  const { program, station, stations } = run;
  const all = station === undefined ? stations.map(one => one.station) : [station];
  return program === 'manual' && all.every(one => wanted.includes(one));
}

/** The device reports that it waters. */
function afterRun(book: WaterBook, report: Report, run: ReportedRun, now: number): WaterBook {
  const { own, turn } = book;
  if (!isBelieved(book, report, now)) {
    if (turn?.isOn === false) return askSoon(book, now);
    // That is the run from before the start. What was started is still to come.
    if (turn?.isReported === false && !isOwn(book, run)) return book;
  }
  const isKnown = turn?.isOn === true && turn.isReported;
  // Nobody knows since when the first run that the app hears of has been on.
  const on = { isOn: true, at: turn === undefined ? 0 : now, isReported: true };
  return {
    ...(isOwn(book, run) && own !== undefined && { own }),
    turn: isKnown ? turn : on,
  };
}

/**
 * Whether this is the first answer since a start of which the device has reported nothing yet. On a slow network the
 * question may have come along with the command, before the valve could open.
 */
const mayStillBegin = ({ turn, question }: WaterBook): boolean =>
  turn?.isOn === true && !turn.isReported && question !== undefined && question.since <= turn.at;

/** The device reports that it waters nothing, or that a run is over. */
function afterIdle(book: WaterBook, report: Report, now: number): WaterBook {
  const { own: _, ...others } = book;
  const { turn } = book;
  const isKnown = turn?.isOn === false && turn.isReported && hasJustTurned(book, now);
  const off = { turn: isKnown ? turn : { isOn: false, at: now, isReported: true } };
  if (!hasJustTurned(book, now)) return report.run === 'over' ? askSoon(off, now) : off;
  if (isAnswer(book, report))
    return mayStillBegin(book) ? { ...book, question: { since: now, due: now + settleMs } } : off;
  if (turn?.isOn === true && !isInOrder(book, report)) return askSoon(book, now);
  // This is the end of the run that people have stopped. Only a status tells whether something else waters by now.
  if (turn?.isReported === false) return askSoon(others, now, report.isDirect ? 0 : settleMs);
  return report.run === 'over' ? askSoon(off, now) : off;
}

function afterReport(book: WaterBook, report: Report, now: number): WaterBook {
  const { run, hasNewMode = false, hasNewPause = false } = report;
  let after = book;
  if (typeof run === 'string') after = afterIdle(book, report, now);
  else if (run !== undefined) after = afterRun(book, report, run, now);
  // If the report was late, the app would show the wrong mode or pause until it is opened anew. So the device is asked.
  // The book doesn't note when a pause was set: there each report may be late.
  const mayBeLate = hasNewPause || (hasNewMode && !isBelieved(book, report, now));
  return mayBeLate ? askSoon(after, now) : after;
}

/** The book after this entry. */
export function afterEntry(book: WaterBook, entry: WaterEntry, now: number): WaterBook {
  const question = { since: now, due: now + reportsWithinMs };
  switch (entry.kind) {
    case 'start': {
      const { wanted, until } = entry;
      return {
        // If the command gets lost, the water of the start before runs on.
        own: {
          wanted,
          until: Math.max(until, book.own?.until ?? 0),
          ...(book.turn?.isOn === true && !book.turn.isReported && { isAskedTwice: true }),
        },
        turn: { isOn: true, at: now, isReported: false },
        question,
      };
    }
    // Until the device reports the end, the water may run on, so `own` stays.
    case 'stop':
      return { ...book, turn: { isOn: false, at: now, isReported: false }, question };
    case 'question': {
      if (book.question === undefined) return book;
      const since = Math.min(book.question.since, now);
      const silentMs = now - since;
      const pause = Math.max(clamp(silentMs, reportsWithinMs, longestPauseMs), silentMs * silentPart);
      return { ...book, question: { since, askedAt: now, due: now + pause } };
    }
    case 'doubt':
      return book.question === undefined ? { ...book, question } : book;
    case 'report':
      return afterReport(book, entry, now);
  }
}
