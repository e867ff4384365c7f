/*
 * Words the shared input controls in Polish, along with the dialogs shown when a change could not
 * be stored and the names of Wi-Fi security types. The save texts separate outcomes that need
 * different decisions: a change kept on the phone, one lost unless retried, an old one, a refused
 * one, a place already taken, and a target that is gone.
 */
import type * as english from '../en/inputs';
import type { TextsOf } from '../languages';

/**
 * Placeholder numbers follow the arguments, not the order of reading. In 'save-old.text' the date
 * is %1$s, but in 'save-old.text-of' it is %2$s and the changed item is %1$s, although the date is
 * read first. In 'save-taken.text-of' %1$s is the program already in place and %2$s the reader's
 * own; swapping them would announce the wrong one as moved to the saved programs.
 */
export const inputs: TextsOf<'pl', typeof english.inputs> = {
  date: 'Data',
  time: 'Godzina',
  'number-range': 'Wpisz liczbę od %1$s do %2$s.',
  'reset-code': 'Kod z e-maila',
  'show-password': 'Pokaż hasło',
  'hide-password': 'Ukryj hasło',
  'take-photo': 'Zrób zdjęcie',
  'camera-refused': 'Aplikacja nie ma dostępu do aparatu. Możesz na to zezwolić w ustawieniach telefonu.',
  'range-from': '%1$s, od',
  'range-to': '%1$s, do',
  test: 'Test',
  stop: 'Stop',
  'page-of': 'Strona %1$s z %2$s',
  'program-details.how-long-question': 'Jak długo?',

  'save-failed.title': 'Jeszcze niezapisane',
  'save-kept.text': 'Nie udało się zapisać zmian. Czekają bezpiecznie w tym telefonie.',
  'save-dropped.text': 'Nie udało się tego zapisać. Bez ponownej próby wszystko zostanie jak było.',
  'save-old.title': 'Nadal to zapisać?',
  'save-old.text': 'Nie udało się zapisać zmian z dnia %1$s.',
  'save-old.text-of': 'Nie udało się zapisać zmian z dnia %2$s: %1$s.',
  'save-old.drop': 'Nie zapisuj',
  'save-refused.title': 'Zmiana odrzucona',
  'save-refused.text': 'W tej postaci nie da się tego zapisać. Możesz to zmienić albo cofnąć zmianę.',
  'save-refused.field-text':
    '„%1$s”: w tej postaci nie da się tego zapisać. Możesz to zmienić albo cofnąć zmianę.',
  'save-refused.not-allowed': 'Nie możesz już tego zmienić. W razie potrzeby zapytaj właściciela urządzenia.',
  'save-refused.undo': 'Cofnij zmianę',
  'save-taken.title': 'To miejsce jest zajęte',
  'save-taken.text':
    'Ktoś umieścił tam program „%1$s”. Jeśli twój zajmie jego miejsce, tamten trafi do zapisanych programów i nie będzie już podlewać.',
  'save-taken.text-of':
    'Ktoś umieścił tam program „%1$s”. Jeśli „%2$s” zajmie jego miejsce, tamten trafi do zapisanych programów i nie będzie już podlewać.',
  'save-taken.replace': 'Zajmij miejsce',
  'save-gone.title': 'Już tego nie ma',
  'save-gone.text': 'Ktoś usunął to, co było zmieniane, więc nie ma już czego zapisać.',

  'onboarding.ap.connect.security': 'Zabezpieczenia',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'WPA i WPA2 razem',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'Brak (sieć otwarta)',
};
