/*
 * Ends a set-up by turning the route's flags, the stored user preferences and the barred state
 * into one sentence and two or three buttons. The flags are ranked twice, once for the sentence
 * and once for the buttons, so a change to one ranking usually has to be matched in the other. The
 * ways home, to the programs and to another device pass through `after`, which holds them back
 * behind a dialog while the device is still activating; the dialog's button then runs the one that
 * was held.
 */
import { DeviceImage, Dialog, OutlineButton, TextButton } from '@/components/core';
import { allDoneToDestination, isStillActivating } from '@/data/onboarding/leave-setup';
import { closeModal, read, showModal, useRead } from '@/db/core';
import type { RouteTable } from '@/schema/routes';
import { StepScreen } from './step-screen';
import { UnwateredZones } from '@/components/sprinkler-timer/unwatered-zones';
import { navigate } from '@/lib/navigation';
import { setUpHub } from '@/data/onboarding/setup-flow';
import { showProgramsIntroModal } from '@/views/programs/dialogs';
import { useIsBarred } from '@/components/hooks/barred';
import { usePictureSize } from '@/components/hooks/short-window';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * The same id opens the dialog through `showModal` and marks the `Dialog` at the end of the
 * screen, so both have to use this constant.
 */
const activatingModal = 'sim-card-in-progress';

/** The end of a set-up, and what people can do now. */
export function CongratsScreen({
  dry = [],
  'all-dry?': isAllDry = false,
  'hub?': isHub = false,
  'has-sensors?': hasSensors = false,
  'sensor?': isSensor = false,
  'mute?': isMute = false,
}: RouteTable['onboarding.finish.congrats-all-done']) {
  const t = useT();
  const width = usePictureSize(220);
  // The way on that waits for the dialog to be confirmed; undefined until a press has been held
  // back.
  const [goOn, setGoOn] = useState<() => void>();
  // The pass ends while this page is still to be seen.
  const [device] = useState(() => read('onboarding.devices-onboarded')?.at(-1));
  // An empty list means nothing is dry, even if `all-dry?` is set: the list decides, and that flag
  // only tells partly from wholly dry.
  const isDry = dry.length > 0;
  const isPartlyDry = isDry && !isAllDry;
  const isLoneHub = isHub && !hasSensors;
  const preferences = useRead('records.user')?.preferences;
  // Before these are loaded nobody knows.
  const wantsNoMessages = preferences !== undefined && preferences.push_notifications !== true;
  const isBarred = useIsBarred();
  // A hub with sensors counts even when `mute?` is set, a sensor alone only when it isn't. Loaded
  // preferences without `push_notifications` count as no messages, since only `true` passes.
  const isQuiet = (hasSensors || (isSensor && !isMute)) && (wantsNoMessages || isBarred);
  // The first match wins, so the order matters. A hub with sensors and messages off gets the
  // no-alarms text, not the one about sensors. Partly dry has to come before dry, because it
  // implies dry, and mute before sensor, or a mute sensor would get the text of a working one.
  const whatIsLeft = isQuiet
    ? 'notifications.no-alarms'
    : hasSensors
      ? 'onboarding.congrats-all-done.hub-sensors.text'
      : isHub
        ? 'onboarding.congrats-all-done.hub.text'
        : isPartlyDry
          ? 'onboarding.congrats-all-done.some-dry.text'
          : isDry
            ? 'onboarding.congrats-all-done.program-timer.text'
            : isMute
              ? 'onboarding.flood-sensors.mute'
              : isSensor
                ? 'onboarding.congrats-all-done.sensor.text'
                : 'onboarding.congrats-all-done.text';

  /** A device in a mobile network isn't there at once: people read that first. */
  const after = (next: () => void) => () => {
    // Asked at the press, not while rendering, so a device that has become active in the meantime
    // lets people go on at once.
    if (!isStillActivating()) return next();
    // React calls a function given to a state setter and stores what it returns. The extra arrow
    // makes it store `next` itself; without it `next` would run right here, before the dialog is
    // read.
    setGoOn(() => next);
    showModal(activatingModal);
  };
  const seeGarden = after(() => void allDoneToDestination('home.core'));
  const plan = after(() => void allDoneToDestination('programs.core', showProgramsIntroModal));
  const another = {
    label: t('onboarding.congrats-all-done.setup-another-device'),
    logId: 'setup-another-device',
    onPress: after(() => navigate('onboarding.getting-started')),
  };
  const done = {
    label: t(
      isSensor || hasSensors
        ? 'onboarding.congrats-all-done.sensor.done'
        : 'onboarding.congrats-all-done.done',
    ),
    logId: 'done',
    onPress: seeGarden,
  };
  const program = {
    label: t('onboarding.congrats-all-done.program-timer'),
    logId: 'program-timer',
    onPress: plan,
  };
  // Goes straight to the hub's set-up, without the wait that `after` puts before the other ways
  // on.
  const hub = {
    label: t('onboarding.flood-sensors.set-up-hub'),
    logId: 'set-up-hub',
    onPress: setUpHub,
  };
  const notifications = {
    label: t('notifications'),
    logId: 'notifications',
    onPress: () => navigate('my-tavlo.notifications'),
  };
  // Complements `next` below. For a hub without sensors the main button is `another`, so `done`
  // stands here; for a quiet sensor the main button is `done`, and this one leads to the
  // notification settings.
  const other = isLoneHub || isMute ? done : isQuiet ? notifications : another;

  return (
    <StepScreen
      question={t(
        isMute ? 'onboarding.flood-sensors.need-hub' : 'onboarding.finish-setup.congrats-all-setup',
      )}
      why={t(whatIsLeft)}
      onHardwareBackPress={() => true}
      next={isMute ? hub : isLoneHub ? another : isDry ? program : done}
      others={
        <>
          {isDry && (
            <OutlineButton logId={done.logId} onPress={done.onPress}>
              {done.label}
            </OutlineButton>
          )}
          <TextButton logId={other.logId} onPress={other.onPress}>
            {other.label}
          </TextButton>
        </>
      }
    >
      {device !== undefined && <DeviceImage device={{ id: '', ...device }} style={{ width }} />}
      {isPartlyDry && <UnwateredZones stations={dry} />}
      <Dialog
        id={activatingModal}
        title={t('home.cellular_connection_activating.title')}
        buttons={[
          {
            label: t('ok'),
            look: 'main',
            // The dialog is closed before the held way on runs, so it no longer stands open when
            // the next screen comes.
            onPress: () => {
              closeModal();
              goOn?.();
            },
          },
        ]}
      >
        {t('home.cellular_connection_activating')}
      </Dialog>
    </StepScreen>
  );
}
