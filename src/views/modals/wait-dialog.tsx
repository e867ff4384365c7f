import { goOn, savingModal } from '@/data/form';
import { Dialog } from '@/components/core';
import { usePlaceOf } from '@/components/modal/use-place';
import { useRead } from '@/db/core';
import { useStopButtons } from '@/components/sprinkler-timer/stop-button';
import { useT } from '@/locales/core';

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
  const stop = useStopButtons(usePlaceOf(id) !== 'closed');
  const leave = () => goOn(id);
  const buttons = [
    ...stop,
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
