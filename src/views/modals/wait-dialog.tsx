import { readActiveDevice, useRead } from '@/db/core';
import { Dialog } from '@/components/core';
import type { DialogButton } from '@/components/modal/card';
import { goOn } from '@/data/form';
import { metaWateringStatus } from '@/data/watering-status';
import { savingModal } from '@/data/form';
import { stopWatering } from '@/data/command/water';
import { useAtThisSecond } from '@/data/watering-status';
import { useT } from '@/locales/core';

function wateringDeviceId(): string | undefined {
  const device = readActiveDevice();
  return device !== undefined && metaWateringStatus(device).isWatering ? device.id : undefined;
}

interface WaitDialogProps {
  readonly id: string;
  readonly title: string;
  /** What people should know or do meanwhile. */
  readonly text?: string;
  /** What it means to wait no longer. */
  readonly goOnLabel?: string;
}

/** Says what `holdWhile` and `showWhile` hold people back for. The water can be stopped at once, and nobody waits long. */
export function WaitDialog({ id, title, text, goOnLabel }: WaitDialogProps) {
  const t = useT();
  const isLong = useRead('forms.long-waits')?.includes(id) === true;
  const watering = useAtThisSecond(wateringDeviceId);
  const leave = () => goOn(id);
  const stop: DialogButton = {
    label: t('stop-watering'),
    look: 'red',
    onPress: () => watering !== undefined && void stopWatering(watering),
  };
  const buttons = [
    ...(watering === undefined ? [] : [stop]),
    ...(isLong ? [{ label: goOnLabel ?? t('go-on'), look: 'main', onPress: leave } as const] : []),
  ];
  return (
    <Dialog
      id={id}
      title={title}
      activityIndicator
      buttons={buttons.length > 0 ? buttons : undefined}
      onRequestClose={isLong ? leave : () => {}}
    >
      {text}
    </Dialog>
  );
}

/** Shows that something is being saved, for as long as that takes. It stands once in the root component. */
export const SavingDialog = () => <WaitDialog id={savingModal} title={useT()('saving')} />;
