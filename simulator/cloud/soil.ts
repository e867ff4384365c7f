import type { IrrigationEvent, LandscapeDescription, ZoneReport } from '@/schema/records';
import type { Weather } from './weather';

const dayMs = 86_400_000;

type Balance = Omit<ZoneReport, 'station'> & { readonly ending_moisture: number };

const dateOf = (day: number) => new Date(day).toISOString().slice(0, 10);

/** The first day of the month before: what the soil held then no longer matters on the date. */
const longBefore = (date: string) => {
  const day = new Date(date);
  return Date.UTC(day.getUTCFullYear(), day.getUTCMonth() - 1, 1);
};

const round = (value: number) => Math.round(value * 1_000) / 1_000;

/**
 * The water that the zone's plants could reach on that day, in inches: what was there, what watering and rain
 * added as far as the soil could take it, and what the plants used.
 */
export function soilOn(
  date: string,
  weather: Weather,
  landscape: Partial<LandscapeDescription>,
  runs: readonly IrrigationEvent[],
): Balance {
  const { readily_available_water: full = 0.48, application_rate = 1.5, efficiency = 0.75 } = landscape;
  const { landscape_coefficient = 0.8, rainfall_efficiency = 0.8 } = landscape;
  const minutes = new Map<string, number>();
  for (const { start_time, run_time } of runs) {
    const on = start_time.slice(0, 10);
    minutes.set(on, (minutes.get(on) ?? 0) + run_time);
  }
  const after = (before: number, on: string): Balance => {
    const { precip_in, eto_in } = weather(on);
    const etc = Math.min(round(Number(eto_in) * landscape_coefficient), before);
    const room = full - before + etc;
    const rain = round(Math.min(room, Number(precip_in) * rainfall_efficiency));
    const watered = ((minutes.get(on) ?? 0) / 60) * application_rate * efficiency;
    const irrigation = round(Math.min(room - rain, watered));
    return {
      starting_moisture: before,
      effective_irrigation: irrigation,
      effective_rainfall: rain,
      eto: eto_in,
      etc,
      ending_moisture: round(before - etc + rain + irrigation),
    };
  };
  let day = longBefore(date);
  let balance = after(full, dateOf(day));
  while (dateOf(day) < date) {
    day += dayMs;
    balance = after(balance.ending_moisture, dateOf(day));
  }
  return balance;
}
