import { fetchOnce, isFetched } from '@/data/fetch';
import type { DeviceRecord } from '@/schema/device';
import { NotLoaded } from '../not-loaded';
import { Section } from '../page/section';
import { useEffect } from 'react';
import { useTracked } from '@/db/core';

interface RestOfDevicesProps {
  /** The kind of devices that the list has; all, when nothing is said. */
  readonly type?: DeviceRecord['type'];
}

/** Stands below a list of devices: brings those beyond the first page, and says so as long as some may be missing. */
export function RestOfDevices({ type }: RestOfDevicesProps) {
  const isWhole = useTracked(() => isFetched('all-devices', { type }));
  useEffect(() => void fetchOnce('all-devices', { type }, { minutes: 1 }), [type]);
  return (
    !isWhole && (
      <Section>
        <NotLoaded type="all-devices" params={{ type }} />
      </Section>
    )
  );
}
