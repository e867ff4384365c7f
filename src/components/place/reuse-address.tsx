/*
 * Asks whether the last used address should be taken again and hands it to onReuse on yes. Opening
 * and showing are tied together only by the modal id, so ReuseAddressModal has to be rendered
 * where showReuseAddressModal is called.
 */
import { closeModal, showModal, useRead } from '@/db/core';
import type { Address } from '@/schema/device';
import { Dialog } from '../modal/dialog';
import { addressLines } from '@/util/strings';
import { useT } from '@/locales/core';

const modal = 'reuse-address';

export const showReuseAddressModal = (): void => showModal(modal);

/** Offers the address that people entered last: devices mostly stand in the same garden. */
export function ReuseAddressModal({ onReuse }: { readonly onReuse: (address: Address) => void }) {
  const t = useT();
  const last = useRead('common.last-used-address');
  // With no address stored there is no dialog to open.
  if (last === undefined) return null;
  const reuse = () => {
    onReuse(last);
    closeModal();
  };
  return (
    <Dialog
      id={modal}
      title={t('onboarding.location.reuse-address')}
      buttons={[
        { label: t('no'), onPress: closeModal },
        { label: t('yes'), look: 'main', onPress: reuse },
      ]}
    >
      {addressLines(last)}
    </Dialog>
  );
}
