import { Gone, Refusal } from '@/data/form/saved';
import { type Membership, hubIn, joinGroup, leaveGroup, linkAsMember, membershipIn } from './membership';
import { clear, read, showModal, write, writeMeshToDbAndMmkv } from '@/db/core';
import { error, print } from '@/util/log';
import { goBack, topScreen } from '@/lib/navigation';
import { BleFailure } from '@/lib/ble/core';
import type { DeviceRecord } from '@/schema/device';
import type { Mesh } from '@/schema/records';
import type { MoveProblem } from '@/schema/forms/devices';
import { compactMap } from '@/util/collection';
import { fetch } from '@/data/fetch';
import { generateMeshDeviceId } from '@/data/networking/meshes';
import { leaveNetworks } from './network/line';
import { metaWateringStatus } from '@/data/watering-status';
import { readUntil } from '@/lib/socket';
import { saveMesh } from '@/data/networking/save-group';
import { send } from '@/lib/websocket/core';
import { showWhile } from '@/data/form';
import { withinSession } from '@/data/within-session';

/** The dialog that tells that a device moves, and the one that tells why it hasn't. */
export const movingModal = 'changing-mesh-group';
export const moveFailedModal = 'device-group-modal';

class MoveFailure extends Error {
  readonly problem: MoveProblem;

  constructor(problem: MoveProblem, cause?: unknown) {
    super(`The device has not moved: ${problem}`, { cause });
    this.problem = problem;
  }
}

const isMember = (mesh: Mesh | undefined, { id }: DeviceRecord) =>
  mesh?.devices?.some(({ device_id }) => device_id === id) === true;

/** The group with the device in it, as the cloud has it then; undefined when the cloud refuses that. */
async function enter(device: DeviceRecord, target: Mesh, signal: AbortSignal): Promise<Mesh | undefined> {
  const newest = (await fetch('mesh', target.id, { signal })) ?? target;
  signal.throwIfAborted();
  const others = newest.devices?.filter(({ device_id }) => device_id !== device.id) ?? [];
  const member = { device_id: device.id, ble_device_id: String(generateMeshDeviceId()) };
  try {
    return await saveMesh({ ...newest, devices: [...others, member] }, signal);
  } catch (failure) {
    signal.throwIfAborted();
    if (failure instanceof Refusal || failure instanceof Gone) return undefined;
    print('Whether the device has moved is not known:', failure);
    const now = await fetch('mesh', target.id, { signal });
    if (now === undefined) throw new MoveFailure('unfinished', failure);
    return isMember(now, device) ? now : undefined;
  }
}

/** The app's own records, until the cloud tells more. */
function noteMove({ id }: DeviceRecord, from: Mesh | undefined, to: Mesh): void {
  if (read(['records', 'devices', id]) !== undefined) write(['records', 'devices', id, 'mesh_id'], to.id);
  if (from === undefined) return;
  const devices = from.devices?.filter(({ device_id }) => device_id !== id) ?? [];
  writeMeshToDbAndMmkv(read('common.session.user_id', ''), { ...from, devices });
}

const askTimes = 6;
const askEveryMs = 10_000;

/** The hub may need a while until it hears the new device. */
async function waitForHub({ id }: DeviceRecord, signal: AbortSignal): Promise<void> {
  for (let times = 1; ; times += 1) {
    try {
      // The cloud goes on listening where the device was.
      await send({ event: 'subscribe_device', device_id: id });
      await readUntil('websocket', ({ device_id }) => device_id === id, {
        timeoutMs: askEveryMs,
        signal,
        send: () => send({ event: 'get_device_status_info', device_id: id }),
      });
      return;
    } catch (failure) {
      signal.throwIfAborted();
      if (times === askTimes) throw new MoveFailure('not-heard', failure);
    }
  }
}

interface Plan {
  readonly device: DeviceRecord;
  readonly from: Mesh | undefined;
  readonly to: Mesh;
}

