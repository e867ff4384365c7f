/*
 * Shows the viewfinder over the whole screen with a close button and a shutter on top. A press on
 * the shutter asks the viewfinder for a photo through its ref and gives the result to `onCapture`.
 * The component neither keeps the photo nor leaves the screen after it, so the caller has to do
 * both.
 */
import type { CameraHandle } from './viewfinder-props';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import { SafeAreaView } from '../safe-area-view';
import { View } from '../view';
import { Viewfinder } from './viewfinder';
import { error } from '@/util/log';
import { goBack } from '@/lib/navigation';
import { useRef } from 'react';
import { useT } from '@/locales/core';

/**
 * The disc fills what border and gap leave: 76 - 2 × (5 + 4) = 58 at rest, and 76 - 2 × (5 + 9) =
 * 48 while pressed.
 */
const ring = { size: 76, width: 5 };
const gap = { resting: 4, pressed: 9 };

/** The white disc in its ring; it shrinks while it is pressed. */
const Shutter = ({ pressed }: { readonly pressed: boolean }) => (
  <View
    style={[
      'border-white',
      'r-50',
      {
        width: ring.size,
        height: ring.size,
        borderWidth: ring.width,
        padding: pressed ? gap.pressed : gap.resting,
      },
    ]}
  >
    <View style={['flex-1', 'bg-white', 'r-50']} />
  </View>
);

interface FullscreenCameraProps {
  /** Gets the photo as base64 text of a JPEG. */
  readonly onCapture: (photo: string) => void;
  /**
   * Goes back one screen when left out.
   */
  readonly onCancel?: () => void;
}

/** Takes one photo. */
export function FullscreenCamera({ onCapture, onCancel = goBack }: FullscreenCameraProps) {
  const t = useT();
  const camera = useRef<CameraHandle>(null);
  // A ref and not a state: it changes at once, so a second press is turned away even before the
  // next render.
  const isBusy = useRef(false);

  async function capture() {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      // Before the viewfinder has set its ref there is nothing to call; the result is undefined
      // and `onCapture` isn't called.
      const photo = await camera.current?.takePhoto();
      if (photo !== undefined) onCapture(photo);
    } catch (reason) {
      // A failure is only logged. The camera stays open, and people can press again.
      error('The camera took no photo:', reason);
    } finally {
      // Stands in `finally`, because after a failure the shutter would otherwise stay dead.
      isBusy.current = false;
    }
  }

  // The viewfinder comes first, so that the controls lie over it.
  return (
    <View style={['flex-1', 'bg-black']}>
      <Viewfinder ref={camera} />
      <SafeAreaView style={['flex-1', 'justify-between', 'p-16']}>
        <Pressable
          logId="close-camera"
          fades
          accessibilityLabel={t('close')}
          onPress={onCancel}
          style={['align-self-start', 'align-center', 'r-50', 'bg-overlay']}
        >
          <Icon name="close" style="color-white" accessibilityLabel="" />
        </Pressable>
        <Pressable
          logId="shutter"
          pressedColor="transparent"
          accessibilityLabel={t('take-photo')}
          onPress={() => void capture()}
          style="align-self-center"
        >
          {({ pressed }) => <Shutter pressed={pressed} />}
        </Pressable>
      </SafeAreaView>
    </View>
  );
}
