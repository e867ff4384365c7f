/*
 * Plans forty steps from a seed, plays them on two phones, and on a fault replays fewer and fewer
 * steps to find a short story that still shows it. `planned` settles time, person, deed and dice
 * of each step beforehand, so `live` can play any selection of them. While it plays, `live`
 * gathers wishes, requests and what people read; at the end it compares each phone with the cloud
 * and has `findLost` judge the wishes. All runs share one simulator, which `live` resets first, so
 * they must come one after another.
 */
import { type Heard, type Word, findLost } from './words';
import { type Hurried, type Otherwise, deeds, gardens, stateOf } from './hurry';
import { Person, holdHouseholdTime, pass } from './household';
import { afterAll, afterEach, expect, it, vi } from 'vitest';
import { choices, seedsToPlay } from '@simulator/choices';
import { isEqual } from '@/util/equal';

/*
 * Two people look after three gardens in a hurry: they save and go on at once, while requests take their time or never
 * arrive. In the end everything is as it was last wanted, or the app says that it isn't.
 */

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startBesideApp());
afterAll(() => simulator.close());
afterEach(() => vi.useRealTimers());

vi.mock('@/lib/navigation');

const emails = { Anna: 'demo@tavlo.test', Ben: 'keeper@tavlo.test' } as const;
type Name = keyof typeof emails;
const names = Object.keys(emails) as readonly Name[];

/** What somebody does, and when. Nothing but its dice decides about it, so any other can be left out. */
interface Step {
  /**
   * The place in the full plan, kept when other steps are left out. Deeds make their values from
   * it, so those stay the same in a shortened story.
   */
  readonly count: number;
  readonly at: number;
  readonly name: Name;
  readonly deed: keyof typeof deeds;
  readonly dice: number;
}

function planned(seed: number): readonly Step[] {
  const { below, pick } = choices(seed);
  // DEEDS=turn,move plays only these.
  const chosen = process.env.DEEDS?.split(',');
  // Each deed stands in the list as often as its weight says. Without DEEDS the test gives
  // undefined, which isn't false, so all of them stay in.
  const weighted = (Object.keys(deeds) as Step['deed'][])
    .filter(deed => chosen?.includes(deed) !== false)
    .flatMap(deed => Array.from({ length: deeds[deed][0] }, () => deed));
  let at = 0;
  return Array.from({ length: 40 }, (_, count) => {
    // Gaps add up: picks of 300, 1,000 and 3,000 put steps at 300, 1,300 and 4,300 ms.
    at += pick([300, 1_000, 3_000, 8_000]);
    return { count, at, name: pick(names), deed: pick(weighted), dice: below(1_000_000) };
  });
}

/** After these people know that nothing comes of what they wanted. */
const endings: readonly (string | undefined)[] = ['dropped', 'gone', 'refused', 'taken'];

const isHere = (id: string | undefined) => gardens.some(garden => garden === id);

const inCloud = () => {
  const { sprinkler_timer_programs: programs, devices } = simulator.tables;
  return stateOf({
    programs: programs.all.filter(one => isHere(one.device_id) && one.is_smart_program !== true),
    devices: devices.all.filter(({ id }) => isHere(id)),
  });
};

