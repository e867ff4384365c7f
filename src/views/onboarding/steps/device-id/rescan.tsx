/*
 * Lists the free devices that the phone hears and passes the pressed one to pickDevice. A scan
 * begins on focus and is stopped on blur; useSurroundings feeds the list and keeps the reason when
 * the scan fails, which SearchDialog then shows. The button in Nearby and the dialog's retry both
 * run the same lookAround again.
 */
import { Row, TextButton, View } from '@/components/core';
import { Nearby } from './nearby';
import { SearchDialog } from './search-dialog';
import { StepScreen } from '../../step-screen';
import { WifiPairingOption } from './wifi-pairing-option';
import { fmtMac } from '@/util/strings';
import { getDeviceAttr } from '@/models/device-types';
import { isFree } from '@/data/onboarding/device-id/candidates';
import { leaveOwnWifi } from '@/data/onboarding/device-id/timer-wifi';
import { navigate } from '@/lib/navigation';
import { pickDevice } from '@/data/onboarding/device-id/choose';
import { stopScan } from '@/lib/ble/core';
import { useSurroundings } from './use-surroundings';
import { useT } from '@/locales/core';

/** All devices near the phone that can be set up, for people to choose theirs. */
export function RescanScreen() {
  const t = useT();
  // What is left in `nearby` is isSearching, which reaches Nearby through the spread.
  const { devices, trouble, forgetTrouble, lookAround, ...nearby } = useSurroundings();
  // Devices that are not free are dropped, and isEmpty counts what remains: with three heard and
  // none free, the card says that none are near. The way on for such a device is the link to the
  // reset screen.
  const free = devices.filter(isFree);
  return (
    <StepScreen
      question={t('onboarding.device.select-device-wish-to-pair')}
      why={t('onboarding.device.see-label')}
      focus={() => {
        leaveOwnWifi();
        // lookAround catches a failing scan and keeps it as trouble, so the promise can be let go
        // here.
        void lookAround();
      }}
      blur={() => void stopScan()}
      others={
        <>
          <TextButton logId="to-reset" onPress={() => navigate('onboarding.device-id.reset')}>
            {t('onboarding.device-id.reset.title')}
          </TextButton>
          <WifiPairingOption />
        </>
      }
    >
      <Nearby {...nearby} isEmpty={free.length === 0} onSearch={() => void lookAround()}>
        {free.map((device, index) => (
          <View key={device.mac_address} style={index < free.length - 1 && 'divider'}>
            <Row
              logId="choose-device"
              title={fmtMac(device.mac_address)}
              text={getDeviceAttr(device['device-model'], 'hardware-version')?.split('-')[0]}
              onPress={() => void pickDevice(device)}
            />
          </View>
        ))}
      </Nearby>
      <SearchDialog
        state={trouble}
        notFound={t('onboarding.device.device-is-powered-on')}
        onCancel={forgetTrouble}
        onRetry={() => void lookAround()}
      />
    </StepScreen>
  );
}
