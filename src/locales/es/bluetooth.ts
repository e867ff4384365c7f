/*
 * Provides the Spanish texts for reaching a timer over Bluetooth, from scanning through connecting
 * to syncing, and for what can stop it on the way. The failure texts are kept separate because
 * each names its own remedy: stand closer, change a phone setting, wait, or reset the timer.
 * Merging two of them would send some readers to the wrong remedy.
 */
import type * as english from '../en/bluetooth';
import type { TextsOf } from '../languages';

/**
 * The \n in the scanning text is a real line break. Location has three cases: switched off on the
 * phone, not allowed for the app, and allowed only roughly, where the precise setting is needed.
 * Resetting is also graded: no-answer suggests it only after retries, while factory-reset asks for
 * it at once. The waits differ too, half a minute after too many scans but some minutes while the
 * phone updates another device.
 */
export const bluetooth: TextsOf<'es', typeof english.bluetooth> = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Buscando tu programador.\nQuédate cerca de él.',
  'ble-connect-modal.connecting': 'Conectando con tu programador…',
  'ble-connect-modal.syncing': 'Poniendo al día tu programador…',
  'ble-connect-modal.device-not-found':
    'No encontramos tu programador. Ponte a su lado y revisa que tenga corriente. Quizá otro celular esté conectado a él.',
  'ble-connect-modal.no-key':
    'No pudimos cargar lo que hace falta para conectarnos. Revisa tu conexión a internet e inténtalo de nuevo.',
  'ble-connect-modal.cant-connect':
    'Falló la conexión con tu programador. Ponte a su lado e inténtalo de nuevo.',
  'ble-connect-modal.device-sync-failed':
    'Tu programador dejó de responder. Ponte a su lado e inténtalo de nuevo.',
  'ble-connect-modal.no-answer':
    'Tu programador no le responde a este celular. Ponte a su lado e inténtalo de nuevo. Si nada sirve, restablécelo e inténtalo otra vez.',
  'ble-connect-modal.factory-reset':
    'Tu programador no deja entrar a este celular. Restablece sus ajustes de fábrica y configúralo otra vez.',
  'ble-connect-modal.was-reset': '%1$s indica que se restableció. ¿Lo hiciste tú?',
  'ble-connect-modal.i-reset-it': 'Sí, fui yo',
  'ble-connect-modal.location-services-disabled':
    'Para encontrar tu programador, activa la ubicación de tu celular.',
  'ble-connect-modal.location-not-authorized':
    'Para encontrar tu programador, la app necesita conocer tu ubicación. Permítelo en los ajustes.',
  'ble-connect-modal.location-only-rough':
    'Para encontrar tu programador, la app necesita saber exactamente dónde estás. Permite la ubicación precisa en los ajustes.',
  'ble-connect-modal.scanned-too-often':
    'Tu celular buscó dispositivos demasiadas veces y descansa un momento. Inténtalo de nuevo en medio minuto.',
  'ble-connect-modal.phone-busy':
    'Tu celular está actualizando otro dispositivo. En unos minutos podrá conectarse a este.',
  'ble-connect-modal.nearby-devices':
    'Para encontrar tu programador, la app necesita ver los dispositivos cercanos. Permítelo en los ajustes.',
  'ble-connect-modal.bluetooth-not-available':
    'Activa el Bluetooth, deja que la app lo use e inténtalo de nuevo.',
  'firmware-update-required.title': 'Tu programador necesita una actualización',
  'firmware-update-required.body': 'No puede regar hasta que se actualice.',
};
