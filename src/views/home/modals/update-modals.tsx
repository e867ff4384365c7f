import { AskToUpdateModal } from '@/components/firmware/ask-to-update-modal';
import { LowBatteryModal } from '@/components/firmware/low-battery-modal';
import { askToUpdateModal } from '@/data/firmware/offer';
import { beginUpdate } from '@/data/firmware/begin';
import { navigate } from '@/lib/navigation';
import { showModal } from '@/db/core';

/** People have agreed, and see how it goes. */
function update(deviceId: string): void {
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
