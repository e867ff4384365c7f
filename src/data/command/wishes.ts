import type { DeviceCommand } from '@/lib/protocol/commands';

/** What people want of each device's water. */
const newest = new Map<string, AbortController>();

/**
 * Notes what people want of the device's water. The signal fires when they want something else: what is left of the
 * older wish must not reach the device after the newer one, least of all water after Stop.
 */
export function wish(deviceId: string, { event }: DeviceCommand): AbortSignal {
  const own = new AbortController();
  if (event === 'skip_active_station') return (newest.get(deviceId) ?? own).signal;
  if (event !== 'change_mode' && event !== 'stop_watering') return own.signal;
  newest.get(deviceId)?.abort();
  newest.set(deviceId, own);
  return own.signal;
}
