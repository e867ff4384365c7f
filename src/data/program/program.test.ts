/*
 * Saves, deletes and moves programs through the app against a simulated cloud, and checks three
 * places: the phone's records through slots, the cloud's tables, and what the timer was told
 * through told. Each test starts from freshly fetched records and a mocked Bluetooth socket that
 * remembers which slots are on. The socket is used once linkOverBluetooth has marked the device as
 * linked; without it a save goes through the cloud. A move that fails may put a question on the
 * modal stack and wait, so those tests hold the promise, answer with decideOnFailedSave and await
 * it then.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { changeProgram, closeProgram, openProgram, saveOpenProgram } from './form';
import {
  deleteProgramAndNotifyDevice,
  findOneProgram,
  getProgramName,
  moveProgramToSlot,
  programDuration,
  saveProgramAndNotifyDevice,
  saveWhereItIs,
  unwateredZones,
} from '@/data/program';
import { isOnItsWay, noteSupplied } from './places';
import { read, readDevice, watch, write } from '@/db/core';
import { setLocale, t } from '@/locales/core';
import type { BleSocket } from '@/lib/ble/core';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { getSocketForDevice } from '@/lib/ble/core';
import { notifySubscribers } from '@/lib/socket';
import { startApp } from '@/data/testing/app';

vi.mock('@/lib/ble/core');
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const front = 'front_garden';
const program = (slot: string) => findOneProgram(front, slot)!;
/**
 * Looks a record up by its id, which is built from the slot it had at first and stays the same
 * when the program moves; program above goes by the present slot.
 */
const known = (slot: string) => read(['records', 'sprinkler_timer_programs', `${front}_${slot}`])!;
/**
 * Gives one line for each record, such as "a Lawns" or "- Quick soak (off)". A dash stands for no
 * slot, and a program counts as off unless enabled is true. Sorting makes the result independent
 * of the order of the records.
 */
const slots = () =>
  Object.values(read('records.sprinkler_timer_programs', {}))
    .map(({ program: slot, name, enabled }) => `${slot ?? '-'} ${name}${enabled === true ? '' : ' (off)'}`)
    .toSorted();
const refuse = (method: string) =>
  simulator.faults.add({
    path: '/api/sprinkler_timer_programs*',
    method,
    fault: 'answers',
    status: 422,
    body: { errors: 'no' },
  });

const device = vi.fn<BleSocket>();
/** What the device was told over Bluetooth. */
const told = () =>
  device.mock.calls.flatMap(([command]) => {
    if (command.event === 'get_active_programs') return [];
    if (command.event === 'set_active_programs') return command.programs.toSorted().join('');
    return command.event === 'set_program' ? `${command.program}: ${command.frequency?.type}` : command.event;
  });

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  await fetch('device', front);
  await fetch('sprinkler_timer_programs', front);
  let active: readonly string[] = ['a', 'b', 'c'];
  // Plays a timer: it keeps the list it was last given and answers a question for it through a ble
  // notification, not through the promise of the command.
  device.mockReset().mockImplementation(async command => {
    if (command.event === 'set_active_programs') active = command.programs;
    if (command.event !== 'get_active_programs') return;
    notifySubscribers('ble', { payload: { event: 'active_programs', device_id: front, programs: active } });
  });
  // The cloud has brought it all until now.
  noteSupplied(front);
  vi.mocked(getSocketForDevice).mockReturnValue(device);
});

const linkOverBluetooth = () =>
  write('sockets.ble.state-machine', {
    state: 'ble-state/device-ready',
    mac_address: read(['records', 'devices', front, 'mac_address']),
  });

