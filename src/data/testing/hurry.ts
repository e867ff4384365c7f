/*
 * Defines what hurried people can do to a garden, and how records are read as single named values.
 * Each deed draws its choices from the dice, acts through the phone, and hands `say` its wishes
 * along with the function that sends them. It goes on without the answer, so deeds can overtake
 * their own requests. Wishes and `stateOf` name things through the same `nameOf`; a new deed must
 * wish for names that `stateOf` gives, or its wish can't be found in any state.
 */
import type { Choices } from '@simulator/choices';
import type { DeviceRecord } from '@/schema/device';
import type { Phone } from './phone';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { getIn } from '@/db/tree';
import { nameOf } from './words';

export const gardens = ['front_garden', 'back_garden', 'allotment'] as const;
type Garden = (typeof gardens)[number];

/**
 * Paths with dots into a device record, split where they are read or written. `set` takes an
 * ending of 'mph' as the sign that the value is a number.
 */
export const settings = ['notes', 'location_name', 'weather_delay_thresholds.wind_speed_mph'];

/** What becomes of something that can't be saved now, when people don't try again. */
export type Otherwise = 'kept' | 'given up';

/** Somebody who goes on before anything is done. */
export interface Hurried {
  readonly phone: Phone;
  /** The programs that they have deleted, if only just: they don't work on those any more. */
  readonly deleted: Set<string>;
  /** Wants things in the garden to be like that. What is sent resolves with whether people read that it's done. */
  readonly say: (
    what: string,
    wishes: Readonly<Record<string, unknown>>,
    send: () => Promise<boolean | undefined>,
    otherwise?: Otherwise,
  ) => void;
  /** Has written that into the page that is open, without saving it. */
  readonly write: (what: string, wishes: Readonly<Record<string, unknown>>) => void;
  readonly loseNetwork: (ms: number) => void;
}

/** A few presses that belong together. Resolves once the person has a hand free. */
type Deed = (person: Hurried, dice: Choices, count: number) => Promise<void> | void;

const wait = (ms: number) => new Promise<void>(resolve => void setTimeout(resolve, ms));

/**
 * Always two digits from 10 to 59, so that it fits behind "03:". A count of 7 gives 17, and 39
 * gives 49.
 */
const minutesOf = (count: number) => String(10 + (count % 50));

/** Something that nobody else enters: by that it is known again. */
const edits = (count: number) =>
  [
    ['budget', 10 + count, { budget: 10 + count }],
    ['start', `03:${minutesOf(count)}`, { start_times: [`03:${minutesOf(count)}`] }],
    ['interval', 2 + count, { frequency: { type: 'interval', interval: 2 + count } }],
  ] as const;

/** A program that the person sees, of any garden. */
function pickProgram({ phone, deleted }: Hurried, { pick }: Choices) {
  const garden = pick(gardens);
  // Sorted by name, so that the same dice choose the same program whatever order the phone lists
  // them in.
  const programs = phone.planning
    .ownPrograms(garden)
    .filter(({ name = '' }) => !deleted.has(name))
    .toSorted((one, other) => (one.name! < other.name! ? -1 : 1));
  // A garden may have nothing left to choose from. Callers check for undefined before they act.
  const program = programs.length === 0 ? undefined : pick(programs);
  return { garden, program, name: program?.name ?? '' };
}

