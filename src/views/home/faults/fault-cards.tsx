/*
 * Turns the active alerts of a device into a column of warning cards. `Faults` reads the alerts
 * through a tracked read and makes a card for each, keyed by alert, time and index, so that two
 * alerts of the same kind stay apart. A card takes its title from `faultTitle` and its explanation
 * from the alert's description key. Its two buttons lead to the dialog on clearing faults and to
 * the alerts screen of this device.
 */
import type { Alert, DeviceRecord } from '@/schema/device';
import { Icon, Text, TextButton, View } from '@/components/core';
import { activeAlerts, alertToDescriptionKey } from '@/data/alerts';
import { faultTitle } from './fault-title';
import { formatWhen } from '@/util/time';
import { navigate } from '@/lib/navigation';
import { numListToStringRange } from '@/util/strings';
import { showFaultDismissModal } from './fault-dismiss-modal';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface FaultsProps {
  readonly device: DeviceRecord;
}

interface FaultCardProps extends FaultsProps {
  readonly fault: Alert;
}

function FaultCard({ device, fault }: FaultCardProps) {
  // Alerts without stations get an empty list, so the length check below holds. The line with
  // station numbers is left out for `station_fault`, because the title already names the zones: a
  // fault at station 3 has that zone's name in its title.
  const { alert, alert_at, stations = [] } = fault;
  const t = useT();
  return (
    <View style={['bg-warning-ground', 'r-16', 'p-16', { gap: 4 }]}>
      <View style={['row', { gap: 12 }]}>
        <Icon name="alert" style="color-warning" accessibilityLabel="" />
        <View style="flex-1">
          <Text style={['fs-17', 'semibold', 'text-warning']}>{faultTitle(device, fault)}</Text>
          {alert_at !== undefined && (
            <Text style={['fs-13', 'text-warning']}>{formatWhen(alert_at, device)}</Text>
          )}
        </View>
      </View>
      <Text style="text-warning">{t(alertToDescriptionKey(alert))}</Text>
      {alert !== 'station_fault' && stations.length > 0 && (
        <Text style={['semibold', 'text-warning']}>
          {t('stations-colon-format', numListToStringRange(stations))}
        </Text>
      )}
      <View style={['row', 'wrap', 'justify-between', { marginHorizontal: -10 }]}>
        <TextButton logId="dismiss-fault" textStyle="text-warning" onPress={showFaultDismissModal}>
          {t('faults.how-to-clear')}
        </TextButton>
        <TextButton
          logId="see-fault"
          textStyle="text-warning"
          onPress={() => navigate('my-tavlo.alerts', { 'device-id': device.id })}
        >
          {t('faults.see-details')}
        </TextButton>
      </View>
    </View>
  );
}

/** What is wrong with the device, one card each. */
export const Faults = ({ device }: FaultsProps) =>
  useTracked(() => activeAlerts(device.id)).map(fault => (
    <FaultCard key={`${fault.alert} ${fault.alert_at} ${fault.index}`} device={device} fault={fault} />
  ));
