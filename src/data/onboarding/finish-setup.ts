import { type Step, nextStep } from './runner';
import { clear, read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { OnboardingDevice } from '@/schema/onboarding';
import type { RouteTable } from '@/schema/routes';
import { betweenSteps } from './progress';
import { deviceIsa } from '@/models/device-models';
import { isCloudCapable } from '@/data/device';
import { letShut } from '@/data/derovive/shut-off';
import { navigate } from '@/lib/navigation';
import { saveCurrentDevice } from './save-device';
import { send } from '@/lib/websocket/core';
import { t } from '@/locales/core';
import { unwateredZones } from '@/data/program';

/** Whether flood sensors have been waiting for this hub. */
function hasSensors({ type, network_topology_id: id }: DeviceRecord): boolean {
  if (type !== 'bridge' || typeof id !== 'string') return false;
  const { devices = [] } = read(['records', 'network_topologies', id]) ?? {};
  return devices.some(({ device_id }) => read(['records', 'devices', device_id])?.type === 'flood_sensor');
}

/** What is left to do for the device. */
function leftFor(device: DeviceRecord): RouteTable['onboarding.finish.congrats-all-done'] {
  const dry = deviceIsa(device, 'device-model/sprinkler-timer') ? unwateredZones(device.id) : [];
  return {
    dry,
    'all-dry?': dry.length === device.zones?.length,
    'hub?': device.type === 'bridge',
    'has-sensors?': hasSensors(device),
    'sensor?': device.type === 'flood_sensor',
    'mute?': device.type === 'flood_sensor' && !isCloudCapable(device),
  };
}

/** Goes on to the next device that came in the same box. False when there is none. */
function beginNext(done: OnboardingDevice): boolean {
  const { 'devices-to-onboard': [next, ...others] = [], 'devices-onboarded': earlier = [] } =
    read('onboarding') ?? {};
  write([
    ['onboarding.devices-to-onboard', others],
    ['onboarding.devices-onboarded', [...earlier, done]],
    ['onboarding.current-device', next],
  ]);
  if (next === undefined) return false;
  clear('onboarding.step-state');
  // Who looks back finds no page about the device before: it would take answers for this one.
  navigate('onboarding.core');
  void nextStep();
  return true;
}

export const hasNext = (): boolean => read('onboarding.devices-to-onboard', []).length > 0;

/** The device has been set up in an earlier pass, which broke off before the next one. */
export const passOver = (done: DeviceRecord): void => void beginNext(done);

/** The device is done: the next one follows, or else people read that all is set up. */
function handOver(device: DeviceRecord): void {
  void send({ event: 'onboarding_complete', device_id: device.id });
  // Only the valve's own rules shut it in a flood.
  if (device.auto_shutoff !== undefined) void letShut(device, device.auto_shutoff);
  if (!beginNext(read('onboarding.current-device') ?? device)) {
    navigate('onboarding.finish.congrats-all-done', leftFor(device));
  }
}

export const finishSetup: Step = {
  id: 'finish-setup',
  start: () =>
    betweenSteps(
      {
        status: t('onboarding.saving-device'),
        failure: t('device.save.error'),
        work: () => saveCurrentDevice(),
      },
      handOver,
    ),
};
