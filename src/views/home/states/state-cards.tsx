import { DeviceImage, Icon, type IconName } from '@/components/core';
import { type TextKey, type t, useT } from '@/locales/core';
import { bridgeForMeshId, bridgesForNetworkTopologyId, canControlBle, isCloudConnected } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { Picture } from '@/components/art/picture';
import type { ReactNode } from 'react';
import { StateCard } from './state-card';
import { WifiButton } from './ways-out';
import { deviceIsa } from '@/models/device-models';
import { mayControl } from '@/data/device/access';
import { minsFromMidnightToHumanString } from '@/util/time';
import { needsHub } from '@/data/device/connectivity';
import { nextWakeTime } from '@/data/home/wake-time';
import { useTracked } from '@/db/core';

interface StateProps {
  readonly device: DeviceRecord;
}

type Image = (size: number, device: DeviceRecord) => ReactNode;

const picture: Image = (size, device) => <DeviceImage device={device} style={{ width: size }} />;
const sprinkler: Image = size => <Picture name="underground-sprinkler" size={size} />;
const sign =
  (name: IconName): Image =>
  size => <Icon name={name} style={['color-muted', { fontSize: 0.7 * size }]} accessibilityLabel="" />;

type Told = (text: typeof t, device: DeviceRecord) => string | undefined;
type Words = TextKey | Told;

/** A timer out of reach still waters as planned, but not one that is off. */
const unlessOff =
  (told: Told): Told =>
  (text, device) =>
    device.status?.run_mode === 'off' ? text('home-screen.device-off-mode') : told(text, device);

const cardOf = (title: TextKey, words: Words, image: Image) =>
  function Card({ device }: StateProps) {
    const t = useT();
    return (
      <StateCard title={t(title)} image={size => image(size, device)}>
        {typeof words === 'string' ? t(words) : words(t, device)}
      </StateCard>
    );
  };

export const NoTimersCard = cardOf('home.no-timers.title', 'home.no-timers.body', sprinkler);

/** A valve that was opened with the last of the battery may never close: nothing is watered from here. */
export const LowBatteryCard = cardOf('home.device-low-battery.title', 'home.device-low-battery', picture);

export const SwitchedOffCard = cardOf(
  'device-details.timer-run-mode',
  'home-screen.device-off-mode',
  picture,
);

/** For a timer whose update broke off, or is still on its way. */
export const StuckCard = cardOf('firmware-update-required.title', 'firmware-update-required.body', picture);

/** A new device whose mobile network does not know it yet. */
export const GettingReadyCard = cardOf(
  'home.cellular_connection_activating.title',
  'home.cellular_connection_activating',
  sign('signal-cellular-connected-no-internet-4-bar'),
);

export const NoSignalCard = cardOf(
  'home.cellular_connection_failed.title',
  unlessOff(text => text('home.cellular_connection_failed')),
  sign('signal-cellular-no-sim'),
);

/** The device saves power between the times at which it listens. */
export const SleepingCard = cardOf(
  'home.cellular_sleeping.tittle',
  unlessOff((text, device) => {
    const wake = nextWakeTime(device);
    return wake === undefined
      ? undefined
      : text('home.cellular_sleeping.body', minsFromMidnightToHumanString(wake));
  }),
  sign('sleep'),
);

/** The run that people were looking at is over. */
export const FinishedCard = cardOf(
  'home.finished-watering.title',
  (text, device) => text('home.finished-watering.message', device.name ?? text('your-timer')),
  size => <Picture name="green-check" size={Math.min(size, 120)} />,
);

const offlineBody = unlessOff((text, device) => {
  if (deviceIsa(device, 'comm-model/wifi')) return text('home.device-offline.body');
  const hubs = [
    bridgeForMeshId(device.mesh_id) ?? [],
    bridgesForNetworkTopologyId(device.network_topology_id),
  ].flat();
  const isHubOffline = needsHub(device) && hubs.length > 0 && !hubs.some(isCloudConnected);
  return text(isHubOffline ? 'home.device-offline.body-hub' : 'home.device-offline.body-dp');
});

/** The device has lost its power or its network, or lies behind a hub that has. */
export function OfflineCard({ device }: StateProps) {
  const t = useT();
  const canLink = useTracked(() => canControlBle(device) && mayControl(device));
  const hasWifi = deviceIsa(device, 'comm-model/wifi');
  const body = useTracked(() => offlineBody(t, device));
  return (
    <StateCard
      title={t('home.device-offline.title')}
      image={size => picture(size, device)}
      footer={hasWifi && canLink && <WifiButton deviceId={device.id} look="text" />}
    >
      {body}
    </StateCard>
  );
}
