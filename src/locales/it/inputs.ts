/*
 * Provides the Italian wording shared by input fields and by the dialogs that appear when a change
 * could not be saved. The save texts are grouped by outcome: failed, too old, refused, place
 * taken, or target gone. Each group has its own title and, where the user has a choice, its own
 * button texts. Wi-Fi security names stay as the standards write them, and only the open network
 * is put into words.
 */
import type * as english from '../en/inputs';
import type { TextsOf } from '../languages';

/**
 * Check placeholder numbers before reordering a sentence. In 'save-old.text' the day is %1$s, but
 * in 'save-old.text-of' it is %2$s, and %1$s is the thing changed, although the day is printed
 * first. In 'save-taken.text-of' %1$s is what now holds the place and %2$s is the user's own.
 * 'save-kept' says the changes remain on the phone, 'save-dropped' that they are lost without a
 * retry, so the two can't be swapped. 'number-range' with 1 and 30 gives "Inserisci un numero da 1
 * a 30."
 */
export const inputs: TextsOf<'it', typeof english.inputs> = {
  date: 'Data',
  time: 'Ora',
  'number-range': 'Inserisci un numero da %1$s a %2$s.',
  'reset-code': 'Codice di ripristino',
  'show-password': 'Mostra la password',
  'hide-password': 'Nascondi la password',
  'take-photo': 'Scatta una foto',
  'camera-refused': 'L’app non può usare la fotocamera. Puoi consentirlo nelle impostazioni del telefono.',
  'range-from': '%1$s, da',
  'range-to': '%1$s, a',
  test: 'Prova',
  stop: 'Ferma',
  'page-of': 'Pagina %1$s di %2$s',
  'program-details.how-long-question': 'Per quanto?',

  'save-failed.title': 'Non ancora salvato',
  'save-kept.text': 'Non siamo riusciti a salvare le modifiche. Restano su questo telefono.',
  'save-dropped.text': 'Non siamo riusciti a salvare. Se non riprovi, tutto resta com’era.',
  'save-old.title': 'Vuoi ancora salvarlo?',
  'save-old.text': 'Non siamo riusciti a salvare le tue modifiche del %1$s.',
  'save-old.text-of': 'Non siamo riusciti a salvare le tue modifiche del %2$s per %1$s.',
  'save-old.drop': 'Non salvare',
  'save-refused.title': 'Non accettato',
  'save-refused.text': 'Così com’è non si può salvare. Puoi cambiarlo o annullare la modifica.',
  'save-refused.field-text': '“%1$s” così com’è non si può salvare. Puoi cambiarlo o annullare la modifica.',
  'save-refused.not-allowed': 'Non puoi più modificarlo. Se ti serve, chiedi a chi possiede il dispositivo.',
  'save-refused.undo': 'Annulla la modifica',
  'save-taken.title': 'Il posto è occupato',
  'save-taken.text':
    'Qualcuno ci ha messo “%1$s”. Se il tuo prende il suo posto, quello passa tra i Programmi salvati e non irriga più.',
  'save-taken.text-of':
    'Qualcuno ci ha messo “%1$s”. Se “%2$s” prende il suo posto, quello passa tra i Programmi salvati e non irriga più.',
  'save-taken.replace': 'Prendi il suo posto',
  'save-gone.title': 'Non c’è più',
  'save-gone.text': 'Qualcuno ha rimosso ciò che hai modificato, quindi non c’è più niente da salvare.',

  'onboarding.ap.connect.security': 'Sicurezza',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'WPA e WPA2 misti',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'Nessuna (rete aperta)',
};
