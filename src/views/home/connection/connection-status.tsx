import { Icon, Pressable, Text } from '@/components/core';
import { connectionIcon, connectionState } from '@/data/home/connection';
import { readDevice } from '@/db/core';
import { showConnectionModal } from './connection-modal';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** How the app reaches the device. A press leads to its connections. */
export function ConnectionStatus({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const icon = useNow(() => connectionIcon(readDevice(deviceId)));
  const state = useNow(() => connectionState(readDevice(deviceId)));
  const color = state === 'online' ? 'header-leaf' : state === 'offline' ? 'sun' : 'header-muted';
  return (
    <Pressable
      fades
      logId="connection"
      accessibilityLabel={`${t(`home.${state}`)}, ${t(`icon.${icon}`)}`}
      onPress={showConnectionModal}
      style={['row', { gap: 6 }]}
    >
      <Icon name={icon} style={['icon-fs-20', `color-${color}`]} accessibilityLabel="" />
      <Text style={['fs-13', 'semibold', `text-${color}`]}>{t(`home.${state}`)}</Text>
    </Pressable>
  );
}
