import { Page, Row, Screen, Section, StatusIcon, Text } from '@/components/core';
import { batteryPercent, bridgeForMeshId, getRunModeString } from '@/data/device';
import { formatAddress, joinPresent } from '@/util/strings';
import { groupMembers, groupName } from '@/data/networking/groups';
import { useRead, useTracked } from '@/db/core';
import { DeviceImage } from '@/components/device/device-image';
import type { DeviceRecord } from '@/schema/device';
import type { RouteTable } from '@/schema/routes';
import { fetch } from '@/data/fetch';
import { formatWhen } from '@/util/time';
import { loadHubs } from '@/data/networking/meshes';
import { useT } from '@/locales/core';

interface GroupedDeviceProps {
  readonly device: DeviceRecord;
  /** What else there is to say of it. */
  readonly lines: readonly (string | undefined)[];
}

const pictureSize = { width: 44, height: 44 };

function GroupedDevice({ device, lines }: GroupedDeviceProps) {
  const t = useT();
  const { name, last_connected_at: lastConnected, is_connected: isOnline } = device;
  const told = [
    isOnline === undefined ? undefined : t(isOnline ? 'home.online' : 'home.offline'),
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

async function refresh(id: string, signal: AbortSignal): Promise<void> {
  const mesh = await fetch('mesh', id, { signal });
  if (signal.aborted) return;
  await loadHubs(mesh?.devices?.map(({ device_id }) => device_id) ?? [], signal);
}

/** A hub, and the devices that reach the cloud through it. */
export function DeviceGroupDetailsScreen({ id }: RouteTable['my-tavlo.device-groups.details']) {
  const t = useT();
  const mesh = useRead(['records', 'meshes', id]);
  const hub = useTracked(() => bridgeForMeshId(id));
  const members = useTracked(() => (mesh === undefined ? [] : groupMembers(mesh)));
  const name = useTracked(() => (mesh === undefined ? '' : groupName(mesh)));
  const battery = (device: DeviceRecord) => {
    const percent = batteryPercent(device);
    return percent === undefined
      ? undefined
      : t('flood-sensor.battery', t('percent-format', Math.round(percent)));
  };
  return (
    <Screen focus={(_params, signal) => void refresh(id, signal)}>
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
