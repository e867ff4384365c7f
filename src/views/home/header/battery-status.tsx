/*
 * Draws a small battery with its percentage in the header. `chargeOf` reduces the record to a
 * rounded percentage and a colour, or to undefined, in which case nothing is drawn. The colour
 * follows the device's own checks for low and warning, while the spoken name follows fixed steps
 * of the percentage, so the two are decided apart.
 */
import { Text, View } from '@/components/core';
import { batteryPercent, isLowBattery, isWarningBattery } from '@/data/device';
import { readDevice, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';

/**
 * Both limits belong to the lower step: 61 is full, 60 medium, 26 medium and 25 low.
 */
const nameOf = (percent: number) => (percent > 60 ? 'full' : percent > 25 ? 'medium' : 'low');

function chargeOf(device: DeviceRecord) {
  const percent = batteryPercent(device);
  // Compared with undefined, so an empty battery at 0 still shows.
  if (percent === undefined || !deviceIsa(device, 'device-feature/battery-operated')) return undefined;
  // Low is asked first and wins where both checks hold.
  const color = isLowBattery(device) ? 'LED-red' : isWarningBattery(device) ? 'sun' : 'header-leaf';
  return { percent: Math.round(percent), color } as const;
}

/** How full the battery is, for a device that runs on one and tells. */
export function BatteryStatus({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const charge = useTracked(() => chargeOf(readDevice(deviceId)));
  if (charge === undefined) return null;
  // The bar is never narrower than 8%, so that some colour stays visible: at 3 percent it is drawn
  // at 8% while the text says 3.
  const { percent, color } = charge;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${t(`icon.battery-${nameOf(percent)}`)}, ${t('percent-format', percent)}`}
      style={['row', 'align-center', { gap: 5 }]}
    >
      <View
        style={[
          'border-header-muted',
          { width: 22, height: 12, borderWidth: 1.5, borderRadius: 3, padding: 1 },
        ]}
      >
        <View
          style={[`bg-${color}`, { height: '100%', width: `${Math.max(percent, 8)}%`, borderRadius: 1 }]}
        />
      </View>
      <Text numberOfLines={1} maxFontSizeMultiplier={1} style={['fs-13', 'text-header-muted', 'tabular']}>
        {t('percent-format', percent)}
      </Text>
    </View>
  );
}
