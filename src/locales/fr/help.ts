/*
 * Words the help centre in French: choosing the device, opening its manual, and what to say when a
 * page can't be found.
 */
import type * as english from '../en/help';
import type { TextsOf } from '../languages';

export const help: TextsOf<'fr', typeof english.help> = {
  'help.core.this-is-active-device': 'C’est celui de l’accueil',
  'help.core.is-this-the-device?': 'Avez-vous besoin d’aide pour %1$s\u00A0?',
  'help.select-device.header': 'Pour quel appareil avez-vous besoin d’aide\u00A0?',
  'help.hi-how-can-we-help': 'Comment pouvons-nous vous aider\u00A0?',
  'help.content-not-found': 'Rien à lire ici pour l’instant',
  'help.sorry-content-not-found': 'Cette page est introuvable.',
  'help.not-found-check-internet': 'Vérifiez votre connexion Internet, puis rouvrez l’aide.',
  'help.back-to-help-center': 'Retour à l’aide',
  'help.loading-manual': 'Ouverture du mode d’emploi…',
  'help.model.rk42': 'Program\u00ADmateur d’extérieur, deuxième génération',
  'help.model.rk41': 'Programmateur Wi-Fi',
  'help.model.dp41': 'Programmateur de robinet avec débitmètre',
  'help.model.dp5x': 'Programmateur de robinet',
  'help.model.jnv': 'Contrôleur',
  'help.model.tl1': 'Hub',
  'help.model.wd1': 'Détecteur d’eau',
};
