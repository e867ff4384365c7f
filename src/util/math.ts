/** The value, or the nearer of the bounds when it lies outside them. */
export const clamp = (value: number, low: number, high: number): number =>
  Math.min(Math.max(value, low), high);

/** The nearest multiple of the step that lies within the bounds. */
export const stepClamp = (value: number, step: number, low: number, high: number): number =>
  step * clamp(Math.round(value / step), Math.ceil(low / step), Math.floor(high / step));

/** The number with at most so many decimal places. */
export const toPrecision = (value: number, places: number): number => Number(value.toFixed(places));

/** A share such as 0.75 as the whole figure before a percent sign. */
export const toPercent = (share: number): number => Math.round(share * 100);

export const average = (values: readonly number[]): number | undefined =>
  values.length === 0 ? undefined : values.reduce((sum, value) => sum + value, 0) / values.length;

/** Points or commas between thousands: another one follows three figures later. */
const betweenThousands = /[.,](?=\d{3}[.,])/g;

/** The number at the start of what somebody typed, with a point or a comma; undefined when there is none. */
export function parseNumber(text: string): number | undefined {
  const found = Number.parseFloat(text.trim().replace(betweenThousands, '').replace(',', '.'));
  return Number.isFinite(found) ? found : undefined;
}

const batteryCurve = (emptyMv: number, fullMv: number) => (mv: number) =>
  Math.min(100, Math.round(((mv - emptyMv) / (fullMv - emptyMv)) * 100));

/** The charge of a battery pack in percent by its voltage; below zero when it is flat. */
export const fourVoltBatteryMvToPercent = batteryCurve(3300, 4200);
export const threeVoltBatteryMvToPercent = batteryCurve(2000, 3000);
