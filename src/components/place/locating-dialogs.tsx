import { locatingModal, notLocatedModal, stopLocating } from '@/data/locating';
import { Dialog } from '../modal/dialog';
import { closeModal } from '@/db/core';
import { useEffect } from 'react';
import { useT } from '@/locales/core';

/** Says that the phone looks where it is, or that it didn't find out. Who leaves the screen ends the search. */
export function LocatingDialogs() {
  const t = useT();
  useEffect(() => stopLocating, []);
  return (
    <>
      <Dialog
        id={locatingModal}
        title={t('address.location')}
        activityIndicator
        onRequestClose={stopLocating}
        buttons={[{ label: t('cancel'), onPress: stopLocating }]}
      >
        {t('address.getting-location')}
      </Dialog>
      <Dialog
        id={notLocatedModal}
        title={t('address.location')}
        buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
      >
        {t('address.getting-location-error')}
      </Dialog>
    </>
  );
}
