/*
 * Runs the program form against a simulated cloud and checks three things: what reaches the cloud,
 * what stays behind as a draft, and what the app shows when a save fails. The shared setup resets
 * the simulator, starts the app and loads one garden, so a test can open a program, write into the
 * open form and save it. Tests play somebody else by changing the simulator's tables directly, and
 * break the network through its faults. A failed save stays pending until the test answers its
 * question, so such tests hold the promise, wait for the problem, decide, and only then await the
 * result. The last two groups check tidying and validation on plain records without saving.
 */
import type { GroupRunTime, ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  closeProgram,
  forgetEdits,
  hasUnsavedEdits,
  isLeftToWait,
  openBasicProgram,
  openProgram,
  saveOpenProgram,
  sendWaitingPrograms,
} from './form';
import { findMany, findOne, read, write } from '@/db/core';
import { keepDraft, programDrafts } from './drafts';
import { restartApp, startApp } from '@/data/testing/app';
import { decideOnFailedSave } from '@/data/form';
import { fetch } from '@/data/fetch';
import { tidyProgram } from './tidy';
import { validateProgram } from './validation';

/**
 * Vitest runs a hoisted block before the static imports, so the simulator is up by the time the
 * app's modules load. That is also why it is imported dynamically here.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const front = 'front_garden';
/**
 * With an id, the draft is kept under that id. The one below has none, so nameOfProgram joins
 * device and slot and its draft is found under 'front_garden/b'.
 */
const lawns = { id: 'front_garden_a', device_id: front, 'program-letter': 'a' };
const newInB = { device_id: front, 'program-letter': 'b' };
const data = 'forms.sprinkler-timer-program.data';
/**
 * The merge is shallow: a field given here replaces the whole old value, so run_times or frequency
 * must be passed complete.
 */
const edit = (fields: SprinklerTimerProgram) => write(data, { ...read(data), ...fields });
/**
 * Looks into the simulated cloud's own table, not into the app's copy under 'records'. Tests that
 * mean the app's copy use findOne or findMany.
 */
const stored = (id: string) => simulator.tables.sprinkler_timer_programs.find(id);
/**
 * Leaves reads out, because saving may fetch first. What is counted are the requests that could
 * change a program.
 */
const programsSent = () =>
  simulator.requests.filter(({ method, path }) => method !== 'GET' && path.includes('sprinkler_timer'));
const load = async () => {
  await fetch('device', front);
  await fetch('sprinkler_timer_programs', front);
};

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  // The expected texts are English, such as 'Program B' or the sentence on what a program still
  // needs, so the language is fixed for each test.
  write('system.locale-state.locale', 'en_US');
  await load();
});

