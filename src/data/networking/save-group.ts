/*
 * Sends a mesh or a network topology to the cloud, creating it when the group has no id and
 * updating it otherwise. The record that comes back, not the one sent, is handed to the database
 * writer and returned to the caller.
 */
import type { Mesh, NetworkTopology } from '@/schema/records';
import { type Reader, kinds } from '@/db/reader';
import { type Saved, notSaved } from '@/data/form/saved';
import { create, update } from '@/lib/http';
import { read, writeMeshToDbAndMmkv, writeTopologyToDbAndMmkv } from '@/db/core';

type Unsaved<Group> = Omit<Group, 'id'> & { readonly id?: string };

/** Saves a group of devices in the cloud and keeps its answer. Rejects when the cloud doesn't take it. */
const saverOf =
  <Group extends { readonly id: string }>(
    type: 'mesh' | 'network_topology',
    reads: Reader<Group>,
    keep: (userId: string, group: Group) => unknown,
  ) =>
  async (group: Unsaved<Group>, signal?: AbortSignal): Promise<Group> => {
    // Read before the wait, so the answer is kept under the user who was signed in when saving
    // began.
    const userId = read('common.session.user_id', '');
    const send = group.id === undefined ? create : update;
    const answer: Saved<Group> | undefined = await send(type, group, {
      logTag: `save-${type}`,
      ...(signal && { signal }),
      reads,
      success: (record): Saved<Group> => ({ record }),
      error: notSaved,
    });
    // An abort during the request ends here, before anything is kept on the phone.
    signal?.throwIfAborted();
    if (answer?.record === undefined) throw answer?.failure ?? new Error(`No answer to the ${type}`);
    keep(userId, answer.record);
    return answer.record;
  };

export const saveMesh = saverOf<Mesh>('mesh', kinds.meshes, writeMeshToDbAndMmkv);
export const saveNetworkTopology = saverOf<NetworkTopology>(
  'network_topology',
  kinds.network_topologies,
  writeTopologyToDbAndMmkv,
);
