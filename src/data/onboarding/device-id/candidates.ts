import type { Flow, OnboardingDevice } from '@/schema/onboarding';
import { findOne, read } from '@/db/core';
import type { BleDeviceRecord } from '@/schema/ble';
import type { DeviceModel } from '@/models/device-hierarchy';
import type { DeviceRecord } from '@/schema/device';
import { compactMap } from '@/util/collection';
import { deviceModelToType } from '@/models/device-models';
import { getDeviceAttr } from '@/models/device-types';
import { isa } from '@/models/device-hierarchy';
import { productOf } from '@/models/onboarding';

/** The devices of the flow, of which no more than the model is known. */
export const buildDevicesToOnboard = (flow: Flow | undefined): readonly OnboardingDevice[] =>
  (productOf(flow)?.models ?? []).map(device_model => ({ device_model }));

/** The model that it is the turn of. */
export const modelToFind = (): DeviceModel | undefined =>
  productOf(read('onboarding.flow'))?.models[read('onboarding.devices-onboarded', []).length];

const isOfModel = (record: BleDeviceRecord, model: DeviceModel | undefined): boolean =>
  model !== undefined && isa(record['device-model'], model);

/**
 * It belongs to no network, or to the one that it has got in this very pass; or it waits for new software, after which
 * it can be set up.
 */
export const isFree = (record: BleDeviceRecord): boolean =>
  record.provisioned !== true ||
  record['bootloader-mode'] === true ||
  record.mac_address === read('onboarding.current-device')?.mac_address;

/** What is in the account already, and at work: hardly anybody wants to set that up. */
export const ownRecordOf = ({ mac_address }: BleDeviceRecord): DeviceRecord | undefined =>
  findOne('records.devices', { mac_address });

export const isCandidate = (record: BleDeviceRecord, model: DeviceModel | undefined): boolean =>
  isOfModel(record, model) && isFree(record);

/** The devices of the model that the phone has heard since it last began to look, by their addresses. */
export const heardDevices = (model: DeviceModel | undefined): readonly BleDeviceRecord[] =>
  Object.values(read('sockets.ble.devices', {}))
    .filter(record => isOfModel(record, model))
    .toSorted((one, other) => one.mac_address.localeCompare(other.mac_address));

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
