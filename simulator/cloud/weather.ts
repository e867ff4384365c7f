import { createHash } from 'node:crypto';
import type { DayWeather } from '@/schema/records';

const dayMs = 86_400_000;

/** A number from 0 to 1 that is always the same for the same text. */
const chance = (text: string): number => createHash('sha256').update(text).digest().readUInt32BE() / 2 ** 32;

/** The season of a day, given as "yyyy-MM-dd": 1 at the height of summer, -1 in midwinter. */
export const warmthOn = (date: string): number =>
  Math.sin(((Date.parse(date) / dayMs - 125) / 365.25) * 2 * Math.PI);

const round = (value: number) => Math.round(value * 100) / 100;

/** The weather of a day by a mild coast: winters with some rain and hardly a frost, dry summers. */
export function weatherOn(date: string): DayWeather {
  const warmth = warmthOn(date);
  const mood = chance(`${date} sky`);
  const isWet = chance(`${date} rain`) < 0.13 - warmth * 0.12;
  const dry = mood > 0.4 ? 'sunny' : mood > 0.2 ? 'partly_cloudy' : mood > 0.08 ? 'cloudy' : 'windy';
  const high = Math.round(68 + warmth * 7 + chance(`${date} heat`) * 8 - (isWet ? 5 : 0));
  return {
    weather: isWet ? 'rain' : dry,
    temp_high: high,
    temp_low: high - 17,
    precip_in: isWet ? round(0.1 + chance(`${date} wet`) * 0.8) : 0,
    eto_in: round((0.13 + warmth * 0.06) * (isWet ? 0.4 : 0.8 + mood * 0.3)),
    humidity: Math.round(isWet ? 88 : 74 - mood * 25),
    wind_speed_mph: dry === 'windy' && !isWet ? 19 : Math.round(3 + mood * 6),
  };
}
