import { readDevice, showModal } from '@/db/core';
import { AskToUpdateModal } from '@/components/firmware/ask-to-update-modal';
import { LowBatteryModal } from '@/components/firmware/low-battery-modal';
import { askToUpdateModal } from '@/data/firmware/offer';
import { beginUpdate } from '@/data/firmware/begin';
import { isBootloaderMode } from '@/lib/ble/core';
import { navigate } from '@/navigators/core';
import { noteUpdate } from '@/data/firmware/state';

/** People have agreed, and see how it goes. */
function update(deviceId: string): void {
  if (isBootloaderMode(readDevice(deviceId))) noteUpdate(deviceId, { 'bootloader-recovery': true });
  void beginUpdate(deviceId);
  navigate('my-tavlo.device-detail.update-firmware', { device_id: deviceId });
}

/** New software for the device that people use. */
export const UpdateModals = ({ deviceId }: { readonly deviceId: string }) => (
  <>
    <LowBatteryModal onContinue={() => showModal(askToUpdateModal)} />
    <AskToUpdateModal id={askToUpdateModal} deviceId={deviceId} onUpdate={() => update(deviceId)} />
  </>
);
