/*
 * Supplies the Spanish explanations iOS shows when the app asks for Bluetooth, camera, photos,
 * location or local network access.
 */
import type * as english from '../en/phone';
import type { TextsOf } from '../languages';

/**
 * iOS looks these texts up by exact Info.plist key, so a key must keep its spelling while its
 * sentence may change.
 */
export const phone: TextsOf<'es', typeof english.phone> = {
  NSBluetoothAlwaysUsageDescription:
    'La app usa Bluetooth para encontrar tus programadores y comunicarse con ellos.',
  NSCameraUsageDescription: 'Toma fotos de tus zonas o escanea el código de un programador nuevo.',
  NSPhotoLibraryUsageDescription: 'Elige fotos de tus zonas y dispositivos.',
  NSLocationWhenInUseUsageDescription:
    'Tu ubicación ayuda a encontrar los programadores cercanos y les da el clima del lugar.',
  NSLocalNetworkUsageDescription:
    'Mientras configuras un programador, la app se comunica con él por su propio Wi-Fi.',
};
