import { closeModal, readDevice, showModal, useTracked } from '@/db/core';
import { canControlBle, isBleConnected } from '@/data/device';
import { connectByBluetooth, networksOf, openNetworkSettings, returnToCloud } from './connect';
import { Dialog } from '@/components/core';
import { endFlow } from '@/data/flow-data';
import { useConnection } from './use-connection';
import { useT } from '@/locales/core';

const connectionModal = 'home.connection-modal';

export const showConnectionModal = (): void => showModal(connectionModal);

/** How the device is connected, and what can be changed about that. */
export function ConnectionModal({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const { icon } = useConnection(deviceId);
  const canLink = useTracked(() => canControlBle(readDevice(deviceId)));
  const isLinked = useTracked(() => isBleConnected(readDevice(deviceId)));
  const networks = useTracked(() => networksOf(readDevice(deviceId)));

  const change = (connect: () => Promise<unknown>) => () => {
    closeModal(connectionModal);
    endFlow(deviceId);
    void connect();
  };
  const bluetooth = isLinked
    ? { label: t('disconnect-bluetooth'), onPress: change(returnToCloud) }
    : { label: t('control-via-bluetooth'), onPress: change(() => connectByBluetooth(deviceId)) };
  return (
    <Dialog
      id={connectionModal}
      title={t(`icon.${icon}`)}
      contentStyle={{ paddingTop: 6, paddingBottom: 0 }}
      buttons={[
        ...(isLinked || canLink ? [bluetooth] : []),
        ...networks.map(network => ({
          label: t(`updates.update-${network}-settings`),
          onPress: change(() => openNetworkSettings(deviceId, network)),
        })),
        { label: t('cancel'), look: 'text', onPress: closeModal },
      ]}
    />
  );
}
