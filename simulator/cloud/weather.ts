import type { DayWeather } from '@/schema/records';
import { createHash } from 'node:crypto';

const dayMs = 86_400_000;

/** A number from 0 to 1 that is always the same for the same text. */
const chance = (text: string): number => createHash('sha256').update(text).digest().readUInt32BE() / 2 ** 32;

/** The season of a day, given as "yyyy-MM-dd": 1 at the height of summer, -1 in midwinter. */
export const warmthOn = (date: string): number =>
  Math.sin(((Date.parse(date) / dayMs - 125) / 365.25) * 2 * Math.PI);

const round = (value: number) => Math.round(value * 100) / 100;

export type Weather = (date: string) => DayWeather;

function skyOn(warmth: number, daysOn: number, mood: number): string {
  if (Math.abs(daysOn) <= 1) return 'sunny';
  if (chance(`${daysOn} rain`) < 0.13 - warmth * 0.12) return 'rain';
  if (mood > 0.4) return 'sunny';
  return mood > 0.2 ? 'partly_cloudy' : mood > 0.08 ? 'cloudy' : 'windy';
}

/**
 * The weather of each day by a mild coast: winters with some rain and hardly a frost, dry summers. Its ups and downs
 * are told from the first day, so that whoever looks at the garden then always finds it in the sun.
 */
export const weatherFrom =
  (firstDay: string): Weather =>
  date => {
    const warmth = warmthOn(date);
    const daysOn = (Date.parse(date) - Date.parse(firstDay)) / dayMs;
    const mood = chance(`${daysOn} sky`);
    const weather = skyOn(warmth, daysOn, mood);
    const isWet = weather === 'rain';
    const high = Math.round(68 + warmth * 7 + chance(`${daysOn} heat`) * 8 - (isWet ? 5 : 0));
    return {
      weather,
      temp_high: high,
      temp_low: high - 17,
      precip_in: isWet ? round(0.1 + chance(`${daysOn} wet`) * 0.8) : 0,
      eto_in: round((0.13 + warmth * 0.06) * (isWet ? 0.4 : 0.8 + mood * 0.3)),
      humidity: Math.round(isWet ? 88 : 74 - mood * 25),
      wind_speed_mph: weather === 'windy' ? 19 : Math.round(3 + mood * 6),
    };
  };
