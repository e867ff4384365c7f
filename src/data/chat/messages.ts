import type { ChatKind, ChatMessage } from '@/schema/chat';
import { list, readFrom, record, text } from '@/db/reader';

/** An item of a chat as the service sends it. */
export interface ChatItem {
  readonly Id?: string;
  readonly AbsoluteTime?: string;
  readonly Content?: string;
  readonly ContentType?: string;
  readonly ParticipantRole?: string;
  /** Of a receipt: which message it is about. */
  readonly MessageMetadata?: { readonly MessageId?: string };
}

const chatItem = record<ChatItem>({
  Id: text,
  AbsoluteTime: text,
  Content: text,
  ContentType: text,
  ParticipantRole: text,
  MessageMetadata: record({ MessageId: text }),
});

const event = (name: string) => `application/vnd.amazonaws.connect.event.${name}`;

const kinds: Readonly<Record<string, ChatKind>> = {
  'text/plain': 'chat-message/text-plain',
  [event('typing')]: 'typing',
  [event('message.read')]: 'read-receipt',
  [event('message.delivered')]: 'delivered-receipt',
  [event('participant.joined')]: 'participant-joined',
  [event('participant.left')]: 'participant-left',
  [event('chat.ended')]: 'chat-ended',
  [event('transfer.succeed')]: 'transfer-succeeded',
  [event('transfer.failed')]: 'transfer-failed',
  [event('connection.acknowledged')]: 'connection-acknowledged',
};

/** Whoever else speaks, such as a supervisor, does so for the support. */
const roles: Readonly<Record<string, ChatMessage['participant-role']>> = {
  CUSTOMER: 'customer',
  SYSTEM: 'system',
};

export const formatReceivedMessage = (item: ChatItem): ChatMessage => ({
  id: item.Id ?? '',
  'absolute-time': item.AbsoluteTime ?? '',
  message: item.Content,
  'content-type': kinds[item.ContentType ?? ''] ?? item.ContentType ?? '',
  'participant-role': roles[item.ParticipantRole ?? ''] ?? 'agent',
});

/** Whether somebody said it; all else are events. */
export const isChatMessage = ({ 'content-type': kind }: ChatMessage): boolean =>
  kind.startsWith('chat-message/');

export const isOwn = (message: ChatMessage): boolean =>
  isChatMessage(message) && message['participant-role'] === 'customer';

/** Somebody else has said something, has come or has gone. */
export const isNews = (message: ChatMessage): boolean =>
  message['participant-role'] !== 'customer' &&
  (isChatMessage(message) || ['participant-joined', 'participant-left'].includes(message['content-type']));

/** The list with the message at its place in time. One that comes twice stands there once. */
export function withMessage(known: readonly ChatMessage[], message: ChatMessage): readonly ChatMessage[] {
  const others = message.id === '' ? known : known.filter(({ id }) => id !== message.id);
  const isLater = (one: ChatMessage) => one['absolute-time'] > message['absolute-time'];
  const next = others.findIndex(isLater);
  return next === -1 ? [...others, message] : [...others.slice(0, next), message, ...others.slice(next)];
}

/** The list with all that was said according to the service. */
export const withTranscript = (known: readonly ChatMessage[], items: unknown) =>
  (readFrom('a transcript', list(chatItem), items) ?? [])
    .map(formatReceivedMessage)
    .filter(isChatMessage)
    .reduce(withMessage, known);
