/*
 * Lets people pick a drought level for a zone or set its drought factor directly, and keeps the
 * two in step. Both values come from useEdited and go back through change: choosing a level brings
 * along the landscape values that droughtSettings has for it, while the slider writes its factor
 * together with the level that droughtKey finds for it. A factor that differs from the one of the
 * stored level is shown as lying between levels. A reset writes the level's landscape values again
 * and leaves the level as it is.
 */
import { droughtKey, droughtSettings, typeOr } from '@/models/landscape-description';
import { read, useTracked } from '@/db/core';
import { smartLandscapeDescriptionPrefix, smartZonePrefix } from '@/data/landscape';
import { Advanced } from '@/components/sprinkler-timer/zones/smart-attributes/advanced';
import { HelpLink } from '@/components/core';
import { LandscapeSlider } from '@/components/sprinkler-timer/zones/smart-attributes/landscape-slider';
import { TypeEditor } from '@/components/sprinkler-timer/zones/smart-attributes/type-editor';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../zone-screen';
import { stateToStateCode } from '@/models/us-states';
import { toPercent } from '@/util/math';
import { useEdited } from '@/components/sprinkler-timer/zones/smart-attributes/editor';
import { useT } from '@/locales/core';

/** The page about the state where the timer is, or the site's first one. */
function droughtUrl(deviceId: string): string {
  const site = read('config.drought-url', '');
  // The optional chain lets a device without a record, address or state through as undefined
  // instead of throwing. An empty code means that there is no state to show.
  const state = stateToStateCode(read(['records', 'devices', deviceId])?.address?.state);
  return state === '' ? site : `${site}/CurrentMap/StateDroughtMonitor.aspx?${state}`;
}

/** How much less the zone is watered while water is short. */
export function DroughtSettingsScreen({ device_id, station }: ZoneParams) {
  const t = useT();
  const { zone, landscape, change } = useEdited({
    zonePath: smartZonePrefix,
    ldPath: smartLandscapeDescriptionPrefix,
    station,
  });
  const url = useTracked(() => droughtUrl(device_id));
  // With no factor stored the zone counts as 1, the top of the slider's range of 0.5 to 1. The
  // same default goes into the isBetween comparison, so a missing factor matches a level whose own
  // factor is 1.
  const { drought_factor: factor = 1 } = landscape;
  const label = t('zone.drought.drought-factor');
  const value = t('percent-format', toPercent(factor));
  return (
    <ZoneScreen device_id={device_id} station={station}>
      <TypeEditor
        question={t('zone.drought.select-drought-level')}
        types={droughtSettings}
        offered={['none', 'd0', 'd1', 'd2', 'd3', 'd4']}
        chosen={zone.drought_level ?? 'none'}
        isBetween={factor !== typeOr(droughtSettings, zone.drought_level, 'none').landscape.drought_factor}
        onChoose={level =>
          change({ zone: { drought_level: level }, landscape: droughtSettings[level].landscape })
        }
        picture={level => `drought-${level}`}
        figure={[label, value]}
        help="drought-settings"
      >
        <HelpLink title={t('zone.drought.area-drought-level')} uri={url} logId="check-drought">
          {t('zone.drought.check-drought')}
        </HelpLink>
        <Advanced
          label={label}
          value={value}
          explanation={t('zone.drought.explanation')}
          onReset={() => change({ landscape: typeOr(droughtSettings, zone.drought_level, 'none').landscape })}
        >
          <LandscapeSlider
            label={label}
            text={value}
            value={factor}
            range={[0.5, 1, 0.05]}
            onValueChange={drought_factor =>
              change({ zone: { drought_level: droughtKey(drought_factor) }, landscape: { drought_factor } })
            }
          />
        </Advanced>
      </TypeEditor>
    </ZoneScreen>
  );
}
