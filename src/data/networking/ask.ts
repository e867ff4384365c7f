import { type Line, ask } from '@/data/socket/ask';
import type { AccessPoint } from '@/schema/network';
import { networksIn } from './wifi';
import { randomHostName } from '@/data/device';

/** The Wi-Fi networks that the device hears. Rejects when it doesn't tell of any in time. */
export async function heardBy(line: Line, signal: AbortSignal): Promise<readonly AccessPoint[]> {
  return networksIn(await ask(line, { event: 'get_ap_list' }, signal));
}

/** Tells the device where it finds the cloud. */
export async function tellHost({ write }: Line): Promise<void> {
  const server_host_name = randomHostName();
  if (server_host_name !== undefined) await write({ event: 'set_server_host_name', server_host_name });
}
