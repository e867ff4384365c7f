/*
 * Feeds reports of a timer and messages of the cloud through the two event handlers, and checks
 * what is saved, stored and sent back to the timer. `saveProgram`, `fetch` and the Bluetooth
 * socket are mocks, while the store and the notes on what a timer holds are real. Many cases run
 * from `say`, which hands over a report and waits for its saves, to `saved` and `programs`, which
 * show what went to the cloud and what is stored. Where it matters, `noteInStep` and `noteOwed`
 * first set what the timer holds or is owed.
 */
import { areProgramsKnown, fetch } from '@/data/fetch';
import { beforeEach, expect, it, vi } from 'vitest';
import { destroyAllMmkvInstances, read, write } from '@/db/core';
import { handleSocketEvent, handleWebsocketEvent } from './take-in';
import { noteInStep, noteOwed, owedTo } from '@/data/program/places';
import type { SocketPayload } from '@/lib/socket';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { getSocketForDevice } from '@/lib/ble/core';
import { notifySubscribers } from '@/lib/socket';
import { saveProgram } from '@/data/program/cloud';

vi.mock('@/data/program/cloud');
vi.mock('@/data/fetch');
vi.mock('@/lib/ble/core');

const days = { type: 'days', days: [1] } as const;
const program = {
  program: 'a',
  enabled: true,
  frequency: days,
  start_times: ['06:00'],
  run_times: [{ station: 1, run_time: 10 }],
};
/** The timer is known to hold it: it came from there. */
const inCloud = { ...program, id: 'a1', device_id: 'front', updated_via: 'ble' };
/**
 * Tells the same plan as `inCloud`, so as it stands it is no news; a case changes single fields to
 * make it some.
 */
const reported = { ...program, event: 'set_program', updated_via: 'ble', timestamp: '2026-06-01T10:00:00Z' };

const programs = () => read('records.sprinkler_timer_programs', {});
const saved = () => vi.mocked(saveProgram).mock.calls.map(([one]) => one);

/** Lets the cloud answer what it is asked before a save. */
const answers = () => new Promise(resolve => void setImmediate(resolve));

/** What the device of that id says over Bluetooth, and what the cloud has made of it. */
async function say(id: string, event: SocketPayload): Promise<void> {
  handleSocketEvent(read(['records', 'devices', id]), event, 'ble');
  await answers();
  // With no save begun this passes at once, so `answers` has to come first to let the mocked fetch
  // resolve and the save start.
  await vi.waitFor(() =>
    expect(vi.mocked(saveProgram).mock.settledResults.map(({ type }) => type)).not.toContain('incomplete'),
  );
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  // This forgets the calls but not the implementations, so the defaults are set anew below: one
  // case leaves `fetch` answering undefined.
  vi.clearAllMocks();
  destroyAllMmkvInstances();
  vi.mocked(areProgramsKnown).mockReturnValue(true);
  vi.mocked(fetch).mockResolvedValue({});
  // Like the cloud, it gives a new program an id and puts the record into the store. The result
  // has no `failure`, which is how `saveReport` knows that the program was taken.
  vi.mocked(saveProgram).mockImplementation(async one => {
    await Promise.resolve();
    const record: SprinklerTimerProgram = { ...one, id: one.id ?? 'new' };
    write(['records', 'sprinkler_timer_programs', record.id ?? ''], record);
    return { record };
  });
  const timer = { hardware_version: 'RK42-0001', user_id: 'me' };
  // Both timers belong to the same user, but only `front` has a program and a MAC address by which
  // a link can be matched to it.
  write([
    ['programs', {}],
    ['sockets', {}],
    ['common.session', { user_id: 'me' }],
    [
      'records',
      { devices: { front: { id: 'front', mac_address: 'aa01', ...timer }, back: { id: 'back', ...timer } } },
    ],
    ['records.sprinkler_timer_programs', { a1: inCloud }],
  ]);
});

it('saves a program that was changed at the device, in its own record', async () => {
  await say('front', reported);
  expect(saved()).toEqual([]);
  await say('front', { ...reported, frequency: { type: 'odd' }, budget: 80 });
  expect(saved()).toMatchObject([{ ...inCloud, frequency: { type: 'odd' }, budget: 80 }]);
  // Budget 20 differs from the 80 just saved, yet a report marked `wifi` must not be taken for a
  // change made at the device.
  await say('front', { ...reported, updated_via: 'wifi', budget: 20 });
  expect(saved()).toHaveLength(1);
});

