/*
 * Provides the German labels for the app's main navigation and version details, plus the notices
 * shown when the service is down or a water sensor raises an alarm. It is a flat constant typed
 * against its English counterpart, with no behaviour of its own.
 */
import type * as english from '../en/shell';
import type { TextsOf } from '../languages';

export const shell: TextsOf<'de', typeof english.shell> = {
  back: 'Zurück',
  home: 'Startseite',
  calendar: 'Kalender',
  alerts: 'Meldungen',
  'my-tvalo': 'Konto',

  'my-tavlo.tavlo-account': 'Profil',
  devices: 'Geräte',
  'device-groups': 'Geräte\u00ADgruppen',
  'watering-history': 'Wasser\u00ADverbrauch',
  notifications: 'Nachrichten',
  help: 'Hilfe',
  feedback: 'Feedback',
  'version-format': 'Version %1$s',
  'build-format': 'Build %1$s',
  'env-format': 'Server: %1$s',
  dev: 'Entwicklung',
  alpha: 'Alpha',
  rc: 'Release-Kandidat',
  prod: 'Produktion',
  'getting-started': 'Erste Schritte',

  'splash.unable-to-load-data':
    'Dein Garten ist gerade nicht zu erreichen. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'session.system-status.maintenance.title': 'Wir warten gerade unsere Server',
  'session.system-status.maintenance.message':
    'Deine Timer bewässern weiter wie geplant. Ändern kannst du erst wieder etwas, wenn wir fertig sind.',
  'session.system-status.partially-available.title': 'Manches geht gerade nicht',
  'session.system-status.partially-available.message':
    'Deine Timer bewässern weiter wie geplant. Um den Rest kümmern wir uns gerade.',
  'session.system-status.unavailable.title': 'Wir sind gerade nicht zu erreichen',
  'session.system-status.unavailable.message':
    'Deine Timer bewässern weiter wie geplant. Wir sind so bald wie möglich wieder da.',
  'session.system-status.eta': 'Voraussichtlich sind wir um %1$s fertig.',
  'log-in': 'Anmelden',

  'flood-sensor.modal.title': 'Wassermelder-Alarm',
  'flood-sensor.modal.see-alert': 'Meldungen ansehen',
};
