/*
 * Asks how a found controller shall be connected. Each row carries the name of a flow, and a press
 * hands that flow to chooseDevice together with the stored Bluetooth record. The Bluetooth-only
 * row takes a detour: it opens a warning first, and the warning's onConnect goes on with its flow.
 * The record and the answer about the SIM card are read once, when the screen is mounted, so rows
 * and device stay as they are while the database changes.
 */
import { BluetoothOnlyWarning, showBluetoothOnlyWarning } from '../network-connect/bluetooth-only-warning';
import { DeviceImage, Icon, type IconName, Row, Section, TextButton } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import type { Flow } from '@/schema/onboarding';
import { MacAddress } from './device-found';
import type { RouteTable } from '@/schema/routes';
import { StepScreen } from '../../step-screen';
import { chooseDevice } from '@/data/onboarding/device-id/choose';
import { flowIsa } from '@/data/onboarding/pass';
import { keepAwake } from '@/platform/keep-awake';
import { navigate } from '@/lib/navigation';
import { read } from '@/db/core';
import { usePictureSize } from '@/components/hooks/short-window';
import { useState } from 'react';

/**
 * Flow, icon and title of one row, in the order in which the map below takes them apart. It stands
 * apart from `ways` because it is shown only when hasSim is true.
 */
const sim = [
  'onboarding/jnv-cellular-flow',
  'signal-cellular-3',
  'onboarding.device-id.jnv.connection-types.cellular',
] as const satisfies readonly [Flow, IconName, TextKey];

/**
 * These rows need no SIM card. With one, the list reads cellular, Wi-Fi, Ethernet; without, it
 * begins at Wi-Fi. The flow serves as React key too, so none may stand here twice.
 */
const ways = [
  ['onboarding/jnv-wifi-flow', 'wifi', 'onboarding.device-id.jnv.connection-types.wifi'],
  ['onboarding/jnv-ethernet-flow', 'ethernet', 'onboarding.device-id.jnv.connection-types.ethernet'],
] as const satisfies readonly (readonly [Flow, IconName, TextKey])[];

/** Shows the controller that was found, and asks how it is to be connected. */
export function JnvFoundScreen({ mac_address }: RouteTable['onboarding.device-id.jnv-found']) {
  const t = useT();
  // Another search may begin while the controller is saved.
  const [device] = useState(() => read(['sockets', 'ble', 'devices', mac_address]));
  // Whether the controller has a SIM card, people have said before the phone looked for it.
  const [hasSim] = useState(() => flowIsa('onboarding/cellular-flow'));
  const take = (flow: Flow) => {
    // No record was stored under this address when the screen was mounted, so there is nothing to
    // hand to chooseDevice, and people go back to the search.
    if (device === undefined) navigate('onboarding.device-id.find-device');
    else void chooseDevice(device, flow);
  };
  return (
    <StepScreen
      question={t('onboarding.device.we-found-device')}
      why={t('onboarding.device.confirm-mac-address-matches')}
      // A network may take its minute to let the controller in.
      focus={() => keepAwake()}
      blur={() => keepAwake(false)}
      others={
        <TextButton logId="not-my-device" onPress={() => navigate('onboarding.device-id.rescan')}>
          {t('onboarding.device.not-my-device')}
        </TextButton>
      }
    >
      <DeviceImage
        useDefaultImage
        device={{ id: '', device_model: device?.['device-model'] }}
        style={{ width: usePictureSize(160) }}
      />
      <MacAddress address={mac_address} />
      <Section title={t('onboarding.device-id.jnv.connection-types.description')}>
        {[...(hasSim ? [sim] : []), ...ways].map(([flow, icon, name]) => (
          <Row
            key={flow}
            logId={flow}
            left={<Icon name={icon} accessibilityLabel="" />}
            title={t(name)}
            onPress={() => take(flow)}
          />
        ))}
        <Row
          logId="bluetooth-only"
          left={<Icon name="bluetooth" accessibilityLabel="" />}
          title={t('onboarding.device-id.jnv.connection-types.bluetooth-only')}
          text={t('onboarding.device-id.jnv.bluetooth-only-hint')}
          onPress={showBluetoothOnlyWarning}
        />
      </Section>
      <BluetoothOnlyWarning onConnect={() => take('onboarding/jnv-bt-only-flow')} />
    </StepScreen>
  );
}