it('takes a plan that the timer tells as a whole: planned anew, it doesn’t end on the last day that it had', async () => {
  write('records.sprinkler_timer_programs.a1.program_end_date', '2026-05-01T00:00:00Z');
  await say('front', { ...reported, start_times: ['07:00'] });
  // `withNews` lays the report over a bare plan, so the end date that the report leaves out
  // becomes null instead of staying in May.
  expect(saved()).toMatchObject([{ id: 'a1', start_times: ['07:00'], program_end_date: null }]);
  const { start_times: _, ...unstarted } = reported;
  await say('front', unstarted);
  // Without start times the place still doesn't count as emptied: the record gets an empty list,
  // where an emptied place would keep 07:00 and only be switched off.
  expect(saved()[1]).toMatchObject({ id: 'a1', start_times: [] });
  expect(owedTo('front')).toEqual([]);
});

it('hears a switch at the timer also when it is the first report since somebody’s save', async () => {
  noteInStep('front', [inCloud]);
  const byCloud = async (event: SocketPayload) => {
    handleWebsocketEvent({ payload: { device_id: 'front', ...event } });
    await answers();
  };
  const changed = { ...inCloud, budget: 70, updated_via: 'wifi' };
  await byCloud({ event: 'program_changed', program: changed });
  // The place now waits for something from this phone, so a report that `a` is off may be older
  // than that and must not switch the record off.
  noteOwed('front', 'a');
  await byCloud({ event: 'active_programs', programs: [] });
  expect(saved(), 'what this phone has changed may still be on its way').toEqual([]);
  // This change comes from the cloud, and what the timer reports through the cloud afterwards
  // counts as newer. The save starts from the stored record, so it keeps budget 60 and only
  // switches the program off.
  await byCloud({ event: 'program_changed', program: { ...changed, budget: 60 } });
  await byCloud({ event: 'active_programs', programs: [] });
  expect(saved()).toMatchObject([{ id: 'a1', budget: 60, enabled: false }]);
});

it('makes one record of a new program, however often the device tells of it, and none of an empty slot', async () => {
  const b = { ...reported, program: 'b' };
  // Not awaited, so the next report comes before the first is saved. It takes the first one's
  // place among the waiting reports, and a single save without an id goes out, with budget 50. By
  // the report of 60 the record exists, so that one is saved under `new`.
  void say('front', b);
  void say('front', { ...b, budget: 50 });
  await say('front', { ...reported, program: 'c', start_times: [], run_times: [] });
  await say('front', { ...b, budget: 60 });
  expect(saved().map(({ id, budget }) => [id, budget])).toEqual([
    [undefined, 50],
    ['new', 60],
  ]);
  expect(Object.keys(programs())).toEqual(['a1', 'new']);
});

it('waits for the programs of the cloud before it makes one of what the device tells', async () => {
  vi.mocked(areProgramsKnown).mockReturnValue(false);
  write('records.sprinkler_timer_programs', {});
  // `saveNews` takes undefined to mean that the cloud's programs are not known, and ends without
  // saving: a save now could make a second record of a program that the cloud already has.
  vi.mocked(fetch).mockResolvedValueOnce(undefined);
  await say('front', reported);
  expect(saved()).toEqual([]);

  // The fetch itself fills the store, so by the time the waiting report is saved it finds `a1` and
  // changes that record.
  vi.mocked(fetch).mockImplementationOnce(async () => {
    write('records.sprinkler_timer_programs', { a1: inCloud });
    vi.mocked(areProgramsKnown).mockReturnValue(true);
    return {};
  });
  void say('front', { event: 'active_programs', programs: ['a'] });
  await say('front', { ...reported, budget: 80 });
  await vi.waitFor(() => expect(saved()).toMatchObject([{ id: 'a1', budget: 80 }]));
});

