/*
 * Edits the watering restrictions of the new device in the smart setup, and goes on only if they
 * are accepted. The edits are written through the cursor, which is why `acceptRestrictions` takes
 * no arguments.
 */
import { acceptRestrictions, smartSetupPath } from '@/data/onboarding/smart-setup/step';
import { closeModal, showModal, useCursor } from '@/db/core';
import { Dialog } from '@/components/core';
import { SmartWateringRestrictions } from '@/components/sprinkler-timer/smart-watering/restrictions';
import { StepScreen } from '../../step-screen';
import { useT } from '@/locales/core';

/**
 * Ties `showModal` to the dialog below.
 */
const halfTimeModal = 'new-device-time-restriction-issue';

/** When smart watering must leave the new device's garden alone. */
export function WateringRestrictionsScreen() {
  const t = useT();
  const [restrictions, setRestrictions] = useCursor(`${smartSetupPath}.watering-restrictions`);
  const goOn = () => {
    // A false result means that the restrictions were refused: people stay here and the dialog
    // tells why. On success nothing more is done here, so going on is up to `acceptRestrictions`.
    if (!acceptRestrictions()) showModal(halfTimeModal);
  };
  return (
    <StepScreen question={t('onboarding.smart-setup.when-not')} next={{ label: t('next'), onPress: goOn }}>
      <SmartWateringRestrictions value={restrictions} onValueChange={setRestrictions} />
      <Dialog id={halfTimeModal} buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}>
        {t('smart-watering-restrictions.time-restriction-issue')}
      </Dialog>
    </StepScreen>
  );
}
