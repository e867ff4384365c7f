/*
 * Supplies the French wording for the home screen as two flat tables that map text keys to
 * finished strings, one for the device screen and its notices, the other for watering pauses. Both
 * are plain constants with no logic, so choosing a key and filling placeholders such as %1$s falls
 * to the code that reads them. The English module is imported as a type alone: the import
 * disappears at run time, and English serves here just to describe each table's shape to TextsOf.
 * A changed key therefore has to be considered together with the English table of the same name,
 * whereas changed wording stays local to this language.
 */
import type * as english from '../en/home';
import type { TextsOf } from '../languages';

/**
 * Some keys are prefixes of others: 'home.cellular_connection_failed' holds the body and the same
 * key with '.title' holds its heading. That works because keys are whole strings, not paths; in
 * nested objects one name could not be both text and parent. The three offline bodies differ by
 * power source and remedy: mains and Wi-Fi, batteries plus a hub, or batteries plus Bluetooth.
 * Battery texts also differ in urgency, from a few weeks left to replacing them today, so they
 * can't be swapped. The typographic apostrophe ’ needs no escape, whereas a straight one would end
 * the single-quoted literal.
 */
export const home: TextsOf<'fr', typeof english.home> = {
  'switch-devices.title': 'Changer d’appareil',
  'home.switching-device': 'Ouverture de votre appareil…',
  'home.connecting': 'Connexion…',
  'home.asleep': 'En veille',
  'home.no-connection': 'Pas de connexion',
  'home.connecting-to-tavlo-servers': 'Connexion à votre jardin…',
  'control-via-bluetooth': 'Se connecter en Bluetooth',
  'connecting-bluetooth': 'Connexion en Bluetooth…',
  'disconnect-bluetooth': 'Couper la connexion Bluetooth',
  'home.about-bluetooth': 'Près du programmateur, le Bluetooth marche même sans Wi-Fi ni internet.',
  'updates.update-ethernet-settings': 'Réglages du câble',
  'updates.update-cellular-settings': 'Réglages du réseau mobile',
  'updates.update-wifi-settings': 'Réglages du Wi-Fi',

  'weather-sunny': 'Soleil',
  'weather-partly-cloudy': 'Éclaircies',
  'weather-cloudy': 'Nuageux',
  'weather-windy': 'Venteux',
  'weather-rain': 'Pluie',
  'weather-snow': 'Neige',
  'weather-unknown': 'Météo inconnue',

  'home.water-manually': 'Arroser maintenant',
  'home-screen.pdg-notice':
    'Pour arroser maintenant ou faire une pause pluie, approchez-vous du programmateur et connectez-vous en Bluetooth.',
  'for-you.schedule': 'Mon jardin',

  'home.device-offline.title': 'Votre programmateur est hors ligne',
  'home.device-offline.body':
    'S’il a du courant, il arrose toujours comme prévu. Vérifiez son alimentation, puis votre Wi-Fi.',
  'home.device-offline.body-hub':
    'Si ses piles sont bonnes, il arrose toujours comme prévu. Vérifiez que son hub a du courant et du Wi-Fi.',
  'home.device-offline.body-dp':
    'Si ses piles sont bonnes, il arrose toujours comme prévu. Pour savoir où il en est, approchez-vous et connectez-vous en Bluetooth.',
  'home.cellular_connection_activating.title': 'Votre programmateur se prépare',
  'home.cellular_connection_activating':
    'Sa connexion mobile est en cours d’activation. Cela peut prendre jusqu’à une journée\u00A0; vous n’avez rien à faire.',
  'home.cellular_connection_failed.title': 'Pas de réseau mobile',
  'home.cellular_connection_failed':
    'Votre programmateur continue d’arroser comme prévu, mais il ne capte pas le réseau mobile.',
  'home.cellular.get-help': 'Obtenir de l’aide',
  'home.cellular_sleeping.tittle': 'Votre programmateur est en veille',
  'home.cellular_sleeping.body':
    'Il économise ses piles et continue d’arroser comme prévu. Il se réveille à %1$s\u00A0; d’ici là, il est joignable en Bluetooth.',
  'home.device-low-battery.title': 'Il est temps de changer les piles',
  'home.device-low-battery':
    'Les piles sont presque vides. Changez-les maintenant, pour que votre programmateur puisse encore fermer sa vanne.',
  'home.no-timers.title': 'Au jardin\u00A0!',
  'home.no-timers.body': 'Ajoutez votre premier programmateur. Cela prend environ dix minutes.',
  'home.no-timers.add-a-timer': 'Ajouter un programmateur',
  'device-details.timer-run-mode': 'L’arrosage est désactivé',
  'home-screen.device-off-mode': 'Vos programmes reprendront quand vous réactiverez l’arrosage.',
  'home-screen.enable-watering': 'Activer l’arrosage',
  'home-screen.enabling-watering': 'Activation de l’arrosage…',

  'no-zones.title': 'Pas encore de zones',
  'home.zones-needed-to-water': 'Configurez les zones que votre programmateur arrose, puis revenez ici.',
  'home.more-zones-than-num-stations.title': 'Trop de zones',
  'home.more-zones-than-num-stations':
    'Il y a ici plus de zones que votre programmateur ne peut en arroser. Supprimez celles qu’il n’a pas.',
  'home.device-removed.title': '%1$s n’est plus là',
  'home.device-removed.body': 'L’appareil a été retiré, ou n’est plus partagé avec vous.',
  'home.next-device.title': 'Maintenant sur l’accueil\u00A0: %1$s',
  'home.next-device.body': 'Vous avez renoncé à votre accès à l’autre.',
  'modals.low-battery.title': 'Les piles faiblissent',
  'modals.low-battery.body': 'Elles tiendront encore quelques semaines. Prévoyez-en des neuves.',
  'modals.critical-low-battery.title': 'Les piles sont presque vides',
  'modals.critical-low-battery.body': 'Changez-les aujourd’hui\u00A0: sans elles, plus rien n’est arrosé.',
  'modals.dp41-factory-reset.title': 'Votre programmateur doit être réinitialisé',
  'modals.dp41-factory-reset.body':
    'Il ne répond plus aux commandes. Rétablissez ses réglages d’usine, puis reconnectez-vous.',
  'modals.dp41-factory-reset.i-have-reset': 'C’est fait',
  'home.admin-user': 'C’est un compte d’administration',
  'home.admin-user-message':
    'L’app est faite pour les gens et leur jardin. Connectez-vous avec un autre compte.',
};

