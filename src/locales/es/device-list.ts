/*
 * Gives the Spanish wording of the device list, covering its search, its groups and the question
 * of which devices the map shows.
 */
import type * as english from '../en/device-list';
import type { TextsOf } from '../languages';

/**
 * The English table is imported as a type, so it shapes this one without being loaded at run time.
 * With “Patio” for %1$s the map entry reads “Ver Patio en el mapa”. The nothing-found hint
 * promises matches on part of a name, an address or an owner's name, so it has to change along
 * with what the search compares.
 */
export const deviceList: TextsOf<'es', typeof english.deviceList> = {
  'flood-sensors': 'Sensores',
  'search-devices': 'Buscar dispositivos',
  'switch-devices.control-by-selecting': 'Toca el que quieras usar',
  'switch-devices.my-devices': 'Mis dispositivos',
  'switch-devices.shared': 'Compartidos conmigo',
  'switch-devices.last-used': 'Usados hace poco',
  'devices.pro-map': '¿Qué debe mostrar el mapa?',
  'devices.pro-map-all': 'Ver todos en el mapa',
  'devices.pro-map-selection': 'Ver %1$s en el mapa',
  'devices.pro-choose': 'Elegir algunos',
  'devices.nothing-found': 'No se encontró ningún dispositivo',
  'devices.nothing-found.text':
    'Prueba con otra parte de su nombre, de su dirección o del nombre de su dueño.',
};
