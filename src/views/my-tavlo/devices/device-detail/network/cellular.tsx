/*
 * Asks people to connect a device by its mobile network, and turns into a confirmation once it is
 * online. Both steps are the same screen with other texts and another button, switched by one
 * flag. Leaving the screen ends the work on the device's networks.
 */
import { NetworkScreen } from './network-screen';
import { PagePicture } from '@/components/page/page-picture';
import type { RouteTable } from '@/schema/routes';
import { goBack } from '@/lib/navigation';
import { goOnlineByCellular } from '@/data/device-settings/network/cellular';
import { leaveNetworks } from '@/data/device-settings/network/line';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

/** Lets the device use its mobile network. */
export function ConfigureCellularScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.configure-cellular.configure']) {
  const t = useT();
  const [isOnline, setOnline] = useState(false);
  // The flag is set by the callback, not when the call returns, so the question stays up until the
  // device is reported online. The signal ties the attempt to the visit in which the button was
  // pressed.
  const connect = () => void goOnlineByCellular(id, visitSignal(), () => setOnline(true));
  const texts = isOnline ? 'device-details.cellular.online' : 'device-details.configure-cellular.question';
  // Focus sets the flag back, so people who return see the question again and not an earlier
  // success.
  return (
    <NetworkScreen
      question={t(texts)}
      why={t(isOnline ? 'device-details.cellular.online.why' : 'device-details.configure-cellular.body')}
      focus={() => setOnline(false)}
      beforeRemove={() => leaveNetworks(id)}
      next={
        isOnline
          ? { label: t('done'), logId: 'cellular-done', onPress: goBack }
          : {
              label: t('device-details.configure-cellular.connect-cellular'),
              logId: 'connect-cellular',
              onPress: connect,
            }
      }
    >
      <PagePicture name="sim-card" />
    </NetworkScreen>
  );
}
