/*
 * Leads a hose timer either to a hub or to use over Bluetooth alone. Choosing Wi-Fi joins the one
 * hub at once, or opens the list of hubs where a tap joins. Choosing Bluetooth opens a warning
 * first, and only its confirmation calls `joinAlone`. The success screen then ends the
 * `network-connect` step.
 */
import { BluetoothOnlyWarning, showBluetoothOnlyWarning } from './bluetooth-only-warning';
import { NavItem, OutlineButton, Section, Text } from '@/components/core';
import { useRead, useTracked } from '@/db/core';
import type { Mesh } from '@/schema/records';
import { PagePicture } from '@/components/page/page-picture';
import { StepScreen } from '../../step-screen';
import { formatAddress } from '@/util/strings';
import { getBridgedMeshes } from '@/data/networking/meshes';
import { joinAlone } from '@/data/onboarding/network/network-connect';
import { joinHub } from '@/data/onboarding/network/hub';
import { navigate } from '@/lib/navigation';
import { nextStep } from '@/data/onboarding/runner';
import { useT } from '@/locales/core';

/** With one hub there is nothing to choose. */
function connectWifi(): void {
  // One mesh leaves `others` empty and is joined directly. Two give `others` a length of 1 and
  // open the list. With none `only` is undefined, which opens the list as well, then without
  // items.
  const [only, ...others] = getBridgedMeshes();
  if (only !== undefined && others.length === 0) void joinHub(only);
  else navigate('onboarding.network-connect.mesh-client-choose-device-group');
}

/** Whether a hose timer is reached through a hub or only from nearby. */
export function MeshClientHowToConnectScreen() {
  // The warning is rendered along with the step, because the outline button only opens it by its
  // id. `joinAlone` is therefore never called by that button itself.
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.connect-mesh.how-to-connect')}
      why={t('onboarding.connect-mesh.why')}
      next={{ label: t('onboarding.connect-mesh.connect-wifi'), logId: 'connect-hub', onPress: connectWifi }}
      others={
        <OutlineButton logId="connect-bluetooth" onPress={showBluetoothOnlyWarning}>
          {t('onboarding.connect-mesh.connect-bluetooth')}
        </OutlineButton>
      }
    >
      <PagePicture name="hub-and-hose-timer" />
      <BluetoothOnlyWarning onConnect={() => void joinAlone()} />
    </StepScreen>
  );
}

/**
 * One hub to tap. The name of the hub's device record wins over that of the mesh, and a general
 * word for a hub comes last. Since `??` passes over only null and undefined, an empty name would
 * count as a name.
 */
function MeshGroupItem({ mesh }: { readonly mesh: Mesh }) {
  const t = useT();
  // Hooks can't be called conditionally, so a mesh without a bridge id looks up the empty id
  // instead of skipping the read.
  const hub = useRead(['records', 'devices', mesh.bridge_device_id ?? '']);
  // Either undefined or an empty text means that there is no address to show, and the second line
  // is left out.
  const address = formatAddress(hub?.address);
  return (
    <NavItem logId="mesh-group" onPress={() => void joinHub(mesh)}>
      <Text style={['base-text', 'semibold']}>{hub?.name ?? mesh.name ?? t('device.name.bridge')}</Text>
      {address !== undefined && address !== '' && <Text style="text-muted">{address}</Text>}
    </NavItem>
  );
}

/** The person's hubs. */
export function MeshClientChooseDeviceGroupScreen() {
  const t = useT();
  // Read through `useTracked` because it is rendered, whereas `connectWifi` calls the same
  // function plainly at the moment of the press.
  const meshes = useTracked(getBridgedMeshes);
  return (
    <StepScreen
      question={t('onboarding.connect-mesh.select-group')}
      why={t('onboarding.connect-mesh.select-group-help')}
    >
      <Section>
        {meshes.map(mesh => (
          <MeshGroupItem key={mesh.id} mesh={mesh} />
        ))}
      </Section>
    </StepScreen>
  );
}

/** The hose timer belongs to its hub. */
export function MeshClientSuccessScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.connect-mesh.success-title')}
      why={t('onboarding.connect-mesh.success-text')}
      next={{
        label: t('onboarding.connect-mesh.configure-device'),
        // Ends the whole step, not just this screen: the runner decides what follows
        // `network-connect`.
        onPress: () => void nextStep('network-connect'),
      }}
    >
      <PagePicture name="hub-and-hose-timer" />
    </StepScreen>
  );
}
