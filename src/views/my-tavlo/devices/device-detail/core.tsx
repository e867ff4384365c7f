/*
 * Shows the page of one device and keeps it fresh. Each focus or pull asks for the device first
 * and then for the records that hang on it, while the page draws the edited device. Leaving goes
 * through the form's save, and only a departure that isn't held back lets go of the page's
 * connection state. Until there is a device to draw, a way to load again stands in its place.
 */
import { LoadAgain, Notice, Page, Screen, Section, Settable, saveBeforeLeaving } from '@/components/core';
import { fetch, fetchOnce, isFetching } from '@/data/fetch';
import { isDisconnected, isLowBattery } from '@/data/device';
import { read, useTracked } from '@/db/core';
import { DeviceActionButtons } from './action-buttons';
import { DeviceInformation } from './information';
import type { DeviceRecord } from '@/schema/device';
import { DeviceSettings } from './settings';
import { DeviceSummary } from './summary';
import { RemoveDevice } from './remove';
import type { RouteTable } from '@/schema/routes';
import { conditionOf } from '@/data/watering-status/condition';
import { deviceDetailForm } from '@/data/device-form';
import { leavePage } from '@/data/device-settings/network/line';
import { useAttempt } from '@/components/attempt';
import { useEditedDevice } from './use-edited-device';
import { useIsShown } from '@/components/hooks/shown';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

const soon = { minutes: 1 };

/** The newest of all that the page shows. What people have entered meanwhile stays. */
async function refresh(id: string, signal: AbortSignal): Promise<void> {
  // The device comes first because its answer names the network topology and the mesh to ask for.
  // Without an answer, or once the visit is over, the rest isn't asked for.
  const device = await fetch('device', id, { signal });
  if (signal.aborted || device === undefined) return;
  const { network_topology_id, mesh_id } = device;
  // These don't depend on each other, so they run side by side. The pull-to-refresh sign stays
  // busy until the slowest has come back.
  await Promise.all([
    fetchOnce('network_topology', network_topology_id, { signal, ...soon }),
    fetchOnce('mesh', mesh_id, { signal, ...soon }),
    fetchOnce('flume_locations', read('common.session.user_id', ''), { signal }),
    fetchOnce('device_authorizations', id, { signal, ...soon }),
    fetchOnce('device-image', id, { signal }),
  ]);
}

function Warnings({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // Being stuck wins over being disconnected: a device that is both gets the firmware notice
  // alone. A low battery is judged apart from these, so at most two notices show at once.
  const condition = useTracked(() => conditionOf(device));
  const isLost = useTracked(() => isDisconnected(device));
  return (
    <>
      {condition === 'stuck' && <Notice>{t('firmware-update-required.body')}</Notice>}
      {condition !== 'stuck' && isLost && (
        <Notice look="warning">{t('device-details.your-device-disconnected')}</Notice>
      )}
      {isLowBattery(device) && <Notice look="warning">{t('device-details.low-battery')}</Notice>}
    </>
  );
}

/** The cloud has not told of the device yet. */
function Unknown({ id }: { readonly id: string }) {
  // Tracks the fetch wherever it was started, so the loading state also shows for the one that
  // focus begins.
  const isLoading = useTracked(() => isFetching('device', id));
  return (
    <Page>
      <Section>
        <LoadAgain isLoading={isLoading} onPress={() => void refresh(id, visitSignal())} />
      </Section>
    </Page>
  );
}

/** One device: what it is called and where it stands, all that can be set of it, and what is known of it. */
export function DeviceDetailScreen({ id }: RouteTable['my-tavlo.device-detail']) {
  const device = useEditedDevice(id);
  // People leave the page of a device that they remove.
  const isShown = useIsShown();
  // The signal is asked for at each pull, not once per render, so a pull is bound to the visit in
  // which it happens.
  const [state, load] = useAttempt(() => refresh(id, visitSignal()));
  return (
    <Screen
      focus={signal => void refresh(id, signal)}
      beforeRemove={event => {
        // The order matters: saving may hold the departure back by preventing the event. Only when
        // it doesn't are people really leaving, and leavePage may run.
        saveBeforeLeaving(event, deviceDetailForm);
        if (!event.defaultPrevented) leavePage(id);
      }}
    >
      {device === undefined && isShown && <Unknown id={id} />}
      {device !== undefined && (
        <Page onRefresh={load} refreshing={state === 'busy'}>
          <Warnings device={device} />
          <DeviceSummary device={device} />
          <DeviceActionButtons device={device} />
          <Settable device={device}>
            <DeviceSettings device={device} />
          </Settable>
          <RemoveDevice device={device} />
          <DeviceInformation device={device} />
        </Page>
      )}
    </Screen>
  );
}
