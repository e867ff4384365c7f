interface DebounceOptions {
  /** Run at the first call of a burst. */
  readonly leading?: boolean;
  /** Run when the burst has ended, with its last arguments; after a leading run only if more calls came. */
  readonly trailing?: boolean;
}

/** The function, run once for a burst of calls that lie less than the time apart. Returns the timer. */
export function debounce<Args extends readonly unknown[]>(
  ms: number,
  run: (...args: Args) => unknown,
  { leading = false, trailing = true }: DebounceOptions = {},
): (...args: Args) => ReturnType<typeof setTimeout> {
  let calls = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    calls += 1;
    if (leading && calls === 1) run(...args);
    clearTimeout(timer);
    timer = setTimeout(() => {
      const isOwed = trailing && (!leading || calls > 1);
      calls = 0;
      if (isOwed) run(...args);
    }, ms);
    return timer;
  };
}
