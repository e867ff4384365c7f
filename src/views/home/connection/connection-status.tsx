import { Icon, Pressable, Text } from '@/components/core';
import { connectionIcon, connectionState } from '@/data/home/connection';
import { read, showModal } from '@/db/core';
import { connectionModal } from '@/data/home/links';
import { useAtThisSecond } from '@/data/watering-status';
import { useIsShown } from '@/components/impl/shown';
import { useT } from '@/locales/core';

/** How the app reaches the device. A press leads to its connections. */
export function ConnectionStatus({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const isShown = useIsShown();
  const device = () => read(['records', 'devices', deviceId], { id: deviceId });
  const icon = useAtThisSecond(() => connectionIcon(device()), isShown);
  const state = useAtThisSecond(() => connectionState(device()), isShown);
  const color = state === 'online' ? 'header-leaf' : state === 'offline' ? 'sun' : 'header-muted';
  return (
    <Pressable
      fades
      logId="Connection"
      accessibilityLabel={`${t(`home.${state}`)}, ${t(`icon.${icon}`)}`}
      onPress={() => showModal(connectionModal)}
      style={['row', { gap: 6 }]}
    >
      <Icon name={icon} style={['icon-fs-20', `color-${color}`]} accessibilityLabel="" />
      <Text style={['fs-13', 'semibold', `text-${color}`]}>{t(`home.${state}`)}</Text>
    </Pressable>
  );
}
