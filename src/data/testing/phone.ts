/*
 * Gathers the app's data functions into one object, `phone`, so that a test can act without
 * screens. An edit opens a form on a stored record, changes the form's data and saves it; where
 * the answer matters, a save that resolves with undefined becomes false. The state lies in the
 * imported modules and in the database behind `db`, which is why a second phone needs a fresh
 * import and not just another object. `keptOnPhone` and `reopen` belong together: one copies the
 * stored text out, the other writes it back and starts the app on it.
 */
import * as db from '@/db/core';
import * as planning from './planning';
import { type Found, choose } from './set-up';
import { changeZone, editZones, removeZones, saveZoneList, updateRuntimes } from '@/data/zones';
import { closeProgram, forgetEdits, openProgram, saveOpenProgram } from '@/data/program/form';
import { commandModal, tryAgain } from '@/data/command/dialog';
import {
  isUsingBle,
  setBleSocket,
  setWebsocket,
  startDeviceSession,
  stopDeviceSession,
  switchDevice,
} from '@/data/active-device';
import { mayBeWatering, wateringDeviceId } from '@/data/water';
import { openZone, zoneForm } from '@/data/landscape';
import { restartApp, startApp } from './app';
import { revokeAccess, shareValve, sharedWith } from '@/data/sharing/people';
import { startWatering, stopWatering } from '@/data/command/water';
import type { DeviceRecord } from '@/schema/device';
import type { Flow } from '@/schema/onboarding';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { appLaunchSetup } from '@/data/app-launch';
import { askToRemove } from '@/data/device-settings/remove-device';
import { decideOnFailedSave } from '@/data/form';
import { deviceDetailForm } from '@/data/device-form';
import { endPass } from '@/data/onboarding/pass';
import { fetch } from '@/data/fetch';
import { findDbInstances } from '@/db/impl/mmkv';
import { generateAccessCode } from '@/data/sharing/codes';
import { isBleConnected } from '@/data/device';
import { metaWateringStatus } from '@/data/watering-status';
import { onAppStateChange } from '@/data/app-state';
import { openStore } from '@/platform/key-value';
import { runCommand } from '@/data/command/run';
import { saveCurrentDevice } from '@/data/onboarding/save-device';
import { sendConfirmed } from '@/data/command/confirmed';
import { setIn } from '@/db/tree';
import { setLocale } from '@/locales/core';
import { setRunMode } from '@/data/device-settings/run-mode';
import { waterStations } from '@/data/socket/build-commands';

/* What a person does with the app, as the screens would do it. Whoever imports this file anew gets another phone. */

const deviceForm = 'forms.device-detail.data';
const programForm = 'forms.sprinkler-timer-program.data';

const program = (id: string) => db.read(['records', 'sprinkler_timer_programs', id]);

/** Tries again, or not now, whenever the app asks. */
const answerQuestions = (triesAgain: () => boolean) =>
  db.watch('common.modal-stack', () => {
    // The answer waits for a timer, so it is given after this watcher has returned and not in the
    // middle of the change that woke it. `triesAgain` is asked at that later moment too, and so
    // goes by how things stand then.
    if (db.read('common.modal-stack', []).includes('save-failed'))
      setTimeout(() => decideOnFailedSave(triesAgain()));
  });

/** Whether people read that it is saved. */
async function editProgram(id: string, change: Partial<SprinklerTimerProgram>): Promise<boolean> {
  // A program without a record still opens, with an empty device id and no slot. A slot of null
  // becomes undefined for the form.
  const { device_id = '', program: slot } = program(id) ?? {};
  openProgram({ id, device_id, 'program-letter': slot ?? undefined }, 'editor');
  // The change replaces whole top-level fields: `{ start_times: ['07:15'] }` drops every earlier
  // start time. An empty change saves the form as it was opened.
  db.write(programForm, { ...db.read(programForm), ...change });
  const isSaved = (await saveOpenProgram()) !== undefined;
  // Edits are forgotten only after a save that worked. After a failed one the editor closes with
  // them still there, so that they can be saved later.
  if (isSaved) forgetEdits();
  closeProgram('editor');
  return isSaved;
}

