import { type RouteName, type ZoneParams } from '@/schema/routes';
import { navigate, replace } from '@/lib/navigation';
import { questionAfter, smartZonePrefix, zoneQuestions } from '@/data/landscape';
import { NavRightButton } from '@/components/core';
import type { ZoneQuestion } from '@/schema/landscape';
import { read } from '@/db/core';
import { useT } from '@/locales/core';

interface NextButtonProps extends ZoneParams {
  readonly after: ZoneQuestion;
}

/**
 * Leads to the next question about the zone, after the last one to the overview. Each takes the place of the one
 * before: back is always the overview.
 */
export function NextButton({ after, device_id, station }: NextButtonProps) {
  const t = useT();
  const zone = { device_id, station };
  const goOn = () => {
    const next = questionAfter(after, read(smartZonePrefix) ?? {});
    if (next === undefined) navigate('zones.smart-attributes', zone);
    else replace(`zones.smart-attributes.${next}` satisfies RouteName, zone);
  };
  const isLast = after === zoneQuestions.at(-1);
  return (
    <NavRightButton arrow={!isLast} logId="next" onPress={goOn}>
      {t(isLast ? 'done' : 'next')}
    </NavRightButton>
  );
}