const wishesFor = (garden: Garden, of: string, wishes: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(Object.entries(wishes).map(([what, value]) => [nameOf(garden, of, what), value]));

/** Presses "Save", and as a rule goes back at once. */
async function saveAndGo({ phone }: Hurried, { below }: Choices): Promise<void> {
  // By now the save has been handed to `say`. Leaving the page this soon is the point: the save
  // may still be under way.
  await wait(100 + below(1_000));
  if (below(3) > 0) phone.planning.leaveProgram();
}

const change: Deed = async (person, dice, count) => {
  const { planning } = person.phone;
  const { garden, program, name } = pickProgram(person, dice);
  if (program === undefined) return;
  planning.visitProgram({
    id: program.id,
    device_id: garden,
    'program-letter': program.program ?? undefined,
  });
  await wait(200 + dice.below(2_000));
  // The wish is named by the first item, such as 'budget', while the third is the change to the
  // program itself.
  const [what, value, edit] = dice.pick(edits(count));
  planning.changeProgram(one => ({ ...one, ...edit }));
  await wait(200 + dice.below(1_000));
  // Now and then the change is only written and never saved. It becomes a wish only if the person
  // then answers "again" to a dialog.
  if (dice.below(5) === 0)
    return person.write(`writes ${what} ${value} into ${name}`, wishesFor(garden, name, { [what]: value }));
  // Saving also asks that the program be there, which matters if the other person deletes it
  // meanwhile.
  const wishes = wishesFor(garden, name, { [what]: value, there: true });
  person.say(`saves ${what} ${value} of ${name}`, wishes, planning.saveProgram);
  await saveAndGo(person, dice);
};

const create: Deed = async (person, dice, count) => {
  const { planning } = person.phone;
  // The count makes the name unique among the steps, and a program is known by its name in wishes
  // and states.
  const [garden, place, name] = [dice.pick(gardens), dice.pick([undefined, 'a', 'b', 'c']), `Plan ${count}`];
  planning.visitProgram({ device_id: garden, 'program-letter': place });
  await wait(200 + dice.below(2_000));
  const plan: SprinklerTimerProgram = {
    name,
    start_times: ['05:00'],
    run_times: [{ station: 1, run_time: count + 1 }],
    frequency: { type: 'odd' },
  };
  planning.changeProgram(program => ({ ...program, ...plan }));
  await wait(200 + dice.below(1_000));
  // A plan without a place is expected to be off. The budget of 100 isn't in `plan`: it has to
  // come from the page's own program, which the spread above keeps.
  const wishes = {
    there: true,
    place,
    on: place !== undefined,
    start: '05:00',
    budget: 100,
    'waters 1': count + 1,
  };
  const where = place === undefined ? garden : `${garden}, ${place}`;
  person.say(`saves ${name} for ${where}`, wishesFor(garden, name, wishes), planning.saveProgram);
  await saveAndGo(person, dice);
};

const turn: Deed = (person, dice) => {
  const { garden, program, name } = pickProgram(person, dice);
  // Only a program with a place can be turned on or off; an empty place counts as none.
  if ((program?.program ?? '') === '' || program === undefined) return;
  const on = program.enabled !== true;
  const send = () => person.phone.planning.switchProgram(program, on);
  person.say(`turns ${name} ${on ? 'on' : 'off'}`, wishesFor(garden, name, { on }), send);
};

const move: Deed = (person, dice) => {
  const { garden, program, name } = pickProgram(person, dice);
  const place = dice.pick(['a', 'b', 'c']);
  if (program === undefined || program.program === place) return;
  const send = () => person.phone.planning.moveProgram(program, place);
  // Moving wishes for more than the place: the program is also expected to be on and to exist.
  person.say(`moves ${name} to ${place}`, wishesFor(garden, name, { place, on: true, there: true }), send);
};

const remove: Deed = (person, dice) => {
  const { garden, program, name } = pickProgram(person, dice);
  if (program === undefined) return;
  const send = () => person.phone.planning.deleteProgram(program);
  // Noted before the answer, so that the next deed doesn't choose it while the phone may still
  // list it. It stays noted even if the deletion fails.
  person.deleted.add(name);
  // Undefined is what `stateOf` yields for a program that it doesn't find, so this wish means that
  // it is gone.
  person.say(`deletes ${name}`, wishesFor(garden, name, { there: undefined }), send);
};

const set: Deed = ({ phone, say }, { pick }, count) => {
  const [garden, keys] = [pick(gardens), pick(settings)];
  // At count 12 this gives 17 for the wind speed and "Note 12" for the other settings.
  const value = keys.endsWith('mph') ? 5 + count : `Note ${count}`;
  const send = () => phone.editSetting(garden, keys.split('.'), value);
  say(`sets ${keys} of ${garden} to ${value}`, wishesFor(garden, 'settings', { [keys]: value }), send);
};

const callZone: Deed = ({ phone, say }, { below, pick }, count) => {
  const [garden, station, name] = [pick(gardens), 1 + below(3), `Bed ${count}`];
  const send = () => phone.editZone(garden, station, { name });
  say(`calls zone ${station} of ${garden} ${name}`, wishesFor(garden, `zone ${station}`, { name }), send);
};

const turnSmart: Deed = ({ phone, say }, { below, pick }) => {
  const [garden, station] = [pick(gardens), 1 + below(3)];
  const zone = phone.db.readDevice(garden).zones?.find(one => one.station === station);
  // A zone that is missing or has no such flag counts as off, so the wish is then to turn it on.
  const smart = zone?.smart_watering_enabled !== true;
  const send = () => phone.planning.switchSmartZone(garden, station, smart);
  const what = `turns smart watering of zone ${station} of ${garden} ${smart ? 'on' : 'off'}`;
  say(what, wishesFor(garden, `zone ${station}`, { smart }), send);
};

const setMinutes: Deed = (person, dice, count) => {
  const { garden, program, name } = pickProgram(person, dice);
  // One more than the count, so that the first step doesn't ask for 0 minutes.
  const [station, minutes] = [1 + dice.below(3), 1 + count];
  if (program === undefined) return;
  const send = () => person.phone.planning.setMinutes(program, station, minutes);
  const wishes = wishesFor(garden, name, { [`waters ${station}`]: minutes });
  person.say(`lets ${name} water zone ${station} for ${minutes} minutes`, wishes, send);
};

/** Only the last one: what waters the others stays as it is. */
const removeZone: Deed = async ({ phone, say }, { below, pick }) => {
  const garden = pick(gardens);
  // Without zones the maximum is -Infinity, so the check below covers that too. It also spares
  // zones 1 to 3, the ones that other deeds draw from.
  const station = Math.max(...(phone.db.readDevice(garden).zones ?? []).map(zone => zone.station));
  if (station < 4) return;
  const send = () => phone.planning.removeZone(garden, station);
  const wishes = wishesFor(garden, `zone ${station}`, { there: undefined });
  // With 'given up', reading about a problem is enough to end this wish, whatever kind of problem
  // it was.
  say(`removes zone ${station} of ${garden}`, wishes, send, 'given up');
  await wait(100 + below(8_000));
  if (below(2) === 0) phone.planning.stopEditingZones();
};

/** What people do, and how often. */
export const deeds = {
  change: [8, change],
  create: [3, create],
  turn: [5, turn],
  move: [2, move],
  remove: [1, remove],
  set: [4, set],
  'set minutes': [3, setMinutes],
  'call zone': [3, callZone],
  'remove zone': [1, removeZone],
  'turn smart': [4, turnSmart],
  'lose network': [2, ({ loseNetwork }, { below }) => loseNetwork(2_000 + below(40_000))],
} as const satisfies Readonly<Record<string, readonly [weight: number, Deed]>>;

interface Records {
  readonly programs: readonly SprinklerTimerProgram[];
  readonly devices: readonly DeviceRecord[];
}

/** All that people can have a word on, as these records have it. */
export function stateOf({ programs, devices }: Records): ReadonlyMap<string, unknown> {
  const ofPrograms = programs.flatMap(program => {
    const { device_id = '', name = '', program: place, enabled, start_times, budget, frequency } = program;
    // Each station becomes a value of its own, such as "waters 2", so that wishes for different
    // stations of one program don't clash.
    const runTimes = (program.run_times ?? []).map(({ station, run_time }) => [
      `waters ${station}`,
      run_time,
    ]);
    // A missing and an empty place both become undefined. Of the start times only the first
    // counts, and `interval` is undefined for frequencies without one.
    const all = {
      there: true,
      place: (place ?? '') === '' ? undefined : place,
      on: enabled === true,
      start: start_times?.[0],
      budget,
      interval: frequency?.interval,
      ...(Object.fromEntries(runTimes) as object),
    };
    return Object.entries(all).map(([what, value]) => [nameOf(device_id, name, what), value] as const);
  });
  const ofDevices = devices.flatMap(device => [
    ...settings.map(keys => [nameOf(device.id, 'settings', keys), getIn(device, keys.split('.'))] as const),
    ...(device.zones ?? []).flatMap(({ station, name, smart_watering_enabled: smart }) => [
      [nameOf(device.id, `zone ${station}`, 'there'), true] as const,
      [nameOf(device.id, `zone ${station}`, 'name'), name] as const,
      [nameOf(device.id, `zone ${station}`, 'smart'), smart === true] as const,
    ]),
  ]);
  // A later entry replaces an earlier one of the same name, so two programs of one name in one
  // garden would appear as one.
  return new Map<string, unknown>([...ofPrograms, ...ofDevices]);
}
