import { askForNewest, inTurn } from '@/data/device/save';
import { deleteDeviceFromDb, deleteMeshFromDbAndMmkv, read, readMmkv, writeMmkv } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { Gone } from '@/data/form/saved';
import type { Mesh } from '@/schema/records';
import { deleteInCloud } from '@/data/form/delete-in-cloud';
import { fetch } from '@/data/fetch';
import { hasLocation } from '@/data/device/identity';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { print } from '@/util/log';
import { within } from '@/util/waiting';
import { write } from '@/lib/ble/core';

/*
 * A set-up brings a device into the account long before people can use it. Who gives up on the way wants neither: the
 * phone resets the device while it is linked, then the cloud removes it, now or whenever it can be reached. A device
 * that somebody has gone on with, here or on another phone, stays.
 */

interface HalfMade {
  /** As this phone has saved it last. */
  readonly record: DeviceRecord;
  /** People want it gone, and the cloud hasn't agreed yet. */
  readonly 'given-up?'?: boolean;
}

const kept = ['half-made', 'devices'] as const;

/** The devices that set-ups have brought into the account while nobody can use them yet, also before the app ended. */
const all = () => (readMmkv(...kept, 'map') ?? {}) as Readonly<Record<string, HalfMade | undefined>>;

function note(id: string, state: HalfMade | undefined): void {
  const { [id]: before, ...others } = all();
  if (state !== undefined) writeMmkv(...kept, { ...others, [id]: state });
  else if (before !== undefined) writeMmkv(...kept, others);
}

/** Those that this pass works on: who gives up lets go of them. */
const ofPass = new Set<string>();
let resets: Promise<unknown> = Promise.resolve();
let removals: Promise<unknown> = Promise.resolve();

/** It can be used: whoever leaves now keeps it. */
export function keepDevice({ id = '' }: Partial<DeviceRecord> = {}): void {
  ofPass.delete(id);
  note(id, undefined);
}

const nameOf = ({ name, location_name }: DeviceRecord) => `${name ?? ''} ${location_name ?? ''}`;

/** Who has gone on with it, perhaps on another phone, has given it a name or a room. */
const isLeftAs = (record: DeviceRecord, newest: DeviceRecord) => nameOf(newest) === nameOf(record);

/** A set-up has brought it into the account, and nobody is done with it. */
export function isHalfMade({ id }: Pick<DeviceRecord, 'id'>): boolean {
  const record = all()[id]?.record;
  return record !== undefined && isLeftAs(record, read(['records', 'devices', id]) ?? record);
}

/**
 * Its set-up broke off before people could say what it is called or where it is, here or on another phone. It is gone on
 * with where devices are set up: the cloud has its key.
 */
export const isUnfinished = (device: DeviceRecord): boolean =>
  isHalfMade(device) ||
  (device.user_id === read('common.session.user_id') && nameOf(device).trim() === '' && !hasLocation(device));

/** Whether it may go: nobody has gone on with it. Nothing when the cloud doesn't tell. */
async function mayGo(record: DeviceRecord): Promise<boolean | undefined> {
  const { id } = record;
  const { record: newest, failure } = (await inTurn(id, () => askForNewest(id))) ?? {};
  if (failure instanceof Gone) return false;
  return newest && isLeftAs(record, newest);
}

/** With the key that it was given nobody could ever open it again. */
async function reset({ mac_address = '' }: DeviceRecord): Promise<void> {
  if (!isDeviceReady({ mac_address })) return;
  await within(write(mac_address, { event: 'reset_device' }), { timeoutMs: answerMs }).catch(print);
}

/**
 * The groups that it was given for itself: nobody else is in there. The cloud may have made one whose answer nobody
 * waited for.
 */
async function ownMeshesOf(id: string): Promise<readonly Mesh[]> {
  const meshes = (await fetch('meshes')) ?? read('records.meshes', {});
  return Object.values(meshes).filter(
    ({ devices = [] }) => devices.length > 0 && devices.every(({ device_id }) => device_id === id),
  );
}

async function removeFromCloud({ id, user_id = '' }: DeviceRecord): Promise<void> {
  for (const mesh of await ownMeshesOf(id)) {
    await deleteInCloud('mesh', mesh.id);
    await deleteMeshFromDbAndMmkv(user_id, mesh);
  }
  await deleteInCloud('device', id);
  deleteDeviceFromDb({ id });
  note(id, undefined);
}

const answerMs = 3_000;

/** What the cloud doesn't agree to now is tried again as soon as it can be reached anew. */
function takeBack(records: readonly DeviceRecord[]): void {
  // The next person at this phone has nothing to do with it.
  const own = records.filter(({ user_id }) => user_id === read('common.session.user_id'));
  const toRemove = own.map(async record => {
    const isLeft = await within(mayGo(record), { timeoutMs: answerMs }).catch(() => undefined);
    if (isLeft === false) note(record.id, undefined);
    else await reset(record);
    return isLeft === true ? [record] : [];
  });
  resets = Promise.all(toRemove);
  removals = Promise.all([
    removals,
    ...toRemove.map(async left =>
      Promise.all((await left).map(record => removeFromCloud(record).catch(print))),
    ),
  ]);
}

/** Takes back what was begun: people have given up, or it was another device. Resolves once that may be let go. */
export function removeHalfMade(): Promise<unknown> {
  const records = [...ofPass].flatMap(id => all()[id]?.record ?? []);
  ofPass.clear();
  for (const record of records) note(record.id, { record, 'given-up?': true });
  if (records.length > 0) takeBack(records);
  return resets;
}

/** Tries again to take back what people have given up on without a network. */
export const removeGivenUp = (): void =>
  takeBack(Object.values(all()).flatMap(one => (one?.['given-up?'] === true ? one.record : [])));

/** A set-up has brought the device into the account, or goes on with it; the signal says whether people have given up. */
export function noteHalfMade(record: DeviceRecord, { aborted }: AbortSignal): void {
  note(record.id, { record, 'given-up?': aborted });
  if (aborted) takeBack([record]);
  else ofPass.add(record.id);
}

/** Resolves once the phone has nothing more to say to a device that was given up. */
export const whenReset = (): Promise<unknown> => resets;

/** Resolves once nothing of an earlier attempt is left in the cloud. */
export const whenRemoved = (): Promise<unknown> => removals;
