/*
 * Plays a random hour in which two phones change one garden while networks and the timer come and
 * go, then checks that cloud, phones and timer agree. Each change is noted in `words` before it is
 * run, with every value that may rightly win; `alone` tells which phone could not have heard of
 * which word. After the hour both phones get their network back and save what was left open, and
 * only then is anything compared. All choices come from the seed, and `story` is printed with a
 * failed check.
 */
import { afterAll, expect, it, vi } from 'vitest';
import { callNextPhone, newAir, setNetwork, shareAir, silence } from './air';
import { choices, seedsToPlay } from '@simulator/choices';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { getIn } from '@/db/tree';
import { isEqual } from '@/util/equal';

/**
 * `vi.hoisted` runs before the imports of this module, so the simulator is there before any of the
 * app's code is loaded.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startBesideApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const front = 'front_garden';
const slots = ['a', 'b', 'c'];
const minuteMs = 60_000;

shareAir();

async function newPhone(name: string) {
  // Without this reset the second import of `./phone` would return the first phone's modules, and
  // Anna and Ben would share one database.
  vi.resetModules();
  callNextPhone(name, simulator);
  return { ...(await import('./phone')).phone, air: newAir(name) };
}
/**
 * The phones are made one after the other, as each `await` ends before the next begins. Made at
 * the same time, one phone's reset could fall into the other's import.
 */
const phones = { Anna: await newPhone('Anna'), Ben: await newPhone('Ben') };
type OwnPhone = (typeof phones)['Anna'];
type Name = keyof typeof phones;
const names = Object.keys(phones) as readonly Name[];
const everybody = Object.values(phones);

const load = (phone: OwnPhone) =>
  Promise.all([
    phone.fetch('device', front),
    phone.fetch('sprinkler_timer_programs', front),
    phone.fetch('landscape_descriptions', front),
    phone.fetch('device_authorizations', front),
  ]);

async function switchOn(phone: OwnPhone, email: string): Promise<void> {
  await phone.startApp(simulator, email);
  phone.db.write('system.os', 'android');
  phone.db.write('common.active-device-id', front);
  // Asked each time a save fails: with a network the phone tries again, without one it says not
  // now, so that an edit made offline comes to an end.
  phone.answerQuestions(() => hasNetwork(phone));
  await load(phone);
  phone.startDeviceSession();
}

const hasNetwork = ({ air }: OwnPhone) => air.isThere;

/** What is set on the device's page, as it stands in the record, with what it can be. */
const settings: readonly (readonly [keys: string, value: (below: (limit: number) => number) => unknown])[] = [
  ['local_ui_settings.ui_lockout_enabled', below => below(2) === 1],
  ['local_ui_settings.ui_lights_enabled', below => below(2) === 1],
  ['weather_delay_thresholds.wind_speed_mph', below => 5 + below(50)],
  ['weather_delay_thresholds.freeze_temp_f', below => 20 + below(30)],
  ['scheduled_modes.off', below => ({ at: `2031-11-${10 + below(20)}`, repeat_every_year: true })],
  ['scheduled_modes.auto', below => ({ at: `2032-03-${10 + below(20)}`, repeat_every_year: false })],
  ['restricted_frequency', below => ({ type: 'days', days: [below(7)] })],
  ['manual_preset_runtime_sec', below => 60 * (1 + below(30))],
  ['address', below => ({ street: `${1 + below(90)} Elm Street`, city: 'Boise' })],
  ['notes', below => `Gate code ${below(1_000)}`],
];

/** Who has said what of a thing, and when. */
interface Word {
  /**
   * A number from the test's `count`, not a time of day. It is compared with the numbers in
   * `alone` to tell what came first.
   */
  readonly at: number;
  readonly by: Name;
  readonly values: readonly unknown[];
}

/**
 * Looks a program up by its slot, so that `state` can read a phone's records, the cloud's table
 * and the timer's own memory alike.
 */
type Programs = (slot: string) => SprinklerTimerProgram | undefined;

/** All of a device but what it tells of itself. */
const settingsOf = (device: DeviceRecord) => {
  const { status: _, ...settings } = device;
  return settings;
};

