import { Dialog, Text, View } from '../core';
import { type TextKey, useT } from '@/locales/core';
import { bleConnectModal, linkState } from '@/data/ble-connect-dialog';
import { closeModal, readDevice, useTracked } from '@/db/core';
import { openSettings, sendIntent } from '@/platform/linking';
import type { DialogButton } from '../modal/card';
import { MovingPicture } from '../art/moving-picture';
import { navigate } from '@/lib/navigation';

type State = ReturnType<typeof linkState>;

/** While something goes on there is nothing to press, but the dialog can be closed. */
const progress: { readonly [Name in State]?: TextKey } = {
  scanning: 'ble-connect-modal.scanning',
  connecting: 'ble-connect-modal.connecting',
  syncing: 'ble-connect-modal.syncing',
};

const openLocationSettings = () => sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');

interface Trouble {
  readonly text: TextKey;
  /** Where people can allow or switch on what is missing. */
  readonly settings?: () => Promise<void>;
}

const troubles: { readonly [Name in State]?: Trouble } = {
  'location-services-disabled': {
    text: 'ble-connect-modal.location-services-disabled',
    settings: openLocationSettings,
  },
  'location-not-authorized': { text: 'ble-connect-modal.location-not-authorized', settings: openSettings },
  'nearby-devices-not-allowed': { text: 'ble-connect-modal.nearby-devices', settings: openSettings },
  'ble-not-available': { text: 'ble-connect-modal.bluetooth-not-available', settings: openSettings },
  'not-found': { text: 'ble-connect-modal.device-not-found' },
  'connection-failed': { text: 'ble-connect-modal.cant-connect' },
  'device-sync-failed': { text: 'ble-connect-modal.device-sync-failed' },
  'no-answer': { text: 'ble-connect-modal.no-answer' },
  'factory-reset-needed': { text: 'ble-connect-modal.factory-reset' },
};

interface BleConnectModalProps {
  readonly deviceId: string;
  /** What happens when people don't want to wait, or to try again. */
  readonly onCancel?: () => void;
  readonly onRetry: () => void;
}

/** Tells how the phone gets to the device over Bluetooth, and what to do when it doesn't. */
export function BleConnectModal({ deviceId, onCancel, onRetry }: BleConnectModalProps) {
  const t = useT();
  const state = useTracked(() => linkState(readDevice(deviceId)));
  const cancel = () => {
    closeModal(bleConnectModal);
    onCancel?.();
  };
  const underWay = progress[state];
  const { text, settings } = troubles[state] ?? {};

  const updateFirmware = () => {
    closeModal(bleConnectModal);
    navigate('my-tavlo.device-detail.update-firmware', {
      device_id: deviceId,
      'bootloader-mode-nav-from-home': true,
    });
  };
  const lastButton: DialogButton =
    state === 'bootloader-mode'
      ? { label: t('ok'), look: 'main', onPress: updateFirmware }
      : { label: t('retry'), look: 'main', logId: 'retry-bluetooth', onPress: onRetry };
  const buttons: readonly DialogButton[] = [
    ...(settings === undefined ? [] : [{ label: t('app-settings'), onPress: () => void settings() }]),
    { label: t('cancel'), onPress: cancel },
    lastButton,
  ];

  return (
    <Dialog
      id={bleConnectModal}
      title={t(state === 'bootloader-mode' ? 'firmware-update-required.title' : 'bluetooth')}
      onRequestClose={cancel}
      buttons={underWay === undefined ? buttons : undefined}
    >
      {underWay === undefined ? (
        t(text ?? 'firmware-update-required.body')
      ) : (
        <View style={['align-center', { gap: 16 }]}>
          <MovingPicture name="bluetooth" size={128} />
          <Text accessibilityLiveRegion="polite" style={['base-text', 'text-center']}>
            {t(underWay)}
          </Text>
        </View>
      )}
    </Dialog>
  );
}
