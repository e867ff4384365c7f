import { isFree, ownRecordOf, updateWithBleDeviceInfo } from '../device-id/candidates';
import { read, write } from '@/db/core';
import type { BleDeviceRecord } from '@/schema/ble';
import type { DeviceRecord } from '@/schema/device';
import type { OnboardingDevice } from '@/schema/onboarding';
import { betweenSteps } from '../progress';
import { isa } from '@/models/device-hierarchy';
import { nextStep } from '../runner';
import { saveSetUpDevice } from '../save-device';
import { stopScan } from '@/lib/ble/core';
import { t } from '@/locales/core';

export const choicePath = 'onboarding.step-state.device-id';

const isHub = (record: BleDeviceRecord) =>
  isa(record['device-model'], 'device-feature/network-topology-bridge');
const isSensor = (record: BleDeviceRecord) => isa(record['device-model'], 'device-model/flood-sensor');

/** Whether the device is in the account and at work. One that was reset can be set up again. */
const isAtHome = (record: BleDeviceRecord): boolean => ownRecordOf(record) !== undefined && !isFree(record);

/** The hubs and sensors that the phone hears and that are not in the account already: new ones first. */
export function devicesNear(): readonly BleDeviceRecord[] {
  const heard = Object.values(read('sockets.ble.devices', {})).filter(record => !isAtHome(record));
  const inUse = heard.filter(record => !isFree(record));
  const free = heard.filter(isFree);
  return [free, inUse].flatMap(devices => [...devices.filter(isHub), ...devices.filter(isSensor)]);
}

/** The record of a device from a box's list that is at work in the account already. */
export function atHome(mac_address: string): DeviceRecord | undefined {
  const heard = read(['sockets', 'ble', 'devices', mac_address]);
  return heard !== undefined && isFree(heard) ? undefined : ownRecordOf({ mac_address });
}

/** Without a hub among these or at home, flood sensors can warn nobody. */
export const lacksHub = (chosen: readonly BleDeviceRecord[]): boolean =>
  chosen.some(isSensor) &&
  !chosen.some(isHub) &&
  !Object.values(read('records.network_topologies', {})).some(
    ({ bridge_devices = [] }) => bridge_devices.length > 0,
  );

const createDevice = async (device: OnboardingDevice): Promise<OnboardingDevice> => ({
  ...device,
  ...(await saveSetUpDevice(device)),
});

/** Saves all that people have chosen, and sets them up one after the other: hubs first, the sensors need one. */
export async function setupAll(chosen: readonly BleDeviceRecord[]): Promise<void> {
  await stopScan();
  const devices = chosen.map(record => updateWithBleDeviceInfo({}, record));
  return betweenSteps(
    {
      status: t('onboarding.flood-sensors.saving-details'),
      failure: t('onboarding.flood-sensors.error-saving-details'),
      work: () => Promise.all(devices.map(createDevice)),
    },
    ([first, ...others]) => {
      write([
        ['onboarding.current-device', first],
        ['onboarding.devices-to-onboard', others],
      ]);
      return nextStep('device-id');
    },
  );
}
