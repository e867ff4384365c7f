import { Switch, Text, View } from '@/components/core';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import type { Zone } from '@/schema/device';
import { setSmartWatering } from '@/data/landscape';
import { useIsNarrowWindow } from '@/components/hooks/short-window';
import { useT } from '@/locales/core';

interface SmartWateringSwitchProps {
  /** The zone as people edit it. */
  readonly zone: Zone;
  readonly style?: StyleRef;
  /** A picture before the words, where there is room for both. */
  readonly children?: ReactNode;
}

/** Lets smart watering care for the zone. */
export function SmartWateringSwitch({ zone, style, children }: SmartWateringSwitchProps) {
  const t = useT();
  const isNarrow = useIsNarrowWindow();
  const isOn = zone.smart_watering_enabled === true;
  return (
    <Switch
      value={isOn}
      logId="smart-watering"
      onValueChange={enabled => void setSmartWatering(enabled)}
      style={style}
    >
      {!isNarrow && children}
      <View style={['flex-1', { gap: 2 }]}>
        <Text style="h2">{t('smart-watering')}</Text>
        <Text style="text-muted">{t(isOn ? 'on' : 'off')}</Text>
      </View>
    </Switch>
  );
}
