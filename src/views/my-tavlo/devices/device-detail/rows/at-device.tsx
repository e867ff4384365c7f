/*
 * Draws the rows for what the timer does at its own place: run mode, button lock, lights, preset
 * run time and notes. Most of them work on the shared device form, and the switches and the run
 * time also send the new value straight to the device and then save the form. The run mode goes
 * past the form: it is read from the device's status and set through its own function.
 */
import {
  Row,
  RunTimeDialog,
  SegmentedControl,
  Switch,
  Text,
  TextField,
  View,
  useField,
} from '@/components/core';
import { closeModal, showModal, useRead } from '@/db/core';
import { setLight, setManualPresetRuntime, setUiLockout } from '@/data/socket/writer';
import type { DeviceRecord } from '@/schema/device';
import type { TextKey } from '@/locales/core';
import { deviceDetailForm } from '@/data/device-form';
import { deviceIsa } from '@/models/device-models';
import { humanizeDuration } from '@/util/time';
import { isBleConnected } from '@/data/device';
import { isManualRun } from '@/data/watering-status';
import { mayBeWatering } from '@/data/water';
import { setRunMode } from '@/data/device-settings/run-mode';
import { useT } from '@/locales/core';

interface RowProps {
  readonly device: DeviceRecord;
}

/**
 * The order is that of the segments: index 0 is off and 1 is auto, which the chosen index in
 * RunMode relies on.
 */
const modes = ['off', 'auto'] as const;

function RunMode({ device }: RowProps) {
  const t = useT();
  const fontScale = useRead('system.dimensions.fontScale') ?? 1;
  const mode = device.status?.run_mode;
  // Whatever isn't off shows as auto, including a manual run and a status that isn't known yet.
  // The manual run is told by the extra line under the title.
  const chosen = mode === 'off' ? 0 : 1;
  const choose = (index: number) => {
    // Setting the mode again would end a run by hand. Else it is set, also if it is shown already: people know better.
    const isByHand = mayBeWatering(device.id) && isManualRun(device);
    // During a run by hand the chosen index is 1: a tap on auto changes nothing and the run goes
    // on, while a tap on off gives index 0 and is set. Without such a run a tap on the chosen
    // segment is sent again.
    if (index !== chosen || !isByHand) void setRunMode(device.id, modes[index] ?? 'auto');
  };
  // The control grows with the system's font: at a scale of 1.5 it is 255 wide instead of 170. The
  // row may wrap, so the wider control can move below the title.
  return (
    <View style={['row', 'wrap', 'align-center', 'pv-6', { columnGap: 12, rowGap: 6, minHeight: 60 }]}>
      <View style={{ flexGrow: 1 }}>
        <Text style="base-text">{t('device-details.run-mode')}</Text>
        {mode === 'manual' && <Text style="text-muted">{t('manual-watering')}</Text>}
      </View>
      <SegmentedControl
        logId="run-mode"
        style={{ width: 170 * fontScale }}
        values={modes.map(mode => t(`device-details.run-mode.${mode}`))}
        selectedIndex={chosen}
        onTabPress={choose}
      />
    </View>
  );
}

interface LocalSwitchProps extends RowProps {
  readonly name: 'ui_lockout_enabled' | 'ui_lights_enabled';
  readonly label: TextKey;
  /**
   * What the switch shows while the form holds no value: the lock counts as off, the lights as on.
   */
  readonly unset: boolean;
  readonly tell: (deviceId: string, isOn: boolean) => Promise<void>;
}

/** A linked device is told at once; the cloud tells it otherwise. */
function LocalSwitch({ device, name, label, unset, tell }: LocalSwitchProps) {
  const t = useT();
  // The fallback stands in for undefined alone, so a stored false stays false even where unset is
  // true.
  const { value = unset, onValueChange } = useField(`forms.device-detail.data.local_ui_settings.${name}`);
  const change = (isOn: boolean) => {
    onValueChange(isOn);
    if (isBleConnected(device)) void tell(device.id, isOn).catch(() => {});
    // The value has to be in the form before this saves it. The save doesn't wait for the device's
    // answer, and a failed message over Bluetooth neither stops it nor is shown to people.
    void deviceDetailForm.save();
  };
  return (
    <Switch logId={name} value={value} onValueChange={change} style={{ minHeight: 52 }}>
      <Text style="base-text">{t(label)}</Text>
    </Switch>
  );
}

const presetModal = 'preset-runtime';
/**
 * Ten minutes, shown as long as the form has no run time.
 */
const usualSeconds = 600;

/** How long the device waters when somebody presses its button. */
function PresetRuntime({ device }: RowProps) {
  const t = useT();
  const { value = usualSeconds, onValueChange } = useField(
    'forms.device-detail.data.manual_preset_runtime_sec',
  );
  // The message to the device is sent here without asking for a Bluetooth link first, unlike in
  // LocalSwitch. Its failure is swallowed, and the form is saved whatever comes of it.
  const change = (seconds: number) => {
    closeModal();
    onValueChange(seconds);
    void setManualPresetRuntime(device.id, seconds).catch(() => {});
    void deviceDetailForm.save();
  };
  // Times are in seconds throughout; the device's feature decides only whether people can set the
  // seconds or just hours and minutes.
  return (
    <>
      <Row
        logId="preset-runtime"
        title={t('device-details.preset-runtime')}
        value={humanizeDuration({ seconds: value })}
        onPress={() => showModal(presetModal)}
      />
      <RunTimeDialog
        id={presetModal}
        title={t('device-details.preset-runtime-question')}
        units="seconds"
        runtime={value}
        isNeeded
        timeFormat={deviceIsa(device, 'device-feature/runs-seconds') ? 'hh-mm-ss' : 'hh-mm'}
        onSetRuntime={change}
        onCancel={closeModal}
      />
    </>
  );
}

function Notes() {
  const t = useT();
  // The field hands its value and change handler straight to the input, so typing writes to the
  // form; no save is called from here.
  return (
    <TextField
      {...useField('forms.device-detail.data.notes')}
      label={t('device-details.notes')}
      placeholder={t('device-details.notes-placeholder')}
      multiline
      maxLength={500}
      autoCapitalize="sentences"
      containerStyle="pv-10"
    />
  );
}

/** What can be set of the timer itself. */
export const timerRows = {
  'run-mode': RunMode,
  'ui-lockout': ({ device }: RowProps) => (
    <LocalSwitch
      device={device}
      name="ui_lockout_enabled"
      label="device-details.lock-manual-controls"
      unset={false}
      tell={setUiLockout}
    />
  ),
  'ui-lights': ({ device }: RowProps) => (
    <LocalSwitch device={device} name="ui_lights_enabled" label="device-light" unset tell={setLight} />
  ),
  'preset-runtime': PresetRuntime,
  notes: Notes,
};
