/*
 * Offers a pretended update and goes on as after a real question. Refusing or dismissing ends in
 * onCancel; agreeing ends in onUpdate only if fakeUpdate gives a true result.
 */
import { fakeUpdate, fakeUpdateModal } from '@/data/firmware/begin';
import { Dialog } from '../modal/dialog';
import { closeModal } from '@/db/core';
import { useT } from '@/locales/core';

interface FakeUpdateModalProps {
  readonly deviceId: string;
  readonly onUpdate: () => void;
  readonly onCancel?: () => void;
}

/** Lets developers see an update of a device that needs none. */
export function FakeUpdateModal({ deviceId, onUpdate, onCancel }: FakeUpdateModalProps) {
  const t = useT();
  const refuse = () => {
    closeModal();
    onCancel?.();
  };
  const fake = async () => {
    // Closes before the wait, so the dialog can't be pressed again while fakeUpdate runs.
    closeModal();
    if (await fakeUpdate(deviceId)) onUpdate();
    else onCancel?.();
  };
  return (
    <Dialog
      id={fakeUpdateModal}
      title={t('updates.fake')}
      onRequestClose={refuse}
      buttons={[
        { label: t('updates.fake.no'), onPress: refuse },
        { label: t('updates.fake.yes'), look: 'main', onPress: () => void fake() },
      ]}
    >
      {t('updates.fake.text')}
    </Dialog>
  );
}
