/*
 * Shows the state of the connection as an icon and a few words, and opens the connection dialog
 * when pressed. The state from `useConnection` picks the words and the colour, while the icon
 * comes from the hook ready to use. The label for screen readers joins both, so the icon itself
 * stays silent.
 */
import { Icon, Pressable, Text } from '@/components/core';
import { showConnectionModal } from './connection-modal';
import { useConnection } from './use-connection';
import { useT } from '@/locales/core';

/**
 * Pairs a text key with a colour. The colour ends up in both a `color-` and a `text-` style, so a
 * new one needs both.
 */
const looks = {
  online: ['connected', 'header-leaf'],
  bluetooth: ['bluetooth', 'header-leaf'],
  connecting: ['home.connecting', 'header-muted'],
  asleep: ['home.asleep', 'header-muted'],
  offline: ['disconnected', 'sun'],
  'no-connection': ['home.no-connection', 'header-muted'],
} as const;

/** How the app reaches the device. A press leads to its connections. */
export function ConnectionStatus({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const { icon, state } = useConnection(deviceId);
  const [text, color] = looks[state];
  return (
    <Pressable
      fades
      logId="connection"
      accessibilityLabel={`${t(text)}, ${t(`icon.${icon}`)}`}
      onPress={showConnectionModal}
      style={['row', { gap: 6 }]}
    >
      <Icon name={icon} style={['icon-fs-20', `color-${color}`]} accessibilityLabel="" />
      <Text style={['fs-13', 'semibold', `text-${color}`]}>{t(text)}</Text>
    </Pressable>
  );
}
