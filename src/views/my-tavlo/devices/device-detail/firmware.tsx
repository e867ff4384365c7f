/*
 * Updates a device's firmware, either to what askToUpdate settles on or to a release picked from a
 * list. Both screens follow the update state kept per device: it decides whether they can be used,
 * whether a new update may begin and what progress is shown. Leaving clears that state only if the
 * update is no longer in progress, so a running one is found again on return.
 */
import { Button, EmptyList, LoadAgain, Page, Row, Screen, Section } from '@/components/core';
import { askToUpdate, beginUpdate, isUpdatable } from '@/data/firmware/begin';
import { forgetUpdate, isInProgress, updateOf } from '@/data/device/update-state';
import { useRead, useTracked } from '@/db/core';
import { FakeUpdateModal } from '@/components/firmware/fake-update-modal';
import { LowBatteryModal } from '@/components/firmware/low-battery-modal';
import type { RouteTable } from '@/schema/routes';
import { UpdateProgress } from '@/components/firmware/update-progress';
import { UpdateScreen } from '@/components/firmware/update-screen';
import { findVersions } from '@/data/firmware/image';
import { goBack } from '@/lib/navigation';
import { keepAwake } from '@/platform/keep-awake';
import { openWifiPage } from './rows/networks';
import { stop as stopBluetooth } from '@/lib/ble/core';
import { useLoaded } from '@/components/hooks/loaded';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

/** How the last update ended was read; the next visit begins a new one. */
function leave(deviceId: string): void {
  // A running update keeps its state. Forgetting it here would let the next visit begin a second
  // one on top of it.
  if (!isInProgress(updateOf(deviceId))) forgetUpdate(deviceId);
}

/** Nothing leads to the device now. */
function NotConnected({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const device = useRead(['records', 'devices', deviceId]);
  return (
    <Screen>
      <Page
        footer={
          device && (
            <Button logId="get-connected" onPress={() => openWifiPage(device)}>
              {t('updates.get-connected')}
            </Button>
          )
        }
      >
        <EmptyList
          picture="yellow-warning"
          title={t('updates.connect-to-enable-updates')}
          text={t('updates.connected-device-can-update-firmware')}
        />
      </Page>
    </Screen>
  );
}

/** Brings a device up to date as soon as people come here, and goes on when they leave. */
export function UpdateFirmwareScreen({
  device_id: id,
}: RouteTable['my-tavlo.device-detail.update-firmware']) {
  const t = useT();
  // An update takes the device offline, which is no reason to say that it isn't connected.
  const canUpdate = useTracked(() => isUpdatable(id) || updateOf(id) !== undefined);
  // Comes after the hooks, which React needs to run in the same order on every render, as
  // canUpdate can change while the screen is open.
  if (!canUpdate) return <NotConnected deviceId={id} />;
  // Goes through askToUpdate, not straight to beginUpdate, so that the questions about a low
  // battery or a fake update can come up first. Their modals call beginUpdate once people agree.
  const begin = (signal: AbortSignal) => void askToUpdate(id, signal);
  return (
    <UpdateScreen
      deviceId={id}
      focus={signal => {
        // Focus also returns when people come back to this screen. An update that already has a
        // state, running or ended, isn't begun again; that is left to the retry button.
        if (updateOf(id)?.state === undefined) begin(signal);
      }}
      beforeRemove={() => leave(id)}
      onRetry={() => begin(visitSignal())}
      done={{ label: t('done'), onPress: goBack }}
      leave={{ label: t('updates.skip'), onPress: goBack }}
      onReset={() => {
        // Not waited for: the screen closes at once while Bluetooth is being stopped.
        void stopBluetooth();
        goBack();
      }}
    >
      <LowBatteryModal onContinue={() => void beginUpdate(id)} onCancel={goBack} />
      <FakeUpdateModal deviceId={id} onUpdate={() => void beginUpdate(id)} />
    </UpdateScreen>
  );
}

/** For developers: every release for this kind of device, older ones too. A press installs it. */
export function DowngradeFirmwareScreen({
  device_id: id,
}: RouteTable['my-tavlo.device-detail.downgrade-firmware']) {
  const t = useT();
  const canUpdate = useTracked(() => isUpdatable(id) || updateOf(id) !== undefined);
  // Read apart from canUpdate because the rows need the state itself: they are disabled while an
  // update is in progress, so a second release can't be pressed.
  const update = useTracked(() => updateOf(id));
  const hardware = useRead(['records', 'devices', id])?.hardware_version ?? '';
  // The hardware version is also the key of the load, since the releases to list depend on it and
  // it may arrive later than the screen.
  const { result: versions, hasFailed, load } = useLoaded(signal => findVersions(hardware, signal), hardware);
  if (!canUpdate) return <NotConnected deviceId={id} />;
  // The display is kept awake from focus to blur, and blur must undo it or it would stay on
  // elsewhere. Until versions have loaded, the section offers to load again, shown as loading
  // unless the attempt has failed. A list that loads empty counts as loaded and shows no rows.
  return (
    <Screen focus={() => keepAwake()} blur={() => keepAwake(false)} beforeRemove={() => leave(id)}>
      <Page contentStyle={{ gap: 16 }}>
        {update !== undefined && <UpdateProgress deviceId={id} />}
        <Section>
          {versions?.map(release => (
            <Row
              key={release.firmware_version}
              logId="firmware-version"
              title={t('updates.version', release.firmware_version)}
              text={[release.firmware_file, release.firmware_file_size].join(' -- ')}
              disabled={isInProgress(update)}
              onPress={() => void beginUpdate(id, release)}
            />
          )) ?? <LoadAgain isLoading={!hasFailed} onPress={load} />}
        </Section>
      </Page>
    </Screen>
  );
}
