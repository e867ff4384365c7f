/*
 * German wording for the help pages: choosing a device, opening its manual, and what to say when a
 * page is not found.
 */
import type * as english from '../en/help';
import type { TextsOf } from '../languages';

export const help: TextsOf<'de', typeof english.help> = {
  'help.core.this-is-active-device': 'Es ist das Gerät auf der Startseite',
  'help.core.is-this-the-device?': 'Brauchst du Hilfe zu %1$s?',
  'help.select-device.header': 'Zu welchem Gerät brauchst du Hilfe?',
  'help.hi-how-can-we-help': 'Wie können wir helfen?',
  'help.content-not-found': 'Hier gibt es noch nichts zu lesen',
  'help.sorry-content-not-found': 'Diese Seite haben wir nicht gefunden.',
  'help.not-found-check-internet': 'Prüfe deine Internetverbindung und öffne die Hilfe dann noch einmal.',
  'help.back-to-help-center': 'Zurück zur Hilfe',
  'help.loading-manual': 'Die Anleitung wird geöffnet\u00A0…',
  'help.model.rk42': 'Außen-Timer, zweite Generation',
  'help.model.rk41': 'WLAN-Timer',
  'help.model.dp41': 'Schlauch-Timer mit Durchfluss\u00ADmesser',
  'help.model.dp5x': 'Schlauch-Timer',
  'help.model.jnv': 'Steuergerät',
  'help.model.tl1': 'Hub',
  'help.model.wd1': 'Wasser\u00ADmelder',
};
