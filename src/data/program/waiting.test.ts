/*
 * Runs the saving, moving and deleting of programs against a simulated cloud that can answer late,
 * drop the connection or refuse. Before each test the simulator is reset, the app started, and the
 * front garden's device and programs loaded; a group adds its fault only after that. A test then
 * edits through the store, starts saves without awaiting them, and answers the question that a
 * failed save brings up. What counts at the end is how three places agree: the simulator's table,
 * the phone's records and the drafts that still wait.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  closeProgram,
  deleteAfterSave,
  forgetEdits,
  hasUnsavedEdits,
  openProgram,
  saveOpenProgram,
  sendWaitingPrograms,
} from './form';
import { decideOnFailedSave, saveAllEdits } from '@/data/form';
import { paramsOf as draftParams, loneDrafts, programDrafts } from './drafts';
import { read, write } from '@/db/core';
import { restartApp, startApp } from '@/data/testing/app';
import type { ProgramParams } from '@/schema/forms/programs';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { moveProgramToSlot } from './move';
import { saveProgramAndNotifyDevice } from './saving';

/* What becomes of a program that people have saved and the cloud doesn't have yet, whatever happens meanwhile. */

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
// One simulator serves the whole file. It starts in `vi.hoisted`, so it is up before the imported
// app modules load.
afterAll(() => simulator.close());

const front = 'front_garden';
const paramsOf = (slot: string) => ({
  id: `${front}_${slot}`,
  device_id: front,
  'program-letter': slot,
});
/**
 * No `id`: the form takes this for a new program. A test that wants a certain place adds a
 * `program-letter`.
 */
const kept = { device_id: front };
const data = 'forms.sprinkler-timer-program.data';
const table = () => simulator.tables.sprinkler_timer_programs;
const inCloud = (slot: string) => table().find(`${front}_${slot}`);
/**
 * A program made during a test gets an id that the test can't foresee, so it is looked up by name.
 * A list also shows when it was made twice.
 */
const called = (name: string) => table().all.filter(program => program.name === name);
/**
 * The phone's own copy, which can lag behind the table until the next fetch.
 */
const known = (slot: string) => read(['records', 'sprinkler_timer_programs', `${front}_${slot}`])!;
/**
 * Passes each rule of `validateProgram`: a start, a run time above 0, a frequency that needs no
 * days, and no second start.
 */
const whole: SprinklerTimerProgram = {
  start_times: ['06:30'],
  run_times: [{ station: 2, run_time: 5 }],
  frequency: { type: 'odd' },
};
const names = () => loneDrafts(front).map(({ name }) => name);
const isAsked = () => read('common.modal-stack', []).includes('save-failed');
/**
 * Reads are left out, so a refresh of the list doesn't count as sending.
 */
const programsSent = () =>
  simulator.requests.filter(({ method, path }) => method !== 'GET' && path.includes('sprinkler_timer'));

/** People open the editor and change something there. */
function edit(params: ProgramParams, change: SprinklerTimerProgram): void {
  openProgram(params, 'editor');
  // Opening fills the form, so the change goes on top of what is there; written before, it would
  // have nothing to build on.
  write(data, { ...read(data), ...change });
}

/** They press Save, and go back without waiting. */
function save(params: ProgramParams, change: SprinklerTimerProgram): Promise<unknown> {
  edit(params, change);
  // Not awaited: the editor closes while the request is still on its way, and the test decides
  // when to wait for the result.
  const saved = saveOpenProgram();
  closeProgram('editor');
  return saved;
}

const load = async () => {
  await fetch('device', front);
  await fetch('sprinkler_timer_programs', front);
};

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  write('system.locale-state.locale', 'en_US');
  await load();
});

