import type { Flow, OnboardingDevice } from '@/schema/onboarding';
import { clear, read, write } from '@/db/core';
import type { BleDeviceRecord } from '@/schema/ble';
import { betweenSteps } from '../progress';
import { flowIsa } from '../pass';
import { isa } from '@/models/device-hierarchy';
import { navigate } from '@/lib/navigation';
import { nextStep } from '../runner';
import { removeHalfMade } from '@/data/onboarding/half-made';
import { saveCurrentDevice } from '../save-device';
import { stopScan } from '@/lib/ble/core';
import { t } from '@/locales/core';
import { updateWithBleDeviceInfo } from './candidates';

/** Whoever sets a timer up wants it to water, also if it was off before. */
export const switchedOn = ({ device_model, status }: OnboardingDevice): Partial<OnboardingDevice> =>
  isa(device_model, 'device-model/sprinkler-timer') ? { status: { ...status, run_mode: 'auto' } } : {};

/** Saves the device that people have chosen, and goes on with it. */
const saveAndNextStep = (): Promise<void> =>
  betweenSteps(
    {
      status: t('onboarding.saving-device'),
      failure: t('device.save.error'),
      work: () => saveCurrentDevice(switchedOn(read('onboarding.current-device', {}))),
    },
    () => nextStep('device-id'),
  );

/** The device as far as it is known. When people choose another one, nothing of the first is kept. */
function deviceFor(record: BleDeviceRecord): OnboardingDevice {
  const device = read('onboarding.current-device', {});
  const isOther = device.mac_address !== undefined && device.mac_address !== record.mac_address;
  if (isOther) {
    void removeHalfMade();
    clear('onboarding.step-state.network-connect');
  }
  return updateWithBleDeviceInfo(isOther ? {} : device, record);
}

/** People say that this is the device which they set up, and perhaps how it is to be connected. */
export async function chooseDevice(record: BleDeviceRecord, flow?: Flow): Promise<void> {
  await stopScan();
  clear('onboarding.reset');
  if (read('onboarding') === undefined) return;
  write('onboarding.current-device', deviceFor(record));
  if (flow !== undefined) write('onboarding.flow', flow);
  await saveAndNextStep();
}

/** A controller can go online in several ways. Who comes back may have found that one of them doesn't work. */
const canChooseWay = () => flowIsa('onboarding/jnv-flow');

/** Shows the device that was found, for people to compare it with the one in their hands. */
export function showFound({ mac_address }: BleDeviceRecord): void {
  const route = canChooseWay() ? 'onboarding.device-id.jnv-found' : 'onboarding.device-id.device-found';
  navigate(route, { mac_address });
}

/** People have picked their device out of several. */
export const pickDevice = (record: BleDeviceRecord): void | Promise<void> =>
  canChooseWay() ? showFound(record) : chooseDevice(record);
