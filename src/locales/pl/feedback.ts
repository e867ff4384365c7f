/*
 * Words the Polish form for rating the app, commenting on it or asking for help by e-mail.
 */
import type * as english from '../en/feedback';
import type { TextsOf } from '../languages';

/**
 * The error text promises that the message is still there, so the form must keep the draft after a
 * failed send. The info line ends in a colon because details follow it, and reply-prompt marks
 * where the user's own words begin.
 */
export const feedback: TextsOf<'pl', typeof english.feedback> = {
  send: 'Wyślij',
  sorry: 'Jeszcze niewysłane',
  'thank-you': 'Dziękujemy',
  'feedback.leave-a-comment': 'Jak ci się podoba aplikacja?',
  'feedback.rating': 'Twoja ocena',
  'feedback.write-feedback': 'Co ci się podoba, a czego brakuje?',
  'feedback.need-support': 'Potrzebuję pomocy',
  'feedback.review-on-play-store': 'Oceń w Google Play',
  'feedback.review-on-app-store': 'Oceń w App Store',
  'feedback.received': 'Czytamy każde słowo i liczymy każdą gwiazdkę.',
  'feedback.error-submitting':
    'Nie udało się wysłać wiadomości; nadal tu jest. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'feedback.send-email': 'Wyślij e-mail',
  'feedback.info': 'Te dane pomogą nam pomóc tobie:',
  'feedback.reply-prompt': 'Napisz poniżej tej linii.',
};
