import type { DeviceRecord } from '@/schema/device';
import { Row } from '@/components/core';
import { connectBleAndNavTo } from '@/data/ble-connect';
import { navigate } from '@/navigators/core';
import { toLocaleString } from '@/util/time';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

interface RowProps {
  readonly device: DeviceRecord;
}

function SystemOnOff({ device }: RowProps) {
  const { off, auto } = useRead('forms.device-detail.data.scheduled_modes') ?? {};
  const days = [off?.at, auto?.at].filter(at => at !== undefined && at !== '');
  return (
    <Row
      logId="system-on-off"
      title={useT()('device-details.system-off-on-date')}
      value={days.map(at => toLocaleString(at, { month: 'short', day: 'numeric' })).join(' – ')}
      onPress={() => navigate('my-tavlo.device-detail.system-on-off-date', { 'device-id': device.id })}
    />
  );
}

const Accessories = ({ device }: RowProps) => (
  <Row
    logId="accessory-setup"
    title={useT()('device-details.smart-accessory-configuration.title')}
    onPress={() => void connectBleAndNavTo(device, 'my-tavlo.device-detail.smart-accessory-configuration')}
  />
);

/** What depends on the time of the year, and what hangs on the device. */
export const seasonRows = { 'system-on-off': SystemOnOff, 'accessory-setup': Accessories };
