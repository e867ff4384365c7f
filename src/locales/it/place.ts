/*
 * Supplies the Italian texts for saying where a device is: by typing an address, by using the
 * phone's position, by moving a map under a pin or by entering latitude and longitude. The postal
 * code text gives its reason, the local weather.
 */
import type * as english from '../en/place';
import type { TextsOf } from '../languages';

/**
 * "address.no-such-place" states a range, lower limit first: -90 and 90 give "Da -90 a 90". The
 * placeholders are numbered, so a translation may reorder them, but swapping the numbers would
 * turn the range round.
 */
export const place: TextsOf<'it', typeof english.place> = {
  street: 'Indirizzo',
  'line-2': 'Altri dettagli',
  'address.line-2-example': 'Interno, scala',
  'address.city': 'Città',
  'address.state': 'Provincia',
  'address.postal_code': 'CAP',
  'address.country': 'Paese',
  'address.need-to-know-postal-code': 'Ci serve il codice postale per conoscere il meteo del posto.',
  'address.location': 'Luogo',
  'address.use-current-location': 'Usa la mia posizione attuale',
  'address.getting-location': 'Ricerca della tua posizione…',
  'address.getting-location-error':
    'Il telefono non riesce a dire dove sei. Controlla che la posizione sia attiva e che questa app possa usarla.',
  'address.gps-accuracy': 'Controlla l’indirizzo: il telefono può sbagliare di qualche casa.',
  'address.move-the-map': 'Sposta la mappa finché il segnaposto è nel punto giusto.',
  'address.no-such-place': 'Da %1$s a %2$s',
  latitude: 'Latitudine',
  longitude: 'Longitudine',
};