/** What people can have a word on, and what is said of it there. */
function state(programs: Programs, device?: DeviceRecord): Readonly<Record<string, unknown>> {
  // Gives pairs of a thing and its value: slot b with 10 for station 2 becomes `['b waters 2',
  // 10]`. A missing program still gives its start, budget and interval as undefined, which
  // `toEqual` treats like keys that aren't there.
  const ofPrograms = slots.flatMap(slot => {
    const { start_times, budget, frequency, run_times = [] } = programs(slot) ?? {};
    return [
      [`${slot} start`, start_times?.[0]],
      [`${slot} budget`, budget],
      [`${slot} interval`, frequency?.interval],
      ...run_times.map(({ station, run_time }) => [`${slot} waters ${station}`, run_time]),
    ];
  });
  const ofZones = (device?.zones ?? []).flatMap(({ station, name, soil_type }) => [
    [`zone ${station} name`, name],
    [`zone ${station} soil`, soil_type],
  ]);
  const ofDevice = device && [
    ['name', device.name],
    ['place', device.location_name],
    ...settings.map(([keys]) => [keys, getIn(device, keys.split('.'))]),
  ];
  // These keys must be spelt just as the edits below name their things, since `words` is looked up
  // here by them.
  return Object.fromEntries([...ofPrograms, ...ofZones, ...(ofDevice ?? [])]);
}

