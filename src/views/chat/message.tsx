/*
 * Draws the items of a chat. Message looks at the kind of content first: people who join or leave
 * become a centred line, plain text goes to the component for the speaker's role, and anything
 * else is logged and not drawn. Bubbles of the agent and of the customer share their measures and
 * differ in side and colours. OwnMessage takes bare text and a mark, so that it also serves words
 * that are still being sent and are no message yet.
 */
import { Text, View } from '@/components/core';
import type { ChatMessage } from '@/schema/chat';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { format } from '@/util/time';
import { info } from '@/util/log';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

interface MessageProps {
  readonly message: ChatMessage;
}

const timeOf = (message: ChatMessage) => format(message['absolute-time'], 't');

const bubble = { maxWidth: '78%', paddingHorizontal: 14, paddingVertical: 10 } as const;
/** Whoever speaks next needs some room. */
const spoken = { gap: 6, paddingBottom: 8 };

const theirs: StyleRef = ['r-16', 'align-self-start', 'bg-chat.agent-message.bg', bubble];
/**
 * The same shape as theirs, but set to the right edge.
 */
const own: StyleRef = ['r-16', 'bg-chat.customer-message.bg', bubble, { alignSelf: 'flex-end' }];

/** What is known of a message, below it. */
const Mark = ({ style, children }: { readonly style?: StyleRef; readonly children: ReactNode }) => (
  <Text style={['chat.message-time', 'ph-4', style]}>{children}</Text>
);

function AgentMessage({ message }: MessageProps) {
  const t = useT();
  return (
    <View style={spoken}>
      <Mark style="pt-7">{t('chat.tavlo-support')}</Mark>
      <View style={theirs}>
        <Text selectable style={['fs-17', 'text-chat.agent-message.text']}>
          {message.message}
        </Text>
      </View>
      <Mark>{timeOf(message)}</Mark>
    </View>
  );
}

/** The agent is writing. */
export function TypingMessage() {
  const t = useT();
  return (
    <View accessible accessibilityLabel={t('chat.is-typing')} style={theirs}>
      <Text style={['fs-17', 'bold', 'text-chat.agent-message.text', { letterSpacing: 2 }]}>•••</Text>
    </View>
  );
}

/**
 * Plain values instead of a ChatMessage, because the conversation also shows texts on their way,
 * whose mark says so in place of a time.
 */
interface OwnMessageProps {
  readonly text: string | undefined;
  /** What became of it. */
  readonly mark: string;
}

export const OwnMessage = ({ text, mark }: OwnMessageProps) => (
  <View style={spoken}>
    <View style={own}>
      <Text selectable style={['fs-17', 'text-chat.customer-message.text']}>
        {text}
      </Text>
    </View>
    <Mark style="text-right">{mark}</Mark>
  </View>
);

function CustomerMessage({ message }: MessageProps) {
  const t = useT();
  const readId = useRead('forms.chat.chat-session.state.last-read-customer-message-id');
  // The read mark stands at one message, the one whose id was read last; earlier ones show just
  // their time. With both parts it looks like "Read · 2:05 PM".
  const mark = [message.id === readId && t('chat.read'), timeOf(message)].filter(Boolean).join(' · ');
  return <OwnMessage text={message.message} mark={mark} />;
}

const SystemMessage = ({ message }: MessageProps) => (
  <Text style={['fs-13', 'text-center', 'text-chat.system-message']}>
    {[message.message, timeOf(message)].filter(Boolean).join(' · ')}
  </Text>
);

function Passage({ message }: MessageProps) {
  const t = useT();
  const name = useRead('forms.chat.chat-session.user.first_name') ?? '';
  // Any role but the agent's gets the customer's first name, or an empty one while that isn't
  // known.
  const who = message['participant-role'] === 'agent' ? t('chat.tavlo-support') : name;
  // Message passes on just these two kinds, so whatever isn't a leaving is a joining.
  const kind = message['content-type'] === 'participant-left' ? 'participant-left' : 'participant-joined';
  // A copy with the sentence as its text lets SystemMessage draw it with the original time, and
  // leaves the stored message unchanged.
  return <SystemMessage message={{ ...message, message: t(`chat.${kind}`, who) }} />;
}

/**
 * Looked up by the role of a text message: a new role needs an entry here, or there is no
 * component to draw.
 */
const speakers = { agent: AgentMessage, customer: CustomerMessage, system: SystemMessage } as const;

/** One item of a chat; many events are of no interest to people. */
export function Message({ message }: MessageProps) {
  const { 'content-type': kind, 'participant-role': role } = message;
  // Comes before the look at the role, since people who join or leave have a role too and would
  // else count as speakers.
  if (kind === 'participant-joined' || kind === 'participant-left') return <Passage message={message} />;
  if (kind === 'chat-message/text-plain') {
    const Speaker = speakers[role];
    return <Speaker message={message} />;
  }
  // Other kinds are expected and do no harm: they leave a line in the log and take no room in the
  // list.
  info("Couldn't figure out how to render message.", message);
  return null;
}
