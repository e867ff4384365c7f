import {
  AccessibilityInfo,
  Animated,
  Easing,
  type EasingFunction,
  LayoutAnimation,
  Platform,
} from 'react-native';

/* eslint-disable typescript/unbound-method -- these are plain functions, whatever their types say */
const easings = {
  linear: Easing.linear,
  quad: Easing.quad,
  cubic: Easing.cubic,
  ease: Easing.ease,
  bounce: Easing.bounce,
  expo: Easing.exp,
};
/* eslint-enable typescript/unbound-method */

let reduced = false;
const follow = (asked: boolean) => {
  reduced = asked;
};
void AccessibilityInfo.isReduceMotionEnabled().then(follow);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the phone's owner asked for less motion: what would move is then there at once. */
export const isMotionReduced = () => reduced;

/** The platform moves positions, sizes by scale and opacity itself; a browser has no such engine. */
const onNativeSide = (wanted: boolean) => wanted && Platform.OS !== 'web';

/** The way of a value to another one, still to be started: short and calm. */
export const moveTo = (value: Animated.Value, toValue: number, { duration = 200, native = true } = {}) =>
  Animated.timing(value, {
    toValue,
    duration: reduced ? 0 : duration,
    useNativeDriver: onNativeSide(native),
  });

type Range = readonly [from: number, to: number] | readonly [from: string, to: string];

interface AnimateOptions {
  readonly iterations?: number | 'infinite';
  /** Each run goes back to its beginning too. */
  readonly reverse?: boolean;
  readonly easing?: keyof typeof easings | EasingFunction;
  /** Milliseconds for each way. */
  readonly duration?: number;
  /** False for what the platform can't move by itself, such as the path of a drawing. */
  readonly native?: boolean;
  readonly start?: boolean;
}

/** An animation that the caller starts and stops, with a value for each range that runs from its first to its last. */
export function animate<Name extends string>(
  ranges: Readonly<Record<Name, Range>>,
  {
    iterations = 1,
    reverse = false,
    easing = 'ease',
    duration = 1000,
    native = true,
    start = false,
  }: AnimateOptions = {},
) {
  const progress = new Animated.Value(0);
  const leg = (toValue: number) =>
    Animated.timing(progress, {
      toValue,
      duration: reduced ? 0 : duration,
      easing: typeof easing === 'string' ? easings[easing] : easing,
      useNativeDriver: onNativeSide(native),
    });
  const run = reverse ? Animated.sequence([leg(1), leg(0)]) : leg(1);
  const endless = iterations === 'infinite';
  const animation =
    reduced && endless ? leg(0) : Animated.loop(run, { iterations: endless ? -1 : iterations });
  if (start) animation.start();

  const follower = ([from, to]: Range) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] as number[] });
  const values = Object.fromEntries(
    Object.entries<Range>(ranges).map(([name, range]) => [name, follower(range)]),
  ) as Record<Name, Animated.AnimatedInterpolation<number>>;
  return { animation, values };
}

/** Ways for things to take their new places. */
export const presets = {
  calm: LayoutAnimation.create(200, 'easeInEaseOut', 'opacity'),
  spring: LayoutAnimation.Presets.spring,
};

/** The next change of what is on the screen moves there instead of jumping. */
export function animateLayoutChange(preset = presets.calm): void {
  if (!reduced) LayoutAnimation.configureNext(preset);
}
