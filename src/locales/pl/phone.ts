/*
 * Gives the Polish reasons that iOS shows when the app asks for Bluetooth, camera, photo, location
 * or local network access.
 */
import type * as english from '../en/phone';
import type { TextsOf } from '../languages';

/**
 * The keys are Apple's own Info.plist names, so they must keep their exact spelling and capitals;
 * under another name iOS would not find the reason. iOS shows these strings as they are, so they
 * hold no placeholders.
 */
export const phone: TextsOf<'pl', typeof english.phone> = {
  NSBluetoothAlwaysUsageDescription: 'Przez Bluetooth aplikacja znajduje sterowniki i łączy się z nimi.',
  NSCameraUsageDescription: 'Aparat pozwala robić zdjęcia stref i skanować kod nowego sterownika.',
  NSPhotoLibraryUsageDescription: 'Wybierz zdjęcia swoich stref i urządzeń.',
  NSLocationWhenInUseUsageDescription:
    'Lokalizacja pomaga znaleźć sterowniki w pobliżu i zapewnia im lokalną pogodę.',
  NSLocalNetworkUsageDescription:
    'Podczas konfiguracji sterownika aplikacja łączy się z nim przez jego własną sieć Wi-Fi.',
};
