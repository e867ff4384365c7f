/*
 * Carries the German texts for smart watering itself: what it needs before it can run (a reachable
 * timer, a hub, a location), how it relates to weather delays, and the local watering bans it
 * respects. The weekday names used with those bans are here as well. None of the strings takes a
 * placeholder, so each can be shown exactly as written.
 */
import type * as english from '../en/smart-watering';
import type { TextsOf } from '../languages';

/**
 * The ban's start and end belong together: leaving both empty allows any time of day, while giving
 * just one calls for the message asking to complete or remove it. Weekday keys keep their English
 * names and abbreviations while the values are German, so 'weekday.Tu' yields "Di" and
 * 'weekday.Th' yields "Do"; translating a key would break its lookup. "Bewässerung" is feminine,
 * which is why nearby texts say "sie" and "ihr".
 */
export const smartWatering: TextsOf<'de', typeof english.smartWatering> = {
  'smart-watering': 'Smarte Bewässerung',
  'learn-about-smart-watering': 'So funktioniert sie',
  'smart-connected-modal-disconnected.title': 'Dein Timer ist offline',
  'smart-connected-modal-disconnected.message':
    'Für die smarte Bewässerung muss dein Timer erreichbar sein. Prüfe seine Stromversorgung und dein WLAN und versuche es dann noch einmal.',
  'programs.smart.watering-disabled': 'Die smarte Bewässerung braucht einen Hub',
  'smart-connected-modal-disconnected-hub.message':
    'Dein Timer kommt nicht allein ins Internet. Ein Hub verbindet ihn, damit er das Wetter verfolgen kann.',
  'buy-now': 'Hubs ansehen',
  'location-required-modal.title': 'Wo ist dein Garten?',
  'location-required-modal.message':
    'Die smarte Bewässerung richtet sich nach dem Wetter dort. Sag ihr, wo dein Timer steht.',
  'location-required-modal.set-location': 'Ort angeben',
  'device-details.weather-delays.smart-message':
    'Die smarte Bewässerung verlässt sich auf die Wetterpausen. Ohne sie gießt sie vielleicht, während es regnet.',

  'smart-watering-restrictions': 'Gießverbote',
  'watering-restrictions': 'Gießverbote einhalten',
  'device-details.watering-restrictions.note':
    'Manche Gemeinden schreiben vor, wann gegossen werden darf. Die smarte Bewässerung hält sich daran.',
  'device-details.community-water-restrictions': 'Kein Wasser zwischen',
  'device-details.watering-restrictions.do-not-water': 'Lass beides leer, um jede Tageszeit zu erlauben.',
  'start-time': 'Beginn',
  'end-time': 'Ende',
  'watering-restrictions.not-set': 'Nicht gesetzt',
  'watering-restrictions.allowed-days': 'Erlaubte Tage',
  'watering-restrictions.no-day-left': 'Für die smarte Bewässerung bleibt kein Tag übrig.',
  'smart-watering-restrictions.time-restriction-issue':
    'Eine Zeit ohne Wasser braucht einen Beginn und ein Ende. Gib beides an oder entferne, was du angegeben hast.',

  'weekday.Sunday': 'Sonntag',
  'weekday.Monday': 'Montag',
  'weekday.Tuesday': 'Dienstag',
  'weekday.Wednesday': 'Mittwoch',
  'weekday.Thursday': 'Donnerstag',
  'weekday.Friday': 'Freitag',
  'weekday.Saturday': 'Samstag',
  'weekday.Su': 'So',
  'weekday.Mo': 'Mo',
  'weekday.Tu': 'Di',
  'weekday.We': 'Mi',
  'weekday.Th': 'Do',
  'weekday.Fr': 'Fr',
  'weekday.Sa': 'Sa',
};
