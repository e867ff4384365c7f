type Listen = (hear: (event: { readonly data?: unknown }) => void) => void;
type Answer<Data> = Promise<{ readonly data: Data }>;

/** One chat, as far as the app has a use for it. */
interface LibraryChat<Item> {
  connect(): Promise<unknown>;
  sendMessage(message: { contentType: 'text/plain'; message: string; clientToken: string }): Answer<Item>;
  getTranscript(part: {
    maxResults: number;
    scanDirection: 'BACKWARD';
    sortOrder: 'ASCENDING';
  }): Answer<{ readonly Transcript: readonly Item[] }>;
  disconnectParticipant(): Promise<unknown>;
  readonly controller: { breakConnection(): unknown };
  readonly onConnectionEstablished: Listen;
  readonly onConnectionBroken: Listen;
  readonly onEnded: Listen;
  readonly onTyping: Listen;
  readonly onMessage: Listen;
  readonly onDeliveredReceipt: Listen;
  readonly onReadReceipt: Listen;
}

export interface ChatLibrary {
  readonly LogLevel: { readonly INFO: number };
  setGlobalConfig(settings: object): void;
  /** Nothing, when it doesn't like what it gets. */
  create<Item>(chat: object): LibraryChat<Item> | undefined;
}

/** Where the library leaves what it has: it is a plain script. */
const left = globalThis as unknown as { readonly connect: { readonly ChatSession: ChatLibrary } };

/** The library that speaks with the chat service. It runs when somebody first asks for the support. */
export function loadChatLibrary(): ChatLibrary {
  require('amazon-connect-chatjs');
  return left.connect.ChatSession;
}
