import { useRef, useState } from 'react';

/**
 * State that a gesture can read as it is now: a finger often moves more than once before the next drawing. Gives
 * the state to draw, a way to read it, and a way to set it and tell whoever wants to know.
 */
export function useLiveState<Value>(first: () => Value) {
  const [drawn, draw] = useState(first);
  const live = useRef(drawn);
  const set = (next: Value, tell?: (value: Value) => void): void => {
    live.current = next;
    draw(next);
    tell?.(next);
  };
  return [drawn, () => live.current, set] as const;
}
