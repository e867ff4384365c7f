import { ask, lineOf } from '@/data/socket/ask';
import type { SmartAccessory } from '@/schema/device';
import { isEqual } from '@/util/equal';
import { read } from '@/db/core';
import { setSmartAccessories } from '@/data/socket/writer';

/** A system has room for so many modules. */
const mostModules = 2;

const served = ({ stations_map = [] }: SmartAccessory) => stations_map;
const outputs = ({ stations_present = [] }: SmartAccessory) => stations_present.length;

/** As many stations as the modules have outputs. Modules count them from 0. */
export const stationCount = (modules: readonly SmartAccessory[]): number =>
  modules.reduce((total, module) => total + outputs(module), 0);

/** The modules after the station has moved to this one: each station has only one. */
export const withStation = (
  modules: readonly SmartAccessory[],
  serial: string | undefined,
  station: number,
): readonly SmartAccessory[] =>
  modules.map(module => {
    const others = served(module).filter(one => one !== station);
    return {
      ...module,
      stations_map:
        module.serial_number === serial ? [...others, station].toSorted((one, other) => one - other) : others,
    };
  });

/** Without the module there are fewer stations, and the others keep only those that are left. */
export function withoutModule(
  modules: readonly SmartAccessory[],
  serial: string | undefined,
): readonly SmartAccessory[] {
  const left = modules.filter(module => module.serial_number !== serial);
  const total = stationCount(left);
  return left.map(module => ({ ...module, stations_map: served(module).filter(station => station < total) }));
}

export type AccessoryProblem = 'extra-modules' | 'extra-zones';

const hasWrongCount = (module: SmartAccessory): boolean =>
  module.flow_sensor_bitmap === 0 && served(module).length !== outputs(module);

/** Why the device can't take this; nothing when it can. */
export const accessoryProblems = (modules: readonly SmartAccessory[]): readonly AccessoryProblem[] => [
  ...(modules.length > mostModules ? ['extra-modules' as const] : []),
  ...(modules.some(hasWrongCount) ? ['extra-zones' as const] : []),
];

const zonesBySerial = (modules: readonly SmartAccessory[]) =>
  Object.fromEntries(modules.map(module => [module.serial_number, served(module)]));

/** Rejects unless the device then tells the same of itself. */
export async function saveModules(
  deviceId: string,
  modules: readonly SmartAccessory[],
  signal: AbortSignal,
): Promise<void> {
  await setSmartAccessories(deviceId, modules);
  await ask(lineOf(deviceId), { event: 'sync_request' }, signal);
  const told = read(['records', 'devices', deviceId, 'smart_accessories']) ?? [];
  if (!isEqual(zonesBySerial(told), zonesBySerial(modules))) throw new Error('The device keeps its modules');
}
