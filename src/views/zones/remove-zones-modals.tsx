/*
 * Asks for confirmation before one zone or all zones are removed. The two show functions only put
 * a modal's id in the store; the dialog with that id appears where RemoveZonesModals is rendered,
 * so a screen needs both. What removal means is left to the callbacks.
 */
import { closeModal, showModal } from '@/db/core';
import { Dialog } from '@/components/core';
import { useT } from '@/locales/core';

const removeOneModal = 'delete-zone';
const removeAllModal = 'delete-all-zones';

export const showRemoveSingleZoneModal = (): void => showModal(removeOneModal);
export const showRemoveAllZonesModal = (): void => showModal(removeAllModal);

interface RemoveZonesModalsProps {
  /** The zone that people want to remove. */
  readonly name: string;
  readonly onRemoveOne: () => void;
  readonly onRemoveAll: () => void;
}

/** What goes with a zone is told before it goes. */
export function RemoveZonesModals({ name, onRemoveOne, onRemoveAll }: RemoveZonesModalsProps) {
  const t = useT();
  // Both dialogs share these buttons and differ only in the callback that the red one runs.
  const buttons = (remove: () => void) =>
    [
      { label: t('cancel'), onPress: closeModal },
      {
        label: t('delete'),
        look: 'red',
        onPress: () => {
          // The dialog closes first, so it is already dismissed when the callback opens something
          // else or leaves the screen.
          closeModal();
          remove();
        },
      },
    ] as const;
  return (
    <>
      <Dialog id={removeOneModal} title={t('zone.delete-zone', name)} buttons={buttons(onRemoveOne)}>
        {t('zones.delete-one-zones-warning')}
      </Dialog>
      <Dialog id={removeAllModal} title={t('zone.delete-all-zones')} buttons={buttons(onRemoveAll)}>
        {t('zones.delete-all-zones-warning')}
      </Dialog>
    </>
  );
}
