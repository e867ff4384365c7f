/*
 * Shows the figures behind a selected type as sliders and writes changes back to the setup.
 * `TypeFigures` picks the figures by trait and type, and passes them down with one `change`
 * function that all sliders and the reset share. Slope grade and sunlight have sliders of their
 * own, the rest come from `editableItemDetails`. The values are kept in the setup alone, so a
 * moved slider shows its new place by way of the store.
 */
import { AdvancedSection, FigureLabel } from '@/components/sprinkler-timer/zones/smart-attributes/advanced';
import { type EditableItem, editableItemDetails, rangeOf, ranges } from '@/data/landscape';
import type { TraitFigures, ZoneTrait } from '@/schema/onboarding';
import { gradeToStr, microToSunlight } from '@/models/landscape-description';
import { selectedTypes, withFigures } from '@/data/onboarding/smart-setup/answers';
import { traits, usualFigures } from '@/data/onboarding/smart-setup/traits';
import type { ComponentProps } from 'react';
import { LandscapeSlider } from '@/components/sprinkler-timer/zones/smart-attributes/landscape-slider';
import { ResetRow } from '@/components/sprinkler-timer/zones/smart-attributes/reset-row';
import { Text } from '@/components/core';
import { toPercent } from '@/util/math';
import { updateSetup } from '@/data/onboarding/smart-setup/step';
import { useSetup } from './use-setup';
import { useT } from '@/locales/core';

/**
 * The upper end of the range for the average grade.
 */
const steepest = 16;
/** In inches; seeds that have just been sown have hardly any. */
const shallowestRoots = 2;

/**
 * `onChange` is handed just the figure that was moved, not the whole set.
 */
interface FigureProps {
  readonly figures: TraitFigures;
  readonly onChange: (changes: TraitFigures) => void;
}

/**
 * Takes all that the landscape slider takes, and an explanation that is shown below it.
 */
interface FigureSliderProps extends ComponentProps<typeof LandscapeSlider> {
  readonly explanation?: string;
}

/**
 * The explanation is split off because the slider doesn't know it. Label and text are used twice:
 * in the line above and as props of the slider.
 */
function FigureSlider({ explanation, ...slider }: FigureSliderProps) {
  return (
    <>
      <FigureLabel label={slider.label} value={slider.text} />
      <LandscapeSlider {...slider} />
      {explanation !== undefined && <Text style={['fs-13', 'text-muted']}>{explanation}</Text>}
    </>
  );
}

/**
 * A grade may be undefined or null. Either way no text is shown and the slider stands at 0, but
 * nothing is stored until it is moved.
 */
function Grade({ figures: { slope_grade: grade }, onChange }: FigureProps) {
  const t = useT();
  return (
    <FigureSlider
      label={t('zone.slope.average-grade')}
      text={grade === undefined || grade === null ? undefined : t(gradeToStr(grade))}
      value={grade ?? 0}
      range={[0, steepest, 4]}
      onValueChange={slope_grade => onChange({ slope_grade })}
    />
  );
}

/** Sunlight in hours, as people measure it. */
function Sunlight({ figures: { micro_climate: factor }, onChange }: FigureProps) {
  const t = useT();
  // Looks up the exact factor: one without an entry gives undefined, and then the label stands
  // without hours. The slider itself still works on the factor, not on the hours.
  const hours = microToSunlight.get(factor ?? NaN);
  return (
    <FigureSlider
      label={t('zone.sunlight.direct-sunlight')}
      text={hours === undefined ? undefined : t(hours)}
      value={factor}
      range={[...ranges.micro_climate, 0.1]}
      places={1}
      explanation={t('zone.sunlight.explanation')}
      onValueChange={micro_climate => onChange({ micro_climate })}
    />
  );
}

/**
 * Any figure that needs no special wording. `path` says which one is read and written, so
 * `onChange` gets an object with that single key.
 */
function Figure({ figures, onChange, title, path, unit }: FigureProps & EditableItem) {
  const t = useT();
  const { [path]: value } = figures;
  // The bounds are asked for with all figures at hand, not only the one shown. For `root_depth`
  // the lower bound is replaced by `shallowestRoots`: an upper bound of 12 gives a range from 2 to
  // 12.
  const [from, to] = rangeOf(path, figures);
  // Percentages are converted for display only. The slider and the setup keep the unconverted
  // amount.
  const shown = (amount: number) =>
    unit === 'percent' ? t('percent-format', toPercent(amount)) : t(unit, amount);
  return (
    <FigureSlider
      label={t(`smart-attributes.advanced.${title}`)}
      text={value === undefined ? undefined : shown(value)}
      value={value}
      range={path === 'root_depth' ? [shallowestRoots, to, 1] : [from, to, 0.01]}
      explanation={t(`smart-attributes.advanced.${title}.explanation`)}
      onValueChange={next => onChange({ [path]: next })}
    />
  );
}

/** What a type stands for in this garden, for those who have measured. It counts for all zones of the type. */
export function TypeFigures({ trait, type }: { readonly trait: ZoneTrait; readonly type: string }) {
  // Undefined when the type isn't selected for this trait, and then the section is left out.
  const figures = selectedTypes(useSetup(), trait)[type];
  // Every change goes through here, the reset too, which passes the usual figures of the type.
  const change = (changes: TraitFigures) => updateSetup(setup => withFigures(setup, trait, type, changes));
  if (figures === undefined) return null;
  // `micro_climate` is filtered out of the general items because `Sunlight` already shows it in
  // hours. Of the others only those that belong to the trait are kept.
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
