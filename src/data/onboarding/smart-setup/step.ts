import { type Step, nextStep } from '../runner';
import {
  answered,
  answeredByTypes,
  asBefore,
  begun,
  completed,
  nextZoneToSetup,
  smartZones,
  withOthersAlike,
  withSmartZones,
  zonesOf,
} from './answers';
import { flowIsa, stepSignal } from '../pass';
import { read, write } from '@/db/core';
import type { SmartSetup } from '@/schema/onboarding';
import type { Zone } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { isCloudCapable } from '@/data/device';
import { isValidTimeRestriction } from '@/data/smart-watering';
import { pipelineSubAppState } from '@/lib/app-state';
import { push } from '@/lib/navigation';
import { saveCurrentDevice } from '../save-device';

export const smartSetupPath = 'onboarding.step-state.smart-setup';
const zonesPath = 'onboarding.current-device.zones';

export const setupNow = (): SmartSetup => read(smartSetupPath) ?? {};

/** What people tell, as they tell it. Without a pass nobody does any more. */
export function updateSetup(change: (setup: SmartSetup) => SmartSetup): void {
  if (read('onboarding') !== undefined) write(smartSetupPath, change(setupNow()));
}

const updateZones = (change: (zones: readonly Zone[], setup: SmartSetup) => readonly Zone[]) =>
  write(zonesPath, change(read(zonesPath) ?? [], setupNow()));

export const smartSetup: Step = {
  id: 'smart-setup',
  // The cloud plans it: who never gets there stays dry.
  applies: ({ device, flowIsa: isa }) =>
    deviceIsa(device, 'device-model/sprinkler-timer') &&
    !isa('onboarding/bt-only-flow') &&
    isCloudCapable({ id: '', ...device }),
  start: () => {
    updateSetup(setup => begun(setup, read('onboarding.current-device') ?? {}));
    push('onboarding.smart-setup.custom-or-smart');
  },
};

const leave = () => void nextStep('smart-setup');

/** People water by programs. Whatever they have told before they chose so turns nothing on. */
export function chooseCustom(): void {
  updateZones(asBefore);
  leave();
}

let isSaving = false;
let isStale = false;

/** Saves beside what people do. The end of the set-up saves once more, and tells when that fails. */
async function saveBeside(): Promise<void> {
  isStale = true;
  if (isSaving) return;
  isSaving = true;
  while (isStale) {
    isStale = false;
    await saveCurrentDevice().catch(() => {});
  }
  isSaving = false;
}

/** The timer learns what people have told so far. */
export function saveAnswers(): void {
  updateZones(flowIsa('onboarding/jnv-flow') ? answeredByTypes : answered);
  void saveBeside();
}

/** People put the phone away to look at their soil, and it may end the app meanwhile. */
function saveWhenAway(): void {
  const signal = stepSignal();
  pipelineSubAppState('smart-setup', 'background', () => {
    if (!signal.aborted) saveAnswers();
  });
}

/** A controller is asked about all zones at once, any other timer zone by zone. */
export function chooseSmart(): void {
  if (flowIsa('onboarding/jnv-flow')) {
    saveWhenAway();
    return push('onboarding.smart-setup.jnv.soil-type.select-soil-types');
  }
  const stations = zonesOf(setupNow()).map(({ station }) => station);
  const [only, ...others] = stations;
  // Who comes back finds what they chose before.
  if (smartZones(setupNow()).length === 0) updateSetup(setup => withSmartZones(setup, stations));
  // All zones are chosen there at first, which nobody has said yet.
  if (only === undefined || others.length > 0) return push('onboarding.smart-setup.zone-selection');
  saveWhenAway();
  return push('onboarding.smart-setup.soil-type', { station: only });
}

/** On to the next zone, or to what comes after the last one. */
export function setupNextZone(): void {
  saveWhenAway();
  saveAnswers();
  const next = nextZoneToSetup(setupNow());
  if (next !== undefined) {
    const { station } = next;
    if (next['answered?'] === true) push('onboarding.smart-setup.zone-summary', { station });
    else push('onboarding.smart-setup.soil-type', { station });
  } else if (smartZones(setupNow()).length > 0) push('onboarding.smart-setup.watering-restrictions');
  else leave();
}

/** People are through with the zone. */
export function completeZone(station: number): void {
  updateSetup(setup => completed(setup, station));
  setupNextZone();
}

/** The same, and the zones still to come begin with the answers for this one. */
export function completeZoneForAll(station: number): void {
  updateSetup(setup => withOthersAlike(setup, station));
  completeZone(station);
}

/** Takes over when the timer must not water, and goes on; false for half a time. */
export function acceptRestrictions(): boolean {
  const { 'watering-restrictions': restrictions } = setupNow();
  if (!isValidTimeRestriction(restrictions)) return false;
  write('onboarding.current-device.restricted_frequency', restrictions ?? null);
  leave();
  return true;
}
