/*
 * Lets people share a device by means of a short code. A POST leaves an open record that lacks one
 * half: a wish knows the person but no device, an invitation knows the device but no person. The
 * other party then sends the code in a PUT without an id, and `complete` fills in the missing half
 * of that same record.
 */
import { type ApiRoutes, type MemberCall, resource, unwrap } from '../resource';
import { badField, notAuthorized, notFound } from '../refusal';
import { mayManage, mayUse } from '../access';
import type { DeviceAuthorization } from '@/schema/records';
import type { Fields } from '../../http/fields';
import { randomBytes } from 'node:crypto';

/**
 * Three bytes make six hex digits: 10, 243 and 28 become "0AF31C".
 */
const newCode = () => randomBytes(3).toString('hex').toUpperCase();

/**
 * Part of a record is enough, so that a bare device id can be checked before there is a full
 * record.
 */
const manages = ({ world: { tables }, user }: MemberCall, { device_id: id }: Partial<DeviceAuthorization>) =>
  mayManage(tables, user, tables.devices.find(id ?? ''));

/** Nobody can take a device from its owner: it is removed, or taken over. */
const isOwners = ({ world: { tables } }: MemberCall, { device_id, user_id }: DeviceAuthorization) =>
  user_id !== undefined && tables.devices.find(device_id)?.user_id === user_id;

const isOwn = ({ user }: MemberCall, record: DeviceAuthorization) => record.user_id === user.id;

/** Whoever may use a device reads whose it is. */
const isOwnerOfUsed = (call: MemberCall, record: DeviceAuthorization) =>
  isOwners(call, record) &&
  mayUse(call.world.tables, call.user, call.world.tables.devices.find(record.device_id));

function accepts(call: MemberCall, fields: Fields, before?: DeviceAuthorization): Fields {
  // A later change reaches the abilities alone; person and device stay as they were.
  if (before) return { abilities: fields.abilities ?? before.abilities };
  const { device_id: device, user_id, abilities } = fields;
  const code = { authorization_code: newCode(), abilities };
  // Without a device it is a wish for access: whoever manages a device grants it with the code.
  if (typeof device !== 'string' || device === '') {
    if (user_id !== call.user.id) throw badField('user_id', 'must say who wants access');
    return { ...code, device_id: '', user_id };
  }
  if (!manages(call, { device_id: device })) throw notAuthorized(403);
  // A `user_id` that was sent is dropped here, because `complete` takes a record with one for a
  // wish.
  return { ...code, device_id: device };
}

/** One of the two people made the code, the other sends it: then it is known who may use which device. */
function complete(call: MemberCall) {
  const { tables } = call.world;
  const sent = unwrap(call, 'device_authorization', 'device_authorizations');
  const code = sent.authorization_code;
  // Completed records have no code, so without the first check a request that lacks a code would
  // match one of them.
  const open = tables.device_authorizations.all.find(
    one => one.authorization_code !== undefined && one.authorization_code === code,
  );
  if (!open) throw notFound();
  const deviceId = open.device_id === '' ? sent.device_id : open.device_id;
  const grants = open.user_id !== undefined;
  if (typeof deviceId !== 'string') throw badField('device_id', "can't be blank");
  if (grants && !manages(call, { device_id: deviceId })) throw notAuthorized(403);
  // A wish goes to the person who made it, an invitation to whoever sends its code.
  const holder = grants ? tables.users.find(open.user_id) : call.user;
  if (!holder) throw notFound();
  const { id, first_name, last_name, email } = holder;
  const isEarlier = (one: DeviceAuthorization) => one.device_id === deviceId && one.user_id === id;
  // This must come before the removal below, which would otherwise delete the owner's own entry
  // and leave a lesser one.
  if (tables.device_authorizations.all.some(one => isEarlier(one) && isOwners(call, one))) {
    throw badField('authorization_code', 'belongs to a device of your own');
  }
  // A new grant replaces the person's earlier one for this device instead of standing beside it.
  tables.device_authorizations.removeWhere(one => one !== open && isEarlier(one));
  // For a wish the abilities come from the manager's request, not from what the wish asked for.
  return tables.device_authorizations.merge(open.id, {
    device_id: deviceId,
    user_id: id,
    first_name,
    last_name,
    user: { first_name, last_name, email },
    abilities: (grants ? sent.abilities : open.abilities) ?? { control_device: true },
    authorization_code: undefined,
  });
}

export const authorizationRoutes: ApiRoutes = {
  ...resource({
    table: 'device_authorizations',
    type: 'device_authorization',
    sees: (call, record) => isOwn(call, record) || manages(call, record) || isOwnerOfUsed(call, record),
    changes: (call, record) => manages(call, record) && !isOwners(call, record),
    // People may give up their own access without managing the device.
    removes: (call, record) => (isOwn(call, record) || manages(call, record)) && !isOwners(call, record),
    accepts,
  }),
  'PUT /device_authorizations': complete,
};