describe('a program', () => {
  it('is created once and updated from then on', async () => {
    const draft: SprinklerTimerProgram = { device_id: front, program: null, name: 'Heat wave' };
    const { record } = await saveProgramAndNotifyDevice(draft);
    expect(read(['records', 'sprinkler_timer_programs', record?.id ?? ''])).toMatchObject({
      updated_via: 'wifi',
    });
    // The draft had no id, so the first save created the record. This one carries the id that came
    // back, so it renames the program instead of adding another.
    await saveProgramAndNotifyDevice({ ...record, name: 'Hot days' });
    expect(slots()).toContain('- Hot days (off)');
    expect(slots()).not.toContain('- Heat wave (off)');
    expect(device).not.toHaveBeenCalled();
  });

  it.each([
    ['saved', 'PUT', () => saveProgramAndNotifyDevice({ ...program('a'), name: 'Lost' })],
    ['deleted', 'DELETE', () => deleteProgramAndNotifyDevice(program('a'))],
  ])('that could not be %s stays as it is, here and on the device', async (_what, method, change) => {
    linkOverBluetooth();
    refuse(method);
    const before = slots();
    const { record, failure } = await change();
    expect([record, failure instanceof Error]).toEqual([undefined, true]);
    expect(slots()).toEqual(before);
    // The cloud is asked before the timer, so a refusal there means that no command has gone out.
    expect(device).not.toHaveBeenCalled();
  });

  it('goes to the linked device with the list of enabled slots', async () => {
    linkOverBluetooth();
    await saveProgramAndNotifyDevice({ ...program('b'), enabled: false });
    await deleteProgramAndNotifyDevice(program('c'));
    await saveProgramAndNotifyDevice({ device_id: front, name: 'Kept for later', enabled: true });
    // Slot b is written, and the list becomes a and c; the deletion writes not-set into c and
    // leaves a. The program without a slot sends nothing, though it is enabled.
    expect(told()).toEqual(['b: days', 'ac', 'c: not-set', 'a']);
  });

  it('switches no other, whatever this phone knows of them', async () => {
    linkOverBluetooth();
    simulator.tables.sprinkler_timer_programs.merge(`${front}_c`, { enabled: false });
    const lawns = program('a');
    // The phone forgets its programs and the cloud has c off, but the timer still has a, b and c
    // on. The list abc shows that the timer's own answer decides.
    write(Object.entries({ fetch: {}, 'records.sprinkler_timer_programs': {} }));
    await saveProgramAndNotifyDevice({ ...lawns, budget: 70 });
    expect(told()).toEqual(['a: days', 'abc']);
  });

  it('leaves one off that somebody else has switched off, also when an answer of the timer gets lost', async () => {
    linkOverBluetooth();
    await device({ event: 'set_active_programs', programs: ['a', 'b'], device_id: front });
    // Clearing the calls keeps the behaviour and the list a, b. The single resolved value swallows
    // the next command, so that one changes nothing and brings no notification.
    device.mockClear().mockResolvedValueOnce();
    // Just the timeouts are faked, before the save sets its own. The test waits until the device
    // has been called, then lets the seconds pass, and goes back to real timers before it awaits
    // the end.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const saved = saveProgramAndNotifyDevice({ ...program('a'), budget: 70 });
    await vi.waitFor(() => expect(device).toHaveBeenCalled());
    await vi.advanceTimersByTimeAsync(3_000);
    vi.useRealTimers();
    await saved;
    expect(told()).toEqual(['a: days', 'ab']);
  });

  it('is on its way no longer when a slow timer has taken it in, though it answers each question late', async () => {
    linkOverBluetooth();
    let active: readonly string[] = ['a', 'b', 'c'];
    device.mockImplementation(async command => {
      if (command.event === 'set_active_programs') active = command.programs;
      if (command.event !== 'get_active_programs') return;
      const payload = { event: 'active_programs', device_id: front, programs: active } as const;
      // The answer comes 3 seconds after the question by the faked clock. The 20 seconds below
      // leave room for six such answers in a row.
      setTimeout(() => notifySubscribers('ble', { payload }), 3_000);
    });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const saved = saveProgramAndNotifyDevice({ ...program('a'), enabled: false });
    await vi.waitFor(() => expect(device).toHaveBeenCalled());
    await vi.advanceTimersByTimeAsync(20_000);
    vi.useRealTimers();
    await saved;
    expect([active, isOnItsWay(readDevice(front), 'a')]).toEqual([['b', 'c'], false]);
  });

  it('is saved for a timer that only Bluetooth reaches and that never tells which places are on', async () => {
    simulator.tables.devices.merge(front, { hardware_version: 'DP41-0001' });
    await fetch('device', front);
    linkOverBluetooth();
    // This timer answers the question for its status, but never the one for its active programs.
    // That has to do for the save to count as taken in.
    device.mockImplementation(async command => {
      if (command.event !== 'get_device_status_info') return;
      notifySubscribers('ble', { payload: { event: 'rain_delay', device_id: front, delay: 0 } });
    });
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const saved = saveProgramAndNotifyDevice({ ...program('a'), name: 'New' });
    await vi.waitFor(() => expect(device).toHaveBeenCalled());
    await vi.advanceTimersByTimeAsync(5_000);
    vi.useRealTimers();
    const { record, failure } = await saved;
    expect([record?.name, failure, isOnItsWay(readDevice(front), 'a')]).toEqual(['New', undefined, false]);
  });

  it.each([
    ['that the link broke for', () => device.mockRejectedValue(new Error('out of reach')), 'set_program'],
    ['of which the device takes nothing in', () => device.mockResolvedValue(), 'get_active_programs'],
  ])('%s is left to the cloud, and people see that it is on its way', async (_what, fail, last) => {
    linkOverBluetooth();
    fail();
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const saved = saveProgramAndNotifyDevice({ ...program('a'), name: 'New' });
    // The broken link ends with set_program, the silent device with the question for its active
    // programs; that last command has to be out before the 6 seconds pass. In both cases the cloud
    // holds the program, and a is marked as on its way while b isn't.
    await vi.waitFor(() => expect(device.mock.lastCall?.[0].event).toBe(last));
    await vi.advanceTimersByTimeAsync(6_000);
    vi.useRealTimers();
    const { record, failure } = await saved;
    expect([record?.name, failure]).toEqual(['New', undefined]);
    expect(simulator.tables.sprinkler_timer_programs.find('front_garden_a')?.updated_via).toBe('wifi');
    expect(['a', 'b'].map(slot => isOnItsWay(readDevice(front), slot))).toEqual([true, false]);
  });
});

