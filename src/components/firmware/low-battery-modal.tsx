import { Dialog } from '../modal/dialog';
import { closeModal } from '@/db/core';
import { lowBatteryModal } from '@/data/firmware/begin';
import { useIsShown } from '../hooks/shown';
import { useT } from '@/locales/core';

interface LowBatteryModalProps {
  readonly onContinue: () => void;
  readonly onCancel?: () => void;
}

/** Comes before an update: a battery that dies meanwhile leaves the device without software. */
export function LowBatteryModal({ onContinue, onCancel }: LowBatteryModalProps) {
  const t = useT();
  const isShown = useIsShown();
  const close = (then?: () => void) => () => {
    closeModal();
    then?.();
  };
  // Home and the page of an update both have it.
  if (!isShown) return null;
  return (
    <Dialog
      id={lowBatteryModal}
      title={t('updates.low-battery.title')}
      onRequestClose={close(onCancel)}
      buttons={[
        { label: t('updates.anyway'), logId: 'update-anyway', onPress: close(onContinue) },
        { label: t('updates.not-now'), look: 'main', onPress: close(onCancel) },
      ]}
    >
      {t('updates.low-battery.body')}
    </Dialog>
  );
}
