/*
 * Shows the run time calculated from the landscape form in the store, so it follows edits without
 * props from the screen around it.
 */
import { calculateAdjustedStandardRuntime, smartLandscapeDescriptionPrefix } from '@/data/landscape';
import { Row } from '@/components/core';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** How long one watering of the zone takes. */
export function RunTimeRow() {
  const t = useT();
  // An empty landscape stands in until the form is filled; an undefined result reads as unknown.
  const minutes = calculateAdjustedStandardRuntime(useRead(smartLandscapeDescriptionPrefix) ?? {});
  const runTime = 'smart-attributes.schedule-adjustments.runtime-minutes';
  return (
    <Row
      title={t('smart-attributes.schedule-adjustments.each-watering')}
      value={minutes === undefined ? t('unknown') : t(runTime, minutes)}
    />
  );
}
