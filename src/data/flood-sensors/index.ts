import { batteryPercent, isDisconnected, isWarningBattery, streetOf } from '@/data/device';
import { findMany, isPro, read } from '@/db/core';
import type { Alarm } from '@/schema/app-db';
import type { DeviceRecord } from '@/schema/device';
import type { EventLog } from '@/schema/records';
import type { TextKey } from '@/locales/core';
import { fetch } from '@/data/fetch';
import { groupBy } from '@/util/collection';
import { isUnfinished } from '@/data/device/identity';
import { joinPresent } from '@/util/strings';
import { newestFirst } from '@/util/time';
import { t } from '@/locales/core';

const type = 'flood_sensor';

export const findFloodSensors = (): readonly DeviceRecord[] => findMany('records.devices', { type });

/** Fetches every flood sensor: the one that nobody has heard of may lie in the water. */
export const fetchFloodSensors = (signal?: AbortSignal) => fetch('all-devices', { type }, { signal });

/** What people call the sensor, and where it is; for professionals, who have many cellars, with its street. */
export function sensorTitle(sensor: DeviceRecord): string {
  const { name = t('device.name.flood-sensor'), location_name: place } = sensor;
  return joinPresent(
    [name, place === name ? undefined : place, isPro() ? streetOf(sensor) : undefined],
    ' · ',
  );
}

/** How a sensor is, from what can't wait to what is well. */
export interface SensorState {
  readonly text: TextKey;
  readonly look: 'alarm' | 'warning' | 'leaf';
}

const alarmTexts: Readonly<Record<Alarm, TextKey>> = {
  flood: 'flood-sensor.alert.water-detected',
  'high-temp': 'flood-sensor.alert.high-temp-alert',
  'low-temp': 'flood-sensor.alert.low-temp-alert',
  temp: 'flood-sensor.alert.temp-alert',
};

/** A state that this version of the app doesn't know is none to be calm about. */
const temperatureAlarm = (state: string): Alarm =>
  state === 'high_temp_alarm' ? 'high-temp' : state === 'low_temp_alarm' ? 'low-temp' : 'temp';
const temperatureText = (state: string): TextKey =>
  state === 'ok' ? 'flood-sensor.alert.temp-ok' : alarmTexts[temperatureAlarm(state)];

/** All that the sensor itself warns of, water first. */
export function alarmsOf({ status }: Pick<DeviceRecord, 'status'>): readonly Alarm[] {
  const { flood_alarm_status: flood = 'ok', temp_alarm_status: temperature = 'ok' } = status ?? {};
  return [
    ...(flood === 'ok' ? [] : ['flood' as const]),
    ...(temperature === 'ok' ? [] : [temperatureAlarm(temperature)]),
  ];
}

const warningsOf = (sensor: DeviceRecord): readonly TextKey[] =>
  alarmsOf(sensor).map(alarm => alarmTexts[alarm]);

/** The sensor lies in water: people have to do something at once. */
export const isInWater = (sensor: Pick<DeviceRecord, 'status'>): boolean =>
  alarmsOf(sensor).includes('flood');

/** Nobody knows whether it is dry where the sensor is. */
const isSilent = ({ status }: DeviceRecord) => status?.flood_alarm_status === undefined;

/** One that was never set up has nothing to say yet. */
const lostState = (sensor: DeviceRecord): SensorState =>
  isUnfinished(sensor)
    ? { text: 'device.not-set-up', look: 'warning' }
    : { text: 'disconnected', look: 'alarm' };

/** What the sensor says of the water and of the temperature. That all was well before it fell silent says nothing. */
export function readingsOf(sensor: DeviceRecord): readonly [water: SensorState, warmth: SensorState] {
  const isLost = isDisconnected(sensor);
  const heard = (state: string | undefined) => (isLost && state === 'ok' ? undefined : state);
  const { flood_alarm_status, temp_alarm_status } = sensor.status ?? {};
  const [flood, temperature] = [heard(flood_alarm_status), heard(temp_alarm_status)];
  const silent = {
    text: isLost ? lostState(sensor).text : 'flood-sensor.alert.silent',
    look: 'warning',
  } as const;
  const water = {
    ok: 'flood-sensor.alert.no-water-detected',
    alarm: 'flood-sensor.alert.water-detected',
  } as const;
  const lookOf = (state: string) => (state === 'ok' ? 'leaf' : 'alarm');
  return [
    flood === undefined ? silent : { text: water[flood === 'ok' ? 'ok' : 'alarm'], look: lookOf(flood) },
    temperature === undefined ? silent : { text: temperatureText(temperature), look: lookOf(temperature) },
  ];
}

