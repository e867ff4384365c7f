/*
 * Renders the explanation of an alert, followed by the zones and the accessories it concerns,
 * where there are any. The list of alerts and the details screen both use it, and each passes the
 * text colour that suits its background.
 */
import { accessoryNumbers, alertToDescriptionKey } from '@/data/alerts';
import type { Alert } from '@/schema/device';
import type { ColorName } from '@/styles/palette';
import { Text } from '@/components/core';
import { numListToStringRange } from '@/util/strings';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface AlertFactsProps {
  readonly deviceId: string;
  readonly alert: Alert;
  readonly color: ColorName;
}

/** What the fault means and what to check, with the parts of the device that it is about. */
export function AlertFacts({ deviceId, alert, color }: AlertFactsProps) {
  const t = useT();
  // A missing list counts as empty and hides the line. One station takes the singular text, two or
  // more the plural one.
  const { stations = [] } = alert;
  // Joining an empty list gives '', which the check below uses to leave the line out; 1 and 3
  // become '1, 3'.
  const numbers = useTracked(() => accessoryNumbers(deviceId, alert)).join(', ');
  const style = ['semibold', `text-${color}`] as const;
  return (
    <>
      <Text style={`text-${color}`}>{t(alertToDescriptionKey(alert.alert))}</Text>
      {stations.length > 0 && (
        <Text style={style}>
          {t(stations.length === 1 ? 'zone-x' : 'stations-colon-format', numListToStringRange(stations))}
        </Text>
      )}
      {numbers !== '' && <Text style={style}>{t('faults.smart_accessory.numbered', numbers)}</Text>}
    </>
  );
}
