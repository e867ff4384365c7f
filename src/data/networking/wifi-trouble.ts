import { type Missed, wordingOf } from './wording';
import { Trouble } from './attempt';
import type { WifiForm } from '@/schema/network';
import { t } from '@/locales/core';

/** Why the device is not in the Wi-Fi. A network that hands out no addresses is tried again with one of its own. */
export const wifiTrouble = (outcome: Missed, form: WifiForm, enterAddress: (form: WifiForm) => void) =>
  new Trouble(
    {
      ...wordingOf(outcome, form.ssid),
      title: t('onboarding.network-connect.not-in-wifi'),
      ...(outcome === 'network-fault' && {
        other: {
          label: t('onboarding.network-connect.ethernet.configure-manually'),
          run: () => enterAddress({ ...form, use_dhcp: false }),
        },
      }),
    },
    // A password can only be mended on the page itself.
    { isFinal: outcome === 'not-let-in' },
  );
