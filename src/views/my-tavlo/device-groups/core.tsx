/*
 * Lists the device groups that have a hub, and opens the details of the one pressed. Rows are
 * drawn from stored meshes while a load is started on focus, so known groups needn't wait for the
 * network. The message for an empty list sits inside OnceLoaded, apart from the rows.
 */
import { EmptyList, HelpOn, OnceLoaded, Page, Row, Screen, Section } from '@/components/core';
import { formatAddress, joinPresent } from '@/util/strings';
import { groupName, groupStatus, groupsWithHub } from '@/data/networking/groups';
import type { Mesh } from '@/schema/records';
import { bridgeForMeshId } from '@/data/device';
import { loadMeshesOnce } from '@/data/networking/meshes';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/**
 * The name, hub and status are tracked separately, because they may rest on device records that
 * change while the mesh itself stays the same.
 */
function DeviceGroupRow({ mesh }: { readonly mesh: Mesh }) {
  const t = useT();
  const name = useTracked(() => groupName(mesh));
  const hub = useTracked(() => bridgeForMeshId(mesh.id));
  const status = useTracked(() => groupStatus(mesh));
  // A mesh without a device list counts as having 0 devices.
  const count = t('device-group-devices', mesh.devices?.length ?? 0);
  return (
    <Row
      logId="device-group"
      title={name}
      text={joinPresent(
        [
          formatAddress(hub?.address),
          joinPresent([status === undefined ? undefined : t(status), count], ' · '),
        ],
        '\n',
      )}
      onPress={() => navigate('my-tavlo.device-groups.details', { id: mesh.id })}
    />
  );
}

/** The hubs, each with the devices that reach the cloud through it. */
export function DeviceGroupsScreen() {
  const t = useT();
  // Only groups with a hub are counted, so the empty message can appear although other meshes are
  // stored.
  const groups = useTracked(groupsWithHub);
  return (
    <Screen focus={signal => void loadMeshesOnce(signal)}>
      <Page>
        {groups.length > 0 && (
          <Section>
            {groups.map(mesh => (
              <DeviceGroupRow key={mesh.id} mesh={mesh} />
            ))}
          </Section>
        )}
        <OnceLoaded type="meshes" params={undefined}>
          {groups.length === 0 && (
            <EmptyList title={t('device-groups.none')} text={t('device-groups.none.text')} />
          )}
        </OnceLoaded>
        <HelpOn topic="device-group" />
      </Page>
    </Screen>
  );
}
