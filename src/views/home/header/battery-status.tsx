import { Text, View } from '@/components/core';
import { batteryPercent, isLowBattery, isWarningBattery } from '@/data/device';
import { read, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';

function chargeOf(device: DeviceRecord | undefined) {
  if (!deviceIsa(device, 'device-feature/battery-operated') || device === undefined) return undefined;
  const percent = batteryPercent(device);
  if (percent === undefined) return undefined;
  const level = isLowBattery(device) ? 'low' : isWarningBattery(device) ? 'medium' : 'full';
  return { percent: Math.round(percent), level } as const;
}

const fills = { low: 'bg-LED-red', medium: 'bg-sun', full: 'bg-header-leaf' } as const;

/** How full the battery is, for a device that runs on one and tells. */
export function BatteryStatus({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const charge = useTracked(() => chargeOf(read(['records', 'devices', deviceId])));
  if (charge === undefined) return null;
  const { percent, level } = charge;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${t(`icon.battery-${level}`)}, ${t('percent-format', percent)}`}
      style={['row', 'align-center', { gap: 5 }]}
    >
      <View
        style={[
          'border-header-muted',
          { width: 22, height: 12, borderWidth: 1.5, borderRadius: 3, padding: 1 },
        ]}
      >
        <View
          style={[fills[level], { height: '100%', width: `${Math.max(percent, 8)}%`, borderRadius: 1 }]}
        />
      </View>
      <Text numberOfLines={1} maxFontSizeMultiplier={1} style={['fs-13', 'text-header-muted', 'tabular']}>
        {t('percent-format', percent)}
      </Text>
    </View>
  );
}
