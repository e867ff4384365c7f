import { Modal as NativeModal } from 'react-native';
import { View } from '../view';
import { isMotionReduced } from '../motion';
import { useLayers } from './layers';
import { useState } from 'react';

/**
 * The one window over the app: phones show a second one not at all or badly, so all layers share it. It stands
 * once in the root component.
 */
export function ModalHost() {
  const layers = useLayers();
  const [drawn, setDrawn] = useState(layers);
  const visible = layers.length > 0;
  // While the window fades away it still holds what was in it.
  if (visible && drawn !== layers) setDrawn(layers);
  const top = drawn.at(-1);

  return (
    <NativeModal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isMotionReduced() ? 'none' : 'fade'}
      onRequestClose={top?.onRequestClose}
      aria-label={top?.label}
    >
      {drawn.map(({ id, content, onRequestClose }) => (
        <View
          key={id}
          style="absolute-fill"
          aria-hidden={id !== top?.id}
          onAccessibilityEscape={onRequestClose}
        >
          {content}
        </View>
      ))}
    </NativeModal>
  );
}
