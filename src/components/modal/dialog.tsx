import { Card, type CardProps } from './card';
import { useEffect, useState } from 'react';
import { AboveLowerEdge } from '../page/lower-edge';
import { ErrorBoundary } from '../status/error-boundary';
import { KeyboardAvoidingView } from 'react-native';
import { Modal } from './modal';
import { Pressable } from '../pressable';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { closeModal } from '@/db/core';
import { usePlaceOf } from './use-place';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStopButtons } from '../sprinkler-timer/stop-button';
import { useT } from '@/locales/core';

interface DialogProps extends CardProps {
  /** The name under which `showModal` shows it. */
  readonly id: string;
  /** Decides in place of `showModal`, for what has its own rule. */
  readonly visible?: boolean;
  /** At the lower edge, close to the thumb: for choosing among many things. */
  readonly sheet?: boolean;
  /** What the back button, Escape and a tap beside the card do. */
  readonly onRequestClose?: () => void;
  /** The device whose water ends by what is being done. */
  readonly ends?: string | undefined;
}

/** After so long people can go on with something else. */
const patienceMs = 5_000;

/** What people can do while they wait: stop the water that runs, and after some seconds go on with something else. */
function useWaysOn(isWaiting: boolean, ends: string | undefined) {
  const t = useT();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLong(true), patienceMs);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isWaiting]);
  const stop = useStopButtons(isWaiting, ends);
  return {
    isLong,
    ways: isLong ? [...stop, { label: t('go-on'), logId: 'go-on', onPress: closeModal }] : stop,
  };
}

const inTheMiddle: StyleRef = ['r-16', 'w-90%', { maxWidth: 480 }];
const atTheEdge: StyleRef = { borderTopLeftRadius: 20, borderTopRightRadius: 20 };

interface AskedProps extends Omit<DialogProps, 'id'> {
  readonly place: ReturnType<typeof usePlaceOf>;
}

/** A dialog keeps what was entered while another lies over it, and can't be pressed again on its way out. */
function Asked({ place, visible, sheet = false, onRequestClose = closeModal, ends, ...card }: AskedProps) {
  const { bottom } = useSafeAreaInsets();
  const [wasShown, setShown] = useState(false);
  const isShown = visible ?? (place === 'waiting' ? wasShown : place !== 'closed');
  if (isShown !== wasShown) setShown(isShown);
  const isLeaving = visible === undefined && place === 'leaving';
  const label = card.title ?? (typeof card.children === 'string' ? card.children : undefined);
  const isBusy = card.busy === true;
  const { isLong, ways } = useWaysOn(isShown && isBusy, ends);
  const close = () => {
    if (!isLeaving && (!isBusy || isLong)) onRequestClose();
  };

  return (
    <Modal visible={isShown} onRequestClose={close} accessibilityLabel={label}>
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
            pointerEvents={isLeaving ? 'none' : 'box-none'}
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
              <AboveLowerEdge>
                <ErrorBoundary>
                  <Card
                    {...card}
                    {...(ways.length > 0 && { buttons: ways, busy: false, activityIndicator: true })}
                  />
                </ErrorBoundary>
              </AboveLowerEdge>
            </View>
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

/**
 * A question or a message over the app. It stands in its screen at all times and shows while it is asked for; closed
 * it draws nothing.
 */
export function Dialog({ id, ...dialog }: DialogProps) {
  const place = usePlaceOf(id);
  return (dialog.visible ?? place !== 'closed') && <Asked {...dialog} place={place} />;
}
