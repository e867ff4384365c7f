import { Dialog, TextField } from '@/components/core';
import { closeModal } from '@/db/core';
import { usePlaceOf } from '@/components/modal/use-place';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface ZoneNameProps {
  readonly id: string;
  readonly title: string;
  /** What the zone is called without a name. */
  readonly number: string;
  readonly name: string | undefined;
  /** On the button that takes the name. */
  readonly done: string;
  readonly onName: (name: string | undefined) => void;
}

function OpenModal({ id, title, number, name: known, done, onName }: ZoneNameProps) {
  const t = useT();
  const [name, setName] = useState(known);
  const finish = () => {
    closeModal();
    onName(name);
  };
  return (
    <Dialog
      id={id}
      title={title}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: done, look: 'main', onPress: finish },
      ]}
    >
      <TextField
        autoFocus
        autoCapitalize="sentences"
        placeholder={number}
        accessibilityLabel={t('onboarding.zone-name.name')}
        value={name}
        onValueChange={setName}
        onSubmit={finish}
      />
    </Dialog>
  );
}

/** Asks what a zone is called. Each time it begins with the name that the zone has; without one it keeps its number. */
export const ZoneNameModal = (props: ZoneNameProps) =>
  usePlaceOf(props.id) === 'closed' ? null : <OpenModal {...props} />;