/**
 * A pause is described by cause. Started by hand, it is labelled just 'Pause pluie', while rain,
 * wind and frost get 'En pause' plus the cause. The texts for stopping a pause, and for the wait
 * while it stops, exist for rain, wind and frost, with none for a manual pause. Arguments must
 * arrive in a form that fits the sentence: the hours text adds its own unit, so 24 gives '24
 * heures', but 'encore %1$s' has no unit, so it needs a complete duration such as '3 heures' to
 * read 'encore 3 heures'. The 'until' text takes two values, printed in order with a comma between
 * them.
 */
export const rainDelay: TextsOf<'fr', typeof english.rainDelay> = {
  'home.rain-delay': 'Pause pluie',
  'home.rain-delay-x-hours': '%1$s heures',
  'home.rain-delay-x-days': '%1$s jours',
  'home.rain-delay-until': 'Aucun programme n’arrose avant %1$s, %2$s.',
  'home-screen.delay.manual': 'Pause pluie',
  'home-screen.delay.rain': 'En pause\u00A0: pluie',
  'home-screen.delay.wind': 'En pause\u00A0: vent',
  'home-screen.delay.freeze': 'En pause\u00A0: gel',
  'home-screen.delay.left': 'encore %1$s',
  'home-screen.change-delay-sensitivity': 'Trop de pauses\u00A0?',
  'device-details.weather-adjustments': 'Réglages météo',

  'home.clear-rain-delay': 'Arrêter la pause pluie',
  'home.clear-wind-delay': 'Arrêter la pause vent',
  'home.clear-freeze-delay': 'Arrêter la pause gel',
  'manual-watering-status-modal.setting-rain-delay': 'Mise en pause…',
  'manual-watering-status-modal.clearing-rain-delay': 'Fin de la pause pluie…',
  'manual-watering-status-modal.clearing-wind-delay': 'Fin de la pause vent…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Fin de la pause gel…',
};