describe('a program of which a part can’t be read', () => {
  // A run time of "long" is no number, so the phone can't read this part. It goes straight into
  // the cloud's table, where it has to survive a rename and a move.
  const foreign = {
    run_times: [
      { station: 1, run_time: 10 },
      { station: 2, run_time: 'long' },
    ],
  };
  const inCloud = () => simulator.tables.sprinkler_timer_programs.find(`${front}_a`);

  beforeEach(async () => {
    simulator.tables.sprinkler_timer_programs.merge(`${front}_a`, foreign);
    await fetch('sprinkler_timer_programs', front);
  });

  it('keeps it when people rename the program', async () => {
    const { frequency } = inCloud() ?? {};
    openProgram({ id: `${front}_a`, device_id: front });
    changeProgram(open => ({ ...open, name: 'Big lawn' }));
    await saveOpenProgram();
    expect(inCloud()).toMatchObject({ name: 'Big lawn', frequency, ...foreign });
  });

  it('keeps it when it moves to another place', async () => {
    await moveProgramToSlot(program('a'), 'b');
    expect(inCloud()).toMatchObject({ program: 'b', ...foreign });
    expect(slots()).toContain('- Flowers and herbs (off)');
  });

  it('is written into no timer, and can be switched there', async () => {
    linkOverBluetooth();
    await saveProgramAndNotifyDevice({ ...program('a'), enabled: false });
    // No set_program goes out for the program with the unreadable part; the list alone switches a
    // off.
    expect(told()).toEqual(['bc']);
  });
});

