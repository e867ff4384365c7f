import { Button, EmptyList, Notice, Page, Screen, saveBeforeLeaving } from '@/components/core';
import { deviceDetailForm, takeOverPhoto } from '@/data/device/edit';
import { fetch, fetchOnce } from '@/data/fetch';
import { isConnected, isLowBattery } from '@/data/device';
import { read, useRead, useTracked } from '@/db/core';
import { DeviceActionButtons } from './action-buttons';
import { DeviceInformation } from './information';
import type { DeviceRecord } from '@/schema/device';
import { DeviceSettings } from './settings';
import { DeviceSummary } from './summary';
import { RemoveDevice } from './remove';
import type { RouteTable } from '@/schema/routes';
import { goBack } from '@/lib/navigation';
import { useState } from 'react';
import { useT } from '@/locales/core';

const soon = { minutes: 1 };

/** The newest of all that the page shows. What people have entered meanwhile stays. */
async function refresh(id: string, signal: AbortSignal): Promise<void> {
  const device = await fetch('device', id, { signal });
  if (signal.aborted || device === undefined) return;
  deviceDetailForm.refresh();
  const { network_topology_id, mesh_id } = device;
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
  const isReached = useTracked(() => isConnected(device));
  return (
    <>
      {!isReached && <Notice look="warning">{t('device-details.your-device-disconnected')}</Notice>}
      {isLowBattery(device) && <Notice look="warning">{t('device-details.low-battery')}</Notice>}
    </>
  );
}

/** One device: what it is called and where it stands, all that can be set of it, and what is known of it. */
export function DeviceDetailScreen({ id }: RouteTable['my-tavlo.device-detail']) {
  const t = useT();
  const device = useRead(['records', 'devices', id]);
  const [hasLooked, setLooked] = useState(false);
  const open = (signal: AbortSignal) => {
    const known = read(['records', 'devices', id]);
    if (known !== undefined) deviceDetailForm.open(known);
    void refresh(id, signal).then(() => {
      setLooked(true);
      const found = read(['records', 'devices', id]);
      if (known === undefined && found !== undefined && !signal.aborted) deviceDetailForm.open(found);
    });
  };
  return (
    <Screen
      focus={(_params, signal) => open(signal)}
      beforeRemove={event => {
        takeOverPhoto();
        saveBeforeLeaving(event, deviceDetailForm);
      }}
    >
      {device === undefined && hasLooked && (
        <Page footer={<Button onPress={() => void goBack()}>{t('back')}</Button>}>
          <EmptyList picture="outdoor-timer" title={t('device-details.gone')} />
        </Page>
      )}
      {device !== undefined && (
        <Page>
          <Warnings device={device} />
          <DeviceSummary device={device} />
          <DeviceActionButtons device={device} />
          <DeviceSettings device={device} />
          <RemoveDevice device={device} />
          <DeviceInformation device={device} />
        </Page>
      )}
    </Screen>
  );
}
