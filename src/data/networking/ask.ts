import type { AccessPoint } from '@/schema/network';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { Line } from './follow';
import { networksIn } from './wifi';
import { randomHostName } from '@/data/device';
import { readEvent } from '@/data/socket/event-handlers/read-event';
import { waitFor } from '@/lib/socket';

const scanMs = 30_000;

/** The Wi-Fi networks that the device hears. Rejects when it doesn't tell of any in time. */
export async function heardBy({ device, send }: Line, signal: AbortSignal): Promise<readonly AccessPoint[]> {
  const payload = await waitFor(device, 'ap_list', {
    timeoutMs: scanMs,
    signal,
    send: () => send({ event: 'get_ap_list' }),
  });
  return networksIn(readEvent(payload) as DeviceEvent<'ap_list'>);
}

/** Tells the device where it finds the cloud. */
export async function tellHost({ send }: Line): Promise<void> {
  const server_host_name = randomHostName();
  if (server_host_name !== undefined) await send({ event: 'set_server_host_name', server_host_name });
}
