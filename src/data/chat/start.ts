import type { ChatConfig, ChatDetails, ChatUser, SupportChat } from '@/schema/chat';
import { createClient, isRefusal } from './client';
import { ChatSession } from './session';
import { fetch } from '@/lib/http';
import { isPlainObject } from '@/util/equal';
import { print } from '@/util/log';
import { within } from '@/util/waiting';

interface ChatOptions {
  readonly user: ChatUser;
  readonly config: ChatConfig;
  /** Gets the chat before anything happens in it. */
  readonly prepare: (chat: ChatSession) => void;
  readonly changed: (chat: SupportChat) => void;
  readonly signal: AbortSignal;
}

const isChatDetails = (value: unknown): value is ChatDetails =>
  isPlainObject(value) &&
  ['contact_id', 'participant_id', 'participant_token'].every(key => typeof value[key] === 'string');

type Opened = Promise<Error | { readonly details: unknown } | undefined>;

/** Leaves a chat that was opened too late: an agent would wait in it for nobody. */
async function decline(asked: Opened, config: ChatConfig): Promise<void> {
  const answer = await asked;
  if (answer === undefined || answer instanceof Error || !isChatDetails(answer.details)) return;
  const client = createClient(answer.details, config);
  await client.connect();
  await client.disconnectParticipant();
  client.close();
}

/** Asks the chat API for a chat. It gets no key of the session, only who asks. */
async function initiateChat({ user, config, signal }: ChatOptions): Promise<ChatDetails> {
  const { id, email, first_name = '', last_name = '' } = user;
  const asked = fetch(`${config['api-gateway-endpoint']}/customer_chat`, {
    method: 'POST',
    logTag: 'customer_chat',
    headers: { 'content-type': 'application/json' },
    body: { user: { id, email, display_name: `${first_name} ${last_name}`.trim() } },
    success: answer => ({ details: isPlainObject(answer) ? answer.chat_details : undefined }),
    outlivesSession: true,
  });
  const answer = await within(asked, { signal }).catch((failure: unknown) => {
    decline(asked, config).catch(print);
    throw failure;
  });
  if (answer instanceof Error) throw answer;
  if (!isChatDetails(answer?.details)) throw new Error('The chat API opened no chat');
  return answer.details;
}

async function takePart(details: ChatDetails, options: ChatOptions): Promise<void> {
  const { user, config, prepare, changed, signal } = options;
  const client = createClient(details, config);
  const chat = new ChatSession({ user, config, 'chat-details': details }, client, changed);
  prepare(chat);
  await chat.connect({ signal });
  await chat.getTranscript();
}

/** Begins a chat with the support, or goes on with one that broke. */
export async function beginChat(options: ChatOptions, broken?: ChatDetails): Promise<void> {
  if (broken !== undefined) {
    try {
      return await takePart(broken, options);
    } catch (failure) {
      // The support has closed it meanwhile.
      if (!isRefusal(failure)) throw failure;
    }
  }
  return takePart(await initiateChat(options), options);
}
