/*
 * Provides the Polish labels, hints and errors for entering a place, whether by typed address,
 * phone location, map pin or coordinates.
 */
import type * as english from '../en/place';
import type { TextsOf } from '../languages';

/**
 * Only `address.no-such-place` takes arguments, and their order matters: the lower bound comes
 * first and the upper second, so -90 and 90 read "Od -90 do 90". The postal code hint gives the
 * weather as the reason for asking, and the GPS hint asks the user to check the result, as the
 * position can be a few houses off.
 */
export const place: TextsOf<'pl', typeof english.place> = {
  street: 'Ulica i numer',
  'line-2': 'Adres, ciąg dalszy',
  'address.line-2-example': 'Mieszkanie, budynek',
  'address.city': 'Miejscowość',
  'address.state': 'Województwo',
  'address.postal_code': 'Kod pocztowy',
  'address.country': 'Kraj',
  'address.need-to-know-postal-code': 'Potrzebujemy kodu pocztowego, żeby znać tamtejszą pogodę.',
  'address.location': 'Miejsce',
  'address.use-current-location': 'Użyj mojej lokalizacji',
  'address.getting-location': 'Ustalanie, gdzie jesteś…',
  'address.getting-location-error':
    'Telefon nie może ustalić, gdzie jesteś. Sprawdź, czy lokalizacja jest włączona i czy aplikacja może z niej korzystać.',
  'address.gps-accuracy': 'Sprawdź adres: telefon może się pomylić o kilka domów.',
  'address.move-the-map': 'Przesuń mapę, aż pinezka będzie na miejscu.',
  'address.no-such-place': 'Od %1$s do %2$s',
  latitude: 'Szerokość',
  longitude: 'Długość',
};
