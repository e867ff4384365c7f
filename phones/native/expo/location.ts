/*
 * Answers where the phone is from pocket.position, provided that the location permission is held.
 * Whether location is switched on at all is asked of the host through askRadio instead, so that
 * answer can also reject.
 */
import { refuse, soon } from '../clock';
import { askRadio } from '../radio';
import { expoAnswer } from './permissions';
import { expoModule } from './modules-core';
import { isAllowed } from '../leave';
import { pocket } from '../given';

/* expo-location 58.0, LocationModule.kt and .swift. */

const position = 'ACCESS_FINE_LOCATION';

const here = () => ({
  coords: {
    latitude: pocket.position.lat,
    longitude: pocket.position.lon,
    altitude: 1_600,
    accuracy: 12,
    altitudeAccuracy: 3,
    heading: 0,
    speed: 0,
  },
  timestamp: Date.now(),
});

/**
 * The permission is looked up anew at each call, so an answer that changes counts from the next
 * call on. The last known and the current position are the same here.
 */
const find = () =>
  isAllowed(position)
    ? soon(here())
    : refuse('ERR_LOCATION_UNAUTHORIZED', 'Not authorized to use location services');

export const location = expoModule('ExpoLocation', {
  requestForegroundPermissionsAsync: () => soon(expoAnswer(position)),
  getForegroundPermissionsAsync: () => soon(expoAnswer(position)),
  hasServicesEnabledAsync: () => askRadio('location'),
  getLastKnownPositionAsync: find,
  getCurrentPositionAsync: find,
});
