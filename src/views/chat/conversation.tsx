import { ChatFooter, isFooterInList } from './footer';
import { FlatList, View } from '@/components/core';
import { Message, OwnMessage, TypingMessage } from './message';
import { useEffect, useRef } from 'react';
import { AboveKeyboard } from '@/components/above-keyboard';
import { AboveLowerEdge } from '@/components/page/lower-edge';
import type { ChatMessage } from '@/schema/chat';
import { DisconnectModal } from './disconnect-modal';
import type { FlatList as NativeFlatList } from 'react-native';
import { columnStyle } from '@/components/page/column';
import { isOwn } from '@/data/chat/messages';
import { useRead } from '@/db/core';
import { useSpoken } from '@/components/core';
import { useT } from '@/locales/core';

const none: readonly ChatMessage[] = [];

/** What is about to be a message: one's own on their way, and what the agent types. */
function Coming() {
  const t = useT();
  const sending = useRead('forms.chat.sending') ?? {};
  const isTyping = useRead('forms.chat.chat-session.state.agent-is-typing') === true;
  return (
    <View style={{ gap: 8, paddingBottom: 8 }}>
      {Object.entries(sending).map(([name, text]) => (
        <OwnMessage key={name} text={text} mark={t('chat.sending')} />
      ))}
      {isTyping && <TypingMessage />}
    </View>
  );
}

/** What was said, the latest in sight, and the place for the next words. */
export function Conversation() {
  const messages = useRead('forms.chat.chat-session.messages') ?? none;
  const list = useRef<NativeFlatList<ChatMessage>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const showLatest = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => list.current?.scrollToEnd(), 50);
  };
  const last = messages.at(-1);
  useSpoken(last !== undefined && !isOwn(last) ? last.message : undefined);

  const content = (
    <FlatList
      ref={list}
      data={messages}
      renderItem={({ item }) => <Message message={item} />}
      ListFooterComponent={
        <>
          <Coming />
          {isFooterInList && <ChatFooter />}
        </>
      }
      ListFooterComponentStyle={['flex-grow-1', 'justify-between']}
      onContentSizeChange={showLatest}
      onLayout={showLatest}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={isFooterInList ? 'interactive' : 'none'}
      style="flex-1"
      contentContainerStyle={[columnStyle, 'flex-grow-1', 'ph-16', 'pt-16']}
    />
  );
  return (
    <AboveKeyboard>
      {isFooterInList ? content : <AboveLowerEdge>{content}</AboveLowerEdge>}
      {!isFooterInList && <ChatFooter />}
      <DisconnectModal />
    </AboveKeyboard>
  );
}
