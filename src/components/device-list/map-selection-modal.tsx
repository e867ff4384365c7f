import { endSelection, mapDevices, startSelection } from '@/data/device-list';
import { Dialog } from '../modal/dialog';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

export const mapSelectionModal = 'map-selection-modal';

/** Which devices the map is to show: all in the list, or those that people choose. */
export function MapSelectionModal() {
  const t = useT();
  const isChoosing = useRead('forms.device-list.multi-select?') === true;
  return (
    <Dialog
      id={mapSelectionModal}
      buttons={
        isChoosing
          ? [
              { label: t('devices.pro-map-selection'), look: 'main', onPress: mapDevices },
              { label: t('cancel'), onPress: endSelection },
            ]
          : [
              { label: t('devices.pro-map-all'), look: 'main', onPress: mapDevices },
              { label: t('devices.pro-choose'), onPress: startSelection },
            ]
      }
    />
  );
}
