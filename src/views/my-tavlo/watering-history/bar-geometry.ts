import { localDecimals } from '@/locales/numbers';
import { toPrecision } from '@/util/math';

/** How the chart is laid out, in points. */
export const chart = { height: 200, top: 15, lines: 5, gap: 2, widestBar: 15 } as const;

const niceSteps = [1, 2, 2.5, 5, 10];

/** The top of the axis: the next round number above the largest value, so that its fifths are round, too. */
export function getYScale(largest: number): number {
  if (largest <= 0) return chart.lines;
  const step = largest / chart.lines;
  const power = 10 ** Math.floor(Math.log10(step));
  const nice = niceSteps.find(one => one * power >= step * 0.999_999) ?? 10;
  return nice * power * chart.lines;
}

const short = (value: number) => localDecimals(String(toPrecision(value, 2)));

/** "1.5k" for 1500; an axis has little room. */
export const axisLabel = (value: number): string =>
  value >= 1_000 ? `${short(value / 1_000)}k` : short(value);

/** How wide a group of bars is: they share the room, and scroll where that would be too narrow. */
export const groupWidth = (room: number, groups: number, least: number): number =>
  Math.floor(Math.max(room / Math.max(groups, 1), least));

/** Where the bars of a group stand, in its middle. */
export function barsIn(width: number, bars: number): { readonly bar: number; readonly offset: number } {
  const gaps = (bars - 1) * chart.gap;
  const bar = Math.min((width - 2 * chart.gap - gaps) / bars, chart.widestBar);
  return { bar, offset: (width - (bars * bar + gaps)) / 2 };
}
