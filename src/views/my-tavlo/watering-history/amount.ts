import type { HistoryView } from '@/data/watering-history/state';
import { isPeriodKnown } from '@/data/watering-history/load';
import { useTracked } from '@/db/core';
import { wholeNumber } from '@/locales/core';

/** Writes an amount of the period; as long as days of it are missing, nobody knows that it is 0. */
export function useAmountText(deviceId: string, { date, period }: HistoryView): (amount: number) => string {
  const isKnown = useTracked(() => isPeriodKnown(deviceId, date, period));
  return amount => (amount === 0 && !isKnown ? '–' : wholeNumber(amount));
}
