/*
 * Gives the device settings their row for sharing, which opens the sharing screen; that route
 * takes the device as `id`, not as `device-id`.
 */
import type { DeviceRecord } from '@/schema/device';
import { Row } from '@/components/core';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

const DeviceSharing = ({ device }: { readonly device: DeviceRecord }) => (
  <Row
    logId="device-sharing"
    title={useT()('device-sharing')}
    onPress={() => navigate('my-tavlo.device-detail.device-sharing', { id: device.id })}
  />
);

/** Who else may use the device. */
export const peopleRows = { 'device-sharing': DeviceSharing };
