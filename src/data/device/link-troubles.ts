/*
 * Gives each reason for a missing Bluetooth link a text key and, where the phone's settings can
 * help, a function that opens them. The functions are stored, not called, so nothing opens until a
 * caller runs one. As the table is a Record over `BleError` and 'not-found', a new `BleError`
 * without a row fails to compile.
 */
import { openSettings, sendIntent } from '@/platform/linking';
import type { BleError } from '@/schema/ble';
import type { TextKey } from '@/locales/core';

/**
 * Location services are a switch of the whole phone, so this asks for Android's own location page
 * instead of going through `openSettings`.
 */
const openLocationSettings = () => sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');

/**
 * Rows such as 'phone-busy' have a text alone, so callers must check for `settings`.
 */
interface BleTrouble {
  readonly text: TextKey;
  /** Where people can allow or switch on what is missing. */
  readonly settings?: () => Promise<void>;
}

/** Why no Bluetooth link comes about, and what to do about it. */
export const bleTroubles: Readonly<Record<BleError | 'not-found', BleTrouble>> = {
  'location-services-disabled': {
    text: 'ble-connect-modal.location-services-disabled',
    settings: openLocationSettings,
  },
  'location-not-authorized': { text: 'ble-connect-modal.location-not-authorized', settings: openSettings },
  'location-only-rough': { text: 'ble-connect-modal.location-only-rough', settings: openSettings },
  'nearby-devices-not-allowed': { text: 'ble-connect-modal.nearby-devices', settings: openSettings },
  'ble-not-available': { text: 'ble-connect-modal.bluetooth-not-available', settings: openSettings },
  'not-found': { text: 'ble-connect-modal.device-not-found' },
  'scanned-too-often': { text: 'ble-connect-modal.scanned-too-often' },
  'phone-busy': { text: 'ble-connect-modal.phone-busy' },
  'no-key': { text: 'ble-connect-modal.no-key' },
  'connection-failed': { text: 'ble-connect-modal.cant-connect' },
  'device-sync-failed': { text: 'ble-connect-modal.device-sync-failed' },
  'no-answer': { text: 'ble-connect-modal.no-answer' },
  'factory-reset-needed': { text: 'ble-connect-modal.factory-reset' },
  'was-reset': { text: 'ble-connect-modal.was-reset' },
};
