/*
 * Provides French labels and messages for entering an address by hand, from the phone's position,
 * by moving a map, or as coordinates.
 */
import type * as english from '../en/place';
import type { TextsOf } from '../languages';

/**
 * The location error covers both causes at once, location being switched off and the app lacking
 * access to it. In no-such-place the arguments form a range, so order matters: 10 and 20 read "De
 * 10 à 20", and swapping them would turn the range round.
 */
export const place: TextsOf<'fr', typeof english.place> = {
  street: 'Rue',
  'line-2': 'Complément',
  'address.line-2-example': 'Appartement, bâtiment',
  'address.city': 'Ville',
  'address.state': 'Région',
  'address.postal_code': 'Code postal',
  'address.country': 'Pays',
  'address.need-to-know-postal-code': 'Il nous faut le code postal pour connaître la météo sur place.',
  'address.location': 'Lieu',
  'address.use-current-location': 'Utiliser ma position',
  'address.getting-location': 'Recherche de votre position…',
  'address.getting-location-error':
    'Votre téléphone ne sait pas où vous êtes. Vérifiez que la localisation est activée et que l’app y a accès.',
  'address.gps-accuracy': 'Vérifiez l’adresse\u00A0: votre téléphone peut se tromper de quelques maisons.',
  'address.move-the-map': 'Déplacez la carte jusqu’à ce que le repère soit au bon endroit.',
  'address.no-such-place': 'De %1$s à %2$s',
  latitude: 'Latitude',
  longitude: 'Longitude',
};
