import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import { hasOwnWifi } from './line';
import { readEvent } from '@/data/socket/event-handlers/read-event';
import { send } from '@/data/socket/send';
import { waitFor } from '@/lib/socket';

const answerMs = 10_000;

/** The Wi-Fi that the device is in. Only the device knows; undefined when it is in none. */
export async function wifiNameOf(device: DeviceRecord, signal: AbortSignal): Promise<string | undefined> {
  // The first timers don't tell.
  if (hasOwnWifi(device)) return undefined;
  const payload = await waitFor(device.id, 'network_status', {
    timeoutMs: answerMs,
    signal,
    send: () => send(device.id, { event: 'get_network_status', network_interface: 'wifi_interface' }),
  });
  const { ssid, network_interface_state: state } = readEvent(payload) as DeviceEvent<'network_status'>;
  return state === 'networkInterfaceState_connected' ? ssid : undefined;
}
