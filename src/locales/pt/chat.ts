/*
 * Supplies the Portuguese wording for the support chat, from opening it through sending messages
 * to ending it. The table is plain data: nothing runs here beyond building one object. Its shape
 * is derived from the English chat table, which is imported for its type alone, so no English text
 * is loaded through this import.
 */
import type * as english from '../en/chat';
import type { TextsOf } from '../languages';

/**
 * A message that did not go out has two wordings because the remedies differ: 'chat.not-sent' asks
 * for a retry once the internet works, while 'chat.refused' asks for a shorter message or a new
 * chat, since resending the same text is no remedy there. Likewise 'broken' promises the chat can
 * be resumed and 'ended' does not.
 */
export const chat: TextsOf<'pt', typeof english.chat> = {
  'chat.support': 'Suporte',
  'chat.tavlo-support': 'Suporte Tavlo',
  'chat.chat-now': 'Abrir o chat',
  'chat.starting-chat': 'Um momento, estamos procurando alguém…',
  'chat.error-starting.error-connecting': 'Não conseguimos alcançar o suporte',
  'chat.error-starting.instruct-connect-phone-to-internet': 'Verifique a conexão do celular com a internet.',
  'chat.read': 'Lida',
  'chat.sending': 'Enviando…',
  'chat.not-sent': 'Não enviada. Verifique sua conexão com a internet e envie de novo.',
  'chat.refused': 'Não enviada. Encurte a mensagem, ou encerre este chat e comece outro.',
  'chat.participant-joined': '%1$s entrou',
  'chat.participant-left': '%1$s saiu',
  'chat.is-typing': 'O suporte está digitando',
  'chat.message': 'Mensagem',
  'chat.send': 'Enviar',
  'chat.leave-chat': 'Encerrar o chat',
  'chat.unread': 'Chat com o suporte, novas mensagens',
  'chat.connection-state.broken': 'A conexão caiu. Você pode continuar de onde parou.',
  'chat.connection-state.disconnecting': 'Encerrando o chat…',
  'chat.connection-state.ended': 'Este chat terminou.',
  'chat.disconnect-modal.end-chat': 'Encerrar o chat',
  'chat.disconnect-modal.are-you-sure?': 'Ficou tudo respondido? Você pode perguntar de novo quando quiser.',
  'chat-drawer.need-help?': 'Precisa de ajuda?',
  'chat-drawer.you-can-chat-in-app':
    'Pergunte para nós aqui. Enquanto isso, você pode continuar usando o app.',
};
