import { openSettings, openUrl, sendIntent } from '@/platform/linking';
import { error } from '@/util/log';
import { read } from '@/db/core';

/** They would run as part of the app, with all that it may see, where a link is meant to lead out of it. */
const refused = ['javascript:', 'data:'];

/** Opens an address that came from outside, with whatever the phone opens it with. */
export async function openLink(address: string): Promise<void> {
  try {
    // What a browser reads as the scheme, however it is written.
    const { href, protocol } = new URL(address);
    if (refused.includes(protocol)) throw new Error(`${protocol} is not opened`);
    await openUrl(href);
  } catch (failure) {
    error('Could not open the link:', failure);
  }
}

/** The phone's list of Wi-Fi networks; iPhones lead no further than to the app's own settings. */
export const openWifiSettings = (): Promise<void> =>
  read('system.os') === 'ios' ? openSettings() : sendIntent('android.settings.WIFI_SETTINGS');
