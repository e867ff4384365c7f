/*
 * Gives the Italian texts for a support chat inside the app, from opening it and waiting for
 * someone to ending it. The states and message results it words are decided elsewhere; this table
 * only has to keep them distinguishable for the user.
 */
import type * as english from '../en/chat';
import type { TextsOf } from '../languages';

/**
 * The two failed sends call for different actions: `chat.not-sent` tells the user to check the
 * connection and send again, while `chat.refused` asks for a shorter message or a new chat.
 * Likewise `broken` promises that the chat can go on where it stopped, but `ended` is final, so
 * they must not be swapped.
 */
export const chat: TextsOf<'it', typeof english.chat> = {
  'chat.support': 'Assistenza',
  'chat.tavlo-support': 'Assistenza Tavlo',
  'chat.chat-now': 'Apri la chat',
  'chat.starting-chat': 'Un momento, cerchiamo qualcuno…',
  'chat.error-starting.error-connecting': 'Non riusciamo a raggiungere l’assistenza',
  'chat.error-starting.instruct-connect-phone-to-internet':
    'Controlla la connessione a internet del telefono.',
  'chat.read': 'Letto',
  'chat.sending': 'Invio…',
  'chat.not-sent': 'Non inviato. Controlla la connessione a internet, poi invialo di nuovo.',
  'chat.refused': 'Non inviato. Accorcialo, oppure chiudi questa chat e iniziane una nuova.',
  'chat.participant-joined': '%1$s è in chat',
  'chat.participant-left': '%1$s ha lasciato la chat',
  'chat.is-typing': 'L’assistenza sta scrivendo',
  'chat.message': 'Messaggio',
  'chat.send': 'Invia',
  'chat.leave-chat': 'Termina la chat',
  'chat.unread': 'Chat con l’assistenza, nuovi messaggi',
  'chat.connection-state.broken': 'La connessione si è interrotta. Puoi continuare da dove eri.',
  'chat.connection-state.disconnecting': 'Chiusura della chat…',
  'chat.connection-state.ended': 'Questa chat è terminata.',
  'chat.disconnect-modal.end-chat': 'Termina la chat',
  'chat.disconnect-modal.are-you-sure?':
    'Hai avuto tutte le risposte? Puoi chiedere di nuovo in qualsiasi momento.',
  'chat-drawer.need-help?': 'Ti serve aiuto?',
  'chat-drawer.you-can-chat-in-app': 'Chiedi a noi qui. Intanto puoi continuare a usare l’app.',
};
