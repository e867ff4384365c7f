import { Gone, Refusal, type Saved, notSaved } from '@/data/form/saved';
import { type SearchOutcome, scanForDevice } from '@/lib/ble/core';
import { clearMmkv, read, readMmkv, writeMmkv } from '@/db/core';
import { create, search, update } from '@/lib/http';
import { hasKey, isNameless, isUnfinished } from '@/data/device/identity';
import { kinds, list } from '@/db/reader';
import type { DeviceRecord } from '@/schema/device';
import { InTurn } from '@/util/in-turn';
import type { OnboardingDevice } from '@/schema/onboarding';
import { Trouble } from '@/data/networking/attempt';
import { bleTroubles } from '@/data/device/link-troubles';
import { deleteInCloud } from '@/data/form/delete-in-cloud';
import { deviceIsa } from '@/models/device-models';
import { expectRemoval } from '@/data/active-device';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { isPlainObject } from '@/util/equal';
import { isSilentSince } from '@/data/device/connectivity';
import { t } from '@/locales/core';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

type Found = { readonly device: DeviceRecord | undefined } | { readonly refusal: unknown };

/** The device with that address, if the person may use it. */
export const findByAddress = (mac_address: string) =>
  search(
    'device',
    { mac_address },
    {
      logTag: 'device-by-mac',
      reads: list(kinds.devices),
      success: (answer): Found => ({ device: answer[0] }),
      error: (refusal: unknown): Found => ({ refusal }),
    },
  );

const listenSeconds = 10;
/** Phones listen for one device after the other. */
const searches = new InTurn();
const listenTo = (mac_address: string, signal: AbortSignal): Promise<SearchOutcome> =>
  searches.run(() => scanForDevice({ mac_address }, { seconds: listenSeconds, signal }));

/**
 * Somebody may have set the device up since the phone has heard it last: taken from their account nobody could use it any
 * more. One that the phone is linked to, or in whose own Wi-Fi it is, has answered.
 */
async function hearThatItIsNew(device: OnboardingDevice, signal: AbortSignal): Promise<void> {
  const { mac_address = '' } = device;
  if (deviceIsa(device, 'comm-model/wifi-json') || isDeviceReady({ mac_address })) return;
  const heard = await listenTo(mac_address, signal);
  if (heard.outcome === 'found' && heard.device.provisioned !== true) return;
  throw new Trouble({
    text: t(
      heard.outcome === 'found'
        ? 'onboarding.device.taken-meanwhile'
        : heard.outcome === 'refused'
          ? bleTroubles[heard.reason].text
          : 'onboarding.device.device-is-powered-on',
    ),
  });
}

/**
 * When this phone has asked the cloud for each device that was somebody else's. Until the old record is gone it looks
 * like one's own, also if people leave the set-up or the app ends.
 */
const askedFor = 'taken-over';

/** The clock of the cloud may differ by so much. */
const aboutMs = 60_000;

/**
 * The record is still the last owner's: the cloud made it before that question, and the device has told it nothing since.
 * Otherwise people have set the device up meanwhile, on whichever phone.
 */
function isLeftOver(record: DeviceRecord): boolean {
  const { mac_address = '', created_at } = record;
  const at = Number(readMmkv(askedFor, mac_address, 'number') ?? 0);
  return created_at !== undefined && toMillis(created_at) + aboutMs < at && isSilentSince(record, at);
}

/** Asks the cloud to give the device to the person, who holds it in their hands. Whether they may, the cloud decides. */
async function takeOver(mac_address: string): Promise<void> {
  const answer = await create(
    'device_transfer',
    { mac_address, user_id: read('common.session.user_id') },
    { logTag: 'take-over-device', success: (): Saved<never> => ({}), error: notSaved },
  );
  const { failure } = answer ?? notSaved(undefined);
  // Without an answer the next question tells whose it is.
  if (failure instanceof Refusal || failure instanceof Gone) {
    void clearMmkv(askedFor, mac_address);
    throw new Error('The cloud does not give the device away', { cause: failure });
  }
}

interface Known {
  readonly record: DeviceRecord;
  /** Nothing in it is the person's: it was somebody else's, or a set-up broke off before it had a key. */
  readonly 'anew?': boolean;
}

const isBare = (device: DeviceRecord) => isNameless(device) && isUnfinished(device) && !hasKey(device);

/**
 * The record among the person's own, or nothing where the cloud shows none. One of somebody else's it shows only to those
 * with whom that is shared.
 */
async function findRecord(mac_address: string): Promise<Known | 'shared' | 'theirs' | undefined> {
  const found = await findByAddress(mac_address);
  if (found === undefined) throw new Error('Nobody is signed in');
  if ('refusal' in found) {
    if (isPlainObject(found.refusal) && found.refusal.message === 'not authorized') return 'theirs';
    throw new Error('Could not look for the device', { cause: found.refusal });
  }
  const { device: record } = found;
  if (record === undefined) return undefined;
  if (record.user_id !== read('common.session.user_id')) return 'shared';
  return { record, 'anew?': isLeftOver(record) || isBare(record) };
}

/**
 * The record of a device that the cloud didn't create because it knows it already, and that belongs to the person from
 * now on. Not every cloud shows whose it is.
 */
export async function attemptTakeover(
  device: OnboardingDevice,
  reason: unknown,
  signal: AbortSignal,
): Promise<Known | undefined> {
  const { mac_address } = device;
  if (mac_address === undefined) return undefined;
  const known = await findRecord(mac_address);
  if (typeof known !== 'string' && (known !== undefined || !(reason instanceof Refusal))) return known;
  await hearThatItIsNew(device, signal);
  signal.throwIfAborted();
  // In a household somebody else may own the garden in which both water: it stays as it is.
  const isShared = known === 'shared';
  if (!isShared) writeMmkv(askedFor, mac_address, trueNow());
  await takeOver(mac_address);
  const own = await findRecord(mac_address);
  // Also for who has given up meanwhile: nobody wants a stranger's garden.
  return typeof own === 'string' || own === undefined ? undefined : { ...own, 'anew?': !isShared };
}

/**
 * Takes its last owner's garden away with the record. That it has neither name nor place nor key comes first: if the app
 * ends in between, every phone begins anew.
 */
export async function removeOld({ id, address = {} }: DeviceRecord): Promise<void> {
  const nowhere = Object.fromEntries(Object.keys(address).map(part => [part, '']));
  const nothing = { ble_network_key: null, mesh_id: null, network_topology_id: null, location: null };
  const emptied = { id, name: '', location_name: '', address: nowhere, ...nothing, force_attributes: true };
  // It may be the one that they work with.
  expectRemoval(id);
  await update('device', emptied, { logTag: 'empty-device' });
  await deleteInCloud('device', id);
}
