/*
 * Labels the rows that describe a device in French, as a caption with a value after it, and puts
 * its state into a few words.
 */
import type * as english from '../en/device-rows';
import type { TextsOf } from '../languages';

/**
 * `device-details.stations-setup` uses its one argument twice, first as the number and then to
 * pick a form: 1 gives "1 zone configurée", 4 gives "4 zones configurées". The adjective sits
 * inside the brackets because it must agree too.
 */
export const deviceRows: TextsOf<'fr', typeof english.deviceRows> = {
  'device.name.generic': 'Appareil',
  'name-colon-format': 'Nom\u00A0: %1$s',
  'mac-address-format': 'Adresse MAC\u00A0: %1$s',
  'device-details.stations-setup': '%1$s %1$[zone configurée|zones configurées]',
  'connected-status-colon-format': 'État\u00A0: %1$s',
  'my-tavlo.integrations.derovive.model-number': 'Modèle\u00A0: %1$s',
  'my-tavlo.integrations.derovive.location': 'Emplacement\u00A0: %1$s',
  'my-tavlo.integrations.derovive.water-status': 'Arrivée d’eau\u00A0: %1$s',

  'device-sign.red-alert': 'À vérifier',
  'device-sign.yellow-warning': 'Pile faible',
  'device-sign.bluetooth': 'Connecté en Bluetooth',
  'device-sign.green-check': 'Tout va bien',
  'device-sign.in-use': 'Actif',
};
