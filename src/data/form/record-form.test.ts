/*
 * Drives one form against a cloud that the test plays itself. A save puts its record into `sent`
 * and its reply into `late`, where the reply waits until `answer` or the test lets it go;
 * meanwhile the test can type, change the store, sign somebody else in or switch the network. What
 * a save is told comes from `answers`, and from `accept` once that list is empty. These lists and
 * the store are shared by the whole run, so `beforeEach` resets them and opens the garden last.
 * The first group checks the merging functions alone, without the form.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, closeModal, destroyAllMmkvInstances, read, write } from '@/db/core';
import { decideOnFailedSave, recordForm, saveAllEdits } from './index';
import { editedFields, layOver, withEmptied } from '@/db/reader/lay-over';
import type { DeviceRecord } from '@/schema/device';
import type { Saved } from './saved';
import { notSaved } from './saved';
import { publishAppState } from '@/lib/app-state';

const garden: DeviceRecord = {
  id: 'front',
  name: 'Front garden',
  location_name: 'Shed',
  address: { city: 'Turin', country: 'Italy' },
};
const place = 'forms.device-detail.data';

const sent: DeviceRecord[] = [];
/**
 * Replies for the coming saves, taken from the front. A reply is picked when its save is sent, but
 * it runs when it is let go, so `accept` writes to the store no earlier than that.
 */
let answers: ((record: DeviceRecord) => Saved<DeviceRecord>)[] = [];
let late: (() => void)[] = [];
/** What happens when the form asks the cloud for the newest. */
let ask: () => Promise<unknown>;

/** A cloud that keeps what it gets, unless the next answer says otherwise. */
const accept = (record: DeviceRecord) => {
  // A new record has no id until the cloud gives it one. Here that is `new`, which is also where
  // the store keeps it.
  const saved = { ...record, id: record.id ?? 'new' };
  write(['records', 'devices', saved.id], saved);
  return { record: saved };
};

/**
 * The form is made once for all tests. `ask` is looked up anew at each call, so a test can swap it
 * although the form exists already.
 */
const form = recordForm('forms.device-detail', {
  sendsByItself: { isFit: ({ name }) => name !== '', askForNewest: () => ask() },
  newest: ({ id }) => read(['records', 'devices', id]),
  save: record => {
    sent.push(record);
    const answer = answers.shift() ?? accept;
    return new Promise(resolve => {
      late.push(() => resolve(answer(record)));
    });
  },
});

/** Lets the requests that are under way be answered, and those that follow from the answers. */
async function answer() {
  // `splice(0)` empties the list before the replies run, so a request that a reply sets off lands
  // in `late` again and waits for the next round. `setImmediate` lets the promises in between
  // settle.
  for (let round = 0; round < 3; round++) {
    for (const reply of late.splice(0)) reply();
    await new Promise(resolve => setImmediate(resolve));
  }
}

const store = (record: DeviceRecord) => write(['records', 'devices', record.id], record);
const rename = (name: string) => write(`${place}.name`, name);
const isAsked = () => read('common.modal-stack', []).includes('save-failed');

beforeEach(() => {
  // Edits that wait below the top record outlast a cleared `forms`: later tests use just that to
  // play an end of the app. So the phone's storage has to be emptied as well, or one test's edits
  // would turn up in the next.
  destroyAllMmkvInstances();
  clear('forms', 'records', 'common.modal-stack');
  write('common.session', { user_id: 'kim' });
  store(garden);
  sent.length = 0;
  answers = [];
  late = [];
  ask = () => Promise.resolve();
  // Comes last, since the form needs the session and the stored garden. The groups below add their
  // own `beforeEach`, which runs after this one and finds the garden open.
  form.open(garden);
});

