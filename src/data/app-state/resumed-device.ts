import type { DeviceRecord } from '@/schema/device';
import { activeDeviceOrAlternative } from '@/data/active-device/alternative';
import { read } from '@/db/core';
import { topScreen } from '@/lib/navigation';

/** The device that the person is busy with, and where: in its set-up, in its settings, or at home. */
export interface ResumedDevice {
  readonly device: DeviceRecord;
  readonly kind: 'onboarding' | 'device-detail' | 'active';
}

/** The device that the app turns to when it comes back to the foreground. */
export function resumedDeviceInfo(): ResumedDevice | undefined {
  const onboarded = read('onboarding.current-device');
  if (onboarded !== undefined) {
    const { id } = onboarded;
    // What the cloud doesn't know yet is looked for by its set-up.
    return id === undefined ? undefined : { device: { ...onboarded, id }, kind: 'onboarding' };
  }
  // What people have entered there stays when they leave the page.
  const isOnPage = topScreen()?.startsWith('my-tavlo.device-detail') === true;
  const detailed = isOnPage
    ? read(['records', 'devices', read('forms.device-detail.data.id', '')])
    : undefined;
  if (detailed !== undefined) return { device: detailed, kind: 'device-detail' };
  const active = activeDeviceOrAlternative();
  return active === undefined ? undefined : { device: active, kind: 'active' };
}