async function editZone(device_id: string, station: number, change: object): Promise<boolean> {
  openZone(device_id, station, new AbortController().signal);
  // If `changeZone` turns the change down, nothing is saved and the answer is false.
  return changeZone({ device_id, station }, change) && (await zoneForm.save()) !== undefined;
}

async function editDevice(id: string, change: Partial<DeviceRecord>): Promise<void> {
  deviceDetailForm.open(db.readDevice(id));
  // Where the form holds no data, the change is laid over a bare `{ id }`. Unlike `editSetting`,
  // this doesn't tell whether the save worked.
  db.write(deviceForm, { ...(db.read(deviceForm) ?? { id }), ...change });
  await deviceDetailForm.save();
}

/** As a field of the device's page does it. */
async function editSetting(id: string, keys: readonly string[], value: unknown): Promise<boolean> {
  deviceDetailForm.open(db.readDevice(id));
  // `keys` leads to a nested field, such as `['scheduled_modes', 'off']`, which the flat spread in
  // `editDevice` could not set without replacing all of `scheduled_modes`.
  db.write(deviceForm, setIn(db.read(deviceForm), keys, value) as DeviceRecord);
  return (await deviceDetailForm.save()) !== undefined;
}

async function removeZone(deviceId: string, station: number): Promise<void> {
  editZones(deviceId);
  removeZones([{ station }]);
  await saveZoneList();
}

const water = (deviceId: string, station: number) =>
  sendConfirmed(deviceId, waterStations([{ station, run_time: 3 }]));

const pause = (deviceId: string, delay: number): Promise<boolean> =>
  runCommand(deviceId, { event: 'rain_delay', delay }, { title: 'Rain delay', body: 'Setting' });

/** Brings a device that is free into the account, as set-up does once it has found it, and says what it's called. */
async function setUp(flow: Flow, found: Found, name: string): Promise<void> {
  // The order matters: `choose` begins the pass and saves the device, the name is saved while that
  // pass still runs, and only then does it end.
  await choose(flow, found);
  await saveCurrentDevice({ name });
  endPass();
}

/**
 * The pattern `/^/` matches any name, so no store is filtered out. The list is made anew on each
 * call and takes in stores that were opened since.
 */
const storeNames = () => [...findDbInstances(/^/), 'mmkv-dbs'];

/** All that the phone would still know after the app has ended. */
const keptOnPhone = () =>
  storeNames().map(name => {
    const { get, keys } = openStore(name);
    return [name, keys().map(key => [key, get(key) ?? ''] as const)] as const;
  });
export type Kept = ReturnType<typeof keptOnPhone>;

/** Opens the app on a phone that has all that already. */
async function reopen(kept: Kept): Promise<void> {
  // All is written before the restart, so that the app finds it when it starts. Nothing is cleared
  // first: a key that this phone has and `kept` lacks stays.
  for (const [name, entries] of kept) {
    for (const [key, text] of entries) openStore(name).set(key, text);
  }
  await restartApp();
}

export const phone = {
  answerQuestions,
  appLaunchSetup,
  askToRemove,
  commandModal,
  decideOnFailedSave,
  db,
  editDevice,
  editProgram,
  editSetting,
  editZone,
  fetch,
  generateAccessCode,
  isLinkedTo: (id: string) => isBleConnected(db.readDevice(id)),
  isUsingBle,
  keptOnPhone,
  mayBeWatering,
  metaWateringStatus,
  onAppStateChange,
  pause,
  planning,
  program,
  removeZone,
  reopen,
  revokeAccess,
  setBleSocket,
  setLocale,
  setRunMode,
  setUp,
  setWebsocket,
  shareValve,
  sharedWith,
  startApp,
  startDeviceSession,
  startWatering,
  stopDeviceSession,
  stopWatering,
  switchDevice,
  tryAgain,
  updateRuntimes,
  water,
  wateringDeviceId,
};

export type Phone = typeof phone;
