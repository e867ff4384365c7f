/*
 * Shows the state of a device's software in a row that leads to the update screen, and a second
 * row that leads to the downgrade. The value comes from two sources: the progress kept in the
 * store, which wins while an update is running, and otherwise the answer of a check for new
 * firmware.
 */
import { isInProgress, updatePath } from '@/data/device/update-state';
import type { DeviceRecord } from '@/schema/device';
import { Row } from '@/components/core';
import { checkForFirmwareUpdate } from '@/data/firmware/run';
import { navigate } from '@/lib/navigation';
import { useIsShown } from '@/components/hooks/shown';
import { useLoaded } from '@/components/hooks/loaded';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

interface RowProps {
  readonly device: DeviceRecord;
}

/** Tells whether there is new software, and how far it is while it is on its way. */
function UpdateFirmware({ device }: RowProps) {
  const t = useT();
  const update = useRead(updatePath(device.id));
  const isShown = useIsShown();
  // The check is skipped while the row isn't shown. The key names all that the answer depends on,
  // so another firmware version or a return to the screen asks anew instead of keeping an old
  // answer.
  const { result: state } = useLoaded(async signal => {
    if (!isShown) return undefined;
    return (await checkForFirmwareUpdate(device, signal)) === undefined ? 'up-to-date' : 'available';
  }, `${device.id} ${device.firmware_version} ${isShown}`);
  // Stays undefined until the check has answered, so the row claims neither state before that. A
  // running update without a percentage yet reads as 0.
  const known = state === undefined ? undefined : t(`updates.${state}`);
  return (
    <Row
      logId="update-firmware"
      title={t('updates')}
      value={isInProgress(update) ? t('percent-format', update?.percent ?? 0) : known}
      onPress={() => navigate('my-tavlo.device-detail.update-firmware', { device_id: device.id })}
    />
  );
}

const DowngradeFirmware = ({ device }: RowProps) => (
  <Row
    logId="downgrade-firmware"
    title={useT()('downgrade-firmware')}
    onPress={() => navigate('my-tavlo.device-detail.downgrade-firmware', { device_id: device.id })}
  />
);

/** The software that the device runs. */
export const firmwareRows = { 'update-firmware': UpdateFirmware, 'downgrade-firmware': DowngradeFirmware };
