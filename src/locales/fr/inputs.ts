/*
 * Holds the French texts for entry fields and for what the user is told when a change could not be
 * saved. The table is data alone: the caller picks the key that matches the outcome and supplies
 * the values for the numbered placeholders. Because placeholders are numbered, a sentence may use
 * them in an order that suits French, and two related texts may give the same number a different
 * meaning. Names of Wi-Fi security standards stay as they are, since users compare them with what
 * their router shows.
 */
import type * as english from '../en/inputs';
import type { TextsOf } from '../languages';

/**
 * In 'save-old.text' argument 1 is the date, but in 'save-old.text-of' argument 1 is the item and
 * argument 2 the date, printed in reverse: 'Zone A' and '3 mai' give 'du 3 mai pour Zone A'.
 * Passing the first text's arguments to the second would put the date in the item's place. In both
 * 'save-taken' texts argument 1 is the entry already there; the second version adds the user's own
 * as argument 2. 'save-kept' promises that the changes remain on the phone, 'save-dropped' that
 * things stay as before unless the user retries, so the choice between them must follow what
 * really happened to the data.
 */
export const inputs: TextsOf<'fr', typeof english.inputs> = {
  date: 'Date',
  time: 'Heure',
  'number-range': 'Saisissez un nombre entre %1$s et %2$s.',
  'reset-code': 'Code reçu par e-mail',
  'show-password': 'Afficher le mot de passe',
  'hide-password': 'Masquer le mot de passe',
  'take-photo': 'Prendre une photo',
  'camera-refused':
    'L’app n’a pas accès à l’appareil photo. Vous pouvez l’autoriser dans les réglages de votre téléphone.',
  'range-from': '%1$s, de',
  'range-to': '%1$s, à',
  test: 'Tester',
  stop: 'Arrêter',
  'page-of': 'Page %1$s sur %2$s',
  'program-details.how-long-question': 'Combien de temps\u00A0?',

  'save-failed.title': 'Pas encore enregistré',
  'save-kept.text': 'Impossible d’enregistrer vos modifications. Elles restent sur ce téléphone.',
  'save-dropped.text': 'Impossible d’enregistrer. Si vous ne réessayez pas, tout reste comme avant.',
  'save-old.title': 'Enregistrer quand même\u00A0?',
  'save-old.text': 'Nous n’avons pas pu enregistrer vos modifications du %1$s.',
  'save-old.text-of': 'Nous n’avons pas pu enregistrer vos modifications du %2$s pour %1$s.',
  'save-old.drop': 'Ne pas enregistrer',
  'save-refused.title': 'Refusé',
  'save-refused.text':
    'Impossible d’enregistrer cela tel quel. Vous pouvez le corriger ou annuler la modification.',
  'save-refused.field-text':
    'Impossible d’enregistrer «\u00A0%1$s\u00A0» tel quel. Vous pouvez le corriger ou annuler la modification.',
  'save-refused.not-allowed':
    'Vous ne pouvez plus modifier cela. Si nécessaire, demandez au propriétaire de l’appareil.',
  'save-refused.undo': 'Annuler la modification',
  'save-taken.title': 'La place est prise',
  'save-taken.text':
    'Quelqu’un y a mis «\u00A0%1$s\u00A0». Si le vôtre prend sa place, l’autre passe dans les programmes enregistrés et n’arrose plus.',
  'save-taken.text-of':
    'Quelqu’un y a mis «\u00A0%1$s\u00A0». Si «\u00A0%2$s\u00A0» prend sa place, l’autre passe dans les programmes enregistrés et n’arrose plus.',
  'save-taken.replace': 'Prendre sa place',
  'save-gone.title': 'N’existe plus',
  'save-gone.text': 'Quelqu’un a supprimé ce que vous avez modifié\u00A0: il n’y a plus rien à enregistrer.',

  'onboarding.ap.connect.security': 'Sécurité',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'WPA et WPA2 mixtes',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'Aucune (réseau ouvert)',
};
