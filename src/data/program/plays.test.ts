/*
 * Plays stories with two phones, a cloud and a timer, and checks that all of them end with the
 * same programs. newPhone loads a separate copy of the app for each phone, while the simulator,
 * which is reset before each story, is shared. The first group takes one phone beside an offline
 * timer through fixed mishaps. The seeded play then draws deeds at random for six days, keeps in a
 * map what each successful word should lead to, and compares timer, cloud and phones in the
 * evening, once the network is back everywhere.
 */
import type { ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { afterAll, afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { callNextPhone, newAir, setNetwork, shareAir, silence } from '@/data/testing/air';
import { choices, seedsToPlay } from '@simulator/choices';
import { losePrograms, planByHand, switchByHand } from '@simulator/devices/behaviours/keeps-programs';

/*
 * People plan with the app on two phones and with the timer's buttons, while phones and timer lose their network, the
 * timer its memory, and the link its answers. Each morning all is in step; by the evening each place has had one word at
 * most, and that one has to stand everywhere.
 */

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startBesideApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const front = 'front_garden';
const slots = ['a', 'b', 'c'];

shareAir();

async function newPhone(name: string) {
  // Clearing the module registry makes the imports below load fresh modules, so each phone has a
  // database and connections of its own. A static import at the top would be shared by both
  // phones.
  vi.resetModules();
  callNextPhone(name, simulator);
  const air = newAir(name);
  const { phone } = await import('@/data/testing/phone');
  const { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice: save } = await import('./saving');
  const { program: find } = phone;
  const program = (slot: string) => find(`${front}_${slot}`) ?? {};
  return {
    ...phone,
    programs: () => slots.map(program),
    hasNetwork: () => air.isThere,
    /** Whether the cloud has taken it. */
    change: async (slot: string, change: SprinklerTimerProgram) =>
      (await save({ ...program(slot), ...change })).record !== undefined,
    remove: (slot: string) => deleteProgramAndNotifyDevice(program(slot)),
    setNetwork: (isThere: boolean) => setNetwork(phone, air, simulator, isThere),
    async start() {
      air.isThere = true;
      await phone.startApp(simulator, 'demo@tavlo.test');
      phone.db.write('system.os', 'android');
      phone.db.write('common.active-device-id', front);
      phone.answerQuestions(() => false);
      await this.load();
      phone.startDeviceSession();
      await phone.setWebsocket();
    },
    load: async () =>
      Promise.all([phone.fetch('device', front), phone.fetch('sprinkler_timer_programs', front)]),
    link() {
      // Android looks for devices only so often, and here a day takes a second.
      phone.db.clear('sockets.ble.scans');
      // A failed link is swallowed here, so callers learn from isUsingBle whether it came about.
      return phone.setBleSocket(phone.db.readDevice(front)).catch(() => undefined);
    },
  };
}
/**
 * The phones are made one after the other: two at once would clear each other's modules half-way.
 */
const phones = { Anna: await newPhone('Anna'), Ben: await newPhone('Ben') };
const everybody = Object.values(phones);

const timer = () => simulator.device(front);
const table = () => simulator.tables.sprinkler_timer_programs;
/**
 * Adding the fault returns the function that takes it back, which the play keeps as bringBack.
 */
const goOffline = () => simulator.faults.add({ device: timer().mac, fault: 'offline' });
const oneMoment = () => new Promise(resolve => void setTimeout(resolve, 1_500));

describe('beside a timer without a network', () => {
  const { Anna } = phones;
  beforeEach(async () => {
    vi.spyOn(console, 'log').mockReturnValue();
    simulator.reset();
    await Anna.start();
    // The timer goes offline after the phone has started and loaded its records. From here on the
    // phone reaches it over Bluetooth, until a test clears the faults.
    goOffline();
    timer().change({ tells_programs: true });
  });
  afterEach(() => Anna.stopDeviceSession());
  const held = (slot: string) => timer().state.programs[slot];

  it('a program that was switched off is off there, though the phone had gone before it was told', async () => {
    await Anna.link();
    simulator.faults.add({ device: timer().mac, fault: 'silent' });
    const saving = Anna.change('a', { enabled: false });
    // The cloud must have the change before the network goes. Cut earlier, the save itself could
    // fail, and the timer would have nothing to catch up on.
    await vi.waitUntil(() => table().find(`${front}_a`)?.enabled === false);
    Anna.setNetwork(false);
    await saving;
    await Anna.stopDeviceSession();
    expect(held('a')?.enabled).toBe(true);
    // This lifts the silence and the offline fault together, so the cloud can tell the timer what
    // the phone no longer could.
    simulator.faults.clear();
    expect(held('a')?.enabled, 'by the cloud').toBe(false);
  });

  it('a program that was switched off there is so with the next link, also without the cloud', async () => {
    // The phone has its key from then.
    await Anna.link();
    // Back on the cloud, the phone saves without telling the timer, which is still offline. The
    // change has to reach it with the link below.
    await Anna.setWebsocket();
    await Anna.change('a', { enabled: false });
    await Anna.stopDeviceSession();
    Anna.setNetwork(false);
    // What it remembers outlasts the app's run.
    Anna.db.clear('programs');
    Anna.startDeviceSession();
    await Anna.link();
    await silence(8, 2);
    expect(held('a')?.enabled).toBe(false);
  });

  it('what people switch with its buttons stands, also off and on again', async () => {
    await Anna.link();
    await silence(8, 2);
    // Four switches leave a where it began, so the end state alone doesn't show that people
    // touched it; b is switched once and stays off.
    for (const enabled of [false, true, false, true]) switchByHand(timer(), 'a', enabled);
    switchByHand(timer(), 'b', false);
    await silence(8, 2);
    await Anna.link();
    await silence(8, 2);
    expect([held('a')?.enabled, table().find(`${front}_a`)?.enabled]).toEqual([true, true]);
    expect([held('b')?.enabled, table().find(`${front}_b`)?.enabled]).toEqual([false, false]);
  });

  it('a program that is switched off there while people save it is off, and as they planned it', async () => {
    await Anna.link();
    await silence(8, 2);
    const path = '/api/sprinkler_timer_programs*';
    simulator.faults.add({ path, method: 'PUT', fault: 'answersLate', ms: 300 });
    const saving = Anna.change('a', { budget: 70 });
    // The save under way carries the whole program as the phone knew it, still enabled. Neither
    // word may undo the other: the budget comes from the phone, the switch from the timer.
    switchByHand(timer(), 'a', false);
    await saving;
    await vi.waitFor(() => {
      for (const one of [table().find(`${front}_a`), held('a')])
        expect(one).toMatchObject({ budget: 70, enabled: false });
    }, 5_000);
  });

  it('a kind of days that the app doesn’t know stays in its place, and in the cloud', async () => {
    const frequency = { type: 'lunar' } as unknown as ProgramFrequency;
    table().merge(`${front}_a`, { frequency });
    await Anna.link();
    await silence(8, 2);
    expect(held('a')?.frequency?.type).toBe('days');
    expect(table().find(`${front}_a`)?.frequency).toEqual(frequency);
  });

  it('an old deletion empties no place that somebody else has filled since', async () => {
    await Anna.remove('b');
    Anna.setNetwork(false);
    const planned = { start_times: ['07:00'], run_times: [{ station: 1, run_time: 5 }] };
    // The deletion of b went to the cloud while the timer was offline. Meanwhile the timer gets a
    // new b, which the late link must leave alone.
    timer().obey({ event: 'set_program', program: 'b', frequency: { type: 'odd' }, ...planned });
    await Anna.link();
    await silence(8, 2);
    expect(held('b')).toMatchObject(planned);
  });

  it('all programs come back to one that has lost its memory, and none is deleted', async () => {
    await Anna.link();
    await silence(8, 2);
    // An empty timer must not be taken for one on which people deleted everything, so the cloud is
    // checked as well as the timer.
    losePrograms(timer());
    await Anna.link();
    await oneMoment();
    await silence(8, 2);
    expect(slots.map(slot => held(slot)?.enabled)).toEqual([true, true, true]);
    expect(slots.map(slot => table().find(`${front}_${slot}`)?.enabled)).toEqual([true, true, true]);
  });
});

/** What is said of each place, with all that people can have a word on here. */
const state = (programs: readonly (SprinklerTimerProgram | undefined)[]) =>
  programs.map((program, index) => `${slots[index]} ${program?.budget} ${program?.enabled === true}`);

it.each(seedsToPlay(1))(
  'what people plan last stands at the timer, in the cloud and on phones (SEED=%i)',
  async seed => {
    // The choices come from the seed, so a failing story can be played again. An added or moved
    // draw changes the story that a seed tells.
    const { below, pick } = choices(seed);
    const happens = (percent: number) => below(100) < percent;
    vi.spyOn(console, 'log').mockReturnValue();
    simulator.reset();
    for (const phone of everybody) await phone.start();
    const tells_programs = happens(70);
    timer().change({ tells_programs });
    const story: string[] = [`tells its programs: ${tells_programs}`];
    const inCloud = () => slots.map(slot => table().find(`${front}_${slot}`));
    const atTimer = () => slots.map(slot => timer().state.programs[slot]);

    for (let day = 1; day <= 6; day += 1) {
      // The copies hold the morning's state, to which note adds each word of the day. An empty
      // slot becomes an empty object.
      const expected = new Map(slots.map((slot, index) => [slot, { ...inCloud()[index] }]));
      const note = (slot: string, word: SprinklerTimerProgram) =>
        expected.set(slot, { ...expected.get(slot), ...word });
      const places = [...slots];
      // A drawn place is gone for the day, so no two words compete for it. Once the three are used
      // up, splice yields undefined and the deed is skipped.
      const takePlace = () => places.splice(below(places.length), 1)[0];
      let bringBack = () => {};
      const setTimer = (isThere: boolean) => {
        // The former fault is lifted first, so two offline faults never add up and bringBack can
        // undo the one that is left.
        bringBack();
        bringBack = isThere ? () => {} : goOffline();
      };

      const deeds: readonly (() => unknown)[] = [
        async () => {
          const [name, slot] = [pick(['Anna', 'Ben'] as const), takePlace()];
          if (slot === undefined) return;
          const phone = phones[name];
          const word = happens(50)
            ? { enabled: expected.get(slot)?.enabled !== true }
            : { budget: 10 + below(180) };
          // A word counts once the cloud has taken it. A save that failed leaves the expectation
          // as it was, yet its place stays used for the day.
          const isTaken = await phone.change(slot, word);
          if (isTaken) note(slot, word);
          story.push(`${name}: ${slot} ${JSON.stringify(word)}${isTaken ? '' : ', not saved'}`);
        },
        () => {
          const slot = takePlace();
          if (slot === undefined) return;
          // A timer that doesn't tell its programs is just switched by hand; a new budget is
          // planned there only if it does tell them.
          const isSwitch = !tells_programs || happens(50);
          const word = isSwitch
            ? { enabled: expected.get(slot)?.enabled !== true }
            : { budget: 10 + below(180) };
          if (isSwitch) switchByHand(timer(), slot, word.enabled === true);
          else planByHand(timer(), slot, word);
          note(slot, word);
          story.push(`at the timer: ${slot} ${JSON.stringify(word)}`);
        },
        () => {
          const name = pick(['Anna', 'Ben'] as const);
          phones[name].setNetwork(!phones[name].hasNetwork());
          story.push(`${name}: ${phones[name].hasNetwork() ? 'network' : 'no network'}`);
        },
        () => {
          const isThere = happens(50);
          setTimer(isThere);
          story.push(`the timer: ${isThere ? 'network' : 'no network'}`);
        },
        async () => {
          const name = pick(['Anna', 'Ben'] as const);
          if (everybody.some(phone => phone.isUsingBle())) return;
          await phones[name].link();
          story.push(`${name}: linked${phones[name].isUsingBle() ? '' : ', in vain'}`);
        },
        async () => {
          for (const [name, phone] of Object.entries(phones)) {
            if (phone.isUsingBle() && phone.hasNetwork()) {
              await phone.setWebsocket();
              story.push(`${name}: by the cloud`);
            }
          }
        },
        () => {
          simulator.faults.add({ device: timer().mac, fault: 'losesNextAnswer' });
          story.push('an answer gets lost');
        },
      ];
      story.push(`— day ${day}`);
      const isLost = tells_programs && happens(15);
      for (let times = 0; times < 7; times += 1) {
        await pick(deeds)();
        await silence(8, 2);
      }
      if (isLost) {
        // Whatever people have switched there today is lost with it.
        losePrograms(timer());
        story.push('the timer loses its memory');
      }

      // In the evening all is there again, and somebody stands beside the timer.
      bringBack();
      simulator.faults.clear();
      for (const phone of everybody) {
        phone.setNetwork(true);
        await phone.setWebsocket();
        await phone.load();
      }
      await silence(8, 2);
      // Each phone links, settles and goes back to the cloud before the next one links, so both
      // get their turn beside the timer.
      for (const phone of everybody) {
        await phone.link();
        if (isLost) await oneMoment();
        await silence(8, 2);
        await phone.setWebsocket();
        await phone.load();
      }
      await silence(8, 2);
      const told = story.join('\n');
      expect(state(atTimer()), told).toEqual(state(inCloud()));
      for (const phone of everybody) expect(state(phone.programs()), told).toEqual(state(inCloud()));
      // After a loss of memory the words given at the timer may be gone, so what people planned
      // isn't compared. Timer, cloud and phones must still agree.
      if (!isLost) expect(state(inCloud()), told).toEqual(state([...expected.values()]));
    }
    for (const phone of everybody) await phone.stopDeviceSession();
  },
);
