import { Button, Icon, Pressable, SpokenText, TextButton, TextInput, View } from '@/components/core';
import { sendMessage, startChat } from '@/data/chat';
import { showModal, useCursor, useRead } from '@/db/core';
import { Platform } from 'react-native';
import { columnStyle } from '@/components/page/column';
import { disconnectModal } from './disconnect-modal';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/locales/core';

/** iPhones move a list above the keyboard with all that lies in it. */
export const isFooterInList = Platform.OS === 'ios';

/** Phones do this by themselves. */
const growsWithText: object = { fieldSizing: 'content' };

/** Where people write. A field of several lines grows with its text, up to a point. */
function MessageInput() {
  const t = useT();
  const [text = '', setText] = useCursor('forms.chat.message');
  return (
    <View style={['row', { alignItems: 'flex-end', gap: 10 }]}>
      <View style={['field.box', 'flex-1']}>
        <TextInput
          multiline
          logId="chat-message"
          accessibilityLabel={t('chat.message')}
          placeholder={t('chat.message')}
          value={text}
          onChangeText={setText}
          style={[
            'chat.message-input.text',
            { maxHeight: 80, outlineStyle: 'solid', outlineWidth: 0 },
            growsWithText,
          ]}
        />
      </View>
      <Pressable
        keepKeyboard
        pressedColor="sun-pressed"
        accessibilityLabel={t('chat.send')}
        onPress={() => void sendMessage()}
        style={[
          'center-center',
          'bg-chat.send-message-button.bg',
          'overflow-hidden',
          { width: 50, height: 50, borderRadius: 25 },
        ]}
      >
        <Icon name="send" style="color-ink" accessibilityLabel="" />
      </Pressable>
    </View>
  );
}

function Writing() {
  const t = useT();
  const failure = useRead('forms.chat.send-failure');
  return (
    <>
      <View style="align-center">
        <TextButton onPress={() => showModal(disconnectModal)}>{t('chat.leave-chat')}</TextButton>
      </View>
      {failure !== undefined && <SpokenText style="text-alarm">{t(`chat.${failure}`)}</SpokenText>}
      <MessageInput />
    </>
  );
}

/** A chat that the service calls over is so, also when it never said how. */
function useConnection() {
  const state = useRead('forms.chat.chat-session.state.connection-state');
  const isOver = useRead('forms.chat.ui-state') === 'ended';
  return isOver && state === 'disconnecting' ? 'ended' : state;
}

/** Below the conversation: what people can do, or why they can't say anything any more. */
export function ChatFooter() {
  const t = useT();
  const { bottom } = useSafeAreaInsets();
  const connection = useConnection();
  if (connection === undefined || connection === 'never-connected' || connection === 'connecting')
    return null;
  return (
    <View style={['border-top-1', 'border-top-line']}>
      <View
        style={[
          'pt-10',
          { gap: 10, paddingBottom: 16 },
          // In the list it has the list's own edges.
          !isFooterInList && [columnStyle, 'ph-16', { paddingBottom: 16 + bottom }],
        ]}
      >
        {connection === 'connected' ? (
          <Writing />
        ) : (
          <SpokenText style="chat.chat-connection-state">
            {t(`chat.connection-state.${connection}`)}
          </SpokenText>
        )}
        {(connection === 'broken' || connection === 'ended') && (
          <Button onPress={() => void startChat()}>{t('chat.chat-now')}</Button>
        )}
      </View>
    </View>
  );
}
