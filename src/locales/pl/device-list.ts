/*
 * Gives the Polish texts for searching the list of devices, switching between them and choosing
 * which ones a map shows.
 */
import type * as english from '../en/device-list';
import type { TextsOf } from '../languages';

/**
 * The nothing-found hint names device name, address and owner's surname, so it has to match what
 * the search really covers.
 */
export const deviceList: TextsOf<'pl', typeof english.deviceList> = {
  'flood-sensors': 'Czujniki wody',
  'search-devices': 'Szukaj urządzeń',
  'switch-devices.control-by-selecting': 'Naciśnij to, którego chcesz używać',
  'switch-devices.my-devices': 'Moje urządzenia',
  'switch-devices.shared': 'Udostępnione mi',
  'switch-devices.last-used': 'Ostatnio używane',
  'devices.pro-map': 'Co ma pokazać mapa?',
  'devices.pro-map-all': 'Pokaż wszystkie na mapie',
  'devices.pro-map-selection': 'Pokaż %1$s na mapie',
  'devices.pro-choose': 'Wybierz kilka',
  'devices.nothing-found': 'Nie znaleziono urządzeń',
  'devices.nothing-found.text': 'Spróbuj innej części nazwy, adresu lub nazwiska właściciela.',
};
