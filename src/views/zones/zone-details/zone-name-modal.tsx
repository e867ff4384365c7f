/*
 * Edits a zone's name in a dialog that any caller can open through showZoneNameModal. The text is
 * a local draft until save, or submitting the field, hands it to changeZone.
 */
import { Dialog, TextField } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import type { PartProps } from '../shown-zone';
import { changeZone } from '@/data/zones';
import { usePlaceOf } from '@/components/modal/use-place';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { zoneTextNumber } from '@/data/device';

const nameModal = 'edit-zone-name';

export const showZoneNameModal = (): void => showModal(nameModal);

/**
 * Mounted only while the dialog isn't closed. The draft therefore starts from the current
 * zone.name at each opening, and a cancelled one is gone.
 */
function OpenModal({ device, zone }: PartProps) {
  const t = useT();
  const [name, setName] = useState(zone.name);
  const save = () => {
    closeModal();
    // The name is passed on as typed, an empty one too; the placeholder shows the zone's number
    // meanwhile.
    changeZone({ device_id: device.id, station: zone.station }, { name });
  };
  return (
    <Dialog
      id={nameModal}
      title={t('zone.edit-name')}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: t('save'), look: 'main', onPress: save },
      ]}
    >
      <TextField
        autoFocus
        autoCapitalize="sentences"
        placeholder={zoneTextNumber(zone)}
        accessibilityLabel={t('zone.edit-name')}
        value={name}
        onValueChange={setName}
        onSubmit={save}
      />
    </Dialog>
  );
}

/** Asks what the zone is called. An emptied name leaves it with its number. */
export const ZoneNameModal = (part: PartProps) =>
  usePlaceOf(nameModal) === 'closed' ? null : <OpenModal {...part} />;
