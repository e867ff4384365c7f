import { clear, useRead, useTracked, write } from '@/db/core';
import { onBlur, onFocus } from '@/data/chat';
import { ChatPanel } from './panel';
import { Drawer } from '@/components/core';
import type { ReactNode } from 'react';
import { canChat } from '@/data/chat/can-chat';

const openDrawer = () => write('forms.drawer.open?', true);
const closeDrawer = () => clear('forms.drawer.open?');

/** The chat with the support, over the whole app. It goes on while people use the app. */
export const ChatDrawer = ({ children }: { readonly children: ReactNode }) => (
  <Drawer
    open={useRead('forms.drawer.open?') === true}
    onRequestClose={closeDrawer}
    onRequestOpen={useTracked(canChat) ? openDrawer : undefined}
    onOpen={() => onFocus()}
    onClose={() => onBlur()}
    content={() => <ChatPanel onClose={closeDrawer} />}
  >
    {children}
  </Drawer>
);
