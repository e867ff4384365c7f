import { findOne, search } from '@/lib/http';
import type { GeoLocation } from '@/schema/device';

/** Where the weather of a garden is measured. */
export interface WeatherStation {
  readonly id: string;
  readonly station_id: string;
  readonly location?: GeoLocation;
  /** It stands in somebody's garden. */
  readonly personal_weather_station?: boolean;
}

const asFailure = (refusal: unknown) => new Error('The weather stations are not known', { cause: refusal });

async function known<Found>(asked: Promise<Found | Error | undefined>): Promise<Found> {
  const answer = await asked;
  if (answer === undefined || answer instanceof Error) throw answer ?? asFailure(undefined);
  return answer;
}

export const loadWeatherStation = (id: string, signal: AbortSignal): Promise<WeatherStation> =>
  known(
    findOne('weather_station', id, {
      signal,
      success: (station: WeatherStation) => station,
      error: asFailure,
    }),
  );

/** The stations around the place. */
export const loadNearbyWeatherStations = (
  [longitude, latitude]: readonly [number, number],
  signal: AbortSignal,
): Promise<readonly WeatherStation[]> =>
  known(
    search(
      'weather_station',
      { location: `${latitude}, ${longitude}` },
      { signal, success: (stations: readonly WeatherStation[]) => stations, error: asFailure },
    ),
  );
