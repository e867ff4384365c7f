/*
 * Lets people say how sunny the zone is, as one of two types or as a factor on a slider that is
 * shown in hours. Both ways write the type and the factor in one change: a choice brings the
 * preset factor along, and the slider derives the type from the factor through sunlightKey. The
 * marked picture and the figure therefore move together.
 */
import { type SmartAttributeEditorOptions, useEdited } from './editor';
import { microToSunlight, sunlightKey, sunlightTypes, typeOr } from '@/models/landscape-description';
import { Advanced } from './advanced';
import { LandscapeSlider } from './landscape-slider';
import { SliderLabels } from '@/components/slider-labels';
import { TypeEditor } from './type-editor';
import { ranges } from '@/data/landscape';
import { useT } from '@/locales/core';

/** How much sun the zone gets. Setting the hours by hand also says which of the two it is. */
export function SunlightEditor(options: SmartAttributeEditorOptions) {
  const t = useT();
  const { zone, name, landscape, change } = useEdited(options);
  const { micro_climate: factor } = landscape;
  const label = t('zone.sunlight.direct-sunlight');
  // NaN takes the place of a missing factor, so the lookup gets a number but finds no hours. The
  // lookup needs an exact match, which is why the slider rounds with `places={1}`: 0.7 + 0.1 is
  // 0.7999999999999999 in floating point and would miss an entry for 0.8.
  const hours = microToSunlight.get(factor ?? NaN);
  const value = hours === undefined ? undefined : t(hours);
  return (
    <TypeEditor
      question={t('smart-attributes.sunlight.how-much-sun?', name)}
      types={sunlightTypes}
      offered={['mostly_shady', 'mostly_sunny']}
      chosen={zone.sun_shade}
      onChoose={type => change({ zone: { sun_shade: type }, landscape: sunlightTypes[type].landscape })}
      picture={type => `sun-${type}`}
      figure={[label, value]}
      help="sunlight"
    >
      <Advanced
        label={label}
        value={value}
        explanation={t('zone.sunlight.explanation')}
        onReset={() => {
          // A reset keeps the stored type and goes back to its factor, with 'mostly_sunny' as the
          // fallback. After a drag across the boundary, that is the type the slider has set and
          // not the one pressed before.
          const { micro_climate } = typeOr(sunlightTypes, zone.sun_shade, 'mostly_sunny').landscape;
          change({ landscape: { micro_climate } });
        }}
      >
        <LandscapeSlider
          label={label}
          text={value}
          value={factor ?? 1}
          range={[...ranges.micro_climate, 0.1]}
          places={1}
          onValueChange={micro_climate =>
            change({ zone: { sun_shade: sunlightKey(micro_climate) }, landscape: { micro_climate } })
          }
        />
        <SliderLabels labels={[t('zone.sunlight.2-or-less-hours'), t('zone.sunlight.10+-hours')]} />
      </Advanced>
    </TypeEditor>
  );
}
