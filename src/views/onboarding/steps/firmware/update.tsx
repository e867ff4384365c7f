/*
 * Two screens over the same UpdateScreen: one updates a device in the course of setup, the other
 * brings back one that got stuck. Both follow the device by idInSetup. After an update, `next`
 * goes on with the setup; after a rescue it calls beginAgain instead.
 */
import { beginAgain, rescue, setUpLater } from '@/data/onboarding/firmware/rescue';
import {
  beginInSetup,
  goOnAfterUpdate,
  idInSetup,
  updateInSetup,
  updateInSetupModal,
} from '@/data/onboarding/firmware/update';
import { read, useTracked } from '@/db/core';
import { AskToUpdateModal } from '@/components/firmware/ask-to-update-modal';
import { FakeUpdateModal } from '@/components/firmware/fake-update-modal';
import { InterstepModal } from '../../interstep-modal';
import { LowBatteryModal } from '@/components/firmware/low-battery-modal';
import { UpdateScreen } from '@/components/firmware/update-screen';
import { isBootloaderMode } from '@/lib/ble/core';
import { updateOf } from '@/data/device/update-state';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

/** A device that waits in its bootloader is of no use in what comes next. */
const isStuck = () => isBootloaderMode(read('onboarding.current-device', {}));

/** A new device gets the newest software before people go on with it. */
export function FirmwareUpdaterScreen() {
  const t = useT();
  const id = useTracked(idInSetup);
  // Tracked, because the device may enter its bootloader while the screen is open. The way to
  // leave then changes from skipping the update to setting the device up later.
  const canGoOn = useTracked(() => !isStuck());
  // Finishing, skipping and turning down any of the three update modals all take this way.
  const goOn = () => void goOnAfterUpdate();
  // Serves the retry and the modals, while the first start comes from focus through beginInSetup.
  // The signal is asked for at the press, so the update is tied to the visit in which it began.
  const update = () => void updateInSetup(visitSignal());
  return (
    <UpdateScreen
      isClosed
      deviceId={id}
      focus={signal => void beginInSetup(signal)}
      onRetry={update}
      done={{ label: t('next'), onPress: goOn }}
      leave={
        canGoOn
          ? { label: t('updates.skip'), onPress: goOn }
          : { label: t('updates.set-up-later'), onPress: setUpLater }
      }
      onReset={() => void beginAgain()}
    >
      <LowBatteryModal onContinue={update} onCancel={goOn} />
      <AskToUpdateModal id={updateInSetupModal} deviceId={id} onUpdate={update} onCancel={goOn} />
      <FakeUpdateModal deviceId={id} onCancel={goOn} onUpdate={update} />
      <InterstepModal />
    </UpdateScreen>
  );
}

/** A device that got stuck in an earlier update is brought back. */
export function BootloaderRecoveryScreen() {
  const t = useT();
  const id = useTracked(idInSetup);
  return (
    <UpdateScreen
      isClosed
      deviceId={id}
      focus={() => {
        // A rescue starts by itself only where no update state is known for the device. One that
        // runs or has ended is left alone when focus comes again, and onRetry is the way to repeat
        // it.
        if (updateOf(id)?.state === undefined) rescue();
      }}
      onRetry={rescue}
      done={{ label: t('next'), onPress: () => void beginAgain() }}
      leave={{ label: t('updates.set-up-later'), onPress: setUpLater }}
      onReset={() => void beginAgain()}
    >
      <InterstepModal />
    </UpdateScreen>
  );
}