describe('edits on a newer record', () => {
  const lawn = { station: 1, name: 'Lawn', soil_type: 'loam' };
  const hedge = { station: 2, name: 'Hedge' };
  // The place in the list gives the station, counted from 1, and `undefined` leaves a station out:
  // `runTimes(undefined, 20)` is station 2 with 20 and nothing else.
  const runTimes = (...minutes: readonly (number | undefined)[]) =>
    minutes.flatMap((run_time, index) => (run_time === undefined ? [] : [{ station: index + 1, run_time }]));

  // After its title, a row has the original, the copy, the newest record and the result. Take the
  // row of run times: station 1 was edited from 10 to 20 and stays 20; station 2 was not, so the
  // newer 25 holds; station 3 comes back with the edited 30 although somebody else took it out;
  // station 4 was taken out in the copy and stays out; station 5 is new and comes along. A zone
  // differs from a run time there: once it is gone, an edit doesn't bring it back.
  it.each<[string, object, object, object, object]>([
    ['nothing edited takes all that is new', { name: 'A' }, { name: 'A' }, { name: 'B' }, { name: 'B' }],
    ['an edited field stays', { name: 'A' }, { name: 'Mine' }, { name: 'B', x: 1 }, { name: 'Mine', x: 1 }],
    ['a list of values is one value', { days: [1, 2] }, { days: [2] }, { days: [1, 2, 3] }, { days: [2] }],
    [
      'a map is edited field by field',
      { preferences: { units: 'metric' } },
      { preferences: { units: 'imperial' } },
      { preferences: { units: 'metric', notify: true } },
      { preferences: { units: 'imperial', notify: true } },
    ],
    [
      'so is one that two people begin',
      {},
      { buttons: { locked: true } },
      { buttons: { lit: false } },
      { buttons: { locked: true, lit: false } },
    ],
    ['a removed field stays away', { name: 'A' }, {}, { name: 'B' }, { name: undefined }],
    [
      'an address is one',
      { address: { city: 'Turin', street: 'Via Po' } },
      { address: { city: 'Turin', street: 'Via Roma' } },
      { address: { city: 'Milan', street: 'Via Po' } },
      { address: { city: 'Turin', street: 'Via Roma' } },
    ],
    [
      'how often it waters is one decision',
      { frequency: { type: 'days', days: [1] } },
      { frequency: { type: 'days', days: [1, 2] } },
      { frequency: { type: 'interval', interval: 3 } },
      { frequency: { type: 'days', days: [1, 2] } },
    ],
    [
      'each zone is edited for itself',
      { zones: [lawn, hedge] },
      { zones: [{ ...lawn, name: 'Grass' }, hedge, { station: 3 }] },
      { zones: [{ ...lawn, soil_type: 'clay' }, hedge, { station: 4 }] },
      { zones: [{ ...lawn, name: 'Grass', soil_type: 'clay' }, hedge, { station: 3 }, { station: 4 }] },
    ],
    [
      'a zone that is gone stays gone, whoever still had it open',
      { zones: [lawn, hedge] },
      { zones: [lawn, { ...hedge, name: 'Roses' }] },
      { zones: [lawn] },
      { zones: [lawn] },
    ],
    [
      'each run time is one decision, also where somebody else took it out',
      { run_times: runTimes(10, 10, 10, 10) },
      { run_times: runTimes(20, 10, 30, undefined) },
      { run_times: runTimes(10, 25, undefined, 10, 5) },
      { run_times: runTimes(20, 25, 30, undefined, 5) },
    ],
    [
      'the pumps of a zone are each a decision, too',
      { zones: [{ ...lawn, pump_ids: [1, 2] }] },
      { zones: [{ ...lawn, pump_ids: [2, 3] }] },
      { zones: [{ ...lawn, pump_ids: [1, 2, 4] }] },
      { zones: [{ ...lawn, pump_ids: [2, 4, 3] }] },
    ],
    [
      'so it is on the other devices of a group',
      { group_run_times: [{ device_id: 'x', run_times: runTimes(10, 10) }] },
      { group_run_times: [{ device_id: 'x', run_times: runTimes(10, 20) }] },
      { group_run_times: [] },
      { group_run_times: [{ device_id: 'x', run_times: runTimes(undefined, 20) }] },
    ],
  ])('%s', (_, original, copy, newest, expected) => {
    // The newest record goes first here, though the rows have it third. `toEqual` takes an
    // undefined field for an absent one, so the row with the removed field passes in either form.
    expect(layOver(newest, original, copy)).toEqual(expected);
  });

  it('counts what is missing and what is undefined as the same', () => {
    expect(editedFields<object>({ a: 1 }, { a: 1, b: undefined })).toEqual([]);
  });

  it('sends an emptied field as an empty one, which a cloud that merges needs', () => {
    // A text is emptied to `''`, a list to `[]` and the number 5 to `null`. `note` is `null`
    // already, so there is nothing to empty and it stays out.
    const known = { name: 'Front', start_times: ['07:00'], end: 5, note: null, kept: 1 };
    expect(withEmptied<object>({ kept: 1 }, known)).toEqual({
      name: '',
      start_times: [],
      end: null,
      kept: 1,
    });
  });
});

