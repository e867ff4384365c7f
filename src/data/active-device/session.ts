import * as ownWifi from '@/lib/tcp/rk41-gen1';
import { attempts, catchUp, clearActiveDeviceSocket } from './socket';
import { clearDiscoveredDevices, takeLinkFor } from '@/lib/ble/core';
import { closeModal, watchTracked } from '@/db/core';
import { disconnect, isConnected } from '@/lib/websocket/core';
import { handleEventsVia, handleWebsocketEvent } from '@/data/events/take-in';
import { modalName, switches } from './switch';
import { subscribe, unsubscribe } from '@/lib/socket';
import { disconnect as disconnectBle } from '@/data/link/ble';
import { error } from '@/util/log';
import { getDeviceStatus } from '@/data/socket/writer';
import { sendWaitingPrograms } from '@/data/program/form';
import { stopStreams } from '@/data/flow-data';
import { syncs } from './sync';
import { watchForEndedAlarms } from '@/data/flood-sensors/alarm';
import { watchForQuestions } from './questions';
import { watchForRemoval } from './removed';

const subscription = 'device-events';
let unwatch: (() => void) | undefined;

/**
 * Keeps the records of the devices true to what the devices say, also after a time without a connection. Start
 * it at launch, and again after a log-out and a new log-in.
 */
export function startDeviceSession(): void {
  subscribe('websocket', subscription, handleWebsocketEvent);
  subscribe('tcp', subscription, handleEventsVia('tcp'));
  unwatch?.();
  let hasMissed = false;
  const stops = [
    watchForQuestions(),
    watchForRemoval(),
    watchForEndedAlarms(),
    watchTracked(isConnected, isOpen => {
      // The first connection comes with records that have just been fetched, unless it took more than one try.
      if (isOpen && (hasMissed || !attempts.isRunning)) {
        catchUp().catch(failure => error('Could not catch up with the devices:', failure));
      }
      hasMissed = true;
    }),
    watchTracked(isConnected, isOpen => isOpen && void sendWaitingPrograms()),
    // In its own Wi-Fi a timer has nobody else to tell how it is.
    watchTracked(ownWifi.connectedDeviceId, id => {
      if (id !== undefined) getDeviceStatus(id).catch(failure => error('Could not ask the timer:', failure));
    }),
  ];
  unwatch = () => {
    for (const stop of stops) stop();
  };
}

/** Ends all that is under way with devices, and every connection to them. */
export async function stopDeviceSession(): Promise<void> {
  unwatch?.();
  unwatch = undefined;
  unsubscribe(subscription);
  for (const work of [switches, attempts, syncs]) work.end();
  closeModal(modalName);
  stopStreams();
  disconnect();
  ownWifi.disconnect();
  clearActiveDeviceSocket();
  takeLinkFor();
  const ended = disconnectBle();
  // The next person is not to find the keys of these devices.
  clearDiscoveredDevices();
  await ended;
}
