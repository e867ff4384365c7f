import type { DeviceAsset, IrrigationEvent } from '@/schema/records';
import { mergeSum } from '@/util/collection';

/** Minutes and gallons; what did not water has neither. */
export interface WaterUseFigures {
  readonly run_time?: number;
  readonly water_volume_gal?: number;
}

/** Which of the two figures people look at. */
export type ReportBy = keyof WaterUseFigures;

type FiguresByKey = Readonly<Record<string, WaterUseFigures>>;

/** What each program and each station watered. */
export interface DayWaterUse {
  readonly programs?: FiguresByKey;
  readonly stations?: FiguresByKey;
}

const figuresOf = ({ run_time, water_volume_gal = 0 }: IrrigationEvent) => ({
  run_time,
  water_volume_gal,
});

/** Adds up the runs of one day, or of as many as there are. */
export const dayWaterUse = (asset: DeviceAsset | undefined): DayWaterUse =>
  mergeSum<DayWaterUse>(
    (asset?.watering_events?.irrigation ?? []).map(event => ({
      programs: { [event.program ?? 'manual']: figuresOf(event) },
      stations: { [event.station]: figuresOf(event) },
    })),
  );

export const addUp = (uses: readonly DayWaterUse[]): DayWaterUse => mergeSum(uses);

/** All that was watered, whichever station it was. */
export const sumOfStations = ({ stations = {} }: DayWaterUse): WaterUseFigures =>
  mergeSum(Object.values(stations));

export const hasWatered = (use: DayWaterUse): boolean => Object.keys(use.stations ?? {}).length > 0;

const amounts = (entries: FiguresByKey = {}, by: ReportBy) =>
  Object.values(entries).map(figures => figures[by] ?? 0);

export const maxOfTotals = (entries: FiguresByKey | undefined, by: ReportBy): number =>
  Math.max(0, ...amounts(entries, by));
