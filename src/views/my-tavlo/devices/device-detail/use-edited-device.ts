import { useEffect, useEffectEvent } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { deviceDetailForm } from '@/data/device-form';
import { useIsShown } from '@/components/hooks/shown';
import { useRead } from '@/db/core';

/**
 * The device whose settings a screen shows. As soon as people see both, the form holds it, with what they have entered
 * before.
 */
export function useEditedDevice(id: string): DeviceRecord | undefined {
  const device = useRead(['records', 'devices', id]);
  const isReady = useIsShown() && device !== undefined;
  const open = useEffectEvent(() => device && deviceDetailForm.open(device));
  useEffect(() => {
    if (isReady) open();
  }, [isReady, id]);
  return device;
}
