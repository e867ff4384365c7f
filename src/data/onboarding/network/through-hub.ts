import { type SocketPayload, subscribe, unsubscribe, waitFor } from '@/lib/socket';
import { clearDurableInterval, setDurableInterval } from '@/lib/durable-interval';
import { read, write } from '@/db/core';
import { resetConnection, send } from '@/lib/websocket/core';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { OnboardingDevice } from '@/schema/onboarding';
import { attempt } from './attempt';
import { bridgesForNetworkTopologyId } from '@/data/device';
import { currentDevice } from './line';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';
import { nextStep } from '../runner';
import { print } from '@/util/log';
import { readEvent } from '@/data/socket/read-event';
import { rssiStrength } from '@/util/signal';
import { t } from '@/locales/core';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

/** From 0 to 1: a hub that hears a device less well than that loses it now and then. */
export const minRssiStrength = 0.46;

/** How well the hub hears the device. */
const strengthOf = ({ type = 'sprinkler_timer' }: OnboardingDevice, rssi: unknown) =>
  rssiStrength(type, typeof rssi === 'number' ? rssi : undefined);

const freshMs = 15_000;

/** How well the hub hears the device now. An older report says nothing of where the device is by now. */
export function freshStrength(device: OnboardingDevice): number | undefined {
  const { rssi, status_updated_at: at } = device.status ?? {};
  return at !== undefined && trueNow() - toMillis(at) < freshMs ? strengthOf(device, rssi) : undefined;
}

export const hasHub = ({ network_topology_id: id }: OnboardingDevice): boolean =>
  bridgesForNetworkTopologyId(id).length > 0;

/** Lets the hubs call all that share their network: whoever hears them answers. */
function callAll(): void {
  const network_topology_id = read('onboarding.current-device')?.network_topology_id;
  if (typeof network_topology_id !== 'string') return;
  void send({ event: 'send_network_topology', network_topology_id });
}

const isReportOf =
  ({ id }: OnboardingDevice) =>
  ({ event, device_id }: SocketPayload): boolean =>
    device_id === id && (event === 'device_status' || event === 'fs_status_update');

async function isHeardWell(signal: AbortSignal): Promise<boolean> {
  const device = currentDevice();
  const isOwn = isReportOf(device);
  const isGood = (payload: SocketPayload) =>
    isOwn(payload) && (strengthOf(device, payload.rssi) ?? 0) > minRssiStrength;
  try {
    // The connection learns of the new device when it opens.
    await resetConnection();
    await waitFor(device, isGood, { timeoutMs: freshMs, signal, send: callAll });
    return true;
  } catch (failure) {
    signal.throwIfAborted();
    print('No hub hears the device well:', failure);
    return false;
  }
}

/** Finds out whether one of the person's hubs hears the device. */
export async function goThroughHub(): Promise<void> {
  const success = () => navigate('onboarding.network-connect.network-topology-client-success');
  const device = currentDevice();
  // What a sensor without a hub is good for people read at the end.
  if (!hasHub(device))
    return deviceIsa(device, 'device-model/flood-sensor') ? nextStep('network-connect') : success();
  return attempt({ status: t('onboarding.network-connect.connecting-hub') }, async signal =>
    (await isHeardWell(signal))
      ? success
      : () => navigate('onboarding.network-connect.network-topology-client-how-to-connect'),
  );
}

const subscription = 'onboarding-rssi';
const callEveryMs = 10_000;

/** Has the device's record follow how well its hub hears it, until the signal fires. */
export function followSignal(signal: AbortSignal): void {
  subscribe('websocket', subscription, ({ payload }) => {
    const device = read('onboarding.current-device');
    if (device === undefined || payload === undefined || !isReportOf(device)(payload)) return;
    const told = readEvent(payload) as DeviceEvent<'device_status'>;
    const { event: _event, device_id: _id, ...status } = told;
    write('onboarding.current-device.status', status);
  });
  callAll();
  setDurableInterval(subscription, callAll, callEveryMs);
  signal.addEventListener(
    'abort',
    () => {
      unsubscribe(subscription);
      clearDurableInterval(subscription);
    },
    { once: true },
  );
}