describe('a program that moves into a slot', () => {
  it('leaves its own, and what was there is kept', async () => {
    await moveProgramToSlot(program('b'), 'a');
    expect(slots()).toEqual([
      '- Lawns (off)',
      '- Quick soak (off)',
      'a Flowers and herbs',
      'c Hedge and pots',
    ]);
  });

  it.each([
    ['', 'wifi'],
    [', and people have changed the program at the timer before', 'ble'],
  ])('no longer waters from its old one where the cloud tells only of the new one%s', async (_what, via) => {
    simulator.tables.sprinkler_timer_programs.merge(`${front}_b`, { updated_via: via });
    const timer = simulator.devices.find(({ mac }) => mac === readDevice(front).mac_address);
    const on = () =>
      Object.values(timer?.state.programs ?? {}).flatMap(one => (one.enabled === true ? one.program : []));
    expect(on()).toEqual(['a', 'b', 'c']);
    await moveProgramToSlot(program('b'), 'd');
    expect(on().toSorted()).toEqual(['a', 'c', 'd']);
  });

  it('keeps the name that people have typed and not saved yet', async () => {
    setLocale('en_US');
    // The saved name becomes the default one with the letter of the slot, Program A in English,
    // which no longer fits in b. The typed name must win over it.
    simulator.tables.sprinkler_timer_programs.merge(`${front}_a`, { name: t('program-name', 'A') });
    await fetch('sprinkler_timer_programs', front);
    const open = (slot: string) =>
      openProgram({ id: program(slot).id, device_id: front, 'program-letter': slot }, slot);
    open('a');
    changeProgram(edited => ({ ...edited, name: 'Roses' }));
    closeProgram('a');
    await moveProgramToSlot(program('a'), 'b');
    open('b');
    expect(read('forms.sprinkler-timer-program.data.name')).toBe('Roses');
    closeProgram('b');
  });

  it('takes along what people have changed in it and not saved yet', async () => {
    const openLawns = (slot: string) =>
      openProgram({ id: program(slot).id, device_id: front, 'program-letter': slot }, slot);
    openLawns('a');
    // The change outlasts the closing of the form, unsaved. It has to follow the program from a to
    // b and go out with the save there.
    changeProgram(edited => ({ ...edited, budget: 60 }));
    closeProgram('a');
    await moveProgramToSlot(program('a'), 'b');
    openLawns('b');
    await saveOpenProgram();
    expect(program('b')).toMatchObject({ name: 'Lawns', budget: 60 });
    closeProgram('b');
  });

  it('stays where it was when the cloud refuses that', async () => {
    const before = slots();
    refuse('PUT');
    const moved = moveProgramToSlot(program('b'), 'a');
    // The move waits for an answer to the question, so awaiting it before this point would never
    // end. False gives up, true tries again.
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
    decideOnFailedSave(false);
    expect(await moved).toBeUndefined();
    expect(slots()).toEqual(before);
  });

  it.each([
    ['the cloud tells it', [], {}],
    ['people are told once', ['save-failed'], { hardware_version: 'DP41-0001' }],
  ])('waters from one slot alone, also when its timer is out of reach: %s', async (_who, asked, model) => {
    simulator.tables.devices.merge(front, model);
    linkOverBluetooth();
    device.mockRejectedValue(new Error('out of reach'));
    const moved = moveProgramToSlot(program('b'), 'a');
    if (asked.length > 0) {
      await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(asked));
      decideOnFailedSave(false);
    }
    await moved;
    expect(read('common.modal-stack', [])).toEqual([]);
    expect(slots()).toEqual([
      '- Lawns (off)',
      '- Quick soak (off)',
      'a Flowers and herbs',
      'c Hedge and pots',
    ]);
  });

  it('is never in two places, where it would water twice, whatever fails on the way', async () => {
    simulator.faults.add({
      path: '/api/sprinkler_timer_programs/*',
      method: 'DELETE',
      fault: 'answers',
      status: 500,
    });
    // The question may come more than once or not at all, so a watcher answers it. The timeout
    // puts the answer after the write that brought the question up.
    const stop = watch('common.modal-stack', () => setTimeout(() => decideOnFailedSave(false)));
    await moveProgramToSlot(program('b'), 'a');
    stop();
    const { all } = simulator.tables.sprinkler_timer_programs;
    expect(all.filter(({ name, enabled }) => name === 'Flowers and herbs' && enabled)).toHaveLength(1);
  });

  it('stays where it was when the network breaks off before the other one has left', async () => {
    const before = slots();
    const path = `/api/sprinkler_timer_programs/${front}_b`;
    // The connection drops when the app saves the program in b, so Lawns mustn't have left a yet.
    // The fetch at the end makes the comparison one with the cloud, not just with the phone's own
    // records.
    simulator.faults.add({ path, method: 'PUT', fault: 'dropsConnection' });
    const moved = moveProgramToSlot(program('a'), 'b');
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']), 10_000);
    decideOnFailedSave(false);
    await moved;
    await fetch('sprinkler_timer_programs', front);
    expect(slots()).toEqual(before);
  });

  it.each([
    [
      'stays where it was, as the other one does, when',
      'gives it up',
      false,
      ['a Lawns', 'b Flowers and herbs'],
    ],
    [
      'leaves the other one off, as it has just been switched, when',
      'gives it up',
      false,
      ['a Lawns', 'b Flowers and herbs (off)'],
    ],
    ['is on in its place after all, when', 'tries again', true, ['- Flowers and herbs (off)', 'b Lawns']],
  ])('%s the network breaks off half-way and somebody %s', async (_what, _how, isTriedAgain, ends) => {
    const isOtherOff = ends.includes('b Flowers and herbs (off)');
    const reach = globalThis.fetch;
    // Stays false until the PUT for the moving program is seen. That request still goes through,
    // and the ones after it throw like a broken network, so the program has left a but isn't in b
    // yet.
    let isOff = false;
    const cloud = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      // It takes the program out of its old place, and hears nothing more.
      if (isOff) throw new TypeError('No network');
      isOff = request[1]?.method === 'PUT' && JSON.stringify(request[0]).includes(`${front}_a`);
      return reach(...request);
    });
    // The switch isn't awaited, so it can still be under way when the move starts. Giving up the
    // move must not bring back the older, enabled state of b.
    if (isOtherOff) void saveWhereItIs({ ...known('b'), enabled: false });
    const moved = moveProgramToSlot(program('a'), 'b');
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']), 10_000);
    cloud.mockRestore();
    decideOnFailedSave(isTriedAgain);
    await moved;
    await fetch('sprinkler_timer_programs', front);
    expect(slots()).toEqual(expect.arrayContaining(ends));
  });

  it('changes places with another one that moves at the same moment', async () => {
    await Promise.all([moveProgramToSlot(program('a'), 'c'), moveProgramToSlot(program('c'), 'a')]);
    expect(slots()).toEqual(['- Quick soak (off)', 'a Hedge and pots', 'b Flowers and herbs', 'c Lawns']);
  });

  it('takes the place unasked from one that people have moved there a moment ago, and from no other', async () => {
    await Promise.all([moveProgramToSlot(program('a'), 'c'), moveProgramToSlot(program('b'), 'c')]);
    expect(slots()).toEqual([
      '- Hedge and pots (off)',
      '- Lawns (off)',
      '- Quick soak (off)',
      'c Flowers and herbs',
    ]);
    // Quick soak takes slot a in the cloud without this phone's knowledge. Where the phone itself
    // moved the occupant a moment ago nobody is asked, but here somebody must be.
    simulator.tables.sprinkler_timer_programs.merge(`${front}_saved`, { program: 'a', enabled: true });
    const moved = moveProgramToSlot(program('c'), 'a');
    await vi.waitFor(() => expect(read('forms.save-problem')).toEqual({ kind: 'taken', by: 'Quick soak' }));
    decideOnFailedSave(true);
    await moved;
    expect(slots()).toContain('a Flowers and herbs');
  });

  it.each([
    ['switches', () => saveWhereItIs({ ...known('a'), enabled: false })],
    ['saves', () => saveOpenProgram()],
  ])('stays there when somebody %s the one that was there before', async (_what, save) => {
    openProgram({ id: `${front}_a`, device_id: front, 'program-letter': 'a' }, 'editor');
    changeProgram(lawns => ({ ...lawns, budget: 60 }));
    // Two records now claim slot a. Saving Lawns, which the phone held there before, must not push
    // out Flowers and herbs.
    simulator.tables.sprinkler_timer_programs.merge(`${front}_b`, { program: 'a' });
    await fetch('sprinkler_timer_programs', front);
    await save();
    closeProgram('editor');
    expect(slots()).toContain('a Flowers and herbs');
  });

  it('is as others have changed it since', async () => {
    // The phone hasn't fetched this budget, so a move that wrote the phone's own copy would undo
    // it.
    simulator.tables.sprinkler_timer_programs.merge(`${front}_b`, { budget: 40 });
    await moveProgramToSlot(program('b'), 'a');
    expect(simulator.tables.sprinkler_timer_programs.all).toContainEqual(
      expect.objectContaining({ name: 'Flowers and herbs', program: 'a', budget: 40 }),
    );
  });
});

