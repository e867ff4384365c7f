/*
 * Holds the Hebrew texts for the support chat, from finding someone to answer, through message
 * status, to ending the conversation.
 */
import type * as english from '../en/chat';
import type { TextsOf } from '../languages';

/**
 * 'not-sent' advises sending again, while 'refused' asks for a shorter message or a new chat. The
 * join and leave texts open with a right-to-left mark so that a Latin name does not set the line's
 * direction. Question marks in some keys belong to the key.
 */
export const chat: TextsOf<'iw', typeof english.chat> = {
  'chat.support': 'תמיכה',
  'chat.tavlo-support': 'התמיכה של Tavlo',
  'chat.chat-now': 'לצ׳אט',
  'chat.starting-chat': 'רק רגע, מחפשים מישהו שיענה…',
  'chat.error-starting.error-connecting': 'לא הצלחנו להגיע לתמיכה',
  'chat.error-starting.instruct-connect-phone-to-internet': 'כדאי לבדוק את חיבור האינטרנט של הטלפון.',
  'chat.read': 'נקרא',
  'chat.sending': 'שולחים…',
  'chat.not-sent': 'לא נשלח. כדאי לבדוק את החיבור לאינטרנט ולשלוח שוב.',
  'chat.refused': 'לא נשלח. כדאי לקצר, או לסיים את הצ׳אט ולהתחיל חדש.',
  'chat.participant-joined': '\u200F%1$s בצ׳אט',
  'chat.participant-left': '\u200F%1$s כבר לא בצ׳אט',
  'chat.is-typing': 'התמיכה מקלידה',
  'chat.message': 'הודעה',
  'chat.send': 'שליחה',
  'chat.leave-chat': 'סיום הצ׳אט',
  'chat.unread': 'צ׳אט עם התמיכה, הודעות חדשות',
  'chat.connection-state.broken': 'החיבור נותק. אפשר להמשיך מאותה נקודה.',
  'chat.connection-state.disconnecting': 'מסיימים את הצ׳אט…',
  'chat.connection-state.ended': 'הצ׳אט הזה הסתיים.',
  'chat.disconnect-modal.end-chat': 'סיום הצ׳אט',
  'chat.disconnect-modal.are-you-sure?': 'קיבלת תשובה על הכול? תמיד אפשר לשאול שוב.',
  'chat-drawer.need-help?': 'דרושה עזרה?',
  'chat-drawer.you-can-chat-in-app': 'אפשר לשאול אותנו כאן. בינתיים אפשר להמשיך להשתמש באפליקציה.',
};