it.each(seedsToPlay(1))('two phones, one garden, an hour of everything at once (SEED=%i)', async seed => {
  // The seed replays a run only while the choices are drawn in the same order. One more call of
  // `below` or `pick` anywhere changes all that comes after it.
  const { below, pick } = choices(seed);
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  for (const { air } of everybody) air.isThere = true;
  // Only `Date` is held. `setTimeout` stays real, as the answers to failed saves depend on it.
  vi.useFakeTimers({ toFake: ['Date'], now: simulator.clock.now() });
  // Ben has a log-in of his own for the same garden, or shares Anna's.
  await switchOn(phones.Anna, 'demo@tavlo.test');
  await switchOn(phones.Ben, seed % 2 === 0 ? 'demo@tavlo.test' : 'keeper@tavlo.test');
  const others = () => [
    simulator.tables.devices.all.filter(({ id }) => id !== front).map(settingsOf),
    simulator.tables.device_authorizations.all.filter(({ device_id }) => device_id !== front),
  ];
  const othersBefore = others();

  const story: string[] = [];
  /** The last words on each thing: more than one where people without a network could not know of each other's. */
  const words = new Map<string, Word>();
  /** When each phone lost its network. */
  const alone = new Map<Name, number>();
  let count = 0;
  let stations = 6;

  const programs =
    (phone: OwnPhone): Programs =>
    slot =>
      phone.program(`${front}_${slot}`);
  // Each entry draws its thing and value at once but leaves the edit for later, so that `edit` can
  // choose the person, compare and take note before anything is changed.
  const edits: readonly (() => readonly [
    thing: string,
    value: unknown,
    edit: (phone: OwnPhone) => unknown,
  ])[] = [
    () => {
      const [slot, station, run_time] = [pick(slots), 1 + below(stations), 1 + below(30)];
      // Read from the phone only when the edit runs. With stations 1 and 2 at 5 and 8, setting
      // station 2 to 12 keeps the 5 and replaces the 8.
      const runTimes = (phone: OwnPhone) => [
        ...(programs(phone)(slot)?.run_times ?? []).filter(one => one.station !== station),
        { station, run_time },
      ];
      return [
        `${slot} waters ${station}`,
        run_time,
        phone =>
          phone.updateRuntimes(station, { ...programs(phone)(slot), run_times: runTimes(phone) }, run_time),
      ];
    },
    () => {
      const [slot, time] = [pick(slots), `0${below(10)}:${10 + below(50)}`];
      return [`${slot} start`, time, phone => phone.editProgram(`${front}_${slot}`, { start_times: [time] })];
    },
    () => {
      const [slot, budget] = [pick(slots), 50 + 10 * below(10)];
      return [`${slot} budget`, budget, phone => phone.editProgram(`${front}_${slot}`, { budget })];
    },
    () => {
      const [slot, interval] = [pick(slots), 2 + below(20)];
      const frequency = { type: 'interval', interval } as const;
      return [`${slot} interval`, interval, phone => phone.editProgram(`${front}_${slot}`, { frequency })];
    },
    () => {
      const [station, name] = [1 + below(stations), `Bed ${below(1_000)}`];
      return [`zone ${station} name`, name, phone => phone.editZone(front, station, { name })];
    },
    () => {
      const [station, soil_type] = [1 + below(stations), pick(['clay', 'sand', 'loam'])];
      return [`zone ${station} soil`, soil_type, phone => phone.editZone(front, station, { soil_type })];
    },
    () => {
      const name = `Garden ${below(1_000)}`;
      return ['name', name, phone => phone.editDevice(front, { name })];
    },
    () => {
      const location_name = `Shed ${below(1_000)}`;
      return ['place', location_name, phone => phone.editDevice(front, { location_name })];
    },
    ...settings.map(([keys, valueFor]) => () => {
      const value = valueFor(below);
      return [keys, value, (phone: OwnPhone) => phone.editSetting(front, keys.split('.'), value)] as const;
    }),
  ];

  /** Whether somebody without a network can't have heard of that word. */
  const isUnheard = (name: Name, { at, by }: Word) =>
    by !== name && [name, by].some(one => at > (alone.get(one) ?? Infinity));

  // Say Ben loses his network at 3 and Anna says 10 at 4. Ben, who can't know, says 20: both may
  // win, so the values are [10, 20]. If he then says 30, his own 20 is dropped and [10, 30] is
  // left. With a network he would have left just his own value.
  function say(name: Name, thing: string, value: unknown): void {
    const before = words.get(thing);
    const goesOn = before?.by === name ? before.values.slice(0, -1) : before?.values;
    const isAlone =
      before !== undefined && alone.has(name) && (before.by === name || isUnheard(name, before));
    count += 1;
    const values = [...(isAlone ? (goesOn ?? []) : []), value];
    words.set(thing, { at: count, by: name, values });
  }

  /** Others hear of what somebody has said without a network only once that is back. */
  function deliver(name: Name): void {
    // For somebody who wasn't cut off this is Infinity, so no word gets a new number.
    const since = alone.get(name) ?? Infinity;
    count += 1;
    for (const [thing, word] of words) {
      // The word counts as said now. If Anna spoke at 6 while cut off, Ben lost his network at 8
      // and she is back at 9, her word must be later than 8, or Ben would seem to have heard it.
      if (word.by === name && word.at > since) words.set(thing, { ...word, at: count });
    }
    alone.delete(name);
  }

  function noteNetworks(): void {
    for (const name of names) {
      if (hasNetwork(phones[name])) deliver(name);
      else if (!alone.has(name)) alone.set(name, count);
    }
  }

  async function edit(): Promise<void> {
    const [thing, value, run] = pick(edits)();
    // A switch that is set and put back can't be told from one that nobody has touched: each is one person's own.
    const name = typeof value !== 'boolean' ? pick(names) : thing.includes('lockout') ? 'Anna' : 'Ben';
    const phone = phones[name];
    // Who sets what is set already says nothing.
    if (isEqual(state(programs(phone), phone.db.readDevice(front))[thing], value)) return;
    // No form keeps a run time that is changed on a zone's page: people are told that all stays as it was.
    const isKept = hasNetwork(phone) || !thing.includes('waters');
    if (isKept) say(name, thing, value);
    story.push(`${name}${hasNetwork(phone) ? '' : ', offline'}: ${thing} ${JSON.stringify(value)}`);
    await run(phone);
  }

  const timer = simulator.device(front);
  // Set while the timer is cut off, and then it ends that; undefined while the timer can be
  // reached.
  let bringTimerBack: (() => void) | undefined;
  /** Where neither phone nor timer has a network, nobody can tell which of two plans is the newer one. */
  let isUnsettled = false;
  // The labels in `befall` go by position, so a new or moved event needs its label in the same
  // place.
  const events: readonly ((phone: OwnPhone) => unknown)[] = [
    async phone => {
      // Whoever loses the network has just looked at the garden.
      if (hasNetwork(phone)) await load(phone);
      setNetwork(phone, phone.air, simulator, !hasNetwork(phone));
    },
    () => {
      bringTimerBack?.();
      const isGone = bringTimerBack === undefined;
      bringTimerBack = isGone ? simulator.faults.add({ device: timer.mac, fault: 'offline' }) : undefined;
    },
    // A timer takes one phone at a time.
    phone => {
      if (everybody.some(one => one.isUsingBle())) return undefined;
      // Once true this stays true, as a later connection doesn't undo the doubt. The final step
      // then links a phone to the timer directly.
      isUnsettled ||= !hasNetwork(phone) && bringTimerBack !== undefined;
      return phone.setBleSocket(phone.db.readDevice(front));
    },
    phone => hasNetwork(phone) && phone.setWebsocket(),
    phone => void phone.water(front, 1 + below(stations)).catch(() => undefined),
  ];
  async function befall(): Promise<void> {
    const [name, event] = [pick(names), below(events.length)];
    story.push(`${name}: ${['network', 'timer', 'link', 'no link', 'water'][event]}`);
    await events[event]?.(phones[name]);
  }

  const sharedOn = (phone: OwnPhone) => {
    const device = phone.db.readDevice(front);
    return device === undefined ? [] : phone.sharedWith(device);
  };
  const sharing: readonly ((phone: OwnPhone) => Promise<unknown>)[] = [
    phone =>
      phone.generateAccessCode({ device_id: front, level: pick(['guest', 'manager']), withValve: false }),
    async phone => {
      const open = sharedOn(phone).filter(({ authorization_code }) => authorization_code !== undefined);
      if (open.length > 0) await phone.revokeAccess(pick(open));
    },
    async phone => {
      const [one] = sharedOn(phone);
      if (one !== undefined) await phone.shareValve(one, below(2) === 1);
    },
  ];
  async function share(): Promise<void> {
    const [name, what] = [pick(names), below(sharing.length)];
    story.push(`${name}: ${['makes a code', 'ends a code', 'shares the valve'][what]}`);
    // A failure, for instance without a network, is told in the story and doesn't end the run.
    await sharing[what]?.(phones[name]).catch(() => story.push('… which fails'));
  }

  async function loseZone(): Promise<void> {
    const name = pick(names);
    // Whoever removes the zone gets a network first and loads the garden, so the removal isn't
    // left waiting on a phone that is cut off.
    setNetwork(phones[name], phones[name].air, simulator, true);
    await load(phones[name]);
    story.push(`${name}: removes zone 6`);
    await phones[name].removeZone(front, 6);
    stations = 5;
    // What was said of station 6 can't be expected any more. Only names such as "a waters 6" and
    // "zone 6 soil" have a 6 in them, and a Map may lose keys while it is being walked through.
    for (const thing of words.keys()) if (thing.includes('6')) words.delete(thing);
  }

  for (let minute = 0; minute < 60; minute++) {
    // Five of the seven entries are edits, so these come up most. The choice is drawn in minute 40
    // too, though `loseZone` takes its place there.
    const whatElse = pick([befall, share, edit, edit, edit, edit, edit]);
    await (minute === 40 ? loseZone() : whatElse());
    noteNetworks();
    await silence(5, 1);
    simulator.clock.advance(minuteMs);
    vi.setSystemTime(simulator.clock.now());
    // The cloud can't tell what one phone saves between another one's question and its save.
    await silence(5, 1);
  }

  // In the evening all is there again, and people come by everything that they have left open.
  bringTimerBack?.();
  for (const phone of everybody) {
    setNetwork(phone, phone.air, simulator, true);
    await phone.setWebsocket();
    await load(phone);
    // Empty changes open and save each thing once more, so that edits left over from a time
    // without a network get sent. Station 6 is tried as well, on a phone that may have had it when
    // it was last cut off.
    for (const slot of slots) await phone.editProgram(`${front}_${slot}`, {});
    for (let station = 1; station <= 6; station++) await phone.editZone(front, station, {});
    await phone.editDevice(front, {});
  }
  // Anna loaded before Ben saved what he had left, so both load again once all saves are through.
  for (const phone of everybody) await load(phone);
  if (isUnsettled) {
    // Both phones go back to the websocket first, since the timer takes one phone at a time and
    // Ben may still hold the link.
    for (const phone of everybody) await phone.setWebsocket();
    await phones.Anna.setBleSocket(phones.Anna.db.readDevice(front));
  }
  await silence(5, 1);
  simulator.clock.advance(minuteMs);

  const { devices, sprinkler_timer_programs: all } = simulator.tables;
  const inCloud = state(slot => all.find(`${front}_${slot}`), devices.find(front));
  const told = story.join('\n');
  // One match is enough: where two people could not know of each other, either value may have won.
  for (const [thing, { values }] of words) {
    expect(
      values.some(value => isEqual(value, inCloud[thing])),
      `${thing} is ${JSON.stringify(inCloud[thing])}, not ${JSON.stringify(values)}\n${told}`,
    ).toBe(true);
  }
  expect(Object.keys(inCloud).filter(thing => thing.includes('6'))).toEqual([]);
  for (const phone of everybody) {
    expect(state(programs(phone), phone.db.readDevice(front)), told).toEqual(inCloud);
  }
  expect(others(), told).toEqual(othersBefore);
  const { device_authorizations: access } = simulator.tables;
  for (const phone of everybody) {
    const known = ['demo', phone.db.read('common.session.user_id')];
    // Rows of `demo` and of the phone's own user are left out, and what remains must be what the
    // phone lists as shared. Sets are compared, so the order doesn't matter.
    const guests = access.all.filter(one => one.device_id === front && !known.includes(one.user_id));
    expect(new Set(sharedOn(phone)), told).toEqual(new Set(guests));
  }
  // Keeps what belongs to a slot, such as "a start". The space in the pattern keeps out "address",
  // which also begins with an a.
  const planned = Object.entries(inCloud).filter(([thing]) => /^[abc] /.test(thing));
  expect(
    state(slot => timer.state.programs[slot]),
    told,
  ).toEqual(Object.fromEntries(planned));
  // The phones outlive this run and serve the next seed, where `switchOn` starts a new session on
  // each.
  for (const phone of everybody) await phone.stopDeviceSession();
  vi.useRealTimers();
});
