import { fetch } from '@/data/fetch';
import { isDeviceGone } from '@/data/device/gone';

/** Asks the cloud for the device that edits belong to. Without an answer an unknown one would look like one that is gone. */
export async function askForNewestDevice(id: string, signal: AbortSignal): Promise<void> {
  if ((await fetch('device', id, { signal })) === undefined && !isDeviceGone(id))
    throw new Error('Nobody knows what the device is like now');
}
