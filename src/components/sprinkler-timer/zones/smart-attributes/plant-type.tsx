/*
 * Lets people choose what grows in the zone and adjust how deep its roots reach. Choosing a type
 * writes the type to the zone and its preset figures to the landscape in one change, so a depth
 * set by hand gives way to the preset. The slider writes the depth alone and leaves the chosen
 * type as it is.
 */
import { type SmartAttributeEditorOptions, useEdited } from './editor';
import { plantTypes, typeOr } from '@/models/landscape-description';
import { Advanced } from './advanced';
import { LandscapeSlider } from './landscape-slider';
import { TypeEditor } from './type-editor';
import { ranges } from '@/data/landscape';
import { useT } from '@/locales/core';

/**
 * Without `as const` these would widen to plain strings and no longer name keys of plantTypes.
 */
const offered = [
  'cool_season_turf',
  'warm_season_turf',
  'annual_flowers',
  'trees',
  'shrubs_perennials',
  'desert_plants',
] as const;

/** What grows in the zone. */
export function PlantTypeEditor(options: SmartAttributeEditorOptions) {
  const t = useT();
  const { zone, name, landscape, change } = useEdited(options);
  const { root_depth: depth } = landscape;
  const label = t('zone.plant-type.root-zone-depth');
  // With no depth stored there is no text to show, yet the slider stands at 5. That position is
  // not written until somebody moves it.
  const value = depth === undefined ? undefined : t('units/in:cm', depth);
  return (
    <TypeEditor
      question={t('smart-attributes.plant-type.what-plant-type?', name)}
      types={plantTypes}
      offered={offered}
      chosen={zone.landscape_type}
      onChoose={type => change({ zone: { landscape_type: type }, landscape: plantTypes[type].landscape })}
      picture={type => `plant-${type}`}
      figure={[label, value]}
      help="plant-type"
    >
      <Advanced
        label={label}
        value={value}
        explanation={t('zone.plant-type.root-zone-depth.explanation')}
        onReset={() => {
          // Only the depth is picked from the preset, so a reset leaves the other landscape
          // figures alone.
          const { root_depth } = typeOr(plantTypes, zone.landscape_type, 'warm_season_turf').landscape;
          change({ landscape: { root_depth } });
        }}
      >
        <LandscapeSlider
          label={label}
          text={value}
          value={depth ?? 5}
          range={[...ranges.root_depth, 1]}
          onValueChange={root_depth => change({ landscape: { root_depth } })}
        />
      </Advanced>
    </TypeEditor>
  );
}
