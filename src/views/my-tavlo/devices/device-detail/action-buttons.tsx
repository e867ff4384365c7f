/*
 * Offers what can be done with a device at the moment: connect or disconnect Bluetooth, and set it
 * up or switch to it. actionsOf makes that decision, and the code here only turns its two answers
 * into buttons. Presses start the work without waiting for it, and the buttons change when the
 * tracked answers do.
 */
import { Icon, OutlineButton, Text, View } from '@/components/core';
import { connectBle, disconnectBle } from '@/data/active-device/connect';
import type { DeviceRecord } from '@/schema/device';
import type { IconName } from '@/components/core';
import { actionsOf } from '@/data/device-settings/actions';
import { navigate } from '@/lib/navigation';
import { switchDevice } from '@/data/active-device';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ActionProps {
  readonly icon: IconName;
  readonly logId: string;
  readonly onPress: () => void;
  /**
   * Plain text rather than any node, because it also serves as the button's accessibility label.
   */
  readonly children: string;
}

/**
 * Whatever isn't the icon or the text, namely logId and onPress, is passed straight on to the
 * button. The icon's own label is empty, so that the text isn't joined by a second name.
 */
const Action = ({ icon, children, ...button }: ActionProps) => (
  <OutlineButton {...button} accessibilityLabel={children} containerStyle={['flex-grow-1', 'flex-shrink-1']}>
    <View style={['row', 'center-center', { gap: 8 }]}>
      <Icon name={icon} accessibilityLabel="" />
      <Text style={['fs-17', 'semibold', 'flex-shrink-1']}>{children}</Text>
    </View>
  </OutlineButton>
);

/**
 * A statement in the place of a button: the device is already the active one, so there is nothing
 * to press.
 */
const InUse = () => (
  <View style={['row', 'center-center', 'flex-grow-1', { gap: 8, minHeight: 50 }]}>
    <Icon name="check-circle" style="color-leaf" accessibilityLabel="" />
    <Text style={['semibold', 'text-leaf']}>{useT()('device-details.active-device')}</Text>
  </View>
);

/** Reaches the device by Bluetooth, and makes it the one that people work with. */
export function DeviceActionButtons({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // The two answers are independent, so one button of each kind can stand side by side. Bluetooth
  // is 'connect' or 'disconnect' and use is 'in-use', 'set-up' or 'switch'; undefined means that
  // there is nothing to offer.
  const { bluetooth, use } = useTracked(() => actionsOf(device));
  // Without this an empty row would remain and could still take up a gap in the page around it.
  if (bluetooth === undefined && use === undefined) return null;
  return (
    <View style={['row', 'wrap', { gap: 12 }]}>
      {bluetooth === 'disconnect' && (
        <Action icon="bluetooth-off" logId="DisconnectBluetooth" onPress={() => void disconnectBle()}>
          {t('device-details.disconnect-bluetooth')}
        </Action>
      )}
      {bluetooth === 'connect' && (
        <Action icon="bluetooth" logId="ControlViaBluetooth" onPress={() => void connectBle(device)}>
          {t('device-details.control-via-bluetooth')}
        </Action>
      )}
      {use === 'in-use' && <InUse />}
      {use === 'set-up' && (
        <Action icon="plus" logId="SetUp" onPress={() => navigate('onboarding.core')}>
          {t('device-details.set-up')}
        </Action>
      )}
      {use === 'switch' && (
        <Action icon="home" logId="ActiveDevice" onPress={() => void switchDevice(device)}>
          {t('device-details.control-this-device')}
        </Action>
      )}
    </View>
  );
}
