/*
 * Holds the German wording for measuring sprinklers with cups: setting them up, running the zone,
 * entering the volumes and reading the results. The wording keeps to the same order as the test,
 * and its later texts speak of cups that have already caught water.
 */
import type * as english from '../en/catch-cups';
import type { TextsOf } from '../languages';

/**
 * The text explaining evenness contains a percent sign that is no placeholder. `translate` checks
 * just for `%`, so this text goes through `formatLocaleString` although it needs no argument; the
 * no-break space keeps "100" and the sign on one line. `catch-cup.numbered` takes the cup's number
 * first and its volume second: 3 and "20 ml" give "Becher 3, 20 ml". Two keys share `Alle Werte`,
 * so a new wording has to be entered under both.
 */
export const catchCups: TextsOf<'de', typeof english.catchCups> = {
  'smart-attributes.catch-cup.savings': 'Bekommt jede Stelle ihren Teil?',
  'smart-attributes.catch-cup.explanation':
    'Ein paar Becher zeigen, wie viel Wasser deine Regner geben und wie gleichmäßig. Danach passt die smarte Bewässerung besser zu dieser Zone.',
  'smart-attributes.catch-cup.step-1': 'Stell ein paar Becher überall in der Zone auf.',
  'smart-attributes.catch-cup.step-2': 'Lass die Zone ein paar Minuten laufen.',
  'smart-attributes.catch-cup.step-3': 'Gib ein, wie viel jeder Becher aufgefangen hat.',
  'smart-attributes.catch-cup.need-walkthrough': 'Sieh dir an, wie es geht',
  'smart-attributes.catch-cup.read-more': 'Wohin mit den Bechern?',
  'smart-attributes.catch-cup.dont-have-cups': 'Du hast keine Becher?',
  'catch-cup-help': 'Mit Bechern messen',
  'catch-cups.buy': 'Becher',

  'catch-cup.test': 'Becher füllen',
  'smart-attributes.catch-cup.test': 'Stehen die Becher? Fünf Minuten reichen meistens.',
  'catch-cup.cups-are-full': 'Schon bewässert',
  'catch-cup.test-finished':
    'Die Becher haben Wasser bekommen: %1$s lang. Sieh jetzt nach, wie viel in jedem ist.',
  retest: 'Noch einmal testen',

  'catch-cup-volumes': 'Becher',
  'catch-cup-volume-selection': 'Wie viel hat jeder Becher aufgefangen?',
  'catch-cup.add': 'Becher hinzufügen',
  'catch-cup.remove': 'Tippe auf die Becher, die du entfernen möchtest.',
  'catch-cup.numbered': 'Becher %1$s, %2$s',
  'catch-cup.one': 'Becher',
  'catch-cup.how-much': 'Fülle den Becher so hoch wie deinen',

  'catch-cup-results': 'Ergebnis',
  'smart-attributes.catch-cup.results': 'So bewässern deine Regner diese Zone.',
  'catch-cup.application-rate': 'Wasser in einer Stunde',
  'catch-cup.application-rate.meaning': 'So hoch stünde es, wenn nichts abflösse.',
  'zone.cups.distribution-uniformrity': 'Gleichmäßigkeit',
  'zone.cups.distribution-uniformrity.meaning':
    'Bei 100\u00A0% bekommt jede Stelle gleich viel. Ist der Wert niedrig, suche nach schiefen oder verstopften Regnern.',
  'smart-attributes.catch-cup.full-results': 'Alle Werte',
  'catch-cup-full-results': 'Alle Werte',
  'zone.cups.change-run-time': 'Wie lange lief das Wasser?',
  'zone.cups.number-of-cups': 'Becher',
  'zone.cups.average-volume': 'Im Schnitt je Becher',
  'zone.cups.average-low-quarter': 'Im leersten Viertel',
};
