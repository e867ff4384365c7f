import { BleFailure, clearDiscoveredDevices, scan } from '@/lib/ble/core';
import { heardDevices, modelToFind } from '@/data/onboarding/device-id/candidates';
import type { BleError } from '@/schema/ble';
import { stateIsa } from '@/lib/ble/state-machine';
import { useState } from 'react';
import { useTracked } from '@/db/core';
import { visitSignal } from '@/components/screen/current-visit';

/** The devices of the wanted kind around the phone, while it looks for them and after. */
export function useSurroundings() {
  const [trouble, setTrouble] = useState<BleError>();
  const devices = useTracked(() => heardDevices(modelToFind()));
  const isSearching = useTracked(() => stateIsa('ble-phase/scan'));

  const lookAround = async () => {
    const visit = visitSignal();
    setTrouble(undefined);
    clearDiscoveredDevices();
    try {
      await scan();
    } catch (failure) {
      if (!visit.aborted) setTrouble(failure instanceof BleFailure ? failure.reason : 'ble-not-available');
    }
  };
  return { devices, isSearching, trouble, forgetTrouble: () => setTrouble(undefined), lookAround };
}