describe('on a slow network', () => {
  // Runs after the outer `beforeEach`, so the first load isn't slowed.
  beforeEach(() => {
    simulator.faults.add({ path: '/api/sprinkler_timer_programs*', fault: 'answersLate', ms: 200 });
  });

  it('a program that people save and switch off at once is as they wanted it, and off', async () => {
    const saved = save(paramsOf('a'), { budget: 70 });
    // The second call sends a whole record, read while the first save is under way. Its budget may
    // be the old one, and must not undo the 70.
    await Promise.all([saved, saveProgramAndNotifyDevice({ ...known('a'), enabled: false })]);
    expect(inCloud('a')).toMatchObject({ budget: 70, enabled: false });
    expect(known('a')).toMatchObject({ budget: 70, enabled: false });
  });

  it('each of two programs is saved, and the third, half written, isn’t', async () => {
    const saved = [save(paramsOf('a'), { budget: 70 }), save(paramsOf('b'), { budget: 80 })];
    edit(paramsOf('c'), { budget: 90 });
    await Promise.all(saved);
    // A program without a budget counts as 100 here, so the third figure shows that the 90 in the
    // open editor wasn't sent.
    expect(['a', 'b', 'c'].map(slot => inCloud(slot)?.budget ?? 100)).toEqual([70, 80, 100]);
    expect(Object.keys(programDrafts())).toEqual([`${front}_c`]);
  });

  it('a program whose place another one takes at that moment leaves it, and is as people wanted it', async () => {
    const saved = save(paramsOf('a'), { budget: 70 });
    // Without an id this makes a new program in place a. The one that was there loses its place
    // and goes off, but keeps the budget just saved.
    const mint = { ...whole, device_id: front, program: 'a', name: 'Mint', enabled: true };
    await Promise.all([saved, saveProgramAndNotifyDevice(mint)]);
    expect(inCloud('a')).toMatchObject({ budget: 70, program: null, enabled: false });
    expect(called('Mint')).toMatchObject([{ program: 'a', enabled: true }]);
  });

  it('what people save twice is as they wanted it last, and what they go on writing waits for them', async () => {
    edit(kept, { name: 'Heat', ...whole });
    const first = saveOpenProgram();
    write(data, { ...read(data), budget: 70 });
    const second = saveOpenProgram();
    write(data, { ...read(data), budget: 50 });
    await Promise.all([first, second]);
    // `toMatchObject` compares the length of an array, too: two presses have to make one program.
    // The 50 was written after the second press, so it stays in the form.
    expect(called('Heat')).toMatchObject([{ budget: 70 }]);
    expect(read(data)?.budget).toBe(50);
  });

  it('a new program that people change in the list, before its own page has heard of it, stays so', async () => {
    const made = save(kept, { name: 'Heat', ...whole });
    await vi.waitFor(() => expect(called('Heat')).toHaveLength(1));
    const heat: SprinklerTimerProgram = called('Heat')[0] ?? {};
    // Stands for a list that learns of the new program while `made` still waits for its late
    // answer. From here the same program is known by its draft and by its id.
    write(['records', 'sprinkler_timer_programs', heat.id ?? ''], heat);
    const dimmed = save(draftParams(heat), { budget: 70 });
    await made;
    const moved = save(draftParams(heat), { start_times: ['07:00'] });
    await Promise.all([dimmed, moved]);
    expect(called('Heat')).toMatchObject([{ budget: 70, start_times: ['07:00'] }]);
  });

  it('the last press counts where people move a program and switch it off', async () => {
    const switchOff = (slot: string) => saveProgramAndNotifyDevice({ ...known(slot), enabled: false });
    const moved = moveProgramToSlot(known('a'), 'b');
    await Promise.all([moved, switchOff('a')]);
    expect(inCloud('a')).toMatchObject({ program: 'b', enabled: false });
    const off = switchOff('c');
    // Place a is free by now, as its program went to b above. Here the move is the later press, so
    // the program ends up on, where the first half ends with one that is off.
    await Promise.all([off, moveProgramToSlot(known('c'), 'a')]);
    expect(inCloud('c')).toMatchObject({ program: 'a', enabled: true });
  });

  it('a program that people save twice and then delete stays deleted', async () => {
    const saved = [save(paramsOf('a'), { budget: 70 }), save(paramsOf('a'), { budget: 80 })];
    // The deletion starts while both saves are running. Neither may bring the program back, nor
    // leave a draft of it.
    await Promise.all([...saved, deleteAfterSave(known('a'))]);
    expect([called('Lawns'), programDrafts()]).toEqual([[], {}]);
  });

  it('a program is on in its new place, also while another one takes the old', async () => {
    table().remove(`${front}_b`);
    await load();
    const mint = { ...whole, device_id: front, program: 'a', name: 'Mint', enabled: true };
    const saved = saveProgramAndNotifyDevice(mint);
    // Mint is in the table, but its save may not be over: the move starts just as the old program
    // is being put out of place a. That mustn't leave it off in b.
    await vi.waitFor(() => expect(called('Mint')).toHaveLength(1));
    await Promise.all([saved, moveProgramToSlot(known('a'), 'b')]);
    expect(inCloud('a')).toMatchObject({ program: 'b', enabled: true });
  });

  it('who gives up what they have written since keeps what they have saved before', async () => {
    const saved = save(paramsOf('a'), { budget: 70 });
    edit(paramsOf('a'), { budget: 50 });
    // Drops the 50 written since. The 70 was handed over by the earlier press and still has to
    // arrive.
    forgetEdits();
    closeProgram('editor');
    await saved;
    expect([inCloud('a')?.budget, programDrafts()]).toEqual([70, {}]);
  });
});

