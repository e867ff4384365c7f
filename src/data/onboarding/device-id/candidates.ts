import type { Flow, OnboardingDevice } from '@/schema/onboarding';
import { deviceModels, isa } from '@/models/device-hierarchy';
import { findOne, read } from '@/db/core';
import type { BleDeviceRecord } from '@/schema/ble';
import type { DeviceModel } from '@/models/device-hierarchy';
import type { DeviceRecord } from '@/schema/device';
import { compactMap } from '@/util/collection';
import { deviceModelToType } from '@/models/device-models';
import { getDeviceAttr } from '@/models/device-types';
import { isUnfinished } from '@/data/device/identity';
import { productOf } from '@/models/onboarding';

/** The devices of the flow, of which no more than the model is known. */
export const buildDevicesToOnboard = (flow: Flow | undefined): readonly OnboardingDevice[] =>
  (productOf(flow)?.models ?? []).map(device_model => ({ device_model }));

/** The model that it is the turn of. */
export const modelToFind = (): DeviceModel | undefined =>
  productOf(read('onboarding.flow'))?.models[read('onboarding.devices-onboarded', []).length];

/** Some of that kind have no Bluetooth, but a Wi-Fi of their own. */
export function mayLackBluetooth(): boolean {
  const model = modelToFind();
  return model !== undefined && deviceModels.some(one => isa(one, 'comm-model/wifi-json') && isa(one, model));
}

const isOfModel = (record: BleDeviceRecord, model: DeviceModel | undefined): boolean =>
  model !== undefined && isa(record['device-model'], model);

const knownRecordOf = ({ mac_address }: Pick<BleDeviceRecord, 'mac_address'>): DeviceRecord | undefined =>
  findOne('records.devices', { mac_address });

/** What is in the account already, and at work: hardly anybody wants to set that up. */
export function ownRecordOf(record: Pick<BleDeviceRecord, 'mac_address'>): DeviceRecord | undefined {
  const known = knownRecordOf(record);
  return known === undefined || isUnfinished(known) ? undefined : known;
}

/**
 * It belongs to no network, or to the one that it has got in this very pass or in one that broke off, unless it answers
 * to none of its keys; or it waits for new software, after which it can be set up.
 */
export function isFree(record: BleDeviceRecord): boolean {
  if (record.provisioned !== true || record['bootloader-mode'] === true) return true;
  if (record.mac_address === read('onboarding.reset.silent')) return false;
  if (record.mac_address === read('onboarding.current-device')?.mac_address) return true;
  const known = knownRecordOf(record);
  return known !== undefined && isUnfinished(known);
}

export const isCandidate = (record: BleDeviceRecord, model: DeviceModel | undefined): boolean =>
  isOfModel(record, model) && isFree(record);

/** The devices of the model that the phone has heard since it last began to look, by their addresses. */
export const heardDevices = (model: DeviceModel | undefined): readonly BleDeviceRecord[] =>
  Object.values(read('sockets.ble.devices', {}))
    .filter(record => isOfModel(record, model))
    .toSorted((one, other) => one.mac_address.localeCompare(other.mac_address));

/** Those of which one may have to be reset: the one that keeps silent, or all that people may mean. */
export function heardToReset(): readonly BleDeviceRecord[] {
  const silent = read('onboarding.reset.silent');
  return silent === undefined
    ? heardDevices(modelToFind())
    : Object.values(read('sockets.ble.devices', {})).filter(({ mac_address }) => mac_address === silent);
}

/** By what the help tells apart how it is reset. */
export const hardwareOf = (record: BleDeviceRecord) => ({
  hardware_version: getDeviceAttr(record['device-model'], 'hardware-version'),
});

/** What the phone has learned of the device by hearing it. */
export const updateWithBleDeviceInfo = (
  device: OnboardingDevice,
  record: BleDeviceRecord | undefined,
): OnboardingDevice => ({
  ...device,
  ...compactMap({
    mac_address: record?.mac_address,
    device_model: record?.['device-model'],
    type: deviceModelToType(record?.['device-model']),
  }),
});