/** All that the move needs, as the cloud has it now. Nothing has happened to the device yet. */
async function prepare(deviceId: string, meshId: string, signal: AbortSignal): Promise<Plan> {
  const [device, to] = await Promise.all([
    fetch('device', deviceId, { signal }),
    fetch('mesh', meshId, { signal }),
  ]);
  const from = device?.mesh_id === to?.id ? undefined : await fetch('mesh', device?.mesh_id, { signal });
  signal.throwIfAborted();
  if (device === undefined || to === undefined) throw new MoveFailure('not-loaded');
  const hasGroup = typeof device.mesh_id === 'string' && device.mesh_id !== to.id;
  if (hasGroup && membershipIn(from, device) === undefined) throw new MoveFailure('not-loaded');
  if (to.ble_network_key === undefined || hubIn(to) === undefined) throw new MoveFailure('no-hub');
  // Between two groups nobody could stop the water.
  if (metaWateringStatus(device).isWatering) throw new MoveFailure('watering');
  return { device, from, to };
}

/** Links to the device in its group. False when it has left that already: an earlier try may have broken off then. */
async function reachIn(former: Membership, device: DeviceRecord, signal: AbortSignal): Promise<boolean> {
  try {
    await linkAsMember(device, former, signal);
    return true;
  } catch (cause) {
    signal.throwIfAborted();
    if (cause instanceof BleFailure && cause.reason === 'was-reset') return false;
    throw new MoveFailure('out-of-reach', cause);
  }
}

/** Resolves with the group in which the device is then, for the cloud; the device itself has none yet. */
async function changeGroup({ device, from, to }: Plan, signal: AbortSignal): Promise<Mesh> {
  const former = membershipIn(from, device);
  const isInGroup = former !== undefined && (await reachIn(former, device, signal));
  let entered: Mesh | undefined;
  let cause: unknown;
  try {
    if (isInGroup) await leaveGroup(device, signal);
    entered = await enter(device, to, signal);
  } catch (failure) {
    signal.throwIfAborted();
    if (failure instanceof MoveFailure) throw failure;
    cause = failure;
  }
  if (entered !== undefined) return entered;
  if (former !== undefined) {
    await joinGroup(device, former, signal).catch(failure => {
      throw new MoveFailure('unfinished', failure);
    });
  }
  throw new MoveFailure('put-back', cause);
}

async function move(deviceId: string, meshId: string, signal: AbortSignal): Promise<void> {
  const plan = await prepare(deviceId, meshId, signal);
  const { device, from, to } = plan;
  // An earlier try may have come so far.
  const group = device.mesh_id === to.id ? to : await changeGroup(plan, signal);
  noteMove(device, from, group);
  const membership = membershipIn(group, device);
  if (membership === undefined) throw new MoveFailure('unfinished');
  await joinGroup(device, membership, signal).catch(cause => {
    signal.throwIfAborted();
    throw new MoveFailure('unfinished', cause);
  });
  await waitForHub(device, signal);
  void fetch('device', device.id);
}

let isMoving = false;

/**
 * Moves a hose timer to the group of another hub. The phone has to be near it. What the cloud refuses leaves the timer
 * in its old group; what breaks off later can be tried again, and is made up for by the next Bluetooth link.
 */
export async function moveToDeviceGroup(deviceId: string, meshId: string): Promise<void> {
  if (isMoving) return;
  isMoving = true;
  clear('forms.group-move');
  const work = withinSession(undefined, async signal => {
    try {
      await move(deviceId, meshId, signal);
      return undefined;
    } catch (failure) {
      if (signal.aborted) return undefined;
      error('moving to new device group!', failure);
      return failure instanceof MoveFailure ? failure.problem : 'unfinished';
    } finally {
      isMoving = false;
      if (!signal.aborted) leaveNetworks(deviceId);
    }
  });
  const problem = await showWhile(movingModal, work);
  if (problem !== undefined) {
    write('forms.group-move', compactMap({ device_id: deviceId, mesh_id: meshId, problem }));
    showModal(moveFailedModal);
  } else if (topScreen() === 'my-tavlo.device-detail.move-to-device-group') goBack();
}
