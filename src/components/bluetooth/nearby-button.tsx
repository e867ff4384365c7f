import { launchNearby, nearbyDevices } from '@/data/app-launch';
import { Button } from '../buttons/button';
import type { ButtonLook } from '../buttons/button';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface NearbyButtonProps {
  readonly look?: ButtonLook;
  /** The app starts with the timer: for whoever has to make way for its home. */
  readonly onStart?: () => void;
}

/** Leads past a cloud that gives nothing, to the timers beside people. */
export function NearbyButton({ look, onStart }: NearbyButtonProps) {
  const t = useT();
  const [isOffered] = useState(() => nearbyDevices().length > 0);
  if (!isOffered) return null;
  const start = () => {
    void launchNearby();
    onStart?.();
  };
  return (
    <Button look={look} onPress={start}>
      {t('control-via-bluetooth')}
    </Button>
  );
}
