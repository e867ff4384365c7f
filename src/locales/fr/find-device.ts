/*
 * Guides someone in French through finding a new device, from asking whether it is switched on to
 * recognising it among those nearby. The wording follows the order of the steps: power, search,
 * result, comparing the label, then the way it connects. Side paths cover a device that was used
 * before and must be reset, and timers without Bluetooth, which are reached by joining their own
 * Wi-Fi from the phone's settings. Later texts lean on earlier ones with "il", "alors" or "lui
 * aussi", so a sentence moved to another step can lose what it refers to.
 */
import type * as english from '../en/find-device';
import type { TextsOf } from '../languages';

/**
 * Reset texts are keyed by model code, and equal wording is repeated per model so that one can
 * change alone; the button differs, being round, on the side or under a cover. Each `\n` starts a
 * new step: the pairing text has four, and its third, staying on a network without Internet, keeps
 * the phone from leaving the timer. There `%1$s` is only the start of the network name, whereas in
 * `only-yours-near` and `is-yours` it is a device already owned. Question marks inside some keys
 * are part of the key. "Réseau local" quotes the iOS permission name.
 */
export const findDevice: TextsOf<'fr', typeof english.findDevice> = {
  'onboarding.find-device.title': 'Le trouver',
  'onboarding.device.before-setup-is-device-on': 'Est-il allumé\u00A0?',
  'onboarding.device.is-hose-timer-on': 'Votre programmateur de robinet est-il allumé, lui aussi\u00A0?',
  'onboarding.device.is-device-on-and-ready?': 'Alors placez-vous à côté.',
  'onboarding.device.my-device-is-on': 'Oui, il est allumé',
  'onboarding.device.searching-for-tavlo-device': 'Recherche en cours.\nRestez à côté.',
  'onboarding.device.could-not-find': 'Introuvable',
  'onboarding.device.device-is-powered-on':
    'Placez-vous à moins de trois pas et vérifiez que son voyant est allumé, puis réessayez. Un autre téléphone y est peut-être connecté.',

  'onboarding.device.taken-meanwhile':
    'Quelqu’un d’autre vient de le configurer. Demandez-lui un code pour l’utiliser aussi.',
  'onboarding.device.only-yours-near':
    'Nous n’entendons que «\u00A0%1$s\u00A0», que vous avez déjà. Vérifiez que le voyant du nouveau est allumé, puis réessayez.',
  'onboarding.device.set-up-anew': 'Reconfigurer celui-là',

  'onboarding.device-found.title': 'Trouvé',
  'onboarding.device.we-found-device': 'Nous l’avons trouvé',
  'onboarding.device.now-hose-timer': 'Maintenant, votre programmateur de robinet',
  'onboarding.device.confirm-mac-address-matches': 'Son étiquette dit-elle la même chose\u00A0?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'Oui, c’est le mien',
  'onboarding.device.not-my-device': 'Non, voir les autres',

  'onboarding.device-id.jnv.connection-types.description': 'Comment se connecte-t-il à Internet\u00A0?',
  'onboarding.device-id.jnv.connection-types.wifi': 'En Wi-Fi',
  'onboarding.device-id.jnv.connection-types.cellular': 'Avec sa carte SIM',
  'onboarding.device-id.jnv.connection-types.ethernet': 'Par câble',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'Pas du tout',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'Il s’utilise de près, en Bluetooth',

  'onboarding.device.select-device-wish-to-pair': 'Lequel est le vôtre\u00A0?',
  'onboarding.device.see-label': 'Regardez l’étiquette du vôtre.',
  'onboarding.device.near-you': 'Près de vous',
  'onboarding.device.none-near': 'Aucun pour l’instant',
  'onboarding.flood-sensors.rescan-for-devices': 'Chercher encore',
  'onboarding.device.searching': 'Recherche…',

  'device-reset': 'Réinitialiser',
  'onboarding.device-id.reset.title': 'A-t-il déjà servi\u00A0?',
  'onboarding.device-id.reset.instruction':
    'Alors réinitialisez-le, et il sera libre pour votre jardin. Si quelqu’un s’en sert encore, demandez-lui plutôt un code, sinon cette personne le perdra.',
  'onboarding.device-id.reset.pairing-mode-required': 'À réinitialiser',
  'onboarding.device-id.reset.is-yours': 'Déjà à vous\u00A0: «\u00A0%1$s\u00A0»',
  'onboarding.device-id.reset.is-in-pairing-mode': 'Je l’ai réinitialisé',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'Il n’est pas encore réinitialisé. Maintenez son bouton enfoncé jusqu’à ce que le voyant clignote, puis réessayez.',
  'more-help': 'Plus d’aide',
  'device-reset.how': 'Comment le réinitialiser',
  'device-reset.dp5x.instructions':
    'Maintenez son bouton enfoncé 10 secondes.\nRelâchez quand son voyant clignote.',
  'device-reset.dp41.instructions':
    'Maintenez son bouton enfoncé 10 secondes.\nRelâchez quand son voyant clignote.',
  'device-reset.rk40.instructions':
    'Maintenez son bouton rond enfoncé 10 secondes.\nRelâchez quand son voyant clignote.',
  'device-reset.rk41.instructions':
    'Maintenez son bouton rond enfoncé 10 secondes.\nRelâchez quand son voyant clignote.',
  'device-reset.rk42.instructions':
    'Maintenez son bouton rond enfoncé 10 secondes.\nRelâchez quand son voyant clignote.',
  'device-reset.tl1.instructions':
    'Maintenez le bouton sur le côté enfoncé 10 secondes.\nRelâchez quand son voyant clignote.',
  'device-reset.flood-sensor.instructions':
    'Maintenez le bouton sous le couvercle enfoncé 10 secondes.\nRelâchez quand son voyant clignote.',

  'onboarding.device.still-cant-see-device?': 'Les premiers programmateurs Wi-Fi n’ont pas de Bluetooth.',
  'onboarding.device.cant-see-device': 'Passer par son propre Wi-Fi',
  'onboarding.timer-wifi.title': 'Son propre Wi-Fi',
  'onboarding.timer-wifi.joining': 'Connexion au Wi-Fi du programmateur…',
  'onboarding.timer-wifi.question': 'Rejoignez le Wi-Fi du programmateur',
  'onboarding.timer-wifi.why': 'Il est ouvert quelques minutes après l’allumage du programmateur.',
  'onboarding.device.begin-pairing-process':
    'Ouvrez les réglages Wi-Fi de votre téléphone.\nChoisissez le réseau qui commence par «\u00A0%1$s\u00A0».\nRestez-y, même si votre téléphone dit qu’il n’a pas Internet.\nRevenez ici.',
  'onboarding.timer-wifi.open-settings': 'Ouvrir les réglages Wi-Fi',
  'onboarding.device.im-connected': 'C’est fait',
  'onboarding.timer-wifi.no-answer':
    'Le programmateur ne répond pas. Vérifiez que votre téléphone est toujours sur son Wi-Fi, puis réessayez.',
  'onboarding.timer-wifi.local-network':
    'Vérifiez aussi les réglages de votre téléphone\u00A0: l’app a besoin de «\u00A0Réseau local\u00A0».',
};
