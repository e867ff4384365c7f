import { canControlBle, isBleConnected, isBleConnecting } from '@/data/device';
import { read, useRead, useTracked } from '@/db/core';
import { connectByBluetooth, openWifiSettings } from '../connection/connect';
import { Button } from '@/components/core';
import type { ButtonLook } from '@/components/buttons/button';
import { navigate } from '@/navigators/core';
import { runCommand } from '@/components/sprinkler-timer/run-command';
import { useT } from '@/locales/core';

interface ActionProps {
  readonly deviceId: string;
  readonly look?: ButtonLook;
}

/** Links the phone to the device, for who may and as long as there is no link. */
export function BluetoothButton({ deviceId, look }: ActionProps) {
  const t = useT();
  const device = () => read(['records', 'devices', deviceId], { id: deviceId });
  const isPossible = useTracked(() => canControlBle(device()) && !isBleConnected(device()));
  const isConnecting = useTracked(() => isBleConnecting(device()));
  if (!isPossible) return null;
  return (
    <Button
      look={look}
      logId="ConnectBluetooth"
      disabled={isConnecting}
      onPress={() => void connectByBluetooth(deviceId)}
    >
      {t(isConnecting ? 'connecting-bluetooth' : 'control-via-bluetooth')}
    </Button>
  );
}

export function WifiButton({ deviceId, look }: ActionProps) {
  const t = useT();
  return (
    <Button look={look} logId="UpdateWifi" onPress={() => void openWifiSettings(deviceId)}>
      {t('updates.update-wifi-settings')}
    </Button>
  );
}

/** The quickest way back to a device that is offline. */
export function ReconnectButton({ deviceId }: ActionProps) {
  const canLink = useTracked(() => canControlBle(read(['records', 'devices', deviceId], { id: deviceId })));
  return canLink ? <BluetoothButton deviceId={deviceId} /> : <WifiButton deviceId={deviceId} />;
}

export function SwitchOnButton({ deviceId }: ActionProps) {
  const t = useT();
  const switchOn = () =>
    runCommand(
      deviceId,
      { event: 'change_mode', mode: 'auto' },
      { title: t('home-screen.enable-watering'), body: t('home-screen.enabling-watering') },
    );
  return (
    <Button logId="EnableWatering" onPress={() => void switchOn()}>
      {t('home-screen.enable-watering')}
    </Button>
  );
}

export function AddTimerButton() {
  const t = useT();
  return (
    <Button logId="AddTimer" onPress={() => navigate('onboarding.getting-started')}>
      {t('home.no-timers.add-a-timer')}
    </Button>
  );
}

export function GetHelpButton() {
  const t = useT();
  const uri = useRead('config.support-url');
  const title = t('home.cellular.get-help');
  return (
    <Button logId="GetHelp" onPress={() => navigate('help-screen', { uri, title })}>
      {title}
    </Button>
  );
}
