/*
 * Asks where a device stands, either as a typed address or as a place on a map. Both ways keep
 * their draft in the store under `locationPath`, not in the components, so it outlives a screen,
 * and the separate header button can read the region that the map has written. Saving is left to
 * `saveAddress` and `saveRegion`.
 */
import { AddressForm, homeCountry } from '@/components/place/address-form';
import { NavRightButton, Notice, Screen } from '@/components/core';
import { type Place, PlaceMap } from '@/components/place/place-map';
import { ReuseAddressModal, showReuseAddressModal } from '@/components/place/reuse-address';
import { knownAddress, locationPath, saveAddress, saveRegion } from '@/data/onboarding/device-location';
import { read, useCursor, useRead, write } from '@/db/core';
import { InterstepModal } from './interstep-modal';
import { StepScreen } from './step-screen';
import { deviceIsa } from '@/models/device-models';
import { isEnough } from '@/data/device/identity';
import { useState } from 'react';
import { useT } from '@/locales/core';

const addressPath = `${locationPath}.address` as const;

/** What people have typed stays when they come back. */
function fillIn(): void {
  // Any stored address, even a half-typed one, ends this here; otherwise the writes below would
  // replace it each time the screen gets focus.
  if (read(addressPath) !== undefined) return;
  const known = knownAddress();
  // The form is rendered only once an address exists, so this write also brings it up, at least
  // with a country filled in.
  write(addressPath, known ?? { country: homeCountry });
  // The last used address is merely offered, and only when no address is known for this device.
  if (known === undefined && read('common.last-used-address') !== undefined) showReuseAddressModal();
}

export function AddressLocationScreen() {
  const t = useT();
  const [address, setAddress] = useCursor(addressPath);
  // Keeps the warning back until people have pressed next once.
  const [isAsked, setAsked] = useState(false);
  const isHub = deviceIsa(useRead('onboarding.current-device'), 'device-model/bridge');
  const isMissing = isAsked && !isEnough(address ?? {});
  // The warning is worked out anew at each render, so it goes away as soon as enough has been
  // typed, without another press. Nothing is saved before that.
  const goOn = () => {
    setAsked(true);
    if (address !== undefined && isEnough(address)) void saveAddress(address);
  };
  return (
    <StepScreen
      question={t(isHub ? 'onboarding.location.question-home' : 'onboarding.location.question')}
      why={t(isHub ? 'onboarding.location.hub' : 'onboarding.location.why-we-need-location')}
      focus={fillIn}
      next={{ label: t('next'), onPress: goOn }}
    >
      <Notice look="warning">
        {isMissing
          ? t(isHub ? 'onboarding.location.hub-missing' : 'onboarding.location.minimum-location')
          : undefined}
      </Notice>
      <ReuseAddressModal onReuse={setAddress} />
      {address !== undefined && <AddressForm address={address} onChange={setAddress} />}
    </StepScreen>
  );
}

/**
 * Serves both map events, so the region is whichever place was reported last, by moving or by
 * finding.
 */
const setRegion = (region: Place) => write(`${locationPath}.region`, region);

export const MapLocationScreen = () => (
  <Screen>
    <InterstepModal />
    <PlaceMap onMoved={setRegion} onFound={setRegion} />
  </Screen>
);

/** There is nothing to save before the map shows some place. */
export const SetPlaceButton = () => (
  <NavRightButton
    logId="set-place"
    disabled={useRead(`${locationPath}.region`) === undefined}
    onPress={() => void saveRegion()}
  >
    {useT()('set')}
  </NavRightButton>
);
