import { type Step, nextStep } from '../runner';
import { read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';

export type Limits = Required<NonNullable<DeviceRecord['temp_alarm_thresholds']>>;

/** Below the first pipes may burst before long; above the second something is wrong with the heating. */
export const defaultThresholds: Limits = { low_temp_f: 41, high_temp_f: 95 };

/** What the sensor measures, in degrees Fahrenheit. */
export const thresholdRange = [-4, 140] as const;

/** With limits in the wrong order a sensor would always warn. */
export const isInOrder = ({ low_temp_f, high_temp_f }: Limits): boolean => high_temp_f > low_temp_f;

const draftPath = 'onboarding.step-state.flood-sensor-setup';

/** When the sensor is to warn, by what people have entered so far. */
export const enteredLimits = (): Limits => ({
  ...defaultThresholds,
  ...read('onboarding.current-device')?.temp_alarm_thresholds,
  ...read(draftPath),
});

export const enterLimit = (changed: Partial<Limits>): void =>
  write(draftPath, { ...read(draftPath), ...changed });

/** Notes when the sensor warns, and goes on. It is saved with all the rest. */
export async function saveLimits(auto_shutoff: boolean): Promise<void> {
  const temp_alarm_thresholds = enteredLimits();
  if (!isInOrder(temp_alarm_thresholds)) return;
  const device = read('onboarding.current-device', {});
  write('onboarding.current-device', { ...device, temp_alarm_thresholds, auto_shutoff });
  await nextStep('flood-sensor-setup');
}

export const floodSensorSetup: Step = {
  id: 'flood-sensor-setup',
  applies: ({ device }) => deviceIsa(device, 'device-model/flood-sensor'),
  start: () => navigate('onboarding.flood-sensor-setup.settings'),
};
