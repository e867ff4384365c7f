import {
  type Network,
  connectionModal,
  endFlow,
  networks,
  openNetworkSettings,
  returnToCloud,
} from '@/data/home/links';
import { closeModal, read, useTracked } from '@/db/core';
import { canControlBle, isBleConnected } from '@/data/device';
import { Newest } from '@/util/newest';
import type { DeviceRecord } from '@/schema/device';
import { Dialog } from '@/components/core';
import { connectByBluetooth } from './connect';
import { connectionIcon } from '@/data/home/connection';
import { deviceIsa } from '@/models/device-models';
import { useState } from 'react';
import { useT } from '@/locales/core';

const networksOf = (device: DeviceRecord) =>
  (Object.keys(networks) as Network[]).filter(network => deviceIsa(device, `comm-model/${network}`));

/** How the device is connected, and what can be changed about that. */
export function ConnectionModal({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const [opening] = useState(() => new Newest());
  const [isOpening, setOpening] = useState(false);
  const device = () => read(['records', 'devices', deviceId], { id: deviceId });
  const icon = useTracked(() => connectionIcon(device()));
  const canLink = useTracked(() => canControlBle(device()));
  const isLinked = useTracked(() => isBleConnected(device()));
  const own = useTracked(() => networksOf(device()));

  const close = () => {
    opening.end();
    setOpening(false);
    closeModal(connectionModal);
  };
  const change = (connect: () => Promise<unknown>) => () => {
    close();
    endFlow(deviceId);
    void connect();
  };
  const open = async (network: Network) => {
    setOpening(true);
    await opening.run(signal => openNetworkSettings(device(), network, signal));
    setOpening(false);
  };
  const bluetooth = isLinked
    ? { label: t('disconnect-bluetooth'), onPress: change(returnToCloud) }
    : { label: t('control-via-bluetooth'), onPress: change(() => connectByBluetooth(deviceId)) };
  return (
    <Dialog
      id={connectionModal}
      title={t(`icon.${icon}`)}
      activityIndicator={isOpening}
      contentStyle={!isOpening && { paddingTop: 6, paddingBottom: 0 }}
      onRequestClose={close}
      buttons={[
        ...(isLinked || canLink ? [bluetooth] : []),
        ...own.map(network => ({
          label: t(`updates.update-${network}-settings`),
          disabled: isOpening,
          onPress: () => void open(network),
        })),
        { label: t('cancel'), look: 'text', onPress: close },
      ]}
    />
  );
}
