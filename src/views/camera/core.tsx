import { clear, read } from '@/db/core';
import { FullscreenCamera } from '@/components/camera/fullscreen-camera';
import { Screen } from '@/components/core';
import { goBack } from '@/navigators/core';

interface CameraScreenProps {
  /** Under which name `on-capture` holds what is to be done with the photo. */
  readonly 'on-capture-key'?: string;
}

/** Takes a photo for the screen below, which has left word of what to do with it. */
export function CameraScreen({ 'on-capture-key': key = 'photo' }: CameraScreenProps) {
  function hand(photo: string) {
    const onCapture = read(['on-capture', key]);
    clear(['on-capture', key]);
    onCapture?.(photo);
    goBack();
  }
  return (
    <Screen>
      <FullscreenCamera onCapture={hand} />
    </Screen>
  );
}
