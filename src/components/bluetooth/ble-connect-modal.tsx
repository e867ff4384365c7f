/*
 * Shows one dialog whose content follows the state of the link. While the state has an entry in
 * `progress`, there is a moving picture with a line of text and no buttons. Otherwise there is a
 * text about the trouble, with buttons chosen for that state. The component starts no connection
 * itself: trying again is left to `onRetry`, and the dialog then changes as the tracked state
 * does.
 */
import { Dialog, Text, View } from '../core';
import { type TextKey, useT } from '@/locales/core';
import { bleConnectModal, linkState } from '@/data/link/dialog';
import { closeModal, readDevice, useTracked } from '@/db/core';
import type { DialogButton } from '../modal/card';
import { MovingPicture } from '../art/moving-picture';
import { bleTroubles } from '@/data/device/link-troubles';
import { confirmReset } from '@/data/link/ble';
import { fullName } from '@/data/device';
import { navigate } from '@/lib/navigation';

/**
 * Taken from `linkState` itself, so the tables keyed by it accept no state that the function can't
 * return.
 */
type State = ReturnType<typeof linkState>;

/** While something goes on there is nothing to press, but the dialog can be closed. */
const progress: { readonly [Name in State]?: TextKey } = {
  scanning: 'ble-connect-modal.scanning',
  connecting: 'ble-connect-modal.connecting',
  syncing: 'ble-connect-modal.syncing',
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
  // Serves the cancel button and the dialog's own request to close, so `onCancel` is called either
  // way.
  const cancel = () => {
    closeModal(bleConnectModal);
    onCancel?.();
  };
  const underWay = progress[state];
  // A state without an entry in `bleTroubles` leaves both undefined: the body then falls back to
  // the text about the firmware, and the settings button is left out.
  const { text, settings } = state in bleTroubles ? bleTroubles[state as keyof typeof bleTroubles] : {};

  // Closes without calling `onCancel`, since people go on to the update and don't give up.
  const updateFirmware = () => {
    closeModal(bleConnectModal);
    navigate('my-tavlo.device-detail.update-firmware', { device_id: deviceId });
  };
  // The reset is confirmed before the next try begins. The dialog stays open to show how that
  // goes.
  const linkAnew = () => {
    confirmReset(readDevice(deviceId));
    onRetry();
  };
  // States with a better answer than another try; each entry takes the place of the retry button.
  const ways: { readonly [Name in State]?: DialogButton } = {
    'bootloader-mode': { label: t('ok'), look: 'main', onPress: updateFirmware },
    'was-reset': { label: t('ble-connect-modal.i-reset-it'), look: 'main', onPress: linkAnew },
  };
  const lastButton = ways[state] ?? {
    label: t('retry'),
    look: 'main',
    logId: 'retry-bluetooth',
    onPress: onRetry,
  };
  // The main button stands last. With settings there are three buttons, otherwise two.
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
        t(text ?? 'firmware-update-required.body', fullName(readDevice(deviceId)))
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
