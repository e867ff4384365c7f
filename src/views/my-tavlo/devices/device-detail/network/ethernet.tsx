/*
 * Puts a device online by its cable, in two screens that share one attempt function. The first
 * tries on focus, without a config, and swaps its question, reason and main button once the
 * attempt reports done. From there people can open the second, which collects IPv4 settings and
 * hands them to the same function when they press connect. The isOnline state belongs to the first
 * screen, so success on the second goes back instead of setting it.
 */
import { TextButton, View } from '@/components/core';
import { goBack, navigate } from '@/lib/navigation';
import type { Ipv4Config } from '@/schema/network';
import { Ipv4Form } from '@/components/network/ipv4-form';
import { NetworkScreen } from './network-screen';
import { PagePicture } from '@/components/page/page-picture';
import type { RouteTable } from '@/schema/routes';
import { goOnlineByCable } from '@/data/device-settings/network/ethernet';
import { hasWrongAddress } from '@/data/networking/ipv4';
import { leaveNetworks } from '@/data/device-settings/network/line';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

/** Lets the device use its cable. It tries that as soon as people come here. */
export function ConfigureEthernetScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.configure-ethernet.configure']) {
  const t = useT();
  const [isOnline, setOnline] = useState(false);
  // The owner signal ties the attempt to whoever started it: focus hands over its own, the button
  // takes that of the current visit. Once done has run, isOnline keeps a later focus from trying
  // again.
  const connect = (owner: AbortSignal) => void goOnlineByCable(id, { owner, done: () => setOnline(true) });
  // One base key serves both texts: offline, the question is 'device-details.cable.offline' and
  // the reason adds '.why' to it. A new state needs both keys.
  const texts = isOnline ? 'device-details.cable.online' : 'device-details.cable.offline';
  return (
    <NetworkScreen
      question={t(texts)}
      why={t(`${texts}.why`)}
      focus={signal => !isOnline && connect(signal)}
      beforeRemove={() => leaveNetworks(id)}
      next={
        isOnline
          ? { label: t('done'), logId: 'cable-done', onPress: goBack }
          : {
              label: t('onboarding.ap.connect.connect-to-network'),
              logId: 'connect-ethernet',
              onPress: () => connect(visitSignal()),
            }
      }
      others={
        <TextButton
          logId="fixed-address"
          onPress={() => navigate('my-tavlo.device-detail.configure-ethernet.advanced', { 'device-id': id })}
        >
          {t('onboarding.network-connect.configure-ip-address')}
        </TextButton>
      }
    >
      <PagePicture name="network-cable" />
    </NetworkScreen>
  );
}

/** A fixed address, for networks that hand out none. */
export function ConfigureEthernetAdvancedScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.configure-ethernet.advanced']) {
  const t = useT();
  // Starts empty and lives in this screen alone, so what was entered is gone once the screen is
  // removed.
  const [config, setConfig] = useState<Ipv4Config>({});
  return (
    <NetworkScreen
      question={t('onboarding.network-connect.ethernet.address-question')}
      why={t('onboarding.network-connect.ethernet.address-why')}
      next={{
        label: t('onboarding.ap.connect.connect-to-network'),
        logId: 'connect-ethernet',
        disabled: hasWrongAddress(config),
        // Unlike the first screen this one has no focus handler: nothing is tried until people
        // press, and hasWrongAddress has to accept the config before they can.
        onPress: () => void goOnlineByCable(id, { owner: visitSignal(), config, done: goBack }),
      }}
    >
      <View style={{ gap: 16 }}>
        <Ipv4Form value={config} onValueChange={setConfig} />
      </View>
    </NetworkScreen>
  );
}
