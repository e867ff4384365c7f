/*
 * Holds the cards that tell why a device can't simply be watered from home, each a HomeScreenCard
 * with a translated title, a picture and a text. Cards about a certain device take its id and read
 * the record from the store themselves, so they must cope with a record that isn't there. The
 * others need no device and take no props.
 */
import { Icon, type IconName } from '@/components/core';
import { useRead, useTracked } from '@/db/core';
import { DeviceImage } from '@/components/device/device-image';
import { HomeScreenCard } from './home-screen-card';
import { Picture } from '@/components/art/picture';
import { WifiButton } from './actions';
import { canControlBle } from '@/data/device';
import { deviceIsa } from '@/models/device-models';
import { minsFromMidnightToHumanString } from '@/util/time';
import { nextWakeTime } from '@/data/home/wake-time';
import { useT } from '@/locales/core';

interface StateCardProps {
  readonly deviceId: string;
}

/**
 * For cards that show a state by an icon rather than by a picture of the device.
 */
const Sign = ({ icon }: { readonly icon: IconName }) => (
  <Icon name={icon} style={['icon-fs-40', 'color-muted']} accessibilityLabel="" />
);

function DevicePicture({ deviceId }: StateCardProps) {
  // When the store has no such record this is undefined, and the card appears without a picture.
  const device = useRead(['records', 'devices', deviceId]);
  return device && <DeviceImage device={device} />;
}

/** The device has lost its power or its network, or lies behind a hub that has. */
export function OfflineCard({ deviceId }: StateCardProps) {
  const t = useT();
  const device = useRead(['records', 'devices', deviceId]);
  // The check for undefined comes first because canControlBle is to be asked only about a record
  // that exists.
  const canLink = useTracked(() => device !== undefined && canControlBle(device));
  const hasWifi = deviceIsa(device, 'comm-model/wifi');
  // Matters only for a device with Wi-Fi. With Wi-Fi and a possible Bluetooth link, the card shows
  // the general text and the Wi-Fi button; with Wi-Fi alone, the wifi-only text and no button.
  // Without Wi-Fi the text is body-dp and there is no button, whatever canLink says.
  const wifiText = canLink ? 'home.device-offline.body' : 'home.device-offline.body-wifi-only';
  return (
    <HomeScreenCard
      title={t('home.device-offline.title')}
      image={<DevicePicture deviceId={deviceId} />}
      footer={hasWifi && canLink && <WifiButton deviceId={deviceId} look="outline" />}
    >
      {t(hasWifi ? wifiText : 'home.device-offline.body-dp')}
    </HomeScreenCard>
  );
}

/** The device saves power between the times at which it listens. */
export function SleepingCard({ deviceId }: StateCardProps) {
  const t = useT();
  const device = useRead(['records', 'devices', deviceId]);
  // Minutes from midnight, or undefined without a device or a known time. The test below compares
  // with undefined because 0 is midnight, a valid time that a plain truth test would drop; 390
  // would be half past six. Without a time the card keeps its title and has no text.
  const wake = device && nextWakeTime(device);
  return (
    <HomeScreenCard title={t('home.cellular_sleeping.tittle')} image={<Sign icon="sleep" />}>
      {wake !== undefined && t('home.cellular_sleeping.body', minsFromMidnightToHumanString(wake))}
    </HomeScreenCard>
  );
}

/** A valve that was opened with the last of the battery may never close: nothing is watered from here. */
export function LowBatteryCard({ deviceId }: StateCardProps) {
  // The key of the text is also the beginning of the title's key, so the translations need a text
  // at both. The same goes for the cards about activating and about a failed connection.
  const t = useT();
  return (
    <HomeScreenCard title={t('home.device-low-battery.title')} image={<DevicePicture deviceId={deviceId} />}>
      {t('home.device-low-battery')}
    </HomeScreenCard>
  );
}

export function NoTimersCard() {
  const t = useT();
  return (
    <HomeScreenCard
      title={t('home.no-timers.title')}
      image={<Picture name="underground-sprinkler" size={80} />}
    >
      {t('home.no-timers.body')}
    </HomeScreenCard>
  );
}

/** A new device whose mobile network does not know it yet. */
export function GettingReadyCard() {
  const t = useT();
  return (
    <HomeScreenCard
      title={t('home.cellular_connection_activating.title')}
      image={<Sign icon="signal-cellular-connected-no-internet-4-bar" />}
    >
      {t('home.cellular_connection_activating')}
    </HomeScreenCard>
  );
}

export function NoSignalCard() {
  const t = useT();
  return (
    <HomeScreenCard
      title={t('home.cellular_connection_failed.title')}
      image={<Sign icon="signal-cellular-no-sim" />}
    >
      {t('home.cellular_connection_failed')}
    </HomeScreenCard>
  );
}

export function SwitchedOffCard({ deviceId }: StateCardProps) {
  const t = useT();
  return (
    <HomeScreenCard title={t('device-details.timer-run-mode')} image={<DevicePicture deviceId={deviceId} />}>
      {t('home-screen.device-off-mode')}
    </HomeScreenCard>
  );
}
