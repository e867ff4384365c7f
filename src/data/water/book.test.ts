/*
 * Checks how the book of a device's water changes as commands, questions and reports are entered,
 * when it calls for a question, and which answers it doubts. `after` builds a book by folding
 * timed entries into an empty one, and `read` turns the result into a short line of text to
 * compare. A table crosses kinds of entries with earlier states of the water, and the tests below
 * it play longer sequences. Time is handed in as seconds from a fixed start, so even two hours
 * pass without waiting.
 */
import { type Report, type WaterEntry, afterEntry, isDoubtful, isQuestionDue, mayFlow } from './book';
import { describe, expect, it } from 'vitest';
import type { WaterBook } from '@/schema/watering';

const start = Date.parse('2026-06-01T12:00:00Z');
const at = (second: number) => start + second * 1_000;

const zone = (station: number) => ({ program: 'manual', station, stations: [{ station, run_time: 10 }] });
const reports = (run: Report['run'], more: Partial<Report> = {}): Report => ({
  kind: 'report',
  run,
  isStatus: false,
  isDirect: false,
  ...more,
});
/**
 * The end is fixed at second 660, whenever the start is entered. So a start at second -100 can
 * still leave the water ours at second 10.
 */
const asks: WaterEntry = { kind: 'start', wanted: [3], until: at(660) };
const stops: WaterEntry = { kind: 'stop' };
const question: WaterEntry = { kind: 'question' };
const own = reports(zone(3));
const other = reports(zone(1));
const none = reports('idle');
const status = (report: Report): Report => ({ ...report, isStatus: true });
const direct = (report: Report): Report => ({ ...report, isDirect: true });

type Moment = readonly [second: number, entry: WaterEntry];

/**
 * Entries are applied in the order given, not sorted by time, which lets a test put a later second
 * before an earlier one.
 */
const after = (...moments: readonly Moment[]) =>
  moments.reduce<WaterBook>((book, [second, entry]) => afterEntry(book, entry, at(second)), {});

/** What the book says in that second: how the water was turned, whose it is, and when the device is asked. */
function read(book: WaterBook, second: number): string {
  const { turn, question: open } = book;
  // A due time that has passed shows as negative: a question due at second 5 reads "asks in -5" at
  // second 10. Parts that don't apply are dropped, so a missing "ours" is checked as well.
  const words = [
    turn === undefined ? undefined : `${turn.isOn ? 'on' : 'off'}, ${turn.isReported ? 'reported' : 'sent'}`,
    mayFlow(book, at(second)) ? 'ours' : undefined,
    open === undefined ? undefined : `asks in ${(open.due - at(second)) / 1_000}`,
  ];
  return words.filter(word => word !== undefined).join('; ');
}

/** How the water was turned, ten seconds before the entry. */
const states: Readonly<Record<string, readonly Moment[]>> = {
  'long ago': [
    [-100, asks],
    [-99, own],
  ],
  'on, sent': [[0, asks]],
  'on, reported': [
    [-1, asks],
    [0, own],
  ],
  'off, sent': [
    [-50, asks],
    [-49, own],
    [0, stops],
  ],
  'off, reported': [[0, none]],
};

/**
 * After the entry come the expected texts, one for each key of `states` and in the same order. A
 * new or moved state needs the same change in every row.
 */
const table: Readonly<Record<string, readonly [WaterEntry, ...expected: readonly string[]]>> = {
  'people ask for water': [
    asks,
    'on, sent; ours; asks in 5',
    'on, sent; ours; asks in 5',
    'on, sent; ours; asks in 5',
    'on, sent; ours; asks in 5',
    'on, sent; ours; asks in 5',
  ],
  // It is only a wish: the water stays theirs until the device has heard it.
  'people stop it': [
    stops,
    'off, sent; ours; asks in 5',
    'off, sent; ours; asks in 5',
    'off, sent; ours; asks in 5',
    'off, sent; ours; asks in 5',
    'off, sent; asks in 5',
  ],
  'it waters what was asked for': [
    own,
    'on, reported; ours',
    'on, reported; ours',
    'on, reported; ours',
    'off, sent; ours; asks in -5',
    'off, reported; asks in 1',
  ],
  'it waters something else': [
    other,
    'on, reported',
    'on, sent; ours; asks in -5',
    'on, reported',
    'off, sent; ours; asks in -5',
    'off, reported; asks in 1',
  ],
  'it waters nothing': [
    none,
    'off, reported',
    'on, sent; ours; asks in -5',
    'on, reported; ours; asks in 1',
    'off, sent; asks in -5',
    'off, reported',
  ],
  // Its end may have overtaken the beginning of the next run.
  'a run is over': [
    reports('over'),
    'off, reported; asks in 1',
    'on, sent; ours; asks in -5',
    'on, reported; ours; asks in 1',
    'off, sent; asks in -5',
    'off, reported; asks in 1',
  ],
  'it waters something else, by a link of its own': [
    direct(other),
    'on, reported',
    'on, sent; ours; asks in -5',
    'on, reported',
    'off, sent; ours; asks in -5',
    'on, reported',
  ],
  'it waters nothing, by a link of its own': [
    direct(none),
    'off, reported',
    'on, sent; ours; asks in -5',
    'off, reported',
    'off, sent; asks in -5',
    'off, reported',
  ],
};

