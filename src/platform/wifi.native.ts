import type { ChooseWifi, WifiNetwork } from './wifi';
import { Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import { getForegroundPermissionsAsync } from 'expo-location';

const isAndroid = Platform.OS === 'android';

/** An older native module: phones whose React Native doesn't take it have none. */
const known = WifiManager as typeof WifiManager | null | undefined;

function manager(): typeof WifiManager {
  if (!known) throw new Error('This phone leaves it to people to join a Wi-Fi');
  return known;
}

/** Android looks around four times in two minutes; then it says so in words, and knows what it heard last. */
async function heardNetworks(): Promise<readonly WifiNetwork[]> {
  const found: unknown = await manager().reScanAndLoadWifiList();
  return Array.isArray(found) ? (found as readonly WifiNetwork[]) : manager().loadWifiList();
}

/** For who has to read the question of the phone first. */
const joinWithinSeconds = 60;

/** The network that was joined, for Android to forget it again. */
let joined: string | undefined;

export async function keepToWifi(): Promise<void> {
  if (isAndroid) await manager().forceWifiUsageWithOptions(true, { noInternet: true });
}

export async function joinOpenWifi(beginning: string, choose: ChooseWifi): Promise<void> {
  if (!isAndroid) return manager().connectToSSIDPrefix(beginning);
  const ssid = choose(await heardNetworks());
  joined = ssid;
  await manager().connectToProtectedWifiSSID({ ssid, password: null, timeout: joinWithinSeconds });
  return keepToWifi();
}

/** iPhones forget a network by its whole name, which they only tell to who may know the phone's position. */
async function forgetOnIos(): Promise<void> {
  if (!(await getForegroundPermissionsAsync()).granted) return;
  await manager().disconnectFromSSID(await manager().getCurrentWifiSSID());
}

export async function leaveWifi(): Promise<void> {
  if (!isAndroid) return forgetOnIos();
  await manager().forceWifiUsageWithOptions(false, { noInternet: false });
  if (joined !== undefined) await manager().isRemoveWifiNetwork(joined);
  joined = undefined;
}
