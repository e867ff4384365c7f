/*
 * Finds weather stations near a place or by id. The list is empty when no full place is given,
 * while an unknown id is refused as not found.
 */
import { stationWithId, stationsNear } from '../weather-stations';
import type { ApiRoutes } from '../resource';
import { notFound } from '../refusal';

export const weatherStationRoutes: ApiRoutes = {
  /** Near a place, written as "latitude, longitude". */
  'GET /weather_stations': ({ query }) => {
    // The lookup wants longitude first, so "52.1, 5.2" is passed on as [5.2, 52.1].
    const [lat, lng] = (query.get('location') ?? '').split(',').map(part => Number.parseFloat(part));
    return lat === undefined || lng === undefined ? [] : stationsNear([lng, lat]);
  },
  'GET /weather_stations/:id': ({ params }) => {
    const station = stationWithId(params.id ?? '');
    if (!station) throw notFound();
    return station;
  },
};
