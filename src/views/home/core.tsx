import { AppUpdateModal } from './modals/app-update-modal';
import { CommandModal } from './manual/command-modal';
import { FaultDismissModal } from './programs/fault-dismiss-modal';
import { HomeBody } from './body';
import { HomeHeader } from './header/home-header';
import { Screen } from '@/components/core';
import { ZonesModals } from './modals/zones-modals';
import { exitApp } from '@/platform/app-state';
import { readActiveDevice, useTracked } from '@/db/core';

interface HomeProps {
  readonly deviceId: string | undefined;
}

function quit(): boolean {
  exitApp();
  return true;
}

function Home({ deviceId }: HomeProps) {
  return (
    <Screen onHardwareBackPress={quit}>
      {deviceId !== undefined && <HomeHeader deviceId={deviceId} />}
      <HomeBody deviceId={deviceId} />
      <CommandModal />
      <FaultDismissModal />
      <ZonesModals />
      <AppUpdateModal />
    </Screen>
  );
}

/** The screen that people open the app for. Another device is another visit: nothing of the one before stays. */
export function HomeScreen() {
  const deviceId = useTracked(() => readActiveDevice()?.id);
  return <Home key={deviceId} deviceId={deviceId} />;
}
