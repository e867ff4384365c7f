/*
 * Offers the ways to change a device's connection as buttons of a dialog, under a title that names
 * the present one. Bluetooth comes first if it is linked or can be, then a button for each network
 * the device's model has, then cancel. The Bluetooth choices close the dialog before they start,
 * whereas network settings keep it open with a spinner until they have been dealt with.
 */
import {
  type Network,
  connectionModal,
  endFlow,
  linkByBluetooth,
  networks,
  openNetworkSettings,
  returnToCloud,
} from '@/data/home/links';
import { closeModal, read, useTracked } from '@/db/core';
import { canControlBle, isBleConnected } from '@/data/device';
import type { ButtonLook } from '@/components/buttons/button';
import type { DeviceRecord } from '@/schema/device';
import { Dialog } from '@/components/core';
import { connectionIcon } from '@/data/home/connection';
import { deviceIsa } from '@/models/device-models';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * The order of the keys in `networks` is the order of the buttons.
 */
const networksOf = (device: DeviceRecord) =>
  (Object.keys(networks) as Network[]).filter(network => deviceIsa(device, `comm-model/${network}`));

/** How the device is connected, and what can be changed about that. */
export function ConnectionModal({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const [isOpening, setOpening] = useState(false);
  // A function and not a value, so each tracked read fetches the record itself, and a press works
  // with the record of that moment.
  const device = () => read(['records', 'devices', deviceId], { id: deviceId });
  const icon = useTracked(() => connectionIcon(device()));
  const canLink = useTracked(() => canControlBle(device()));
  const isLinked = useTracked(() => isBleConnected(device()));
  const own = useTracked(() => networksOf(device()));

  const change = (connect: () => Promise<void>) => () => {
    closeModal(connectionModal);
    endFlow(deviceId);
    void connect();
  };
  // Opening disables the network buttons, so a second press cannot start it twice. `finally` frees
  // them again after a failure too.
  const open = (network: Network) => {
    setOpening(true);
    void openNetworkSettings(device(), network).finally(() => setOpening(false));
  };
  // Only one of the two is offered: an existing link can be ended, otherwise a new one made.
  const bluetooth = isLinked
    ? { label: t('disconnect-bluetooth'), onPress: change(returnToCloud) }
    : { label: t('control-via-bluetooth'), onPress: change(() => linkByBluetooth(device())) };
  return (
    <Dialog
      id={connectionModal}
      title={t(`icon.${icon}`)}
      activityIndicator={isOpening}
      buttons={[
        ...(isLinked || canLink ? [bluetooth] : []),
        ...own.map(network => ({
          label: t(`updates.update-${network}-settings`),
          disabled: isOpening,
          onPress: () => open(network),
        })),
        { label: t('cancel'), look: 'text' satisfies ButtonLook, onPress: () => closeModal(connectionModal) },
      ]}
    />
  );
}
