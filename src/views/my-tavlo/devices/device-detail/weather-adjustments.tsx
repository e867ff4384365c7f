/*
 * Edits the weather limits of one device and shows which weather station it goes by. The cards
 * come from a constant table: DelayCard draws one entry, and LimitField draws each number in it.
 * Fields write every accepted change straight into the device form in the store and read their
 * value back from there, so typing, the stepper buttons and the reset button need no state of
 * their own between them. Saving is left to saveBeforeLeaving, which gets the form when the screen
 * is about to be removed.
 */
import {
  NavRightButton,
  Notice,
  NumberField,
  Page,
  Row,
  Screen,
  Section,
  StepperButtons,
  Text,
  View,
} from '@/components/core';
import {
  type WeatherLimit,
  defaultWeatherDelay,
  stepWeatherLimit,
  weatherLimits,
} from '@/data/device-settings/weather';
import { read, useRead, write } from '@/db/core';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';
import type { RouteTable } from '@/schema/routes';
import type { TextKey } from '@/locales/core';
import { deviceDetailForm } from '@/data/device-form';
import { loadWeatherStation } from '@/data/device-settings/weather-stations';
import { navigate } from '@/lib/navigation';
import { numberToText } from '@/components/inputs/number-text';
import { saveBeforeLeaving } from '@/components/core';
import { useEditedDevice } from './use-edited-device';
import { useLoaded } from '@/components/hooks/loaded';
import { useT } from '@/locales/core';

/**
 * The fields and the reset button share this one path, so a reset shows up in the fields through
 * useRead without any call between them.
 */
const path = 'forms.device-detail.data.weather_delay_thresholds';

/** Untouched limits are the usual ones; they are saved once somebody changes one. */
const thresholds = () => ({ ...defaultWeatherDelay, ...read(path) });

/**
 * One limit with its number field and stepper buttons. A limit that is missing from the form shows
 * its usual value. The steppers call thresholds() when pressed rather than using the value from
 * the last render, so each step starts from what the store holds at that moment.
 */
function LimitField({ name, label }: { readonly name: WeatherLimit; readonly label: TextKey }) {
  const t = useT();
  // What is left in rest differs from limit to limit, because only some entries of weatherLimits
  // have a unit.
  const { usual, range, precision, ...rest } = weatherLimits[name];
  // The `in` check lets TypeScript accept the read. A limit without a unit is treated as a
  // percentage from here on: it gets a trailing % sign and the percent wording in its hint.
  const unit = 'unit' in rest ? rest.unit : undefined;
  const value = useRead(path)?.[name] ?? usual;
  // An undefined number is ignored, so the last stored limit stays. Otherwise the whole object is
  // written: the defaults, then what was stored, then this limit on top. Changing one limit on an
  // untouched form therefore stores the other defaults along with it.
  const change = (next: number | undefined) => {
    if (next !== undefined) write(path, { ...thresholds(), [name]: next });
  };
  // The ends of the range, formatted like the value itself and joined by a dash for the hint.
  const limits = range.map(limit => numberToText(limit, unit, precision)).join('–');
  return (
    <View style={['row', { gap: 12 }]}>
      <NumberField
        label={t(label)}
        value={value}
        unit={unit}
        trailing={unit === undefined && <Text style={['text-muted', 'pe-4']}>%</Text>}
        range={range}
        precision={precision}
        hint={unit === undefined ? t('percent-format', limits) : limits + t(unit)}
        onValueChange={change}
        containerStyle="flex-1"
      />
      <View style={{ paddingTop: 22 }}>
        <StepperButtons
          onIncrease={() => change(stepWeatherLimit(name, thresholds()[name] ?? usual, 1))}
          onDecrease={() => change(stepWeatherLimit(name, thresholds()[name] ?? usual, -1))}
        />
      </View>
    </View>
  );
}

/**
 * Each pair in fields names a key of the stored limits and the text that labels it.
 */
interface DelayCardProps {
  readonly picture: PictureName;
  readonly title: TextKey;
  readonly text: TextKey;
  readonly fields: readonly (readonly [name: WeatherLimit, label: TextKey])[];
}

/**
 * Texts arrive as keys and are translated here, during render, which is what lets the table of
 * cards be a plain constant outside any component.
 */
