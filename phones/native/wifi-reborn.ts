/*
 * Gives the app the Wi-Fi methods of the platform it runs on, with the radio's answers coming from
 * `askRadio`. Both sets share `join` and `leave`, which keep `joined` in step with the radio. On
 * Android the location permission is checked before each scan, join or removal.
 */
import { cover, isAllowed } from './leave';
import { refuse, soon } from './clock';
import { askRadio } from './radio';
import { isAndroid } from './given';

/* react-native-wifi-reborn 4.13, RNWifiModule.java and RNWifi.m. */

interface Heard {
  readonly SSID: string;
  readonly level: number;
}

/** The network that an iPhone was taken into. */
let joined: string | undefined;

const listen = () => askRadio<readonly Heard[]>('wifi-list');

/** Both phones ask people first. */
async function join(ssid: string): Promise<string> {
  // Goes on when `cover` calls the function that it is given.
  await new Promise<void>(cover);
  await askRadio('wifi-join', { ssid });
  // Reached only when the radio agreed: after a failure the former network stays noted.
  joined = ssid;
  return 'connected';
}

async function leave(): Promise<true> {
  await askRadio('wifi-leave');
  joined = undefined;
  return true;
}

/** Who hears which networks are around knows where the phone is. */
const whoMayKnowPosition =
  <A extends readonly unknown[], T>(run: (...args: A) => Promise<T>) =>
  (...args: A): Promise<T> =>
    isAllowed('ACCESS_FINE_LOCATION')
      ? run(...args)
      : refuse('locationPermissionMissing', 'Location permission (ACCESS_FINE_LOCATION) is not granted');

const onAndroid = {
  reScanAndLoadWifiList: whoMayKnowPosition(listen),
  loadWifiList: whoMayKnowPosition(listen),
  connectToProtectedWifiSSID: whoMayKnowPosition(({ ssid }: { readonly ssid: string }) => join(ssid)),
  forceWifiUsageWithOptions: async (_isForced: boolean, _options: { readonly noInternet: boolean }) => null,
  isRemoveWifiNetwork: whoMayKnowPosition(leave),
};

const onIos = {
  connectToSSIDPrefix: async (beginning: string) => {
    // The first match in the radio's order is taken: "Cam" finds "Cam-2" before "Cam-1" if that is
    // listed first. Without a match nobody is asked.
    const found = (await listen()).find(({ SSID }) => SSID.startsWith(beginning));
    return found ? join(found.SSID) : refuse('unableToConnect', 'Error while configuring WiFi');
  },
  getCurrentWifiSSID: () =>
    joined !== undefined && isAllowed('ACCESS_FINE_LOCATION')
      ? soon(joined)
      : refuse('CouldNotDetectSSID', 'Cannot detect SSID'),
  disconnectFromSSID: leave,
};

export const wifiManager = isAndroid ? onAndroid : onIos;
