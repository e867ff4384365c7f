import { type DeviceState, newDevice } from './state';
import { type Model, type ModelName, models } from './models';
import type { DeviceType } from '@/schema/device';
import type { SimulatedDevice } from './device';
import type { Simulator } from '../simulator';
import { forgetAll } from './behaviours/joins-groups';
import { newId } from '../cloud/tables';
import { newNetworkKey } from '../seed/groups';
import { people } from '../seed/people';
import { uplinks } from './uplinks';

/** People hold its button until it blinks. */
export const resetByHand = forgetAll;

interface Found {
  readonly simulator: Simulator;
  readonly device: SimulatedDevice;
  readonly type: DeviceType;
}

/** Somebody else has it in their account. */
function ownByOther({ simulator: { tables }, device: { state }, type }: Found) {
  const { mac_address, hardware_version, firmware_version, num_stations, network_key } = state;
  tables.devices.put({
    id: newId(),
    name: 'Old garden',
    created_at: '2024-05-01T00:00:00Z',
    user_id: people.neighbour.id,
    type,
    mac_address,
    hardware_version,
    firmware_version,
    num_stations,
    ...(network_key !== undefined && { ble_network_key: network_key }),
  });
}

/** It belongs to a network, whoever's that may be. */
const joinSomewhere = ({ device }: Found) =>
  device.change({ network_key: newNetworkKey(), uplinks: { wifi: uplinks.connected } });

const breaks =
  (fault: 'noCable' | 'noCellModule' | 'noSim' | 'slowMobileNetwork' | 'silent' | 'outOfReach') =>
  ({ simulator, device }: Found) =>
    void simulator.faults.add({ device: device.mac, fault });

/** In what state people may find a device that they want to set up. */
export const conditions = {
  new: () => {},
  /** It still belongs to a network, but to nobody's account. */
  'in-use': joinSomewhere,
  /** It is at work in somebody else's garden. */
  'of-others': found => {
    joinSomewhere(found);
    ownByOther(found);
  },
  /** It was reset, but is still in somebody else's account. */
  'second-hand': ownByOther,
  'old-firmware': ({ device }) => device.change({ firmware_version: '0001' }),
  /** An update broke off, and somebody gave up on it: even with new firmware it has to be reset. */
  bootloader: ({ device }) => {
    device.restart({ ...device.state, is_in_bootloader: true, needs_reset: true });
  },
  'no-cable': breaks('noCable'),
  'no-module': breaks('noCellModule'),
  'no-sim': breaks('noSim'),
  'slow-mobile-network': breaks('slowMobileNetwork'),
  /** Its hub hardly hears it. */
  'weak-signal': ({ device }) => device.note({ rssi: -92 }),
  silent: breaks('silent'),
  'out-of-reach': breaks('outOfReach'),
} satisfies Readonly<Record<string, (found: Found) => void>>;

export type ConditionName = keyof typeof conditions;

const isNamed = <Name extends string>(names: Readonly<Record<Name, unknown>>, name: string): name is Name =>
  Object.hasOwn(names, name);

/** What the addresses of new devices begin with; then they are counted. */
const firstBytes = '0a1b2c5e';

/** A device comes out of its box beside the phone. It is in no account, unless it says so. */
export function unbox(
  simulator: Simulator,
  model: ModelName,
  ...found: readonly ConditionName[]
): SimulatedDevice {
  const { type, battery, status = { run_mode: 'auto' }, ...identity }: Model = models[model];
  const number = simulator.devices.filter(({ mac }) => mac.startsWith(firstBytes)).length + 1;
  const mac_address = `${firstBytes}${number.toString(16).padStart(4, '0')}`;
  const state: DeviceState = {
    ...newDevice({ num_stations: 0, ...identity, mac_address }),
    status: { ...status, rssi: -58 },
    ...(battery && { battery }),
  };
  const device = simulator.place(state);
  for (const name of found) conditions[name]({ simulator, device, type });
  return device;
}

/** The same for words such as "rk42" or "jnv:no-sim". */
export function unboxByName(simulator: Simulator, words: string): SimulatedDevice {
  const [model = '', ...found] = words.split(':');
  const wrong = found.find(name => !isNamed(conditions, name));
  if (!isNamed(models, model))
    throw new Error(`There is no "${model}", only ${Object.keys(models).join(', ')}`);
  if (wrong !== undefined) {
    throw new Error(`No device is "${wrong}", only ${Object.keys(conditions).join(', ')}`);
  }
  return unbox(simulator, model, ...(found as readonly ConditionName[]));
}
