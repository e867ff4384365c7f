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

/** The model of the device that comes next: of several in one box each has its turn. */
export const modelToFind = (): DeviceModel | undefined =>
  productOf(read('onboarding.flow'))?.models[read('onboarding.devices-onboarded', []).length];

/** Whether some devices of the model have no Bluetooth, but a Wi-Fi of their own. */
export function mayLackBluetooth(): boolean {
  const model = modelToFind();
  return model !== undefined && deviceModels.some(one => isa(one, 'comm-model/wifi-json') && isa(one, model));
}

const isOfModel = (record: BleDeviceRecord, model: DeviceModel | undefined): boolean =>
  model !== undefined && isa(record['device-model'], model);

const knownRecordOf = ({ mac_address }: Pick<BleDeviceRecord, 'mac_address'>): DeviceRecord | undefined =>
  findOne('records.devices', { mac_address });

/** The record of a device that is in the account and at work: hardly anybody wants to set that up. */
export function ownRecordOf(record: Pick<BleDeviceRecord, 'mac_address'>): DeviceRecord | undefined {
  const known = knownRecordOf(record);
  return known === undefined || isUnfinished(known) ? undefined : known;
}

/**
 * Whether the device can be set up: it has no key, or one from this pass or from a set-up that broke off. One that
 * answers to none of its keys has to be reset first; one that waits for new software gets that first.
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

/** The devices among which people find the one to reset: only the one that keeps silent, if there is one. */
export function heardToReset(): readonly BleDeviceRecord[] {
  const silent = read('onboarding.reset.silent');
  return silent === undefined
    ? heardDevices(modelToFind())
    : Object.values(read('sockets.ble.devices', {})).filter(({ mac_address }) => mac_address === silent);
}

/** What the help about resetting goes by. */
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
