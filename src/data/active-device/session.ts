import { abandonWay, catchUp, clearActiveDeviceSocket, followCloud } from './socket';
import { abandonSwitch, setHome } from './switch';
import { connectionId, disconnect } from '@/lib/websocket/core';
import { read, watch } from '@/db/core';
import { disconnect as disconnectBle } from '@/lib/ble/core';
import { stopStream } from '@/data/flow-data';
import { unsubscribe } from '@/lib/socket';
import { websocketSubKey } from '@/data/socket/event-handlers/common';

let unwatch: (() => void) | undefined;

interface SessionOptions {
  /** Opens the home of a device after a switch to it. */
  readonly openHome: Parameters<typeof setHome>[0];
}

/**
 * Keeps the records of the devices true to what the devices say, also after a time without a connection. Start
 * it at launch, and again after a log-out and a new log-in.
 */
export function startDeviceSession({ openHome }: SessionOptions): void {
  setHome(openHome);
  followCloud();
  unwatch?.();
  const state = ['sockets', 'websocket', connectionId, 'connection-state'] as const;
  unwatch = watch(state, () => {
    if (read(state) === 'connected') void catchUp();
  });
}

/** Ends all that is under way with devices, and every connection to them. */
export async function stopDeviceSession(): Promise<void> {
  unwatch?.();
  unwatch = undefined;
  unsubscribe(websocketSubKey);
  abandonSwitch();
  abandonWay();
  stopStream();
  disconnect();
  clearActiveDeviceSocket();
  await disconnectBle();
}
