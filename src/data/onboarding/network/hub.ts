import { type Stage, runStages, shownAt } from './run-stages';
import { introduce, linkByBluetooth, unlink } from './link';
import { learnFacts, restore, saveFacts, switchOn } from './facts';
import { BleFailure } from '@/lib/ble/core';
import type { Mesh } from '@/schema/records';
import { Trouble } from '@/data/networking/attempt';
import { attempt } from './attempt';
import { currentDevice } from './line';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { navigate } from '@/lib/navigation';
import { saveMembership } from './key';
import { undoSkip } from './skip';

/** The number by which the hub is known in its group. */
function hubNumberIn({ bridge_device_id, devices = [] }: Mesh): number | undefined {
  const hub = devices.find(({ device_id }) => device_id === bridge_device_id);
  return hub?.ble_device_id === undefined ? undefined : Number(hub.ble_device_id);
}

/**
 * What brings a hose timer into the group. The cloud hears of it last: it lists no timer there that the hub can't
 * reach.
 */
const stagesFor = (mesh: Mesh): readonly Stage[] => [
  {
    text: 'onboarding.connect-mesh.connecting',
    needs: 'device',
    run: signal => linkByBluetooth(mesh.ble_network_key, signal),
  },
  { text: 'onboarding.connect-mesh.joining', needs: 'device', run: () => introduce(hubNumberIn(mesh)) },
  { text: 'onboarding.connect-mesh.joining', needs: 'device', run: restore },
  { text: 'onboarding.connect-mesh.joining', needs: 'device', run: switchOn },
  { text: 'onboarding.connect-mesh.joining', needs: 'device', run: learnFacts },
  { text: 'onboarding.connect-mesh.saving-device-group', needs: 'cloud', run: saveFacts },
  {
    text: 'onboarding.connect-mesh.saving-device-group',
    needs: 'cloud',
    run: signal => saveMembership(mesh.id, {}, signal),
  },
];

/** Whether only a reset helps: the phone can link to the device, but it takes nothing in. */
function isStuck(failure: unknown): boolean {
  if (failure instanceof BleFailure) return ['factory-reset-needed', 'no-answer'].includes(failure.reason);
  const isLinked = isDeviceReady({ mac_address: currentDevice().mac_address ?? '' });
  return isLinked && failure instanceof Trouble && failure.silent === 'device';
}

/** Takes the hose timer into the group of that hub. */
export function joinHub(mesh: Mesh): Promise<void> {
  const stages = stagesFor(mesh);
  return attempt(shownAt(stages), async signal => {
    try {
      await runStages(stages, signal);
    } catch (failure) {
      if (signal.aborted || !isStuck(failure)) throw failure;
      await unlink();
      return () => navigate('onboarding.factory-reset-required');
    }
    undoSkip();
    return () => navigate('onboarding.network-connect.mesh-client-success');
  });
}
