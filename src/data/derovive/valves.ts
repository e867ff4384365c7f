import type { DeroviveDeviceConfig, DeroviveLocation, DeroviveValve } from '@/schema/derovive';
import { findOne, read } from '@/db/core';

/** A valve of the linked service in the form of a device, to stand beside the person's own. */
export interface DeroviveDevice extends DeroviveValve {
  readonly id: string;
  readonly type: 'derovive_device';
  readonly user_id: string | undefined;
  /** Without its valves. */
  readonly location: DeroviveLocation;
}

/** Every valve of every location, location by location. */
export const getDeroviveDevices = (): readonly DeroviveDevice[] =>
  Object.values(read('records.derovive_locations', {})).flatMap(
    ({ devices = [], location: _inner, ...location }) =>
      devices.map(valve => ({
        ...valve,
        id: valve.uid,
        type: 'derovive_device' as const,
        user_id: location.user_id,
        location,
      })),
  );

/** What the service calls a valve that lets water through. */
const waterOpeningStates: readonly (string | undefined)[] = ['open', 'opening', 'opened'];

export const isWaterOn = ({ motor_state }: DeroviveValve): boolean =>
  waterOpeningStates.includes(motor_state);

export const getDeroviveDevice = (uid: string): DeroviveDevice | undefined =>
  getDeroviveDevices().find(valve => valve.uid === uid);

/** Somebody lets the person turn their valve. What it goes by remains theirs to say. */
export function isLent(valveId: string): boolean {
  const { user_id: owner } = getDeroviveDevice(valveId) ?? {};
  return owner !== undefined && owner !== read('common.session.user_id');
}

const storedConfig = (valveId: string, userId: string | undefined) =>
  findOne('records.derovive_configs', { user_id: userId })?.derovive_device_config?.find(
    entry => entry.derovive_device_id === valveId,
  );

/** What the person has set up for the valve; for a new valve an entry without devices. */
export function getDeroviveConfig(valveId: string, userId: string | undefined): DeroviveDeviceConfig {
  const stored = storedConfig(valveId, userId);
  if (stored !== undefined) return stored;
  const valve = getDeroviveDevice(valveId);
  return {
    derovive_location_id: valve?.location.uid,
    derovive_location_name: valve?.location.name,
    derovive_device_id: valve?.uid,
    derovive_device_name: valve?.name,
    devices: [],
  };
}

/** The valve works together with at least one device. */
export const isDeroviveDeviceSetup = (valveId: string, userId = read('common.session.user_id')): boolean =>
  (storedConfig(valveId, userId)?.devices ?? []).length > 0;

/** The device is linked to a valve, by whomever. */
export const isDeviceInDeroviveConfiguration = (deviceId: string): boolean =>
  Object.values(read('records.derovive_configs', {}))
    .flatMap(config => config.derovive_device_config ?? [])
    .some(({ devices = [] }) => devices.some(device => device.device_id === deviceId));
