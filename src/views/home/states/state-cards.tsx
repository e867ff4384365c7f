import { Icon, type IconName } from '@/components/core';
import { useRead, useTracked } from '@/db/core';
import { DeviceImage } from '@/components/device/device-image';
import { StateCard } from './state-card';
import { Picture } from '@/components/art/picture';
import { WifiButton } from './ways-out';
import { canControlBle } from '@/data/device';
import { deviceIsa } from '@/models/device-models';
import { minsFromMidnightToHumanString } from '@/util/time';
import { nextWakeTime } from '@/data/home/wake-time';
import { useT } from '@/locales/core';

interface DeviceProps {
  readonly deviceId: string;
}

/** An icon as large as a picture. */
const sign = (name: IconName) => (size: number) => (
  <Icon name={name} style={['color-muted', { fontSize: 0.7 * size }]} accessibilityLabel="" />
);

function DevicePicture({ deviceId, size }: DeviceProps & { readonly size: number }) {
  const device = useRead(['records', 'devices', deviceId]);
  return device && <DeviceImage device={device} style={{ width: size }} />;
}

/** The device has lost its power or its network, or lies behind a hub that has. */
export function OfflineCard({ deviceId }: DeviceProps) {
  const t = useT();
  const device = useRead(['records', 'devices', deviceId]);
  const canLink = useTracked(() => device !== undefined && canControlBle(device));
  const hasWifi = deviceIsa(device, 'comm-model/wifi');
  return (
    <StateCard
      title={t('home.device-offline.title')}
      image={size => <DevicePicture deviceId={deviceId} size={size} />}
      footer={hasWifi && canLink && <WifiButton deviceId={deviceId} look="text" />}
    >
      {t(hasWifi ? 'home.device-offline.body' : 'home.device-offline.body-dp')}
    </StateCard>
  );
}

/** The device saves power between the times at which it listens. */
export function SleepingCard({ deviceId }: DeviceProps) {
  const t = useT();
  const device = useRead(['records', 'devices', deviceId]);
  const wake = device && nextWakeTime(device);
  return (
    <StateCard title={t('home.cellular_sleeping.tittle')} image={sign('sleep')}>
      {wake === undefined ? undefined : t('home.cellular_sleeping.body', minsFromMidnightToHumanString(wake))}
    </StateCard>
  );
}

/** A valve that was opened with the last of the battery may never close: nothing is watered from here. */
export function LowBatteryCard({ deviceId }: DeviceProps) {
  const t = useT();
  return (
    <StateCard
      title={t('home.device-low-battery.title')}
      image={size => <DevicePicture deviceId={deviceId} size={size} />}
    >
      {t('home.device-low-battery')}
    </StateCard>
  );
}

export function NoTimersCard() {
  const t = useT();
  return (
    <StateCard
      title={t('home.no-timers.title')}
      image={size => <Picture name="underground-sprinkler" size={size} />}
    >
      {t('home.no-timers.body')}
    </StateCard>
  );
}

/** The run that people were looking at is over. */
export function FinishedCard({ deviceId }: DeviceProps) {
  const t = useT();
  const name = useRead(['records', 'devices', deviceId, 'name']) ?? t('your-timer');
  return (
    <StateCard
      title={t('home.finished-watering.title')}
      image={size => <Picture name="underground-sprinkler" size={size} />}
    >
      {t('home.finished-watering.message', name)}
    </StateCard>
  );
}

/** A new device whose mobile network does not know it yet. */
export function GettingReadyCard() {
  const t = useT();
  return (
    <StateCard
      title={t('home.cellular_connection_activating.title')}
      image={sign('signal-cellular-connected-no-internet-4-bar')}
    >
      {t('home.cellular_connection_activating')}
    </StateCard>
  );
}

export function NoSignalCard() {
  const t = useT();
  return (
    <StateCard title={t('home.cellular_connection_failed.title')} image={sign('signal-cellular-no-sim')}>
      {t('home.cellular_connection_failed')}
    </StateCard>
  );
}

export function SwitchedOffCard({ deviceId }: DeviceProps) {
  const t = useT();
  return (
    <StateCard
      title={t('device-details.timer-run-mode')}
      image={size => <DevicePicture deviceId={deviceId} size={size} />}
    >
      {t('home-screen.device-off-mode')}
    </StateCard>
  );
}
