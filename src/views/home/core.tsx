import { arrive, leave, today } from './visit';
import { readActiveDevice, useTracked } from '@/db/core';
import { AdminModal } from './modals/admin-modal';
import { AppUpdateModal } from './modals/app-update-modal';
import { CloudStrip } from './connection/cloud-strip';
import { ConnectionModal } from './connection/connection-modal';
import { DaysModal } from './rain-delay/days-modal';
import { Dp41FactoryResetModal } from './connection/dp41-factory-reset-modal';
import { FaultDismissModal } from './faults/fault-dismiss-modal';
import { HomeBody } from './body';
import { HomeHeader } from './header/home-header';
import { Screen } from '@/components/core';
import { ZonesModals } from './modals/zones-modals';
import { connectByBluetooth } from './connection/connect';
import { exitApp } from '@/platform/app-state';
import { useAtThisSecond } from '@/data/watering-status';
import { useIsShown } from '@/components/impl/shown';

/** An id that no record has. */
const noDevice = '';

interface HomeProps {
  readonly deviceId: string | undefined;
}

function quit(): boolean {
  exitApp();
  return true;
}

function Home({ deviceId = noDevice }: HomeProps) {
  const day = useAtThisSecond(() => today(readActiveDevice()), useIsShown());
  return (
    <Screen
      focus={(_params, signal) => arrive(signal)}
      blur={() => leave(deviceId)}
      onHardwareBackPress={quit}
    >
      <HomeHeader key={`header ${day}`} deviceId={deviceId} />
      <CloudStrip />
      <HomeBody key={`body ${day}`} deviceId={deviceId} />

      <ConnectionModal deviceId={deviceId} />
      <DaysModal deviceId={deviceId} />
      <FaultDismissModal />
      <ZonesModals />
      <AppUpdateModal />
      <Dp41FactoryResetModal deviceId={deviceId} onDidReset={({ id }) => void connectByBluetooth(id)} />
      <AdminModal />
    </Screen>
  );
}

/** The screen that people open the app for. Another device is another visit: nothing of the one before stays. */
export function HomeScreen() {
  const deviceId = useTracked(() => readActiveDevice()?.id);
  return <Home key={deviceId} deviceId={deviceId} />;
}
