import { Text, View } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { format, setZone } from '@/util/time';
import { isPumpOnForStation, stationHasPump } from '@/util/pumps';
import { plantTypes, sprinklerTypes } from '@/models/landscape-description';
import { Picture } from '@/components/art/picture';
import type { RunProps } from './current-zone';
import { safeZone } from '@/data/device';

interface FactProps {
  readonly label: string;
  readonly value: string;
}

/** All on one line: where two columns have no room for that, they stand below each other. */
const Fact = ({ label, value }: FactProps) => (
  <View style={['row', 'justify-between', { gap: 8 }]}>
    <Text style={['text-muted', 'flex-shrink-0']}>{label}</Text>
    <Text style={['semibold', 'tabular', 'flex-shrink-0']}>{value}</Text>
  </View>
);

/** When the run began and will end, and which of the two pumps serve the zone. */
export function RunTimes({ device, run }: RunProps) {
  const t = useT();
  const clock = (moment: string | number | undefined) =>
    moment === undefined ? '' : format(setZone(moment, device), 't');
  const station = run.currentStation;
  const column = ['flex-grow-1', { gap: 4 }] as const;
  return (
    <View style={['row', 'wrap', { columnGap: 24, rowGap: 4 }]}>
      <View style={column}>
        <Fact label={t('start')} value={clock(device.status?.watering_status?.started_watering_at)} />
        <Fact label={t('end')} value={clock(run.endTime)} />
      </View>
      {stationHasPump(device, station) && (
        <View style={column}>
          {[0, 1].map(pump => (
            <Fact
              key={pump}
              label={t('pump-numbered', pump + 1)}
              value={t(isPumpOnForStation(device, pump, station) ? 'on' : 'off')}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** The name of the type that a zone's code stands for. */
const nameOf = (types: Readonly<Record<string, { readonly name: TextKey }>>, code = '') => types[code]?.name;

/** How the zone is watered, and what grows there. */
export function ZoneType({ device, run }: RunProps) {
  const t = useT();
  const { sprinkler_type, landscape_type } = safeZone(device, run.currentStation) ?? {};
  const sprinkler = nameOf(sprinklerTypes, sprinkler_type ?? undefined);
  const plants = nameOf(plantTypes, landscape_type ?? undefined);
  return (
    <>
      {sprinkler !== undefined && <Text style="text-muted">{t('sprinkler-type-format', t(sprinkler))}</Text>}
      {plants !== undefined && <Text style="text-muted">{t('plant-type-format', t(plants))}</Text>}
    </>
  );
}

/** A rain sensor keeps the zone dry. */
export function RainNotice({ device, run }: RunProps) {
  const t = useT();
  if (!run.inRainSensorDelay) return null;
  const [sensor = 0] = safeZone(device, run.currentStation)?.rain_sensor_ids ?? [];
  return (
    <View style={['row', 'align-center', { gap: 12 }]}>
      <Picture name="rain-delay" size={48} />
      <View style="flex-1">
        <Text style="semibold">{t('home.active-rain-sensor.numbered', sensor + 1)}</Text>
        <Text style="text-muted">{t('home.active-rain-sensor.message')}</Text>
      </View>
    </View>
  );
}
