/*
 * Provides the Italian texts for choosing, searching and mapping devices.
 */
import type * as english from '../en/device-list';
import type { TextsOf } from '../languages';

/**
 * The empty-result hint names device name, address and owner's name, so it must match the fields
 * the search really covers. With the argument 3, the map button reads "Mostrane 3 sulla mappa".
 */
export const deviceList: TextsOf<'it', typeof english.deviceList> = {
  'flood-sensors': 'Sensori',
  'search-devices': 'Cerca tra i dispositivi',
  'switch-devices.control-by-selecting': 'Premi quello che vuoi usare',
  'switch-devices.my-devices': 'I miei dispositivi',
  'switch-devices.shared': 'Condivisi con me',
  'switch-devices.last-used': 'Ultimo usato',
  'devices.pro-map': 'Che cosa deve mostrare la mappa?',
  'devices.pro-map-all': 'Mostra tutti sulla mappa',
  'devices.pro-map-selection': 'Mostrane %1$s sulla mappa',
  'devices.pro-choose': 'Scegline alcuni',
  'devices.nothing-found': 'Nessun dispositivo trovato',
  'devices.nothing-found.text':
    'Prova con un’altra parte del nome, dell’indirizzo o del nome del proprietario.',
};
