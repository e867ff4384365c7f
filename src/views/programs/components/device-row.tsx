import { DeviceImage, Text, View } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import type { ReactNode } from 'react';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

interface DeviceRowProps {
  readonly device: DeviceRecord;
  readonly text: string | undefined;
  /** Stands at the end, and is pressed for itself. */
  readonly right?: ReactNode;
}

/** Says which device the things below are about. With large letters there is no room for its picture. */
export function DeviceRow({ device, text, right }: DeviceRowProps) {
  const t = useT();
  const { fontScale = 1 } = useRead('system.dimensions') ?? {};
  return (
    <View style={['row', 'align-center', 'pv-10', { gap: 12 }]}>
      {fontScale < 1.2 && <DeviceImage device={device} style={['r-50', { width: 44, height: 44 }]} />}
      <View style={['flex-1', { gap: 2 }]}>
        <Text style="h2">{device.name ?? t('device.name.generic')}</Text>
        <Text style={['fs-13', 'text-muted']}>{text}</Text>
      </View>
      {right}
    </View>
  );
}
