/*
 * Lists the devices that people can work with, and a press turns to one of them. DevicePage draws
 * the list; the code here decides which types it holds, what a press does and which action stands
 * beside a device. Pro users get a header of their own and the default parts of the list, others a
 * plain header and three named parts.
 */
import {
  DevicePage,
  Footer,
  Header,
  HeaderBackButton,
  HeaderTitle,
  OutlineButton,
  RedButton,
  Screen,
  Text,
} from '@/components/core';
import { type ListedDevice, isValve, refreshDevices } from '@/data/device-list';
import { isPro, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { ProDeviceListHeader } from '@/components/device-list/header';
import { fullName } from '@/data/device';
import { goBack } from '@/lib/navigation';
import { metaWateringStatus } from '@/data/watering-status';
import { stopWatering } from '@/data/command/water';
import { switchDevice } from '@/data/active-device';
import { useFreshScreen } from '@/components/hooks/fresh';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** Hubs work for other devices; nobody waters with them. */
const isUsable = ({ type }: ListedDevice) =>
  type === 'sprinkler_timer' || type === 'flood_sensor' || type === 'derovive_device';

/**
 * A press on a valve does nothing. The screen makes the same check before it draws a StopButton,
 * which takes only a device record.
 */
function choose(device: ListedDevice): void {
  if (!isValve(device)) void switchDevice(device);
}

/** The water of another timer can be stopped without turning to it first. */
function StopButton({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const { id } = device;
  // Looks the record up by its id each time instead of using the one from the props, which may be
  // older than the run. A record that is gone counts as not watering, so the button goes with it.
  const isWatering = useNow(now => {
    const newest = read(['records', 'devices', id]);
    return newest !== undefined && metaWateringStatus(newest, now).isWatering;
  });
  if (!isWatering) return null;
  return (
    <RedButton
      logId="ListStop"
      accessibilityLabel={t('stop-named', fullName(device))}
      onPress={() => void stopWatering(id)}
    >
      {t('stop')}
    </RedButton>
  );
}

function RetailHeader() {
  const t = useT();
  return (
    <Header
      left={<HeaderBackButton onPress={goBack} />}
      title={
        <>
          <HeaderTitle>{t('switch-devices.title')}</HeaderTitle>
          <Text style={['fs-13', 'color-header-muted']}>{t('switch-devices.control-by-selecting')}</Text>
        </>
      }
    />
  );
}

/**
 * Goes by the same isPro as the parts in the list below, so that header and rows belong together.
 */
export const SwitchDeviceHeader = () => (isPro() ? <ProDeviceListHeader /> : <RetailHeader />);

/** Where people choose the device that they work with from now on. */
export function SwitchDeviceScreen() {
  const t = useT();
  // The promise is dropped on purpose with void: the screen draws its list without waiting for the
  // refresh.
  useFreshScreen(() => void refreshDevices());
  return (
    <Screen>
      <DevicePage
        isWanted={isUsable}
        onDevicePressed={choose}
        groupFloodSensors
        action={device => !isValve(device) && <StopButton device={device} />}
        parts={isPro() ? undefined : ['mac_address', 'status', 'is_connected_icon']}
        footer={
          <Footer>
            <OutlineButton onPress={goBack}>{t('close')}</OutlineButton>
          </Footer>
        }
      />
    </Screen>
  );
}
