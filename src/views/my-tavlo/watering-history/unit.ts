import type { ReportBy } from '@/data/watering-history/figures';
import type { TextKey } from '@/locales/core';
import { volumeLabel } from '@/data/watering-history/state';

/** The short name of what the figures are in. */
export const unitOf = (reportBy: ReportBy): TextKey =>
  reportBy === 'run_time'
    ? 'watering-wheel.minutes'
    : volumeLabel() === 'gallons'
      ? 'history.gal'
      : 'history.l';
