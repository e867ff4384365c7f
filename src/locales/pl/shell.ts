/*
 * Contains the Polish wording for the app's frame: tabs, account menu, version details, startup
 * failure, service status and the flood alarm prompt. The three service states each repeat that
 * controllers keep watering to plan, then say what is affected.
 */
import type * as english from '../en/shell';
import type { TextsOf } from '../languages';

export const shell: TextsOf<'pl', typeof english.shell> = {
  back: 'Wstecz',
  home: 'Główna',
  calendar: 'Kalendarz',
  alerts: 'Alerty',
  'my-tvalo': 'Konto',

  'my-tavlo.tavlo-account': 'Profil',
  devices: 'Urządzenia',
  'device-groups': 'Grupy urządzeń',
  'watering-history': 'Historia podlewania',
  notifications: 'Powiado\u00ADmienia',
  help: 'Pomoc',
  feedback: 'Opinia',
  'version-format': 'Wersja %1$s',
  'build-format': 'Kompilacja %1$s',
  'env-format': 'Serwer: %1$s',
  dev: 'Deweloperski',
  alpha: 'Alfa',
  rc: 'Przedpremierowy',
  prod: 'Produkcyjny',
  'getting-started': 'Pierwsze kroki',

  'splash.unable-to-load-data':
    'Nie możemy połączyć się z twoim ogrodem. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'session.system-status.maintenance.title': 'Trwają prace serwisowe',
  'session.system-status.maintenance.message':
    'Sterowniki podlewają dalej zgodnie z planem. Do końca prac nie można niczego zmienić.',
  'session.system-status.partially-available.title': 'Nie wszystko teraz działa',
  'session.system-status.partially-available.message':
    'Sterowniki podlewają dalej zgodnie z planem. Nad resztą już pracujemy.',
  'session.system-status.unavailable.title': 'Chwilowo nie ma z nami połączenia',
  'session.system-status.unavailable.message':
    'Sterowniki podlewają dalej zgodnie z planem. Robimy wszystko, by szybko wrócić.',
  'session.system-status.eta': 'Przewidywany koniec prac: %1$s.',
  'log-in': 'Zaloguj się',

  'flood-sensor.modal.title': 'Alarm czujnika zalania',
  'flood-sensor.modal.see-alert': 'Zobacz alerty',
};
