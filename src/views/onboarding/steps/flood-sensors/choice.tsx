/*
 * Lets people tick several hubs and sensors and sets them up together. The rows come from the
 * scanned label if there is one, else from what the phone hears, and the ticks are kept in the
 * database. From these each render derives the devices already at home, the ticks that remain, the
 * heard records among them and the first that needs a reset. Next opens only when each ticked
 * device is heard and free.
 */
import { ActivityIndicator, Checkbox, Notice, Text, TextButton, View } from '@/components/core';
import { atHome, choicePath, devicesNear, lacksHub, setupAll } from '@/data/onboarding/flood-sensors/choose';
import { hardwareOf, isFree } from '@/data/onboarding/device-id/candidates';
import { useCursor, useRead, useTracked } from '@/db/core';
import { DeviceReset } from '@/components/device/device-reset';
import { Nearby } from '../device-id/nearby';
import { SearchDialog } from '../device-id/search-dialog';
import { StepScreen } from '../../step-screen';
import { defaultDeviceName } from '@/data/device';
import { fmtMac } from '@/util/strings';
import { isa } from '@/models/device-hierarchy';
import { setUpHub } from '@/data/onboarding/setup-flow';
import { stopScan } from '@/lib/ble/core';
import { useSurroundings } from '../device-id/use-surroundings';
import { useT } from '@/locales/core';

/** The hubs and sensors around the phone, or those on the label of their box: people set up several at once. */
export function FsChoiceScreen() {
  const t = useT();
  const { devices: near, trouble, forgetTrouble, lookAround, isSearching } = useSurroundings(devicesNear);
  const scanned = useRead(`${choicePath}.scanned-devices`);
  // While no choice is stored, each free device in earshot counts as ticked, and the list grows as
  // more are heard. Once a choice is stored it rules alone, and a device heard later comes
  // unticked unless it is in there.
  const [checked = near.filter(isFree).map(({ mac_address }) => mac_address), select] = useCursor(
    `${choicePath}.selected-devices`,
  );
  // The label wins over the scan: its devices are listed even while they are silent, and others
  // nearby are left out. Heard records are cut down to the same two fields, so both sources have
  // one shape.
  const shown =
    scanned ?? near.map(({ mac_address, 'device-model': device_model }) => ({ mac_address, device_model }));
  // flatMap drops the empty arrays: of A, B and C with only B at home, just B's record stays.
  const known = useTracked(() => shown.flatMap(({ mac_address }) => atHome(mac_address) ?? []));
  const ownOf = (mac: string) => known.find(({ mac_address }) => mac_address === mac);
  // What is at home already is not set up again, even if it is stored as ticked.
  const selected = checked.filter(mac => ownOf(mac) === undefined);
  // setupAll takes whole records, and only heard devices have one. With A, B and C ticked and C
  // silent, this holds two, and the isHeard check keeps Next disabled until C is heard or
  // unticked.
  const chosen = near.filter(({ mac_address }) => selected.includes(mac_address));
  // Resets are shown one at a time: when this device is free or unticked, the next one that isn't
  // free takes its place.
  const toReset = chosen.find(device => !isFree(device));
  const isHeard = (mac: string) => near.some(({ mac_address }) => mac_address === mac);
  const stateOf = (mac: string) => {
    const device = near.find(({ mac_address }) => mac_address === mac);
    const own = ownOf(mac);
    // Asked before whether the device is heard, as one at home may be silent and should still read
    // as people's own.
    if (own !== undefined)
      return t('onboarding.device-id.reset.is-yours', own.name ?? defaultDeviceName(own));
    if (device === undefined) return t('onboarding.flood-sensors.not-heard', fmtMac(mac));
    return isFree(device) ? fmtMac(mac) : t('onboarding.flood-sensors.needs-reset', fmtMac(mac));
  };
  // Starts from `selected`, so the first press stores the unasked ticks along with the change:
  // with A and B ticked by default, a press on A stores B alone.
  const toggle = (mac: string) =>
    select(selected.includes(mac) ? selected.filter(one => one !== mac) : [...selected, mac]);
  const isMute = useTracked(() => lacksHub(chosen));
  const ofHub = isMute ? 'onboarding.flood-sensors.mute' : undefined;
  // The reset takes precedence because it blocks Next, while a missing hub only warns and offers
  // to set one up.
  const warning = toReset === undefined ? ofHub : 'onboarding.flood-sensors.reset-ends-alarms';
  return (
    <StepScreen
      question={t('onboarding.flood-sensors.select-device-from-list')}
      why={t('onboarding.flood-sensors.all-device-on')}
      focus={() => void lookAround()}
      blur={() => void stopScan()}
      next={{
        label: t('next'),
        disabled: chosen.length === 0 || toReset !== undefined || !selected.every(isHeard),
        onPress: () => void setupAll(chosen),
      }}
      others={
        isMute && (
          <TextButton logId="set-up-hub" onPress={setUpHub}>
            {t('onboarding.flood-sensors.set-up-hub')}
          </TextButton>
        )
      }
    >
      <Nearby isSearching={isSearching} isEmpty={shown.length === 0} onSearch={() => void lookAround()}>
        {shown.map(({ mac_address, device_model }, index) => (
          <View key={mac_address} style={index < shown.length - 1 && 'divider'}>
            <Checkbox
              logId="choose-device"
              value={selected.includes(mac_address)}
              disabled={ownOf(mac_address) !== undefined}
              onValueChange={() => toggle(mac_address)}
              style={['pv-10', { minHeight: 52 }]}
            >
              <View style={['flex-1', { gap: 2 }]}>
                <Text style="base-text">
                  {t(
                    isa(device_model, 'device-model/bridge')
                      ? 'device.name.bridge'
                      : 'device.name.flood-sensor',
                  )}
                </Text>
                <Text style="text-muted">{stateOf(mac_address)}</Text>
              </View>
              {!isHeard(mac_address) && ownOf(mac_address) === undefined && isSearching && (
                <ActivityIndicator size="small" />
              )}
            </Checkbox>
          </View>
        ))}
      </Nearby>
      <Notice look="warning">{warning === undefined ? undefined : t(warning)}</Notice>
      {toReset !== undefined && <DeviceReset device={hardwareOf(toReset)} />}
      <SearchDialog
        state={trouble}
        notFound={t('onboarding.device.device-is-powered-on')}
        onCancel={forgetTrouble}
        onRetry={() => void lookAround()}
      />
    </StepScreen>
  );
}
