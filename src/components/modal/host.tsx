import { AccessibilityInfo, Modal as NativeModal, Platform, View, type ViewInstance } from 'react-native';
import { useEffect, useRef, useState } from 'react';
import { isMotionReduced } from '../motion';
import { useLayers } from './layers';

const overAll = { position: 'absolute', inset: 0 } as const;

/** An iPhone doesn't close a window that still fades in: a quick answer would leave it over the app for good. */
const canFade = Platform.OS !== 'ios';

/**
 * The one window over the app: phones show a second one badly or not at all, so all layers share it and the last
 * one shows. It stands once in the root component.
 */
export function ModalHost() {
  const layers = useLayers();
  const [drawn, setDrawn] = useState(layers);
  const visible = layers.length > 0;
  // While the window fades away it still holds what was in it.
  if (visible && drawn !== layers) setDrawn(layers);
  const top = drawn.at(-1);

  // The window brings the keyboard and the screen reader to its first layer, not to one that comes later.
  const topView = useRef<ViewInstance>(null);
  const topId = visible ? top?.id : undefined;
  useEffect(() => {
    if (topId !== undefined && topView.current)
      AccessibilityInfo.sendAccessibilityEvent(topView.current, 'focus');
  }, [topId]);

  // The window itself is made for the first thing that lies over the app.
  if (top === undefined) return null;
  return (
    <NativeModal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={canFade && !isMotionReduced() ? 'fade' : 'none'}
      onRequestClose={top.onRequestClose}
      aria-label={top.label}
    >
      {drawn.map(({ id, content, onRequestClose }) => (
        <View
          key={id}
          ref={id === topId ? topView : undefined}
          tabIndex={-1}
          style={[overAll, id !== top.id && { display: 'none' }]}
          onAccessibilityEscape={onRequestClose}
        >
          {content}
        </View>
      ))}
      {/* What fades away can't be pressed a second time. */}
      {!visible && <View pointerEvents="auto" style={overAll} />}
    </NativeModal>
  );
}
