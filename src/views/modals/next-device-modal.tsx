import { closeModal, readActiveDevice, useTracked } from '@/db/core';
import { Dialog } from '@/components/core';
import { nameAndStreet } from '@/data/device';
import { nextDeviceModal } from '@/data/device-settings/remove-device';
import { useT } from '@/locales/core';

/** Says which device is in use now that people have given up the one before. */
export function NextDeviceModal() {
  const t = useT();
  const name = useTracked(() => {
    const device = readActiveDevice();
    return device && nameAndStreet(device);
  });
  if (name === undefined) return null;
  return (
    <Dialog
      id={nextDeviceModal}
      title={t('home.next-device.title', name)}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {t('home.next-device.body')}
    </Dialog>
  );
}
