import { read, useRead, useTracked } from '@/db/core';
import { BatteryStatus } from './battery-status';
import { ChatButton } from '@/components/buttons/chat-button';
import { ConnectionStatus } from '../connection/connection-status';
import { DeviceSwitch } from './device-switch';
import { Logo } from '@/components/art/logo';
import { View } from '@/components/core';
import { Weather } from './weather';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/locales/core';

interface HomeHeaderProps {
  readonly deviceId: string;
}

function DeviceName({ deviceId }: HomeHeaderProps) {
  const t = useT();
  const name = useRead(['records', 'devices', deviceId, 'name']) ?? t('device.name.generic');
  return <DeviceSwitch name={name} route="home.switch-device" />;
}

/** Which device this is, how the app reaches it, and today's weather there. */
export function HomeHeader({ deviceId }: HomeHeaderProps) {
  const { top } = useSafeAreaInsets();
  const hasDevice = useTracked(() => read(['records', 'devices', deviceId]) !== undefined);
  // Beside a long name there is no room for the logo: it falls below the line, out of sight.
  const height = Math.max(44, 32 * (useRead('system.dimensions.fontScale') ?? 1));
  return (
    <View style={['nav.header-style', 'ph-16', 'pb-4', { paddingTop: top + 8 }]}>
      <View style="row">
        <View
          style={['flex-1', 'row', 'justify-between', 'wrap', 'overflow-hidden', { columnGap: 12, height }]}
        >
          {hasDevice && <DeviceName deviceId={deviceId} />}
          <View style={['justify-center', { height }]}>
            <Logo style={{ height: 18, opacity: 0.7 }} />
          </View>
        </View>
        <ChatButton />
      </View>
      {hasDevice && (
        <View style={['row', 'align-center', 'wrap', { columnGap: 16 }]}>
          <ConnectionStatus deviceId={deviceId} />
          <BatteryStatus deviceId={deviceId} />
          <Weather deviceId={deviceId} />
        </View>
      )}
    </View>
  );
}
