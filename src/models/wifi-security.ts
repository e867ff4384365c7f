import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from './device-models';

/** The security types of a Wi-Fi network as devices are told them, each with the key of its name. */
const types = [
  { value: 'wpa2', name: 'onboarding.ap.connect.wpa2' },
  { value: 'wpa3', name: 'onboarding.ap.connect.wpa3' },
  { value: 'wpaMixed', name: 'onboarding.ap.connect.wpa2-mixed' },
  { value: 'wpa1', name: 'onboarding.ap.connect.wpa1' },
  { value: 'wep', name: 'onboarding.ap.connect.wep' },
  { value: 'open', name: 'onboarding.ap.connect.open' },
  { value: 'unknown', name: 'unknown' },
] as const;

export type WifiSecurityType = (typeof types)[number]['value'];

/** Those that the device can join. */
export const securityTypesFor = (device: DeviceRecord | undefined) =>
  types.filter(({ value }) => value !== 'wpa3' || deviceIsa(device, 'device-feature/supports-wpa3'));

/** The key of its name. */
export const securityName = (type: string | undefined) => types.find(({ value }) => value === type)?.name;
