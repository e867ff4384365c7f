/*
 * Supplies the Italian texts for the app's frame: navigation, the account menu, version and server
 * details, the start screen's loading error, service notices and the flood alarm window. The three
 * service notices separate planned maintenance, a partial failure and a full outage.
 */
import type * as english from '../en/shell';
import type { TextsOf } from '../languages';

/**
 * Each service notice says that the controllers go on watering, so an outage is not taken for a
 * dry garden; the maintenance one adds that nothing can be changed meanwhile.
 * "session.system-status.eta" is a full sentence with its own stop, so it can follow a notice. The
 * format entries put a label before one value, as 2.0 gives "Versione 2.0".
 */
export const shell: TextsOf<'it', typeof english.shell> = {
  back: 'Indietro',
  home: 'Home',
  calendar: 'Calendario',
  alerts: 'Avvisi',
  'my-tvalo': 'Account',

  'my-tavlo.tavlo-account': 'Profilo',
  devices: 'Dispositivi',
  'device-groups': 'Gruppi di dispositivi',
  'watering-history': 'Storico irrigazioni',
  notifications: 'Notifiche',
  help: 'Aiuto',
  feedback: 'Feedback',
  'version-format': 'Versione %1$s',
  'build-format': 'Build %1$s',
  'env-format': 'Server: %1$s',
  dev: 'Sviluppo',
  alpha: 'Alpha',
  rc: 'Release candidate',
  prod: 'Produzione',
  'getting-started': 'Per iniziare',

  'splash.unable-to-load-data':
    'Non riusciamo a raggiungere il tuo giardino. Controlla la connessione a internet e riprova.',
  'session.system-status.maintenance.title': 'Lavori di manutenzione',
  'session.system-status.maintenance.message':
    'I tuoi programmatori continuano a irrigare come previsto. Finché non abbiamo finito non puoi modificare niente.',
  'session.system-status.partially-available.title': 'Al momento qualcosa non funziona',
  'session.system-status.partially-available.message':
    'I tuoi programmatori continuano a irrigare come previsto. Al resto stiamo lavorando noi.',
  'session.system-status.unavailable.title': 'Al momento non siamo raggiungibili',
  'session.system-status.unavailable.message':
    'I tuoi programmatori continuano a irrigare come previsto. Lavoriamo per tornare presto.',
  'session.system-status.eta': 'Fine prevista: %1$s.',
  'log-in': 'Accedi',

  'flood-sensor.modal.title': 'Allarme allagamento',
  'flood-sensor.modal.see-alert': 'Vedi gli avvisi',
};
