import { clear, read, write, writeDeviceImageToDbAndMmkv } from '@/db/core';
import { recordForm, savingModal, showWhile } from '@/data/form';
import type { DeviceRecord } from '@/schema/device';
import type { Saved } from '@/data/saved';
import { error } from '@/util/log';
import { logError } from '@/lib/analytics';
import { saveDevice } from './save';
import { tellChanges } from '@/data/attached/tell';
import { trimName } from '@/util/strings';

/** Saves the device, and tells a linked one what is new for it. */
export async function saveEditedDevice(device: DeviceRecord): Promise<Saved<DeviceRecord>> {
  const { id, image_data, status } = device;
  const before = read(['records', 'devices', id]);
  const saved = await saveDevice(device, status && { run_mode: status.run_mode });
  const { record, failure } = saved;
  if (failure !== undefined) {
    error('Failed to save device detail changes. Exception:', failure);
    logError({
      ns: 'tavlo-app.views.my-tavlo.devices.device-detail.common',
      function: 'save-device!',
      'error-type': 'update-error',
      error: failure.message,
      device: id,
    });
  }
  if (record !== undefined) {
    writeDeviceImageToDbAndMmkv(record.id, { image_data, image_url: record.image_url });
    const untold = await tellChanges(before, record);
    if (untold !== undefined) return { record, failure: untold };
  }
  return saved;
}

const detailPath = 'forms.device-detail';

/** The form of the screens behind a device's settings. */
export const deviceDetailForm = recordForm(detailPath, {
  newest: ({ id }) => read(['records', 'devices', id]),
  save: saveEditedDevice,
  tidy: trimName,
  savesItself: () => true,
});

/** A photo that was taken of the device is saved with all the rest. */
export function takeOverPhoto(): void {
  const photo = read(`${detailPath}.state.image_data`);
  if (photo === undefined) return;
  write(`${detailPath}.data.image_data`, photo);
  clear(`${detailPath}.state.image_data`);
}

/**
 * Saves the settings of a device together with a photo that was taken of it; what follows runs once that worked.
 * Without a change nothing happens.
 */
export async function saveDeviceDetail(onSuccess?: () => void): Promise<void> {
  takeOverPhoto();
  if (!deviceDetailForm.isEdited()) return;
  if ((await showWhile(savingModal, deviceDetailForm.save())) !== undefined) onSuccess?.();
}
