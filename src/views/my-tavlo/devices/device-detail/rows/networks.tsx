/*
 * Builds the settings rows for Wi-Fi, Ethernet, cellular and the cellular sleep plan, and gathers
 * them in `networkRows` under their setting names. Each row shows the present state as its value
 * and leads to the screen where it is changed. The way there is either plain `navigate` or
 * `connectBleAndNavTo`, which takes the device itself and not only its id. Wi-Fi chooses by the
 * kind of device, sleep by whether the cloud can reach it now; the other two go by
 * `connectBleAndNavTo` in every case.
 */
import { isAsleep, isCloudConnected, isConnected } from '@/data/device';
import { useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { Row } from '@/components/core';
import { connectBleAndNavTo } from '@/data/active-device/connect';
import { hasOwnWifi } from '@/data/device-settings/network/line';
import { navigate } from '@/lib/navigation';
import { planOf } from '@/data/device-settings/network/sleep';
import { useIsShown } from '@/components/hooks/shown';
import { useLoaded } from '@/components/hooks/loaded';
import { useT } from '@/locales/core';
import { wifiNameOf } from '@/data/device-settings/network/wifi-name';

interface RowProps {
  readonly device: DeviceRecord;
}

/** The first timers with Wi-Fi are told of it in one of their own. */
export const openWifiPage = (device: DeviceRecord): void =>
  hasOwnWifi(device)
    ? navigate('my-tavlo.device-detail.update-wifi-g1-step1', { 'device-id': device.id })
    : void connectBleAndNavTo(device, 'my-tavlo.device-detail.update-wifi');

function UpdateWifi({ device }: RowProps) {
  const isReached = useTracked(() => isConnected(device));
  // The pages above may have brought it into another network.
  const isShown = useIsShown();
  // The string is made of all that the loader goes by: a shown and connected device with the id
  // `a1` gives `a1 true true`. While the page is hidden or the device is out of reach, the loader
  // gives undefined without asking for the name.
  const { result: name } = useLoaded(
    async signal => (isShown && isReached ? wifiNameOf(device, signal) : undefined),
    `${device.id} ${isShown} ${isReached}`,
  );
  return (
    <Row logId="update-wifi" title={useT()('wi-fi')} value={name} onPress={() => openWifiPage(device)} />
  );
}

const ConfigureEthernet = ({ device }: RowProps) => {
  const t = useT();
  return (
    <Row
      logId="configure-ethernet"
      title={t('onboarding.network-connect.ethernet-nav-title')}
      value={device.network_interface === 'ethernet' ? t('device-sign.in-use') : undefined}
      onPress={() => void connectBleAndNavTo(device, 'my-tavlo.device-detail.configure-ethernet.configure')}
    />
  );
};

const ConfigureCellular = ({ device }: RowProps) => {
  const t = useT();
  return (
    <Row
      logId="configure-cellular"
      title={t('device-details.configure-cellular.title')}
      value={device.network_interface === 'cellular' ? t('device-sign.in-use') : undefined}
      onPress={() => void connectBleAndNavTo(device, 'my-tavlo.device-detail.configure-cellular.configure')}
    />
  );
};

function SleepSchedule({ device }: RowProps) {
  const t = useT();
  // With no sleep settings in the form, `planOf` still gets a list. Its answer becomes the last
  // part of a text key, so each plan it can name needs a text under `cellular-sleep-settings`.
  const times = useRead('forms.device-detail.data.cellular_settings.sleep_settings') ?? [];
  const route = 'my-tavlo.device-detail.configure-cellular-power.configure';
  // The cloud can tell it nothing while it sleeps.
  const open = () =>
    isCloudConnected(device) && !isAsleep(device)
      ? navigate(route, { 'device-id': device.id })
      : void connectBleAndNavTo(device, route);
  return (
    <Row
      logId="configure-cellular-power"
      title={t('device-details.configure-cellular-sleep.title')}
      value={t(`device-details.cellular-sleep-settings.${planOf(times)}`)}
      onPress={open}
    />
  );
}

/** The ways by which the device gets to the cloud. */
export const networkRows = {
  'update-wifi': UpdateWifi,
  'configure-ethernet': ConfigureEthernet,
  'configure-cellular': ConfigureCellular,
  'configure-cellular-power': SleepSchedule,
};
