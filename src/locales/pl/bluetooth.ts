/*
 * Supplies the Polish wording for reaching a watering timer over Bluetooth, from the scan through
 * connecting and passing on changes to the reasons it can fail. The table holds plain strings and
 * no logic; a caller looks a text up by key and fills in the placeholders. Both imports are
 * type-only, so the English table shapes this one at compile time and is not loaded on its account
 * at run time.
 */
import type * as english from '../en/bluetooth';
import type { TextsOf } from '../languages';

/**
 * Each failure text names its own remedy, so keep the cases apart: no-answer suggests a reset only
 * if trying again keeps failing, while factory-reset says the timer refuses this phone and must be
 * set up anew. The three location texts also differ: location switched off, no permission, or only
 * a rough position allowed. The half minute in scanned-too-often is fixed wording and has to suit
 * the real waiting time.
 */
export const bluetooth: TextsOf<'pl', typeof english.bluetooth> = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Szukamy sterownika.\nZostań blisko niego.',
  'ble-connect-modal.connecting': 'Łączenie ze sterownikiem…',
  'ble-connect-modal.syncing': 'Przekazywanie zmian sterownikowi…',
  'ble-connect-modal.device-not-found':
    'Nie możemy znaleźć sterownika. Stań blisko i sprawdź, czy ma zasilanie. Być może jest z nim połączony inny telefon.',
  'ble-connect-modal.no-key':
    'Nie udało się wczytać tego, co potrzebne do połączenia. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'ble-connect-modal.cant-connect':
    'Nie udało się połączyć ze sterownikiem. Stań blisko niego i spróbuj ponownie.',
  'ble-connect-modal.device-sync-failed':
    'Sterownik przestał odpowiadać. Stań blisko niego i spróbuj ponownie.',
  'ble-connect-modal.no-answer':
    'Sterownik nie odpowiada temu telefonowi. Stań blisko niego i spróbuj ponownie. Jeśli to nigdy nie pomaga, zresetuj go i spróbuj jeszcze raz.',
  'ble-connect-modal.factory-reset':
    'Sterownik nie wpuszcza tego telefonu. Przywróć jego ustawienia fabryczne i skonfiguruj go od nowa.',
  'ble-connect-modal.was-reset': '%1$s: urządzenie zgłasza, że je zresetowano. Czy to ty?',
  'ble-connect-modal.i-reset-it': 'Tak, to ja',
  'ble-connect-modal.location-services-disabled':
    'By znaleźć sterownik, telefon musi mieć włączoną lokalizację.',
  'ble-connect-modal.location-not-authorized':
    'By znaleźć sterownik, aplikacja musi znać twoją lokalizację. Zezwól na to w ustawieniach.',
  'ble-connect-modal.location-only-rough':
    'By znaleźć sterownik, aplikacja musi znać twoją dokładną lokalizację. Zezwól na nią w ustawieniach.',
  'ble-connect-modal.scanned-too-often':
    'Telefon zbyt często szukał urządzeń i robi krótką przerwę. Spróbuj ponownie za pół minuty.',
  'ble-connect-modal.phone-busy':
    'Telefon aktualizuje właśnie inne urządzenie. Za kilka minut będzie mógł połączyć się z tym.',
  'ble-connect-modal.nearby-devices':
    'By znaleźć sterownik, aplikacja musi widzieć urządzenia w pobliżu. Zezwól na to w ustawieniach.',
  'ble-connect-modal.bluetooth-not-available':
    'Włącz Bluetooth, pozwól aplikacji z niego korzystać i spróbuj ponownie.',
  'firmware-update-required.title': 'Sterownik wymaga aktualizacji',
  'firmware-update-required.body': 'Nie może podlewać, dopóki nie zostanie zaktualizowany.',
};
