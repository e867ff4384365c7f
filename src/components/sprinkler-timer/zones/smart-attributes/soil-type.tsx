/*
 * Lets people choose the zone's soil and adjust how fast it takes in water. A choice writes the
 * soil to the zone and its preset figures to the landscape in one change, which replaces a rate
 * set by hand. The slider changes only the rate, so the soil stays marked even when the rate no
 * longer matches its preset.
 */
import { type SmartAttributeEditorOptions, useEdited } from './editor';
import { soilTypes, typeOr } from '@/models/landscape-description';
import { Advanced } from './advanced';
import { LandscapeSlider } from './landscape-slider';
import { TypeEditor } from './type-editor';
import { ranges } from '@/data/landscape';
import { useT } from '@/locales/core';

/**
 * `as const` keeps the literal names, which onChoose needs to look up the preset in soilTypes.
 */
const offered = ['sandy', 'sandy_loam', 'loam', 'clay_loam', 'clay', 'other'] as const;

/** Which soil the zone has. */
export function SoilTypeEditor(options: SmartAttributeEditorOptions) {
  const t = useT();
  const { zone, name, landscape, change } = useEdited(options);
  const { infiltration_rate: rate } = landscape;
  const label = t('zone.basic-intake-rate');
  // The test is for undefined and not for a falsy value, so a rate of 0 would still be shown with
  // its unit.
  const value = rate === undefined ? undefined : t('units/in-hr:cm-hr', rate);
  return (
    <TypeEditor
      question={t('smart-attributes.soil-type.what-soil-type?', name)}
      types={soilTypes}
      offered={offered}
      chosen={zone.soil_type}
      onChoose={type => change({ zone: { soil_type: type }, landscape: soilTypes[type].landscape })}
      picture={type => `soil-${type}`}
      figure={[label, value]}
      help="soil-type"
    >
      <Advanced
        label={label}
        value={value}
        explanation={t('zone.basic-intake-rate.explanation')}
        onReset={() => {
          // The preset is that of the stored soil, with 'other' as the fallback. Only its rate is
          // written; anything else in the preset is left out.
          const { infiltration_rate } = typeOr(soilTypes, zone.soil_type, 'other').landscape;
          change({ landscape: { infiltration_rate } });
        }}
      >
        <LandscapeSlider
          label={label}
          text={value}
          value={rate}
          range={[...ranges.infiltration_rate, 0.01]}
          onValueChange={infiltration_rate => change({ landscape: { infiltration_rate } })}
        />
      </Advanced>
    </TypeEditor>
  );
}
