import type { AccessPoint, WifiForm } from '@/schema/network';
import {
  deleteWifiCredentialsFromDbAndMmkv,
  read,
  readWifiCredentialsFromMmkv,
  write,
  writeWifiCredentialsToMmkv,
} from '@/db/core';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { WifiSecurityType } from '@/models/wifi-security';
import { apListFilter } from '@/util/signal';
import { deviceIsa } from '@/models/device-models';
import { hasWrongAddress } from './ipv4';
import { saveUser } from '@/data/account';

/** The dialog in which people choose one of the networks. */
export const apListModal = 'ap-list';

/** What a network counts as whose strength the device doesn't tell. */
const weakest = -100;

/** What can be chosen of the networks that a device has told of: each once, the strongest first. */
export const networksIn = ({ entries = [] }: Partial<DeviceEvent<'ap_list'>>): readonly AccessPoint[] =>
  apListFilter(
    entries.flatMap(({ ssid = '', rssi = weakest, ...entry }) =>
      ssid === '' ? [] : [{ ...entry, ssid, rssi }],
    ),
  );

/** Only an open network lets anybody in without a password. */
export const lacksPassword = ({ sec_type, password = '' }: WifiForm): boolean =>
  password === '' && sec_type !== ('open' satisfies WifiSecurityType);

/** Whether the device gets its address from its owner, which some software gets wrong. */
export const hasFixedAddress = (device: DeviceRecord | undefined, { use_dhcp = true }: WifiForm): boolean =>
  !use_dhcp && !deviceIsa(device, 'device-feature/static-ip-firmware-broken');

/** What was typed is enough to try it. */
export const isReadyToJoin = (device: DeviceRecord | undefined, form: WifiForm): boolean =>
  (form.ssid ?? '').trim() !== '' && !(hasFixedAddress(device, form) && hasWrongAddress(form));

/** The network as this device can join it. */
export const wifiFor = (device: DeviceRecord | undefined, form: WifiForm): WifiForm => ({
  ...form,
  use_dhcp: !hasFixedAddress(device, form),
});

/** The network whose name people have typed, without the blank that phones put behind a word. */
export const typedWifi = (device: DeviceRecord | undefined, form: WifiForm): WifiForm =>
  wifiFor(device, { ...form, ssid: form.ssid?.trim() });

const preference = 'records.user.preferences.remember_wifi_credentials';

export const remembersPasswords = (): boolean => read(preference) === true;

/** Takes effect at once, and with the next device that joins a network. */
export function rememberPasswords(isWanted: boolean): void {
  const id = read('common.session.user_id');
  if (id === undefined) return;
  write(preference, isWanted);
  void saveUser({ id, preferences: { remember_wifi_credentials: isWanted } });
}

/** The network with the password that is remembered for it, if there is one. */
export function withRememberedPassword(form: WifiForm): WifiForm {
  const { password } = readWifiCredentialsFromMmkv(form.ssid ?? '') ?? {};
  return password === undefined ? form : { ...form, password };
}

/** A device has joined the network: its password is right, and kept if people want that. */
export function noteJoined({ ssid = '', password = '' }: WifiForm): void {
  if (!remembersPasswords()) void deleteWifiCredentialsFromDbAndMmkv(ssid);
  else if (password !== '') writeWifiCredentialsToMmkv({ ssid, password });
}
