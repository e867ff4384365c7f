import type { Flow, OnboardingDevice } from '@/schema/onboarding';
import { findOne, read } from '@/db/core';
import type { BleDeviceRecord } from '@/schema/ble';
import type { DeviceModel } from '@/models/device-hierarchy';
import type { DeviceRecord } from '@/schema/device';
import { compactMap } from '@/util/collection';
import { deviceModelToType } from '@/models/device-models';
import { getDeviceAttr } from '@/models/device-types';
import { isa } from '@/models/device-hierarchy';
import { isaFlow } from '@/models/onboarding';

/** What each flow sets up, one after the other. A hub comes first: the others reach the cloud through it. */
const modelsOfFlows = [
  ['onboarding/dp41-tl1-flow', ['device-model/tl1', 'device-model/dp41']],
  ['onboarding/rk40-flow', ['device-model/rk40']],
  ['onboarding/rk41-flow', ['device-model/rk41']],
  ['onboarding/rk42-flow', ['device-model/rk42']],
  ['onboarding/dp41-flow', ['device-model/dp41']],
  ['onboarding/dp41g2-flow', ['device-model/dp41g2']],
  ['onboarding/dp5x-flow', ['device-model/dp5x']],
  ['onboarding/tl1-flow', ['device-model/tl1']],
  ['onboarding/jnv-flow', ['device-model/jnv']],
  ['onboarding/pdg-flow', ['device-model/pdg']],
] as const satisfies readonly (readonly [Flow, readonly DeviceModel[]])[];

const modelsOf = (flow: Flow | undefined): readonly DeviceModel[] =>
  modelsOfFlows.find(([wider]) => isaFlow(flow, wider))?.[1] ?? [];

/** The devices of the flow, of which no more than the model is known. */
export const buildDevicesToOnboard = (flow: Flow | undefined): readonly OnboardingDevice[] =>
  modelsOf(flow).map(device_model => ({ device_model }));

/** The model that it is the turn of. */
export const modelToFind = (): DeviceModel | undefined =>
  modelsOf(read('onboarding.flow'))[read('onboarding.devices-onboarded', []).length];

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
