import { closeModal, findOne, read, readActiveDevice } from '@/db/core';
import { endPass, flowIsa, passSignal } from './pass';
import { isCloudCapable, isCloudConnected } from '@/data/device';
import { modalName, switchDevice } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import type { TabName } from '@/schema/routes';
import { betweenSteps } from './progress';
import { deviceIsa } from '@/models/device-models';
import { readUntil } from '@/lib/socket';
import { resetConnection } from '@/lib/websocket/core';
import { startOver } from '@/lib/navigation';
import { t } from '@/locales/core';
import { warn } from '@/util/log';

/** How long a new device may take until it first shows in the cloud. */
const firstWordWithinMs = 10_000;

const lastDone = () => read('onboarding.devices-onboarded', []).at(-1);

/** The device set up last, as the cloud has it. */
function finishedDevice(): DeviceRecord | undefined {
  const id = lastDone()?.id;
  return id === undefined ? undefined : read(['records', 'devices', id]);
}

/** A mobile network takes its time to let a new device in. */
export function isStillActivating(): boolean {
  const device = finishedDevice();
  return (
    flowIsa('onboarding/cellular-flow') &&
    !flowIsa('onboarding/bt-only-flow') &&
    (device === undefined || !isCloudConnected(device))
  );
}

/** Gives a new device the moment that it takes to appear in the cloud; without a word from it people go on as well. */
async function waitForConnection(device: DeviceRecord, signal: AbortSignal): Promise<void> {
  // The connection learns of the new device when it opens.
  await resetConnection().catch(() => {});
  const comesByItself = flowIsa('onboarding/bt-only-flow') || flowIsa('onboarding/cellular-flow');
  if (comesByItself || isCloudConnected(device) || !isCloudCapable(device)) return;
  const isHeard = ({ device_id }: { readonly device_id?: string }) => device_id === device.id;
  await readUntil('websocket', isHeard, { timeoutMs: firstWordWithinMs, signal }).catch(() => {});
}

/** A hub has no home of its own, so people get back to a device that has one. */
const homeOf = (device: DeviceRecord | undefined): DeviceRecord | undefined =>
  device === undefined || !deviceIsa(device, 'device-model/bridge')
    ? device
    : (readActiveDevice() ??
      findOne('records.devices', { type: 'sprinkler_timer' }) ??
      findOne('records.devices', { type: 'flood_sensor' }));

async function open(device: DeviceRecord, tab: TabName): Promise<void> {
  const success = () => {
    endPass();
    closeModal(modalName);
    if (device.type === 'flood_sensor') startOver('flood-sensor', { screen: 'home.core' });
    else startOver('sprinkler-timer', { screen: tab, device_id: device.id });
  };
  if (await switchDevice(device, { success })) return;
  warn('Issue switching to a device with id', device.id);
  success();
}

/** Ends the set-up and opens that tab of the new device. */
export function allDoneToDestination(tab: TabName, then: () => void = () => {}): Promise<void> {
  const finished = finishedDevice();
  const device = homeOf(finished);
  if (device === undefined) {
    endPass();
    startOver('sprinkler-timer');
    return Promise.resolve();
  }
  return betweenSteps(
    {
      status: t('onboarding.opening-garden'),
      failure: t('onboarding.step-failed'),
      work: () => waitForConnection(device, passSignal()),
    },
    async () => {
      await open(device, finished === device ? tab : 'home.core');
      then();
    },
  );
}
