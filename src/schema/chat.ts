import type { User } from './records';

/** What an item of a chat is. What the service may send besides keeps the service's own name. */
export type ChatKind =
  | 'chat-message/text-plain'
  | 'typing'
  | 'read-receipt'
  | 'delivered-receipt'
  | 'participant-joined'
  | 'participant-left'
  | 'chat-ended'
  | 'transfer-succeeded'
  | 'transfer-failed'
  | 'connection-acknowledged'
  | (string & {});

/** Something that was said in a chat, or that happened in it. */
export interface ChatMessage {
  readonly id: string;
  /** As the service wrote it: in UTC, and always equally long, so that texts can be compared. */
  readonly 'absolute-time': string;
  readonly message?: string | undefined;
  readonly 'content-type': ChatKind;
  readonly 'participant-role': 'agent' | 'customer' | 'system';
}

export interface ChatState {
  readonly 'connection-state':
    | 'never-connected'
    | 'connecting'
    | 'connected'
    | 'disconnecting'
    | 'broken'
    | 'ended';
  readonly 'agent-is-typing': boolean;
  readonly 'last-read-customer-message-id'?: string | undefined;
}

/** Where the chat's two services are. */
export interface ChatConfig {
  readonly 'api-gateway-endpoint': string;
  readonly region: string;
  readonly app: string;
}

/** With these somebody takes part in a chat. */
export interface ChatDetails {
  readonly contact_id: string;
  readonly participant_id: string;
  readonly participant_token: string;
}

export type ChatUser = Pick<User, 'id' | 'email' | 'first_name' | 'last_name'>;

/** A chat with the support, as the phone keeps it. */
export interface SupportChat {
  readonly user: ChatUser;
  readonly config: ChatConfig;
  readonly 'chat-details': ChatDetails;
  readonly state: ChatState;
  readonly messages: readonly ChatMessage[];
}
