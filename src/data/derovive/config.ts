import type { DeroviveDeviceConfig, DeroviveLinkedDevice } from '@/schema/derovive';
import { type Saved, notSaved } from '@/data/form/saved';
import { type ValveEvent, newLink } from './events';
import { fetch, isFetched } from '@/data/fetch';
import { findOne, read, write, writeDeroviveConfigToDbAndMmkv } from '@/db/core';
import { getDeroviveConfig, getDeroviveDevice, getDeroviveDevices } from './valves';
import { pathSegment, requestAt } from '@/lib/http';
import type { DeviceRecord } from '@/schema/device';
import { isEqual } from '@/util/equal';
import { kinds } from '@/db/reader';
import { layOver } from '@/db/reader/lay-over';
import { recordForm } from '@/data/form';

const path = 'forms.my-tavlo.derovive-config';

const currentRules = (valveId: string) => getDeroviveConfig(valveId, ownerOf(valveId));

const isOf = (valveId: string | undefined) => (entry: DeroviveDeviceConfig) =>
  entry.derovive_device_id === valveId;

/** The rules belong to whoever the valve's place belongs to. */
const ownerOf = (valveId: string | undefined) =>
  getDeroviveDevice(valveId ?? '')?.user_id ?? read('common.session.user_id', '');

/** After a start they are unknown until the cloud has answered. */
const areRulesKnown = (valveId: string) =>
  findOne('records.derovive_configs', { user_id: ownerOf(valveId) }) !== undefined ||
  isFetched('derovive_configs', ownerOf(valveId));

const rulesUnknown = () => new Error('The rules are not known');

/**
 * Puts the valve's rules among those of the others as the cloud has them now: all are saved at once, and what is not
 * known would be lost.
 */
async function saveRules(
  valveId: string,
  change: (newest: DeroviveDeviceConfig) => DeroviveDeviceConfig,
): Promise<Saved<DeroviveDeviceConfig>> {
  const owner = ownerOf(valveId);
  if ((await fetch('derovive_configs', owner)) === undefined) return notSaved(rulesUnknown());
  const rules = change(currentRules(valveId));
  const config = findOne('records.derovive_configs', { user_id: owner });
  const known = config?.derovive_device_config ?? [];
  const others = known.some(isOf(valveId))
    ? known.map(entry => (isOf(valveId)(entry) ? rules : entry))
    : [...known, rules];
  const saved = await requestAt(`derovive/${pathSegment(owner)}/config`, {
    method: 'PUT',
    body: { config: { ...config, derovive_device_config: others } },
    logTag: 'success-updating-derovive-config',
    reads: kinds.derovive_configs,
    success: (answer): Saved<DeroviveDeviceConfig> => {
      writeDeroviveConfigToDbAndMmkv(answer);
      return { record: answer.derovive_device_config?.find(isOf(valveId)) ?? rules };
    },
    error: notSaved,
  });
  return saved ?? notSaved(undefined);
}

/** Saves what people chose, also when the cloud turns out to have other devices than they were shown. */
async function saveChoice(rules: DeroviveDeviceConfig): Promise<Saved<DeroviveDeviceConfig>> {
  const { derovive_device_id: valveId = '' } = rules;
  const shown = currentRules(valveId);
  const saved = await saveRules(valveId, newest => layOver(newest, shown, rules));
  // The next try begins with what the cloud has told in this one.
  if (saved.failure !== undefined && read(path)?.data?.derovive_device_id === valveId) openRules(valveId);
  return saved;
}

const devicesIn = ({ devices = [] }: DeroviveDeviceConfig) => devices.map(one => one.device_id).toSorted();

/**
 * What people choose for one valve: the devices that it goes by, and the events. Which devices these are counts once
 * people have pressed the button below them, all else by itself.
 */
export const rulesForm = recordForm(path, {
  identity: ({ derovive_device_id }) => derovive_device_id,
  newest: rules => {
    const { derovive_device_id: valveId = '' } = rules;
    return areRulesKnown(valveId) ? currentRules(valveId) : rules;
  },
  save: saveChoice,
  sendsByItself: {
    isFit: rules => isEqual(devicesIn(rules), devicesIn(currentRules(rules.derovive_device_id ?? ''))),
    askForNewest: async ({ derovive_device_id }, signal) => {
      // Unknown rules look as if somebody had removed them.
      if ((await fetch('derovive_configs', ownerOf(derovive_device_id), { signal })) === undefined)
        throw rulesUnknown();
    },
  },
});

/** Sends what was changed. True once the cloud has it, also when nothing was changed. */
export const saveConfiguration = async (): Promise<boolean> => (await rulesForm.save()) !== undefined;

/** People go back without saving which devices they chose. What they wanted saved before waits for the cloud. */
export function forgetChoice(): void {
  const asked = read(`${path}.asked`);
  if (asked === undefined) rulesForm.discard();
  else write(`${path}.data`, asked);
}

/** Brings the valves and their rules up to date. */
export async function refreshDerovive(signal: AbortSignal): Promise<void> {
  const userId = read('common.session.user_id');
  await Promise.all([
    fetch('derovive_locations', userId, { signal }),
    fetch('derovive_configs', userId, { signal }),
  ]);
}

/** Fills the form with the valve's rules as they are known here. Unknown ones overrule nothing that waits. */
export function openRules(valveId: string): void {
  const rules = currentRules(valveId);
  const waiting = areRulesKnown(valveId) ? undefined : rulesForm.records.find(rules);
  rulesForm.open(waiting?.original ?? rules);
}

/** Fills the form with the valve's rules, and brings them up to date but for what the person has changed there. */
export async function openDeroviveConfig(valveId: string, signal: AbortSignal): Promise<void> {
  openRules(valveId);
  await refreshDerovive(signal);
  if (!signal.aborted) openRules(valveId);
}

/** From now on no device shuts the valve, also none that was chosen but not saved. Rejects when the cloud still thinks so. */
export async function unlinkDeroviveDevice(valveId: string): Promise<void> {
  const { failure } = await saveRules(valveId, newest => ({ ...newest, devices: [] }));
  if (failure !== undefined) throw failure;
  rulesForm.open(currentRules(valveId));
  rulesForm.discard();
}

/** The service is linked no more: nobody needs what was chosen for its valves. */
export function forgetAllRules(): void {
  for (const { uid } of getDeroviveDevices()) {
    openRules(uid);
    rulesForm.discard();
  }
}

const linkedDevices = () => read(`${path}.data.devices`, []);
const writeDevices = (devices: readonly DeroviveLinkedDevice[]) => write(`${path}.data.devices`, devices);

export const isDeviceLinked = (deviceId: string): boolean =>
  linkedDevices().some(({ device_id }) => device_id === deviceId);

export function toggleDevice(device: DeviceRecord, isLinked: boolean): void {
  const others = linkedDevices().filter(({ device_id }) => device_id !== device.id);
  writeDevices(isLinked ? [...others, newLink(device)] : others);
}

export const switchEvent = (deviceId: string, event: ValveEvent, isOn: boolean): void =>
  writeDevices(
    linkedDevices().map(linked => (linked.device_id === deviceId ? { ...linked, [event]: isOn } : linked)),
  );

/** A chosen device that can't tell the valve anything now. */
export const disconnectedDevice = () =>
  linkedDevices()
    .map(({ device_id }) => read(['records', 'devices', device_id]))
    .find(device => device !== undefined && device.is_connected !== true);