const cases = Object.entries(table).flatMap(([what, [entry, ...expected]]) =>
  Object.entries(states).map(([state, moments], place) => ({
    what,
    state,
    moments,
    entry,
    expected: expected[place],
  })),
);

describe('the book of a device’s water', () => {
  it.each(cases)('after "$state" when $what', ({ moments, entry, expected }) => {
    // The entry comes at second 10 and is read in that same second. "asks in 5" is thus due at
    // second 15, while "asks in -5" is still the question from the command at second 0.
    expect(read(afterEntry(after(...moments), entry, at(10)), 10)).toBe(expected);
  });

  it.each(Object.entries(states))(
    'believes the answer to a question, whatever was before: %s',
    (state, moments) => {
      const asked = afterEntry(after(...moments, [2, { kind: 'doubt' }]), question, at(3));
      // Each answer is applied to the same `asked`, not to the result of the one before, so
      // `afterEntry` has to leave the book it is given unchanged.
      const answers = [own, other, none].map(report => afterEntry(asked, status(report), at(4)));
      // Whose water it is differs with the state before, so that part is cut out. Only a start
      // still unconfirmed outlasts the answer that nothing runs, and is asked about again a second
      // later.
      expect(answers.map(book => read(book, 4).replace('; ours', ''))).toEqual([
        'on, reported',
        'on, reported',
        state === 'on, sent' ? 'on, sent; asks in 1' : 'off, reported',
      ]);
    },
  );

  it('asks twice before it believes that a start was in vain: the first question may have come along with it', () => {
    const first = after([0, asks], [5, question], [10, status(none)]);
    expect(read(first, 10)).toBe('on, sent; ours; asks in 1');
    const second = afterEntry(afterEntry(first, question, at(11)), status(none), at(12));
    expect(read(second, 12)).toBe('off, reported');
  });

  it('believes no answer that was asked for, or true, before the command', () => {
    // Half a second between command and question is too short for the answer to count; the two
    // seconds in `old` are enough.
    const early = after([0, asks], [0.5, question]);
    expect(isDoubtful(early, status(none), at(2))).toBe(true);
    const old = after([0, asks], [2, question]);
    // The question came late enough here, but the report itself dates from 20 seconds before the
    // command.
    expect(isDoubtful(old, { ...status(none), at: at(-20) }, at(3))).toBe(true);
    expect(isDoubtful(old, status(none), at(3))).toBe(false);
    // Somebody else had asked as the command was given.
    const again = after([0, asks], [6.5, question]);
    expect(isDoubtful(again, { ...status(none), at: at(0.1) }, at(8))).toBe(true);
    // The cloud was told long after the command, and asked much later.
    expect(isDoubtful(after([0, asks], [12, question]), { ...status(none), at: at(2) }, at(13))).toBe(false);
    // A device with a wrong clock is believed later.
    expect(isDoubtful(old, { ...status(none), at: at(-20) }, at(31))).toBe(false);
  });

  it('asks every 5 to 15 seconds at first, ever less a device that stays silent, and not because of an answer in doubt', () => {
    let book = after([0, asks]);
    const asked: number[] = [];
    for (let second = 0; second < 7_200; second += 1) {
      if (!isQuestionDue(book, at(second))) continue;
      asked.push(second);
      book = afterEntry(book, question, at(second));
      // Up to second 30 each question gets an answer older than the command, which must not bring
      // the next question forward. After that the device is silent.
      if (second < 30) book = afterEntry(book, { ...status(none), at: at(-20) }, at(second));
    }
    expect(asked.slice(0, 5)).toEqual([5, 10, 20, 35, 50]);
    // At the early pace of 15 seconds the second hour would hold 240 questions; fewer than 20
    // means more than three minutes between them on average.
    expect(asked.filter(second => second >= 3_600).length).toBeLessThan(20);
  });

  it('believes what it hears, and asks, though the clock was an hour ahead before', () => {
    const ahead = after([3_600, asks], [3_601, own]);
    expect(read(afterEntry(ahead, none, at(10)), 10)).toBe('off, reported');
    const stopping = after([3_600, stops]);
    const asked = afterEntry(stopping, question, at(10));
    // Counted from the stop at second 3600, the next question would be nearly an hour away. It has
    // to be due at once, and after being asked, again within five seconds.
    expect([stopping, asked].map(book => isQuestionDue(book, at(10)))).toEqual([true, false]);
    expect(isQuestionDue(asked, at(15))).toBe(true);
  });

  it('asks about a switch that may be told late, but for that by a link of its own', () => {
    const switched = { ...reports(undefined), hasNewMode: true };
    const off = after([0, none]);
    const due = [switched, direct(switched)].map(report => read(afterEntry(off, report, at(10)), 10));
    expect(due).toEqual(['off, reported; asks in 1', 'off, reported']);
    // The same switch brings no question when the last report is 40 seconds old instead of 10.
    expect(read(afterEntry(off, switched, at(40)), 40)).toBe('off, reported');
  });

  it('leaves the water ours for as long as it may flow, also that of a start before', () => {
    // The second start ends at second 60, yet the first one's end at 660 still holds. That second
    // itself no longer counts.
    const twice = after([0, asks], [1, { kind: 'start', wanted: 'b', until: at(60) }]);
    expect([mayFlow(twice, at(659)), mayFlow(twice, at(660))]).toEqual([true, false]);
  });
});
