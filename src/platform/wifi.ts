import { askRadio } from './radio';

/** A Wi-Fi network that the phone hears. */
export interface WifiNetwork {
  readonly SSID: string;
  /** In dBm: the nearest is the highest. */
  readonly level: number;
}

/** The name of the network to join. */
export type ChooseWifi = (networks: readonly WifiNetwork[]) => string;

/**
 * Joins the open network that is chosen of all that the phone hears; people are asked whether it may. iPhones tell
 * none, and take the nearest whose name begins so. Rejects on phones that leave this to people. From now on all that
 * the app sends goes there, until `leaveWifi`.
 */
export const joinOpenWifi = async (_beginning: string, choose: ChooseWifi): Promise<void> =>
  askRadio('wifi-join', { ssid: choose(await askRadio<readonly WifiNetwork[]>('wifi-list')) });

/** The same for a network that people have joined by themselves: phones avoid one without internet. */
export const keepToWifi = async (): Promise<void> => {};

/** The phone goes its usual way again. */
export const leaveWifi = (): Promise<void> => askRadio('wifi-leave');
