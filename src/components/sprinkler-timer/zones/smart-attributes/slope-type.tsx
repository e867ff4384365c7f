/*
 * Lets people set the steepness of the ground as a type or as a grade. The zone's grade is the
 * only state: slopeKey derives the marked type from it, and choosing, sliding and resetting all go
 * through `set`, which writes that one field. The landscape figures are not touched.
 */
import { type SmartAttributeEditorOptions, useEdited } from './editor';
import { gradeToStr, grades, slopeKey, slopeTypes } from '@/models/landscape-description';
import { Advanced } from './advanced';
import { LandscapeSlider } from './landscape-slider';
import { SliderLabels } from '@/components/slider-labels';
import { TypeEditor } from './type-editor';
import { useT } from '@/locales/core';

/**
 * The slider moves in steps of 4, so it stops at 0, 4, 8 and 12. Keep this a multiple of the step,
 * so that the end remains one of the stops.
 */
const steepest = 12;

/** How steep the ground is: where it is, water runs off before it soaks in. */
export function SlopeTypeEditor(options: SmartAttributeEditorOptions) {
  const t = useT();
  const { zone, name, change } = useEdited(options);
  // A stored null becomes undefined, so the checks below need to look for one kind of missing
  // grade only. A grade of 0 is kept, as it is a real value.
  const grade = zone.slope_grade ?? undefined;
  // Without a type to go by, a reset falls back to the flat preset.
  const chosen = slopeKey(grade);
  const label = t('zone.slope.average-grade');
  const value = grade === undefined ? undefined : t(gradeToStr(grade));
  const set = (slope_grade: number) => change({ zone: { slope_grade } });
  return (
    <TypeEditor
      question={t('smart-attributes.soil-type.what-slope-type?', name)}
      types={slopeTypes}
      offered={['flat', 'sloped']}
      chosen={chosen}
      onChoose={type => set(slopeTypes[type].slope_grade)}
      picture={type => `slope-${type}`}
      figure={[label, value]}
      help="slope-type"
    >
      <Advanced
        label={label}
        value={value}
        explanation={t('zone.slope.explanation')}
        onReset={() => set(slopeTypes[chosen ?? 'flat'].slope_grade)}
      >
        <LandscapeSlider
          label={label}
          text={value}
          value={grade ?? 0}
          range={[0, steepest, 4]}
          onValueChange={set}
        />
        <SliderLabels labels={[...new Set(grades.values())].map(text => t(text))} />
      </Advanced>
    </TypeEditor>
  );
}
