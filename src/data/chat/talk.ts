import { type ChatItem, formatReceivedMessage, isOwn, withMessage } from './messages';
import type { ChatEvent } from './client';
import type { SupportChat } from '@/schema/chat';

/** What changes while a chat goes on. */
export type Talk = Pick<SupportChat, 'state' | 'messages'>;

export const silence: Talk = {
  state: { 'connection-state': 'never-connected', 'agent-is-typing': false },
  messages: [],
};

export const withState = ({ state, messages }: Talk, change: Partial<Talk['state']>): Talk => ({
  state: { ...state, ...change },
  messages,
});

/** An answer ends the typing, and is a better sign than "read". One's own words are there since they were sent. */
function withItem(talk: Talk, item: ChatItem): Talk {
  const message = formatReceivedMessage(item);
  if (isOwn(message)) return talk;
  const answered = withState(talk, { 'agent-is-typing': false, 'last-read-customer-message-id': undefined });
  return { ...answered, messages: withMessage(talk.messages, message) };
}

const next: Readonly<Record<ChatEvent, (talk: Talk, item: ChatItem) => Talk>> = {
  'on-connection-established': talk => withState(talk, { 'connection-state': 'connected' }),
  'on-connection-broken': talk => withState(talk, { 'connection-state': 'broken' }),
  'on-ended': talk => withState(talk, { 'connection-state': 'ended' }),
  'on-typing': talk => withState(talk, { 'agent-is-typing': true }),
  'on-message': withItem,
  'on-delivered-receipt': talk => talk,
  'on-read-receipt': (talk, { MessageMetadata }) =>
    withState(talk, { 'last-read-customer-message-id': MessageMetadata?.MessageId }),
};

/** The chat after something has happened in it. */
export const afterEvent = (talk: Talk, event: ChatEvent, item: ChatItem): Talk => next[event](talk, item);

/** Whether nothing can be said in the chat, and another one may begin. */
export const isDisconnected = (chat: Pick<SupportChat, 'state'> | undefined): boolean =>
  chat === undefined || !['connecting', 'connected'].includes(chat.state['connection-state']);
