/*
 * Builds the rows for the yearly off and on days, for pumps, sensors and meters, and for accessory
 * setup. `SystemOnOff` and `AttachedRow` take their values from the device form, so they follow
 * what has been entered there. The small components in `seasonRows` only fix the kind and the
 * screen of an `AttachedRow`, which does the work for all of them. `ConnectedRow` is told by `by`
 * which connection a row needs.
 */
import { type AttachedKind, idsInUse } from '@/data/attached/kinds';
import { ConnectedRow } from './connected-row';
import type { DeviceRecord } from '@/schema/device';
import { Row } from '@/components/core';
import { connectBleAndNavTo } from '@/data/active-device/connect';
import { dayOnPhone } from '@/data/program';
import { kindTexts } from '@/views/attached/texts';
import { navigate } from '@/lib/navigation';
import { settingsFlow } from '../attached';
import { toLocaleString } from '@/util/time';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

interface RowProps {
  readonly device: DeviceRecord;
}

function SystemOnOff({ device }: RowProps) {
  const t = useT();
  const { off, auto } = useRead('forms.device-detail.data.scheduled_modes') ?? {};
  // A day that was never set is undefined and a cleared one is an empty string; both drop out
  // here. Off stays before on, whatever the dates: November 1 and April 1 read like "Nov 1 – Apr
  // 1" in English, and a single day stands alone.
  const days = [off?.at, auto?.at]
    .filter(at => at !== undefined && at !== '')
    .map(at => toLocaleString(dayOnPhone(at, device), { month: 'short', day: 'numeric' }));
  return (
    <ConnectedRow
      device={device}
      by="cloud"
      logId="system-on-off"
      title={t('device-details.system-off-on-date')}
      value={days.length === 0 ? t('off') : days.join(' – ')}
      onOpen={() => navigate('my-tavlo.device-detail.system-on-off-date', { 'device-id': device.id })}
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

interface AttachedProps extends RowProps {
  readonly kind: AttachedKind;
  readonly screen: 'summary' | 'delays';
}

/** Leads to the pumps, sensors or meters. */
function AttachedRow({ device, kind, screen }: AttachedProps) {
  const t = useT();
  // The form goes before the record, which serves only until the form has data. Ids count from
  // zero and people from one: the ids 0 and 2 become "1, 3".
  const numbers = idsInUse(useRead('forms.device-detail.data') ?? device, kind).map(id => id + 1);
  const several = numbers.length === 0 ? t('attached.not-set-up') : numbers.join(', ');
  // A single one gets the text of its kind with its number, so the id 0 alone is named as number
  // 1. None reads as not set up, and two or more as a bare list of numbers.
  const inUse = numbers.length === 1 ? t(kindTexts[kind].one, numbers[0]) : several;
  return (
    <ConnectedRow
      device={device}
      by="any"
      logId={`${kind}-${screen}`}
      title={t(screen === 'delays' ? 'device-details.pump-zone-delay-settings' : kindTexts[kind].all)}
      value={screen === 'delays' ? undefined : inUse}
      onOpen={() => settingsFlow(device.id).open(kind, screen)}
    />
  );
}

/** What depends on the time of the year, and what hangs on the device. */
export const seasonRows = {
  'system-on-off': SystemOnOff,
  'master-valve-pump-start': ({ device }: RowProps) => (
    <AttachedRow device={device} kind="pump" screen="summary" />
  ),
  'pump-delays': ({ device }: RowProps) => <AttachedRow device={device} kind="pump" screen="delays" />,
  'flow-meters': ({ device }: RowProps) => <AttachedRow device={device} kind="flow-meter" screen="summary" />,
  'rain-sensors': ({ device }: RowProps) => (
    <AttachedRow device={device} kind="rain-sensor" screen="summary" />
  ),
  'accessory-setup': Accessories,
};
