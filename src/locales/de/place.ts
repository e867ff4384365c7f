/*
 * Holds the German labels and messages for entering an address, whether typed, taken from the
 * phone's location or set by moving a map.
 */
import type * as english from '../en/place';
import type { TextsOf } from '../languages';

/**
 * "Ort" serves both as the city field and as the name of the whole place, so the same word appears
 * under two keys. no-such-place states a range instead of an error: -90 and 90 give "Von -90 bis
 * 90".
 */
export const place: TextsOf<'de', typeof english.place> = {
  street: 'Straße',
  'line-2': 'Adresszusatz',
  'address.line-2-example': 'Wohnung, Gebäude',
  'address.city': 'Ort',
  'address.state': 'Bundesland',
  'address.postal_code': 'Postleitzahl',
  'address.country': 'Land',
  'address.need-to-know-postal-code': 'Wir brauchen die Postleitzahl, um das Wetter dort zu kennen.',
  'address.location': 'Ort',
  'address.use-current-location': 'Meinen Standort verwenden',
  'address.getting-location': 'Dein Standort wird ermittelt\u00A0…',
  'address.getting-location-error':
    'Dein Handy kann nicht sagen, wo du bist. Prüfe, ob der Standort eingeschaltet ist und diese App ihn benutzen darf.',
  'address.gps-accuracy': 'Bitte prüfe die Adresse: Dein Handy kann um ein paar Häuser danebenliegen.',
  'address.move-the-map': 'Schiebe die Karte, bis die Nadel stimmt.',
  'address.no-such-place': 'Von %1$s bis %2$s',
  latitude: 'Breitengrad',
  longitude: 'Längengrad',
};
