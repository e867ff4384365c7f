/*
 * Words the Italian form for rating the app, commenting and asking for help.
 */
import type * as english from '../en/feedback';
import type { TextsOf } from '../languages';

/**
 * `feedback.error-submitting` tells the user the message is still there, so whoever shows it must
 * keep the typed text after a failed send. `feedback.reply-prompt` asks for writing below that
 * line, so it belongs last in whatever precedes the user's own words.
 */
export const feedback: TextsOf<'it', typeof english.feedback> = {
  send: 'Invia',
  sorry: 'Non ancora inviato',
  'thank-you': 'Grazie',
  'feedback.leave-a-comment': 'Ti piace l’app?',
  'feedback.rating': 'Il tuo voto',
  'feedback.write-feedback': 'Cosa ti piace e cosa ti manca?',
  'feedback.need-support': 'Mi serve aiuto per qualcosa',
  'feedback.review-on-play-store': 'Dillo agli altri su Google Play',
  'feedback.review-on-app-store': 'Dillo agli altri sull’App Store',
  'feedback.received': 'Leggiamo ogni parola e contiamo ogni stella.',
  'feedback.error-submitting':
    'Non siamo riusciti a inviare il tuo messaggio; è ancora qui. Controlla la connessione a internet e riprova.',
  'feedback.send-email': 'Invia un’email',
  'feedback.info': 'Questi dati ci aiutano ad aiutarti:',
  'feedback.reply-prompt': 'Scrivi sotto questa riga.',
};
