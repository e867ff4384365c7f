/*
 * Offers the networks of the stored scan and connects the device to the chosen one. The list and
 * the choice both live under `listPath`, while the refused form is local to the screen. Beside
 * connecting, people can search again, type a name on the advanced screen, or go without Wi-Fi
 * after a question. That last way is offered only to devices that are neither a bridge nor of the
 * `wifi-json` kind.
 */
import { Dialog, Notice, TextButton, View, useField } from '@/components/core';
import { closeModal, showModal, useRead } from '@/db/core';
import { connectAp, refreshApList, suggestNetwork } from '@/data/onboarding/network/wifi';
import { StepScreen } from '../../step-screen';
import { WifiChoice } from '@/components/network/wifi-choice';
import type { WifiForm } from '@/schema/network';
import { deviceIsa } from '@/models/device-models';
import { goOnWithoutNetwork } from '@/data/onboarding/network/skip';
import { lacksPassword } from '@/data/networking/wifi';
import { navigate } from '@/lib/navigation';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * Shared by the button that opens the dialog and the dialog that closes itself, which must agree
 * on it.
 */
const skipModal = 'onboarding.ask-to-skip-wifi-setup-modal';

/** Without Wi-Fi the device is used from nearby only, which people may not expect. */
function AskToSkipWifi() {
  const t = useT();
  // The modal has to be closed here, as `goOnWithoutNetwork` is given no hint that one is open.
  // Staying with Wi-Fi is the main button and just closes the dialog.
  const skip = () => {
    closeModal(skipModal);
    void goOnWithoutNetwork();
  };
  return (
    <Dialog
      id={skipModal}
      title={t('onboarding.network-content.ask-to-skip-wifi-setup.title')}
      buttons={[
        { label: t('onboarding.network-connect.skip-wifi'), logId: 'skip-wifi', onPress: skip },
        { label: t('onboarding.network-connect.choose-wifi'), look: 'main', onPress: closeModal },
      ]}
    >
      {t('onboarding.network-content.ask-to-skip-wifi-setup.content')}
    </Dialog>
  );
}

/**
 * A common beginning for two fields: `.ap-list` holds the networks found and `.ap` the form with
 * the chosen one.
 */
const listPath = 'onboarding.step-state.network-connect.wifi-ap-list';

/** The Wi-Fi that the device shall join, out of those that it hears. */
export function WifiApListScreen() {
  const t = useT();
  const device = useRead('onboarding.current-device');
  // Undefined and empty mean different things: without a list the notice says that the scan
  // failed, with an empty one that no network was found. The choice is shown from one network on.
  const networks = useRead(`${listPath}.ap-list`);
  const { value: form = {}, onValueChange } = useField(`${listPath}.ap`);
  // The form object that was refused for want of a password. It is compared by identity, so the
  // error shows only while that same object is still the value, and a changed form starts without
  // it.
  const [lacking, setLacking] = useState<WifiForm>();
  // Used by the next button and by submitting from within the choice, so that the password is
  // checked on both ways. A refused form is remembered instead of sent.
  const connect = () => (lacksPassword(form) ? setLacking(form) : void connectAp(form));
  return (
    <StepScreen
      question={t('onboarding.ap.connect.choose-network')}
      why={t('onboarding.ap.connect.why')}
      focus={suggestNetwork}
      next={{
        label: t('onboarding.ap.connect.connect-to-network'),
        logId: 'connect-wifi',
        disabled: form.ssid === undefined,
        onPress: connect,
      }}
      others={
        !deviceIsa(device, 'device-model/bridge') &&
        !deviceIsa(device, 'comm-model/wifi-json') && (
          <TextButton logId="ask-to-skip-wifi" onPress={() => showModal(skipModal)}>
            {t('onboarding.network-connect.without-wifi')}
          </TextButton>
        )
      }
    >
      {networks !== undefined && networks.length > 0 ? (
        <WifiChoice
          networks={networks}
          value={form}
          onValueChange={onValueChange}
          error={lacking === form ? t('onboarding.ap.connect.password-required') : undefined}
          onSubmit={connect}
        />
      ) : (
        <Notice look="warning">
          {t(
            networks === undefined
              ? 'onboarding.network-connected.scanning-for-wi-fi-failed'
              : 'onboarding.ap.connect.none-found',
          )}
        </Notice>
      )}
      <View style={['row', 'wrap', 'justify-center', { columnGap: 16 }]}>
        <TextButton logId="refresh-wifi" onPress={() => void refreshApList()}>
          {t('onboarding.ap.connect.search-again')}
        </TextButton>
        <TextButton
          logId="type-wifi"
          onPress={() => navigate('onboarding.network-connect.wifi-advanced-setup')}
        >
          {t('onboarding.ap.connect.advanced')}
        </TextButton>
      </View>
      <AskToSkipWifi />
    </StepScreen>
  );
}
