/*
 * Connects the shared screens for pumps, rain sensors and flow meters to a device that is still
 * being set up. newDeviceFlow reads and changes the device in the store, opens the onboarding
 * route for a screen, and on finishing saves the device and goes to the next step. The three steps
 * at the end differ only in their kind and first screen, and apply only where the device has
 * places for that kind.
 */
import { type AttachedKind, placesFor, without, withoutIdlePumps } from '@/data/attached/kinds';
import type { AttachedScreen, RouteName } from '@/schema/routes';
import { type Step, nextStep } from '../runner';
import { currentDevice, relink } from '../network/line';
import { read, write } from '@/db/core';
import type { AttachedFlow } from '@/data/attached/flow';
import type { StepId } from '@/schema/onboarding';
import { betweenSteps } from '../progress';
import { flowIsa } from '../pass';
import { navigate } from '@/lib/navigation';
import { saveCurrentDevice } from '../save-device';
import { t } from '@/locales/core';

const path = 'onboarding.current-device';

const steps = {
  pump: 'pump-connect',
  'rain-sensor': 'rain-sensor-connect',
  'flow-meter': 'flow-meter-connect',
} as const satisfies Readonly<Record<AttachedKind, StepId>>;

/**
 * A kind lists just the screens it has. A pump has no model screen, for example, and open does
 * nothing when asked for one.
 */
const routes: Readonly<Record<AttachedKind, { readonly [Screen in AttachedScreen]?: RouteName }>> = {
  pump: {
    zones: 'onboarding.pump-connect.jnv.select-zones',
    'left-over': 'onboarding.pump-connect.jnv.missing-zones',
    summary: 'onboarding.pump-connect.jnv.zones-summary',
    delays: 'onboarding.pump-connect.jnv.pump-delays',
  },
  'rain-sensor': {
    zones: 'onboarding.rain-sensors-connect.jnv.select-zones',
    summary: 'onboarding.rain-sensors-connect.jnv.zones-summary',
  },
  'flow-meter': {
    summary: 'onboarding.flow-meters-connect.jnv.flow-meters',
    model: 'onboarding.flow-meters-connect.jnv.setup-flow-meters',
    zones: 'onboarding.flow-meters-connect.jnv.select-zones',
  },
};

/** Saves what is attached. A controller without a network has to be linked, or it wouldn't hear of it. */
async function save(): Promise<void> {
  // Linking comes first, since the save is what the controller has to hear of.
  if (flowIsa('onboarding/bt-only-flow')) await relink(currentDevice());
  await saveCurrentDevice();
}

/** What is attached to the device that is being set up. */
export const newDeviceFlow: AttachedFlow = {
  isSetUp: true,
  device: () => read(path),
  change: next => {
    const device = read(path);
    // Without a device in the store nothing is written, so a late change can't leave a fragment
    // behind after the set-up.
    if (device !== undefined) write(path, { ...device, ...next(device) });
  },
  open: (kind, screen, params) => {
    const route = routes[kind][screen];
    if (route !== undefined) navigate(route, params && { ...params });
  },
  finish: kind => {
    // Changes to the device are made before the saving starts, because save takes no device from
    // here and works on the stored one.
    if (kind === 'pump') newDeviceFlow.change(device => withoutIdlePumps(device));
    // That there is none is news to a controller that had some.
    if (kind === 'flow-meter')
      newDeviceFlow.change(device =>
        (device.flow_sensors ?? []).length > 0 ? device : without(device, kind),
      );
    void betweenSteps(
      { status: t('onboarding.saving-device'), failure: t('device.save.error'), work: save },
      () => nextStep(steps[kind]),
    );
  },
};

/** The device has none of the kind, also if it had some before. */
export function goOnWithout(kind: AttachedKind): void {
  newDeviceFlow.change(device => without(device, kind));
  newDeviceFlow.finish(kind);
}

const stepFor = (kind: AttachedKind, first: RouteName): Step => ({
  id: steps[kind],
  // Zero places skip the step: a monitoring system with valves only is asked nothing, one with a
  // flow meter module just about flow meters. Without a device an empty one is judged.
  applies: ({ device }) => placesFor(device ?? {}, kind) > 0,
  start: () => navigate(first),
});

export const pumpConnect = stepFor('pump', 'onboarding.pump-connect.jnv.select-pumps');
export const rainSensorConnect = stepFor('rain-sensor', 'onboarding.rain-sensors-connect.jnv.rain-sensors');
export const flowMeterConnect = stepFor('flow-meter', 'onboarding.flow-meters-connect.jnv.flow-meters');
