import { type PanEvent, usePan } from './impl/pan-responder';
import { clamp, toPrecision } from '@/util/math';
import type { StyleRef } from '@/styles/theme';
import { View } from './view';
import { adjustable } from './impl/adjustable';
import { dismissKeyboard } from '@/platform/keyboard';
import { useState } from 'react';

export interface SliderProps {
  readonly value?: number;
  readonly minimumValue?: number;
  readonly maximumValue?: number;
  readonly step?: number;
  /** While the finger moves. */
  readonly onValueChange?: (value: number) => void;
  /** Once the finger has left. */
  readonly onSlidingComplete?: (value: number) => void;
  readonly accessibilityLabel?: string;
  readonly accessibilityText?: string;
  readonly disabled?: boolean;
  readonly logId?: string;
  readonly style?: StyleRef;
}

const thumb = 28;

/** Movements up and down are left to the list around the slider, so that scrolling never changes a value. */
export function Slider({
  minimumValue: minimum = 0,
  maximumValue: maximum = 1,
  value: given = minimum,
  step = (maximum - minimum) / 100,
  onValueChange,
  onSlidingComplete,
  accessibilityLabel,
  accessibilityText,
  disabled = false,
  logId,
  style,
}: SliderProps) {
  const [dragged, setDragged] = useState<number>();
  const value = clamp(dragged ?? given, minimum, maximum);

  const valueAt = ({ x, width }: PanEvent) => {
    const share = clamp((x - thumb / 2) / (width - thumb), 0, 1);
    const steps = Math.round((share * (maximum - minimum)) / step);
    return toPrecision(Math.min(minimum + steps * step, maximum), 6);
  };
  const pan = usePan({
    scrolls: true,
    onMove: event => {
      if (dragged === undefined && Math.abs(event.dx) < 4) return;
      const next = valueAt(event);
      setDragged(next);
      if (next !== value) onValueChange?.(next);
    },
    onMoveEnd: (event, taken) => {
      setDragged(undefined);
      if (taken && dragged === undefined) return;
      const next = valueAt(event);
      dismissKeyboard();
      if (next !== value) onValueChange?.(next);
      onSlidingComplete?.(next);
    },
  });
  const share = maximum > minimum ? (value - minimum) / (maximum - minimum) : 0;

  return (
    <View
      {...(disabled ? { pointerEvents: 'none' } : pan)}
      {...adjustable({
        value,
        minimum,
        maximum,
        step,
        text: accessibilityText,
        onChange: onSlidingComplete ?? onValueChange,
      })}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled }}
      logId={logId}
      style={['target', disabled && { opacity: 0.4 }, style]}
    >
      <View style={[{ height: 6, borderRadius: 3, marginHorizontal: thumb / 2 }, 'bg-track']}>
        <View style={[{ height: 6, borderRadius: 3, width: `${share * 100}%` }, 'bg-leaf-fill']} />
        <View style={['slider-thumb', { left: `${share * 100}%`, marginLeft: -thumb / 2 }]} />
      </View>
    </View>
  );
}