describe('the form of a program', () => {
  it('sends nothing without a change, and one request with it', async () => {
    openProgram(lawns);
    // The blanks around the name are trimmed before comparing, and the budget is what the program
    // already waters with, so neither counts as an edit.
    edit({ name: ' Lawns ', budget: 100 });
    expect(hasUnsavedEdits()).toBe(false);
    await saveOpenProgram();
    expect(programsSent()).toEqual([]);
    edit({ budget: 80 });
    // Both saves start before either has ended. The second has to share the first one's work; if
    // each compared and sent on its own, two requests would go out.
    await Promise.all([saveOpenProgram(), saveOpenProgram()]);
    expect(programsSent()).toHaveLength(1);
    expect(stored(lawns.id)).toMatchObject({ name: 'Lawns', budget: 80, start_times: ['05:30'] });
  });

  it.each([
    ['a rhythm that a newer app knows more of', { type: 'days', days: [1, 4], weeks: 2 }],
    ['a kind of days that this app doesn’t know', { type: 'lunar', phase: 'full' }],
    ['an interval that counts from no day', { type: 'interval', interval: 7 }],
  ])('leaves %s as it came, when only its name changes', async (_what, rhythm) => {
    // The cast lets rhythms through that the type doesn't describe, as a cloud with newer clients
    // may send them.
    const frequency = rhythm as ProgramFrequency;
    simulator.tables.sprinkler_timer_programs.merge(lawns.id, { frequency });
    await load();
    openProgram(lawns);
    // An empty list means that nothing is lacking. If validation rejected a rhythm it doesn't
    // know, people couldn't even rename such a program.
    expect(validateProgram(tidyProgram(read(data)!))).toEqual([]);
    edit({ name: 'Meadow' });
    await saveOpenProgram();
    expect(stored(lawns.id)).toMatchObject({ name: 'Meadow' });
    // toEqual on the whole rhythm also notices additions: the interval of 7 must not gain a start
    // day just because the program was saved.
    expect(stored(lawns.id)?.frequency).toEqual(frequency);
  });

  it('opens and saves a program whose groups can’t be read, and leaves them to the cloud', async () => {
    // The entry has a device but no run_times, so code that walks through a group's zones would
    // stumble over it. The double cast is needed because the type demands them.
    const group_run_times = [{ device_id: 'far' }] as unknown as readonly GroupRunTime[];
    simulator.tables.sprinkler_timer_programs.merge(lawns.id, { group_run_times });
    await load();
    openProgram(lawns);
    edit({ budget: 70 });
    await saveOpenProgram();
    expect(stored(lawns.id)).toMatchObject({ budget: 70, group_run_times });
  });

  it('belongs to one program, whose edits wait for their person', async () => {
    openProgram(lawns);
    edit({ name: 'Meadow' });
    openProgram({ device_id: front });
    expect(read(data)).toMatchObject({ device_id: front, frequency: { type: 'days' } });
    // The new program starts blank; the name typed into the other program a moment ago must not
    // leak into it.
    expect(read(data)?.name).toBeUndefined();
    edit({ name: 'For August' });
    closeProgram('nobody');
    await restartApp();
    await load();
    openProgram(lawns);
    expect(read(data)?.name).toBe('Meadow');
    const run_times = [{ station: 3, run_time: 4 }];
    openProgram({ device_id: front, run_times });
    // The name comes from the draft that outlived the restart, the zones from the parameters of
    // this opening. Both have to end up in one form.
    expect(read(data)).toMatchObject({ name: 'For August', run_times });
    forgetEdits();
    // Forgetting concerns the open program alone, so the draft of the other one is still there.
    expect(Object.keys(programDrafts())).toEqual([lawns.id]);
  });

  it('brings the zones that were picked elsewhere, also after a look at the questions', () => {
    const run_times = [{ station: 3, run_time: 4 }];
    openBasicProgram(newInB);
    // Zones play no part in nameOfProgram, so this opening leads to the same draft as the one
    // before. The zones must still be taken over, although the form is already open for that name.
    openProgram({ ...newInB, run_times }, 'editor');
    expect(read(data)?.run_times).toEqual(run_times);
    edit({ name: 'Roses' });
    openProgram({ ...newInB, run_times }, 'editor');
    expect(read(data)).toMatchObject({ name: 'Roses', run_times });
  });

  it('lays the edits over what somebody else has changed meanwhile', async () => {
    openProgram(lawns);
    edit({ start_times: ['06:00'] });
    // Somebody else changes name and budget while the form holds only a new start time. The save
    // has to send a blend of the three, not the form as it was opened.
    simulator.tables.sprinkler_timer_programs.merge(lawns.id, { name: 'Grass', budget: 50 });
    await load();
    await saveOpenProgram();
    expect(stored(lawns.id)).toMatchObject({ name: 'Grass', budget: 50, start_times: ['06:00'] });
    expect(programDrafts()).toEqual({});
  });

  it('keeps what others say of other zones, and gives no water to zones that are gone', async () => {
    const { sprinkler_timer_programs: programs, devices } = simulator.tables;
    // Turns pairs into run times: [1, 20] becomes station 1 with 20 minutes.
    const minutes = (...times: readonly (readonly [number, number])[]) =>
      times.map(([station, run_time]) => ({ station, run_time }));
    const editRunTimes = (...times: readonly (readonly [number, number])[]) =>
      edit({ run_times: minutes(...times) });
    programs.merge(lawns.id, { run_times: minutes([1, 10], [2, 10], [3, 10]) });
    await load();
    openProgram(lawns);
    editRunTimes([1, 20], [2, 10], [3, 30]);
    // Nothing is loaded after this change, nor after the zone is taken away below, so the save
    // itself must learn what the cloud holds now.
    programs.merge(lawns.id, { run_times: minutes([1, 10], [2, 25], [3, 10]) });
    const { zones = [] } = devices.find(front) ?? {};
    devices.merge(front, { zones: zones.filter(({ station }) => station !== 3) });
    await saveOpenProgram();
    // Run times are merged zone by zone. Zone 1 went from 10 to 20 in the form, so 20 stays. Zone
    // 2 was untouched there, so the 25 from elsewhere wins. Zone 3 was set to 30, but the device
    // no longer has it, so it drops out.
    expect(stored(lawns.id)?.run_times).toEqual(minutes([1, 20], [2, 25]));
  });

  it('asks before it takes the place of a program that somebody has just made', async () => {
    const { sprinkler_timer_programs: programs } = simulator.tables;
    openProgram(newInB);
    edit({ name: 'Pots', start_times: ['06:30'], run_times: [{ station: 2, run_time: 5 }] });
    // The form was opened while this program held slot b, so that one could be replaced without a
    // question. Now Mint holds the slot and isn't among the places noted at opening, which is what
    // makes createProgram report the place as taken.
    programs.merge('front_garden_b', { program: null, enabled: false });
    const mint = programs.merge(undefined, {
      device_id: front,
      program: 'b',
      enabled: true,
      name: 'Mint',
      run_times: [{ station: 1, run_time: 3 }],
    });
    const saved = saveOpenProgram();
    await vi.waitFor(() =>
      expect(read('forms.save-problem')).toEqual({ kind: 'taken', by: 'Mint', name: 'Pots' }),
    );
    // Until people have answered, the other program must stay in its place and go on watering.
    expect(stored(mint.id)?.enabled).toBe(true);
    decideOnFailedSave(true);
    expect(await saved).toMatchObject({ name: 'Pots', program: 'b' });
    // After the yes, the program that held the slot isn't deleted: it loses its slot and is
    // switched off.
    expect(stored(mint.id)).toMatchObject({ program: null, enabled: false });
  });

  it('is not offered again once the cloud has made its program, though the app was closed before', async () => {
    openProgram({ device_id: front });
    edit({ name: 'Heat', start_times: ['06:30'], run_times: [{ station: 2, run_time: 5 }] });
    const path = '/api/sprinkler_timer_programs';
    // The cloud makes the program at once but answers only after 700 ms, which leaves time to
    // restart the app in between.
    simulator.faults.add({ path, method: 'POST', fault: 'answersLate', ms: 700 });
    const late = saveOpenProgram();
    const isMade = () => simulator.tables.sprinkler_timer_programs.all.some(({ name }) => name === 'Heat');
    await vi.waitUntil(isMade);
    await restartApp();
    // The app has had no answer yet, so for it the program is still unsaved.
    expect(Object.values(programDrafts())).toMatchObject([{ data: { name: 'Heat' } }]);
    await load();
    await sendWaitingPrograms();
    expect(programDrafts()).toEqual({});
    // Awaited at the end so that the save begun before the restart doesn't run on into the next
    // test.
    await late;
  });

  // Gives back the function that ends the fault. Until it is called, requests to the API fail.
  const lost = () => simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  // The save waits for an answer to the dialog. Without this no, awaiting it would hang.
  const notNow = async () => {
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
    decideOnFailedSave(false);
  };
  // The least that validation asks for besides days to water on: a start time and a zone.
  const whole = { start_times: ['06:30'], run_times: [{ station: 2, run_time: 5 }] };
  /** The answer brings the network back. */
  const saveOffline = async () => {
    const back = lost();
    const saved = saveOpenProgram();
    await notNow();
    await saved;
    return back;
  };

  // The limit is 24 hours. A draft of 1 hour goes out unasked; one of 25 hours raises the
  // question, and the decision then sends it or drops it.
  it.each([
    ['goes out once there is one', 1, true],
    ['goes out after a day only once people say so', 25, true],
    ['is forgotten after a day if people say so', 25, 'undo'],
  ] as const)('that was saved without a network %s', async (_what, hours, decision) => {
    openProgram(lawns);
    edit({ name: 'Meadow' });
    const back = await saveOffline();
    // Both hold at once: the edits aren't in the cloud, and people have agreed to let them wait.
    expect([hasUnsavedEdits(), isLeftToWait()]).toEqual([true, true]);
    openProgram(newInB);
    // This draft was edited but no save was asked for, so sending must pass it over. The last line
    // of the test checks that it is still there.
    edit({ name: 'Never saved' });
    closeProgram('nobody');
    openProgram({ device_id: front });
    await restartApp();
    back();
    simulator.tables.sprinkler_timer_programs.merge(lawns.id, { budget: 60 });
    // Sets back the time of saving instead of waiting.
    keepDraft(lawns.id, { ...programDrafts()[lawns.id], at: Date.now() - hours * 3_600_000 });
    const sending = sendWaitingPrograms();
    if (hours > 24) {
      await vi.waitFor(() =>
        expect(read('forms.save-problem')).toMatchObject({ kind: 'old', name: 'Meadow' }),
      );
      // While the question is open, nothing of the old draft may have reached the cloud.
      expect(stored(lawns.id)?.name).toBe('Lawns');
      decideOnFailedSave(decision);
    }
    await sending;
    // The budget of 60 was set elsewhere and must survive either way, since the draft changes only
    // the name.
    expect(stored(lawns.id)).toMatchObject({ name: decision === true ? 'Meadow' : 'Lawns', budget: 60 });
    expect(programDrafts()[lawns.id]).toBeUndefined();
    expect(programDrafts()[`${front}/b`]?.data).toMatchObject({ name: 'Never saved' });
  });

  it('goes out also when the night has passed since', async () => {
    // Only Date is faked. Timers stay real, because waitFor and the requests to the simulator
    // depend on them.
    vi.useFakeTimers({ toFake: ['Date'] });
    openProgram({ device_id: front });
    edit({ name: 'Heat', ...whole, frequency: { type: 'interval', interval: 2 } });
    const back = await saveOffline();
    await restartApp();
    back();
    // 23 hours nearly always lead into the next day, yet stay below the 24 after which people are
    // asked. The simulator's clock moves along so that app and cloud agree on the date.
    vi.setSystemTime(Date.now() + 23 * 3_600_000);
    simulator.clock.advance(23 * 3_600_000);
    await sendWaitingPrograms();
    vi.useRealTimers();
    expect(simulator.tables.sprinkler_timer_programs.all.map(({ name }) => name)).toContain('Heat');
    expect(programDrafts()).toEqual({});
  });

  it('asks its person after a day, also when the cloud could not take it in between', async () => {
    openProgram(lawns);
    edit({ name: 'Meadow' });
    const back = await saveOffline();
    await restartApp();
    back();
    // Only PUT fails, so the app can still read and gets as far as sending the change.
    const busy = simulator.faults.add({ path: '/api/*', method: 'PUT', fault: 'dropsConnection' });
    const sentAt = Date.now() - 20 * 3_600_000;
    keepDraft(lawns.id, { ...programDrafts()[lawns.id], at: sentAt });
    await sendWaitingPrograms();
    // A failed try must leave the time alone. If it were renewed at 20 hours, a draft that keeps
    // failing would never grow old enough for the question.
    expect(programDrafts()[lawns.id]?.at).toBe(sentAt);
    busy();
  });

  it.each([
    ['a program', lawns],
    ['a new one', newInB],
  ])('goes out also while its editor is open: %s', async (_what, params) => {
    openProgram(params, 'editor');
    edit({ name: 'Meadow', ...whole, frequency: { type: 'odd' } });
    // Saves offline, then calls the returned function at once, which brings the network back.
    (await saveOffline())();
    await sendWaitingPrograms();
    expect(findOne('records.sprinkler_timer_programs', { name: 'Meadow' })?.program).toBe(
      params['program-letter'],
    );
    expect([hasUnsavedEdits(), programDrafts()]).toEqual([false, {}]);
    const sent = programsSent().length;
    await saveOpenProgram();
    // The open form has to take over what was sent in the background. Otherwise this save would
    // send it again, and for a new program make a second one.
    expect(programsSent()).toHaveLength(sent);
  });

  it('is made once, though people try again as the network comes back', async () => {
    openProgram({ device_id: front }, 'editor');
    edit({ name: 'Meadow', ...whole });
    (await saveOffline())();
    // Both ways of sending start together with the same draft, so they must not each make a
    // program.
    await Promise.all([saveOpenProgram(), sendWaitingPrograms()]);
    const made = simulator.tables.sprinkler_timer_programs.all.filter(({ name }) => name === 'Meadow');
    expect(made).toHaveLength(1);
  });

  it('waits for no other timer', async () => {
    openProgram(lawns);
    edit({ name: 'Meadow' });
    const back = await saveOffline();
    await restartApp();
    back();
    const { [lawns.id]: draft } = programDrafts();
    // Taking the draft out and putting it back after the balcony's changes the order of the keys,
    // so that the balcony comes first and meets the single dropped connection.
    keepDraft(lawns.id, undefined);
    const elsewhere = { device_id: 'balcony', program: 'a' };
    const pots = { name: 'Pots', ...elsewhere };
    keepDraft('balcony/a', { ...draft, data: pots, asked: pots, original: elsewhere });
    keepDraft(lawns.id, draft);
    simulator.faults.add({ path: '/api/sprinkler_timer_programs', fault: 'dropsConnection', times: 1 });
    await sendWaitingPrograms();
    expect(stored(lawns.id)).toMatchObject({ name: 'Meadow' });
  });

  it('is not sent once people have given it up, nor made of nothing', async () => {
    openProgram(newInB);
    edit({ name: 'Heat', ...whole });
    const back = await saveOffline();
    await restartApp();
    back();
    const before = programsSent().length;
    // The delay keeps the first answer away long enough for the drafts to be removed while sending
    // is under way.
    simulator.faults.add({ path: '/api/sprinkler_timer_programs', fault: 'answersLate', ms: 100 });
    const sending = sendWaitingPrograms();
    for (const name of Object.keys(programDrafts())) keepDraft(name, undefined);
    await sending;
    // Sending has to look again at whether the draft still exists after it has waited, or it would
    // write a program that people gave up.
    expect(programsSent()).toHaveLength(before);
  });

  it('is a new one, though the one made before it got no answer', async () => {
    openProgram({ device_id: front });
    edit({ name: 'Heat', ...whole });
    // Kept before the spy is set, because the replacement calls it. Calling globalThis.fetch there
    // would call the replacement itself, without end.
    const send = globalThis.fetch;
    const connection = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      const answer = await send(...request);
      if (request[1]?.method !== 'POST') return answer;
      // The request has already reached the cloud, so the program exists though its answer is
      // lost. Restoring here limits the loss to the first POST.
      connection.mockRestore();
      throw new TypeError('The connection broke');
    });
    const saved = saveOpenProgram();
    await notNow();
    await saved;
    forgetEdits();
    closeProgram('nobody');
    write('forms.sprinkler-timer-program', {});
    openProgram({ device_id: front });
    edit({ name: 'Drought', ...whole });
    await saveOpenProgram();
    const names = simulator.tables.sprinkler_timer_programs.all.map(({ name }) => name);
    // createProgram takes up a newcomer only if it equals something sent before. Drought differs
    // from Heat in name, so it must get a record of its own and not overwrite the other.
    expect(names).toEqual(expect.arrayContaining(['Heat', 'Drought']));
  });

  it('follows a saved program that somebody else has put into a place', async () => {
    const { sprinkler_timer_programs: programs } = simulator.tables;
    const soak = programs.all.find(({ program, device_id }) => device_id === front && program === null)!;
    openProgram({ id: soak.id, device_id: front });
    edit({ budget: 60 });
    // Without the old id the merge makes a new record, just as when another app puts a saved
    // program into a place.
    const { id: _, ...content } = soak;
    const moved = programs.merge(undefined, { ...content, program: 'd', enabled: true });
    programs.remove(soak.id);
    const count = programs.all.length;
    // followMove finds the new record because it equals the original once slot and enabled are set
    // aside. Only the budget counts as an edit; the slot d and the switched-on state come from
    // whoever moved it.
    expect(await saveOpenProgram()).toMatchObject({ id: moved.id, budget: 60, program: 'd', enabled: true });
    expect(programs.all).toHaveLength(count);
  });

  it('makes a program anew that somebody else has deleted', async () => {
    openProgram(lawns);
    edit({ name: 'Meadow' });
    simulator.tables.sprinkler_timer_programs.remove(lawns.id);
    expect(await saveOpenProgram()).toMatchObject({ name: 'Meadow', program: 'a' });
    // The app's copy of the deleted program must be gone too, or slot a would show two.
    expect(findMany('records.sprinkler_timer_programs', { program: 'a' })).toHaveLength(1);
  });

  it('makes one program, also when the answer to the first try gets lost', async () => {
    openProgram({ device_id: front });
    edit({ name: 'Heat', start_times: ['06:30'], run_times: [{ station: 2, run_time: 5 }] });
    const send = globalThis.fetch;
    const connection = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      const answer = await send(...request);
      if (request[1]?.method !== 'POST') return answer;
      connection.mockRestore();
      throw new TypeError('The connection broke');
    });
    const saved = saveOpenProgram();
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
    // The cloud holds Heat as first sent, and this edit makes the form differ from it. The retry
    // can only recognise the record through sentBefore; it then takes over its id and updates it
    // to 150.
    edit({ budget: 150 });
    decideOnFailedSave(true);
    expect(await saved).toMatchObject({ name: 'Heat', budget: 150 });
    const made = simulator.tables.sprinkler_timer_programs.all.filter(({ name }) => name === 'Heat');
    expect(made).toEqual([expect.objectContaining({ budget: 150 })]);
  });

  it('keeps what a slot held beside the slots, once the new program is there', async () => {
    openProgram(newInB);
    edit({ start_times: ['06:30'], run_times: [{ station: 2, run_time: 5 }], frequency: { type: 'odd' } });
    const forget = simulator.faults.add({
      path: '/api/sprinkler_timer_programs',
      method: 'POST',
      fault: 'answers',
      status: 422,
    });
    const saved = saveOpenProgram();
    await vi.waitFor(() => expect(read('common.modal-stack')).toEqual(['save-failed']));
    // The old program gives up its slot only after the new one exists. With the opposite order,
    // this refusal would leave the slot empty and nothing watering.
    expect(stored('front_garden_b')).toMatchObject({ program: 'b', enabled: true });
    forget();
    decideOnFailedSave(true);
    expect(await saved).toMatchObject({ program: 'b', name: 'Program B', enabled: true, budget: 100 });
    expect(stored('front_garden_b')).toMatchObject({ program: null, enabled: false });
    expect(findOne('records.sprinkler_timer_programs', { program: 'b' })?.name).toBe('Program B');
  });
});

