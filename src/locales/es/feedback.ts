/*
 * Contains the Spanish texts of the feedback form, from the star rating and comment to the outcome
 * of sending and the e-mail to support.
 */
import type * as english from '../en/feedback';
import type { TextsOf } from '../languages';

/**
 * The failure message tells users that what they wrote is still there, so the form has to keep its
 * content when sending fails. The last two entries frame an e-mail: one introduces the device or
 * app data, the other marks where to start writing.
 */
export const feedback: TextsOf<'es', typeof english.feedback> = {
  send: 'Enviar',
  sorry: 'Aún no se envió',
  'thank-you': 'Gracias',
  'feedback.leave-a-comment': '¿Qué te parece la app?',
  'feedback.rating': 'Tu calificación',
  'feedback.write-feedback': '¿Qué te gusta y qué te hace falta?',
  'feedback.need-support': 'Necesito ayuda con algo',
  'feedback.review-on-play-store': 'Cuéntalo en Google Play',
  'feedback.review-on-app-store': 'Cuéntalo en el App Store',
  'feedback.received': 'Leemos cada palabra y contamos cada estrella.',
  'feedback.error-submitting':
    'No pudimos enviar tu mensaje; sigue aquí. Revisa tu conexión a internet e inténtalo de nuevo.',
  'feedback.send-email': 'Enviar un correo',
  'feedback.info': 'Estos datos nos ayudan a ayudarte:',
  'feedback.reply-prompt': 'Por favor, escribe debajo de esta línea.',
};
