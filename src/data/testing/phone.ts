import * as db from '@/db/core';
import { changeZone, editZones, removeZones, saveZoneList, updateRuntimes } from '@/data/zones';
import { closeProgram, forgetEdits, openProgram, saveOpenProgram } from '@/data/program/form';
import {
  isUsingBle,
  setBleSocket,
  setWebsocket,
  startDeviceSession,
  stopDeviceSession,
} from '@/data/active-device';
import { openZone, zoneForm } from '@/data/landscape';
import { revokeAccess, shareValve, sharedWith } from '@/data/sharing/people';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { decideOnFailedSave } from '@/data/form';
import { deviceDetailForm } from '@/data/device-form';
import { fetch } from '@/data/fetch';
import { generateAccessCode } from '@/data/sharing/codes';
import { sendConfirmed } from '@/data/socket/confirmed';
import { setIn } from '@/db/tree';
import { startApp } from './app';
import { waterStations } from '@/data/socket/build-commands';

/* What a person does with the app, as the screens would do it. Whoever imports this file anew gets another phone. */

const deviceForm = 'forms.device-detail.data';
const programForm = 'forms.sprinkler-timer-program.data';

const program = (id: string) => db.read(['records', 'sprinkler_timer_programs', id]);

/** Tries again, or not now, whenever the app asks. */
const answerQuestions = (triesAgain: () => boolean) =>
  db.watch('common.modal-stack', () => {
    if (db.read('common.modal-stack', []).includes('save-failed'))
      setTimeout(() => decideOnFailedSave(triesAgain()));
  });

async function editProgram(id: string, change: Partial<SprinklerTimerProgram>): Promise<void> {
  const { device_id = '', program: slot } = program(id) ?? {};
  openProgram({ id, device_id, 'program-letter': slot ?? undefined }, 'editor');
  db.write(programForm, { ...db.read(programForm), ...change });
  if ((await saveOpenProgram()) !== undefined) forgetEdits();
  closeProgram('editor');
}

async function editZone(device_id: string, station: number, change: object): Promise<void> {
  openZone(device_id, station, new AbortController().signal);
  if (changeZone({ device_id, station }, change)) await zoneForm.save();
}

async function editDevice(id: string, change: Partial<DeviceRecord>): Promise<void> {
  deviceDetailForm.open(db.readDevice(id));
  db.write(deviceForm, { ...(db.read(deviceForm) ?? { id }), ...change });
  await deviceDetailForm.save();
}

/** As a field of the device's page does it. */
async function editSetting(id: string, keys: readonly string[], value: unknown): Promise<void> {
  deviceDetailForm.open(db.readDevice(id));
  db.write(deviceForm, setIn(db.read(deviceForm), keys, value) as DeviceRecord);
  await deviceDetailForm.save();
}

async function removeZone(deviceId: string, station: number): Promise<void> {
  editZones(deviceId);
  removeZones([{ station }]);
  await saveZoneList();
}

const water = (deviceId: string, station: number) =>
  sendConfirmed(deviceId, waterStations([{ station, run_time: 3 }]));

export const phone = {
  answerQuestions,
  db,
  editDevice,
  editProgram,
  editSetting,
  editZone,
  fetch,
  generateAccessCode,
  isUsingBle,
  program,
  removeZone,
  revokeAccess,
  setBleSocket,
  setWebsocket,
  shareValve,
  sharedWith,
  startApp,
  startDeviceSession,
  stopDeviceSession,
  updateRuntimes,
  water,
};

export type Phone = typeof phone;
