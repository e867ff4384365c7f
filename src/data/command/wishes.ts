import type { DeviceCommand } from '@/lib/protocol/commands';

/** What people want of each device's water. */
const newest = new Map<string, AbortController>();

const never = new AbortController().signal;

/**
 * Notes what people want of the device's water. The signal fires when they want something else: what is left of the
 * older wish must not reach the device after the newer one, least of all water after Stop.
 */
export function wish(deviceId: string, { event }: DeviceCommand): AbortSignal {
  if (event === 'skip_active_station') return newest.get(deviceId)?.signal ?? never;
  if (event !== 'change_mode' && event !== 'stop_watering') return never;
  newest.get(deviceId)?.abort();
  const own = new AbortController();
  newest.set(deviceId, own);
  return own.signal;
}
