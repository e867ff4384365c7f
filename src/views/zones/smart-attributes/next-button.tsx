import { type RouteName, type ZoneParams } from '@/schema/routes';
import { agreeToArea, answersOf, questionAfter, smartZonePrefix, zoneQuestions } from '@/data/landscape';
import { navigate, replace } from '@/lib/navigation';
import { read, useTracked } from '@/db/core';
import { NavRightButton } from '@/components/core';
import type { ZoneQuestion } from '@/schema/landscape';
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
  const isOpen = useTracked(() => {
    const edited = read('forms.smart-attributes.data');
    return after !== 'sprinkler-shape' && edited !== undefined && answersOf(edited)[after] === undefined;
  });
  const goOn = () => {
    if (after === 'sprinkler-shape') agreeToArea(smartZonePrefix.split('.'));
    const next = questionAfter(after, read(smartZonePrefix) ?? {});
    if (next === undefined) navigate('zones.smart-attributes', zone);
    else replace(`zones.smart-attributes.${next}` satisfies RouteName, zone);
  };
  const isLast = after === zoneQuestions.at(-1);
  return (
    <NavRightButton arrow={!isLast} logId="next" onPress={goOn}>
      {t(isLast ? 'done' : isOpen ? 'skip' : 'next')}
    </NavRightButton>
  );
}
