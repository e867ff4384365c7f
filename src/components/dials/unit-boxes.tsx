/*
 * Draws one box for each unit of the run time, with colons between, and lets people choose which
 * one is set. It holds neither the time nor the choice: both come in as props, and a press only
 * reports its unit through onChoose. The one state is the measured width, from which the figures,
 * boxes and colons take their sizes. The outer view takes no touches itself, so those beside the
 * boxes reach what lies beneath.
 */
import { Fragment, useState } from 'react';
import type { RunTime, RunTimeUnit } from './run-time';
import { Pressable } from '../pressable';
import { Text } from '../text';
import { View } from '../view';
import { useT } from '@/locales/core';

interface UnitBoxesProps {
  readonly time: RunTime;
  readonly active: RunTimeUnit;
  readonly withSeconds: boolean;
  readonly onChoose: (unit: RunTimeUnit) => void;
}

/**
 * 5 becomes "05"; a longer number is never cut.
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The run time in the middle of its dial, in figures that grow with the dial. */
export function UnitBoxes({ time, active, withSeconds, onChoose }: UnitBoxesProps) {
  const t = useT();
  // Stands in until the first layout tells the real width.
  const [side, setSide] = useState(280);
  const units = withSeconds ? (['hours', 'minutes', 'seconds'] as const) : (['hours', 'minutes'] as const);
  // Three boxes share the width that two have otherwise, so their figures are smaller: at 280 wide
  // 29.4 instead of 39.2. The line height stays 44.8 either way.
  const figure = { fontSize: side * (withSeconds ? 0.105 : 0.14), lineHeight: side * 0.16 };

  return (
    <View
      pointerEvents="box-none"
      style={['absolute-fill', 'row', 'left-to-right', 'center-center']}
      onLayout={({ nativeEvent: { layout } }) => setSide(layout.width)}
    >
      {units.map((unit, index) => {
        // Decides the colours, the bold type and what a screen reader hears as checked, so these
        // can't disagree.
        const chosen = unit === active;
        const color = chosen ? 'text-ink' : 'text-text';
        return (
          <Fragment key={unit}>
            {index > 0 && (
              <Text
                accessible={false}
                allowFontScaling={false}
                style={[figure, 'text-muted', 'mh-4', { marginBottom: side * 0.09 }]}
              >
                :
              </Text>
            )}
            <Pressable
              logId={`watering-wheel-${unit}`}
              accessibilityLabel={t(`watering-wheel.set-${unit}`)}
              accessibilityRole="radio"
              accessibilityState={{ checked: chosen }}
              style={[
                'center-center',
                'r-10',
                'pv-7',
                chosen ? 'bg-sun' : 'bg-track',
                { width: side * (withSeconds ? 0.18 : 0.28) },
              ]}
              onPress={() => onChoose(unit)}
            >
              <Text allowFontScaling={false} style={[figure, color, 'tabular', chosen && 'bold']}>
                {twoDigits(time[unit])}
              </Text>
              <Text style={['caption', color, chosen && 'bold']}>{t(`watering-wheel.${unit}`)}</Text>
            </Pressable>
          </Fragment>
        );
      })}
    </View>
  );
}
