/*
 * Gives the Italian reasons that iOS shows when the app asks for Bluetooth, camera, photos,
 * location or local network access.
 */
import type * as english from '../en/phone';
import type { TextsOf } from '../languages';

/**
 * The keys are names fixed by iOS, so they cannot be renamed to suit the app. The system shows
 * these sentences as they stand, which is why none has a placeholder.
 */
export const phone: TextsOf<'it', typeof english.phone> = {
  NSBluetoothAlwaysUsageDescription:
    'L’app usa il Bluetooth per trovare i tuoi programmatori e comunicare con loro.',
  NSCameraUsageDescription: 'Fotografa le tue zone o scansiona il codice di un nuovo programmatore.',
  NSPhotoLibraryUsageDescription: 'Scegli le foto delle tue zone e dei tuoi dispositivi.',
  NSLocationWhenInUseUsageDescription:
    'La tua posizione aiuta a trovare i programmatori vicini e dà loro il meteo del posto.',
  NSLocalNetworkUsageDescription:
    'Mentre configuri un programmatore, l’app comunica con lui tramite il suo Wi-Fi.',
};
