/*
 * Plays a stretch of random household life against simulated timers and a simulated cloud, and
 * collects whatever people were told wrongly. Seeded choices pick a person, an act and a timer;
 * the act runs through that person's phone or as a fault, and nobody waits for it, so acts
 * overlap. While time passes, `look` records how the timers change and judges water that runs by
 * hand against the presses that asked for it. Afterwards the faults are healed, people look at
 * their timers once more, and phones, timers and cloud are compared. The test passes when the list
 * of complaints is empty.
 */
import { Person, holdHouseholdTime, pass } from './household';
import { afterAll, afterEach, expect, it, vi } from 'vitest';
import { choices, seedsToPlay } from '@simulator/choices';
import type { DeviceFault } from '@simulator/faults';
import type { Phone } from './phone';
import type { SimulatedDevice } from '@simulator/devices/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { isEqual } from '@/util/equal';
import { resetByHand } from '@simulator/devices/boxes';
import { switchByHand } from '@simulator/devices/behaviours/keeps-programs';
import { uplinks } from '@simulator/devices/uplinks';

/**
 * Hoisted, this runs before the modules imported above are evaluated, so the simulator is up
 * before app code loads. That is also why it imports its own helper dynamically.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startBesideApp());
afterAll(() => simulator.close());
afterEach(() => vi.useRealTimers());

vi.mock('@/lib/navigation');

const minuteMs = 60_000;
const slots = ['a', 'b', 'c'] as const;

/** Two owners, a neighbour who helps out, and somebody who may only look; each with the timers they know. */
const people = {
  Anna: ['demo@tavlo.test', ['front_garden', 'greenhouse', 'balcony']],
  Ben: ['keeper@tavlo.test', ['front_garden', 'greenhouse', 'balcony']],
  Kim: ['kim@tavlo.test', ['front_garden']],
  Lou: ['lou@tavlo.test', ['front_garden']],
} as const;
type Name = keyof typeof people;
const names = Object.keys(people) as readonly Name[];
/**
 * Anna's list stands for all watched timers. One known only to somebody else would never be looked
 * at or compared.
 */
const timers = people.Anna[1];

/** What a timer really did, each change with its time. */
interface Truth {
  readonly at: number;
  readonly mode: string | undefined;
  readonly pause: number;
  readonly run: string | undefined;
  readonly startedAt: number | undefined;
  readonly stations: readonly number[];
}

/**
 * Flattens a timer's state into plain values: no rain delay reads as 0, and no run as undefined
 * with an empty list of stations.
 */
const truthOf = ({ state: { run, usual_mode, status } }: SimulatedDevice, at: number): Truth => ({
  at,
  mode: usual_mode,
  pause: status.rain_delay ?? 0,
  run: run?.program,
  startedAt: run?.startedAt,
  stations: run?.stations.map(({ station }) => station) ?? [],
});

/** Somebody's press on a button that starts, stops or switches water. */
interface Press {
  readonly name: Name;
  readonly timer: string;
  /**
   * For a stop or a change of mode this is exactly 'stop', 'off' or 'auto', which `endsWater` is
   * matched against. Other presses carry a longer text.
   */
  readonly what: string;
  readonly at: number;
  /** The stations that it asks for. */
  readonly stations?: readonly number[];
  /** When they read that it is done, and when they read how it ended, whatever that was. */
  doneAt?: number;
  /**
   * Stays undefined while the answer is awaited, which `checkWater` reads as Infinity: such a
   * press can still bring water.
   */
  overAt?: number;
}

/**
 * Setting either mode counts as an end to water asked for earlier, just as a stop does.
 */
const endsWater = ['stop', 'off', 'auto'];

/** So late a command that people have given up may still come to a timer. */
const commandsLiveMs = 30_000;
/** So soon a phone that asked for water offers to stop it. */
const noticedWithinMs = 10_000;
/** A timer takes a command in before it has done it. */
const actsWithinMs = 1_000;

