import { DeviceImage, Text, View } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import type { ReactNode } from 'react';
import { fullName } from '@/data/device';
import { useRead } from '@/db/core';

interface DeviceHeadingProps {
  readonly device: DeviceRecord;
  readonly text?: string;
  /** A word at the end that is pressed for itself; it lies flush with the rows below, also on a line of its own. */
  readonly right?: ReactNode;
}

/** Says which device the things below are about. Its picture gives way where room is short. */
export function DeviceHeading({ device, text, right }: DeviceHeadingProps) {
  const { fontScale = 1, width = 0 } = useRead('system.dimensions') ?? {};
  return (
    <View style={['row', 'wrap', 'align-center', 'pv-10', { gap: 12 }]}>
      {width / fontScale >= (right === undefined ? 340 : 375) && (
        <DeviceImage device={device} style={['r-50', { width: 44, height: 44 }]} />
      )}
      <View style={{ gap: 2, flexGrow: 1, flexShrink: 1, flexBasis: 120 * fontScale }}>
        <Text style="h2">{fullName(device)}</Text>
        {text !== undefined && <Text style={['fs-13', 'text-muted']}>{text}</Text>}
      </View>
      <View style={{ marginHorizontal: -10 }}>{right}</View>
    </View>
  );
}
