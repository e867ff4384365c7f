/*
 * Walks the real list of steps for several kinds of hardware and checks which of the questions
 * about pumps, rain sensors and flow meters come up, and in which order.
 */
import { expect, it } from 'vitest';
import type { OnboardingDevice } from '@/schema/onboarding';
import { stepAfter } from '../runner';
import { steps } from '../steps';

const module = (type: string) => ({ smart_accessories: [{ type }] }) as Partial<OnboardingDevice>;

it.each<[string, Partial<OnboardingDevice>, readonly string[]]>([
  [
    'a controller',
    { hardware_version: 'JNV-0001' },
    ['pump-connect', 'rain-sensor-connect', 'flow-meter-connect'],
  ],
  [
    'a monitoring system with a flow meter',
    { hardware_version: 'PDG-0001', ...module('flow-meter-valve') },
    ['flow-meter-connect'],
  ],
  ['one with valves only', { hardware_version: 'PDG-0001', ...module('valve') }, []],
  ['a timer', { hardware_version: 'RK42-0001' }, []],
])('%s is asked about what can be attached to it', (_what, device, asked) => {
  // Every flow is answered with yes, so what differs between the cases is the device alone.
  const situation = { device, flowIsa: () => true, onboarding: {} };
  const ids: string[] = [];
  for (
    let step = stepAfter(steps, 'zone-connect', situation);
    step;
    step = stepAfter(steps, step.id, situation)
  )
    ids.push(step.id);
  // Other steps after the zones may apply as well and are dropped here.
  expect(ids.filter(id => /pump|rain-sensor|flow-meter/.test(id))).toEqual(asked);
});
