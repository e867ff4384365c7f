/*
 * Holds the French reasons shown when iOS asks the user for Bluetooth, camera, photo, location and
 * local network access.
 */
import type * as english from '../en/phone';
import type { TextsOf } from '../languages';

/**
 * The keys are iOS's own Info.plist names, so they must keep this exact spelling and case. iOS
 * shows the text inside its permission prompt, so each one has to explain the use by itself,
 * without help from a screen around it.
 */
export const phone: TextsOf<'fr', typeof english.phone> = {
  NSBluetoothAlwaysUsageDescription:
    'L’app utilise le Bluetooth pour trouver vos programmateurs et communiquer avec eux.',
  NSCameraUsageDescription: 'Photographiez vos zones ou scannez le code d’un nouveau programmateur.',
  NSPhotoLibraryUsageDescription: 'Choisissez des photos de vos zones et de vos appareils.',
  NSLocationWhenInUseUsageDescription:
    'Votre position aide à trouver les programmateurs proches et leur donne la météo du lieu.',
  NSLocalNetworkUsageDescription:
    'Pendant la configuration d’un programmateur, l’app communique avec lui par son propre Wi-Fi.',
};
