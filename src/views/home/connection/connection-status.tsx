import { Icon, Pressable, Text } from '@/components/core';
import { showConnectionModal } from './connection-modal';
import { useConnection } from './use-connection';
import { useT } from '@/locales/core';

const texts = {
  online: 'connected',
  connecting: 'home.connecting',
  asleep: 'home.asleep',
  offline: 'disconnected',
  'no-connection': 'home.no-connection',
} as const;

/** How the app reaches the device. A press leads to its connections. */
export function ConnectionStatus({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const { icon, state } = useConnection(deviceId);
  const color = state === 'online' ? 'header-leaf' : state === 'offline' ? 'sun' : 'header-muted';
  return (
    <Pressable
      fades
      logId="connection"
      accessibilityLabel={`${t(texts[state])}, ${t(`icon.${icon}`)}`}
      onPress={showConnectionModal}
      style={['row', { gap: 6 }]}
    >
      <Icon name={icon} style={['icon-fs-20', `color-${color}`]} accessibilityLabel="" />
      <Text style={['fs-13', 'semibold', `text-${color}`]}>{t(texts[state])}</Text>
    </Pressable>
  );
}
