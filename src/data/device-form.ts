import type { Address, DeviceRecord } from '@/schema/device';
import { atAddress, defaultDeviceName } from '@/data/device/identity';
import { read, write, writeDeviceImageToDbAndMmkv } from '@/db/core';
import type { Saved } from '@/data/form/saved';
import { askForNewestDevice } from '@/data/newest-device';
import { editedFields } from '@/db/reader/lay-over';
import { error } from '@/util/log';
import { identify } from '@/models/device-models';
import { logError } from '@/lib/analytics';
import { recordForm } from '@/data/form';
import { saveDevice } from '@/data/device/save';
import { tellChanges } from '@/data/attached/tell';
import { trimName } from '@/util/strings';

/** The run mode is sent only if people have chosen one here: somebody else may have switched the device off since. */
function chosenMode({ id, status }: DeviceRecord) {
  const run_mode = status?.run_mode;
  return run_mode === read(['records', 'devices', id, 'status', 'run_mode']) ? undefined : { run_mode };
}

/** A device whose name was emptied gets that of its model, since lists show devices by their names. */
const withName = (device: DeviceRecord): DeviceRecord =>
  device.name === ''
    ? { ...device, name: defaultDeviceName({ ...device, device_model: identify(device) }) }
    : device;

/** Saves the device, and tells a linked one what is new for it. */
export async function saveEditedDevice(device: DeviceRecord): Promise<Saved<DeviceRecord>> {
  const { id, image_data } = device;
  const before = read(['records', 'devices', id]);
  const saved = await saveDevice(withName(device), chosenMode(device));
  const { record, failure } = saved;
  if (failure !== undefined) {
    error('Failed to save device detail changes. Exception:', failure);
    logError({
      ns: 'tavlo-app.views.my-tavlo.devices.device-detail.common',
      function: 'save-device!',
      'error-type': 'update-error',
      error: failure.message,
      device: id,
      fields: editedFields(before ?? { id }, device).join(', '),
    });
  }
  if (record !== undefined) {
    writeDeviceImageToDbAndMmkv(record.id, { image_data, image_url: record.image_url });
    const untold = await tellChanges(before, record);
    if (untold !== undefined) return { record, failure: untold };
  }
  return saved;
}

/** The form of the screens behind a device's settings. */
export const deviceDetailForm = recordForm('forms.device-detail', {
  newest: ({ id }) => read(['records', 'devices', id]),
  save: saveEditedDevice,
  tidy: trimName,
  sendsByItself: { isFit: () => true, askForNewest: ({ id }, signal) => askForNewestDevice(id, signal) },
});

/** Notes the address that people have entered for the device. */
export function changeAddress(id: string, address: Address): void {
  const { data } = read('forms.device-detail') ?? {};
  if (data === undefined) return;
  write('forms.device-detail.data', {
    ...data,
    ...atAddress(read(['records', 'devices', id]) ?? data, address),
  });
}
