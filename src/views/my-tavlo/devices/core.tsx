/*
 * Shows the account's devices and a button for adding another, in one form for professionals and
 * one for everybody else. isPro() decides on the header, the parts shown for each device and the
 * kind of button. A fresh screen starts several refreshes side by side, and the list doesn't wait
 * for them.
 */
import { AddFab, DevicePage, Fab, Header, HeaderBackButton, Screen } from '@/components/core';
import { goBack, navigate } from '@/lib/navigation';
import { isPro, read } from '@/db/core';
import { ProDeviceListHeader } from '@/components/device-list/header';
import { checkSystemStatus } from '@/data/system-status';
import { fetchOnce } from '@/data/fetch';
import { refreshDevices } from '@/data/device-list';
import { useFreshScreen } from '@/components/hooks/fresh';
import { useT } from '@/locales/core';

function RetailHeader() {
  return <Header left={<HeaderBackButton onPress={goBack} />} title={useT()('devices')} />;
}

/**
 * Exported apart from the screen, which doesn't draw it itself.
 */
export const DevicesHeader = () => (isPro() ? <ProDeviceListHeader /> : <RetailHeader />);

const addDevice = () => navigate('onboarding.getting-started');

/** Professionals also add devices that belong to their customers. */
function ProAddDeviceButton() {
  const t = useT();
  // The keys have to match the names in the button's action list below, since the pressed name is
  // looked up here and called.
  const actions = {
    'connect-device': addDevice,
    'get-access': () => navigate('my-tavlo.device-detail.device-sharing.grant-access'),
  };
  return (
    <Fab
      accessibilityLabel={t('devices.add')}
      actions={[
        { name: 'connect-device', text: t('connect-device'), icon: 'plus' },
        { name: 'get-access', text: t('devices.core.get-access'), icon: 'lock' },
      ]}
      onPressItem={name => actions[name]()}
    />
  );
}

/**
 * None of these calls waits for another, so a slow one doesn't hold up the rest. The signal
 * reaches only the two fetches by user id; the first two calls run on even if it is aborted.
 */
function refresh(signal: AbortSignal): void {
  const rarely = { signal, minutes: 10 };
  const userId = read('common.session.user_id', '');
  void checkSystemStatus();
  void refreshDevices();
  void fetchOnce('derovive_locations', userId, rarely);
  void fetchOnce('derovive_configs', userId, rarely);
}

/** All devices of the account, and the way to one more. */
export function DevicesScreen() {
  const t = useT();
  useFreshScreen(refresh);
  return (
    <Screen>
      <DevicePage
        hasButton
        parts={isPro() ? undefined : ['status', 'is_connected_icon']}
        footer={
          isPro() ? (
            <ProAddDeviceButton />
          ) : (
            <AddFab accessibilityLabel={t('devices.add')} onPress={addDevice} />
          )
        }
      />
    </Screen>
  );
}
