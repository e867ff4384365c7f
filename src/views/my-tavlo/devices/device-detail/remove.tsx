import { Dialog, Notice, TextButton } from '@/components/core';
import { closeModal, showModal, useTracked } from '@/db/core';
import { releaseAccess, removeDevice } from '@/data/device-settings/remove-device';
import type { DeviceRecord } from '@/schema/device';
import { isOwner } from '@/data/device/access';
import { useAttempt } from '@/components/attempt';
import { useId } from 'react';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

const ofOwner = {
  button: 'device-details.remove-device',
  title: 'device-details.remove-device?',
  text: 'device-details.remove-device-info',
  failure: 'device-details.not-removed',
  logId: 'DeleteDevice',
} as const;

const ofGuest = {
  button: 'device-details.device-sharing.release-access',
  title: 'device-details.release-access?',
  text: 'device-details.device-sharing.release-access-info',
  failure: 'device-details.not-released',
  logId: 'ReleaseAccess',
} as const;

/** Takes the device out of its owner's account, or away from a guest. It stands alone, and asks first. */
export function RemoveDevice({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // It may stand on two screens, one above the other.
  const modal = `remove-device-${useId()}`;
  const isOwned = useTracked(() => isOwner(device));
  const texts = isOwned ? ofOwner : ofGuest;
  const [state, confirm] = useAttempt(() =>
    isOwned ? removeDevice(device, visitSignal()) : releaseAccess(device, visitSignal()),
  );
  return (
    <>
      <TextButton
        logId={texts.logId}
        onPress={() => showModal(modal)}
        containerStyle={['card', 'pv-0']}
        textStyle="text-alarm"
      >
        {t(texts.button)}
      </TextButton>
      <Dialog
        id={modal}
        title={t(texts.title, device.name ?? t('device.name.generic'))}
        activityIndicator={state === 'busy'}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          {
            label: t(texts.button),
            look: 'red',
            logId: `${texts.logId}-confirm`,
            disabled: state === 'busy',
            onPress: confirm,
          },
        ]}
      >
        {t(texts.text)}
        {state === 'failed' && <Notice>{t(texts.failure)}</Notice>}
      </Dialog>
    </>
  );
}
