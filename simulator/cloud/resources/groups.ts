import { type ApiRoutes, type MemberCall, resource } from '../resource';
import { mayUse } from '../access';

interface Group {
  readonly user_id?: string;
  readonly devices?: readonly { readonly device_id: string }[];
  readonly bridge_devices?: readonly { readonly device_id: string }[];
}

/** A group of devices that speak with each other: whoever may use one of them sees it. */
const sees = ({ world: { tables }, user }: MemberCall, group: Group) =>
  group.user_id === user.id ||
  [...(group.devices ?? []), ...(group.bridge_devices ?? [])].some(({ device_id: id }) =>
    mayUse(tables, user, tables.devices.find(id)),
  );

const isOwn = ({ user }: MemberCall, group: Group) => group.user_id === user.id;

const accepts = ({ user }: MemberCall, fields: object, before?: Group) => ({
  ...fields,
  user_id: before?.user_id ?? user.id,
});

/** Whoever joined or left has another way to the cloud, or none. */
const saved = ({ world }: MemberCall) => world.devices.follow();

export const groupRoutes: ApiRoutes = {
  ...resource({ table: 'meshes', type: 'mesh', sees, changes: isOwn, accepts, saved }),
  ...resource({
    table: 'network_topologies',
    type: 'network_topology',
    sees,
    changes: isOwn,
    accepts,
    saved,
  }),
};
