/*
 * Lets people edit the times in which a timer must not water. Focus opens the form for the device,
 * the editor reads and writes it through a cursor at `path`, and leaving either saves the form or
 * is held back by a dialog.
 */
import { Dialog, Page, Screen, saveBeforeLeaving } from '@/components/core';
import { closeModal, read, showModal, useCursor } from '@/db/core';
import { isValidTimeRestriction, openRestrictions, restrictionsForm } from '@/data/smart-watering';
import { SmartWateringRestrictions } from '@/components/sprinkler-timer/smart-watering/restrictions';
import { useT } from '@/locales/core';

const issueModal = 'time-restriction-issue';
const path = 'forms.watering-restrictions.data.restricted_frequency';

interface SmartWaterRestrictionsScreenProps {
  readonly 'device-id': string;
}

/** When the timer must not water. Leaving it saves what was changed; half a time can't be saved. */
export function SmartWaterRestrictionsScreen({ 'device-id': id }: SmartWaterRestrictionsScreenProps) {
  const t = useT();
  const [restrictions, setRestrictions] = useCursor(path);
  return (
    <Screen
      focus={() => openRestrictions(id)}
      beforeRemove={event => {
        // Reads the form at the moment of leaving, so the last entry counts. If the times are not
        // valid, `preventDefault` keeps the screen open; OK then closes only the dialog, and
        // people can complete the time or take it out.
        if (isValidTimeRestriction(read(path))) return saveBeforeLeaving(event, restrictionsForm);
        event.preventDefault();
        showModal(issueModal);
      }}
    >
      <Page>
        <SmartWateringRestrictions value={restrictions} onValueChange={setRestrictions} />
      </Page>
      <Dialog id={issueModal} buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}>
        {t('smart-watering-restrictions.time-restriction-issue')}
      </Dialog>
    </Screen>
  );
}
