/*
 * Asks for a zone's name in a dialog that exists only while it is open. NewZoneNameModal watches
 * the modal's place and mounts OpenModal when it is no longer closed. The text typed lives in
 * OpenModal until it is saved, so cancelling drops it.
 */
import { Dialog, TextField } from '@/components/core';
import type { Zone } from '@/schema/device';
import { closeModal } from '@/db/core';
import { usePlaceOf } from '@/components/modal/use-place';
import { useState } from 'react';
import { useT } from '@/locales/core';

export const zoneNameModal = 'new-zone-name';

interface NameProps {
  readonly zone: Zone;
  readonly onName: (name: string | undefined) => void;
}

function OpenModal({ zone, onName }: NameProps) {
  const t = useT();
  // The state takes the zone's name only on mounting. Keeping the dialog mounted while closed
  // would bring back the text from the last time.
  const [name, setName] = useState(zone.name);
  const number = t('zone-x', zone.station);
  // Both the button and the keyboard's submit end here. The name is handed on as typed, and may be
  // undefined if the zone had none and nothing was entered.
  const save = () => {
    closeModal();
    onName(name);
  };
  return (
    <Dialog
      id={zoneNameModal}
      title={t('zone-test.jnv.what-is-it-called', number)}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: t('done'), look: 'main', onPress: save },
      ]}
    >
      <TextField
        autoFocus
        autoCapitalize="sentences"
        placeholder={number}
        accessibilityLabel={t('onboarding.zone-name.name')}
        value={name}
        onValueChange={setName}
        onSubmit={save}
      />
    </Dialog>
  );
}

/** Asks what the zone is called. Each time it begins with the name that the zone has. */
export const NewZoneNameModal = (props: NameProps) =>
  usePlaceOf(zoneNameModal) === 'closed' ? null : <OpenModal {...props} />;
