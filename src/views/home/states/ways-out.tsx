/*
 * Buttons that lead out of a state in which a device can't be used as usual, or in which there is
 * none. A press gives a command or opens a screen, and what the buttons show comes from the store,
 * not from state of their own. The Bluetooth and update buttons look at access themselves and draw
 * nothing where it is missing; the others draw wherever they are placed.
 */
import { canControlBle, isBleConnected, isBleConnecting } from '@/data/device';
import { connectByBluetooth, openNetworkSettings } from '../connection/connect';
import { mayControl, mayOnlyLook } from '@/data/device/access';
import { readDevice, useRead, useTracked } from '@/db/core';
import { Button } from '@/components/core';
import type { ButtonLook } from '@/components/buttons/button';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';
import { openFirstDevice } from '@/data/active-device/first-device';
import { switchOn } from '@/data/command/water';
import { useFreshScreen } from '@/components/hooks/fresh';
import { useT } from '@/locales/core';

interface WayOutProps {
  readonly deviceId: string;
  readonly look?: ButtonLook;
}

/** Links the phone to the device, for who may and as long as there is no link. */
export function BluetoothButton({ deviceId, look }: WayOutProps) {
  const t = useT();
  const canLink = useTracked(() => {
    const device = readDevice(deviceId);
    return canControlBle(device) && mayControl(device) && !isBleConnected(device);
  });
  // An attempt under way does not take the button away: it changes the text and disables it, so a
  // second press can't start another attempt. Once the link is up, canLink turns false and the
  // button goes.
  const isConnecting = useTracked(() => isBleConnecting(readDevice(deviceId)));
  if (!canLink) return null;
  return (
    <Button
      look={look}
      logId="connect-bluetooth"
      disabled={isConnecting}
      onPress={() => void connectByBluetooth(deviceId)}
    >
      {t(isConnecting ? 'connecting-bluetooth' : 'control-via-bluetooth')}
    </Button>
  );
}

/**
 * OfflineCard places it only when the device can be controlled by Bluetooth and the user may
 * control it.
 */
export function WifiButton({ deviceId, look }: WayOutProps) {
  const t = useT();
  return (
    <Button look={look} logId="update-wifi" onPress={() => void openNetworkSettings(deviceId, 'wifi')}>
      {t('updates.update-wifi-settings')}
    </Button>
  );
}

/** The quickest way back to a device that is offline: the first timers with Wi-Fi have no Bluetooth. */
export function ReconnectButton({ deviceId }: WayOutProps) {
  // Only this one trait of the model leads to the Wi-Fi settings. For other models BluetoothButton
  // still decides for itself, so nothing at all may appear here, for instance while the link is
  // up.
  const hasBluetooth = useTracked(() => !deviceIsa(readDevice(deviceId), 'comm-model/wifi-json'));
  return hasBluetooth ? <BluetoothButton deviceId={deviceId} /> : <WifiButton deviceId={deviceId} />;
}

export function SwitchOnButton({ deviceId }: WayOutProps) {
  const t = useT();
  return (
    <Button logId="enable-watering" onPress={() => void switchOn(deviceId)}>
      {t('home-screen.enable-watering')}
    </Button>
  );
}

/** Leads to the update that the device waits for, which begins there unless it is under way. */
export function UpdateButton({ deviceId }: WayOutProps) {
  const t = useT();
  const open = () => navigate('my-tavlo.device-detail.update-firmware', { device_id: deviceId });
  // The hook sits inside the condition, yet it runs at every render, since nothing returns before
  // it.
  if (useTracked(() => mayOnlyLook(deviceId))) return null;
  return (
    <Button logId="rescue" onPress={open}>
      {t('updates.update-now')}
    </Button>
  );
}

export function AddTimerButton() {
  const t = useT();
  // Comes along with the button: any screen that shows it also hands openFirstDevice to
  // useFreshScreen, so moving the button moves this too.
  useFreshScreen(openFirstDevice);
  return (
    <Button logId="add-timer" onPress={() => navigate('onboarding.getting-started')}>
      {t('home.no-timers.add-a-timer')}
    </Button>
  );
}

export function GetHelpButton() {
  const t = useT();
  // Goes to the help screen as a parameter, together with the title, which is the text of the
  // button as well.
  const uri = useRead('config.support-url');
  const title = t('home.cellular.get-help');
  return (
    <Button logId="get-help" onPress={() => navigate('help-screen', { uri, title })}>
      {title}
    </Button>
  );
}
