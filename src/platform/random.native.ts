/*
 * Takes random bytes and UUIDs from Expo's native crypto module.
 */
import { getRandomValues, randomUUID } from 'expo-crypto';

export const randomBytes = (count: number): Uint8Array<ArrayBuffer> => getRandomValues(new Uint8Array(count));

export const randomUuid = (): string => randomUUID();
