/*
 * Draws the chat drawer: a header with a close button above a body that follows the chat state in
 * the store. Content reads `forms.chat.ui-state` and picks one of four views from it. A press in
 * either invitation calls startChat and changes no state in this module, so the view moves on when
 * the stored state does. The first invitation and the failure view share one layout and one
 * handler, which makes trying again the same call as starting.
 */
import { ActivityIndicator, Button, Header, Icon, Pressable, Text, View } from '@/components/core';
import { Conversation } from './conversation';
import { Picture } from '@/components/art/picture';
import type { ReactNode } from 'react';
import { startChat } from '@/data/chat';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/**
 * The promise is dropped, so the views learn nothing from the call itself and go by the state that
 * Content reads.
 */
const start = () => void startChat();

interface CardProps {
  /**
   * A whole node and not an icon name, because one caller hands in an icon on a round ground and
   * the other a picture.
   */
  readonly sign: ReactNode;
  readonly title: string;
  readonly text: string;
  readonly action: string;
}

/** What there is to say while no chat goes on, and the way to one. */
const Invitation = ({ sign, title, text, action }: CardProps) => (
  <View style={['flex-1', 'center-center', 'p-20', { gap: 24 }]}>
    {sign}
    <View style={['align-center', { gap: 4 }]}>
      <Text accessibilityRole="header" style={['h2', 'text-center']}>
        {title}
      </Text>
      <Text style={['text-muted', 'text-center', { maxWidth: 320 }]}>{text}</Text>
    </View>
    <Button onPress={start} style={{ minWidth: 200 }}>
      {action}
    </Button>
  </View>
);

function Description() {
  const t = useT();
  return (
    <Invitation
      sign={
        <View style={['center-center', 'bg-leaf-ground', { width: 96, height: 96, borderRadius: 48 }]}>
          <Icon name="chat" style={['color-leaf', { fontSize: 48 }]} accessibilityLabel="" />
        </View>
      }
      title={t('chat-drawer.need-help?')}
      text={t('chat-drawer.you-can-chat-in-app')}
      action={t('chat.chat-now')}
    />
  );
}

function Starting() {
  const t = useT();
  return (
    <View style={['flex-1', 'center-center', 'p-20', { gap: 16 }]}>
      <ActivityIndicator accessibilityLabel="" />
      <Text style={['text-muted', 'text-center']}>{t('chat.starting-chat')}</Text>
    </View>
  );
}

function NotStarted() {
  const t = useT();
  return (
    <Invitation
      sign={<Picture name="yellow-warning" size={72} />}
      title={t('chat.error-starting.error-connecting')}
      text={t('chat.error-starting.instruct-connect-phone-to-internet')}
      action={t('try-again')}
    />
  );
}

/**
 * Undefined means that no state has been set and leads to the first invitation. The default takes
 * each value not named above it, so a new state shows the conversation until it gets a case of its
 * own.
 */
function Content() {
  switch (useRead('forms.chat.ui-state')) {
    case undefined:
      return <Description />;
    case 'starting':
      return <Starting />;
    case 'error-starting':
      return <NotStarted />;
    default:
      return <Conversation />;
  }
}

/** What lies in the drawer. */
export function ChatPanel({ onClose }: { readonly onClose: () => void }) {
  // Closing is left to the owner through `onClose`. Nothing here ends the chat or resets its
  // state, so a drawer opened again shows whatever the state says by then.
  const t = useT();
  return (
    <View style="flex-1">
      <View role="banner">
        <Header
          title={t('chat.support')}
          hasChat={false}
          right={
            <Pressable fades logId="close-chat" onPress={onClose} style="center-center">
              <Icon name="close" style="color-white" />
            </Pressable>
          }
        />
      </View>
      <View role="main" style="flex-1">
        <Content />
      </View>
    </View>
  );
}
