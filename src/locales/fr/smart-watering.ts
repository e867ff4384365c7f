/*
 * Supplies the French texts for switching on smart watering, for what it needs first (a reachable
 * controller, a hub, a location) and for the hours and days on which watering is restricted. It is
 * a plain constant table declared against the type of its English counterpart, which is imported
 * as a type and so adds no run-time dependency. The weekday names at its end come in a full and a
 * two-letter set under parallel keys.
 */
import type * as english from '../en/smart-watering';
import type { TextsOf } from '../languages';

/**
 * No text here has a placeholder, so gapsIn would report any whose English text has one. Two texts
 * state one rule together and must change together: both times empty allows watering at any hour,
 * while a start without an end, or the reverse, is an error to correct. 'Non définie' is feminine
 * to agree with 'Heure de départ' and 'Heure de fin'. Weekday keys stay English while values are
 * French, so 'weekday.Tu' gives 'Ma' and 'weekday.We' gives 'Me'; two letters are needed, as one
 * would make Mardi and Mercredi alike.
 */
export const smartWatering: TextsOf<'fr', typeof english.smartWatering> = {
  'smart-watering': 'Arrosage intelligent',
  'learn-about-smart-watering': 'Comment ça marche',
  'smart-connected-modal-disconnected.title': 'Votre programmateur est hors ligne',
  'smart-connected-modal-disconnected.message':
    'L’arrosage intelligent doit pouvoir joindre votre programmateur. Vérifiez son alimentation et votre Wi-Fi, puis réessayez.',
  'programs.smart.watering-disabled': 'L’arrosage intelligent a besoin d’un hub',
  'smart-connected-modal-disconnected-hub.message':
    'Votre programmateur n’accède pas à Internet tout seul. Un hub l’y connecte, pour qu’il puisse suivre la météo.',
  'buy-now': 'Voir les hubs',
  'location-required-modal.title': 'Où est votre jardin\u00A0?',
  'location-required-modal.message':
    'L’arrosage intelligent suit la météo du lieu. Indiquez où se trouve votre programmateur.',
  'location-required-modal.set-location': 'Indiquer le lieu',
  'device-details.weather-delays.smart-message':
    'L’arrosage intelligent compte sur les pauses météo. Sans elles, il peut arroser sous la pluie.',

  'smart-watering-restrictions': 'Restrictions d’eau',
  'watering-restrictions': 'Respecter les restrictions',
  'device-details.watering-restrictions.note':
    'Votre commune fixe peut-être des heures d’arrosage. L’arrosage intelligent les respecte.',
  'device-details.community-water-restrictions': 'Pas d’eau entre',
  'device-details.watering-restrictions.do-not-water': 'Laissez les deux vides pour permettre toute heure.',
  'start-time': 'Heure de départ',
  'end-time': 'Heure de fin',
  'watering-restrictions.not-set': 'Non définie',
  'watering-restrictions.allowed-days': 'Jours d’arrosage',
  'watering-restrictions.no-day-left': 'Il ne reste aucun jour pour l’arrosage intelligent.',
  'smart-watering-restrictions.time-restriction-issue':
    'Une période sans eau a besoin d’un début et d’une fin. Indiquez les deux, ou retirez celui qui est indiqué.',

  'weekday.Sunday': 'Dimanche',
  'weekday.Monday': 'Lundi',
  'weekday.Tuesday': 'Mardi',
  'weekday.Wednesday': 'Mercredi',
  'weekday.Thursday': 'Jeudi',
  'weekday.Friday': 'Vendredi',
  'weekday.Saturday': 'Samedi',
  'weekday.Su': 'Di',
  'weekday.Mo': 'Lu',
  'weekday.Tu': 'Ma',
  'weekday.We': 'Me',
  'weekday.Th': 'Je',
  'weekday.Fr': 'Ve',
  'weekday.Sa': 'Sa',
};
