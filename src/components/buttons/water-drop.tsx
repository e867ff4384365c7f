import { clear, readDevice, useRead } from '@/db/core';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import type { ReactNode } from 'react';
import { View } from '../view';
import { fullName } from '@/data/device';
import { push } from '@/lib/navigation';
import { useNow } from '../live';
import { useT } from '@/locales/core';
import { wateringDeviceId } from '@/data/water';

interface WaterDropProps {
  /** The device whose water can be stopped on the screen itself. */
  readonly besides?: string | undefined;
  /** What stands beside it. */
  readonly children?: ReactNode;
}

function showRun(device_id: string): void {
  // The chat lies over all screens.
  clear('forms.drawer.open?');
  push('home.active-program-details', { device_id });
}

/**
 * Stands in every bar while a timer waters, and leads to where that can be stopped. Its place is kept free, so that
 * nothing moves when it comes or goes. A small phone has room for one sign: there it takes the place of the other.
 */
export function WaterDrop({ besides, children }: WaterDropProps) {
  const t = useT();
  const id = useNow(() => wateringDeviceId(besides));
  const name = useNow(() => (id === undefined ? '' : fullName(readDevice(id))));
  const { width = 390, fontScale = 1 } = useRead('system.dimensions') ?? {};
  const drop = id !== undefined && (
    <Pressable
      fades
      logId="water-drop"
      accessibilityLabel={t('water-drop', name)}
      onPress={() => showRun(id)}
      style="center-center"
    >
      <Icon name="drop" style="color-white" accessibilityLabel="" />
    </Pressable>
  );
  if (width / Math.min(fontScale, 1.2) < 330) return drop === false ? children : drop;
  return (
    <>
      <View style={['align-center', { width: 28, height: 44, overflow: 'visible' }]}>{drop}</View>
      {children}
    </>
  );
}
