import { createHash } from 'node:crypto';
import type { DayWeather } from '@/schema/records';

/** A number from 0 to 1 that is always the same for the same text. */
export const chance = (text: string): number =>
  createHash('sha256').update(text).digest().readUInt32BE() / 2 ** 32;

/** The weather of a day, given as "yyyy-MM-dd": warm in July, cold in January, rain on one day in six. */
export function weatherOn(date: string): DayWeather {
  const dayOfYear = (Date.parse(date) / 86_400_000) % 365.25;
  const warmth = Math.sin(((dayOfYear - 110) / 365.25) * 2 * Math.PI);
  const mood = chance(`${date} sky`);
  const high = Math.round(62 + warmth * 24 + chance(`${date} heat`) * 10);
  const isWet = mood < 0.17;
  const wet = high < 34 ? 'snow' : 'rain';
  const dry = mood > 0.6 ? 'sunny' : mood > 0.35 ? 'partly_cloudy' : mood > 0.22 ? 'cloudy' : 'windy';
  return {
    weather: isWet ? wet : dry,
    temp_high: high,
    temp_low: high - 18,
    precip_in: isWet ? Math.round(chance(`${date} wet`) * 90 + 10) / 100 : 0,
    eto_in: Math.round(Math.max(2, (high - 30) * (isWet ? 0.2 : 0.45))) / 100,
    humidity: Math.round(isWet ? 85 : 40 + mood * 25),
    wind_speed_mph: dry === 'windy' && !isWet ? 19 : Math.round(3 + mood * 7),
  };
}
