/*
 * Shows one device group: its hub first, then its members, each with its connection state and some
 * further lines. Everything on the page is read from stored records by the mesh id. When the
 * screen is fresh, the mesh is fetched and then its devices, and the tracked reads pick up what
 * changed.
 */
import { Page, Row, Screen, Section, StatusIcon, Text } from '@/components/core';
import { batteryPercent, bridgeForMeshId, getRunModeString } from '@/data/device';
import { fetch, fetchOnce } from '@/data/fetch';
import { formatAddress, joinPresent } from '@/util/strings';
import { groupMembers, groupName } from '@/data/networking/groups';
import { useRead, useTracked } from '@/db/core';
import { DeviceImage } from '@/components/device/device-image';
import type { DeviceRecord } from '@/schema/device';
import type { RouteTable } from '@/schema/routes';
import { formatWhen } from '@/util/time';
import { inBatches } from '@/data/fetch/in-batches';
import { useFreshScreen } from '@/components/hooks/fresh';
import { useT } from '@/locales/core';

interface GroupedDeviceProps {
  readonly device: DeviceRecord;
  /** What else there is to say of it. */
  readonly lines: readonly (string | undefined)[];
}

/**
 * Kept outside the component so that every render passes the same object.
 */
const pictureSize = { width: 44, height: 44 };

function GroupedDevice({ device, lines }: GroupedDeviceProps) {
  const t = useT();
  const { name, last_connected_at: lastConnected, is_connected: isOnline } = device;
  // The order is the order of the lines in the row. An offline hub gives 'disconnected', its
  // address, then when it was last connected. That time is left out for a device that is online,
  // and when it isn't known. If the connection state itself is unknown, the first line is missing
  // but the time may still show.
  const told = [
    isOnline === undefined ? undefined : t(isOnline ? 'connected' : 'disconnected'),
    ...lines,
    isOnline === true || lastConnected === undefined
      ? undefined
      : t('last-connected', formatWhen(lastConnected)),
  ];
  return (
    <Row
      left={<DeviceImage device={device} useDefaultImage style={pictureSize} />}
      title={name ?? t('device.name.generic')}
      text={joinPresent(told, '\n')}
      right={<StatusIcon device={device} />}
    />
  );
}

/** The devices are told anew, too: the page says how they are. */
async function refresh(id: string, signal: AbortSignal): Promise<void> {
  // The mesh has to come first, because its answer names the devices to fetch. If nothing comes
  // back, the list is empty and no device is asked for.
  const { devices = [] } = (await fetch('mesh', id, { signal })) ?? {};
  // Works through the devices in batches rather than asking for all of them at once. The same
  // signal goes to the batching and to each request, so one abort reaches both.
  await inBatches(devices, signal, ({ device_id }) => fetchOnce('device', device_id, { signal, minutes: 1 }));
}

/** A hub, and the devices that reach the cloud through it. */
export function DeviceGroupDetailsScreen({ id }: RouteTable['my-tavlo.device-groups.details']) {
  const t = useT();
  const mesh = useRead(['records', 'meshes', id]);
  // Looked up by the route's id and not through the mesh record, so the hub doesn't depend on the
  // mesh being stored.
  const hub = useTracked(() => bridgeForMeshId(id));
  // Until the mesh is stored there are no members, and their section is left out; the name below
  // is blank for the same reason.
  const members = useTracked(() => (mesh === undefined ? [] : groupMembers(mesh)));
  const name = useTracked(() => (mesh === undefined ? '' : groupName(mesh)));
  useFreshScreen(signal => void refresh(id, signal));
  const battery = (device: DeviceRecord) => {
    // Compared with undefined so that an empty battery still shows as 0. A reading of 56.6 is
    // shown as 57.
    const percent = batteryPercent(device);
    return percent === undefined
      ? undefined
      : t('flood-sensor.battery', t('percent-format', Math.round(percent)));
  };
  return (
    <Screen>
      <Page>
        <Text accessibilityRole="header" style={['h1', 'pv-10']}>
          {name}
        </Text>
        {hub && (
          <Section title={t('device.name.bridge')}>
            <GroupedDevice device={hub} lines={[formatAddress(hub.address)]} />
          </Section>
        )}
        {members.length > 0 && (
          <Section title={t('device-groups.members')}>
            {members.map(device => (
              <GroupedDevice
                key={device.id}
                device={device}
                lines={[battery(device), t('device-groups.run-mode', getRunModeString(device))]}
              />
            ))}
          </Section>
        )}
      </Page>
    </Screen>
  );
}
