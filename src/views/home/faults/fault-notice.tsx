import { Icon, Pressable, Text, View } from '@/components/core';
import type { Alert, DeviceRecord } from '@/schema/device';
import { Faults } from './fault-cards';
import { alertToTitleKey } from '@/data/alerts';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/navigators/core';
import { numListToStringRange } from '@/util/strings';
import { type t, useT } from '@/locales/core';

function titleOf(alerts: readonly Alert[], text: typeof t): string {
  const [first, ...others] = alerts;
  if (first === undefined || others.length > 0) return text('home.several-faults', alerts.length);
  const { alert, stations = [] } = first;
  if (alert !== 'station_fault' || stations.length === 0) return text(alertToTitleKey(alert));
  const zones = numListToStringRange(stations);
  return text(stations.length === 1 ? 'home.zone-fault' : 'home.zone-faults', zones);
}

interface FaultNoticeProps {
  readonly device: DeviceRecord;
  /** There is room for what to check. Controllers, which can have many faults, then show each of them. */
  readonly inDetail: boolean;
}

/** Something is wrong with the device. A press leads to what to do about it. */
export function FaultNotice({ device, inDetail }: FaultNoticeProps) {
  const t = useT();
  const alerts = device.status?.alerts ?? [];
  if (alerts.length === 0) return null;
  if (inDetail && deviceIsa(device, 'device-model/jnv')) return <Faults device={device} />;
  return (
    <Pressable
      logId="faults"
      onPress={() => navigate('my-tavlo.alerts', { 'device-id': device.id })}
      style={['row', 'bg-warning-ground', 'r-16', 'p-16', 'overflow-hidden', { gap: 14 }]}
    >
      <Icon name="alert" style="color-warning" accessibilityLabel="" />
      <View style="flex-1">
        <Text style={['fs-17', 'semibold', 'text-warning']}>{titleOf(alerts, t)}</Text>
        <Text style="text-warning">{t('home.see-faults')}</Text>
      </View>
    </Pressable>
  );
}