it('switches the programs of the device that reports, and of no other', async () => {
  // The report below names only `b`, yet `s1` in place `e` must stay as it is: switching by report
  // leaves the smart program alone.
  write(['records', 'sprinkler_timer_programs', 's1'], {
    ...inCloud,
    id: 's1',
    program: 'e',
    is_smart_program: true,
  });
  write(['records', 'sprinkler_timer_programs', 'b1'], {
    ...inCloud,
    id: 'b1',
    program: 'b',
    enabled: false,
  });
  await say('back', { event: 'active_programs', programs: [] });
  // A report that leaves them out switches nothing off.
  await say('front', { event: 'active_programs' });
  expect(saved()).toEqual([]);
  await say('front', { event: 'active_programs', programs: ['b'] });
  expect(saved().map(({ id, enabled }) => [id, enabled])).toEqual([
    ['a1', false],
    ['b1', true],
  ]);
});

it('leaves what somebody has put into the place since the device told of it', async () => {
  // The cloud can't be asked at the first report, so budget 55 stays unsaved and the timer goes on
  // telling it.
  vi.mocked(fetch).mockResolvedValueOnce(undefined);
  await say('front', { ...reported, budget: 55 });
  const beds = { ...inCloud, id: 'a2', start_times: ['19:00'], updated_via: 'wifi' };
  write('records.sprinkler_timer_programs', { a2: beds });
  // Repeating the old plan must not make it win over `a2`, which was saved since, so one round
  // would prove too little.
  for (let time = 0; time < 3; time++) await say('front', { ...reported, budget: 55 });
  expect(saved()).toEqual([]);
  expect(programs()).toEqual({ a2: beds });
});

it('takes the last of what people switch at the timer, however fast, and no older report', async () => {
  noteInStep('front', [inCloud]);
  await say('front', { event: 'active_programs', programs: ['a'] });
  write('records.sprinkler_timer_programs.a1', { ...inCloud, enabled: false, updated_via: 'wifi' });
  // The timer says what it said before the record was switched off, so this is no switch by
  // people.
  await say('front', { event: 'active_programs', programs: ['a'] });
  expect(saved(), 'the timer had not heard of that').toEqual([]);
  // Off agrees with the record and is only noted. The on that follows differs from what was just
  // noted, so it is a switch at the timer and makes the one save.
  await say('front', { event: 'active_programs', programs: [] });
  await say('front', { event: 'active_programs', programs: ['a'] });
  expect(saved(), 'at the timer itself').toMatchObject([{ id: 'a1', enabled: true }]);
  // Off, on, off: while one is saved the next is said.
  for (const programs of [[], ['a'], []]) {
    handleSocketEvent(read('records.devices.front'), { event: 'active_programs', programs }, 'ble');
    await Promise.resolve();
  }
  // `saveNews` drops a report only if no later one has replaced it during the save, so the last
  // off is still handled. How many saves that takes is left open; only the end state counts.
  await vi.waitFor(() => expect(programs().a1?.enabled).toBe(false));
});

it.each([
  ['answers', false],
  ['has told all phones of it', true],
])('takes a switch that people turn back at the timer before the cloud %s', async (_when, isTold) => {
  noteInStep('front', [inCloud]);
  // This save takes longer than the default one, so the second report comes while the first is
  // still on its way.
  vi.mocked(saveProgram).mockImplementation(async program => {
    await answers();
    const payload = { event: 'program_changed', device_id: 'front', program } as const;
    // The message tells that the timer's off was taken, which changes what the place is known to
    // hold. `noteTaken` moves the waiting on-report along with it; otherwise that would look
    // outdated and be dropped.
    if (isTold) handleWebsocketEvent({ payload });
    write('records.sprinkler_timer_programs.a1', program);
    return { record: program };
  });
  for (const programs of [[], ['a']]) {
    handleSocketEvent(read('records.devices.front'), { event: 'active_programs', programs }, 'ble');
    await Promise.resolve();
  }
  await vi.waitFor(() => expect(saved().map(({ enabled }) => enabled)).toEqual([false, true]));
});

/**
 * The frequency `not-set` is what makes the place empty, even though the start and run times of
 * `reported` are still in the event.
 */
const emptied = (slot: string) => ({ ...reported, program: slot, frequency: { type: 'not-set' } });

