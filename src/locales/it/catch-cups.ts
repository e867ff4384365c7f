/*
 * Holds the Italian wording for measuring a zone's sprinklers with cups. The texts follow one
 * task: place the cups, water the zone, enter what each cup caught, then read the results. The
 * wording stays in everyday terms, so technical measures are paired with a short sentence saying
 * what they mean.
 */
import type * as english from '../en/catch-cups';
import type { TextsOf } from '../languages';

/**
 * The advice that five minutes are usually enough is fixed text, not an argument, so a different
 * recommended duration means editing the sentence. `catch-cup.test-finished` puts its argument
 * after "per", so it must be a ready-made duration such as "5 minuti". The low-quarter label means
 * the average of the emptiest 25% of cups: with 8 cups, the 2 emptiest. Two keys share "Tutti i
 * valori", but each is a separate property, so a change of wording has to be made in both.
 */
export const catchCups: TextsOf<'it', typeof english.catchCups> = {
  'smart-attributes.catch-cup.savings': 'Ogni punto riceve la sua parte?',
  'smart-attributes.catch-cup.explanation':
    'Qualche bicchiere mostra quanta acqua danno gli irrigatori, e con quanta uniformità. Così l’irrigazione intelligente è più precisa in questa zona.',
  'smart-attributes.catch-cup.step-1': 'Metti dei bicchieri in tutta la zona.',
  'smart-attributes.catch-cup.step-2': 'Irriga la zona per qualche minuto.',
  'smart-attributes.catch-cup.step-3': 'Inserisci quanta acqua ha raccolto ogni bicchiere.',
  'smart-attributes.catch-cup.need-walkthrough': 'Guarda come si fa',
  'smart-attributes.catch-cup.read-more': 'Dove metto i bicchieri?',
  'smart-attributes.catch-cup.dont-have-cups': 'Non hai bicchieri di misura?',
  'catch-cup-help': 'Misurare con i bicchieri',
  'catch-cups.buy': 'Bicchieri',

  'catch-cup.test': 'Riempi i bicchieri',
  'smart-attributes.catch-cup.test': 'I bicchieri sono al loro posto? Di solito bastano cinque minuti.',
  'catch-cup.cups-are-full': 'Già irrigato',
  'catch-cup.test-finished': 'I bicchieri hanno ricevuto acqua per %1$s. Ora guarda quanta ce n’è in ognuno.',
  retest: 'Prova di nuovo',

  'catch-cup-volumes': 'Bicchieri',
  'catch-cup-volume-selection': 'Quanta acqua ha raccolto ogni bicchiere?',
  'catch-cup.add': 'Aggiungi un bicchiere',
  'catch-cup.remove': 'Tocca i bicchieri che vuoi togliere.',
  'catch-cup.numbered': 'Bicchiere %1$s, %2$s',
  'catch-cup.one': 'Bicchiere',
  'catch-cup.how-much': 'Riempi il bicchiere come il tuo',

  'catch-cup-results': 'Risultato',
  'smart-attributes.catch-cup.results': 'Ecco come gli irrigatori danno acqua a questa zona.',
  'catch-cup.application-rate': 'Acqua in un’ora',
  'catch-cup.application-rate.meaning': 'L’altezza che avrebbe se non ne scolasse via niente.',
  'zone.cups.distribution-uniformrity': 'Uniformità',
  'zone.cups.distribution-uniformrity.meaning':
    'Al 100% ogni punto riceve la stessa acqua. Se è bassa, cerca irrigatori inclinati o intasati.',
  'smart-attributes.catch-cup.full-results': 'Tutti i valori',
  'catch-cup-full-results': 'Tutti i valori',
  'zone.cups.change-run-time': 'Per quanto ha irrigato?',
  'zone.cups.number-of-cups': 'Bicchieri',
  'zone.cups.average-volume': 'Media per bicchiere',
  'zone.cups.average-low-quarter': 'Media del 25% più vuoto',
};
