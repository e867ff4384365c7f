import { type RouteName, type ZoneParams } from '@/schema/routes';
import { navigate, replace } from '@/lib/navigation';
import { smartZonePrefix, zoneHasShape } from '@/data/landscape';
import { NavRightButton } from '@/components/core';
import { read } from '@/db/core';
import { useT } from '@/locales/core';

/** The questions about a zone in the order in which they are asked. */
const questions = [
  'soil-type',
  'plant-type',
  'sprinkler-type',
  'sprinkler-shape',
  'sunlight',
  'rainfall',
  'slope-type',
  'head-count',
] as const;

type Question = (typeof questions)[number];

/** Only what throws its water has an area that can be drawn. */
const isAsked = (question: Question) =>
  question !== 'sprinkler-shape' || zoneHasShape(read(smartZonePrefix) ?? {});

interface NextButtonProps extends ZoneParams {
  readonly after: Question;
}

/**
 * Leads to the next question about the zone, after the last one to the overview. Each takes the place of the one
 * before: back is always the overview.
 */
export function NextButton({ after, device_id, station }: NextButtonProps) {
  const t = useT();
  const zone = { device_id, station };
  const goOn = () => {
    const next = questions.slice(questions.indexOf(after) + 1).find(isAsked);
    if (next === undefined) navigate('zones.smart-attributes', zone);
    else replace(`zones.smart-attributes.${next}` satisfies RouteName, zone);
  };
  const isLast = after === questions.at(-1);
  return (
    <NavRightButton arrow={!isLast} logId="next" onPress={goOn}>
      {t(isLast ? 'done' : 'next')}
    </NavRightButton>
  );
}
