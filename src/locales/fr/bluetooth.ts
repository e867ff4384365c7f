/*
 * Provides the French texts for connecting a phone to a nearby timer over Bluetooth. The progress
 * texts run from scanning through connecting to syncing, and the failures that follow each name
 * their own remedy, such as moving closer, granting a permission or resetting the timer. Two last
 * texts cover a timer that has to be updated before it can water.
 */
import type * as english from '../en/bluetooth';
import type { TextsOf } from '../languages';

/**
 * The \n in the scanning text is a real line break, so the view showing it has to allow two lines.
 * Location has three separate texts because the remedies differ: switched off on the phone, not
 * allowed for the app, or allowed only roughly. 'no-answer' suggests a reset only after a retry,
 * while 'factory-reset' asks for it at once. Only 'was-reset' takes an argument, the name that
 * opens its sentence.
 */
export const bluetooth: TextsOf<'fr', typeof english.bluetooth> = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Recherche de votre programmateur.\nRestez à côté.',
  'ble-connect-modal.connecting': 'Connexion à votre programmateur…',
  'ble-connect-modal.syncing': 'Mise à jour des données du programmateur…',
  'ble-connect-modal.device-not-found':
    'Votre programmateur est introuvable. Placez-vous à côté et vérifiez qu’il est alimenté. Un autre téléphone y est peut-être connecté.',
  'ble-connect-modal.no-key':
    'Impossible de charger ce qu’il faut pour se connecter. Vérifiez votre connexion Internet, puis réessayez.',
  'ble-connect-modal.cant-connect':
    'La connexion à votre programmateur a échoué. Placez-vous à côté, puis réessayez.',
  'ble-connect-modal.device-sync-failed':
    'Votre programmateur a cessé de répondre. Placez-vous à côté, puis réessayez.',
  'ble-connect-modal.no-answer':
    'Votre programmateur ne répond pas à ce téléphone. Placez-vous à côté, puis réessayez. Si rien n’y fait, réinitialisez-le et réessayez.',
  'ble-connect-modal.factory-reset':
    'Votre programmateur n’accepte pas ce téléphone. Rétablissez ses réglages d’usine, puis configurez-le de nouveau.',
  'ble-connect-modal.was-reset': '%1$s indique avoir été réinitialisé. Est-ce vous qui l’avez fait\u00A0?',
  'ble-connect-modal.i-reset-it': 'Oui, c’est moi',
  'ble-connect-modal.location-services-disabled':
    'Pour trouver votre programmateur, activez la localisation de votre téléphone.',
  'ble-connect-modal.location-not-authorized':
    'Pour trouver votre programmateur, l’app doit connaître votre position. Autorisez-la dans les réglages.',
  'ble-connect-modal.location-only-rough':
    'Pour trouver votre programmateur, l’app doit savoir exactement où vous êtes. Autorisez la position exacte dans les réglages.',
  'ble-connect-modal.scanned-too-often':
    'Votre téléphone a cherché des appareils trop souvent et fait une courte pause. Réessayez dans une demi-minute.',
  'ble-connect-modal.phone-busy':
    'Votre téléphone met à jour un autre appareil. Il pourra se connecter à celui-ci dans quelques minutes.',
  'ble-connect-modal.nearby-devices':
    'Pour trouver votre programmateur, l’app doit voir les appareils à proximité. Autorisez-le dans les réglages.',
  'ble-connect-modal.bluetooth-not-available':
    'Activez le Bluetooth et autorisez l’app à l’utiliser, puis réessayez.',
  'firmware-update-required.title': 'Votre programmateur a besoin d’une mise à jour',
  'firmware-update-required.body': 'Il ne peut pas arroser tant qu’il n’est pas à jour.',
};
