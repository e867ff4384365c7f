/** Has `Date` tell another time than the machine's clock, and go on from there. Pages run this text, too. */
export function shiftTime(ms: number): void {
  const Plain = new Date(0).constructor as DateConstructor;
  Plain.now = () => new Plain().getTime() + ms;
  globalThis.Date = new Proxy(Plain, {
    construct: (target, args, made) =>
      Reflect.construct(target, args.length === 0 ? [Plain.now()] : args, made) as Date,
  });
}

/**
 * Starts a calm summer morning, when no program of the demo garden is about to water: tests and pictures have this
 * time, whatever the machine's clock says. The answer is for `shiftTime` in their pages.
 */
export function startMorning(): number {
  shiftTime(0);
  const ms = new Date(2027, 5, 16, 10).getTime() - Date.now();
  shiftTime(ms);
  return ms;
}
