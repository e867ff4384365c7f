/*
 * Holds the German wording for account settings: notification switches, units, voice assistants
 * and the steps of deleting an account. The object is flat, and `t` finds a text by its whole key,
 * dots included. The English import is a type and is gone at run time, so this module loads no
 * English text.
 */
import type * as english from '../en/account';
import type { TextsOf } from '../languages';

export const account: TextsOf<'de', typeof english.account> = {
  'enable-notifications': 'Nachrichten aus meinem Garten',
  'specific-notifications': 'Sag mir Bescheid bei',
  'notifications.no-alarms': 'Schalte Nachrichten ein, sonst wirst du bei Wasser am Boden nicht gewarnt.',
  'notifications.not-allowed':
    'Dein Handy zeigt unsere Nachrichten nicht an. Erlaube sie in seinen Einstellungen.',
  'notifications.choose-some': 'Noch hörst du nichts von uns. Schalte mindestens eines davon ein.',
  'my-tavlo.account-settings.freeze-delay': 'Frostpause',
  'notifications.watering-in-progress': 'Beginn einer Bewässerung',
  'watering-complete': 'Ende einer Bewässerung',
  'device-fault': 'Störungen',
  'notifications.mode-change': 'Automatik ein oder aus',

  'business-name': 'Firma',
  units: 'Einheiten',
  imperial: 'Imperial',
  metric: 'Metrisch',
  'my-tavlo.account-settings.measures': 'Maßeinheiten',
  'my-tavlo.account-settings.voice-assistants': 'Sprachassistenten',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'Noch keine Timer',
  'my-tavlo.account-settings.agreements': 'Dein Konto',
  'my-tavlo.account-settings.terms-of-service': 'Nutzungs\u00ADbedingungen',
  'my-tavlo.account-settings.privacy-policy': 'Was mit deinen Daten geschieht',
  'my-tavlo.account-settings.delete-account': 'Mein Konto löschen',
  'my-tavlo.account-settings.confirm-delete-account': 'Endgültig löschen?',
  'my-tavlo.account-settings.delete-my-account': 'Löschen',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'Du und alle, mit denen du deine Geräte teilst, könnt sie dann nicht mehr mit der App bedienen.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'Deine Geräte behalten ihre letzten Programme. Alles, was die App über deinen Garten weiß, verschwindet.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'Das lässt sich nicht rückgängig machen.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'Du wurdest abgemeldet. Ob es gelöscht ist, wissen wir deshalb nicht. Kannst du dich wieder anmelden, gibt es dein Konto noch.',
  'my-tavlo.account-settings.delete-account-modal.failed':
    'Wir wissen nicht, ob es gelöscht ist. Versuche es noch einmal.',
};
