/*
 * Supplies the Portuguese texts for rating the app, writing a comment and passing it on by e-mail
 * or in a store.
 */
import type * as english from '../en/feedback';
import type { TextsOf } from '../languages';

/**
 * The failure text tells people their message is still here, so the form must keep what was typed
 * after a failed submission. The store lines differ in their article, "no Google Play" but "na App
 * Store", which is why the store name is not a placeholder.
 */
export const feedback: TextsOf<'pt', typeof english.feedback> = {
  send: 'Enviar',
  sorry: 'Ainda não foi enviado',
  'thank-you': 'Obrigado',
  'feedback.leave-a-comment': 'O que você acha do app?',
  'feedback.rating': 'Sua nota',
  'feedback.write-feedback': 'Do que você gosta e do que sente falta?',
  'feedback.need-support': 'Preciso de ajuda com algo',
  'feedback.review-on-play-store': 'Conte aos outros no Google Play',
  'feedback.review-on-app-store': 'Conte aos outros na App Store',
  'feedback.received': 'Lemos cada palavra e contamos cada estrela.',
  'feedback.error-submitting':
    'Não conseguimos enviar sua mensagem; ela ainda está aqui. Verifique sua conexão com a internet e tente de novo.',
  'feedback.send-email': 'Enviar um e-mail',
  'feedback.info': 'Estes dados nos ajudam a ajudar você:',
  'feedback.reply-prompt': 'Escreva abaixo desta linha.',
};
