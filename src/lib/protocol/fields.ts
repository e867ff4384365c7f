import * as forms from '@/db/reader/forms';
import * as readers from '@/db/reader/watering';
import * as readersOfDevice from '@/db/reader/device';
import type { DeviceStatus, RunMode, Zone } from '@/schema/device';
import { type Reader, list, needed, record } from '@/db/reader/forms';
import { alert, cellularNetworkStatus, flowSensor, pump, zone } from '@/db/reader/device';
import { runTimes, wateringStatus } from '@/db/reader/watering';
import type { OrNewer } from '@/schema/newer';
import type { WateringStatus } from '@/schema/watering';

/** How a value travels. */
export type Form =
  | 'number'
  | 'text'
  | 'flag'
  | 'moment'
  | 'record'
  | 'numbers'
  | 'texts'
  | 'records'
  | 'stations'
  | 'queue'
  | 'any';

/** One field of a message: its form on the way, and its type in the app. */
export interface Field<Value = unknown> {
  readonly form: Form;
  /** Takes the value as it has to be, and refuses any other. */
  readonly reader: Reader<Value>;
  readonly isOptional?: true;
}

export type Fields = Readonly<Record<string, Field>>;

const field = <Value>(form: Form, reader: Reader<Value>): Field<Value> => ({ form, reader });

type OptionalField<Value> = Field<Value> & { readonly isOptional: true };
export const optional = <Value>(one: Field<Value>): OptionalField<Value> => ({ ...one, isOptional: true });

type ValueOf<One> = One extends Field<infer Value> ? Value : never;
type OptionalNames<All> = {
  [Name in keyof All]: All[Name] extends { readonly isOptional: true } ? Name : never;
}[keyof All];

/** The values of a message with these fields. */
export type ValuesOf<All> = {
  readonly [Name in Exclude<keyof All, OptionalNames<All>>]: ValueOf<All[Name]>;
} & { readonly [Name in OptionalNames<All>]?: ValueOf<All[Name]> };

/** The values of a message whose sender may leave out any of them. */
export type PartOf<All> = { readonly [Name in keyof All]?: ValueOf<All[Name]> };

export const number = field('number', forms.number);
export const text = field('text', forms.text);
export const flag = field('flag', forms.flag);
/** An ISO date-time. */
export const moment = field('moment', forms.moment);
export const numbers = field('numbers', list(forms.number));
export const texts = field('texts', list(forms.text));
/** Each kind of device has its own way. */
export const any = field('any', forms.any);

export const mode = field<RunMode>('text', forms.word);
/** Devices may tell of others than the app asks for. */
export const toldMode = field<OrNewer<RunMode>>('text', forms.word);
export const floodAlarm = field<NonNullable<DeviceStatus['flood_alarm_status']>>('text', forms.word);
export const tempAlarm = field<NonNullable<DeviceStatus['temp_alarm_status']>>('text', forms.word);
export const networkInterface = field<'wifi_interface' | 'ethernet_interface' | 'cellular_interface'>(
  'text',
  forms.word,
);

interface AccessPoint {
  readonly ssid?: string;
  readonly sec_type?: string;
  readonly rssi?: number;
}
export const accessPoints = field(
  'records',
  list(record<AccessPoint>({ ssid: forms.text, sec_type: forms.text, rssi: forms.number })),
);

/** Stations are numbered from 1; they run for minutes, which may be fractions. */
export const stations = field('stations', runTimes);

interface Queued {
  readonly program?: string;
  readonly station: number;
  readonly run_time_sec: number;
}
export const queue = field(
  'queue',
  list(
    record<Queued>({
      program: forms.text,
      station: needed(forms.count),
      run_time_sec: needed(forms.amount),
    }),
  ),
);
/** Null when nothing waters. */
export const watering = field<WateringStatus | null>('record', wateringStatus);
export const alerts = field('records', list(alert));

export const program = field('record', readers.program);
export const frequency = field('record', readers.frequency);

export const zoneConfigs = field<
  readonly Pick<Zone, 'station' | 'name' | 'pump_ids' | 'rain_sensor_ids' | 'flow_sensor_ids'>[]
>('records', list(zone));
export const pumps = field('records', list(pump));
export const flowSensors = field('records', list(flowSensor));
export const smartAccessories = field('records', readersOfDevice.smartAccessories);
export const sleepSettings = field('records', readersOfDevice.sleepSettings);
export const cellularStatus = field('record', cellularNetworkStatus);
