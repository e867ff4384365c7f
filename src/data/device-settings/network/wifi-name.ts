import { ask, lineOf } from '@/data/socket/ask';
import type { DeviceRecord } from '@/schema/device';
import { hasOwnWifi } from './line';

/** The Wi-Fi that the device is in. Only the device knows; undefined when it is in none. */
export async function wifiNameOf(device: DeviceRecord, signal: AbortSignal): Promise<string | undefined> {
  // The first timers don't tell.
  if (hasOwnWifi(device)) return undefined;
  const question = { event: 'get_network_status', network_interface: 'wifi_interface' } as const;
  const { ssid, network_interface_state: state } = await ask(lineOf(device.id), question, signal);
  return state === 'networkInterfaceState_connected' ? ssid : undefined;
}
