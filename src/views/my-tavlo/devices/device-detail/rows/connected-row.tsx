import { type ComponentProps, useId } from 'react';
import { Dialog, Row } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import { isCloudConnected, isCloudLinkKnown, isConnected } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { useT } from '@/locales/core';

const reaches = {
  any: [isConnected, 'settings-disconnected-modal.message'],
  cloud: [isCloudConnected, 'settings-cloud-disconnected-modal.message'],
} as const;

interface ConnectedRowProps extends Omit<ComponentProps<typeof Row>, 'onPress'> {
  readonly device: DeviceRecord;
  /** How the device hears of the setting: from the phone or the cloud, or from the cloud alone. */
  readonly by: keyof typeof reaches;
  readonly onOpen: () => void;
}

/** Leads to a setting that a device out of reach hears of only later: people read that before, and go on. */
export function ConnectedRow({ device, by, onOpen, ...row }: ConnectedRowProps) {
  const t = useT();
  const modal = `disconnected-${useId()}`;
  const [isReached, message] = reaches[by];
  const goOn = () => {
    closeModal();
    onOpen();
  };
  // As long as its hub isn't loaded nobody can say that it is out of reach.
  const press = () => (isReached(device) || !isCloudLinkKnown(device) ? onOpen() : showModal(modal));
  return (
    <>
      <Row {...row} onPress={press} />
      <Dialog
        id={modal}
        title={t('settings-disconnected-modal.title')}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          { label: t('go-on'), look: 'main', onPress: goOn },
        ]}
      >
        {t(message)}
      </Dialog>
    </>
  );
}
