/*
 * Words the address form, the search for the phone's location and the map on which the marker is
 * put right.
 */
import type * as english from '../en/place';
import type { TextsOf } from '../languages';

/**
 * 'CEP' is the Brazilian label, and regions.ts pairs it with a capitalised 'Código postal', which
 * suits a label but not the middle of a sentence. The sentence about the weather therefore works
 * with 'código postal' written out, which has no entry there. 'celular' is swapped for
 * 'telemóvel', also masculine, so the articles around it still fit. 'address.no-such-place' words
 * a span between two arguments: 1 and 9 give 'De 1 a 9'.
 */
export const place: TextsOf<'pt', typeof english.place> = {
  street: 'Rua e número',
  'line-2': 'Complemento',
  'address.line-2-example': 'Apartamento, bloco',
  'address.city': 'Cidade',
  'address.state': 'Estado',
  'address.postal_code': 'CEP',
  'address.country': 'País',
  'address.need-to-know-postal-code': 'Precisamos do código postal para saber o tempo no local.',
  'address.location': 'Local',
  'address.use-current-location': 'Usar minha localização',
  'address.getting-location': 'Descobrindo onde você está…',
  'address.getting-location-error':
    'O celular não consegue dizer onde você está. Verifique se a localização está ativada e se este app pode usá-la.',
  'address.gps-accuracy': 'Confira o endereço: o celular pode errar por algumas casas.',
  'address.move-the-map': 'Mova o mapa até o marcador ficar no lugar certo.',
  'address.no-such-place': 'De %1$s a %2$s',
  latitude: 'Latitude',
  longitude: 'Longitude',
};
