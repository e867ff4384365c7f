/*
 * Contains the Spanish texts for a support chat, from finding someone to talk to, through messages
 * and their delivery state, to ending it. A broken connection and an ended chat are worded
 * differently on purpose: after a break the reader can carry on in the same conversation.
 */
import type * as english from '../en/chat';
import type { TextsOf } from '../languages';

/**
 * Of the two failed sends, not-sent asks to send the same message again, while refused asks for a
 * shorter one or a new chat, as repeating it unchanged wouldn't help.
 */
export const chat: TextsOf<'es', typeof english.chat> = {
  'chat.support': 'Soporte',
  'chat.tavlo-support': 'Soporte de Tavlo',
  'chat.chat-now': 'Chatear ahora',
  'chat.starting-chat': 'Un momento, estamos buscando a alguien…',
  'chat.error-starting.error-connecting': 'No logramos conectarte con soporte',
  'chat.error-starting.instruct-connect-phone-to-internet': 'Revisa la conexión a internet de tu celular.',
  'chat.read': 'Leído',
  'chat.sending': 'Enviando…',
  'chat.not-sent': 'No se envió. Revisa tu conexión a internet y envíalo de nuevo.',
  'chat.refused': 'No se envió. Acórtalo, o termina este chat y empieza otro.',
  'chat.participant-joined': '%1$s entró al chat',
  'chat.participant-left': '%1$s salió del chat',
  'chat.is-typing': 'Soporte está escribiendo',
  'chat.message': 'Mensaje',
  'chat.send': 'Enviar',
  'chat.leave-chat': 'Terminar el chat',
  'chat.unread': 'Chat con soporte, mensajes nuevos',
  'chat.connection-state.broken': 'Se cortó la conexión. Puedes seguir donde estabas.',
  'chat.connection-state.disconnecting': 'Terminando el chat…',
  'chat.connection-state.ended': 'Este chat terminó.',
  'chat.disconnect-modal.end-chat': 'Terminar el chat',
  'chat.disconnect-modal.are-you-sure?':
    '¿Ya se resolvieron tus dudas? Puedes volver a preguntar cuando quieras.',
  'chat-drawer.need-help?': '¿Necesitas ayuda?',
  'chat-drawer.you-can-chat-in-app': 'Pregúntanos aquí. Mientras tanto puedes seguir usando la app.',
};
