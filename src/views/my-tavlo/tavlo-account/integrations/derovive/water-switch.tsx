/*
 * Turns the water on at once but asks before shutting it. Either way `start` notes the wanted
 * position and runs `turn`, which keeps a waiting dialog open while `toggleWater` works. The
 * switch itself moves when the tracked valve changes, and a failed attempt shows a notice below
 * it.
 */
import { Dialog, Notice, Row, Section, Switch } from '@/components/core';
import { closeModal, showModal, useTracked } from '@/db/core';
import { getDeroviveDevice, isWaterOn } from '@/data/derovive';
import { MovingPicture } from '@/components/art/moving-picture';
import { toggleWater } from '@/data/derovive/water';
import { useAttempt } from '@/components/attempt';
import { useRef } from 'react';
import { useT } from '@/locales/core';

const confirmModal = 'close-confirm-valve-modal';
const openingModal = 'opening-valve-modal';
const closingModal = 'closing-valve-modal';

/** Opens and shuts the valve by hand; it shows what the valve reports, not what was asked for. */
export function DeroviveWaterSwitch({ valveId }: { readonly valveId: string }) {
  const t = useT();
  const valve = useTracked(() => getDeroviveDevice(valveId));
  // A valve that is not in the store reads as off, but the switch is disabled then, so this cannot
  // lead to an opening.
  const isOn = valve !== undefined && isWaterOn(valve);
  // A ref and not state: `start` sets it and calls `turn` straight after, when a new state value
  // would not have been rendered yet.
  const target = useRef(false);
  const [state, turn] = useAttempt(async signal => {
    // Kept in a constant so that the dialog closed at the end is the one opened here.
    const modal = target.current ? openingModal : closingModal;
    showModal(modal);
    try {
      await toggleWater(valveId, target.current, signal);
    } finally {
      // Also runs when `toggleWater` rejects. The waiting dialogs have no buttons, so one left
      // open would block the person; the error still reaches `useAttempt`.
      closeModal(modal);
    }
  });
  // Not just the other way round: the valve may have turned by itself since people were asked.
  const start = (isOpen: boolean) => {
    target.current = isOpen;
    turn();
  };
  return (
    <>
      <Section>
        <Row
          title={t('my-tavlo.integrations.derovive.water-status', t(isOn ? 'on' : 'off'))}
          text={t('derovive.switch-water-source-info')}
          right={
            <Switch
              accessibilityLabel={t('water')}
              disabled={state === 'busy' || valve === undefined}
              value={isOn}
              onValueChange={() => (isOn ? showModal(confirmModal) : start(true))}
            />
          }
        />
      </Section>
      <Notice>{state === 'failed' ? t('derovive.valve-silent') : undefined}</Notice>
      <Dialog
        id={confirmModal}
        title={t('are-you-sure?')}
        contentStyle="align-center"
        buttons={[
          { label: t('cancel'), logId: 'CancelDeroviveValve', onPress: closeModal },
          {
            label: t('derovive.shut'),
            look: 'red',
            logId: 'CloseDeroviveValve',
            // Say the valve shuts by itself while the question is open: `isOn` is then false, and
            // `!isOn` would open it again. A fixed false keeps to what was asked.
            onPress: () => start(false),
          },
        ]}
      >
        <MovingPicture name="warning" size={96} />
        {t('derovive.main-shut-off-confirm')}
      </Dialog>
      <Dialog id={openingModal} title={t('derovive.updating-derovive-valve')} activityIndicator>
        {t('derovive.opening-valve')}
      </Dialog>
      <Dialog id={closingModal} title={t('derovive.updating-derovive-valve')} activityIndicator>
        {t('derovive.closing-valve')}
      </Dialog>
    </>
  );
}
