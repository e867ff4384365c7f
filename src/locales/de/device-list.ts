/*
 * Holds the German wording for finding a device, switching to it and choosing what the map shows.
 */
import type * as english from '../en/device-list';
import type { TextsOf } from '../languages';

/**
 * `devices.nothing-found` is a text and also the beginning of another key. That works because the
 * keys are flat strings; in nested objects one name could not be both.
 */
export const deviceList: TextsOf<'de', typeof english.deviceList> = {
  'flood-sensors': 'Wassermelder',
  'search-devices': 'Geräte suchen',
  'switch-devices.control-by-selecting': 'Tippe auf das, mit dem du arbeiten möchtest',
  'switch-devices.my-devices': 'Meine Geräte',
  'switch-devices.shared': 'Mit mir geteilt',
  'switch-devices.last-used': 'Zuletzt benutzt',
  'devices.pro-map': 'Was soll die Karte zeigen?',
  'devices.pro-map-all': 'Alle auf der Karte zeigen',
  'devices.pro-map-selection': '%1$s auf der Karte zeigen',
  'devices.pro-choose': 'Einige auswählen',
  'devices.nothing-found': 'Kein Gerät gefunden',
  'devices.nothing-found.text':
    'Versuche es mit einem anderen Teil seines Namens, seiner Adresse oder des Namens seines Besitzers.',
};
