/*
 * Shows what a flood sensor measures and lets people set when it warns and whether it shuts the
 * valve. The two readings come from the device's status by way of readingsOf. The temperature
 * limits are edited in a draft beside the form's data and reach that data on saving. The shut-off
 * switch instead asks letShut first and writes to the form when that agrees.
 */
import { Dialog, Icon, type IconName, Row, finishTyping, useField } from '@/components/core';
import { type SensorState, readingsOf } from '@/data/flood-sensors';
import { clear, closeModal, read, showModal, useRead, useTracked, write } from '@/db/core';
import { defaultThresholds, isInOrder } from '@/data/onboarding/flood-sensors/limits';
import { isShutBy, letShut } from '@/data/derovive/shut-off';
import { useEffect, useState } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { ShutOffSwitch } from '@/components/flood-sensor/shut-off-switch';
import { TemperatureLimits } from '@/components/flood-sensor/temperature-limits';
import { deviceDetailForm } from '@/data/device-form';
import { refreshDerovive } from '@/data/derovive/config';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

interface RowProps {
  readonly device: DeviceRecord;
}

/**
 * Warning and alarm share an icon and differ by colour, which Reading takes from the look itself.
 */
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
  // The rows rely on the order of readingsOf: index 0 is the flood reading and 1 the temperature.
  // Only a missing temperature leaves the value out, so 0 degrees is still shown.
  return (
    <Reading {...readingsOf(device)[1]} value={temp_f === undefined ? undefined : t('units/f:c', temp_f)} />
  );
}

const modal = 'temp-alerts';
/**
 * Lies under state and not under data, which keeps unfinished numbers apart from the limits that
 * get saved.
 */
const draftPath = 'forms.device-detail.state.temp_alarm_thresholds';
const path = 'forms.device-detail.data.temp_alarm_thresholds';

/** What people enter counts only once they have saved it. */
function AlertTemperatures() {
  const t = useT();
  const chosen = useRead(path);
  const limits = { ...defaultThresholds, ...chosen };
  // Later layers win: defaults, then saved limits, then the draft. With 40 and 90 saved and a
  // draft of 45 for the low one, people see 45 and 90.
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
    // Has to come before the draft is read, so that a number still being typed is in it.
    finishTyping();
    // Read afresh from the store, because the draft of the last render may lack what finishTyping
    // has just handed on. For the same reason the order is checked again although the button was
    // enabled; limits out of order leave the dialog open and nothing written.
    const entered = { ...limits, ...read(draftPath) };
    if (!isInOrder(entered)) return;
    write(path, entered);
    // Clears the draft, so it comes after the entered limits have been taken and written.
    close();
    void deviceDetailForm.save();
  };
  // The row tells limits only when both are saved. The defaults fill the dialog but aren't shown
  // here as if they had been set.
  return (
    <>
      <Row
        logId="set-alert-temps"
        title={t('flood-sensor.settings.set-temp-limits')}
        text={
          chosen?.low_temp_f === undefined || chosen.high_temp_f === undefined
            ? t('flood-sensor.settings.no-temp-limits')
            : t(
                'flood-sensor.settings.temp-limits',
                t('units/f:c', chosen.low_temp_f),
                t('units/f:c', chosen.high_temp_f),
              )
        }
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

/** In a flood the valve goes by its own rules: this sets them. */
function AutoShutOff({ device }: RowProps) {
  const isShut = useTracked(() => isShutBy(device));
  const { onValueChange } = useField('forms.device-detail.data.auto_shutoff');
  // Set only while a change is under way: the switch then shows the wish and is disabled, and
  // otherwise it follows isShut.
  const [wanted, setWanted] = useState<boolean>();
  const change = async (isOn: boolean) => {
    setWanted(isOn);
    // If letShut says no, the form stays as it was, and clearing the wish puts the switch back to
    // what isShut tells.
    if (await letShut(device, isOn)) onValueChange(isOn);
    setWanted(undefined);
  };
  // Runs once when the row appears. The void matters: React would take a returned promise for a
  // cleanup function.
  useEffect(() => void refreshDerovive(visitSignal()), []);
  return (
    <ShutOffSwitch
      sensor={device}
      value={wanted ?? isShut}
      disabled={wanted !== undefined}
      onValueChange={isOn => void change(isOn)}
    />
  );
}

/** How it is where the sensor lies, and when it warns. */
export const floodSensorRows = {
  'flood-alerts': ({ device }: RowProps) => <Reading {...readingsOf(device)[0]} />,
  'temp-alerts': Warmth,
  'set-alert-temps': AlertTemperatures,
  'auto-shut-off': AutoShutOff,
};