describe('without a network', () => {
  // Lifts the fault that holds at the moment. A test that swaps the fault puts the new function
  // here, so that `bringBack` ends the right one.
  let heal = () => {};
  beforeEach(() => {
    heal = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  });

  const saveInVain = async (params: ProgramParams, change: SprinklerTimerProgram) => {
    const saved = save(params, change);
    await vi.waitUntil(isAsked, 20_000);
    // The save doesn't settle until the question is answered. `false` keeps the edit as a draft,
    // where `'undo'` would drop it.
    decideOnFailedSave(false);
    await saved;
  };
  // The restart comes before the sending, so what is sent has to have outlasted it.
  const bringBack = async () => {
    heal();
    await restartApp();
    await sendWaitingPrograms();
  };

  it('two new programs wait side by side, and both are made', async () => {
    await saveInVain(kept, { name: 'Heat', ...whole });
    openProgram(kept, 'editor');
    // Both programs are opened with the same parameters; the waiting Heat must not turn up in the
    // form for the next one.
    expect(read(data)?.name, 'a new one begins empty').toBeUndefined();
    await saveInVain(kept, { name: 'Drought', ...whole });
    expect(names()).toEqual(['Heat', 'Drought']);
    await bringBack();
    expect([called('Heat').length, called('Drought').length, names()]).toEqual([1, 1, []]);
  });

  // Each row gives what others do to the new program in the meantime, and which program is then in
  // place b. In the first, Mint stays there, off and with 70. In the second, Mint has gone to d,
  // so the earlier program of b has to be on.
  it.each([
    ['has its place alone, as others left it,', { enabled: false, budget: 70 }, { name: 'Mint' }],
    [
      'puts nothing out where it is no longer',
      { program: 'd' },
      { name: 'Flowers and herbs', enabled: true },
    ],
  ])('a new one %s as soon as there is a network, wherever that broke off', async (_what, change, left) => {
    heal();
    // Now just the change of b's earlier program breaks off. Mint itself gets made, but the one
    // that it replaces isn't put out yet.
    heal = simulator.faults.add({ path: `/api/*${front}_b`, method: 'PUT', fault: 'dropsConnection' });
    await saveInVain({ ...kept, 'program-letter': 'b' }, { name: 'Mint', ...whole });
    const { id } = table().merge(called('Mint')[0]?.id, change);
    await bringBack();
    const inPlace = table().all.filter(one => one.device_id === front && one.program === 'b');
    expect(inPlace).toMatchObject([left]);
    expect(table().find(id)).toMatchObject(change);
  });

  it('who saves a new one once more may leave while it is on its way', async () => {
    await saveInVain(kept, { name: 'Heat', ...whole });
    const [waiting] = loneDrafts(front);
    openProgram(draftParams(waiting!), 'editor');
    const saved = saveOpenProgram();
    // The press alone settles this, before any answer: whoever leaves now isn't asked about
    // unsaved edits.
    expect(hasUnsavedEdits()).toBe(false);
    closeProgram('editor');
    await vi.waitUntil(isAsked, 20_000);
    decideOnFailedSave(false);
    await saved;
    expect(names()).toEqual(['Heat']);
  });

  it('a new one that people correct is made once, also where the cloud had made it as the network went', async () => {
    heal();
    const send = globalThis.fetch;
    const connection = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      const answer = await send(...request);
      // Other requests pass untouched. The first POST reaches the cloud, but its answer is thrown
      // away, so Heat exists there while the phone takes the save for failed. From then on the
      // simulator's own fault drops everything.
      if (request[1]?.method !== 'POST') return answer;
      connection.mockRestore();
      heal = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
      throw new TypeError('The connection broke');
    });
    await saveInVain(kept, { name: 'Heat', ...whole });
    const [waiting] = loneDrafts(front);
    await saveInVain(draftParams(waiting!), { start_times: ['05:30'] });
    await saveInVain(draftParams(waiting!), { start_times: ['04:30'] });
    await bringBack();
    // The cloud made it with 06:30. The corrections to 05:30 and 04:30 must find that program
    // instead of making a second or third.
    expect(called('Heat')).toMatchObject([{ start_times: ['04:30'] }]);
    expect(names()).toEqual([]);
  });

  it('a new one stays deleted, also when it is on its way just then', async () => {
    await saveInVain(kept, { name: 'Heat', ...whole });
    const [waiting] = loneDrafts(front);
    heal();
    const path = '/api/sprinkler_timer_programs';
    simulator.faults.add({ path, method: 'POST', fault: 'answersLate', ms: 300 });
    const sending = sendWaitingPrograms();
    // The row is there, but the answer takes 300 ms more: the deletion falls between the two.
    await vi.waitUntil(() => called('Heat').length > 0);
    await deleteAfterSave(waiting!);
    await sending;
    expect([called('Heat'), names()]).toEqual([[], []]);
  });

  it('a change of another controller’s zones alone is one, too', async () => {
    const other = (run_time: number) => [{ device_id: 'back_garden', run_times: [{ station: 1, run_time }] }];
    heal();
    // The cloud and the phone both begin with 5 minutes. The later 9 differs in nothing but the
    // run time of the other controller's station.
    table().merge(`${front}_a`, { group_run_times: other(5) });
    await load();
    heal = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
    await saveInVain(paramsOf('a'), { group_run_times: other(9) });
    await bringBack();
    expect(inCloud('a')?.group_run_times).toContainEqual(other(9)[0]);
  });

  it('people read once that its place has been filled, and find it in the list', async () => {
    heal();
    table().remove(`${front}_b`);
    await load();
    heal = simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
    await saveInVain({ ...kept, 'program-letter': 'b' }, { name: 'Pots', ...whole });
    // The place is still empty as far as the phone knows, so the draft isn't among those without a
    // place. It gets there once Mint has taken b.
    expect(names(), 'the empty place has its mark').toEqual([]);
    const mint = table().merge(undefined, {
      ...whole,
      device_id: front,
      program: 'b',
      name: 'Mint',
      enabled: true,
    });
    heal();
    const sending = sendWaitingPrograms();
    await vi.waitUntil(isAsked, 20_000);
    expect(read('forms.save-problem')).toEqual({ kind: 'taken', by: 'Mint', name: 'Pots' });
    decideOnFailedSave(false);
    await sending;
    // A second round must neither ask again nor push Mint out.
    await sendWaitingPrograms();
    expect([isAsked(), table().find(mint.id)?.program, names()]).toEqual([false, 'b', ['Pots']]);
  });

  it('what others have deleted comes back only when people save it once more', async () => {
    await saveInVain(paramsOf('a'), { name: 'Meadow' });
    table().remove(`${front}_a`);
    await bringBack();
    expect([called('Meadow'), names()]).toEqual([[], ['Meadow']]);
    const [draft] = loneDrafts(front);
    // The draft's id ties this save to what is waiting, so an empty change is enough to make the
    // program again.
    await save({ ...paramsOf('a'), id: draft?.id ?? '' }, {});
    expect([called('Meadow').length, names()]).toEqual([1, []]);
  });

  it('it stays with a program that was pushed out, and leaves the new one alone', async () => {
    await saveInVain(paramsOf('a'), { budget: 70 });
    // Done straight in the table, as by another phone. The draft has to follow the program's id
    // and not its place, or the 70 would land on Mint.
    table().merge(`${front}_a`, { program: null, enabled: false });
    const mint = { ...whole, device_id: front, program: 'a', name: 'Mint', enabled: true, budget: 30 };
    const { id } = table().merge(undefined, mint);
    await bringBack();
    expect(inCloud('a')).toMatchObject({ budget: 70, program: null, enabled: false });
    expect(table().find(id)).toMatchObject(mint);
  });

  it('it goes with its timer', async () => {
    await saveInVain(paramsOf('a'), { budget: 70 });
    // One draft changes a known program and one is new; both have to go with the device.
    await saveInVain(kept, { name: 'Heat', ...whole });
    simulator.tables.devices.remove(front);
    await bringBack();
    // Only now the phone knows that the timer is gone, too, and not just its programs.
    await sendWaitingPrograms();
    expect([programDrafts(), isAsked()]).toEqual([{}, false]);
  });

  it('one that people set back and save once more is as it was', async () => {
    await saveInVain(paramsOf('a'), { budget: 70 });
    // Back at the old value, this must still replace the waiting 70.
    await saveInVain(paramsOf('a'), { budget: 100 });
    await bringBack();
    expect([inCloud('a')?.budget, programDrafts()]).toEqual([100, {}]);
  });

  it('who corrects it twice in a row undoes nothing that another phone has set', async () => {
    await saveInVain(paramsOf('a'), { budget: 80, start_times: ['06:10'] });
    table().merge(`${front}_a`, { name: 'Mint' });
    heal();
    const path = '/api/sprinkler_timer_programs/*';
    // Only changes break off now. Reads get through, so the phone can learn of the new name while
    // its own save fails.
    heal = simulator.faults.add({ path, method: 'PUT', fault: 'dropsConnection' });
    const first = saveInVain(paramsOf('a'), { budget: 70, start_times: ['05:30'] });
    await vi.waitUntil(() => known('a').name === 'Mint');
    // Pressed while the first correction is under way. It has to build on that one's 05:30, not on
    // the 06:10 saved before, and must not send the old name again.
    const second = save(paramsOf('a'), { budget: 80 });
    await first;
    await vi.waitUntil(isAsked, 20_000);
    decideOnFailedSave(false);
    await second;
    await bringBack();
    expect(inCloud('a')).toMatchObject({ name: 'Mint', budget: 80, start_times: ['05:30'] });
  });

  it('it is sent before a log-out', async () => {
    await saveInVain(paramsOf('a'), { budget: 70 });
    heal();
    // No restart and no `sendWaitingPrograms` here: this call alone has to send the draft.
    await saveAllEdits();
    expect(inCloud('a')?.budget).toBe(70);
  });
});

