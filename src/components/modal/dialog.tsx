import { Card, type CardProps } from './card';
import { closeModal, read, useTracked } from '@/db/core';
import { KeyboardAvoidingView } from 'react-native';
import { Modal } from './modal';
import { Pressable } from '../pressable';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface DialogProps extends CardProps {
  /** The name under which `showModal` shows it. */
  readonly id: string;
  /** Decides in place of `showModal`, for what has its own rule. */
  readonly visible?: boolean;
  /** At the lower edge, close to the thumb: for choosing among many things. */
  readonly sheet?: boolean;
  /** What the back button, Escape and a tap beside the card do. */
  readonly onRequestClose?: () => void;
}

const inTheMiddle: StyleRef = ['r-16', 'w-90%', { maxWidth: 480 }];
const atTheEdge: StyleRef = { borderTopLeftRadius: 20, borderTopRightRadius: 20 };

/** A question or a message over the app. It stands in its screen at all times and shows while it is asked for. */
export function Dialog({ id, visible, sheet = false, onRequestClose = closeModal, ...card }: DialogProps) {
  const { bottom } = useSafeAreaInsets();
  // Dialogs change with a short delay. One on its way out still shows, but nobody can press it a second time.
  const wanted = useTracked(() =>
    read('common.showing-modal') === id ? read('common.modal-stack')?.[0] : undefined,
  );
  const isOpen = visible ?? wanted === id;
  const close = () => {
    if (isOpen) onRequestClose();
  };

  return (
    <Modal visible={visible ?? wanted !== undefined} onRequestClose={close} accessibilityLabel={card.title}>
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        <View style="modal.outside.overlay">
          <Pressable
            aria-hidden
            accessible={false}
            tabIndex={-1}
            pressedColor="transparent"
            onPress={close}
            style="absolute-fill"
          />
          <View
            pointerEvents={isOpen ? 'box-none' : 'none'}
            style={sheet ? ['flex-1', 'justify-end', 'pt-40'] : 'modal.alignment'}
          >
            <View
              style={[
                'bg-card',
                'overflow-hidden',
                'flex-shrink-1',
                sheet ? [atTheEdge, { paddingBottom: bottom }] : inTheMiddle,
              ]}
            >
              <Card {...card} />
            </View>
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}
