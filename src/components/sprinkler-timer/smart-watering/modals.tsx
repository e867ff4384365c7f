/*
 * Holds the four dialogs that explain what smart watering still lacks or rules out. They are
 * mounted together, and each is shown under its own id. Two of them read
 * `forms.smart-preconditions` for the device concerned, and one also for what to do next, so that
 * state has to be written by the time they are shown.
 */
import { closeModal, useRead } from '@/db/core';
import { Dialog } from '../../modal/dialog';
import { getHubUrl } from '@/data/device';
import { helpUrl } from '@/data/help/urls';
import { navigate } from '@/lib/navigation';
import { openLink } from '@/lib/open-link';
import { smartNeedsWeatherModal } from '@/data/smart-watering';
import { useT } from '@/locales/core';

function NeedsConnectionModal() {
  const t = useT();
  return (
    <Dialog
      id="timer-needs-connected"
      title={t('smart-connected-modal-disconnected.title')}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {t('smart-connected-modal-disconnected.message')}
    </Dialog>
  );
}

function NeedsHubModal() {
  const t = useT();
  const asked = useRead('forms.smart-preconditions');
  // A hook has to run on every render, so the path is built even while no device is asked about.
  const device = useRead(['records', 'devices', asked?.['device-id'] ?? '']);
  const shop = device && getHubUrl(device);
  const goOn = asked?.['on-continue'];
  return (
    <Dialog
      id="timer-needs-hub"
      title={t('programs.smart.watering-disabled')}
      buttons={[
        { label: t('buy-now'), onPress: () => void openLink(shop ?? '') },
        {
          label: t('ok'),
          look: 'main',
          // Only this button goes on with what was asked; the one for the shop just opens a link.
          // Closing comes first, so that a dialog which the next step may open is not the one that
          // gets closed.
          onPress: () => {
            closeModal();
            goOn?.();
          },
        },
      ]}
    >
      {t('smart-connected-modal-disconnected-hub.message')}
    </Dialog>
  );
}

function LocationRequiredModal() {
  const t = useT();
  const id = useRead('forms.smart-preconditions.device-id');
  // The dialog is closed before the screen changes, so that it does not stay over the new one.
  // Without a device id the button just closes it.
  const setLocation = () => {
    closeModal();
    if (id !== undefined) navigate('my-tavlo.device-detail.device-location', { id });
  };
  return (
    <Dialog
      id="location-required"
      title={t('location-required-modal.title')}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: t('location-required-modal.set-location'), look: 'main', onPress: setLocation },
      ]}
    >
      {t('location-required-modal.message')}
    </Dialog>
  );
}

/**
 * Its id is a shared constant; the other three ids are spelled out in this module, so whoever
 * shows those must use the same strings.
 */
function NeedsWeatherModal() {
  const t = useT();
  return (
    <Dialog
      id={smartNeedsWeatherModal}
      title={t('smart-watering')}
      buttons={[
        {
          label: t('learn-about-smart-watering'),
          onPress: () => void openLink(helpUrl('smart-watering')),
        },
        { label: t('ok'), look: 'main', onPress: closeModal },
      ]}
    >
      {t('device-details.weather-delays.smart-message')}
    </Dialog>
  );
}

/** What smart watering has to say, on whichever screen it is asked for. They stand once in the root component. */
export const SmartWateringModals = () => (
  <>
    <NeedsConnectionModal />
    <NeedsHubModal />
    <LocationRequiredModal />
    <NeedsWeatherModal />
  </>
);
