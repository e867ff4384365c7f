/*
 * Takes a device through the search for a hub that hears it. People may go on to a screen that
 * follows the signal, and its next button opens once the strength is good. Until then `OtherWay`
 * offers a way past it, which differs between flood sensors and other devices. The success screen
 * words its message, and picks its way on, by whether there is a hub for the device. All parts
 * read the same `onboarding.current-device`.
 */
import { OutlineButton, Row, RssiIcon, Section } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { followSignal, freshStrength, hasHub, minRssiStrength } from '@/data/onboarding/network/through-hub';
import { read, useRead, useTracked } from '@/db/core';
import { DeviceImage } from '@/components/device/device-image';
import { PagePicture } from '@/components/page/page-picture';
import { StepScreen } from '../../step-screen';
import { defaultDeviceName } from '@/data/device';
import { deviceIsa } from '@/models/device-models';
import { goOnWithoutNetwork } from '@/data/onboarding/network/skip';
import { navigate } from '@/lib/navigation';
import { nextStep } from '@/data/onboarding/runner';
import { useNow } from '@/components/live';

/**
 * A hook, since it reads the store: call it at the top of a component, never in a handler or a
 * condition.
 */
const useIsSensor = () => deviceIsa(useRead('onboarding.current-device'), 'device-model/flood-sensor');

const HubPicture = () => <PagePicture name={useIsSensor() ? 'flood-sensor' : 'hub-and-hose-timer'} />;

/**
 * Ends the step as done. `goOnWithoutNetwork` is the other exit, for a device that stays without a
 * hub.
 */
const goOn = () => void nextStep('network-connect');

/** Over Bluetooth alone a flood sensor can warn nobody: it stays with its hub, however badly that hears it. */
function OtherWay() {
  // The two buttons differ in more than their text: a sensor ends the step through `goOn`, any
  // other device through `goOnWithoutNetwork`.
  const t = useT();
  return useIsSensor() ? (
    <OutlineButton logId="weak-signal" onPress={goOn}>
      {t('skip')}
    </OutlineButton>
  ) : (
    <OutlineButton logId="bluetooth-only" onPress={() => void goOnWithoutNetwork()}>
      {t('onboarding.network-connect.continue-via-bt')}
    </OutlineButton>
  );
}

/** No hub hears the device well enough yet. */
export function NetworkTopologyClientHowToConnectScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.network-connect.bt-connected')}
      why={t('onboarding.network-connect.topology-wifi')}
      next={{
        label: t('onboarding.network-connect.connect-via-wifi'),
        logId: 'improve-signal',
        // Only opens the next screen. The strength is first looked at there.
        onPress: () => navigate('onboarding.network-connect.network-topology-client-improve-signal'),
      }}
      others={<OtherWay />}
    >
      <HubPicture />
    </StepScreen>
  );
}

/**
 * Unknown is kept apart from bad: it means that there is no fresh strength at all, not a weak one.
 */
type Signal = 'good' | 'bad' | 'unknown';

/**
 * `satisfies` makes a signal without a text fail to compile, while `as const` keeps the exact keys
 * for `t`.
 */
const words = {
  good: 'onboarding.device.connection-strength-good',
  bad: 'onboarding.device.connection-strength-bad',
  unknown: 'onboarding.device.connection-strength-unknown',
} as const satisfies Readonly<Record<Signal, TextKey>>;

/** How well a hub hears the device at this moment. */
function useSignal(): readonly [Signal, strength: number | undefined] {
  // Goes through `useNow` because a strength can grow stale by time alone, without any change in
  // the store. The empty object stands in when there is no current device.
  const strength = useNow(() => freshStrength(read('onboarding.current-device', {})));
  if (strength === undefined) return ['unknown', undefined];
  // The minimum itself isn't enough: a strength equal to `minRssiStrength` still counts as bad,
  // and next stays disabled.
  return [strength > minRssiStrength ? 'good' : 'bad', strength];
}

/** People carry the device or its hub around until the one hears the other. */
export function NetworkTopologyClientImproveSignalScreen() {
  const t = useT();
  // May be undefined, in which case `focus` doesn't start `followSignal`.
  const device = useRead('onboarding.current-device');
  const [signal, strength] = useSignal();
  // The picture and the default name need an id, so an empty one fills in when the device has
  // none.
  const shown = { ...device, id: device?.id ?? '' };
  return (
    <StepScreen
      question={t('onboarding.network-connect.improve-dp-signal')}
      why={t('onboarding.network-connect.improve-dp-signal-directions')}
      focus={left => device && followSignal(left)}
      next={{ label: t('next'), disabled: signal !== 'good', onPress: goOn }}
      others={signal !== 'good' && <OtherWay />}
    >
      <Section>
        <Row
          left={<DeviceImage device={shown} style={{ width: 48 }} />}
          title={device?.name ?? defaultDeviceName(shown) ?? ''}
          text={t(words[signal])}
          right={<RssiIcon strength={strength} style={signal === 'good' ? 'color-leaf' : 'color-warning'} />}
        />
      </Section>
    </StepScreen>
  );
}

/** The device is heard, or there is no hub that could. */
export function NetworkTopologyClientSuccessScreen() {
  const t = useT();
  const isSensor = useIsSensor();
  // Decides the question, the explanation and the way on together, so that the text always fits
  // what next does.
  const isHeard = useTracked(() => hasHub(read('onboarding.current-device', {})));
  // Only shown when the device is heard. Otherwise the explanation suggests adding a hub, for
  // sensors and others alike.
  const use = isSensor
    ? 'onboarding.network-connected.sensor-connected-message'
    : 'onboarding.network-connected.wifi-dp-connected-message';
  return (
    <StepScreen
      question={t(
        isHeard
          ? 'onboarding.network-connected.wifi-dp-connected-success'
          : 'onboarding.network-connected.dp-connected-success',
      )}
      why={t(isHeard ? use : 'onboarding.network-connected.add-a-hub')}
      next={{ label: t('next'), onPress: () => (isHeard ? goOn() : void goOnWithoutNetwork()) }}
    >
      <HubPicture />
    </StepScreen>
  );
}
