/*
 * Shows a single fault in full, found by device id, alert index and type from the route. The alert
 * is looked up in the stored lists while rendering and isn't passed along, so the screen follows
 * those lists. When no entry matches, the empty state takes the place of the card.
 */
import { EmptyList, Page, Screen, Text, View } from '@/components/core';
import { activeAlerts, alertToTitleKey, pastAlerts } from '@/data/alerts';
import { readDevice, useTracked } from '@/db/core';
import { AlertFacts } from './alert-facts';
import { MovingPicture } from '@/components/art/moving-picture';
import type { RouteTable } from '@/schema/routes';
import { formatWhen } from '@/util/time';
import { useT } from '@/locales/core';

/** One fault, and what to check. It goes by itself once the device reports that all is well. */
export function AlertDetailsScreen({
  'device-id': deviceId,
  'alert-index': index,
  type,
}: RouteTable['my-tavlo.alerts.alert-details']) {
  const t = useT();
  // Any type but 'history' searches the active alerts. Number() lets an index that arrives as
  // text, such as '2', match the numeric 2 under strict comparison.
  const alert = useTracked(() =>
    (type === 'history' ? pastAlerts : activeAlerts)(deviceId).find(one => one.index === Number(index)),
  );
  return (
    <Screen>
      <Page>
        {alert === undefined ? (
          <EmptyList picture="green-check" title={t('no-active-alerts')} />
        ) : (
          <View style={['card', 'align-center', { gap: 12 }]}>
            <MovingPicture name="warning" size={96} />
            <Text accessibilityRole="header" style="h1">
              {t(alertToTitleKey(alert.alert))}
            </Text>
            <Text style="caption">{formatWhen(alert.alert_at, readDevice(deviceId))}</Text>
            <AlertFacts deviceId={deviceId} alert={alert} color="text" />
          </View>
        )}
      </Page>
    </Screen>
  );
}
