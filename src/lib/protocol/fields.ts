import type {
  Alert,
  CellularNetworkStatus,
  CellularSettings,
  DeviceStatus,
  FlowSensor,
  Pump,
  SmartAccessory,
  Zone,
} from '@/schema/device';
import type {
  ProgramFrequency,
  SprinklerTimerProgram,
  StationRunTime,
  WateringStatus,
} from '@/schema/watering';

/** How a value travels: what a link writes, and what it may believe of what it reads. */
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
  readonly isOptional?: true;
  /** Never there: it tells the compiler the type. */
  readonly type?: Value;
}

export type Fields = Readonly<Record<string, Field>>;

const field = <Value>(form: Form): Field<Value> => ({ form });

export const optional = <Value>({ form }: Field<Value>) =>
  ({ form, isOptional: true }) as OptionalField<Value>;
type OptionalField<Value> = Field<Value> & { readonly isOptional: true };

type ValueOf<One> = One extends Field<infer Value> ? Value : never;
type OptionalNames<All> = {
  [Name in keyof All]: All[Name] extends { readonly isOptional: true } ? Name : never;
}[keyof All];

/** The values of a message with these fields. */
export type ValuesOf<All> = {
  readonly [Name in Exclude<keyof All, OptionalNames<All>>]: ValueOf<All[Name]>;
} & { readonly [Name in OptionalNames<All>]?: ValueOf<All[Name]> };

/** The same, of a sender who may leave out any of them. */
export type PartOf<All> = { readonly [Name in keyof All]?: ValueOf<All[Name]> };

export const number = field<number>('number');
export const text = field<string>('text');
export const flag = field<boolean>('flag');
/** An ISO date-time. */
export const moment = field<string>('moment');
export const numbers = field<readonly number[]>('numbers');
export const texts = field<readonly string[]>('texts');
/** Each kind of device has its own way. */
export const any = field<unknown>('any');

export const mode = field<NonNullable<DeviceStatus['run_mode']>>('text');
export const floodAlarm = field<NonNullable<DeviceStatus['flood_alarm_status']>>('text');
export const tempAlarm = field<NonNullable<DeviceStatus['temp_alarm_status']>>('text');
export const networkInterface = field<'wifi_interface' | 'ethernet_interface' | 'cellular_interface'>('text');

export const accessPoints =
  field<readonly { readonly ssid?: string; readonly sec_type?: string; readonly rssi?: number }[]>('records');

/** Stations are numbered from 1; they run for minutes, which may be fractions. */
export const stations = field<readonly StationRunTime[]>('stations');
export const queue =
  field<readonly { readonly program?: string; readonly station: number; readonly run_time_sec: number }[]>(
    'queue',
  );
/** Null when nothing waters. */
export const watering = field<WateringStatus | null>('record');
export const alerts = field<readonly Alert[]>('records');

export const program = field<SprinklerTimerProgram>('record');
export const frequency = field<ProgramFrequency>('record');

export const zoneConfigs =
  field<readonly Pick<Zone, 'station' | 'name' | 'pump_ids' | 'rain_sensor_ids' | 'flow_sensor_ids'>[]>(
    'records',
  );
export const pumps = field<readonly Pump[]>('records');
export const flowSensors = field<readonly FlowSensor[]>('records');
export const smartAccessories = field<readonly SmartAccessory[]>('records');
export const sleepSettings = field<NonNullable<CellularSettings['sleep_settings']>>('records');
export const cellularStatus = field<CellularNetworkStatus>('record');
