/*
 * Lets people say how much rain reaches the zone, by picture or by slider. The share in the
 * landscape is the only thing read: rainfallKey derives the chosen picture from it, so moving the
 * slider can also change which picture is marked. A choice and a reset both write a preset share
 * back, and the rest follows from that.
 */
import { type SmartAttributeEditorOptions, useEdited } from './editor';
import { rainfallKey, rainfallTypes, usualRainfallEfficiency } from '@/models/landscape-description';
import { Advanced } from './advanced';
import { LandscapeSlider } from './landscape-slider';
import { TypeEditor } from './type-editor';
import { ranges } from '@/data/landscape';
import { toPercent } from '@/util/math';
import { useT } from '@/locales/core';

/** How much of the rain reaches the zone. Its share says which of the three it is. */
export function RainfallEditor(options: SmartAttributeEditorOptions) {
  const t = useT();
  const { landscape, change } = useEdited(options);
  // The default applies only while nothing is stored; a share of 0 stays 0.
  const { rainfall_efficiency: share = usualRainfallEfficiency } = landscape;
  const label = t('amount-of-rainfull');
  const value = t('percent-format', toPercent(share));
  // A reset goes to the preset of this type, which is the one the present share falls under and
  // not necessarily the one last pressed.
  const chosen = rainfallKey(share);
  const set = (rainfall_efficiency: number | undefined) => change({ landscape: { rainfall_efficiency } });
  return (
    <TypeEditor
      question={t('smart-attributes.how-much')}
      types={rainfallTypes}
      offered={['none-rain', 'some-rain', 'most-rain']}
      chosen={chosen}
      onChoose={type => change(rainfallTypes[type])}
      picture={type => `rain-${type}`}
      figure={[label, value]}
      help="rainfall"
    >
      <Advanced
        label={label}
        value={value}
        explanation={t('amount-of-rainfull.explanation')}
        onReset={() => set(rainfallTypes[chosen].landscape.rainfall_efficiency)}
      >
        <LandscapeSlider
          label={label}
          text={value}
          value={share}
          range={[...ranges.rainfall_efficiency, 0.01]}
          onValueChange={set}
        />
      </Advanced>
    </TypeEditor>
  );
}
