/*
 * Provides the Polish texts of the help centre: choosing a device, loading a manual, reporting a
 * page that was not found, and describing each listed model by what it is instead of by its code.
 */
import type * as english from '../en/help';
import type { TextsOf } from '../languages';

/**
 * The colon in "Czy chodzi o: %1$s?" lets a device name stand uninflected; without it "o" would
 * demand the accusative. The question mark in that key is part of the key.
 */
export const help: TextsOf<'pl', typeof english.help> = {
  'help.core.this-is-active-device': 'To urządzenie ze strony głównej',
  'help.core.is-this-the-device?': 'Czy chodzi o: %1$s?',
  'help.select-device.header': 'W sprawie którego urządzenia potrzebujesz pomocy?',
  'help.hi-how-can-we-help': 'Jak możemy pomóc?',
  'help.content-not-found': 'Nie ma tu jeszcze nic do czytania',
  'help.sorry-content-not-found': 'Nie znaleźliśmy tej strony.',
  'help.not-found-check-internet': 'Sprawdź połączenie z internetem i otwórz pomoc jeszcze raz.',
  'help.back-to-help-center': 'Wróć do pomocy',
  'help.loading-manual': 'Otwieranie instrukcji…',
  'help.model.rk42': 'Sterownik zewnętrzny, druga generacja',
  'help.model.rk41': 'Sterownik Wi-Fi',
  'help.model.dp41': 'Sterownik kranowy z licznikiem',
  'help.model.dp5x': 'Sterownik kranowy',
  'help.model.jnv': 'Kontroler',
  'help.model.tl1': 'Hub',
  'help.model.wd1': 'Czujnik zalania',
};
