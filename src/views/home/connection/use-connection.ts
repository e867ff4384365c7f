import { connectionIcon, connectionState } from '@/data/home/connection';
import { readDevice, useTracked } from '@/db/core';
import { useEffect, useState } from 'react';
import { isHeardFromHere } from '@/data/socket/ways';
import { useNow } from '@/components/live';

/** A connection that is back so soon needs no words. */
const patienceMs = 1_000;

/** For a while now the phone has had no way to the device: neither the cloud nor a link of its own. */
export function useIsCutOff(deviceId: string): boolean {
  const isHeard = useTracked(() => isHeardFromHere(deviceId));
  const [isCutOff, setCutOff] = useState(false);
  useEffect(() => {
    if (isHeard) return undefined;
    const timer = setTimeout(() => setCutOff(true), patienceMs);
    return () => {
      clearTimeout(timer);
      setCutOff(false);
    };
  }, [isHeard]);
  return isCutOff;
}

/** How the app reaches the device. What it heard last is no news once the phone is cut off. */
export function useConnection(deviceId: string) {
  const isCutOff = useIsCutOff(deviceId);
  const icon = useNow(() => connectionIcon(readDevice(deviceId)));
  const state = useNow(() => connectionState(readDevice(deviceId)));
  return isCutOff && state !== 'connecting'
    ? ({ icon: 'cloud-off', state: 'no-connection' } as const)
    : { icon, state };
}
