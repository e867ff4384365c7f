/*
 * Turns a finger's movement, or a step from a screen reader, into a number or a pair of numbers
 * between two limits. While a finger drags, the values live in local state and take the place of
 * the `value` prop; on release that state is cleared, so the owner has to store what it is told or
 * the knob jumps back. A position passes through `valueAt`, then `withThumb`, then `tell`, which
 * gives the callbacks the shape of the prop. The start of a gesture picks the thumb that its later
 * events move.
 */
import { type PanEvent, holdAside, isAside, usePan } from './touch/pan-responder';
import { clamp, toPrecision } from '@/util/math';
import type { StyleRef } from '@/styles/theme';
import { View } from './view';
import { adjustable } from './touch/adjustable';
import { dismissKeyboard } from '@/platform/keyboard';
import { useIsFixed } from './settable';
import { useLiveState } from './hooks/live-state';
import { useRef } from 'react';
import { useT } from '@/locales/core';

/** One amount, or the two ends of a range. */
type Amount = number | readonly [low: number, high: number];

interface SliderProps<Value extends Amount> {
  /**
   * Left out, the slider stands at the minimum and reports a single number.
   */
  readonly value?: Value;
  readonly minimumValue?: number;
  readonly maximumValue?: number;
  /**
   * Steps count from the minimum, not from zero: a minimum of 5 and a step of 10 give 5, 15, 25.
   */
  readonly step?: number;
  /** While the finger moves. */
  readonly onValueChange?: (value: Value) => void;
  /** Once the finger has left. */
  readonly onSlidingComplete?: (value: Value) => void;
  readonly accessibilityLabel: string;
  /** What a screen reader says in place of the bare number. */
  readonly accessibilityText?: string;
  readonly disabled?: boolean;
  readonly logId?: string;
  readonly style?: StyleRef;
}

/** The track's ends keep so far from the edges that the knob stays within them. */
const inset = 14;

/** Movements up and down are left to the list around the slider, so that scrolling never changes a value. */
export function Slider<Value extends Amount = number>({
  minimumValue: minimum = 0,
  maximumValue: maximum = 1,
  value: given,
  step = (maximum - minimum) / 100,
  onValueChange,
  onSlidingComplete,
  accessibilityLabel,
  accessibilityText,
  disabled: isDisabled = false,
  logId,
  style,
}: SliderProps<Value>) {
  const t = useT();
  // A surrounding `Settable` wins: passing `disabled={false}` does not unlock a slider that it has
  // fixed.
  const disabled = useIsFixed() || isDisabled;
  // Undefined unless a drag is going on, which is also how `onMoveEnd` tells a tap from a drag.
  const [dragged, currentDragged, setDragged] = useLiveState<readonly number[] | undefined>(() => undefined);
  const thumb = useRef(0);
  const amount: Amount = given ?? minimum;
  const isRange = typeof amount !== 'number';
  const values = (dragged ?? (isRange ? amount : [amount])).map(value => clamp(value, minimum, maximum));

  // With a width of 228 the track is 200 wide; x = 70 is a share of 0.28. From 0 to 60 in steps of
  // 5 that is 3.36 steps, rounded to 3, so the value is 15. A last step that would overshoot ends
  // at the maximum.
  const valueAt = ({ x, width }: PanEvent) => {
    const share = clamp((x - inset) / (width - 2 * inset), 0, 1);
    const steps = Math.round((share * (maximum - minimum)) / step);
    return toPrecision(Math.min(minimum + steps * step, maximum), 6);
  };
  /** The ends of a range push against each other, they never change places. */
  const withThumb = (moved: number, value: number) =>
    values.map((old, index) =>
      index === moved ? clamp(value, values[index - 1] ?? minimum, values[index + 1] ?? maximum) : old,
    );
  // The slider works on a list throughout; only here does a single value become a bare number
  // again.
  const tell = (listener: SliderProps<Value>['onValueChange'], next: readonly number[]) =>
    listener?.((isRange ? next : next[0]) as Value);

  // Moving within one step reports nothing, but the list is returned all the same, for the caller
  // to keep or pass on.
  const slideTo = (event: PanEvent) => {
    const next = withThumb(thumb.current, valueAt(event));
    if (next[thumb.current] !== values[thumb.current]) tell(onValueChange, next);
    return next;
  };
  const pan = usePan({
    scrolls: true,
    // For a range of 20 and 60 the middle is 40: a touch at 45 takes the second thumb, one at 40
    // the first. A single value has an infinite middle, so it stays with thumb 0.
    onStart: event => {
      const [low = minimum, high = Infinity] = values;
      thumb.current = valueAt(event) > (low + high) / 2 ? 1 : 0;
    },
    // The movement has to be sideways only to begin the drag; after that each move counts.
    onMove: event => {
      if (currentDragged() !== undefined || isAside(event)) setDragged(slideTo(event));
    },
    onMoveEnd: (event, taken) => {
      // Has to be read before the state is cleared, or a drag would pass for a tap.
      const isTap = currentDragged() === undefined;
      setDragged(undefined);
      if (isTap && (taken || Math.abs(event.dy) > 10)) return;
      dismissKeyboard();
      tell(onSlidingComplete, slideTo(event));
    },
  });

  // Equal limits would divide by zero, so the thumb then stands at the start.
  const shares = values.map(value => (maximum > minimum ? (value - minimum) / (maximum - minimum) : 0) * 100);
  // A single value is filled from the track's start, a range only between its thumbs: 15 and 45
  // out of 60 give a bar from 25% that is 50% wide.
  const [from = 0, to = 0] = isRange ? shares : [0, ...shares];
  return (
    <View {...(!disabled && holdAside(pan))} style={style}>
      <View
        {...pan}
        pointerEvents={disabled ? 'none' : pan.pointerEvents}
        logId={logId}
        style={['target', 'left-to-right', disabled && { opacity: 0.4 }]}
      >
        <View style={['slider-track', 'bg-track', { marginHorizontal: inset }]}>
          <View
            style={['slider-track', 'bg-leaf-fill', { marginLeft: `${from}%`, width: `${to - from}%` }]}
          />
          {values.map((value, index) => (
            <View
              // The first end stays the first.
              key={index}
              {...adjustable({
                value,
                minimum,
                maximum,
                step,
                text: accessibilityText,
                onChange: next => {
                  // `pointerEvents` holds back touches only, so changes by a screen reader need
                  // this check.
                  if (disabled) return;
                  const moved = withThumb(index, next);
                  tell(onValueChange, moved);
                  tell(onSlidingComplete, moved);
                },
              })}
              accessibilityLabel={
                isRange ? t(index === 0 ? 'range-from' : 'range-to', accessibilityLabel) : accessibilityLabel
              }
              accessibilityState={{ disabled }}
              style={['slider-thumb', { left: `${shares[index]}%` }]}
            >
              <View style="slider-knob" />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}
