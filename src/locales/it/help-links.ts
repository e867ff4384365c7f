/*
 * Holds the Italian labels of links that lead to explanations, phrased as the question a gardener
 * would ask. The table is constant data whose type comes from the English one.
 */
import type * as english from '../en/help-links';
import type { TextsOf } from '../languages';

export const helpLinks: TextsOf<'it', typeof english.helpLinks> = {
  'help-on.programming': 'Come funzionano i programmi?',
  'help-on.sprinkler-type': 'Che irrigatori ho?',
  'help-on.soil-type': 'Che terreno ho?',
  'help-on.plant-type': 'Quali piante devo scegliere?',
  'help-on.slope-type': 'Quanto è in pendenza il mio giardino?',
  'help-on.sunlight': 'Quanto sole c’è?',
  'help-on.rainfall': 'Quanta pioggia conta?',
  'help-on.drought-settings': 'Cosa cambia un livello di siccità?',
  'help-on.advanced-details': 'Cosa significano questi valori?',
  'help-on.schedule-adjustments': 'Cosa posso regolare?',
  'help-on.adjust-run-time': 'Come si sceglie la durata?',
  'help-on.adjust-interval-days': 'Come si scelgono i giorni?',
  'help-on.device-group': 'Che cos’è un gruppo di dispositivi?',
  'help-on.device-sharing': 'Come funziona la condivisione?',
  'help-on.which-device': 'Non lo so',
};
