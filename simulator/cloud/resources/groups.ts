import { type ApiRoutes, type MemberCall, resource } from '../resource';
import { followMesh } from '../groups';
import { mayControl } from '../access';
import { notAuthorized } from '../refusal';

interface Group {
  readonly user_id?: string;
  readonly devices?: readonly { readonly device_id: string }[];
  readonly bridge_devices?: readonly { readonly device_id: string }[];
}

const membersOf = ({ world: { tables } }: MemberCall, { devices = [], bridge_devices = [] }: Group) =>
  [...devices, ...bridge_devices].flatMap(({ device_id: id }) => tables.devices.find(id) ?? []);

/** A group of devices that speak with each other: whoever may control one of them needs its key. */
const sees = (call: MemberCall, group: Group) =>
  group.user_id === call.user.id ||
  membersOf(call, group).some(device => mayControl(call.world.tables, call.user, device));

const isOwn = ({ user }: MemberCall, group: Group) => group.user_id === user.id;

/** People group their own devices only. */
function accepts(call: MemberCall, fields: Group, before?: Group) {
  const user_id = before?.user_id ?? call.user.id;
  if (membersOf(call, fields).some(device => device.user_id !== user_id)) throw notAuthorized(403);
  return { ...fields, user_id };
}

/** Whoever joined or left has another way to the cloud, or none. */
const saved = ({ world }: MemberCall) => world.devices.follow();

export const groupRoutes: ApiRoutes = {
  ...resource({
    table: 'meshes',
    type: 'mesh',
    sees,
    changes: isOwn,
    accepts,
    saved: (call, mesh) => {
      followMesh(call.world.tables, mesh);
      saved(call);
    },
  }),
  ...resource({
    table: 'network_topologies',
    type: 'network_topology',
    sees,
    changes: isOwn,
    accepts,
    saved,
  }),
};
