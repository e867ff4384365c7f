/*
 * Puts the home screen together for the active device: header, cloud strip, body, and the dialogs
 * that other code opens. `HomeScreen` picks the device id and keys `Home` with it, so a switch of
 * device mounts everything anew. Within one device, the day keys the header and the body alone, so
 * the dialogs outlast midnight. Gaining focus starts a visit with a signal, and losing it ends the
 * visit for that device.
 */
import { arrive, leave } from './visit';
import { readActiveDevice, readActiveDeviceId, readDevice, useTracked } from '@/db/core';
import { AdminModal } from './modals/admin-modal';
import { AppUpdateModal } from './modals/app-update-modal';
import { BatteryModals } from './modals/battery-modal';
import { CloudStrip } from './connection/cloud-strip';
import { ConnectionModal } from './connection/connection-modal';
import { Dialogs } from '@/components/modal/dialogs';
import { Dp41FactoryResetModal } from './connection/dp41-factory-reset-modal';
import { FaultDismissModal } from './faults/fault-dismiss-modal';
import { HomeBody } from './body';
import { HomeHeader } from './header/home-header';
import { LinkModal } from './connection/link-modal';
import { OneZoneModal } from './manual/one-zone-modal';
import { RainDelayModal } from './rain-delay/rain-delay-modal';
import { RemovedModal } from './modals/removed-modal';
import { Screen } from '@/components/core';
import { UpdateModals } from './modals/update-modals';
import { ZonesModals } from './modals/zones-modals';
import { exitApp } from '@/platform/app-state';
import { isLaunching } from '@/data/home/launching';
import { todayAt } from '@/util/wall-clock';
import { useNow } from '@/components/live';

/** An id that no record has. */
const noDevice = '';

/**
 * Returning true tells the system that the back press is dealt with, so no other handler acts on
 * it.
 */
function quit(): boolean {
  exitApp();
  return true;
}

/**
 * Without an active device the id is undefined, and the default takes its place, so everything
 * below can count on a string.
 */
function Home({ deviceId = noDevice }: { readonly deviceId: string | undefined }) {
  // The day as the device has it, not the phone. When it changes, the keys below change too, and
  // state held inside the header and the body starts afresh.
  const day = useNow(() => todayAt(readDevice(deviceId)));
  return (
    <Screen focus={signal => arrive(signal)} blur={() => leave(deviceId)} onHardwareBackPress={quit}>
      <HomeHeader key={`header ${day}`} deviceId={deviceId} />
      <CloudStrip deviceId={deviceId} />
      <HomeBody key={`body ${day}`} deviceId={deviceId} />

      <Dialogs>
        {() => (
          <>
            <AdminModal />
            <AppUpdateModal />
            <BatteryModals />
            <UpdateModals deviceId={deviceId} />
            <LinkModal deviceId={deviceId} />
            <ConnectionModal deviceId={deviceId} />
            <RainDelayModal deviceId={deviceId} />
            <Dp41FactoryResetModal deviceId={deviceId} />
            <FaultDismissModal />
            <OneZoneModal deviceId={deviceId} />
            <RemovedModal />
            <ZonesModals />
          </>
        )}
      </Dialogs>
    </Screen>
  );
}

/** The screen that people open the app for. Another device is another visit: nothing of the one before stays. */
export function HomeScreen() {
  // During launch the stored id is enough, even if its record cannot be read yet. Afterwards the
  // id has to come from a record, so an id without one counts as no device.
  const deviceId = useTracked(() => (isLaunching() ? readActiveDeviceId() : readActiveDevice()?.id));
  return <Home key={deviceId} deviceId={deviceId} />;
}
