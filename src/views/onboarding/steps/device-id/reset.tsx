/*
 * Lets people pick a device that is not free, shows how to reset it, and goes on once it is. The
 * choice is kept in the database under onboarding.reset, which is cleared before the screen is
 * removed. The main button runs goOn, which picks a free device at once and otherwise searches
 * with findReset. Scan and search fail separately, as `trouble` and `state`, and one SearchDialog
 * serves both.
 */
import { clear, useCursor } from '@/db/core';
import { hardwareOf, heardToReset, isFree, ownRecordOf } from '@/data/onboarding/device-id/candidates';
import type { BleDeviceRecord } from '@/schema/ble';
import { DeviceReset } from '@/components/device/device-reset';
import { Nearby } from './nearby';
import { RadioList } from '@/components/core';
import { SearchDialog } from './search-dialog';
import { StepScreen } from '../../step-screen';
import { WifiPairingOption } from './wifi-pairing-option';
import { defaultDeviceName } from '@/data/device';
import { findReset } from '@/data/onboarding/device-id/find';
import { fmtMac } from '@/util/strings';
import { isOwner } from '@/data/device/access';
import { ownerOfShared } from '@/data/sharing/people';
import { pickDevice } from '@/data/onboarding/device-id/choose';
import { stopScan } from '@/lib/ble/core';
import { useSearch } from './use-search';
import { useSurroundings } from './use-surroundings';
import { useT } from '@/locales/core';

/** A device that belongs to a network already has to be reset by hand: which one, how, and when that is done. */
export function ResetScreen() {
  const t = useT();
  const { devices, trouble, forgetTrouble, lookAround, ...nearby } = useSurroundings(heardToReset);
  const [address, choose] = useCursor('onboarding.reset.selected');
  const { state, search, stop } = useSearch();
  /** Nobody shall reset by mistake what already waters their garden, or take it from who shares it with them. */
  const stateOf = (device: BleDeviceRecord) => {
    // Comes first, so a free device gets no text even where an own record of it exists.
    if (isFree(device)) return undefined;
    const own = ownRecordOf(device);
    if (own === undefined) return t('onboarding.device-id.reset.pairing-mode-required');
    const name = own.name ?? defaultDeviceName(own);
    // When ownerOfShared gives undefined, the text falls back to the one for people's own devices.
    const owner = isOwner(own) ? undefined : ownerOfShared(own);
    return owner === undefined
      ? t('onboarding.device-id.reset.is-yours', name)
      : t('device-details.device-sharing.who-owns-device', name, owner);
  };
  const [only, ...others] = devices;
  // A device is chosen unasked only when it is the sole one and has no own record. With two in the
  // list, or with one that people have already, the button stays disabled until they choose.
  const isClear = only !== undefined && others.length === 0 && ownRecordOf(only) === undefined;
  // The stored address is looked up in the present list, so a choice that is no longer heard
  // counts as none, or gives way to the sole clear device.
  const chosen = devices.find(device => device.mac_address === address) ?? (isClear ? only : undefined);

  const goOn = async () => {
    if (chosen === undefined) return;
    if (isFree(chosen)) return pickDevice(chosen);
    const found = await search(signal => findReset(chosen.mac_address, signal));
    // search gives undefined after a cancel, a leave or a failure, and the last is told by the
    // dialog. The found record goes on rather than `chosen`, which still is the one from before
    // the reset.
    if (found?.outcome === 'found') await pickDevice(found.device);
  };
  const isReset = chosen !== undefined && isFree(chosen);
  return (
    <StepScreen
      question={t('onboarding.device-id.reset.title')}
      why={t('onboarding.device-id.reset.instruction')}
      beforeRemove={() => clear('onboarding.reset')}
      blur={() => void stopScan()}
      others={<WifiPairingOption />}
      next={{
        label: t(isReset ? 'next' : 'onboarding.device-id.reset.is-in-pairing-mode'),
        logId: 'is-reset',
        disabled: chosen === undefined,
        onPress: () => void goOn(),
      }}
    >
      <Nearby {...nearby} isEmpty={devices.length === 0} onSearch={() => void lookAround()}>
        <RadioList
          accessibilityLabel={t('onboarding.device.select-device-wish-to-pair')}
          logId="choose-device"
          choices={devices.map(device => ({
            value: device.mac_address,
            title: fmtMac(device.mac_address),
            text: stateOf(device),
          }))}
          value={chosen?.mac_address}
          onValueChange={choose}
        />
      </Nearby>
      {chosen !== undefined && !isReset && <DeviceReset device={hardwareOf(chosen)} />}
      <SearchDialog
        state={state ?? trouble}
        notFound={t('onboarding.device-id.reset.pairing-mode-confirm')}
        onCancel={() => {
          // Both have to be cleared, since the dialog shows `state ?? trouble`: with the search
          // alone ended, an older trouble of the scan would come up in its place.
          stop();
          forgetTrouble();
        }}
        onRetry={() => void (trouble === undefined ? goOn() : lookAround())}
      />
    </StepScreen>
  );
}
