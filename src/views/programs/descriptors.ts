import type { ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { fmtMac, numListToStringRange } from '@/util/strings';
import {
  isAfter,
  minsFromMidnightToHumanString,
  now,
  startTimeToMinutesInDay,
  toLocaleString,
} from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import { conditionText } from '@/data/watering-status/condition';
import { dayOnPhone } from '@/data/program';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';
import { t } from '@/locales/core';
import { zoneName } from '@/data/device';

/** One line of a row: what it tells, and what that is. */
export type ProgramDescriptor = readonly [label: string, value?: string];

const weekdays = [
  'weekday.Su',
  'weekday.Mo',
  'weekday.Tu',
  'weekday.We',
  'weekday.Th',
  'weekday.Fr',
  'weekday.Sa',
] as const;

/** How often something comes that counts hours or days. */
export function intervalText(frequency: ProgramFrequency): string {
  const hours = hoursBetweenStarts({ ...frequency, type: 'interval' });
  if (hours === 1) return t('programs.every-interval-hour');
  if (hours !== undefined) return t('programs.every-interval-hours', hours);
  const { interval = 1 } = frequency;
  return interval === 1 ? t('programs.every-interval-day') : t('programs.every-interval-days', interval);
}

/** On which days. */
function frequencyText(frequency: ProgramFrequency = {}): string {
  const { type, days = [] } = frequency;
  if (type === 'interval') return intervalText(frequency);
  if (type === 'even') return t('programs.even-days');
  if (type === 'odd') return t('programs.odd-days');
  if (type !== 'days') return '';
  if (days.length === 7) return t('programs.every-interval-day');
  const sorted = days.toSorted((one, other) => one - other);
  return sorted.map(day => t(weekdays[day])).join(', ');
}

/** "6:15 AM", as the phone's owner writes it. */
export function timeText(startTime: string): string {
  const minutes = startTimeToMinutesInDay(startTime);
  return minutes === undefined ? '' : minsFromMidnightToHumanString(minutes);
}

/** On which days it may water, and at what time it may not; every day and any time is no restriction. */
export function restrictionsText({ restricted_frequency: restrictions }: DeviceRecord): string {
  const { type, days = [], restricted_times = [] } = restrictions ?? {};
  const [{ start_time: from, stop_time: to } = {}] = restricted_times;
  const parts = [
    ...(type === 'days' && days.length === 0 ? [t('device-details.no-day')] : []),
    ...(type === undefined || days.length === 7 ? [] : [frequencyText({ type, days })]),
    ...(type === undefined || from === undefined || to === undefined
      ? []
      : [t('device-details.not-between', timeText(from), timeText(to))]),
  ];
  const told = parts.filter(part => part !== '');
  return told.length === 0 ? t('device-details.no-restrictions') : told.join(', ');
}

const zonesLine = (stations: readonly number[]): ProgramDescriptor => [
  t(stations.length === 1 ? 'programs.zone' : 'programs.zones'),
  numListToStringRange(stations),
];

/** What matters of a program at a glance; what isn't known of it has no line. */
export function programDescriptors(
  device: DeviceRecord,
  { start_times = [], frequency, run_times = [], budget = 100, program_end_date: end }: SprinklerTimerProgram,
): readonly ProgramDescriptor[] {
  const ends = (end ?? '') === '' ? undefined : dayOnPhone(end, device);
  const lines: readonly ProgramDescriptor[] = [
    [t('programs.start-time'), start_times.map(timeText).join(', ')],
    [t('programs.watering'), frequencyText(frequency)],
    ...(device.num_stations === 1 ? [] : [zonesLine(run_times.map(({ station }) => station))]),
    ...(budget === 100 ? [] : [[t('programs.budget'), t('percent-format', budget)] as const]),
    // It may still be on, but waters nothing any more.
    ...(ends === undefined || isAfter(ends, now())
      ? []
      : [[t('program-edit.end-date'), toLocaleString(ends, 'DATE_SHORT')] as const]),
  ];
  return lines.filter(([, value]) => value !== '');
}

/** What smart watering does at this device. */
export function smartProgramDescriptors(device: DeviceRecord): readonly ProgramDescriptor[] {
  const stations = (device.zones ?? []).filter(zone => zone.smart_watering_enabled).map(zone => zone.station);
  if (stations.length === 0) return [[t('programs.smart-is'), t('programs.off')]];
  const start = device.suggested_start_time ?? '';
  return [
    ...(start === '' ? [] : [[t('programs.start-time'), timeText(start)] as const]),
    device.num_stations === 1 ? [zoneName(device, 1)] : zonesLine(stations),
  ];
}

/** Whether the device is reached, and which one it is. */
export function statusLine(device: DeviceRecord): string {
  const condition = conditionText(device);
  return [condition === undefined ? '' : t(condition), fmtMac(device.mac_address)]
    .filter(part => part !== '')
    .join(' · ');
}
