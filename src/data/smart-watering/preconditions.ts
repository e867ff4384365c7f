import { hasLocation, isCloudCapable, isCloudConnected } from '@/data/device';
import { showModal, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';

/** What smart watering needs of a timer; each is the name of the dialog that says so. */
export type Precondition = 'timer-needs-connected' | 'timer-needs-hub' | 'location-required';

/** The first thing that the timer lacks: before it is there, what comes after it doesn't matter. */
function firstMissing(device: DeviceRecord): Precondition | undefined {
  if (!isCloudCapable(device)) return 'timer-needs-hub';
  if (!isCloudConnected(device)) return 'timer-needs-connected';
  return hasLocation(device) ? undefined : 'location-required';
}

interface CheckOptions {
  /** What this occasion can't do without; everything when nothing is said. */
  readonly only?: readonly Precondition[];
  /** Lets people go on without a hub: the dialog's button does this in place of just closing. */
  readonly onContinue?: () => void;
}

/**
 * Says what the timer lacks for smart watering, if anything. Returns the dialog that it opened: then whoever asked
 * stops, and people try again once they have what it takes.
 */
export function showModalIfNotSmartCapable(
  device: DeviceRecord,
  { only, onContinue }: CheckOptions = {},
): Precondition | undefined {
  const missing = firstMissing(device);
  if (missing === undefined || only?.includes(missing) === false) return undefined;
  write('forms.smart-preconditions', { 'device-id': device.id, 'on-continue': onContinue });
  showModal(missing);
  return missing;
}

/** The dialog that says why smart watering counts on weather delays. */
export const smartNeedsWeatherModal = 'smart-needs-weather';

export const showSmartNeedsWeatherModal = (): void => showModal(smartNeedsWeatherModal);
