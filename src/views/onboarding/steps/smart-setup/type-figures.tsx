import { AdvancedSection, FigureLabel } from '@/components/sprinkler-timer/zones/smart-attributes/advanced';
import { type EditableItem, editableItemDetails, rangeOf, ranges } from '@/data/landscape';
import type { TraitFigures, ZoneTrait } from '@/schema/onboarding';
import { gradeToStr, microToSunlight } from '@/models/landscape-description';
import { selectedTypes, withFigures } from '@/data/onboarding/smart-setup/answers';
import { traits, usualFigures } from '@/data/onboarding/smart-setup/traits';
import { LandscapeSlider } from '@/components/sprinkler-timer/zones/smart-attributes/landscape-slider';
import { ResetRow } from '@/components/sprinkler-timer/zones/smart-attributes/reset-row';
import { Text } from '@/components/core';
import { toPercent } from '@/util/math';
import { updateSetup } from '@/data/onboarding/smart-setup/step';
import { useSetup } from './use-setup';
import { useT } from '@/locales/core';

const steepest = 16;
/** In inches: what is sown is set up, too. */
const shallowestRoots = 2;

interface FigureProps {
  readonly figures: TraitFigures;
  readonly onChange: (changes: TraitFigures) => void;
}

function Grade({ figures: { slope_grade: grade }, onChange }: FigureProps) {
  const t = useT();
  const label = t('zone.slope.average-grade');
  const text = grade === undefined || grade === null ? undefined : t(gradeToStr(grade));
  return (
    <>
      <FigureLabel label={label} value={text} />
      <LandscapeSlider
        label={label}
        text={text}
        value={grade ?? 0}
        range={[0, steepest, 4]}
        onValueChange={slope_grade => onChange({ slope_grade })}
      />
    </>
  );
}

/** Nobody measures sun but in hours. */
function Sunlight({ figures: { micro_climate: factor }, onChange }: FigureProps) {
  const t = useT();
  const label = t('zone.sunlight.direct-sunlight');
  const hours = microToSunlight.get(factor ?? NaN);
  const text = hours === undefined ? undefined : t(hours);
  return (
    <>
      <FigureLabel label={label} value={text} />
      <LandscapeSlider
        label={label}
        text={text}
        value={factor}
        range={[...ranges.micro_climate, 0.1]}
        places={1}
        onValueChange={micro_climate => onChange({ micro_climate })}
      />
      <Text style={['fs-13', 'text-muted']}>{t('zone.sunlight.explanation')}</Text>
    </>
  );
}

function Figure({ figures, onChange, title, path, unit }: FigureProps & EditableItem) {
  const t = useT();
  const { [path]: value } = figures;
  const [from, to] = rangeOf(path, figures);
  const label = t(`smart-attributes.advanced.${title}`);
  const text =
    value === undefined
      ? undefined
      : unit === 'percent'
        ? t('percent-format', toPercent(value))
        : t(unit, value);
  return (
    <>
      <FigureLabel label={label} value={text} />
      <LandscapeSlider
        label={label}
        text={text}
        value={value}
        range={path === 'root_depth' ? [shallowestRoots, to, 1] : [from, to, 0.01]}
        onValueChange={next => onChange({ [path]: next })}
      />
      <Text style={['fs-13', 'text-muted']}>{t(`smart-attributes.advanced.${title}.explanation`)}</Text>
    </>
  );
}

/** What a type stands for in this garden, for those who have measured. It counts for all zones of the type. */
export function TypeFigures({ trait, type }: { readonly trait: ZoneTrait; readonly type: string }) {
  const figures = selectedTypes(useSetup(), trait)[type];
  const change = (changes: TraitFigures) => updateSetup(setup => withFigures(setup, trait, type, changes));
  if (figures === undefined) return null;
  return (
    <AdvancedSection>
      {trait === 'slope' && <Grade figures={figures} onChange={change} />}
      {trait === 'sunlight' && <Sunlight figures={figures} onChange={change} />}
      {editableItemDetails
        .filter(({ path }) => path !== 'micro_climate' && traits[trait].figures.includes(path))
        .map(item => (
          <Figure key={item.path} {...item} figures={figures} onChange={change} />
        ))}
      <ResetRow onReset={() => change(usualFigures(trait, type))} />
    </AdvancedSection>
  );
}
