/*
 * Gives the address form its Spanish labels, hints and location errors, checked at compile time
 * against a type built from the English texts.
 */
import type * as english from '../en/place';
import type { TextsOf } from '../languages';

/**
 * In 'address.no-such-place' the numbers fix which argument goes where: 10 and 20 read "De 10 a
 * 20". The location error blames either the switched-off location or the app's permission, so it
 * must keep both remedies.
 */
export const place: TextsOf<'es', typeof english.place> = {
  street: 'Calle',
  'line-2': 'Interior',
  'address.line-2-example': 'Depto., edificio',
  'address.city': 'Ciudad',
  'address.state': 'Estado',
  'address.postal_code': 'Código postal',
  'address.country': 'País',
  'address.need-to-know-postal-code': 'Necesitamos el código postal para consultar el clima de ese lugar.',
  'address.location': 'Lugar',
  'address.use-current-location': 'Usar mi ubicación',
  'address.getting-location': 'Buscando dónde estás…',
  'address.getting-location-error':
    'Tu celular no sabe dónde estás. Revisa que la ubicación esté activada y que la app pueda usarla.',
  'address.gps-accuracy': 'Revisa la dirección: tu celular puede equivocarse por unas casas.',
  'address.move-the-map': 'Mueve el mapa hasta que el marcador esté en su lugar.',
  'address.no-such-place': 'De %1$s a %2$s',
  latitude: 'Latitud',
  longitude: 'Longitud',
};
