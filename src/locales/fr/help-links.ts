/*
 * Phrases links to help topics as the question a gardener would ask, in French, under a key that
 * names the topic.
 */
import type * as english from '../en/help-links';
import type { TextsOf } from '../languages';

/**
 * `help-on.which-device` is the exception: "J’hésite" is an answer to a choice, not a question.
 * The wording uses "je" and "mon" because the user is the one speaking, unlike texts that address
 * them as "vous".
 */
export const helpLinks: TextsOf<'fr', typeof english.helpLinks> = {
  'help-on.programming': 'Comment fonctionnent les programmes\u00A0?',
  'help-on.sprinkler-type': 'Quels arroseurs ai-je\u00A0?',
  'help-on.soil-type': 'Quel est mon sol\u00A0?',
  'help-on.plant-type': 'Quelles plantes choisir\u00A0?',
  'help-on.slope-type': 'Quelle pente a mon jardin\u00A0?',
  'help-on.sunlight': 'Combien de soleil y a-t-il\u00A0?',
  'help-on.rainfall': 'Quelle part de la pluie compte\u00A0?',
  'help-on.drought-settings': 'Que change un niveau de sécheresse\u00A0?',
  'help-on.advanced-details': 'Que veulent dire ces valeurs\u00A0?',
  'help-on.schedule-adjustments': 'Que puis-je ajuster\u00A0?',
  'help-on.adjust-run-time': 'Comment la durée est-elle choisie\u00A0?',
  'help-on.adjust-interval-days': 'Comment les jours sont-ils choisis\u00A0?',
  'help-on.device-group': 'Qu’est-ce qu’un groupe d’appareils\u00A0?',
  'help-on.device-sharing': 'Comment fonctionne le partage\u00A0?',
  'help-on.which-device': 'J’hésite',
};
