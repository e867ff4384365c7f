import { ChatFooter, isFooterInList } from './footer';
import { FlatList, View } from '@/components/core';
import { Message, OwnMessage, TypingMessage } from './message';
import type { FlatList as NativeFlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { read, useRead, useTracked } from '@/db/core';
import { useEffect, useRef } from 'react';
import { AboveKeyboard } from '@/components/above-keyboard';
import { AboveLowerEdge } from '@/components/page/lower-edge';
import type { ChatMessage } from '@/schema/chat';
import { DisconnectModal } from './disconnect-modal';
import { columnStyle } from '@/components/page/column';
import { isOwn } from '@/data/chat/messages';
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

/** A list that is scrolled so close to its end counts as read to the end. */
const nearly = 40;

/** Keeps the latest in sight, but for who has scrolled back to read what was said before. */
function useLatest() {
  const list = useRef<NativeFlatList<ChatMessage>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrolled = useRef({ isBack: false, y: 0 });
  useEffect(() => () => clearTimeout(timer.current), []);
  const showLatest = () => {
    clearTimeout(timer.current);
    if (!scrolled.current.isBack) timer.current = setTimeout(() => list.current?.scrollToEnd(), 50);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y } = contentOffset;
    const isAtEnd = y + layoutMeasurement.height >= contentSize.height - nearly;
    scrolled.current = { isBack: !isAtEnd && (scrolled.current.isBack || y < scrolled.current.y), y };
  };
  // Whoever says something wants to see it.
  const isSending = useTracked(() => Object.keys(read('forms.chat.sending', {})).length > 0);
  useEffect(() => {
    if (!isSending) return;
    scrolled.current.isBack = false;
    showLatest();
  }, [isSending]);
  return { ref: list, onScroll, onContentSizeChange: showLatest, onLayout: showLatest };
}

/** What was said, the latest in sight, and the place for the next words. */
export function Conversation() {
  const messages = useRead('forms.chat.chat-session.messages') ?? none;
  const last = messages.at(-1);
  useSpoken(last !== undefined && !isOwn(last) ? last.message : undefined);

  const content = (
    <FlatList
      {...useLatest()}
      data={messages}
      renderItem={({ item }) => <Message message={item} />}
      ListFooterComponent={
        <>
          <Coming />
          {isFooterInList && <ChatFooter />}
        </>
      }
      ListFooterComponentStyle={['flex-grow-1', 'justify-between']}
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
