/*
 * Offers a button that opens a dialog and, once confirmed, removes an owned device or gives up a
 * guest's access. Ownership picks the texts as well as the path: an owner's removal is prepared
 * when the dialog is asked for and carried out on confirming, while a guest's release needs no
 * preparation. The result of a removal is kept as an outcome, which the open dialog explains;
 * errors show through the state of the attempt.
 */
import { Dialog, Notice, TextButton } from '@/components/core';
import { type Removal, askToRemove, releaseAccess } from '@/data/device-settings/remove-device';
import { type TextKey, t as textOf, useT } from '@/locales/core';
import { closeModal, isModalOpen, showModal, useTracked } from '@/db/core';
import { defaultDeviceName, nameAndStreet } from '@/data/device';
import { useId, useRef, useState } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { devicesBehind } from '@/data/device/hubs';
import { isOwner } from '@/data/device/access';
import { useAttemptIn } from '@/components/attempt';
import { visitSignal } from '@/components/screen/current-visit';

const ofOwner = {
  button: 'device-details.remove-device',
  title: 'device-details.remove-device?',
  text: 'device-details.remove-device-info',
  failure: 'device-details.not-removed',
  logId: 'DeleteDevice',
} as const;

/**
 * Sensors and hubs differ from other owned devices in the explaining text alone; title, button,
 * failure and log id come from the base.
 */
const ofSensorOwner = { ...ofOwner, text: 'device-details.remove-sensor-info' } as const;
const ofHubOwner = { ...ofOwner, text: 'device-details.remove-hub-info' } as const;

const ofGuest = {
  button: 'device-details.device-sharing.release-access',
  title: 'device-details.release-access?',
  text: 'device-details.device-sharing.release-access-info',
  failure: 'device-details.not-released',
  logId: 'ReleaseAccess',
} as const;

/** Whoever removes a hub loses more than that; there is nothing if nobody needs it. */
function lostWithHub(hub: DeviceRecord): string | undefined {
  // Joins the names of all devices behind the hub into one sentence and adds a second if a flood
  // sensor is among them. With "Lawn" and "Cellar" behind it, the first sentence gets "Lawn,
  // Cellar". Undefined makes the dialog fall back to the usual hub text.
  const devices = devicesBehind(hub);
  if (devices.length === 0) return undefined;
  const names = devices.map(one => one.name ?? defaultDeviceName(one) ?? textOf('device.name.generic'));
  const hasSensors = devices.some(({ type }) => type === 'flood_sensor');
  return [
    textOf('device-details.remove-hub.offline', names.join(', ')),
    ...(hasSensors ? [textOf('device-details.remove-hub.no-alarms')] : []),
  ].join(' ');
}

/** What people read of a try that didn't take the device away. */
const notices = {
  'out-of-reach': 'device-details.remove-device.keeps-watering',
  kept: 'device-details.remove-device.kept',
  'stays-off': 'device-details.remove-device.stays-off',
  unsure: 'device-details.not-removed',
} as const satisfies Partial<Record<Removal, TextKey>>;

/** Takes the device out of its owner's account, or away from a guest. It stands alone, and asks first. */
export function RemoveDevice({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // It may stand on two screens, one above the other.
  const modal = `remove-device-${useId()}`;
  const isOwned = useTracked(() => isOwner(device));
  // The device's type matters to owners alone: a guest gets the same texts for a sensor, a hub or
  // a timer.
  const ofOwned =
    device.type === 'flood_sensor' ? ofSensorOwner : device.type === 'bridge' ? ofHubOwner : ofOwner;
  const texts = isOwned ? ofOwned : ofGuest;
  const lost = useTracked(() => (isOwned ? lostWithHub(device) : undefined));
  // Undefined before and during a removal, so the dialog shows a notice only for a finished one
  // that ended in something other than 'removed'.
  const [outcome, setOutcome] = useState<Removal>();
  // Holds the function that askToRemove returns between opening the dialog and confirming. It is a
  // ref because nothing on screen depends on it.
  const remove = useRef<ReturnType<typeof askToRemove>>(undefined);
  // A guest's release leaves at the first line and sets no outcome. For an owner the old outcome
  // goes first, so that a second try doesn't run under the notice of the first. A result such as
  // 'kept' is no error while the dialog is open, as the notice tells it; with the dialog closed it
  // is thrown, so that the attempt counts as failed.
  const [state, confirm] = useAttemptIn(modal, async () => {
    if (!isOwned) return releaseAccess(device, visitSignal());
    setOutcome(undefined);
    const result = await remove.current?.(visitSignal());
    setOutcome(result);
    // Who has gone on doesn't read it here.
    if (result !== 'removed' && !isModalOpen(modal)) throw new Error(`Not removed: ${result}`);
  });
  // Each opening starts without the last outcome. For an owner askToRemove has to run before
  // confirm can do anything, and it gets the dialog's id; a guest's dialog is simply shown.
  const ask = () => {
    setOutcome(undefined);
    if (isOwned) remove.current = askToRemove(device, modal);
    else showModal(modal);
  };
  return (
    <>
      <TextButton
        logId={`Ask${texts.logId}`}
        onPress={ask}
        containerStyle={['card', 'pv-0']}
        textStyle="text-alarm"
      >
        {t(texts.button)}
      </TextButton>
      <Dialog
        id={modal}
        title={t(texts.title, isOwned ? (device.name ?? t('device.name.generic')) : nameAndStreet(device))}
        busy={state === 'busy'}
        ends={isOwned ? device.id : undefined}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          {
            label: t(texts.button),
            look: 'red',
            logId: texts.logId,
            onPress: confirm,
          },
        ]}
      >
        {lost ?? t(texts.text)}
        {outcome !== undefined && outcome !== 'removed' && (
          <Notice look="warning">{t(notices[outcome], device.name ?? t('device.name.generic'))}</Notice>
        )}
        {state === 'failed' && <Notice>{t(texts.failure)}</Notice>}
      </Dialog>
    </>
  );
}
