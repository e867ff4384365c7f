import { hasBootloader, takesFirmware } from './behaviours/takes-firmware';
import { keepsSettings, locksButtons } from './behaviours/keeps-settings';
import type { Behaviour } from './device';
import { hello } from './behaviours/hello';
import { joinsGroups } from './behaviours/joins-groups';
import { joinsNetworks } from './behaviours/joins-networks';
import { keepsPrograms } from './behaviours/keeps-programs';
import { keepsTime } from './behaviours/keeps-time';
import { measuresFlow } from './behaviours/measures-flow';
import { pausesForRain } from './behaviours/pauses-for-rain';
import { runsPrograms } from './behaviours/runs-programs';
import { tellsBattery } from './behaviours/tells-battery';
import { watersWhenAsked } from './behaviours/waters-when-asked';

const common = [hello, joinsGroups, takesFirmware];
const timer = [...common, keepsTime, keepsPrograms, runsPrograms, watersWhenAsked, pausesForRain];

/** What each family can do, by the codes with which their hardware versions begin. */
const families: readonly (readonly [code: RegExp, behaviours: readonly Behaviour[]])[] = [
  [/^WD/i, [...common, tellsBattery]],
  [/^TL/i, [...common, keepsTime, joinsNetworks]],
  [/^DP41A?-/i, [...timer, tellsBattery, measuresFlow, hasBootloader]],
  [/^DP41/i, [...timer, tellsBattery, measuresFlow]],
  [/^DP/i, [...timer, tellsBattery]],
  [/^PDG/i, [...timer, keepsSettings, joinsNetworks, tellsBattery, measuresFlow]],
  [/^JNV/i, [...timer, keepsSettings, joinsNetworks, measuresFlow]],
  [/^(?:RK|KZX)/i, [...timer, joinsNetworks, locksButtons]],
];

/** What a device can do, by its hardware version. */
export function behavioursOf(hardwareVersion: string): readonly Behaviour[] {
  // Of a record that tells nothing of its hardware.
  if (hardwareVersion === '') return timer;
  const family = families.find(([code]) => code.test(hardwareVersion));
  if (family === undefined)
    throw new Error(`Tell simulator/devices/families.ts what "${hardwareVersion}" can do`);
  return family[1];
}

/** Hose timers and flood sensors have no way to the cloud of their own. */
export const needsHub = (hardwareVersion: string): boolean => /^(?:DP|WD)/i.test(hardwareVersion);
