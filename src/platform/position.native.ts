/*
 * Answers with a position that the phone already knows if it is no older than `maximumAge`, and
 * otherwise measures a new one, which has `timeout` milliseconds.
 */
import * as Location from 'expo-location';
import type { PhonePosition, PositionOptions } from './position';

export async function getCurrentPosition(options: PositionOptions): Promise<PhonePosition> {
  const known = await Location.getLastKnownPositionAsync({ maxAge: options.maximumAge });
  if (known !== null) return known;
  const accuracy = options.enableHighAccuracy ? Location.Accuracy.Highest : Location.Accuracy.Balanced;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The phone found no position in time')), options.timeout);
  });
  // Losing the race doesn't stop the measuring; its late result is dropped.
  return Promise.race([Location.getCurrentPositionAsync({ accuracy }), tooLate]).finally(() =>
    clearTimeout(timer),
  );
}

export const isLocationOn = (): Promise<boolean> => Location.hasServicesEnabledAsync();
