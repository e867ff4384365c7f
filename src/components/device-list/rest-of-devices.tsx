import type { DeviceRecord } from '@/schema/device';
import { OnceLoaded } from '../not-loaded';
import { fetchOnce } from '@/data/fetch';
import { useEffect } from 'react';

interface RestOfDevicesProps {
  /** The kind of devices that the list has; all, when nothing is said. */
  readonly type?: DeviceRecord['type'];
}

/** Stands below a list of devices: brings those beyond the first page, and says so as long as some may be missing. */
export function RestOfDevices({ type }: RestOfDevicesProps) {
  useEffect(() => void fetchOnce('all-devices', { type }, { minutes: 1 }), [type]);
  return <OnceLoaded type="all-devices" params={{ type }} />;
}
