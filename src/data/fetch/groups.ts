/*
 * Fetches meshes and network topologies through one shared routine, set up once for each kind with
 * its names, its reader and its place in the store. Whole lists come from a single search, while
 * groups known by id are asked for one by one in batches. Either way the answers go into the store
 * through the same step, and then the fetch is recorded.
 */
import type { Mesh, NetworkTopology } from '@/schema/records';
import { type QueryParams, findOne, search } from '@/lib/http';
import { type Reader, kinds, list } from '@/db/reader';
import { failed, mapById, recordFetch } from '@/data/fetch-times';
import { inBatches } from './in-batches';
import { read } from '@/db/core';
import { takeIn } from './take-in';
import { warn } from '@/util/log';

/** Groups of devices of one kind. */
interface GroupKind<Group> {
  readonly type: 'meshes' | 'network_topologies';
  readonly one: 'mesh' | 'network_topology';
  readonly warning: string;
  readonly reader: Reader<Group>;
  /**
   * A function, so that the store is read when answers are taken in and not once when the module
   * loads.
   */
  readonly stored: () => Readonly<Record<string, Group>>;
}

function groupFetches<Group extends { readonly id: string }>({
  type,
  one,
  warning,
  reader,
  stored,
}: GroupKind<Group>) {
  const words = (name: string) => name.replace('_', ' ');
  // Replaces the first underscore only, which is enough for these names: network_topologies gives
  // fetch-network-topologies.
  const tag = (name: string) => `fetch-${name.replace('_', '-')}`;
  // Read anew at each call, because the session's user can change while the app runs.
  const owner = () => `users.${read('common.session.user_id')}`;

  const take = (groups: readonly Group[], complete?: readonly string[]) =>
    takeIn({ type, stored: stored(), came: mapById(groups), ownerOf: owner, complete });

  /** Every group of the person, or those that the query names; only the former tells which are gone. */
  function fetchAll(params: QueryParams | undefined, signal: AbortSignal) {
    warn(warning);
    // Missing params and an empty object both count as asking for everything.
    const isEverything = Object.keys(params ?? {}).length === 0;
    return search(type, params ?? {}, {
      logTag: tag(type),
      signal,
      reads: list(reader),
      success: groups => {
        const came = mapById(groups);
        // A narrower query passes an empty list, so that groups missing from its answer don't
        // count as gone.
        take(groups, isEverything ? [owner()] : []);
        recordFetch(type, params, ...Object.keys(came));
        return came;
      },
      error: failed(type, params, `Error fetching ${words(type)}`),
    });
  }

  /** The groups of these ids, as far as the cloud gives them. */
  const fetchSome = (ids: readonly string[], signal: AbortSignal) =>
    inBatches(
      ids,
      signal,
      id =>
        findOne(one, id, {
          logTag: tag(one),
          signal,
          reads: reader,
          // Nothing is stored here: the whole batch is written in one step below.
          success: group => group,
          error: failed(one, id, `Error fetching ${words(one)} with`, { id }),
        }),
      groups => {
        take(groups);
        // Requests that failed are already filtered out, so only ids that really came are
        // recorded.
        recordFetch(type, ...groups.map(({ id }) => id));
      },
    );

  return { fetchAll, fetchSome };
}

const meshes = groupFetches<Mesh>({
  type: 'meshes',
  one: 'mesh',
  warning:
    'You fetching all meshes for this user.  This is potentially hundreds of records.  Be kind to the server!',
  reader: kinds.meshes,
  stored: () => read('records.meshes', {}),
});

const topologies = groupFetches<NetworkTopology>({
  type: 'network_topologies',
  one: 'network_topology',
  warning:
    'You fetching all network topologies for this user!  This is potentially hundreds of records.  Be kind to the server!',
  reader: kinds.network_topologies,
  stored: () => read('records.network_topologies', {}),
});

export const fetchMeshes = meshes.fetchAll;
export const fetchNetworkTopologies = topologies.fetchAll;

type Id = string | null | undefined;

/** Many devices belong to no group: there is nothing to ask for then. */
const idsOf = (id: Id) => (typeof id === 'string' && id !== '' ? [id] : []);

/**
 * At most one id goes in, so the first answer is the group, or undefined without an id, after a
 * failure or on an abort.
 */
export const fetchMesh = async (id: Id, signal: AbortSignal) =>
  (await meshes.fetchSome(idsOf(id), signal))[0];

export const fetchNetworkTopology = async (id: Id, signal: AbortSignal) =>
  (await topologies.fetchSome(idsOf(id), signal))[0];

/** The groups of these ids, or of every device that the app knows. */
export async function fetchMeshesForMeshIds(
  params: { readonly ids: readonly string[] } | undefined,
  signal: AbortSignal,
): Promise<undefined> {
  // Devices often share a mesh, and the set asks for each once: meshes a, a and b make two
  // requests.
  const known = Object.values(read('records.devices', {})).flatMap(device => idsOf(device.mesh_id));
  const ids = params?.ids ?? [...new Set(known)];
  const found = await meshes.fetchSome(ids, signal);
  // One group found is enough to record the fetch, and so is having nothing to ask for; when every
  // request failed, nothing is recorded.
  if (found.length > 0 || ids.length === 0) recordFetch('meshes-for-mesh-ids', { ids });
}