describe('a program as it is saved', () => {
  const zone = { timezone: { timezone_id: 'America/Denver' } };
  // Runs after the outer setup, which has just reset everything, and writes the device straight
  // into the app's store. The time zone is needed to find the day on which an interval begins.
  beforeEach(() => write(['records', 'devices', 'far'], { id: 'far', hardware_version: 'JNV-1', ...zone }));
  const own = { device_id: 'far', run_times: [{ station: 1, run_time: 3 }] };
  const other = { device_id: 'near', run_times: [{ station: 4, run_time: 9 }] };

  // In the first row 04:00 UTC is 22:00 of the evening before in Denver, so the interval starts at
  // that earlier day's midnight. The missing interval becomes 1, and the days, which belong to
  // another kind, are dropped. In the second row [3, 1, 3] becomes [1, 3], sorted and without the
  // duplicate.
  it.each<[string, SprinklerTimerProgram, SprinklerTimerProgram]>([
    [
      'counts its interval from its first day, where the device is',
      { program_start_date: '2026-06-18T04:00:00.000Z', frequency: { type: 'interval', days: [1] } },
      {
        frequency: { type: 'interval', interval: 1, interval_start_time: '2026-06-17T00:00:00.000-06:00' },
      },
    ],
    [
      'has only the fields of its kind',
      { frequency: { type: 'days', days: [3, 1, 3], interval: 2, interval_hours: 6 } },
      { frequency: { type: 'days', days: [1, 3] } },
    ],
    ['of a slot has a name and is on', { program: 'b', name: ' ' }, { name: 'Program B', enabled: true }],
    ['of no slot has neither', {}, { name: undefined, enabled: undefined }],
    ['names no group of its own device alone', { group_run_times: [own] }, { group_run_times: undefined }],
    [
      'of a group holds what its own device waters now',
      { run_times: own.run_times, group_run_times: [other] },
      { group_run_times: [other, own] },
    ],
  ])('%s', (_, program, expected) => {
    const tidy = tidyProgram({ device_id: 'far', ...program });
    const asked = Object.keys(expected) as (keyof SprinklerTimerProgram)[];
    // Compares only the fields that a row names. A field expected as undefined is checked as well,
    // since Object.keys lists it.
    expect(Object.fromEntries(asked.map(name => [name, tidy[name]]))).toEqual(expected);
  });

  it.each<[string, ProgramFrequency, ProgramFrequency]>([
    ['says that it waters daily, where its record doesn’t', { type: 'interval' }, { interval: 1 }],
    [
      'loses what is left of another kind',
      { type: 'days', days: [3, 1], interval_hours: 6 },
      { days: [3, 1] },
    ],
  ])('%s, also when nobody has touched its days', (_, frequency, expected) => {
    // The store holds the same rhythm as the program being tidied, which makes it count as
    // untouched. The days then keep their order [3, 1], whereas edited ones are sorted.
    write(['records', 'sprinkler_timer_programs', 'a'], { id: 'a', device_id: 'far', frequency });
    const tidy = tidyProgram({ id: 'a', device_id: 'far', name: 'Meadow', frequency });
    expect(tidy.frequency).toEqual({ type: frequency.type, ...expected });
  });
});