describe('a form', () => {
  it('shows what others change at once, but for what somebody has edited', () => {
    rename('Roses');
    // Nobody opens the form again here: the open copy has to follow the store. Both fields change
    // there, but `name` was edited, so just the location comes through.
    store({ ...garden, name: 'By somebody else', location_name: 'Garage' });
    expect(read(place)).toMatchObject({ name: 'Roses', location_name: 'Garage' });
  });

  it('keeps the edits of who comes back to it, also from another record', async () => {
    rename('Roses');
    form.open(garden);
    expect(read(place)?.name).toBe('Roses');
    form.open({ id: 'back', name: 'Back garden' });
    expect(read(place)).toEqual({ id: 'back', name: 'Back garden' });
    expect(form.isEdited()).toBe(false);
    // The garden lies below while this arrives, so its edits have to be laid onto the newer
    // version when it is opened the next time.
    store({ ...garden, location_name: 'Garage' });
    form.open(read(['records', 'devices', 'front']) ?? garden);
    expect(read(place)).toMatchObject({ name: 'Roses', location_name: 'Garage' });

    void form.save();
    form.open({ id: 'back', name: 'Back garden' });
    await answer();
    // Tells a finished edit from a kept one. If `Roses` still waited below, opening the garden
    // would lay it over this newer name.
    store({ ...garden, name: 'By somebody else' });
    form.open(read(['records', 'devices', 'front']) ?? garden);
    expect(read(place)?.name, 'what is saved is no edit any more').toBe('By somebody else');
  });

  it('saves itself when people put the app away, if it may', async () => {
    rename('');
    publishAppState('background');
    await answer();
    expect(sent).toEqual([]);
    // All that was there before a log-out is gone.
    clear('pipeline', 'forms');
    // Opening the form has to be enough to make it save in the background again, as nothing else
    // is done before the app is put away.
    form.open(garden);
    rename('Roses');
    publishAppState('background');
    await answer();
    expect(sent).toHaveLength(1);
  });

  it('sends nothing without an edit, also when the record has changed meanwhile', async () => {
    // The original moves along with the copy when a newer record comes in. The two stay alike, so
    // the form counts no edit and the save ends without a request.
    store({ ...garden, name: 'By somebody else' });
    expect(form.isEdited()).toBe(false);
    await form.save();
    expect(sent).toEqual([]);
  });

  it('saves the edits on top of the newest record', async () => {
    rename('Roses');
    store({ ...garden, location_name: 'Garage' });
    const saved = form.save();
    await answer();
    expect(sent).toEqual([{ ...garden, name: 'Roses', location_name: 'Garage' }]);
    expect(await saved).toEqual(sent[0]);
    expect(form.isEdited()).toBe(false);
  });

  it('sends once however often it is asked, and then what was edited meanwhile', async () => {
    rename('Roses');
    void form.save();
    void form.save();
    // Typed before the first save is answered. That one must still send `Roses`, so what a save
    // sends is settled when it is asked for, and `Tulips` needs a request of its own. Four calls
    // make two requests.
    rename('Tulips');
    void form.save();
    void form.save();
    await answer();
    expect(sent.map(({ name }) => name)).toEqual(['Roses', 'Tulips']);
    expect(read(place)?.name).toBe('Tulips');
  });

  it('takes no refresh during a save for an edit', async () => {
    rename('Roses');
    void form.save();
    store({ ...garden, location_name: 'Garage' });
    await answer();
    expect(form.isEdited()).toBe(false);
  });

  it('saves a new record as it is, and knows it from then on', async () => {
    // Without an id the record has no lasting name yet. The answer brings `new`, and the form must
    // go on under that id with nothing left to save.
    form.open({ name: 'Fresh' } as DeviceRecord);
    const saved = form.save();
    await answer();
    expect(await saved).toEqual({ id: 'new', name: 'Fresh' });
    expect(form.isEdited()).toBe(false);
  });

  it('writes no answer into the form of another record', async () => {
    rename('Roses');
    void form.save();
    form.open({ id: 'back', name: 'Back garden' });
    await answer();
    expect(read(place)?.name).toBe('Back garden');
  });
});

