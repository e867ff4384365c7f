/*
 * Provides the two dialogs for moving a device to another group, one to wait with and one that
 * tells of a problem. The stored `forms.group-move` feeds them: its problem picks the title, text
 * and buttons, and its ids let people try again.
 */
import { closeModal, useRead } from '@/db/core';
import { moveFailedModal, moveToDeviceGroup, movingModal } from '@/data/device-settings/move-to-group';
import { Dialog } from '@/components/core';
import type { MoveProblem } from '@/schema/forms/devices';
import { WaitDialog } from './wait-dialog';
import { useT } from '@/locales/core';

/** Trying again wouldn't help with these problems. */
const isFinal = (problem: MoveProblem) => problem === 'no-hub' || problem === 'not-heard';

/**
 * Decides the title alone, while `isFinal` decides the buttons. So 'not-heard' is called
 * unfinished but offers just OK, whereas 'unfinished' has the same title and can be tried again.
 */
const hasBegun = (problem: MoveProblem) => problem === 'unfinished' || problem === 'not-heard';

/** Tell how a device gets to another group, wherever people are by then. */
export function GroupMoveModals() {
  const t = useT();
  // With nothing stored, `problem` is undefined and the failure dialog isn't rendered at all.
  const { device_id, mesh_id, problem } = useRead('forms.group-move') ?? {};
  const tryAgain = () => {
    // The failure dialog is closed before the move starts again, so it doesn't stand in the way of
    // the waiting one. If either id is missing, closing is all that happens.
    closeModal(moveFailedModal);
    if (device_id !== undefined && mesh_id !== undefined) void moveToDeviceGroup(device_id, mesh_id);
  };
  return (
    <>
      <WaitDialog
        id={movingModal}
        title={t('device-details.moving')}
        text={t('device-details.moving.text')}
      />
      {problem !== undefined && (
        <Dialog
          id={moveFailedModal}
          title={t(hasBegun(problem) ? 'device-details.move-unfinished' : 'device-details.move-failed')}
          buttons={
            isFinal(problem)
              ? [{ label: t('ok'), look: 'main', onPress: closeModal }]
              : [
                  { label: t('not-now'), onPress: closeModal },
                  { label: t('try-again'), look: 'main', onPress: tryAgain },
                ]
          }
        >
          {t(`device-details.move-failed.${problem}`)}
        </Dialog>
      )}
    </>
  );
}
