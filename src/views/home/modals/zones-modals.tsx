import { Dialog, Text } from '@/components/core';
import { closeModal, showModal, showModalIfFree } from '@/db/core';
import { MovingPicture } from '@/components/art/moving-picture';
import { NoZonesDialog } from '@/views/modals/no-zones-dialog';
import { useT } from '@/locales/core';

const noZonesModal = 'home.no-zones';
const moreZonesModal = 'more-zones-than-num-stations';

/** There is nothing to water yet: leads to the zones. */
export const showNothingToWaterModal = (): void => showModal(noZonesModal);

/** A controller has more zones than it can water; told only while no other dialog is open. */
export const showMoreZonesModal = (): boolean => showModalIfFree(moreZonesModal);

/** Both dialogs about the number of zones. */
export function ZonesModals() {
  const t = useT();
  return (
    <>
      <NoZonesDialog id={noZonesModal}>{t('home.zones-needed-to-water')}</NoZonesDialog>
      <Dialog
        id={moreZonesModal}
        title={t('home.more-zones-than-num-stations.title')}
        contentStyle="align-center"
        buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
      >
        <MovingPicture name="warning" size={72} />
        <Text style={['base-text', 'text-center']}>{t('home.more-zones-than-num-stations')}</Text>
      </Dialog>
    </>
  );
}
