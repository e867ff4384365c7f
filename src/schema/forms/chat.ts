import type { SupportChat } from '../chat';

/** The chat with the support. */
export interface ChatForm {
  /** Nothing while there is no chat to be seen. */
  readonly 'ui-state'?: 'starting' | 'connected' | 'ended' | 'error-starting';
  /** The latest chat, as it is at this moment. */
  readonly 'chat-session'?: SupportChat;
  /** The drawer is open. */
  readonly 'reading-messages?'?: boolean;
  readonly 'has-unread-messages'?: boolean;
  /** What people are typing. */
  readonly message?: string;
  /** What is on its way to the service, by the name that it gets there. */
  readonly sending?: Readonly<Record<string, string>>;
  /** Why the last message is back where it was typed: the service doesn't take it, or it didn't get there. */
  readonly 'send-failure'?: 'refused' | 'not-sent';
}
