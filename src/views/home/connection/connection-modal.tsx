/*
 * Draws the dialog that names the current way to the device and offers changes to it. What it
 * shows comes from tracked reads of the device record, so the buttons follow the link while the
 * dialog is open. Each change takes the same path: the dialog closes, the device's flow ends, then
 * the connecting starts. A device that may only be looked at gets a reason in place of the network
 * buttons.
 */
import { Dialog, OutlineButton, Text } from '@/components/core';
import { canControlBle, isBleConnected } from '@/data/device';
import { closeModal, readDevice, showModal, useTracked } from '@/db/core';
import { connectByBluetooth, networksOf, openNetworkSettings } from './connect';
import { endFlow } from '@/data/flow-data';
import { mayOnlyLook } from '@/data/device/access';
import { reasonFor } from '@/data/socket/rights';
import { returnToCloud } from '@/data/active-device/connect';
import { useConnection } from './use-connection';
import { useT } from '@/locales/core';

const connectionModal = 'home.connection-modal';

export const showConnectionModal = (): void => showModal(connectionModal);

/** How the device is connected, and what can be changed about that. */
export function ConnectionModal({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const { icon } = useConnection(deviceId);
  const isFixed = useTracked(() => mayOnlyLook(deviceId));
  // Rules only over making a new link. An existing one is judged by `isLinked` alone, so Bluetooth
  // can still be disconnected when `isFixed` is true.
  const canLink = useTracked(() => canControlBle(readDevice(deviceId)) && !isFixed);
  const isLinked = useTracked(() => isBleConnected(readDevice(deviceId)));
  const networks = useTracked(() => networksOf(readDevice(deviceId)));

  // Gives back a handler, so `connect` runs on the press and not while rendering.
  const change = (connect: () => Promise<unknown>) => () => {
    closeModal(connectionModal);
    endFlow(deviceId);
    void connect();
  };
  return (
    <Dialog
      id={connectionModal}
      title={t(`icon.${icon}`)}
      contentStyle={{ gap: 10 }}
      buttons={[{ label: t('cancel'), look: 'text', onPress: closeModal }]}
    >
      {(isLinked || canLink) && (
        <>
          <Text style="base-text">{t('home.about-bluetooth')}</Text>
          <OutlineButton onPress={change(isLinked ? returnToCloud : () => connectByBluetooth(deviceId))}>
            {t(isLinked ? 'disconnect-bluetooth' : 'control-via-bluetooth')}
          </OutlineButton>
        </>
      )}
      {isFixed && <Text style="base-text">{reasonFor(readDevice(deviceId))}</Text>}
      {(isFixed ? [] : networks).map(network => (
        <OutlineButton key={network} onPress={change(() => openNetworkSettings(deviceId, network))}>
          {t(`updates.update-${network}-settings`)}
        </OutlineButton>
      ))}
    </Dialog>
  );
}
