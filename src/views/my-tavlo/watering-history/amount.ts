import type { DeviceRecord } from '@/schema/device';
import type { HistoryView } from '@/data/watering-history/state';
import { isPeriodKnown } from '@/data/watering-history/load';
import { isUnheard } from '@/data/device';
import { useTracked } from '@/db/core';
import { wholeNumber } from '@/locales/core';

/**
 * Writes an amount of the period. Nobody knows that it is 0 as long as days are missing, or where the cloud didn't
 * hear of the device.
 */
export function useAmountText(
  device: DeviceRecord,
  { date, period }: HistoryView,
): (amount: number) => string {
  const isKnown = useTracked(
    () => !isUnheard(device, date.endOf(period).toMillis()) && isPeriodKnown(device.id, date, period),
  );
  return amount => (amount === 0 && !isKnown ? '–' : wholeNumber(amount));
}