it('knows its name and its length', () => {
  write('system.locale-state.locale', 'en_US');
  const runTimes = [10, 20].map((run_time, i) => ({ station: i + 1, run_time }));
  // A name is trimmed, and a blank one counts as missing. Then the slot decides: b gives its
  // letter, e a name of its own, and an empty slot the last resort.
  expect(
    [{ name: ' Lawns ' }, { name: '  ', program: 'b' }, { program: 'e' }, { program: '' }].map(
      getProgramName,
    ),
  ).toEqual(['Lawns', 'Program B', 'Smart watering', 'Unnamed program']);
  // A missing budget counts as 100 percent: 10 + 20 = 30. Half of it gives 15, and 0 is a real
  // value, not a missing one.
  expect([undefined, 50, 0].map(budget => programDuration({ run_times: runTimes, budget }))).toEqual([
    30, 15, 0,
  ]);
});

it('finds the zones that nothing waters', async () => {
  const zones = (read(['records', 'devices', front])?.zones ?? []).toReversed();
  // Reversed zones with station 7 in front show that the result is sorted by station. Station 7 is
  // left out because smart watering is on for it; 1, 2, 5 and 6 lose their water when a goes off
  // and c is deleted.
  write(['records', 'devices', front, 'zones'], [{ station: 7, smart_watering_enabled: true }, ...zones]);
  expect(unwateredZones(front)).toEqual([]);
  await saveProgramAndNotifyDevice({ ...program('a'), enabled: false });
  await deleteProgramAndNotifyDevice(program('c'));
  expect(unwateredZones(front)).toEqual([1, 2, 5, 6]);
});
