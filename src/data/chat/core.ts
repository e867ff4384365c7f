import type { ChatConfig, ChatDetails, ChatUser, SupportChat } from '@/schema/chat';
import { clear, read, write, writeChatToDbAndMmkv, writeEntries } from '@/db/core';
import { formatReceivedMessage, isNews } from './messages';
import type { ChatItem } from './messages';
import type { ChatSession } from './session';
import { Newest } from '@/util/newest';
import { beginChat } from './start';
import { chatCutShort } from './kept';
import { error } from '@/util/log';
import { isDisconnected } from './talk';
import { retry } from '@/util/retry';

/** A chat that doesn't stand by then never will. */
const startMs = 30_000;

/** The one chat there is. */
let chat: ChatSession | undefined;
/** A chat that broke goes on where it was, with the same agent. */
let broken: ChatDetails | undefined;
/** The one that people have ended themselves: its end is no news. */
let left: ChatSession | undefined;
const starts = new Newest();

export const currentChat = (): ChatSession | undefined => chat;

const show = (state: 'connected' | 'ended' | 'error-starting') => write('forms.chat.ui-state', state);

const readConfig = (): ChatConfig => ({
  'api-gateway-endpoint': read('config.chat-api-url', ''),
  region: read('config.chat-region', ''),
  app: read('config.chat-app', ''),
});

function readUser(): ChatUser {
  const { id, email, first_name, last_name } = read('records.user', {
    id: read('common.session.user_id', ''),
  });
  return { id, email, first_name, last_name };
}

function saveChat(): void {
  if (chat !== undefined) writeChatToDbAndMmkv(chat.current);
}

/** Something in the chat wants to be seen. */
function noteNews(): void {
  if (read('forms.chat.reading-messages?') !== true) write('forms.chat.has-unread-messages', true);
}

function noteMessage(item: ChatItem): void {
  saveChat();
  if (isNews(formatReceivedMessage(item))) noteNews();
}

/** From now on this is the chat; what an earlier one still says concerns nobody. */
function follow(next: ChatSession): void {
  chat?.abandon();
  chat = next;
  next.subscribe('on-message', noteMessage);
  next.subscribe('on-connection-established', () => {
    broken = undefined;
    show('connected');
  });
  next.subscribe('on-connection-broken', () => {
    broken = next.current['chat-details'];
    // Answers don't get through until people go on.
    noteNews();
  });
  next.subscribe('on-ended', () => {
    // The service says nothing: whatever it still sends belongs to a chat that people have left.
    if (next.current.state['connection-state'] !== 'ended') next.abandon();
    if (next !== left) noteNews();
    saveChat();
    if (read('forms.chat.ui-state') === 'connected') show('ended');
  });
}

/** Begins a chat with the support, unless one is going on. */
export async function startChat(): Promise<void> {
  if (starts.isRunning) return;
  if (!isDisconnected(chat?.current)) return show('connected');
  write('forms.chat.ui-state', 'starting');
  await starts.run(async signal => {
    const options = {
      user: readUser(),
      config: readConfig(),
      prepare: follow,
      changed: (now: SupportChat) => write('forms.chat.chat-session', now),
    };
    const begin = (attempt: { readonly signal: AbortSignal }) =>
      beginChat({ ...options, signal: attempt.signal }, broken ?? chatCutShort());
    try {
      await retry(begin, { perRetryTimeoutMs: startMs, signal, logId: 'chat' });
    } catch (failure) {
      // One that stands needs no more to go on.
      if (signal.aborted || chat?.current.state['connection-state'] === 'connected') return;
      error('Could not start chat!', failure);
      chat?.abandon();
      chat = undefined;
      show('error-starting');
    }
  });
}

/** People have asked all that they wanted to. */
export function leaveChat(): void {
  left = chat;
  chat?.disconnect();
}

/** The person signs out: the agent hears it, and the next person finds nothing. */
export function endChat(): void {
  starts.end();
  chat?.abandon();
  chat = undefined;
  broken = undefined;
}

/** People look at the chat. */
export const onFocus = (): void =>
  writeEntries([
    { path: 'forms.chat.reading-messages?', value: true },
    { path: 'forms.chat.has-unread-messages', value: false },
  ]);

/** People look at something else. A chat that is over has been seen. */
export function onBlur(): void {
  write('forms.chat.reading-messages?', false);
  saveChat();
  const state = read('forms.chat.ui-state');
  if (state !== 'starting' && isDisconnected(chat?.current)) clear('forms.chat.ui-state');
}