/** What people should know of the sensor before all else. */
export function sensorState(sensor: DeviceRecord): SensorState {
  const [warning] = warningsOf(sensor);
  if (warning !== undefined) return { text: warning, look: 'alarm' };
  if (isDisconnected(sensor)) return lostState(sensor);
  if (isSilent(sensor)) return { text: 'flood-sensor.alert.silent', look: 'warning' };
  if (isWarningBattery(sensor)) return { text: 'flood-sensor.alert.low-battery', look: 'warning' };
  return { text: 'flood-sensor.alert.no-water-detected', look: 'leaf' };
}

export const sensorBattery = (sensor: DeviceRecord): number | undefined => {
  const percent = batteryPercent(sensor);
  return percent === undefined ? undefined : Math.round(percent);
};

export interface Place {
  readonly name: string;
  readonly sensors: readonly DeviceRecord[];
}

/** The sensors by the rooms that they are in. A room with an alarm comes first: that is what people look for. */
export function sensorsByPlace(): readonly Place[] {
  const groups = groupBy(findFloodSensors(), ({ location_name }) => location_name ?? '');
  const isCalm = ({ sensors }: Place) => sensors.every(sensor => warningsOf(sensor).length === 0);
  return [...groups]
    .map(([name, sensors]) => ({ name, sensors }))
    .toSorted((one, other) => one.name.localeCompare(other.name))
    .toSorted((one, other) => Number(isCalm(one)) - Number(isCalm(other)));
}

const alarmAt = ({ status }: DeviceRecord) => status?.last_flood_alarm_at ?? status?.last_temp_alarm_at;

/** All that is the matter with a sensor. One that has never told its temperature may be out of order. */
export function problemsOf(sensor: DeviceRecord): readonly TextKey[] {
  const problems = [...warningsOf(sensor)];
  if (isSilent(sensor)) problems.push('flood-sensor.alert.silent');
  else if (sensor.status?.temp_alarm_status === undefined) problems.push('flood-sensor.alert.temp-alert');
  if (isDisconnected(sensor)) problems.push('disconnected');
  return problems;
}

const ranks = { alarm: 0, warning: 1, leaf: 2 } as const;

/** Of several sensors the one that stands worst. */
export const worstSensor = (sensors: readonly DeviceRecord[]): DeviceRecord | undefined =>
  sensors.toSorted((one, other) => ranks[sensorState(one).look] - ranks[sensorState(other).look])[0];

/** The sensors that people should see to, those with the newest alarm first. */
export const sensorsToSeeTo = (): readonly DeviceRecord[] =>
  findFloodSensors()
    .filter(sensor => problemsOf(sensor).length > 0)
    .toSorted((one, other) => newestFirst(alarmAt(one), alarmAt(other)));

/** What flood sensors have reported, the newest first. */
export const readSensorEvents = (): readonly EventLog[] =>
  read('records.event_logs.flood_sensor', []).toSorted((one, other) =>
    newestFirst(one.timestamp, other.timestamp),
  );

/** What an event says in words, and how good or bad it is. */
export function readSensorEvent({ message_type, data = {} }: EventLog): {
  readonly texts: readonly TextKey[];
  readonly look: SensorState['look'];
} {
  switch (message_type) {
    case 'connection_status_change':
      return data.is_connected === true
        ? { texts: ['flood-sensor.alert.device-connected'], look: 'leaf' }
        : { texts: ['flood-sensor.alert.device-disconnected'], look: 'alarm' };
    case 'battery_ok':
      return { texts: ['flood-sensor.alert.battery-good'], look: 'leaf' };
    case 'low_battery':
      return { texts: ['flood-sensor.alert.low-battery'], look: 'warning' };
    case 'fs_alarm_change': {
      const { flood_alarm_status: flood = 'ok', temp_alarm_status: temperature = 'ok' } = data;
      const texts: readonly TextKey[] = [
        flood === 'ok' ? 'flood-sensor.alert.no-water-detected' : 'flood-sensor.alert.water-detected',
        temperatureText(temperature),
      ];
      return { texts, look: flood === 'ok' && temperature === 'ok' ? 'leaf' : 'alarm' };
    }
    default:
      return { texts: ['flood-sensor.alert.unknown-alert'], look: 'warning' };
  }
}
