/*
 * Holds the French texts for measuring with cups how much water sprinklers give and how evenly
 * they spread it. They follow the test in order: an introduction with three steps, the timed run,
 * entering the amount in each cup, and the results. Several results have a second text under a key
 * ending in '.meaning' that explains the value.
 */
import type * as english from '../en/catch-cups';
import type { TextsOf } from '../languages';

export const catchCups: TextsOf<'fr', typeof english.catchCups> = {
  'smart-attributes.catch-cup.savings': 'Chaque coin reçoit-il sa part\u00A0?',
  'smart-attributes.catch-cup.explanation':
    'Quelques gobelets montrent combien d’eau donnent vos arroseurs, et s’ils la répartissent bien. L’arrosage intelligent convient alors mieux à cette zone.',
  'smart-attributes.catch-cup.step-1': 'Posez quelques gobelets un peu partout dans la zone.',
  'smart-attributes.catch-cup.step-2': 'Laissez la zone arroser quelques minutes.',
  'smart-attributes.catch-cup.step-3': 'Indiquez combien d’eau chaque gobelet a reçu.',
  'smart-attributes.catch-cup.need-walkthrough': 'Voir comment faire',
  'smart-attributes.catch-cup.read-more': 'Où poser les gobelets\u00A0?',
  'smart-attributes.catch-cup.dont-have-cups': 'Vous n’avez pas de gobelets\u00A0?',
  'catch-cup-help': 'Mesurer avec des gobelets',
  'catch-cups.buy': 'Gobelets',

  'catch-cup.test': 'Remplir les gobelets',
  'smart-attributes.catch-cup.test': 'Les gobelets sont en place\u00A0? Cinq minutes suffisent en général.',
  'catch-cup.cups-are-full': 'Déjà arrosé',
  'catch-cup.test-finished':
    'Les gobelets ont reçu de l’eau pendant %1$s. Regardez maintenant combien il y en a dans chacun.',
  retest: 'Refaire le test',

  'catch-cup-volumes': 'Gobelets',
  'catch-cup-volume-selection': 'Combien d’eau dans chaque gobelet\u00A0?',
  'catch-cup.add': 'Ajouter un gobelet',
  'catch-cup.remove': 'Touchez les gobelets à retirer.',
  'catch-cup.numbered': 'Gobelet %1$s, %2$s',
  'catch-cup.one': 'Gobelet',
  'catch-cup.how-much': 'Remplissez le gobelet aussi haut que le vôtre',

  'catch-cup-results': 'Résultat',
  'smart-attributes.catch-cup.results': 'Voici comment vos arroseurs arrosent cette zone.',
  'catch-cup.application-rate': 'Eau en une heure',
  'catch-cup.application-rate.meaning': 'Voilà jusqu’où elle monterait si rien ne s’écoulait.',
  'zone.cups.distribution-uniformrity': 'Régularité',
  'zone.cups.distribution-uniformrity.meaning':
    'À 100\u00A0%, chaque coin reçoit autant d’eau. Si la valeur est basse, cherchez des arroseurs penchés ou bouchés.',
  'smart-attributes.catch-cup.full-results': 'Toutes les valeurs',
  'catch-cup-full-results': 'Toutes les valeurs',
  'zone.cups.change-run-time': 'Combien de temps a-t-elle arrosé\u00A0?',
  'zone.cups.number-of-cups': 'Gobelets',
  'zone.cups.average-volume': 'Par gobelet en moyenne',
  'zone.cups.average-low-quarter': 'Dans le quart le moins rempli',
};
