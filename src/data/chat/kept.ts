/*
 * Picks the kept chat with the latest message and gives its details to resume, unless it was
 * ending or over.
 */
import type { ChatDetails, SupportChat } from '@/schema/chat';
import { list, needed, readFrom, record, text, word } from '@/db/reader';
import { readKeptChats } from '@/db/core';

interface KeptChat extends Pick<SupportChat, 'chat-details'> {
  readonly state: Pick<SupportChat['state'], 'connection-state'>;
  readonly messages: readonly Pick<SupportChat['messages'][number], 'absolute-time'>[];
}

const keptChat = record<KeptChat>({
  'chat-details': needed(
    record<ChatDetails>({
      contact_id: needed(text),
      participant_id: needed(text),
      participant_token: needed(text),
    }),
  ),
  state: needed(record<KeptChat['state']>({ 'connection-state': needed(word) })),
  messages: needed(list(record<KeptChat['messages'][number]>({ 'absolute-time': needed(text) }))),
});

/**
 * Messages are kept in order of time, so the last one dates the chat; without messages it gets ''
 * and sorts behind dated chats.
 */
const lastWordIn = ({ messages }: KeptChat) => messages.at(-1)?.['absolute-time'] ?? '';

/** The chat that people were in when the phone ended the app: its agent may still wait for them. */
export function chatCutShort(): ChatDetails | undefined {
  const [last] = readKeptChats()
    .flatMap(chat => readFrom('a kept chat', keptChat, chat) ?? [])
    .toSorted((one, other) => lastWordIn(other).localeCompare(lastWordIn(one)));
  // No kept chat counts as 'ended'. A newest chat left at 'connected' or 'broken' is resumed; if
  // it is over, older ones aren't tried.
  const isOver = ['disconnecting', 'ended'].includes(last?.state['connection-state'] ?? 'ended');
  return isOver ? undefined : last?.['chat-details'];
}
