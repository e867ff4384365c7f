/*
 * Gives the reasons, in Portuguese, for the iOS permission prompts: Bluetooth, camera, photos,
 * location and local network.
 */
import type * as english from '../en/phone';
import type { TextsOf } from '../languages';

/**
 * The keys are names that iOS defines for Info.plist, so they cannot be renamed or translated.
 * Without a text for the camera, for one, iOS ends an app that tries to use it. The sentences
 * stand alone and take no arguments.
 */
export const phone: TextsOf<'pt', typeof english.phone> = {
  NSBluetoothAlwaysUsageDescription:
    'O app usa o Bluetooth para encontrar seus programadores e se comunicar com eles.',
  NSCameraUsageDescription: 'Tire fotos das suas zonas ou escaneie o código de um programador novo.',
  NSPhotoLibraryUsageDescription: 'Escolha fotos das suas zonas e dos seus dispositivos.',
  NSLocationWhenInUseUsageDescription:
    'Sua localização ajuda a encontrar programadores por perto e dá a eles a previsão do tempo do lugar.',
  NSLocalNetworkUsageDescription:
    'Enquanto você configura um programador, o app se comunica com ele pelo Wi-Fi do próprio aparelho.',
};
