/*
 * Explains to the user in German why the app wants Bluetooth, the camera, photos, the location and
 * the local network.
 */
import type * as english from '../en/phone';
import type { TextsOf } from '../languages';

/**
 * iOS defines these keys and shows their texts when it asks for permission, so a key must keep its
 * exact spelling. The texts take no values.
 */
export const phone: TextsOf<'de', typeof english.phone> = {
  NSBluetoothAlwaysUsageDescription: 'Über Bluetooth findet die App deine Timer und spricht mit ihnen.',
  NSCameraUsageDescription:
    'Damit kannst du deine Zonen fotografieren oder den Code auf einem neuen Timer scannen.',
  NSPhotoLibraryUsageDescription: 'Wähle Bilder für deine Zonen und Geräte aus.',
  NSLocationWhenInUseUsageDescription:
    'So findet die App Timer in deiner Nähe, und sie bekommen das Wetter von dort.',
  NSLocalNetworkUsageDescription:
    'Während du einen Timer einrichtest, spricht die App über dessen eigenes WLAN mit ihm.',
};
