import type { DeviceRecord } from '@/schema/device';

const leastDays = 2;
const mostDays = 32;

/** One day more or less; beyond either end it goes on from the other. */
export function stepDays(days: number, step: 1 | -1): number {
  const next = days + step;
  if (next > mostDays) return leastDays;
  return next < leastDays ? mostDays : next;
}

/** What holds the water back, as the texts name it. */
export function delayKind({ status }: DeviceRecord): 'rain' | 'wind' | 'freeze' {
  const type = status?.rain_delay_weather_type;
  return type === 'wind' || type === 'freeze' ? type : 'rain';
}
