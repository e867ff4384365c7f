/*
 * Supplies the French wording for the device list: section titles, search, map choices and the
 * empty result. The type comes from the English table through a type-only import, which leaves no
 * English text to load at run time.
 */
import type * as english from '../en/device-list';
import type { TextsOf } from '../languages';

/**
 * The `%1$s` in `devices.pro-map-selection` stands where a count fits, so 3 reads "En voir 3 sur
 * la carte". The hint under `devices.nothing-found` promises a search by name, address and owner,
 * and has to stay true to what the search matches.
 */
export const deviceList: TextsOf<'fr', typeof english.deviceList> = {
  'flood-sensors': 'Détecteurs',
  'search-devices': 'Rechercher',
  'switch-devices.control-by-selecting': 'Touchez celui à utiliser',
  'switch-devices.my-devices': 'Mes appareils',
  'switch-devices.shared': 'Partagés avec moi',
  'switch-devices.last-used': 'Utilisés récemment',
  'devices.pro-map': 'Que doit montrer la carte\u00A0?',
  'devices.pro-map-all': 'Tout voir sur la carte',
  'devices.pro-map-selection': 'En voir %1$s sur la carte',
  'devices.pro-choose': 'En choisir',
  'devices.nothing-found': 'Aucun appareil trouvé',
  'devices.nothing-found.text':
    'Essayez une autre partie de son nom, de son adresse ou du nom de son propriétaire.',
};
