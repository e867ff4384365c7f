/*
 * Loads weather stations from the cloud, either one by its id or those around a place, and turns a
 * missing or failed answer into a rejected promise. Both loaders go through one helper for that,
 * so callers get stations or an error to catch. The last part saves the device form and restores
 * the earlier station if the save comes to nothing.
 */
import { findOne, search } from '@/lib/http';
import { flag, list, needed, record, text } from '@/db/reader';
import { read, write } from '@/db/core';
import type { GeoLocation } from '@/schema/device';
import { deviceDetailForm } from '@/data/device-form';
import { geoLocation } from '@/db/reader/device';

/** Where the weather of a garden is measured. */
export interface WeatherStation {
  readonly station_id: string;
  readonly location?: GeoLocation;
  /** It stands in somebody's garden. */
  readonly personal_weather_station?: boolean;
}

const weatherStation = record<WeatherStation>({
  station_id: needed(text),
  location: geoLocation,
  personal_weather_station: flag,
});

const asFailure = (refusal: unknown) => new Error('The weather stations are not known', { cause: refusal });

/**
 * An Error or undefined can arrive as an ordinary result, so both are thrown here. An empty list
 * passes as an answer.
 */
async function known<Found>(asked: Promise<Found | Error | undefined>): Promise<Found> {
  const answer = await asked;
  if (answer === undefined || answer instanceof Error) throw answer ?? asFailure(undefined);
  return answer;
}

export const loadWeatherStation = (id: string, signal: AbortSignal): Promise<WeatherStation> =>
  known(
    findOne('weather_station', id, {
      signal,
      reads: weatherStation,
      success: station => station,
      error: asFailure,
    }),
  );

/** The stations around the place. */
export function loadNearbyWeatherStations(
  { coordinates }: GeoLocation,
  signal: AbortSignal,
): Promise<readonly WeatherStation[]> {
  if (coordinates === undefined) return Promise.reject(asFailure('Nobody knows where the device stands'));
  // Coordinates hold the longitude first, the search wants the latitude first: [-119.7, 34.42] is
  // sent as "34.42, -119.7".
  const [longitude, latitude] = coordinates;
  return known(
    search(
      'weather_station',
      { location: `${latitude}, ${longitude}` },
      { signal, reads: list(weatherStation), success: stations => stations, error: asFailure },
    ),
  );
}

const form = 'forms.device-detail';

/** The station that people have chosen in the form of a device's settings. What the cloud hasn't taken is put back. */
export const stationChoice = {
  isEdited: deviceDetailForm.isEdited,
  save: async (): Promise<void> => {
    // Read before the wait: if the form holds another device once the save ends, its fields must
    // stay untouched.
    const id = read(`${form}.data.id`);
    const saved = await deviceDetailForm.save('dropped');
    if (saved !== undefined || read(`${form}.data.id`) !== id) return;
    write(`${form}.data.set_weather_station`, read(`${form}.original.set_weather_station`));
  },
};
