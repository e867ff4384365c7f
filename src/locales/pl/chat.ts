/*
 * Provides the Polish texts for a support chat, from starting it through sending messages to a
 * broken or ended connection. The strings are looked up by key, and only the joined and left
 * notices take a value.
 */
import type * as english from '../en/chat';
import type { TextsOf } from '../languages';

/**
 * Joining and leaving are worded as nouns after the name, because a Polish past-tense verb would
 * have to show the person's gender. Keep not-sent and refused apart: the first can be sent again
 * as it is, the second needs a shorter text or a new chat.
 */
export const chat: TextsOf<'pl', typeof english.chat> = {
  'chat.support': 'Pomoc',
  'chat.tavlo-support': 'Pomoc Tavlo',
  'chat.chat-now': 'Rozpocznij czat',
  'chat.starting-chat': 'Chwileczkę, szukamy kogoś dla ciebie…',
  'chat.error-starting.error-connecting': 'Nie możemy połączyć się z pomocą',
  'chat.error-starting.instruct-connect-phone-to-internet': 'Sprawdź połączenie telefonu z internetem.',
  'chat.read': 'Przeczytano',
  'chat.sending': 'Wysyłanie…',
  'chat.not-sent': 'Nie wysłano. Sprawdź połączenie z internetem i wyślij jeszcze raz.',
  'chat.refused': 'Nie wysłano. Skróć tekst albo zakończ ten czat i zacznij nowy.',
  'chat.participant-joined': '%1$s: dołączenie do czatu',
  'chat.participant-left': '%1$s: wyjście z czatu',
  'chat.is-typing': 'Pomoc pisze odpowiedź',
  'chat.message': 'Wiadomość',
  'chat.send': 'Wyślij',
  'chat.leave-chat': 'Zakończ czat',
  'chat.unread': 'Czat z pomocą, nowe wiadomości',
  'chat.connection-state.broken': 'Połączenie zostało zerwane. Możesz wrócić do rozmowy.',
  'chat.connection-state.disconnecting': 'Kończenie czatu…',
  'chat.connection-state.ended': 'Ten czat się zakończył.',
  'chat.disconnect-modal.end-chat': 'Zakończ czat',
  'chat.disconnect-modal.are-you-sure?': 'Wszystko jasne? Zawsze możesz zapytać ponownie.',
  'chat-drawer.need-help?': 'Potrzebujesz pomocy?',
  'chat-drawer.you-can-chat-in-app': 'Napisz do nas tutaj. W tym czasie możesz dalej używać aplikacji.',
};
