/*
 * Holds the German wording for the support chat, from finding someone to talk to until the chat
 * has ended. Sending and connection each have their own texts for progress and failure.
 */
import type * as english from '../en/chat';
import type { TextsOf } from '../languages';

/**
 * `not-sent` and `refused` need different actions: the first asks to send the same message again,
 * the second to shorten it or start a new chat, since repeating it would not help. A broken
 * connection can be resumed, an ended chat cannot. The question marks in some keys belong to the
 * key.
 */
export const chat: TextsOf<'de', typeof english.chat> = {
  'chat.support': 'Support',
  'chat.tavlo-support': 'Tavlo-Support',
  'chat.chat-now': 'Jetzt chatten',
  'chat.starting-chat': 'Einen Moment, wir suchen jemanden für dich\u00A0…',
  'chat.error-starting.error-connecting': 'Wir erreichen den Support nicht',
  'chat.error-starting.instruct-connect-phone-to-internet': 'Prüfe die Internetverbindung deines Handys.',
  'chat.read': 'Gelesen',
  'chat.sending': 'Wird gesendet\u00A0…',
  'chat.not-sent': 'Nicht gesendet. Prüfe deine Internetverbindung und sende es dann noch einmal.',
  'chat.refused': 'Nicht gesendet. Schreib es kürzer, oder beende diesen Chat und beginne einen neuen.',
  'chat.participant-joined': '%1$s ist dazugekommen',
  'chat.participant-left': '%1$s ist gegangen',
  'chat.is-typing': 'Der Support schreibt gerade',
  'chat.message': 'Nachricht',
  'chat.send': 'Senden',
  'chat.leave-chat': 'Chat beenden',
  'chat.unread': 'Chat mit dem Support, neue Nachrichten',
  'chat.connection-state.broken': 'Die Verbindung ist abgerissen. Du kannst dort weitermachen, wo du warst.',
  'chat.connection-state.disconnecting': 'Der Chat wird beendet\u00A0…',
  'chat.connection-state.ended': 'Dieser Chat ist zu Ende.',
  'chat.disconnect-modal.end-chat': 'Chat beenden',
  'chat.disconnect-modal.are-you-sure?': 'Ist alles beantwortet? Du kannst jederzeit wieder fragen.',
  'chat-drawer.need-help?': 'Brauchst du Hilfe?',
  'chat-drawer.you-can-chat-in-app': 'Frag uns hier. Die App kannst du währenddessen weiter benutzen.',
};
