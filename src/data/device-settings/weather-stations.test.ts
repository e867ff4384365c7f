/*
 * Feeds the nearby search a faked cloud answer with one complete station and one entry that has no
 * station_id, and expects the second to be dropped without failing the whole list.
 */
import { afterAll, expect, it, vi } from 'vitest';
import { loadNearbyWeatherStations } from './weather-stations';

vi.spyOn(console, 'log').mockReturnValue();
const cloud = vi.spyOn(globalThis, 'fetch');
afterAll(() => cloud.mockRestore());

it('offers the stations by the name that each goes by, whatever else the cloud says of them', async () => {
  const station = { station_id: 'KSBA', location: { type: 'Point', coordinates: [-119.8, 34.4] } };
  cloud.mockResolvedValue(Response.json([station, { personal_weather_station: true }]));
  const near = loadNearbyWeatherStations({ coordinates: [-119.7, 34.42] }, new AbortController().signal);
  expect(await near).toEqual([station]);
});
