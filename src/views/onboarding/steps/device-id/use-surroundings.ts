/*
 * Runs a Bluetooth scan and gives a screen what is heard as a live list. The devices are tracked
 * through `heard` and don't come from the scan's promise, so they can appear while it still runs.
 */
import { BleFailure, clearDiscoveredDevices, scan } from '@/lib/ble/core';
import { heardDevices, modelToFind } from '@/data/onboarding/device-id/candidates';
import type { BleError } from '@/schema/ble';
import { learnOwners } from '@/data/onboarding/device-id/owners';
import { stateIsa } from '@/lib/ble/state-machine';
import { useState } from 'react';
import { useTracked } from '@/db/core';
import { visitSignal } from '@/components/screen/current-visit';

const heardOfKind = () => heardDevices(modelToFind());

/** The devices around the phone, while it looks for them and after: those of the kind that people set up now. */
export function useSurroundings(heard = heardOfKind) {
  const [trouble, setTrouble] = useState<BleError>();
  const devices = useTracked(heard);
  const isSearching = useTracked(() => stateIsa('ble-phase/scan'));

  const lookAround = async () => {
    // Taken before the scan is awaited, so it belongs to the visit that began it; a failure that
    // comes after people left is dropped.
    const visit = visitSignal();
    setTrouble(undefined);
    clearDiscoveredDevices();
    learnOwners(heard, visit);
    try {
      await scan();
    } catch (failure) {
      // An error of another kind carries no reason, so it reads as 'ble-not-available'.
      if (!visit.aborted) setTrouble(failure instanceof BleFailure ? failure.reason : 'ble-not-available');
    }
  };
  return { devices, isSearching, trouble, forgetTrouble: () => setTrouble(undefined), lookAround };
}
