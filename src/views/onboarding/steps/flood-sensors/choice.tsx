import { ActivityIndicator, Checkbox, Text, View } from '@/components/core';
import { choicePath, devicesNear, setupAll } from '@/data/onboarding/flood-sensors/choose';
import { hardwareOf, isFree } from '@/data/onboarding/device-id/candidates';
import { useCursor, useRead } from '@/db/core';
import { DeviceReset } from '@/components/device/device-reset';
import { Nearby } from '../device-id/nearby';
import { SearchDialog } from '../device-id/search-dialog';
import { StepScreen } from '../../step-screen';
import { fmtMac } from '@/util/strings';
import { isa } from '@/models/device-hierarchy';
import { stopScan } from '@/lib/ble/core';
import { useSurroundings } from '../device-id/use-surroundings';
import { useT } from '@/locales/core';

/** The hubs and sensors around the phone, or those on the label of their box: people set up several at once. */
export function FsChoiceScreen() {
  const t = useT();
  const { devices: near, trouble, forgetTrouble, lookAround, isSearching } = useSurroundings(devicesNear);
  const scanned = useRead(`${choicePath}.scanned-devices`);
  const [selected = near.filter(isFree).map(({ mac_address }) => mac_address), select] = useCursor(
    `${choicePath}.selected-devices`,
  );
  const shown =
    scanned ?? near.map(({ mac_address, 'device-model': device_model }) => ({ mac_address, device_model }));
  const chosen = near.filter(({ mac_address }) => selected.includes(mac_address));
  const toReset = chosen.find(device => !isFree(device));
  const isHeard = (mac: string) => near.some(({ mac_address }) => mac_address === mac);
  const stateOf = (mac: string) => {
    const device = near.find(({ mac_address }) => mac_address === mac);
    if (device === undefined) return t('onboarding.flood-sensors.not-heard', fmtMac(mac));
    return isFree(device) ? fmtMac(mac) : t('onboarding.flood-sensors.needs-reset', fmtMac(mac));
  };
  const toggle = (mac: string) =>
    select(selected.includes(mac) ? selected.filter(one => one !== mac) : [...selected, mac]);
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
    >
      <Nearby isSearching={isSearching} isEmpty={shown.length === 0} onSearch={() => void lookAround()}>
        {shown.map(({ mac_address, device_model }, index) => (
          <View key={mac_address} style={index < shown.length - 1 && 'divider'}>
            <Checkbox
              logId="choose-device"
              value={selected.includes(mac_address)}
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
              {!isHeard(mac_address) && isSearching && <ActivityIndicator size="small" />}
            </Checkbox>
          </View>
        ))}
      </Nearby>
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
