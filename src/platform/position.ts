import { askRadio } from './radio';

export interface PhonePosition {
  readonly coords: { readonly latitude: number; readonly longitude: number };
  readonly timestamp: number;
}

/** The names are those of the browsers' own position service. */
export interface PositionOptions {
  readonly enableHighAccuracy: boolean;
  /** After how many milliseconds the phone gives up. */
  readonly timeout: number;
  /** How many milliseconds old a position may be that the phone already knows. */
  readonly maximumAge: number;
}

/** Where the phone is. The permission must have been given. */
export const getCurrentPosition = (options: PositionOptions): Promise<PhonePosition> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude }, timestamp }) =>
        resolve({ coords: { latitude, longitude }, timestamp }),
      reject,
      options,
    ),
  );

/** Whether the phone's location service is on at all. */
export const isLocationOn = (): Promise<boolean> => askRadio('location');
