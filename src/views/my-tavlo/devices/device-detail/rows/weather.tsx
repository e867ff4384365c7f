/*
 * Builds the rows for what the weather decides: the delay switch, the choice of a Flume meter, the
 * watering restrictions and the adjustments. The switch and the meter write straight to fields of
 * the device form, while the other two lead to screens of their own. Before smart watering is
 * turned on or one of those screens opens, `showModalIfNotSmartCapable` has to give undefined. The
 * meter is picked in a dialog that `FlumeMeter` renders next to its row.
 */
import { Dialog, RadioList, Row, Switch, Text, View, useField } from '@/components/core';
import { closeModal, showModal, useTracked } from '@/db/core';
import { showModalIfNotSmartCapable, showSmartNeedsWeatherModal } from '@/data/smart-watering';
import type { DeviceRecord } from '@/schema/device';
import type { RouteName } from '@/schema/routes';
import { getFlumeDevices } from '@/data/partners/flume';
import { isCloudConnected } from '@/data/device';
import { navigate } from '@/lib/navigation';
import { restrictionsText } from '@/views/programs/descriptors';
import { useT } from '@/locales/core';

interface RowProps {
  readonly device: DeviceRecord;
}

/** Smart watering needs the cloud and a place; who lacks either reads so. */
function openIfSmart(
  device: DeviceRecord,
  route: Extract<RouteName, `my-tavlo.device-detail.${'smart-water-restrictions' | 'weather-adjustments'}`>,
): void {
  // Undefined means that no modal had to be shown. With any other answer the modal is what people
  // see, and the page stays where it is.
  if (showModalIfNotSmartCapable(device) === undefined) navigate(route, { 'device-id': device.id });
}

function WeatherDelays({ device }: RowProps) {
  const t = useT();
  const { value, onValueChange } = useField('forms.device-detail.data.water_sense_mode');
  // Without the cloud the switch stands at off even if the form says `auto`. The form keeps its
  // value, so the switch is on again once the connection is back.
  const isOnline = useTracked(() => isCloudConnected(device));
  const change = (isOn: boolean) => {
    // Only turning on is checked. Returning before `onValueChange` leaves the form untouched, so
    // the switch stays where it was; turning off goes through in every case and shows its modal
    // afterwards.
    if (isOn && showModalIfNotSmartCapable(device) !== undefined) return;
    onValueChange(isOn ? 'auto' : 'off');
    if (!isOn) showSmartNeedsWeatherModal();
  };
  return (
    <Switch
      logId="weather-delays"
      value={value === 'auto' && isOnline}
      onValueChange={change}
      style={['pv-10', { minHeight: 60 }]}
    >
      <View style="flex-1">
        <Text style={['base-text', 'semibold']}>{t('device-details.weather-delays')}</Text>
        <Text style="text-muted">{t('device-details.weather-delays.kinds')}</Text>
      </View>
    </Switch>
  );
}

/**
 * `showModal` and the `Dialog` below find each other by this id, so both must use the same one.
 */
const flumeModal = 'pick-flume-device';

/** Which of the linked water meters measures what this timer waters. */
function FlumeMeter() {
  const t = useT();
  const meters = useTracked(getFlumeDevices);
  const { value, onValueChange } = useField('forms.device-detail.data.flume_device_id');
  // With no meter chosen, or with an id that is not among the linked ones, the row names the
  // account default.
  const name = meters.find(({ id }) => id === value)?.name ?? t('flume.account-default');
  return (
    <>
      <Row
        logId="flume-device"
        title={t('flume-device')}
        value={name}
        onPress={() => showModal(flumeModal)}
      />
      <Dialog
        id={flumeModal}
        title={t('flume-device')}
        buttons={[{ label: t('cancel'), onPress: closeModal }]}
      >
        <RadioList
          accessibilityLabel={t('flume-device')}
          choices={meters.map(meter => ({ value: meter.id, title: meter.name ?? meter.id }))}
          value={value ?? undefined}
          onValueChange={id => {
            // A choice counts at once and closes the dialog, which has no button to confirm it.
            // Cancel only closes, so the field keeps its value.
            onValueChange(id);
            closeModal();
          }}
        />
      </Dialog>
    </>
  );
}

function WateringRestrictionsRow({ device }: RowProps) {
  return (
    <Row
      logId="watering-restrictions"
      title={useT()('smart-watering-restrictions')}
      value={restrictionsText(device)}
      onPress={() => openIfSmart(device, 'my-tavlo.device-detail.smart-water-restrictions')}
    />
  );
}

function WeatherAdjustments({ device }: RowProps) {
  return (
    <Row
      logId="weather-adjustments"
      title={useT()('device-details.weather-adjustments')}
      onPress={() => openIfSmart(device, 'my-tavlo.device-detail.weather-adjustments')}
    />
  );
}

/** What the weather may decide. */
export const weatherRows = {
  'weather-delays': WeatherDelays,
  'flume-device': FlumeMeter,
  'watering-restrictions': WateringRestrictionsRow,
  'weather-adjustments': WeatherAdjustments,
};
