import {
  DevicePage,
  Footer,
  Header,
  HeaderBackButton,
  HeaderTitle,
  OutlineButton,
  Screen,
  Text,
} from '@/components/core';
import { type ListedDevice, isValve, refreshDevices } from '@/data/device-list';
import { ProDeviceListHeader } from '@/components/device-list/header';
import { goBack } from '@/navigators/core';
import { isPro } from '@/db/core';
import { switchDevice } from '@/data/active-device';
import { useT } from '@/locales/core';

/** Hubs work for other devices; nobody waters with them. */
const isUsable = ({ type }: ListedDevice) =>
  type === 'sprinkler_timer' || type === 'flood_sensor' || type === 'derovive_device';

function choose(device: ListedDevice): void {
  if (!isValve(device)) void switchDevice(device);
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

export const SwitchDeviceHeader = () => (isPro() ? <ProDeviceListHeader /> : <RetailHeader />);

/** Where people choose the device that they work with from now on. */
export const SwitchDeviceScreen = () => (
  <Screen focus={(_params, signal) => void refreshDevices(signal)}>
    <DevicePage
      isWanted={isUsable}
      onDevicePressed={choose}
      groupFloodSensors
      parts={isPro() ? undefined : ['mac_address', 'status', 'is_connected_icon']}
    />
    <Footer>
      <OutlineButton onPress={goBack}>{useT()('close')}</OutlineButton>
    </Footer>
  </Screen>
);