it('switches a program off whose place was emptied, and brings them all back to a timer that has lost them', async () => {
  const b1 = { ...inCloud, id: 'b1', program: 'b' };
  write('records.sprinkler_timer_programs', { a1: inCloud, b1 });
  // Only the timeouts are faked, for the second that `saveNews` sleeps after an empty plan; `say`
  // still needs the real `setImmediate`.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await say('back', emptied('a'));
  await say('front', emptied('a'));
  await vi.advanceTimersByTimeAsync(1_000);
  // `b` is still held, so the timer hasn't lost everything: only `a1` goes off, and it keeps its
  // plan.
  expect(saved()).toEqual([{ ...inCloud, enabled: false }]);

  write('records.sprinkler_timer_programs', { a1: inCloud, b1 });
  noteInStep('front', [inCloud, b1]);
  // All four places are told within the second that `saveNews` waits, so it judges them together.
  // Both places that have a program are empty, which counts as lost memory: nothing more is saved,
  // and both programs are owed to the timer.
  for (const slot of ['a', 'b', 'c', 'd']) await say('front', emptied(slot));
  await vi.advanceTimersByTimeAsync(1_000);
  vi.useRealTimers();
  expect(saved()).toHaveLength(1);
  expect(owedTo('front')).toEqual([inCloud, b1]);
});

it('brings them back, too, where others have changed one since', async () => {
  const b1 = { ...inCloud, id: 'b1', program: 'b' };
  noteInStep('front', [inCloud, b1]);
  const changed = { ...b1, budget: 42, updated_via: 'wifi' };
  write('records.sprinkler_timer_programs', { a1: inCloud, b1: changed });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  for (const slot of ['a', 'b', 'c', 'd']) await say('front', emptied(slot));
  await vi.advanceTimersByTimeAsync(1_000);
  vi.useRealTimers();
  expect(saved()).toEqual([]);
  // What is owed is the record as it is stored now, with budget 42, and not the older plan that
  // the timer had before.
  expect(owedTo('front')).toEqual([inCloud, changed]);
});

it('brings back no program that people have emptied after another', async () => {
  const b1 = { ...inCloud, id: 'b1', program: 'b' };
  write('records.sprinkler_timer_programs', { a1: inCloud, b1 });
  noteInStep('front', [inCloud, b1]);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  for (const slot of ['a', 'b']) {
    await say('front', emptied(slot));
    // The second passes between the two reports, so `a1` is saved as off before `b` is emptied.
    // `hasLostAll` doesn't count a place that is already off as lost, so `b1` is switched off as
    // well instead of being brought back.
    await vi.advanceTimersByTimeAsync(1_000);
  }
  vi.useRealTimers();
  expect(saved().map(({ id, enabled }) => [id, enabled])).toEqual([
    ['a1', false],
    ['b1', false],
  ]);
});

it('takes no report that waited while the phone brought the place another program', async () => {
  const newer = { ...inCloud, budget: 42, updated_via: 'wifi' };
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await say('front', emptied('a'));
  // The empty report is still waiting out its second here. Saving it afterwards would switch off a
  // program that came into the place later than the report.
  write('records.sprinkler_timer_programs', { a1: newer });
  noteInStep('front', [newer]);
  await vi.advanceTimersByTimeAsync(1_000);
  vi.useRealTimers();
  expect(saved()).toEqual([]);
});

it('lets a kind of days that it doesn’t know as it is, here and at the timer', async () => {
  const monthly = { type: 'monthly' } as unknown as typeof days;
  await say('front', { ...reported, frequency: monthly });
  // A frequency without a type can't be read either; `programReported` passes on only plans that
  // are readable.
  await say('front', { ...reported, frequency: {} });
  expect([saved(), owedTo('front')]).toEqual([[], []]);
  // Now the record has the unknown kind, and a readable report must not write over it, though its
  // budget of 30 is new.
  write('records.sprinkler_timer_programs.a1.frequency', monthly);
  await say('front', { ...reported, budget: 30 });
  expect(saved()).toEqual([]);
});

