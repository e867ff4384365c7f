import type { ChatConfig, ChatDetails } from '@/schema/chat';
import type { ChatItem } from './messages';
import { loadChatLibrary } from '@/platform/chat-library';
import { pascalCase } from '@/util/strings';
import { renameKeys } from '@/util/collection';

/** What a chat tells, and how the library calls it. */
const events = {
  'on-connection-established': 'onConnectionEstablished',
  'on-connection-broken': 'onConnectionBroken',
  'on-ended': 'onEnded',
  'on-typing': 'onTyping',
  'on-message': 'onMessage',
  'on-delivered-receipt': 'onDeliveredReceipt',
  'on-read-receipt': 'onReadReceipt',
} as const;

export type ChatEvent = keyof typeof events;

/** Somebody's end of one chat: all that the app needs of the library. */
export interface ChatClient {
  readonly listen: (hear: (event: ChatEvent, item: ChatItem) => void) => void;
  readonly connect: () => Promise<unknown>;
  /** The same name again means the same message: the service takes it once. */
  readonly sendMessage: (text: string, name: string) => Promise<ChatItem>;
  readonly getTranscript: () => Promise<readonly ChatItem[]>;
  /** Leaves the chat. */
  readonly disconnectParticipant: () => Promise<unknown>;
  /** Ends the connection, whatever the service says or doesn't say. */
  readonly close: () => void;
}

const quiet = () => {};

/** The library would show its own log around ours, with the keys of the chat in it. */
const loggerConfig = {
  useDefaultLogger: false,
  advancedLogWriter: 'info',
  customizedLogger: { debug: quiet, info: quiet, warn: quiet, error: quiet, advanced: quiet },
};

/** How the library tells of a failure: what the service has answered may lie deep within. */
interface Failure {
  readonly statusCode?: number;
  readonly _debug?: Failure;
}

const statusOf = ({ statusCode, _debug: reason }: Failure): number =>
  statusCode ?? (reason === undefined ? 0 : statusOf(reason));

/** Whether the service itself has answered, and takes neither this person nor what they say. */
export function isRefusal(failure: unknown): boolean {
  const status = statusOf(Object(failure) as Failure);
  return status >= 400 && status < 500;
}

export function createClient(
  details: ChatDetails,
  { region, 'api-gateway-endpoint': endpoint }: ChatConfig,
): ChatClient {
  const library = loadChatLibrary();
  library.setGlobalConfig({
    loggerConfig: { ...loggerConfig, level: library.LogLevel.INFO },
    features: { messageReceipts: { shouldSendMessageReceipts: true, throttleTime: 2_000 } },
    region,
    // Without a region the chat API stands in for the service, too.
    ...(region === '' && { endpoint }),
    webSocketManagerConfig: { isNetworkOnline: () => true },
  });
  const chat = library.create<ChatItem>({
    chatDetails: renameKeys(details, pascalCase),
    disableCSM: true,
    type: 'CUSTOMER',
    options: { region },
  });
  if (chat === undefined) throw new Error('The chat library takes no part in this chat');
  return {
    listen: hear => {
      for (const [event, listen] of Object.entries(events)) {
        chat[listen](({ data }) => hear(event as ChatEvent, Object(data) as ChatItem));
      }
    },
    connect: () => chat.connect(),
    sendMessage: async (message, clientToken) =>
      (await chat.sendMessage({ contentType: 'text/plain', message, clientToken })).data,
    getTranscript: async () => {
      const part = { maxResults: 100, scanDirection: 'BACKWARD', sortOrder: 'ASCENDING' } as const;
      return (await chat.getTranscript(part)).data.Transcript;
    },
    disconnectParticipant: () => chat.disconnectParticipant(),
    close: () => void chat.controller.breakConnection(),
  };
}
