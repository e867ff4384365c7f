import { type Step, nextStep } from '../runner';
import { askToUpdate, beginUpdate, fakeUpdateModal, lowBatteryModal } from '@/data/firmware/begin';
import { flowIsa, stepSignal } from '../pass';
import { forgetUpdate, isInProgress, updateOf } from '@/data/device/update-state';
import { isShowingModal, read, showModal } from '@/db/core';
import { checkForFirmwareUpdate } from '@/data/firmware/run';
import { deviceIsa } from '@/models/device-models';
import { error } from '@/util/log';
import { isFirmwareUpgradeBatteryWarning } from '@/data/device';
import { navigate } from '@/lib/navigation';
import { sleep } from '@/util/waiting';

export const updateInSetupModal = 'onboarding.ask-to-update-firmware-modal';

export const idInSetup = (): string => read('onboarding.current-device.id', '');

/** Applies to what can be updated from here, or through a network that it has just joined. */
export const firmwareUpdater: Step = {
  id: 'firmware-updater',
  applies: ({ device, flowIsa: isFlow }) =>
    device?.id !== undefined &&
    !deviceIsa(device, 'device-model/flood-sensor') &&
    (deviceIsa(device, 'device-feature/ble-updatable') ||
      isFlow('onboarding/cellular-flow') ||
      (device.network_interface === 'wifi' && !isFlow('onboarding/bt-only-flow'))),
  start: () => {
    // How an earlier update ended says nothing about this one.
    if (!isInProgress(updateOf(idInSetup()))) forgetUpdate(idInSetup());
    navigate('onboarding.firmware-updater');
  },
};

export const goOnAfterUpdate = (): Promise<void> => nextStep('firmware-updater');

const readingMs = 1_500;

/** Goes on by itself after an update that went well, if people still look at it. After a failure they decide. */
async function goOnOnceDone(update: Promise<boolean>, visit: AbortSignal): Promise<void> {
  const signal = AbortSignal.any([visit, stepSignal()]);
  const isUpToDate = await update;
  const needsReset = updateOf(idInSetup())?.['bootloader-recovery'] === true;
  if (!isUpToDate || needsReset || isShowingModal(fakeUpdateModal)) return;
  await sleep(readingMs, signal);
  if (!signal.aborted) await goOnAfterUpdate();
}

export const updateInSetup = (visit: AbortSignal): Promise<void> =>
  goOnOnceDone(beginUpdate(idInSetup()), visit);

/** Whether people are asked first: where they may do without the update, or where it takes long. */
const isOffered = () =>
  read('config.can-skip-onboarding-firmware-updates?') === true || flowIsa('onboarding/cellular-flow');

async function offerUpdate(visit: AbortSignal): Promise<void> {
  const device = read(['records', 'devices', idInSetup()]);
  const signal = AbortSignal.any([visit, stepSignal()]);
  try {
    const release = device && (await checkForFirmwareUpdate(device, signal));
    if (signal.aborted) return;
    if (device !== undefined && release !== undefined) {
      return showModal(isFirmwareUpgradeBatteryWarning(device) ? lowBatteryModal : updateInSetupModal);
    }
    if (read('config.can-fake-firmware-downgrades?') === true) return showModal(fakeUpdateModal);
  } catch (failure) {
    if (signal.aborted) return;
    error('Something went wrong checking for firmware or asking for update.', failure);
  }
  await goOnAfterUpdate();
}

/** People come to the page: the update begins, or goes on. */
export async function beginInSetup(visit: AbortSignal): Promise<void> {
  const update = updateOf(idInSetup());
  if (update?.state !== undefined && !isInProgress(update)) return;
  if (update === undefined && isOffered()) await offerUpdate(visit);
  else await goOnOnceDone(askToUpdate(idInSetup(), visit), visit);
}
