import { type AttachedKind, idsInUse } from '@/data/attached/kinds';
import { Dialog, Row } from '@/components/core';
import { closeModal, showModal, useRead } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { connectBleAndNavTo } from '@/data/ble-connect';
import { isConnected } from '@/data/device';
import { kindTexts } from '@/views/attached/texts';
import { navigate } from '@/navigators/core';
import { settingsFlow } from '../attached';
import { toLocaleString } from '@/util/time';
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

interface AttachedProps extends RowProps {
  readonly kind: AttachedKind;
  readonly screen: 'summary' | 'delays';
}

/** Leads to the pumps, sensors or meters, also of a controller that hears of it only later. */
function AttachedRow({ device, kind, screen }: AttachedProps) {
  const t = useT();
  const modal = `disconnected-${kind}-${screen}`;
  const ids = idsInUse(useRead('forms.device-detail.data') ?? device, kind);
  const value =
    screen === 'delays' || ids.length === 0
      ? undefined
      : t(kindTexts[kind].one, ids.map(id => id + 1).join(', '));
  const open = () => settingsFlow(device.id).open(kind, screen);
  const goOn = () => {
    closeModal();
    open();
  };
  return (
    <>
      <Row
        logId={`${kind}-${screen}`}
        title={t(screen === 'delays' ? 'device-details.pump-zone-delay-settings' : kindTexts[kind].all)}
        value={value}
        onPress={() => (isConnected(device) ? open() : showModal(modal))}
      />
      <Dialog
        id={modal}
        title={t('settings-disconnected-modal.title')}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          { label: t('go-on'), look: 'main', onPress: goOn },
        ]}
      >
        {t('settings-disconnected-modal.message')}
      </Dialog>
    </>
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