/** Plays these steps. Gives what was wrong in the end, with the story. */
async function live(seed: number, steps: readonly Step[]) {
  simulator.reset();
  simulator.faults.clear();
  holdHouseholdTime(simulator);
  const begun = simulator.clock.now();
  const now = () => simulator.clock.now() - begun;
  const story: string[] = [];
  const wrong = new Set<string>();
  const tell = (line: string) => void story.push(`${(now() / 1_000).toFixed(1)} s ${line}`);
  const people = names.map(name => ({
    name,
    person: new Person(name, emails[name], simulator),
    deleted: new Set<string>(),
  }));

  // Writable here, because `say` completes a word only once its answer is known.
  const words: { -readonly [Key in keyof Word]: Word[Key] }[] = [];
  const heard: Heard[] = [];
  /** When each of them has read last that something isn't saved, and that nothing comes of it. */
  const readAt = new Map<Name, number>();
  const gaveUpAt = new Map<Name, number>();
  /** What each of them has written into the open page, without saving it. */
  const written = new Map<Name, object>();

  // Built by the same `stateOf` as `inCloud`, so that the two can be compared name by name.
  const shownTo = (name: Name) => {
    const { planning, db } = people.find(one => one.name === name)!.person.phone;
    return stateOf({ programs: gardens.flatMap(planning.ownPrograms), devices: gardens.map(db.readDevice) });
  };

  // Makes one open word for each wish, together with what the phone showed at that moment. It must
  // run before the wish is sent, or `seen` could already hold the new value.
  const wordsOf = (by: Name, wishes: object, { isGivenUp = false } = {}) => {
    const seen = shownTo(by);
    const word = { by, from: now(), until: Infinity, hasWaited: false, isGivenUp };
    return Object.entries(wishes).map(([thing, value]: [string, unknown]) => ({
      ...word,
      thing,
      value,
      seen: seen.get(thing),
    }));
  };

  const look = () => {
    for (const { name, person } of people) {
      person.answerDialogs(() => {
        const problem = person.phone.db.read('forms.save-problem');
        // Drawn from the seed and the time instead of a shared sequence, so a dialog more or less
        // doesn't shift other choices.
        const isAgain = choices(seed ^ now()).below(2) === 0;
        tell(`${name} reads ${JSON.stringify(problem)}: ${isAgain ? 'again' : 'not now'}`);
        readAt.set(name, now());
        // Declining gives a wish up only for the kinds in `endings`; after other problems it may
        // still be saved later.
        if (!isAgain && endings.includes(problem?.kind)) gaveUpAt.set(name, now());
        // Who tries again saves what the open page has by then, but didn't ask for that.
        if (isAgain) words.push(...wordsOf(name, written.get(name) ?? {}, { isGivenUp: true }));
        return isAgain;
      });
    }
  };

  async function say(
    name: Name,
    what: string,
    wishes: object,
    send: () => Promise<boolean | undefined>,
    otherwise: Otherwise = 'kept',
  ) {
    const from = now();
    const own = wordsOf(name, wishes);
    words.push(...own);
    tell(`${name} ${what}`);
    // Only false means not done; a send that resolves with undefined counts as done.
    const isDone = (await send()) !== false;
    // Only times are compared, so a problem that was read since `from` counts here even if it
    // concerned another wish. The -1 stands for never and lies before any `from`.
    const isRead = (readAt.get(name) ?? -1) >= from;
    const isGivenUp = (gaveUpAt.get(name) ?? -1) >= from || (isRead && otherwise === 'given up');
    tell(`${name} … ${what}: ${isDone ? 'done' : 'not done'}`);
    // Changes the very objects already in `words`. `until` stays Infinity unless the wish was
    // done.
    for (const word of own)
      Object.assign(word, { hasWaited: isRead, isGivenUp, ...(isDone && { until: now() }) });
  }

  for (const { name, person } of people) {
    await person.open(gardens[0]);
    person.listen((method, url, body) => {
      // The path begins with a slash, so the first piece is empty. The second is skipped, and the
      // next two are the kind of record and its id, if there is one.
      const [, , type, id = ''] = url.pathname.split('/');
      const sent =
        typeof body === 'string' ? (JSON.parse(body) as Record<string, Record<string, string>>) : {};
      const isSave = method !== 'GET';
      // A program that is just being created has no row yet, so its name and garden come from the
      // body that was sent.
      const program = simulator.tables.sprinkler_timer_programs.find(id) ?? sent.sprinkler_timer_program;
      if (type === 'devices') heard.push({ by: name, isSave, type, garden: id, at: now() });
      if (type !== 'sprinkler_timer_programs') return;
      const garden = program?.device_id ?? url.searchParams.get('device_id') ?? '';
      heard.push({ by: name, isSave, type, garden, program: program?.name, at: now() });
    });
  }
  await pass(simulator, 20_000);
  for (const garden of gardens) {
    for (const { person } of people) void person.phone.planning.lookAt(garden);
    await pass(simulator, 1_000);
  }
  // Taken once the phones have settled and before the first deed: `findLost` measures against it.
  const before = inCloud();

  for (const { name, person } of people) {
    // The delay depends on the seed, a window of 700 ms and the length of the name, not on how
    // many requests went before. At 1,500 ms the window is 2, which gives 8 for Anna and 6 for
    // Ben.
    const dice = () => choices(seed ^ Math.imul(Math.floor(now() / 700), name.length));
    person.slowDown(() => 500 + dice().below(9_500));
  }
  const busy = new Set<Name>();
  const start = now();
  for (const { count, at, name, deed, dice } of steps) {
    // `at` counts from `start`, so what has already passed is taken off and each step keeps its
    // planned moment.
    await pass(simulator, start + at - now(), look);
    const { person, deleted } = people.find(one => one.name === name)!;
    // Somebody still occupied lets the step go; it isn't made up for later.
    if (busy.has(name)) continue;
    busy.add(name);
    person.phone.planning.leaveProgram();
    written.delete(name);
    const hurried = {
      phone: person.phone,
      deleted,
      write: (what: string, wishes: object) => {
        written.set(name, wishes);
        tell(`${name} ${what}`);
      },
      say: (...wish: Parameters<Hurried['say']>) => void say(name, ...wish),
      loseNetwork: (ms: number) => {
        person.setNetwork(false);
        tell(`${name} loses the network`);
        setTimeout(() => {
          person.setNetwork(true);
          tell(`${name} has a network`);
        }, ms);
      },
    };
    // Each deed gets a generator of its own from the step's dice, so its choices stay the same
    // when other steps are dropped. `finally` frees the person even if the deed fails.
    void Promise.resolve(deeds[deed][1](hurried, choices(dice), count)).finally(() => busy.delete(name));
  }
  await pass(simulator, 60_000, look);

  tell('In the evening all is well, and people look at each garden once more');
  for (const { person } of people) person.clearAir();
  await pass(simulator, 60_000, look);
  for (const { person } of people) person.phone.planning.leaveProgram();
  for (const garden of gardens) {
    for (const { person } of people) void person.phone.planning.lookAt(garden);
    await pass(simulator, 10_000, look);
  }
  await pass(simulator, 60_000, look);

  const after = inCloud();
  for (const { name, person } of people) {
    const { planning } = person.phone;
    for (const { garden, program, isShown } of gardens.flatMap(planning.unsavedPrograms)) {
      tell(`${name} reads "Not saved yet" beside ${program}${isShown ? '' : ', if any list had it'}`);
      if (!isShown) wrong.add(`${program} waits on ${name}’s phone, and stands in no list`);
      // The slash at the end keeps "Plan 3" from also matching "Plan 30".
      for (const word of words)
        if (word.by === name && word.thing.startsWith(`${garden} / ${program} /`)) word.isGivenUp = true;
    }
    const shown = shownTo(name);
    // Names from both sides are taken, so a thing that only the phone or only the cloud has is
    // noticed too.
    for (const thing of new Set([...shown.keys(), ...after.keys()])) {
      const [here, there] = [shown, after].map(state => state.get(thing));
      if (!isEqual(here, there))
        wrong.add(`${thing}: ${name} reads ${JSON.stringify(here)}, the cloud has ${JSON.stringify(there)}`);
    }
  }
  for (const word of words) {
    const { givenUp } = people.find(({ name }) => name === word.by)!.person.phone.planning;
    // The middle part of the name is the program. `||=` keeps what an earlier dialog has already
    // settled.
    word.isGivenUp ||= givenUp.has(word.thing.split(' / ')[1]);
  }
  for (const line of findLost(words, before, after, heard)) wrong.add(line);
  for (const { person } of people) await person.end();
  await pass(simulator, 1_000);
  return { wrong: [...wrong], story };
}

