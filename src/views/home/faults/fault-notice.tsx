import { Icon, Pressable, Text, View } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { Faults } from './fault-cards';
import { activeAlerts } from '@/data/alerts';
import { deviceIsa } from '@/models/device-models';
import { faultTitle } from './fault-title';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface FaultNoticeProps {
  readonly device: DeviceRecord;
  /** There is room for what to check. Controllers, which can have many faults, then show each of them. */
  readonly inDetail: boolean;
}

/** Something is wrong with the device. A press leads to what to do about it. */
export function FaultNotice({ device, inDetail }: FaultNoticeProps) {
  const t = useT();
  const alerts = useTracked(() => activeAlerts(device.id));
  const [first, ...others] = alerts;
  if (first === undefined) return null;
  if (inDetail && deviceIsa(device, 'device-feature/many-zones')) return <Faults device={device} />;
  return (
    <Pressable
      logId="faults"
      onPress={() => navigate('my-tavlo.alerts', { 'device-id': device.id })}
      style={['row', 'bg-warning-ground', 'r-16', 'p-16', 'overflow-hidden', { gap: 14 }]}
    >
      <Icon name="alert" style="color-warning" accessibilityLabel="" />
      <View style="flex-1">
        <Text style={['fs-17', 'semibold', 'text-warning']}>
          {others.length > 0 ? t('home.several-faults', alerts.length) : faultTitle(device, first)}
        </Text>
        <Text style="text-warning">{t('home.see-faults')}</Text>
      </View>
    </Pressable>
  );
}
