import {
  Dialog,
  Icon,
  type IconName,
  Row,
  Switch,
  Text,
  View,
  finishTyping,
  useField,
} from '@/components/core';
import { type SensorState, readingsOf } from '@/data/flood-sensors';
import { clear, closeModal, read, showModal, useRead, write } from '@/db/core';
import { defaultThresholds, isInOrder } from '@/data/onboarding/flood-sensors/limits';
import type { DeviceRecord } from '@/schema/device';
import { TemperatureLimits } from '@/components/flood-sensor/temperature-limits';
import { deviceDetailForm } from '@/data/device/edit';
import { useT } from '@/locales/core';

interface RowProps {
  readonly device: DeviceRecord;
}

const signs = {
  leaf: 'check-circle',
  warning: 'alert',
  alarm: 'alert',
} as const satisfies Readonly<Record<SensorState['look'], IconName>>;

const Reading = ({ text, look, value }: SensorState & { readonly value?: string | undefined }) => (
  <Row
    left={<Icon name={signs[look]} style={`color-${look}`} accessibilityLabel="" />}
    title={useT()(text)}
    value={value}
  />
);

function Warmth({ device }: RowProps) {
  const t = useT();
  const { temp_f } = device.status ?? {};
  return (
    <Reading {...readingsOf(device)[1]} value={temp_f === undefined ? undefined : t('units/f:c', temp_f)} />
  );
}

const modal = 'temp-alerts';
const draftPath = 'forms.device-detail.state.temp_alarm_thresholds';
const path = 'forms.device-detail.data.temp_alarm_thresholds';

/** What people enter counts only once they have saved it. */
function AlertTemperatures() {
  const t = useT();
  const limits = { ...defaultThresholds, ...useRead(path) };
  const draft = { ...limits, ...useRead(draftPath) };
  const close = () => {
    closeModal(modal);
    clear(draftPath);
  };
  const open = () => {
    // A phone's field may hand on what was typed after people have cancelled that.
    clear(draftPath);
    showModal(modal);
  };
  const save = () => {
    finishTyping();
    const entered = { ...limits, ...read(draftPath) };
    if (!isInOrder(entered)) return;
    write(path, entered);
    close();
    void deviceDetailForm.save();
  };
  return (
    <>
      <Row
        logId="set-alert-temps"
        title={t('flood-sensor.settings.set-temp-limits')}
        text={t(
          'flood-sensor.settings.temp-limits',
          t('units/f:c', limits.low_temp_f),
          t('units/f:c', limits.high_temp_f),
        )}
        onPress={open}
      />
      <Dialog
        id={modal}
        title={t('temp-alert-settings')}
        onRequestClose={close}
        buttons={[
          { label: t('cancel'), onPress: close },
          {
            label: t('save'),
            look: 'main',
            logId: 'save-alert-temps',
            disabled: !isInOrder(draft),
            onPress: save,
          },
        ]}
      >
        <TemperatureLimits
          value={draft}
          onValueChange={changed => write(draftPath, { ...read(draftPath), ...changed })}
        />
      </Dialog>
    </>
  );
}

function AutoShutOff() {
  const t = useT();
  const { value = false, onValueChange } = useField('forms.device-detail.data.auto_shutoff');
  return (
    <Switch
      logId="auto-shut-off"
      value={value}
      onValueChange={onValueChange}
      style={['pv-10', { minHeight: 60 }]}
    >
      <View style="flex-1">
        <Text style={['base-text', 'semibold']}>{t('flood-sensor.settings.auto-shut-off')}</Text>
        <Text style="text-muted">{t('flood-sensor.settings.auto-shut-off-description')}</Text>
      </View>
    </Switch>
  );
}

/** How it is where the sensor lies, and when it warns. */
export const floodSensorRows = {
  'flood-alerts': ({ device }: RowProps) => <Reading {...readingsOf(device)[0]} />,
  'temp-alerts': Warmth,
  'set-alert-temps': AlertTemperatures,
  'auto-shut-off': AutoShutOff,
};
