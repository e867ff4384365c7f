/*
 * German wording for rating the app, writing a comment, and asking for help by e-mail.
 */
import type * as english from '../en/feedback';
import type { TextsOf } from '../languages';

/**
 * The text for a failed sending tells the user that their words are still there, so whatever shows
 * it has to keep the typed comment. 'feedback.info' ends in a colon because the details follow it,
 * and 'feedback.reply-prompt' points below itself, so the user's own text has to come after it.
 */
export const feedback: TextsOf<'de', typeof english.feedback> = {
  send: 'Senden',
  sorry: 'Noch nicht gesendet',
  'thank-you': 'Danke',
  'feedback.leave-a-comment': 'Wie gefällt dir die App?',
  'feedback.rating': 'Deine Bewertung',
  'feedback.write-feedback': 'Was gefällt dir, und was fehlt dir?',
  'feedback.need-support': 'Ich brauche Hilfe bei etwas',
  'feedback.review-on-play-store': 'Sag es anderen bei Google Play',
  'feedback.review-on-app-store': 'Sag es anderen im App Store',
  'feedback.received': 'Wir lesen jedes Wort und zählen jeden Stern.',
  'feedback.error-submitting':
    'Deine Worte ließen sich nicht senden; sie sind noch hier. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'feedback.send-email': 'E-Mail schreiben',
  'feedback.info': 'Diese Angaben helfen uns, dir zu helfen:',
  'feedback.reply-prompt': 'Bitte schreib unter diese Zeile.',
};
