import { AddressForm, homeCountry } from '@/components/place/address-form';
import { Dialog, NavRightButton, Notice, Screen } from '@/components/core';
import { closeModal, read, showModal, useCursor, useRead, write } from '@/db/core';
import {
  isEnough,
  knownAddress,
  locationPath,
  saveAddress,
  saveRegion,
} from '@/data/onboarding/device-location';
import { InterstepModal } from './interstep-modal';
import { PlaceMap } from '@/components/place/place-map';
import { StepScreen } from './step-screen';
import { addressLines } from '@/util/strings';
import { useState } from 'react';
import { useT } from '@/locales/core';

const reuseModal = 'reuse-address';
const addressPath = `${locationPath}.address` as const;

/** What people have typed stays when they come back. */
function fillIn(): void {
  if (read(addressPath) !== undefined) return;
  const known = knownAddress();
  write(addressPath, known ?? { country: homeCountry });
  if (known === undefined && read('common.last-used-address') !== undefined) showModal(reuseModal);
}

function ReuseAddressModal() {
  const t = useT();
  const last = useRead('common.last-used-address');
  if (last === undefined) return null;
  const reuse = () => {
    write(addressPath, last);
    closeModal();
  };
  return (
    <Dialog
      id={reuseModal}
      title={t('onboarding.location.reuse-address')}
      buttons={[
        { label: t('no'), onPress: closeModal },
        { label: t('yes'), look: 'main', onPress: reuse },
      ]}
    >
      {addressLines(last)}
    </Dialog>
  );
}

export function AddressLocationScreen() {
  const t = useT();
  const [address = {}, setAddress] = useCursor(addressPath);
  const [isAsked, setAsked] = useState(false);
  const isMissing = isAsked && !isEnough(address);
  const goOn = () => {
    setAsked(true);
    if (isEnough(address)) void saveAddress(address);
  };
  return (
    <StepScreen
      question={t('onboarding.location.question')}
      why={t('onboarding.location.why-we-need-location')}
      focus={fillIn}
      next={{ label: t('next'), onPress: goOn }}
    >
      <Notice look="warning">{isMissing ? t('onboarding.location.minimum-location') : undefined}</Notice>
      <ReuseAddressModal />
      <AddressForm address={address} onChange={setAddress} />
    </StepScreen>
  );
}

export const MapLocationScreen = () => (
  <Screen>
    <InterstepModal />
    <PlaceMap
      onRegionChanged={({ latitude, longitude }) => write(`${locationPath}.region`, { latitude, longitude })}
    />
  </Screen>
);

export const SetPlaceButton = () => (
  <NavRightButton logId="set-place" onPress={() => void saveRegion()}>
    {useT()('set')}
  </NavRightButton>
);