function DelayCard({ picture, title, text, fields }: DelayCardProps) {
  const t = useT();
  return (
    <View style={['card', { gap: 12 }]}>
      <View style={['row', 'align-center', { gap: 12 }]}>
        <Picture name={picture} size={48} />
        <View style="flex-1">
          <Text accessibilityRole="header" style={['base-text', 'bold']}>
            {t(title)}
          </Text>
          <Text style="text-muted">{t(text)}</Text>
        </View>
      </View>
      {fields.map(([name, label]) => (
        <LimitField key={name} name={name} label={label} />
      ))}
    </View>
  );
}

/**
 * The order here is the order on the screen. Titles serve as React keys and so must differ from
 * each other. The rain card holds two limits, a chance and a depth, which are edited separately
 * but stored in the same object.
 */
const cards: readonly DelayCardProps[] = [
  {
    picture: 'rain-delay',
    title: 'device-details.weather-adjustments.rain-delay',
    text: 'device-details.weather-adjustments.rain-delay-requirement',
    fields: [
      ['precip_prob', 'device-details.weather-adjustments.rain-delay-percent'],
      ['precip_in', 'device-details.weather-adjustments.rain-delay-depth'],
    ],
  },
  {
    picture: 'wind-delay',
    title: 'device-details.weather-adjustments.wind-delay-speed',
    text: 'device-details.weather-adjustments.wind-delay-message',
    fields: [['wind_speed_mph', 'device-details.weather-adjustments.wind']],
  },
  {
    picture: 'freeze-delay',
    title: 'device-details.weather-adjustments.freeze-delays',
    text: 'device-details.weather-adjustments.temp-delay-message',
    fields: [['freeze_temp_f', 'device-details.weather-adjustments.temperature']],
  },
];

/** The station that was just chosen, or else the one that the cloud goes by. */
function Station({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  // Undefined until the selection screen writes a station into the form.
  const chosen = useRead('forms.device-detail.data.set_weather_station');
  // An empty string stands for a device without a station, and the loader and the text below both
  // test for it.
  const id = useRead(['records', 'devices', deviceId, 'weather_station_id']) ?? '';
  // The id is passed as the key of the load. Without an id the loader returns undefined and makes
  // no request.
  const { result, hasFailed } = useLoaded(
    async signal => (id === '' ? undefined : loadWeatherStation(id, signal)),
    id,
  );
  // The text takes the first of these that exists: the chosen station, the loaded one, then a
  // word. With no choice and no id it says unknown at once; with an id it says loading until the
  // result arrives, or unknown if the load failed.
  return (
    <Section>
      <Row
        logId="weather-station"
        title={t('select-weather-station')}
        text={chosen ?? result?.station_id ?? t(id === '' || hasFailed ? 'unknown' : 'loading')}
        onPress={() =>
          navigate('my-tavlo.device-detail.weather-station-selection', {
            'device-id': deviceId,
            current: chosen ?? result?.station_id,
          })
        }
      />
    </Section>
  );
}

/** How bad the weather has to be to hold back the programs. */
export function WeatherAdjustmentsScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.weather-adjustments']) {
  const t = useT();
  const device = useEditedDevice(id);
  // A mode edited in the form wins over the one in the device record. Any mode but 'auto', an
  // undefined one included, brings up the notice that these limits are unused.
  const mode = useRead('forms.device-detail.data.water_sense_mode') ?? device?.water_sense_mode;
  return (
    <Screen beforeRemove={event => saveBeforeLeaving(event, deviceDetailForm)}>
      {device !== undefined && (
        <Page>
          {mode !== 'auto' && (
            <Notice look="warning">
              {t('device-details.weather-adjustments.unused', t('device-details.weather-delays'))}
            </Notice>
          )}
          <Station deviceId={id} />
          {cards.map(card => (
            <DelayCard key={card.title} {...card} />
          ))}
        </Page>
      )}
    </Screen>
  );
}

/**
 * Replaces the whole object of limits, not just the changed ones. Like any edit here it touches
 * only the form.
 */
export const ResetWeatherButton = () => (
  <NavRightButton logId="reset-weather" onPress={() => write(path, defaultWeatherDelay)}>
    {useT()('reset')}
  </NavRightButton>
);
