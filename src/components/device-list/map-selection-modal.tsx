import { Button, OutlineButton } from '../buttons/button';
import { closeModal, useRead } from '@/db/core';
import { endSelection, mapDevices, startSelection } from '@/data/device-list';
import { Dialog } from '../modal/dialog';
import { Footer } from '../page/page';
import { useT } from '@/locales/core';

export const mapSelectionModal = 'map-selection-modal';

/** Which devices the map is to show: all in the list, or those that people choose. */
export function MapSelectionModal() {
  const t = useT();
  return (
    <Dialog
      id={mapSelectionModal}
      title={t('devices.pro-map')}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: t('devices.pro-choose'), onPress: startSelection },
        { label: t('devices.pro-map-all'), look: 'main', onPress: mapDevices },
      ]}
    />
  );
}

/** Stands below the list while people choose: how many it is so far, and how to go on. */
export function MapSelectionFooter() {
  const t = useT();
  const count = useRead('forms.device-list.selected')?.length ?? 0;
  return (
    <Footer>
      <Button logId="show-chosen-on-map" disabled={count === 0} onPress={mapDevices}>
        {count === 0 ? t('devices.pro-choose') : t('devices.pro-map-selection', count)}
      </Button>
      <OutlineButton onPress={endSelection}>{t('cancel')}</OutlineButton>
    </Footer>
  );
}
