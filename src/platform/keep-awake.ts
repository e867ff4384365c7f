let lock: Promise<WakeLockSentinel | undefined> | undefined;

/** Keeps the screen on, or with false lets it turn off again. */
export function keepAwake(on = true): void {
  if (on) {
    // A browser may refuse, for instance while the page is hidden; the screen then just turns off.
    lock ??= navigator.wakeLock?.request('screen').catch(() => undefined);
    return;
  }
  void lock?.then(held => held?.release());
  lock = undefined;
}