describe('a save that fails', () => {
  beforeEach(() => {
    // One failure, then `accept` answers again. A reply without a status means that the cloud has
    // not spoken, so the edit is kept for later and not treated as refused.
    answers = [() => notSaved('no network')];
    rename('Roses');
  });

  it('keeps the edit, says so and tries again', async () => {
    const saved = form.save();
    await answer();
    expect(isAsked()).toBe(true);
    expect(read(place)?.name).toBe('Roses');
    closeModal();
    expect(isAsked(), 'also after somebody else has closed all dialogs').toBe(true);
    // `true` tries again, `false` leaves the edit for later, and `'undo'` takes it back. The
    // promise of `save` stays open over the question: it resolves with the record of the second
    // try, or with `undefined` after `false`.
    decideOnFailedSave(true);
    await answer();
    expect(sent).toHaveLength(2);
    expect(await saved).toMatchObject({ name: 'Roses' });
    expect(isAsked()).toBe(false);
  });

  it('is tried again without a question when the phone slept meanwhile', async () => {
    answers = [() => notSaved(new Error('broke off'))];
    rename('Lawn');
    const saved = form.save();
    // This also makes the form save by itself. Two requests in all show that this call joins the
    // save under way: the first breaks off, the second is its repetition.
    publishAppState('background');
    await answer();
    await answer();
    expect([isAsked(), await saved, sent.length]).toEqual([
      false,
      expect.objectContaining({ name: 'Lawn' }),
      2,
    ]);
  });

  it('gives up when it is told to, with the edit still there', async () => {
    const saved = form.save();
    await answer();
    decideOnFailedSave(false);
    expect(await saved).toBeUndefined();
    expect(form.isEdited()).toBe(true);
  });

  it('tries again with its own record when another one is being edited', async () => {
    const saved = form.save();
    // From here on the top record is another one. The second try must take its data from the save
    // it belongs to, or it would send the back garden.
    form.open({ id: 'back', name: 'Back garden' });
    await answer();
    decideOnFailedSave(true);
    await answer();
    expect(sent[1]).toEqual({ ...garden, name: 'Roses' });
    expect(await saved).toMatchObject({ id: 'front', name: 'Roses' });
    expect(read(place)?.name).toBe('Back garden');
  });

  it('saves what was given up for now as soon as another record could be saved', async () => {
    void form.save();
    await answer();
    decideOnFailedSave(false);
    store({ id: 'back', name: 'Back garden' });
    form.open({ id: 'back', name: 'Back garden' });
    rename('Yard');
    void form.save();
    await answer();
    await answer();
    // The first `Roses` is the try that failed. The second follows `Yard` without a change of the
    // network: a save that got through is reason enough to send what waits.
    expect(sent.map(({ name }) => name)).toEqual(['Roses', 'Yard', 'Roses']);
    expect(read(['records', 'devices', 'front', 'name'])).toBe('Roses');
    expect(read(place)?.name).toBe('Yard');
  });

  it('is made up for before a log-out, also when people have gone on to another record', async () => {
    void form.save();
    await answer();
    decideOnFailedSave(false);
    form.open({ id: 'back', name: 'Back garden' });
    // Two failures, because `sendAll` goes over the waiting records twice. The first round is
    // quiet and uses up one; the second uses up the other and asks people, with `dropped`, since a
    // log-out would lose the edit.
    answers = [() => notSaved('no network'), () => notSaved('no network')];
    const all = saveAllEdits();
    await answer();
    await answer();
    expect(read('forms.save-problem')).toEqual({ kind: 'dropped' });
    decideOnFailedSave(true);
    await answer();
    await all;
    expect(read(['records', 'devices', 'front', 'name'])).toBe('Roses');
  });

  it('is followed by another one where people undo what others have set meanwhile', async () => {
    answers = [record => accept({ ...record, name: 'By somebody else' })];
    form.discard();
    form.open(garden);
    write(`${place}.location_name`, 'Garage');
    void form.save();
    // Lets the request leave with the old name. What others set has to arrive while it is on its
    // way, or the save would simply start from the newer record.
    await new Promise(resolve => setImmediate(resolve));
    store({ ...garden, name: 'By somebody else' });
    // This is the name the garden had when the first request left, so compared with that nothing
    // is edited. Compared with what others have set it is, and a second request has to carry it.
    rename('Front garden');
    void form.save();
    for (let round = 0; round < 3; round++) await answer();
    expect(read(['records', 'devices', 'front'])).toEqual({ ...garden, location_name: 'Garage' });
  });

  it('is followed by another one where people change their mind twice on a slow network', async () => {
    answers = [];
    void form.save();
    await vi.waitFor(() => expect(late).toHaveLength(1));
    rename('Front garden');
    void form.save();
    // Lets a single reply go. `answer` would also release the request that follows, and that one
    // must still be on its way when the name changes again.
    late.shift()?.();
    await vi.waitFor(() => expect(sent.map(({ name }) => name)).toEqual(['Roses', 'Front garden']));
    rename('Roses');
    void form.save();
    for (let round = 0; round < 3; round++) await answer();
    expect([read(['records', 'devices', 'front', 'name']), form.isEdited()]).toEqual(['Roses', false]);
  });

  it('is followed by what people want last, also where they try again with what they have typed since', async () => {
    answers = [() => notSaved('no network')];
    void form.save();
    rename('Tulips');
    void form.save();
    await answer();
    decideOnFailedSave(true);
    await vi.waitFor(() => expect(sent.at(-1)?.name).toBe('Tulips'));
    // Back to the original name while `Tulips` is under way. Nothing differs from the original any
    // more, yet the cloud may take `Tulips` in, so one more request has to undo it.
    rename('Front garden');
    void form.save();
    for (let round = 0; round < 3; round++) await answer();
    expect([read(['records', 'devices', 'front', 'name']), form.isEdited()]).toEqual(['Front garden', false]);
  });

  it.each([
    ['half of it has reached the cloud', { name: 'Roses' }],
    ['the device has told something', { status: { rain_delay: 24 } }],
  ])('is told once, also where people ask again after %s', async (_what, news) => {
    answers = [() => notSaved('no network'), () => notSaved('no network')];
    write(`${place}.location_name`, 'Garage');
    void form.save();
    await new Promise(resolve => setImmediate(resolve));
    // Makes the record of the second save differ from that of the first, although people have
    // typed nothing in between. That difference must not count as a new wish, or they would be
    // asked about the same edit twice.
    store({ ...garden, ...news });
    void form.save();
    await answer();
    decideOnFailedSave(false);
    await answer();
    const isAskedAgain = isAsked();
    // Ends a question that may be open. The line above has to look first, because afterwards there
    // would be no trace of it.
    decideOnFailedSave(false);
    expect([isAskedAgain, sent.length]).toEqual([false, 1]);
  });

  it('goes on with the saved record when only the device could not be told', async () => {
    // The answer has both a record and a failure. So the fields are saved, but `unfinished?` keeps
    // the form edited, and the next save sends the record again although no field differs.
    answers = [record => ({ ...accept(record), failure: new Error('The timer does not answer') })];
    const saved = form.save();
    await answer();
    decideOnFailedSave(false);
    expect(await saved).toBeUndefined();
    expect(form.isEdited(), 'the device is still to be told').toBe(true);
    void form.save();
    await answer();
    expect(sent).toHaveLength(2);
    expect(form.isEdited()).toBe(false);
  });

  it('asks nobody who has signed out, before or after the failure', async () => {
    const saved = form.save();
    await answer();
    // The question is open and nobody is left to answer it. The save must end by itself, or
    // whoever waits for it would wait for good.
    clear('common');
    expect(await saved).toBeUndefined();
    answers = [notSaved];
    // This `late` is the promise of the save and hides the list of the same name within the test.
    // `answer` still works on the list.
    const late = form.save();
    await answer();
    expect(await late).toBeUndefined();
    expect(isAsked()).toBe(false);
  });

  it('asks the next person nothing, and writes nothing into their account', async () => {
    void form.save();
    write('common.session', { user_id: 'ben' });
    // With `forms` empty, whatever a late answer writes there shows at `place`. The check expects
    // it to be undefined still.
    clear('forms');
    await answer();
    expect([isAsked(), sent.length, read(place)]).toEqual([false, 1, undefined]);

    form.open(garden);
    answers = [() => notSaved('no network')];
    rename('Tulips');
    void form.save();
    await answer();
    expect(isAsked()).toBe(true);
    // The question belongs to the person who saved, so it goes when another one signs in. The
    // decision below then finds nothing to decide, and the count stays at 2.
    write('common.session', { user_id: 'kim' });
    expect(isAsked()).toBe(false);
    decideOnFailedSave(true);
    await answer();
    expect(sent).toHaveLength(2);
  });

  describe('and is sent later', () => {
    const bringBack = async () => {
      // `useNewNetwork` acts on `true` alone. Going through `false` first makes it a change, even
      // where the network was there already.
      write('common.network-connected', false);
      write('common.network-connected', true);
      for (let round = 0; round < 3; round++) await answer();
    };
    // One save in vain, put off for later. The second `answer` lets everything finish that the
    // decision sets off, so that the next step starts from rest.
    const notNow = async () => {
      void form.save();
      await answer();
      decideOnFailedSave(false);
      await answer();
    };

    it('comes after no newer edit of the same record, however people got back to it', async () => {
      await notNow();
      store({ id: 'back', name: 'Back garden' });
      form.open({ id: 'back', name: 'Back garden' });
      form.discard();
      form.open(garden);
      rename('Tulips');
      void form.save();
      // The network returns while `Tulips` is on its way. `sendEach` waits for that save, then
      // looks at what is left and finds nothing: neither the old `Roses` nor a second `Tulips` may
      // go out.
      await bringBack();
      expect(sent.map(({ name }) => name)).toEqual(['Roses', 'Tulips']);
      expect(read(['records', 'devices', 'front', 'name'])).toBe('Tulips');
    });

    it('isn’t sent over and over where a network lets people read and not send', async () => {
      const isThere = (there: boolean) => write('common.network-connected', there);
      // Together with the `ask` below this makes a loop: a failed send switches the network off,
      // and asking for the newest switches it on again, which looks like a new network and could
      // start the next round.
      const lose = () => {
        isThere(false);
        return notSaved('no network');
      };
      ask = () => Promise.resolve(isThere(true));
      answers = Array.from({ length: 100 }, () => lose);
      await notNow();
      store({ id: 'back', name: 'Back garden' });
      form.open({ id: 'back', name: 'Back garden' });
      rename('Yard');
      await notNow();
      form.open({ id: 'side', name: 'Side garden' });
      // Stops the clock for the pause between two rounds. `setImmediate` has to stay real, since
      // `answer` waits on it.
      vi.useFakeTimers({ toFake: ['setTimeout'] });
      for (let round = 0; round < 20; round++) await bringBack();
      expect(sent.length).toBeLessThan(6);
      answers = [];
      // Ends the pause. The networks that came meanwhile have left one round due, so both edits go
      // out without another change of the network.
      await vi.runAllTimersAsync();
      vi.useRealTimers();
      await answer();
      expect(sent.slice(-2).map(({ name }) => name)).toEqual(['Roses', 'Yard']);
    });

    it('is sent as people have corrected it while another one was on its way', async () => {
      await notNow();
      answers = [() => notSaved('no network')];
      store({ id: 'back', name: 'Back garden' });
      form.open({ id: 'back', name: 'Back garden' });
      rename('Yard');
      await notNow();
      form.open({ id: 'side', name: 'Side garden' });
      write('common.network-connected', false);
      write('common.network-connected', true);
      await new Promise(resolve => setImmediate(resolve));
      const [first] = sent.slice(-1);
      // The test leaves open which of the two goes first, and corrects the one whose turn is still
      // to come.
      const other = first?.name === 'Roses' ? 'back' : 'front';
      form.open(read(['records', 'devices', other]) ?? garden);
      rename('Corrected');
      // Leaving the page makes the correction count without a save: `wantedOf` takes all that was
      // entered once a fit record no longer lies on top. It is read when its turn comes, so
      // `Corrected` is sent and not the older name.
      form.open({ id: 'side', name: 'Side garden' });
      for (let round = 0; round < 5; round++) await answer();
      expect(read(['records', 'devices', other, 'name'])).toBe('Corrected');
      expect(sent.slice(-1)).toMatchObject([{ name: 'Corrected' }]);
    });

    it.each([
      ['save it', true, 'Roses'],
      ['forget it', 'undo', 'Front garden'],
    ] as const)('after a day only once people say so: they %s', async (_what, decision, name) => {
      await notNow();
      clear('forms');
      // Moves the date alone, far past the day that the title speaks of. The count in the check
      // stays at 1: with an edit this old, the returning network leads to a question and not to a
      // request.
      vi.useFakeTimers({ now: Date.now() + 200 * 24 * 3_600_000, toFake: ['Date'] });
      form.open(garden);
      await bringBack();
      expect([sent.length, read('forms.save-problem.kind')]).toEqual([1, 'old']);
      decideOnFailedSave(decision);
      for (let round = 0; round < 3; round++) await answer();
      expect(read(['records', 'devices', 'front', 'name'])).toBe(name);
      expect([form.isEdited(), isAsked()]).toEqual([false, false]);
      await bringBack();
      expect(isAsked(), 'nobody is asked twice').toBe(false);
      vi.useRealTimers();
    });

    it('undoes nothing that people have saved while it waited', async () => {
      void form.save();
      await new Promise(resolve => setImmediate(resolve));
      write('common.network-connected', false);
      write('common.network-connected', true);
      // Gives the catching up time to start and to find the first save still under way. It must
      // read the record after that save has ended, or it would send it without the garage.
      await new Promise(resolve => setImmediate(resolve));
      write(`${place}.location_name`, 'Garage');
      const saved = form.save();
      await answer();
      // Ends the first save but not the second: that one has a newer edit, the location, and goes
      // on with the name as well. Without something new it would have ended along with the first.
      decideOnFailedSave(false);
      for (let round = 0; round < 5; round++) await answer();
      expect(await saved).toMatchObject({ name: 'Roses', location_name: 'Garage' });
      expect(read(['records', 'devices', 'front'])).toMatchObject({ name: 'Roses', location_name: 'Garage' });
    });

    // By the end `asked` is `Three`, and `sent` holds `One` and `Two`. If the cloud has `One`,
    // `giveWay` finds it among the phone's own words, so it is no change by others and `Three`
    // wins. `By somebody else` is none of these words nor the original, so `Three` gives way.
    it.each([
      ['One', 'Three'],
      ['Two', 'Three'],
      ['By somebody else', 'By somebody else'],
    ])('of three words in vain, the cloud has “%s” all the same: “%s” stays', async (name, left) => {
      answers = Array.from({ length: 3 }, () => () => notSaved('The answer got lost'));
      for (const word of ['One', 'Two', 'Three']) {
        rename(word);
        await notNow();
      }
      form.open({ id: 'back', name: 'Back garden' });
      store({ ...garden, name });
      await bringBack();
      expect(read(['records', 'devices', 'front', 'name'])).toBe(left);
    });

    it.each([
      ['the cloud has it', () => store({ ...garden, name: 'Roses' })],
      ['people have gone back to how it was', () => rename('Front garden')],
    ])('puts no newer edit at risk when %s: the app may end at any moment', async (_what, happens) => {
      await notNow();
      happens();
      write(`${place}.location_name`, 'Garage');
      // Leaves the question for the newest open, so the app ends in the middle of the save. Only
      // what was put below by then can bring the garage back.
      ask = () => new Promise<void>(resolve => void late.push(resolve));
      void form.save();
      clear('forms');
      form.open(read(['records', 'devices', 'front']) ?? garden);
      expect(read(place)?.location_name).toBe('Garage');
      // Lets the open question end within this test, so that it doesn't run on into the next one.
      await answer();
    });

    it.each([
      ['while it is on its way', () => Promise.resolve(), () => Promise.resolve()],
      ['after it got no answer', notNow, () => Promise.resolve()],
      ['without a network, too', notNow, notNow],
    ])('gives way to who sets the field back %s, also where the cloud has it', async (_when, first, then) => {
      answers = [() => notSaved('The answer got lost')];
      ask = () => Promise.reject(new Error('no network'));
      void form.save();
      await first();
      // The same as the original, and still an edit: `Roses` was sent and may have arrived, so
      // `hasChanges` compares with that word, too.
      rename('Front garden');
      expect(form.isEdited()).toBe(true);
      await then();
      form.open(garden);
      // Now the phone hears that `Roses` had arrived after all. It is the phone's own word and not
      // that of others, so it must not win over the name that was set back.
      ask = () => Promise.resolve(store({ ...garden, name: 'Roses' }));
      void form.save();
      await answer();
      decideOnFailedSave(false);
      await bringBack();
      expect(sent.at(-1)?.name).toBe('Front garden');
      expect(read(['records', 'devices', 'front', 'name'])).toBe('Front garden');
      expect(form.isEdited()).toBe(false);
    });

    it('is sent as people wanted it last, also while its page is open', async () => {
      await notNow();
      rename('Tulips');
      ask = () => Promise.reject(new Error('no network'));
      await notNow();
      ask = () => Promise.resolve();
      // The garden still lies on top, where `wantedOf` takes what was asked for and not what was
      // typed. That has to be `Tulips`, the last wish, although its own save came to nothing.
      await bringBack();
      expect(read(['records', 'devices', 'front', 'name'])).toBe('Tulips');
    });

    it('undoes no newer word that comes while the phone asks for the newest in vain', async () => {
      write(`${place}.location_name`, 'Garage');
      await notNow();
      let fail = () => {};
      ask = () => new Promise<void>((_, reject) => void (fail = () => reject(new Error('no network'))));
      const resumed = form.resume();
      await answer();
      // Comes between the question and its failure. The name that waits has to give way to this
      // one even though the question failed, while the location, which nobody else touched, is
      // still sent.
      store({ ...garden, name: 'By somebody else' });
      fail();
      await resumed;
      ask = () => Promise.resolve();
      void form.resume();
      for (let round = 0; round < 3; round++) await answer();
      expect(read(['records', 'devices', 'front'])).toMatchObject({
        name: 'By somebody else',
        location_name: 'Garage',
      });
    });

    it('tells people without a network that a newer edit waits with it', async () => {
      await notNow();
      vi.useFakeTimers({ now: Date.now() + 2 * 24 * 3_600_000, toFake: ['Date'] });
      write('common.network-connected', false);
      // The first edit is two days old by now, but people say again what they want. So the answer
      // is `kept` and not `old`, and without a network the count of requests stays at 1.
      rename('Tulips');
      const saved = form.save();
      await answer();
      expect([sent.length, read('forms.save-problem.kind')]).toEqual([1, 'kept']);
      decideOnFailedSave(false);
      expect(await saved).toBeUndefined();
      vi.useRealTimers();
    });

    it.each(['in the same run', 'after an end of the app'])(
      'gives way to what others have set since, %s',
      async when => {
        write(`${place}.location_name`, 'Garage');
        await notNow();
        if (when !== 'in the same run') clear('forms');
        // This phone hears of it only when it asks.
        ask = () => Promise.resolve(store({ ...garden, name: 'By somebody else' }));
        form.open(garden);
        // Nothing was typed since the failed save, so both fields are old wishes. The name was
        // changed by others and gives way; the location was not, and goes out.
        void form.save();
        for (let round = 0; round < 3; round++) await answer();
        expect(read(['records', 'devices', 'front'])).toEqual({
          ...garden,
          name: 'By somebody else',
          location_name: 'Garage',
        });
        expect(form.isEdited()).toBe(false);
      },
    );
  });

  it('is sent once the network is back, and kept over an end of the app', async () => {
    const saved = form.save();
    await answer();
    decideOnFailedSave(false);
    await saved;
    clear('forms');
    store({ ...garden, location_name: 'Garage' });
    form.open(read(['records', 'devices', 'front']) ?? garden);
    expect(read(place)).toMatchObject({ name: 'Roses', location_name: 'Garage' });
    write('common.network-connected', false);
    write('common.network-connected', true);
    await answer();
    expect(read(['records', 'devices', 'front', 'name'])).toBe('Roses');
    // Empties the form once more to look at what waits below. A copy that was still kept there
    // would come back with the next opening and count as an edit.
    clear('forms');
    form.open(garden);
    expect(form.isEdited(), 'what is saved is kept no longer').toBe(false);
  });
});