describe('what a program lacks', () => {
  const whole: SprinklerTimerProgram = {
    start_times: ['06:30'],
    run_times: [{ station: 1, run_time: 10 }],
    frequency: { type: 'even' },
  };
  const twice = { start_times: ['06:00', '18:00'] };

  // The third row has no zone either, yet its message speaks only of the start time: that rule
  // takes precedence over the list of what is lacking. In the last row the hours don't matter,
  // because they apply only to the interval kind.
  it.each<[string, SprinklerTimerProgram, string | undefined]>([
    ['nothing', whole, undefined],
    [
      'everything',
      { frequency: { type: 'days', days: [] } },
      'This program still needs: a start time, a zone to water, days to water on.',
    ],
    [
      'a single start, for every few hours',
      { ...twice, frequency: { type: 'interval', interval_hours: 2 } },
      'A program that waters every few hours has just one start time. It repeats from there.',
    ],
    [
      'nothing, when the hours are left over from another kind',
      { ...whole, ...twice, frequency: { type: 'odd', interval_hours: 2 } },
      undefined,
    ],
  ])('is %s', (_, program, message) => {
    validateProgram(program);
    // The message is read from the store, where validateProgram leaves it for the form. For a
    // complete program it has to be undefined, not an empty text.
    expect(read('forms.incomplete-program-message')).toBe(message);
  });
});
