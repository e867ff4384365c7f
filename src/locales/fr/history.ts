/*
 * Labels the watering history in French: periods, units, totals and comparisons, with separate
 * wording for volumes in gallons or litres and for minutes.
 */
import type * as english from '../en/history';
import type { TextsOf } from '../languages';

/**
 * The bracketed entries give only the word, singular before the bar and plural after it, without
 * the number: for `liters`, 1 picks "litre" and 5 picks "litres", so the figure has to be shown
 * separately. `history.gal` and `history.l` are the short signs, which don't change with the
 * count. The no-break space in `week-format` keeps "Sem." and its number on one line.
 */
export const history: TextsOf<'fr', typeof english.history> = {
  'history.day': 'Jour',
  'history.week': 'Semaine',
  'history.month': 'Mois',
  'history.year': 'Année',
  'history.earlier': 'Avant',
  'history.later': 'Après',
  'history.gal': 'gal',
  'history.l': 'L',
  'history.minutes': '%1$[minute|minutes]',
  'history.show-gallons': 'Afficher les gallons',
  'history.show-liters': 'Afficher les litres',
  'history.show-minutes': 'Afficher les minutes',
  'history.no-timer': 'Choisissez un programmateur pour voir ses arrosages',
  'week-format': 'Sem.\u00A0%1$s',
  gallons: '%1$[gallon|gallons]',
  liters: '%1$[litre|litres]',
  'days-watered': '%1$[jour d’arrosage|jours d’arrosage]',
  'no-watering': 'Pas encore d’arrosage',
  'my-tavlo.watering-history.daily-totals': 'Toutes les zones',
  'my-tavlo.watering-history.period-comparison': 'Par rapport à l’an dernier',
  'my-tavlo.watering-history.water-used-by-program': 'Par programme',
  'my-tavlo.watering-history.water-used-by-zone': 'Par zone',
  'session.loading-watering-history': 'Chargement des arrosages précédents…',
  'zone.last-watered-colon': 'Arrosé\u00A0: %1$s',
  'zone.history': 'Arrosages',
  'flume.know-your-flow': 'Suivez chaque goutte',
  'flume.get-it': 'Découvrir',
  'my-tavlo.watering-history.flume-ad-description':
    'Un compteur Flume sur votre conduite d’eau indique à l’app combien d’eau la maison et le jardin consomment vraiment.',
};
