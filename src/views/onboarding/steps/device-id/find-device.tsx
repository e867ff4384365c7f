/*
 * Asks whether the device is switched on, then searches for it and leads on by the outcome.
 * `useSearch` holds the state that the dialog shows, and `stop` ends the search, so each way out
 * that leaves it unfinished calls `stop` first. What the dialog says and offers after a vain
 * search depends on whether one of the user's own devices was heard.
 */
import { connectToTimerAp, leaveOwnWifi } from '@/data/onboarding/device-id/timer-wifi';
import { hasNext, passOver } from '@/data/onboarding/finish-setup';
import {
  heardDevices,
  mayLackBluetooth,
  modelToFind,
  ownRecordOf,
} from '@/data/onboarding/device-id/candidates';
import { useRead, useTracked } from '@/db/core';
import { FlowImage } from '../../flow-image';
import { SearchDialog } from './search-dialog';
import { StepScreen } from '../../step-screen';
import { View } from '@/components/core';
import { WifiPairingOption } from './wifi-pairing-option';
import { defaultDeviceName } from '@/data/device';
import { findDevice } from '@/data/onboarding/device-id/find';
import { navigate } from '@/lib/navigation';
import { showFound } from '@/data/onboarding/device-id/choose';
import { usePictureSize } from '@/components/hooks/short-window';
import { useSearch } from './use-search';
import { useT } from '@/locales/core';

/** Asks people to go to their device, then looks for it. */
export function FindDeviceScreen() {
  const t = useT();
  const flow = useRead('onboarding.flow');
  const isSecond = (useRead('onboarding.devices-onboarded')?.length ?? 0) > 0;
  const pictureSize = usePictureSize(220);
  const { state, search, stop } = useSearch();
  // Takes the first heard device that already has a record. Those without one become an empty
  // list, which `flatMap` drops: of three heard, where only the last two are known, `own` is the
  // second; with none known it is undefined.
  const [own] = useTracked(() => heardDevices(modelToFind()).flatMap(record => ownRecordOf(record) ?? []));
  // The search is ended before the screen changes, so that a late find can't pull people away from
  // the reset page.
  const setUpAnew = () => {
    stop();
    navigate('onboarding.device-id.reset');
  };
  const joinOwnWifi = () => {
    stop();
    void connectToTimerAp();
  };
  // The way over the timer's own Wi-Fi, offered only where Bluetooth may be lacking; otherwise the
  // dialog gets no extra button.
  const withoutBluetooth = useTracked(mayLackBluetooth)
    ? { label: t('onboarding.device.cant-see-device'), logId: 'timer-wifi', onPress: joinOwnWifi }
    : undefined;
  // Used only when an own device was heard. If the set-up has more to come, that device can be
  // passed over; if not, it can be set up anew.
  const other = useTracked(hasNext)
    ? {
        label: t('onboarding.device.now-hose-timer'),
        logId: 'pass-over',
        onPress: () => own && passOver(own),
      }
    : { label: t('onboarding.device.set-up-anew'), logId: 'set-up-anew', onPress: setUpAnew };
  // Only these two outcomes change the screen. With any other, or with no result at all, people
  // stay here and the dialog speaks for the search. The retry button runs the same function.
  const find = async () => {
    const found = await search(findDevice);
    if (found?.outcome === 'found') showFound(found.device);
    if (found?.outcome === 'in-use') navigate('onboarding.device-id.reset');
  };
  // `own` picks both the text and the extra button, so the two always fit together: with an own
  // device the text names it, by its default name if it has none, and `other` is offered; without
  // one the text is about power and the button, if any, is the Wi-Fi way.
  return (
    <StepScreen
      question={t(
        isSecond ? 'onboarding.device.is-hose-timer-on' : 'onboarding.device.before-setup-is-device-on',
      )}
      why={t('onboarding.device.is-device-on-and-ready?')}
      focus={leaveOwnWifi}
      next={{
        label: t('onboarding.device.my-device-is-on'),
        logId: 'find-device',
        onPress: () => void find(),
      }}
      others={<WifiPairingOption />}
    >
      <View style={['align-center', 'pt-20']}>
        <FlowImage flow={flow} size={pictureSize} />
      </View>
      <SearchDialog
        state={state}
        notFound={
          own === undefined
            ? t('onboarding.device.device-is-powered-on')
            : t('onboarding.device.only-yours-near', own.name ?? defaultDeviceName(own))
        }
        other={own === undefined ? withoutBluetooth : other}
        onCancel={stop}
        onRetry={() => void find()}
      />
    </StepScreen>
  );
}