it('follows the cloud, and passes changes on to the device that is linked', async () => {
  const overBle = vi.fn().mockResolvedValue(undefined);
  vi.mocked(getSocketForDevice).mockReturnValue(overBle);
  const tell = async (fields: object) => {
    handleWebsocketEvent({ payload: { event: 'program_changed', device_id: 'front', ...fields } });
    await answers();
    await vi.waitFor(() =>
      expect(overBle.mock.settledResults.map(({ type }) => type)).not.toContain('incomplete'),
    );
  };
  await tell({ program: { ...inCloud, budget: 70 } });
  // The store follows at once, but nothing is sent as long as `front` isn't the active, linked
  // device.
  expect([programs().a1?.budget, overBle.mock.calls.length]).toEqual([70, 0]);

  write('common.active-device-id', 'front');
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa01' });
  // A change marked `ble` was taken from the timer, so sending it back would be needless.
  await tell({ program: { ...inCloud, updated_via: 'ble' } });
  expect(overBle).not.toHaveBeenCalled();
  // Plays the timer's memory: the places of the last `set_active_programs`, or `a` before there
  // was one. Other commands give false, which keeps them apart from an empty list, a valid answer.
  const active = () => {
    const heard = overBle.mock.calls.map(
      ([{ event, programs }]) => event === 'set_active_programs' && programs,
    );
    return heard.findLast(slots => slots !== false) ?? ['a'];
  };
  // The phone asks which places are on, and gets the answer as an event on the socket rather than
  // as the result of the call.
  overBle.mockImplementation(async ({ event }) => {
    if (event !== 'get_active_programs') return;
    notifySubscribers('ble', {
      payload: { event: 'active_programs', device_id: 'front', programs: active() },
    });
  });
  const { enabled: _, ...untold } = { ...inCloud, budget: 50, updated_via: 'wifi' };
  await tell({ program: untold, lifecycle_phase: 'update' });
  await tell({ program: { ...inCloud, budget: 60, updated_via: 'wifi' }, lifecycle_phase: 'update' });
  await tell({ program: inCloud, lifecycle_phase: 'destroy' });
  expect(programs()).toEqual({});
  const told = () =>
    overBle.mock.calls.flatMap(([command]) => (command.event === 'get_active_programs' ? [] : command));
  // Each of the three changes makes two commands, first the plan and then the places that are on;
  // the questions in between are left out.
  await vi.waitFor(() => expect(told()).toHaveLength(6));
  const { enabled: __, ...plan } = program;
  expect(told()).toEqual([
    { ...plan, event: 'set_program', budget: 50, device_id: 'front', updated_via: 'wifi' },
    // Nobody has said that it is off.
    { event: 'set_active_programs', programs: ['a'], device_id: 'front' },
    { ...program, event: 'set_program', budget: 60, device_id: 'front', updated_via: 'wifi' },
    { event: 'set_active_programs', programs: ['a'], device_id: 'front' },
    {
      event: 'set_program',
      program: 'a',
      frequency: { type: 'not-set' },
      device_id: 'front',
      updated_via: 'wifi',
    },
    { event: 'set_active_programs', programs: [], device_id: 'front' },
  ]);

  // A smart program also makes `programChanged` fetch the assets of the coming 15 days. That range
  // moves with the clock, so only the device is compared.
  await tell({ program: { ...inCloud, is_smart_program: true } });
  expect(fetch).toHaveBeenLastCalledWith('device_assets', expect.objectContaining({ device_id: 'front' }));
});

it('asks a timer once, also when neither the cloud nor the timer takes what differs', async () => {
  const overBle = vi.fn().mockResolvedValue(undefined);
  vi.mocked(getSocketForDevice).mockReturnValue(overBle);
  write('common.active-device-id', 'front');
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa01' });
  const b1 = { ...inCloud, id: 'b1', program: 'b' };
  write('records.sprinkler_timer_programs', { a1: inCloud, b1 });
  noteInStep('front', [inCloud, b1]);
  noteOwed('front', 'a');
  // With the programs unknown, `saveNews` ends without a save, so the difference between `a1`,
  // which is on, and the timer's empty list stays.
  vi.mocked(fetch).mockResolvedValue(undefined);
  overBle.mockImplementation(async ({ event }) => {
    // Past 20 sends the timer falls silent, so that a phone caught in a circle of asking and
    // hearing fails the last check instead of running on without end.
    if (event !== 'get_active_programs' || overBle.mock.calls.length > 20) return;
    const payload = { event: 'active_programs', device_id: 'front', programs: [] };
    // The report goes both ways: to the handler, which may find news in it, and to whoever waits
    // on the socket for the answer.
    handleSocketEvent(read('records.devices.front'), payload, 'ble');
    notifySubscribers('ble', { payload });
  });
  await say('front', { event: 'active_programs', programs: [] });
  handleWebsocketEvent({ payload: { event: 'program_changed', device_id: 'front', program: inCloud } });
  await answers();
  expect(overBle.mock.calls.length).toBeLessThan(10);
});
