/*
 * Holds the Portuguese texts for searching, switching and mapping devices, as a constant table
 * typed from its English counterpart.
 */
import type * as english from '../en/device-list';
import type { TextsOf } from '../languages';

/**
 * The hint under 'devices.nothing-found.text' tells people they can search by part of the name,
 * the address or the owner's name, so it has to change together with the fields the search covers.
 */
export const deviceList: TextsOf<'pt', typeof english.deviceList> = {
  'flood-sensors': 'Sensores',
  'search-devices': 'Buscar dispositivos',
  'switch-devices.control-by-selecting': 'Toque no que você quer usar',
  'switch-devices.my-devices': 'Meus dispositivos',
  'switch-devices.shared': 'Compartilhados comigo',
  'switch-devices.last-used': 'Último usado',
  'devices.pro-map': 'O que o mapa deve mostrar?',
  'devices.pro-map-all': 'Mostrar todos no mapa',
  'devices.pro-map-selection': 'Mostrar %1$s no mapa',
  'devices.pro-choose': 'Escolher alguns',
  'devices.nothing-found': 'Nenhum dispositivo encontrado',
  'devices.nothing-found.text': 'Tente outra parte do nome, do endereço ou do nome do dono.',
};
