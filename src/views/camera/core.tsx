import { FullscreenCamera, Screen } from '@/components/core';
import { clear, read } from '@/db/core';
import { goBack } from '@/lib/navigation';
import { useRef } from 'react';

interface CameraScreenProps {
  /** Under which name `on-capture` holds what is to be done with the photo. */
  readonly 'on-capture-key'?: string;
}

/** Takes a photo for the screen below, which has left word of what to do with it. */
export function CameraScreen({ 'on-capture-key': key = 'photo' }: CameraScreenProps) {
  const path = ['on-capture', key] as const;
  const isClosed = useRef(false);
  const close = () => {
    isClosed.current = true;
    clear(path);
  };
  const take = (photo: string) => {
    // Who closed the camera while it worked on the photo has left already.
    if (isClosed.current) return;
    read(path)?.(photo);
    goBack();
  };
  return (
    <Screen beforeRemove={close}>
      <FullscreenCamera onCapture={take} />
    </Screen>
  );
}
