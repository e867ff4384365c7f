/*
 * Words the feedback form in French, from the rating and comment to the thanks or the failed send,
 * with ways on to support and the app stores.
 */
import type * as english from '../en/feedback';
import type { TextsOf } from '../languages';

/**
 * `sorry` is the heading of a failed send, not an apology. Its companion
 * `feedback.error-submitting` says the message is still there, so the form must keep the draft
 * after an error.
 */
export const feedback: TextsOf<'fr', typeof english.feedback> = {
  send: 'Envoyer',
  sorry: 'Pas encore envoyé',
  'thank-you': 'Merci',
  'feedback.leave-a-comment': 'Que pensez-vous de l’app\u00A0?',
  'feedback.rating': 'Votre note',
  'feedback.write-feedback': 'Qu’est-ce qui vous plaît, et qu’est-ce qui vous manque\u00A0?',
  'feedback.need-support': 'J’ai besoin d’aide',
  'feedback.review-on-play-store': 'En parler sur Google Play',
  'feedback.review-on-app-store': 'En parler sur l’App Store',
  'feedback.received': 'Nous lisons chaque mot et comptons chaque étoile.',
  'feedback.error-submitting':
    'Impossible d’envoyer votre message\u00A0; il est toujours là. Vérifiez votre connexion Internet, puis réessayez.',
  'feedback.send-email': 'Envoyer un e-mail',
  'feedback.info': 'Ces informations nous aident à vous aider\u00A0:',
  'feedback.reply-prompt': 'Écrivez sous cette ligne, s’il vous plaît.',
};
