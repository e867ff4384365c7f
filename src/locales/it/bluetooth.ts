/*
 * Gives the Italian wording for connecting to a controller over Bluetooth, from searching through
 * connecting to syncing, and for what can stop it on the way. Most failure texts name the cause
 * the user can act on and end with what to do next. The strings are constant and typed against the
 * English table, which is imported for its type alone.
 */
import type * as english from '../en/bluetooth';
import type { TextsOf } from '../languages';

/**
 * The '\n' in the scanning text is a real line break that puts 'Resta vicino.' on its own line.
 * Three location texts look alike but need different remedies: location is switched off, not
 * allowed for the app, or allowed only roughly. Resetting also comes in two strengths: 'no-answer'
 * suggests it only after retries fail, while 'factory-reset' asks for it at once because the
 * controller refuses this phone. Waiting times differ as well, half a minute after too many
 * searches but some minutes while another device is being updated. '%1$s' in 'was-reset' is the
 * only placeholder here.
 */
export const bluetooth: TextsOf<'it', typeof english.bluetooth> = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Stiamo cercando il programmatore.\nResta vicino.',
  'ble-connect-modal.connecting': 'Connessione al programmatore…',
  'ble-connect-modal.syncing': 'Aggiornamento dei dati del programmatore…',
  'ble-connect-modal.device-not-found':
    'Non troviamo il programmatore. Mettiti lì vicino e controlla che sia alimentato. Potrebbe essere connesso a un altro telefono.',
  'ble-connect-modal.no-key':
    'Non siamo riusciti a caricare quello che serve per connettersi. Controlla la connessione a internet e riprova.',
  'ble-connect-modal.cant-connect':
    'La connessione al programmatore non è riuscita. Mettiti lì vicino e riprova.',
  'ble-connect-modal.device-sync-failed':
    'Il programmatore ha smesso di rispondere. Mettiti lì vicino e riprova.',
  'ble-connect-modal.no-answer':
    'Il programmatore non risponde a questo telefono. Mettiti lì vicino e riprova. Se non serve mai, ripristinalo e riprova.',
  'ble-connect-modal.factory-reset':
    'Il programmatore non accetta questo telefono. Riportalo alle impostazioni di fabbrica, poi configuralo di nuovo.',
  'ble-connect-modal.was-reset': '%1$s segnala di essere stato ripristinato. L’hai fatto tu?',
  'ble-connect-modal.i-reset-it': 'Sì, l’ho fatto io',
  'ble-connect-modal.location-services-disabled':
    'Per trovare il programmatore, il telefono deve avere la posizione attiva.',
  'ble-connect-modal.location-not-authorized':
    'Per trovare il programmatore, l’app deve conoscere la tua posizione. Consentilo nelle impostazioni.',
  'ble-connect-modal.location-only-rough':
    'Per trovare il programmatore, l’app deve sapere esattamente dove sei. Consenti la posizione precisa nelle impostazioni.',
  'ble-connect-modal.scanned-too-often':
    'Il telefono ha cercato dispositivi troppo spesso e fa una breve pausa. Riprova tra mezzo minuto.',
  'ble-connect-modal.phone-busy':
    'Il telefono sta aggiornando un altro dispositivo. Tra qualche minuto potrà connettersi a questo.',
  'ble-connect-modal.nearby-devices':
    'Per trovare il programmatore, l’app deve vedere i dispositivi nelle vicinanze. Consentilo nelle impostazioni.',
  'ble-connect-modal.bluetooth-not-available':
    'Attiva il Bluetooth e consenti all’app di usarlo, poi riprova.',
  'firmware-update-required.title': 'Il programmatore va aggiornato',
  'firmware-update-required.body': 'Non può irrigare finché non è aggiornato.',
};