/** The shortest story in which the same still goes wrong. */
async function shrink(seed: number, steps: readonly Step[], fault: string): Promise<readonly Step[]> {
  let left = steps;
  // For 40 steps the sizes are 20, 10, 5, 3, 2 and 1. After 1 the size becomes 0, which ends the
  // loop.
  for (let size = Math.ceil(steps.length / 2); size >= 1; size = size === 1 ? 0 : Math.ceil(size / 2)) {
    for (let from = 0; from < left.length;) {
      const fewer = left.toSpliced(from, size);
      // Answers take their way over this machine's own network, so it may come out right by chance.
      const isStill = async () => (await live(seed, fewer)).wrong.includes(fault);
      // When the fault remains without these steps, `from` stays where it is, as the following
      // steps have moved up to it.
      if ((await isStill()) || (await isStill())) left = fewer;
      else from += size;
    }
  }
  return left;
}

/** With these all is well. `SEED=7 TIMES=30` looks for others. */
const seeds = [2012, 2013, 2014, 2015, 2016, 2017, 2018, 2019];

it.each(process.env.SEED === undefined ? seeds : seedsToPlay(1))(
  'what people enter in a hurry is never lost without a word (SEED=%i)',
  async seed => {
    vi.spyOn(console, 'log').mockReturnValue();
    const steps = planned(seed);
    const first = await live(seed, steps);
    // FAULT=wanted shortens the story of the first one with that word.
    const fault = first.wrong.find(one => one.includes(process.env.FAULT ?? ''));
    if (fault === undefined) return;
    const shortest = await live(seed, await shrink(seed, steps, fault));
    // The shortest story may come out right this time. Then the first one is reported, so the
    // fault isn't passed over.
    const { wrong, story } = shortest.wrong.length > 0 ? shortest : first;
    expect(wrong, [fault, ...story].join('\n')).toEqual([]);
  },
  600_000,
);