/** An hour of a household, or as long as said. Gives what was wrong in it, with its story. */
async function live(seed: number, minutes: number): Promise<readonly string[]> {
  // Acts, waits and answers to dialogs all draw from this one sequence, so one more or one fewer
  // draw changes everything after it for the same seed.
  const { below, pick } = choices(seed);
  const now = () => simulator.clock.now();
  simulator.reset();
  holdHouseholdTime(simulator);
  simulator.tables.device_authorizations.put({
    id: 'front_garden_lou',
    device_id: 'front_garden',
    user_id: 'grower',
    abilities: { manage_users: false, control_device: false },
  });

  const begun = now();
  const wrong: string[] = [];
  const story: string[] = [];
  // Minutes since the beginning: 90,000 ms after `begun` reads as "1.50 min".
  const clockOf = (at: number) => `${((at - begun) / minuteMs).toFixed(2)} min`;
  const tell = (line: string) => void story.push(`${clockOf(now())} ${line}`);
  const complain = (line: string) => {
    // `look` would find a lasting fault again and again. It is told once, at the point of the
    // story where it first showed.
    if (wrong.includes(line)) return;
    tell(`WRONG: ${line}`);
    wrong.push(line);
  };

  // TRACE=greenhouse adds all that this timer hears and says.
  if (process.env.TRACE !== undefined) {
    const device = simulator.device(process.env.TRACE);
    // Bound before `obey` is replaced below; otherwise the replacement would call itself without
    // end.
    const obey = device.obey.bind(device);
    device.connect({ send: event => tell(`  it says ${JSON.stringify(event)}`), drop: () => {} });
    device.obey = command => {
      tell(`  it hears ${JSON.stringify(command)}`);
      obey(command);
    };
  }

  const household = Object.fromEntries(
    names.map(name => [name, new Person(name, people[name][0], simulator)]),
  ) as Record<Name, Person>;
  const everybody = Object.values(household);
  for (const name of names) await household[name].open(people[name][1][0]);

  const presses: Press[] = [];
  // Each timer starts with one entry, so there is a state to compare with before anything has
  // changed.
  const truths = new Map<string, Truth[]>(timers.map(id => [id, [truthOf(simulator.device(id), now())]]));

  // Gives the state that already held at that time and all later ones. With entries at 0, 5,000
  // and 9,000 and `at` 6,000, it starts from the one at 5,000. So a stop on a timer that was
  // already dry counts as done.
  const since = (id: string, at: number): readonly Truth[] => {
    const all = truths.get(id) ?? [];
    const first = all.findLastIndex(truth => truth.at <= at);
    return all.slice(Math.max(first, 0));
  };

  /** Since when nobody who asked for it could stop the water. */
  const hidden = new Map<string, number>();

  /** Water that nobody wants any more, or that nobody here can stop. */
  function checkWater(id: string, { run, startedAt = 0, stations }: Truth): void {
    // Only water started by hand needs somebody who asked for it; a run of a program is not judged
    // here.
    if (run !== 'manual') return;
    // A press explains this run if it came no later than the start, covers each running station,
    // and was open or ended less than 30 s before. One that ended at 40,000 explains a start at
    // 65,000, but not one at 70,000.
    const asked = presses.filter(
      press =>
        press.timer === id &&
        press.at <= startedAt &&
        (press.overAt ?? Infinity) > startedAt - commandsLiveMs &&
        stations.every(station => press.stations?.includes(station)),
    );
    // A press no longer counts once the same person has ended water on this timer and read so
    // before the run began. A stop without confirmation has `doneAt` Infinity here and takes
    // nothing away, and neither does a stop by somebody else.
    const wanted = asked.filter(
      press =>
        !presses.some(
          later =>
            later.name === press.name &&
            later.timer === id &&
            later.at > press.at &&
            endsWater.includes(later.what) &&
            (later.doneAt ?? Infinity) < startedAt,
        ),
    );
    if (wanted.length === 0) complain(`${id} waters ${String(stations)}, which nobody wants`);
    // Of two who asked for the same it may be the other one's.
    const askers = wanted.map(({ name }) => household[name]).filter(({ isOpen }) => isOpen);
    // Nothing is wrong if no asker has the app open, if one asker's phone allows for water, or if
    // the run is younger than ten seconds.
    const isRight =
      askers.length === 0 ||
      askers.some(({ phone }) => phone.mayBeWatering(id)) ||
      now() - startedAt < noticedWithinMs;
    // The first bad look only notes the time, and a good one forgets it. Noted at 20,000, a look
    // at 21,000 is still within the limit, and one at 21,500 complains.
    if (isRight) hidden.delete(id);
    else if (now() - (hidden.get(id) ?? now()) > actsWithinMs)
      complain(`${askers.map(({ name }) => name).join()} asked ${id} for water and can't stop it`);
    else hidden.set(id, hidden.get(id) ?? now());
  }

  function look(): void {
    for (const id of timers) {
      const truth = truthOf(simulator.device(id), now());
      const all = truths.get(id) ?? [];
      // `at` is set to 0 on both sides, so an entry is added when the state changed and not merely
      // because time went by.
      if (!isEqual({ ...all.at(-1), at: 0 }, { ...truth, at: 0 })) all.push(truth);
      // Runs even when nothing changed, since its limits depend on how long a state has lasted.
      checkWater(id, truth);
    }
    for (const person of everybody) person.answerDialogs(() => below(2) === 0);
  }

  /** Presses a button, and holds what people then read against what the timer did. */
  async function press(
    name: Name,
    timer: string,
    what: string,
    run: () => Promise<unknown>,
    isDone: (truth: Truth) => boolean,
    stations?: readonly number[],
  ): Promise<void> {
    // Pushed before the command is sent, because water may start while `run` is still pending. The
    // fields set below change this same object in `presses`.
    const own: Press = { name, timer, what, at: now(), ...(stations && { stations }) };
    presses.push(own);
    tell(`${name}: ${timer} ${what}`);
    // Only a literal true counts as told done; false and undefined both mean that it failed.
    const isToldDone = (await run()) === true;
    // Set for success and failure alike. If `run` rejects, this is skipped, and the press stays
    // open for the rest of the hour.
    own.overAt = now();
    if (!isToldDone) return tell(`${name}: … ${what} fails`);
    own.doneAt = now();
    tell(`${name}: … ${what} is done`);
    setTimeout(() => {
      // One fitting state since the press is enough, as somebody else may have changed the timer
      // again by now.
      if (!since(timer, own.at).some(isDone)) complain(`${name} reads that ${timer} did "${what}"`);
    }, actsWithinMs);
  }

  /** The last word on each field of a program that somebody has for themselves, and what may yet come after it. */
  const words = new Map<string, unknown[]>();
  // Keeps in `words` each value that the field may rightly end with. An edit that isn't saved
  // stays beside the older values, because it may have arrived all the same.
  async function edit(name: Name, slot: string, field: keyof SprinklerTimerProgram, value: unknown) {
    const key = `${slot}.${field}`;
    // Before the first edit, what the cloud holds is the only possible value.
    const possible = words.get(key) ?? [
      simulator.tables.sprinkler_timer_programs.find(`front_garden_${slot}`)?.[field],
    ];
    words.set(key, [...possible, value]);
    tell(`${name}: ${key} ${JSON.stringify(value)}`);
    const isSaved = await household[name].phone.editProgram(`front_garden_${slot}`, { [field]: value });
    tell(`${name}: … ${key} is ${isSaved ? 'saved' : 'not saved'}`);
    // A saved value rules out all that was possible before it, but not what was entered while it
    // was being saved. From [60], an edit to 80 gives [60, 80]; if 90 follows meanwhile, slicing
    // off the first two leaves [80, 90].
    if (isSaved) words.set(key, [value, ...(words.get(key) ?? []).slice(possible.length + 1)]);
  }
  const budget = () => 50 + 10 * below(10);
  // Each field has a single writer, so the order of edits in `words` is that person's own. Two
  // writers of one field would leave no clear last word. The inner functions draw their value only
  // when the edit is made.
  const ownFields: Readonly<
    Record<Name, readonly (() => readonly [string, keyof SprinklerTimerProgram, unknown])[]>
  > = {
    Anna: [() => ['a', 'budget', budget()], () => ['c', 'enabled', below(2) === 0]],
    Ben: [() => ['a', 'start_times', [`0${1 + below(4)}:${10 + below(50)}`]]],
    Kim: [() => ['b', 'budget', budget()]],
    Lou: [],
  };

  /** Anna's own timer: she removes it, and somebody sets it up again. */
  const spare = { device: simulator.device('back_garden'), id: 'back_garden', isTouched: false };
  const recordOfSpare = () => simulator.tables.devices.find(spare.id);

  async function removeSpare(phone: Phone): Promise<void> {
    const device = phone.db.read(['records', 'devices', spare.id]);
    // This phone shows no such timer, so there is nothing to press.
    if (device === undefined) return;
    tell('Anna: removes her timer');
    const remove = phone.askToRemove(device, 'remove-device');
    let outcome = await remove(new AbortController().signal);
    if (outcome === 'out-of-reach' && below(2) === 0) outcome = await remove(new AbortController().signal);
    tell(`Anna: … her timer: ${outcome}`);
    // Then it may stay off, and people read so.
    spare.isTouched ||= ['out-of-reach', 'stays-off', 'unsure'].includes(outcome);
    // Somebody may have set it up again by then.
    const isGone = simulator.tables.devices.find(device.id) === undefined;
    // 'stays-off' and 'unsure' promise nothing about the record. With the other outcomes it must
    // be gone exactly when people read 'removed'.
    if (outcome !== 'stays-off' && outcome !== 'unsure' && isGone !== (outcome === 'removed'))
      complain(`Anna reads "${outcome}", and her timer is ${isGone ? 'gone' : 'there'}`);
    phone.db.closeModal('remove-device');
  }

  async function setUpSpare(phone: Phone): Promise<void> {
    tell('Anna: sets her timer up again');
    resetByHand(spare.device);
    spare.device.change({ uplinks: { wifi: uplinks.connected } });
    await phone.setUp('onboarding/jnv-flow', spare.device, 'Back garden');
    // Looked up by hardware address, because the id of the record isn't known beforehand.
    const record = simulator.tables.devices.all.find(one => one.mac_address === spare.device.mac);
    tell(`Anna: … her timer is ${record?.name ?? 'not set up'}`);
    spare.id = record?.id ?? spare.id;
    spare.device.moved();
    // As set-up does once it is in the Wi-Fi. Here a Stop that still waits elsewhere may come first.
    if (record !== undefined && !(await phone.setRunMode(record.id, 'auto'))) spare.isTouched = true;
  }

  type Act = (name: Name, timer: string) => unknown;
  const faults: (() => void)[] = [];
  // Makes an act that plants one single fault on the timer. The delay of a late one is drawn each
  // time the act is played, not when the table below is built.
  const hurt =
    (fault: DeviceFault['fault'], isLate = false): Act =>
    (_, timer) =>
      void simulator.faults.add({
        device: simulator.device(timer).mac,
        fault,
        times: 1,
        ...(isLate && { ms: 1_000 + below(25_000) }),
      });
  // The number is how many lots an act has in the draw. They add up to 35, so 'water' with 5 comes
  // up about once in seven.
  const acts: Readonly<Record<string, readonly [weight: number, Act]>> = {
    water: [
      5,
      (name, timer) => {
        const station = 1 + below(simulator.device(timer).state.num_stations);
        const run_time = 1 + below(3);
        return press(
          name,
          timer,
          `water ${station}`,
          () => household[name].phone.startWatering(timer, [{ station, run_time }]),
          ({ run, stations }) => run === 'manual' && stations.includes(station),
          [station],
        );
      },
    ],
    stop: [
      4,
      (name, timer) =>
        press(
          name,
          timer,
          'stop',
          () => household[name].phone.stopWatering(timer),
          ({ run }) => run === undefined,
        ),
    ],
    mode: [
      2,
      (name, timer) => {
        // The bare mode goes to `press` as `what`, so that it also counts among `endsWater`.
        const mode = pick(['off', 'auto'] as const);
        return press(
          name,
          timer,
          mode,
          () => household[name].phone.setRunMode(timer, mode),
          truth => truth.mode === mode,
        );
      },
    ],
    pause: [
      1,
      (name, timer) => {
        // 0 hours ends a pause. It matches a timer without any rain delay, as `truthOf` reads that
        // as 0.
        const hours = pick([0, 24]);
        return press(
          name,
          timer,
          `pause for ${hours} hours`,
          () => household[name].phone.pause(timer, hours),
          truth => truth.pause === hours,
        );
      },
    ],
    edit: [
      4,
      name => {
        // Lou has no fields, and the check on the length keeps `pick` from an empty list.
        const fields = ownFields[name];
        return fields.length > 0 && edit(name, ...pick(fields)());
      },
    ],
    link: [
      2,
      (name, timer) => {
        const { phone } = household[name];
        const device = phone.db.read(['records', 'devices', timer]);
        return device && phone.setBleSocket(device, { isAskedFor: true });
      },
    ],
    unlink: [1, name => household[name].phone.setWebsocket()],
    network: [
      2,
      name => {
        household[name].setNetwork(!household[name].hasNetwork);
        tell(`${name}: ${household[name].hasNetwork ? 'has a network' : 'loses the network'}`);
      },
    ],
    'lost answer of the cloud': [1, name => household[name].spoilAnswer('lost')],
    'late answer of the cloud': [1, name => household[name].spoilAnswer(5_000 + below(20_000))],
    'lost answer': [2, hurt('losesNextAnswer')],
    'lost command': [1, hurt('silent')],
    'lost link': [1, hurt('dropsLink')],
    'late answer': [1, hurt('answersLate', true)],
    'repeated answer': [1, hurt('repeatsNextAnswer', true)],
    // Whoever stands beside a timer has it listen to their phone.
    buttons: [
      1,
      name => {
        const { phone, hasNetwork } = household[name];
        if (name === 'Lou' || !hasNetwork || !phone.isLinkedTo('front_garden')) return;
        const isOn = below(2) === 0;
        tell(`${name}: switches b ${isOn ? 'on' : 'off'} at the timer`);
        // This isn't noted in `words`, where nobody has `enabled` of b as their own field. The
        // comparison at the end still wants timer, cloud and phones to agree on it.
        switchByHand(simulator.device('front_garden'), 'b', isOn);
      },
    ],
    'own timer': [
      2,
      name => {
        const { phone } = household[name];
        if (name !== 'Anna') return undefined;
        return recordOfSpare() === undefined ? setUpSpare(phone) : removeSpare(phone);
      },
    ],
    'timer offline': [
      1,
      (_, timer) => {
        const heal = simulator.faults.add({ device: simulator.device(timer).mac, fault: 'offline' });
        // Kept so that the end can heal it early. The timeout below may then heal it a second
        // time, which has to do no harm.
        faults.push(heal);
        setTimeout(heal, 30_000 + below(240_000));
      },
    ],
    'app put away': [
      1,
      name => {
        const { phone } = household[name];
        phone.onAppStateChange('background');
        setTimeout(() => phone.onAppStateChange('active'), 5_000 + below(120_000));
      },
    ],
    'app ended': [1, name => household[name].restart()],
  };
  // Repeats each name by its weight, so an even pick from the list becomes a weighted one.
  const weighted = Object.entries(acts).flatMap(([what, [weight]]) =>
    Array.from({ length: weight }, () => what),
  );

  while (now() < begun + minutes * minuteMs) {
    const name = pick(names);
    const what = pick(weighted);
    const timer = pick(people[name][1]);
    if (household[name].isOpen) {
      tell(`(${name}, ${timer}: ${what})`);
      // Not awaited, so the next act can come before this one's answer. A rejected act becomes a
      // line of the story and not a complaint: what counts is the state it leaves.
      void Promise.resolve(acts[what]![1](name, timer)).catch((failure: unknown) =>
        tell(`${name}: … ${what} fails: ${String(failure)}`),
      );
    }
    await pass(simulator, pick([1_000, 3_000, 8_000, 20_000, 60_000]), look);
  }

  // In the end everything is there again, and people look at each of their timers once more.
  tell('All is well again');
  // Faults go first and the phones' troubles next, so the five minutes that follow are for late
  // commands and unsaved edits to settle.
  for (const heal of faults) heal();
  simulator.faults.clear();
  for (const person of everybody) person.clearAir();
  await pass(simulator, 5 * minuteMs, look);
  for (const name of names) {
    const { phone } = household[name];
    for (const id of people[name][1]) {
      const device = phone.db.read(['records', 'devices', id]);
      if (device === undefined) complain(`${name} doesn't see ${id}`);
      else void phone.switchDevice(device);
      // Time must pass after each switch, as the phone's request for the timer isn't awaited.
      await pass(simulator, 15_000, look);
    }
  }
  await pass(simulator, minuteMs, look);

  const { sprinkler_timer_programs: programs } = simulator.tables;
  // Compares only the fields that people edit or switch here, so other differences between a
  // timer's program and the cloud's record don't matter.
  const planOf = (program: Partial<SprinklerTimerProgram> | undefined) => ({
    budget: program?.budget,
    enabled: program?.enabled,
    start_times: program?.start_times,
  });
  for (const id of timers) {
    const truth = truthOf(simulator.device(id), now());
    const expected = { mode: truth.mode, run: truth.run !== undefined, pause: truth.pause };
    const same = (who: string, told: object) => {
      if (!isEqual(told, expected))
        complain(`${who} believes of ${id} ${JSON.stringify(told)}, not ${JSON.stringify(expected)}`);
    };
    // Only people who know this timer are asked. Kim, for one, is never held to the greenhouse.
    for (const name of names.filter(one => people[one][1].some(own => own === id))) {
      const { phone } = household[name];
      // A phone without the record falls back to an empty status, and its undefined mode then
      // differs from the mode that the timer reports.
      const { status = {} } = phone.db.read(['records', 'devices', id]) ?? {};
      same(name, { mode: status.run_mode, run: phone.mayBeWatering(id), pause: status.rain_delay ?? 0 });
    }
  }
  const { run_mode } = spare.device.state.status;
  // Without a record the timer must be off, and with one it must be on 'auto'. That holds only if
  // no removal or set-up left the matter open.
  if (!spare.isTouched && run_mode !== (recordOfSpare() === undefined ? 'off' : 'auto'))
    complain(`Anna's own timer is ${String(run_mode)}`);
  for (const slot of slots) {
    const id = `front_garden_${slot}`;
    const inCloud = planOf(programs.find(id));
    const holders = {
      'The timer': simulator.device('front_garden').state.programs[slot],
      ...Object.fromEntries(names.map(name => [name, household[name].phone.program(id)])),
    };
    // Cloud, timer and all four phones must agree, whichever of several edits won.
    for (const [holder, program] of Object.entries(holders)) {
      if (!isEqual(planOf(program), inCloud))
        complain(
          `${holder} has for ${slot} ${JSON.stringify(planOf(program))}, the cloud ${JSON.stringify(inCloud)}`,
        );
    }
  }
  // Agreement isn't enough: the cloud must also hold the last saved value or one entered after it.
  for (const [key, possible] of words) {
    const [slot, field] = key.split('.') as [string, keyof SprinklerTimerProgram];
    const value = programs.find(`front_garden_${slot}`)?.[field];
    if (!possible.some(one => isEqual(one, value)))
      complain(`${key} is ${JSON.stringify(value)}, not ${JSON.stringify(possible)}`);
  }
  for (const person of everybody) await person.end();
  await pass(simulator, 1_000);
  // The story comes along only when something is wrong, so that a good hour equals the empty list
  // the test expects.
  return wrong.length === 0 ? [] : [...wrong, ...story];
}

// Four phones are begun with their whole app, which takes its time on a busy machine.
const patienceMs = 600_000;

it.each(seedsToPlay(1))(
  'whatever comes between, water, timers, cloud and phones agree (SEED=%i)',
  async seed => {
    vi.spyOn(console, 'log').mockReturnValue();
    expect(await live(seed, Number(process.env.MINUTES ?? 15))).toEqual([]);
  },
  patienceMs,
);
