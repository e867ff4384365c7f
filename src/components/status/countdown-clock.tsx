import { type TimeValue, toMillis } from '@/util/time';
import { countdownText, startCountdown } from './countdown';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { trueNow } from '@/util/true-time';

interface CountdownClockProps {
  /** When it reaches zero. With a new end it starts anew. */
  readonly end: TimeValue;
  /** The countdown ends early once this no longer holds. */
  readonly when?: () => boolean;
  /** Runs at the end, or when it no longer holds. */
  readonly onComplete?: () => void;
  /** How the time is written, by luxon's tokens; else with hours only where there are any. */
  readonly format?: string;
  readonly style?: StyleRef;
}

/** The time that is left until then. */
export function CountdownClock({ end, when, onComplete, format, style }: CountdownClockProps) {
  const endMs = toMillis(end);
  const [left, setLeft] = useState(() => Math.max(0, endMs - trueNow()));
  const mayGoOn = useEffectEvent(() => when?.() ?? true);
  const complete = useEffectEvent(() => onComplete?.());
  useEffect(
    () =>
      startCountdown({ end: endMs, when: () => mayGoOn(), onTick: setLeft, onComplete: () => complete() }),
    [endMs],
  );
  return <Text style={['tabular', style]}>{countdownText(left, format)}</Text>;
}