describe('a save that the cloud refuses', () => {
  // The attribute is where the refusal names the field at fault. The status decides what becomes
  // of it: 422 is a refusal that people can correct, and 404 means that the record is gone.
  const refusal = (status: number) => () => notSaved([{ attribute: 'name', messages: ['no'] }], {}, status);
  const problem = () => read('forms.save-problem');

  beforeEach(() => {
    answers = [refusal(422)];
    rename('Roses');
    write(`${place}.location_name`, 'Garage');
  });

  it('tells the field, and is sent again only after an edit', async () => {
    void form.save();
    await answer();
    expect(problem()).toEqual({ kind: 'refused', fields: ['name'] });
    decideOnFailedSave(false);
    // Saves without what was refused. The edit of the name is still `{ name: 'Roses' }`, just as
    // it was noted with the refusal, so the name goes back to the original and the location is
    // sent alone.
    publishAppState('background');
    await answer();
    expect([isAsked(), read(place)?.name]).toEqual([false, 'Roses']);
    expect(sent.slice(1), 'the other field goes out').toEqual([{ ...garden, location_name: 'Garage' }]);
    // The name is no longer the one that was refused, so `withoutRefused` leaves all edits in: the
    // cloud may accept this one.
    rename('Tulips');
    publishAppState('background');
    await answer();
    expect(sent[2]?.name).toBe('Tulips');
  });

  it('is shown as if it held no longer than the page is open', async () => {
    void form.save();
    await answer();
    decideOnFailedSave(false);
    await answer();
    expect(read(place)?.name, 'people may correct it').toBe('Roses');
    form.open(read(['records', 'devices', 'front']) ?? garden);
    // The location counts as no edit because it has been saved meanwhile, without another call of
    // `save`. The refused name is dropped when the page opens anew.
    expect([read(place), form.isEdited()]).toEqual([{ ...garden, location_name: 'Garage' }, false]);
  });

  it('can be taken back, and the rest is saved', async () => {
    void form.save();
    await answer();
    // Takes back the field that the refusal named and nothing else. The location is then sent by
    // itself.
    decideOnFailedSave('undo');
    await answer();
    expect(read(['records', 'devices', 'front'])).toEqual({ ...garden, location_name: 'Garage' });
    expect([form.isEdited(), isAsked()]).toEqual([false, false]);
  });

  it('ends with what was edited when that is gone, and holds up no other', async () => {
    answers = [refusal(404)];
    const refresh = vi.fn(ask);
    ask = refresh;
    void form.save();
    await answer();
    expect(problem()).toEqual({ kind: 'gone' });
    decideOnFailedSave(false);
    await answer();
    expect(refresh, 'so it goes from all lists').toHaveBeenCalledOnce();
    expect(form.isEdited()).toBe(false);

    // In this order: `Tulips` gets no answer, `Yard` is saved, and the `Tulips` that follows it
    // hears that the record is gone. This last one is sent in the background, so nobody is asked
    // and the save of `Yard` still resolves.
    answers = [() => notSaved('no network'), accept, refusal(404)];
    rename('Tulips');
    void form.save();
    await answer();
    decideOnFailedSave(false);
    store({ id: 'back', name: 'Back garden' });
    form.open({ id: 'back', name: 'Back garden' });
    rename('Yard');
    const saved = form.save();
    await answer();
    await answer();
    expect([await saved, isAsked()]).toEqual([expect.objectContaining({ name: 'Yard' }), false]);
    expect(sent.map(({ name }) => name)).toEqual(['Roses', 'Tulips', 'Yard', 'Tulips']);
  });
});
