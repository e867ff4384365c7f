/*
 * Provides French text for the app's frame: navigation names, the account menu, version details,
 * service status notices and the water alarm pop-up. The status notices come as title and message,
 * with an optional-looking end time kept as its own sentence.
 */
import type * as english from '../en/shell';
import type { TextsOf } from '../languages';

/**
 * The three status messages open with the same assurance that controllers keep watering as
 * planned, so a change to that sentence belongs in all three. The environment names fit
 * env-format's argument: with "Production" it reads "Serveur : Production". The end-time text
 * supplies its own full stop, so its argument should not end with one.
 */
export const shell: TextsOf<'fr', typeof english.shell> = {
  back: 'Retour',
  home: 'Accueil',
  calendar: 'Calendrier',
  alerts: 'Alertes',
  'my-tvalo': 'Compte',

  'my-tavlo.tavlo-account': 'Profil',
  devices: 'Appareils',
  'device-groups': 'Groupes d’appareils',
  'watering-history': 'Historique d’arrosage',
  notifications: 'Notifications',
  help: 'Aide',
  feedback: 'Votre avis',
  'version-format': 'Version %1$s',
  'build-format': 'Build %1$s',
  'env-format': 'Serveur\u00A0: %1$s',
  dev: 'Développement',
  alpha: 'Alpha',
  rc: 'Version candidate',
  prod: 'Production',
  'getting-started': 'Premiers pas',

  'splash.unable-to-load-data':
    'Votre jardin est injoignable pour l’instant. Vérifiez votre connexion Internet, puis réessayez.',
  'session.system-status.maintenance.title': 'Maintenance en cours',
  'session.system-status.maintenance.message':
    'Vos programmateurs continuent d’arroser comme prévu. Vous pourrez faire des changements dès que nous aurons terminé.',
  'session.system-status.partially-available.title': 'Certaines fonctions sont indisponibles',
  'session.system-status.partially-available.message':
    'Vos programmateurs continuent d’arroser comme prévu. Nous nous occupons du reste.',
  'session.system-status.unavailable.title': 'Nous sommes injoignables pour l’instant',
  'session.system-status.unavailable.message':
    'Vos programmateurs continuent d’arroser comme prévu. Nous faisons tout pour revenir vite.',
  'session.system-status.eta': 'Fin prévue\u00A0: %1$s.',
  'log-in': 'Se connecter',

  'flood-sensor.modal.title': 'Alarme du détecteur d’eau',
  'flood-sensor.modal.see-alert': 'Voir les alertes',
};
