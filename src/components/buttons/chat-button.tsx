/*
 * Shows a chat icon while `canChat` holds and nothing otherwise. A press only writes the flag
 * `forms.drawer.open?`; whatever reads that flag does the opening.
 */
import { useRead, useTracked, write } from '@/db/core';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import { View } from '../view';
import { canChat } from '@/data/chat/can-chat';
import { useT } from '@/locales/core';

/** Opens the chat with the support, from every bar. A dot says that there are news. */
export function ChatButton() {
  const t = useT();
  // Only a stored `true` counts, so a value not yet there shows no dot. This read stands before
  // the early return, as hooks must.
  const hasNews = useRead('forms.chat.has-unread-messages') === true;
  if (!useTracked(canChat)) return null;
  // The label tells of news in words, since the dot has none; the icon's own label is empty so
  // that it isn't read as well.
  return (
    <Pressable
      fades
      accessibilityLabel={t(hasNews ? 'chat.unread' : 'icon.chat')}
      onPress={() => write('forms.drawer.open?', true)}
      style="center-center"
    >
      <Icon name="chat" style="color-white" accessibilityLabel="" />
      {hasNews && (
        <View
          style={[
            'absolute',
            'bg-sun',
            'border-header',
            { top: 7, right: 7, width: 14, height: 14, borderRadius: 7, borderWidth: 2 },
          ]}
        />
      )}
    </Pressable>
  );
}
