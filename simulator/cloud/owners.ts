import { type Tables, newId } from './tables';
import type { DeviceRecord } from '@/schema/device';
import { leaveGroups } from './groups';

/** Owners stand among those who may use their device. */
export function enterOwner({ users, device_authorizations: table }: Tables, device: DeviceRecord): void {
  const { id: device_id, user_id } = device;
  const owner = users.find(user_id ?? '');
  if (!owner || table.all.some(one => one.device_id === device_id && one.user_id === user_id)) return;
  const { first_name, last_name, email } = owner;
  table.put({
    id: newId(),
    device_id,
    user_id: owner.id,
    first_name,
    last_name,
    user: { first_name, last_name, email },
    abilities: { manage_users: true, control_device: true, control_derovive: true },
  });
}

/** The device belongs to somebody else from now on: whoever could use it before no longer can. */
export function handOver(tables: Tables, { id }: DeviceRecord, user_id: string): void {
  leaveGroups(tables, id);
  tables.device_authorizations.removeWhere(({ device_id }) => device_id === id);
  const left = { mesh_id: null, network_topology_id: null, device_gateway_topic: undefined };
  enterOwner(tables, tables.devices.merge(id, { ...left, user_id }));
}