describe('a program that the cloud refuses', () => {
  beforeEach(() => {
    for (const method of ['POST', 'PUT'])
      simulator.faults.add({ path: '/api/sprinkler_timer_programs*', method, fault: 'answers', status: 422 });
  });

  it('waits in the list, and isn’t sent again by itself', async () => {
    const saved = save(paramsOf('a'), { budget: 70 });
    await vi.waitUntil(isAsked);
    decideOnFailedSave(false);
    await saved;
    // Counted after the refusal, so that one more request would show.
    const sent = programsSent().length;
    await sendWaitingPrograms();
    expect([programsSent().length, isAsked()]).toEqual([sent, false]);
    expect(programDrafts()[`${front}_a`]?.data?.budget).toBe(70);
  });

  it('is none where people undo it: nothing is made of an empty page', async () => {
    const saved = save(kept, { name: 'Heat', ...whole });
    await vi.waitUntil(isAsked);
    // Heat is new, so undoing leaves an empty page. Counted before the answer, this shows whether
    // that page gets sent.
    const sent = programsSent().length;
    decideOnFailedSave('undo');
    await saved;
    expect([programsSent().length, programDrafts()]).toEqual([sent, {}]);
  });
});

// Each row names the program that the break leaves off, the place that a is to move to, and
// whether the answer to the last change arrives. With b as the goal, the first change puts out b's
// own program, so that is the one to bring back.
it.each([
  ['', 'a', 'd', true],
  [', also where only an answer got lost', 'a', 'd', false],
  [', as is the one that it was to put out', 'b', 'b', true],
  [', as is that one where an answer got lost', 'b', 'b', false],
])('a program whose move breaks off half-way is on again with the next network%s', async (...row) => {
  const [, stopped, slot, isHeard] = row;
  const reach = globalThis.fetch;
  let isOff = false;
  const cloud = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if (isOff) throw new TypeError('No network');
    // The first PUT still goes through, and whatever starts after it fails. Set before the request
    // is sent, so that one started beside it fails as well.
    isOff = request[1]?.method === 'PUT';
    const answer = await reach(...request);
    if (isOff && !isHeard) throw new TypeError('The answer gets lost');
    return answer;
  });
  let isOver = false;
  const moved = moveProgramToSlot(known('a'), slot).finally(() => {
    isOver = true;
  });
  // Each try answers the question if it shows, then checks whether the move is over; so it doesn't
  // matter when, or how often, it asks.
  await vi.waitFor(() => {
    if (isAsked()) decideOnFailedSave(false);
    expect(isOver).toBe(true);
  }, 10_000);
  expect([await moved, inCloud(stopped)?.enabled]).toEqual([undefined, false]);
  cloud.mockRestore();
  await sendWaitingPrograms();
  // On again in its old place: the broken move is taken back, not completed.
  expect(inCloud(stopped)).toMatchObject({ program: stopped, enabled: true });
  expect(programDrafts()).toEqual({});
});
