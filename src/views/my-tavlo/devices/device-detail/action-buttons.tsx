import { Icon, OutlineButton, Text, View } from '@/components/core';
import { canControlBle, isBleConnected } from '@/data/device';
import { connectBle, disconnectBle } from '@/data/ble-connect';
import { useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { IconName } from '@/components/core';
import { deviceIsa } from '@/models/device-models';
import { switchDevice } from '@/data/active-device';
import { useT } from '@/locales/core';

interface ActionProps {
  readonly icon: IconName;
  readonly logId: string;
  readonly onPress: () => void;
  readonly children: string;
}

const Action = ({ icon, children, ...button }: ActionProps) => (
  <OutlineButton {...button} accessibilityLabel={children} containerStyle={{ flexGrow: 1, flexBasis: '45%' }}>
    <View style={['row', 'center-center', { gap: 8 }]}>
      <Icon name={icon} accessibilityLabel="" />
      <Text style={['fs-17', 'semibold', 'flex-shrink-1']}>{children}</Text>
    </View>
  </OutlineButton>
);

const InUse = () => (
  <View style={['row', 'center-center', { gap: 8, flexGrow: 1, flexBasis: '45%', minHeight: 50 }]}>
    <Icon name="check-circle" style="color-leaf" accessibilityLabel="" />
    <Text style={['semibold', 'text-leaf']}>{useT()('device-details.active-device')}</Text>
  </View>
);

/** Reaches the device by Bluetooth, and makes it the one that people work with. */
export function DeviceActionButtons({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const isActive = useRead('common.active-device-id') === device.id;
  const isLinked = useTracked(() => isBleConnected(device));
  const canLink = useTracked(() => isActive && canControlBle(device));
  const isTimer = deviceIsa(device, 'device-model/sprinkler-timer');
  if (!isActive && !isLinked && !isTimer) return null;
  return (
    <View style={['row', 'wrap', { gap: 12 }]}>
      {isLinked ? (
        <Action icon="bluetooth-off" logId="DisconnectBluetooth" onPress={() => void disconnectBle()}>
          {t('device-details.disconnect-bluetooth')}
        </Action>
      ) : (
        canLink && (
          <Action icon="bluetooth" logId="ControlViaBluetooth" onPress={() => void connectBle(device)}>
            {t('device-details.control-via-bluetooth')}
          </Action>
        )
      )}
      {isActive ? (
        <InUse />
      ) : (
        isTimer && (
          <Action icon="devices" logId="ActiveDevice" onPress={() => void switchDevice(device)}>
            {t('device-details.control-this-device')}
          </Action>
        )
      )}
    </View>
  );
}
