/*
 * Provides the French texts for a support chat, from the invitation and the search for someone to
 * talk to, through messages and their delivery state, to the end of the conversation.
 */
import type * as english from '../en/chat';
import type { TextsOf } from '../languages';

/**
 * 'not-sent' and 'refused' must stay distinct: the first advises sending again once the connection
 * works, the second a shorter message or a new chat, since repeating the same one would not help.
 * Likewise 'broken' promises that the chat can be resumed, while 'ended' is final.
 */
export const chat: TextsOf<'fr', typeof english.chat> = {
  'chat.support': 'Assistance',
  'chat.tavlo-support': 'Assistance Tavlo',
  'chat.chat-now': 'Discuter maintenant',
  'chat.starting-chat': 'Un instant, nous cherchons quelqu’un…',
  'chat.error-starting.error-connecting': 'L’assistance est injoignable',
  'chat.error-starting.instruct-connect-phone-to-internet':
    'Vérifiez la connexion Internet de votre téléphone.',
  'chat.read': 'Lu',
  'chat.sending': 'Envoi…',
  'chat.not-sent': 'Non envoyé. Vérifiez votre connexion Internet, puis renvoyez-le.',
  'chat.refused':
    'Non envoyé. Raccourcissez votre message, ou terminez cette discussion et commencez-en une nouvelle.',
  'chat.participant-joined': '%1$s a rejoint la discussion',
  'chat.participant-left': '%1$s a quitté la discussion',
  'chat.is-typing': 'L’assistance est en train d’écrire',
  'chat.message': 'Message',
  'chat.send': 'Envoyer',
  'chat.leave-chat': 'Terminer la discussion',
  'chat.unread': 'Discussion avec l’assistance, nouveaux messages',
  'chat.connection-state.broken': 'La connexion a été coupée. Vous pouvez reprendre où vous en étiez.',
  'chat.connection-state.disconnecting': 'Fin de la discussion…',
  'chat.connection-state.ended': 'Cette discussion est terminée.',
  'chat.disconnect-modal.end-chat': 'Terminer la discussion',
  'chat.disconnect-modal.are-you-sure?':
    'Avez-vous toutes vos réponses\u00A0? Vous pourrez nous réécrire à tout moment.',
  'chat-drawer.need-help?': 'Avez-vous besoin d’aide\u00A0?',
  'chat-drawer.you-can-chat-in-app':
    'Posez-nous vos questions ici. Vous pouvez continuer à utiliser l’app pendant ce temps.',
};
