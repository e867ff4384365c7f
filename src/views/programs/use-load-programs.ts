import { fetch } from '@/data/fetch';
import { useState } from 'react';

/** For when the device's programs haven't come: asks for them again, and tells whether that is under way. */
export function useLoadPrograms(deviceId: string): readonly [isLoading: boolean, load: () => void] {
  const [isLoading, setLoading] = useState(false);
  const load = async () => {
    setLoading(true);
    await fetch('sprinkler_timer_programs', deviceId);
    setLoading(false);
  };
  return [isLoading, () => isLoading || void load()];
}
