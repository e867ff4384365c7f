import { Dialog } from '@/components/core';
import { closeModal } from '@/db/core';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

function openZones(): void {
  closeModal();
  navigate('zones.core');
}

interface NoZonesDialogProps {
  readonly id: string;
  /** What people need zones for. */
  readonly children: string;
}

/** Says that there are no zones yet, and leads to where people choose them. */
export function NoZonesDialog({ id, children }: NoZonesDialogProps) {
  const t = useT();
  return (
    <Dialog
      id={id}
      title={t('no-zones.title')}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: t('zones'), look: 'main', logId: 'open-zones', onPress: openZones },
      ]}
    >
      {children}
    </Dialog>
  );
}
