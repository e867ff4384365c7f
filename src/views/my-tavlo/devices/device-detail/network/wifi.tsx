/*
 * Lets people choose a Wi-Fi for the device from a list or type its name, and then has the device
 * join it. Which of the two they see depends on the store: a value at typedPath means typing, none
 * means the list. Each way has its own form field, and the rest of the screen works with whichever
 * is in use. The search begins on focus and ends when the screen is really left.
 */
import { Notice, TextButton, View, useField } from '@/components/core';
import {
  beginWifi,
  endWifi,
  joinWifi,
  listPath,
  lookAround,
  typedPath,
} from '@/data/device-settings/network/wifi';
import { clear, read, useRead, write } from '@/db/core';
import { isReadyToJoin, lacksPassword, typedWifi, wifiFor } from '@/data/networking/wifi';
import { NetworkScreen } from './network-screen';
import type { RemovalEvent } from '@/components/screen/screen';
import type { RouteTable } from '@/schema/routes';
import { WifiByName } from '@/components/network/wifi-by-name';
import { WifiChoice } from '@/components/network/wifi-choice';
import type { WifiForm } from '@/schema/network';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

/**
 * Tells a step back from other ways to leave, such as a reset of the navigation, which must not be
 * held up.
 */
const leadsBack = ({ data }: RemovalEvent) => ['GO_BACK', 'POP'].includes(data.action.type);

/** Moves the device to another Wi-Fi: one that it hears, or one whose name people type. */
export function UpdateWifiScreen({ 'device-id': id }: RouteTable['my-tavlo.device-detail.update-wifi']) {
  const t = useT();
  const device = useRead(['records', 'devices', id]);
  // Undefined and empty differ: with undefined neither the list nor the notice is shown, while an
  // empty list brings up the notice that none was found.
  const networks = useRead(`${listPath}.ap-list`);
  // Even the empty form that the button for typing writes counts here, so the test is for
  // undefined and not for content.
  const isTyped = useRead(typedPath) !== undefined;
  const chosen = useField(`${listPath}.ap`);
  const typed = useField(`${typedPath}.ap`);
  // Both fields are read above in every render, since hooks can't depend on isTyped; here one of
  // them is picked.
  const { value: form = {}, onValueChange } = isTyped ? typed : chosen;
  const [lacking, setLacking] = useState<WifiForm>();
  // The error belongs to the very form object that was tried. As soon as an edit puts another
  // object in its place the comparison fails and the error goes, without a reset.
  const error = lacking === form ? t('onboarding.ap.connect.password-required') : undefined;
  const connect = () => {
    const wifi = isTyped ? typedWifi(device, form) : wifiFor(device, form);
    // A form without its needed password is only remembered, which shows the error; nothing is
    // sent to the device.
    if (lacksPassword(form)) setLacking(form);
    else void joinWifi(id, wifi, visitSignal());
  };
  return (
    <NetworkScreen
      question={t(isTyped ? 'onboarding.ap.connect.which-by-name' : 'onboarding.ap.connect.choose-network')}
      why={isTyped ? undefined : t('device-details.update-wi-fi-settings.device-needs-internet')}
      focus={signal => beginWifi(id, signal)}
      beforeRemove={event => {
        // The typed form lies on top of the list: back leads there first, but not who has joined.
        if (read(typedPath) === undefined || !leadsBack(event)) return endWifi(id);
        // Without this the screen would be removed together with the typed form, and people would
        // never see the list again.
        event.preventDefault();
        // With the path cleared the list shows, and the next step back finds nothing typed and
        // ends the search.
        clear(typedPath);
      }}
      next={{
        label: t('onboarding.ap.connect.connect-to-network'),
        logId: 'connect-wifi',
        disabled: !isReadyToJoin(device, form),
        onPress: connect,
      }}
      others={
        isTyped && (
          <TextButton logId="choose-wifi" onPress={() => clear(typedPath)}>
            {t('device-details.update-wi-fi-settings.from-list')}
          </TextButton>
        )
      }
    >
      {isTyped ? (
        <WifiByName device={device} value={form} onValueChange={onValueChange} error={error} />
      ) : (
        <>
          {networks !== undefined && networks.length > 0 && (
            <WifiChoice
              networks={networks}
              value={form}
              onValueChange={onValueChange}
              error={error}
              onSubmit={connect}
            />
          )}
          {networks?.length === 0 && <Notice look="warning">{t('onboarding.ap.connect.none-found')}</Notice>}
          <View style={['row', 'wrap', 'justify-center', { columnGap: 16 }]}>
            <TextButton logId="refresh-wifi" onPress={() => void lookAround(id, visitSignal(), true)}>
              {t('onboarding.ap.connect.search-again')}
            </TextButton>
            <TextButton logId="type-wifi" onPress={() => write(typedPath, {})}>
              {t('onboarding.ap.connect.advanced')}
            </TextButton>
          </View>
        </>
      )}
    </NetworkScreen>
  );
}
