import { type ApiRoutes, type MemberCall, unwrap } from '../resource';
import type { User } from '@/schema/records';
import { notAuthorized } from '../refusal';
import { turnValve } from '../valves';

/** Everything under a person's id is for that person alone. */
function own({ user, params }: MemberCall): string {
  if (params.user_id !== user.id) throw notAuthorized(403);
  return user.id;
}

const unlink = (call: MemberCall, link: 'has_flume' | 'has_derovive'): User =>
  call.world.tables.users.merge(own(call), { [link]: false });

/** A person's consent is asked on a page of the partner. */
const consent = (call: MemberCall, partner: string) => ({
  location: `${call.world.url}/consent/${partner}/${own(call)}`,
});

const isOf =
  (userId: string) =>
  (record: object): boolean =>
    'user_id' in record && record.user_id === userId;

export const partnerRoutes: ApiRoutes = {
  'GET /flume/auth/:user_id': call => consent(call, 'flume'),
  'DELETE /flume/auth/:user_id': call => unlink(call, 'has_flume'),
  'GET /flume/:user_id/locations': call => {
    const found = call.world.tables.flume_locations.all.filter(isOf(own(call)));
    return call.user.has_flume === true ? found : [];
  },

  'GET /derovive/auth/:user_id': call => consent(call, 'derovive'),
  'DELETE /derovive/auth/:user_id': call => unlink(call, 'has_derovive'),
  'GET /derovive/:user_id/locations': call => {
    const found = call.world.tables.derovive_locations.all.filter(isOf(own(call)));
    return call.user.has_derovive === true ? found : [];
  },
  'GET /derovive/:user_id/configs': call => call.world.tables.derovive_configs.all.filter(isOf(own(call))),
  'PUT /derovive/:user_id/config': call => {
    const { derovive_configs: table } = call.world.tables;
    const user_id = own(call);
    return table.merge(table.all.find(isOf(user_id))?.id, { ...unwrap(call, 'config'), user_id });
  },
  'POST /derovive/:user_id/locations/:uid/devices/:valve/command': call => {
    const { uid: place, valve } = call.params;
    const command = call.body.command === 'open' ? 'open' : 'close';
    return turnValve(call.world.tables, { userId: own(call), place, valve }, command) ?? {};
  },
};
