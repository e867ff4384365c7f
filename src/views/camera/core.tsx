import { FullscreenCamera, Screen } from '@/components/core';
import { clear, read } from '@/db/core';
import { goBack } from '@/navigators/core';

interface CameraScreenProps {
  /** Under which name `on-capture` holds what is to be done with the photo. */
  readonly 'on-capture-key'?: string;
}

/** Takes a photo for the screen below, which has left word of what to do with it. */
export function CameraScreen({ 'on-capture-key': key = 'photo' }: CameraScreenProps) {
  const path = ['on-capture', key] as const;
  return (
    <Screen beforeRemove={() => clear(path)}>
      <FullscreenCamera
        onCapture={photo => {
          read(path)?.(photo);
          goBack();
        }}
      />
    </Screen>
  );
}
