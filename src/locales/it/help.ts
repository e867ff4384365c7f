/*
 * Gives the Italian wording of the help centre: choosing a device, opening its manual, and the
 * messages for a page that can't be found. The model names sit in the same table, under keys
 * ending in a model code.
 */
import type * as english from '../en/help';
import type { TextsOf } from '../languages';

export const help: TextsOf<'it', typeof english.help> = {
  'help.core.this-is-active-device': 'È quello sulla Home',
  'help.core.is-this-the-device?': 'Ti serve aiuto con %1$s?',
  'help.select-device.header': 'Con quale dispositivo ti serve aiuto?',
  'help.hi-how-can-we-help': 'Come possiamo aiutarti?',
  'help.content-not-found': 'Qui non c’è ancora niente da leggere',
  'help.sorry-content-not-found': 'Non abbiamo trovato questa pagina.',
  'help.not-found-check-internet': 'Controlla la connessione a internet, poi riapri l’aiuto.',
  'help.back-to-help-center': 'Torna all’aiuto',
  'help.loading-manual': 'Apertura del manuale…',
  'help.model.rk42': 'Program\u00ADmatore da esterno, seconda generazione',
  'help.model.rk41': 'Programmatore Wi-Fi',
  'help.model.dp41': 'Programmatore da rubinetto con flussometro',
  'help.model.dp5x': 'Programmatore da rubinetto',
  'help.model.jnv': 'Centralina',
  'help.model.tl1': 'Hub',
  'help.model.wd1': 'Sensore di allagamento',
};
