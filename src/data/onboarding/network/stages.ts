/*
 * Lists in order what runStages does to get a device ready, with the rules that decide which
 * stages a given device goes through. A stage's rule is asked again when its turn comes, so it
 * sees what earlier stages have changed. The order matters: the key is chosen before the Bluetooth
 * link that is given it, and the questions to the device follow the link. A failure in one stage
 * keeps the later ones from running in that pass.
 */
import { canJoinHub, chooseKey, hasOwnMesh, joinNetwork, networkState, saveKey, saveOwnMesh } from './key';
import { introduce, linkByBluetooth, linkByTcp } from './link';
import { learnFacts, learnPrograms, performApScan, restore, saveFacts, switchOn, tellHost } from './facts';
import type { DeviceKeyword } from '@/models/device-models';
import type { Situation } from '../runner';
import type { Stage } from './run-stages';
import { TimedOut } from '@/util/waiting';
import { deviceIsa } from '@/models/device-models';
import { loadMeshes } from '@/data/networking/meshes';

type Rule = (situation: Situation) => boolean;

/**
 * One matching keyword is enough; with none given, the rule never applies.
 */
const isAny =
  (...keywords: readonly DeviceKeyword[]) =>
  ({ device }: Situation): boolean =>
    keywords.some(keyword => deviceIsa(device, keyword));

const both =
  (one: Rule, other: Rule): Rule =>
  situation =>
    one(situation) && other(situation);

const not =
  (rule: Rule): Rule =>
  situation =>
    !rule(situation);

/** The first timers with Wi-Fi have no Bluetooth, but a Wi-Fi of their own. */
const hasOwnWifi = isAny('comm-model/wifi-json');

/** Hose timers that can join a hub are linked once people have chosen one. */
const isLinkedNow = ({ device }: Situation) => device !== undefined && !canJoinHub(device);

/**
 * A device that can do Wi-Fi still skips the scan when its flow takes it onto a cable, a mobile
 * network or Bluetooth alone.
 */
const joinsWifi: Rule = ({ device, flowIsa }) =>
  deviceIsa(device, 'comm-model/wifi') &&
  !flowIsa('onboarding/ethernet-flow') &&
  !flowIsa('onboarding/cellular-flow') &&
  !flowIsa('onboarding/bt-only-flow');

/** People can type the name of their network, or let the device look again. */
async function scanOrGoOn(signal: AbortSignal): Promise<void> {
  try {
    await performApScan(signal);
  } catch (failure) {
    // Only a scan that runs out of time counts as done. Anything else, an abort included, goes on
    // to runStage, which ends the pass.
    if (!(failure instanceof TimedOut)) throw failure;
  }
}

/**
 * Stages with the same text show as one line of progress. `needs` decides who is called silent
 * when a stage fails, so stages that show the device's text but wait for the cloud override it
 * after the spread.
 */
const getReady = { text: 'onboarding.network-connected.loading-network-info', needs: 'cloud' } as const;
const connect = { text: 'onboarding.network-connected.connecting-to-device', needs: 'device' } as const;
const askIt = { text: 'onboarding.network-connected.retrieving-device-info', needs: 'device' } as const;
const scan = { text: 'onboarding.network-connected.scanning-for-wi-fi', needs: 'device' } as const;

/** What makes a new device ready for its network. */
export const preloadStages: readonly Stage[] = [
  { ...getReady, applies: isAny('device-feature/uses-mesh'), run: loadMeshes },
  // The phone of somebody in a timer's own Wi-Fi may not reach the cloud.
  {
    ...getReady,
    applies: both(isAny('device-model/sprinkler-timer'), not(hasOwnWifi)),
    run: learnPrograms,
  },
  { ...getReady, run: chooseKey },
  { ...getReady, applies: isAny('device-feature/ble-key-on-device'), run: saveKey },
  { ...getReady, applies: ({ device }) => device !== undefined && hasOwnMesh(device), run: saveOwnMesh },
  {
    ...connect,
    applies: both(isLinkedNow, not(hasOwnWifi)),
    // The key is read when the stage runs, not when the list is built: by then the earlier stages
    // have had their turn.
    run: signal => linkByBluetooth(networkState()['network-key'], signal),
  },
  { ...connect, applies: hasOwnWifi, run: linkByTcp },
  { ...askIt, applies: both(isLinkedNow, isAny('comm-model/ble-mesh')), run: () => introduce() },
  { ...askIt, applies: isLinkedNow, run: restore },
  { ...askIt, applies: isLinkedNow, run: switchOn },
  { ...askIt, applies: isLinkedNow, run: learnFacts },
  { ...askIt, needs: 'cloud', applies: both(isLinkedNow, not(hasOwnWifi)), run: saveFacts },
  {
    ...askIt,
    applies: isAny('comm-model/wifi', 'comm-model/ethernet', 'comm-model/cellular'),
    run: tellHost,
  },
  { ...askIt, needs: 'cloud', applies: isAny('device-feature/uses-network-topology'), run: joinNetwork },
  { ...scan, applies: joinsWifi, run: scanOrGoOn },
];
