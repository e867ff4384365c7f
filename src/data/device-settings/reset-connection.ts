import { closeModal } from '@/db/core';
import { commandModal } from '@/data/command/dialog';
import { reachDevice } from '@/data/command/run';
import { resetDeviceConnection } from '@/data/socket/writer';
import { t } from '@/locales/core';

/** Has the device connect anew. One that the cloud has lost hears of it by Bluetooth, or people read that it can't. */
export async function resetConnection(deviceId: string): Promise<void> {
  const told = {
    title: t('device-details.reset-device-connection'),
    body: t('device-details.resetting-connection'),
  };
  if (!(await reachDevice(deviceId, told))) return;
  closeModal(commandModal);
  await resetDeviceConnection(deviceId);
}
