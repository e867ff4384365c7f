/*
 * Stands in for two partner services that people link to their account: consent pages, unlinking,
 * locations, rules and valve commands. Most of it is open to the person named in the path alone.
 * Reading the valves and rules and turning a valve also work for guests, who get only what the
 * sharing check lets through.
 */
import { type ApiRoutes, type MemberCall, unwrap } from '../resource';
import { notAuthorized, notFound } from '../refusal';
import { turnValve, valvesFor } from '../valves';
import type { User } from '@/schema/records';

/** What stands under a person's id is for that person alone, but for valves that were shared. */
function own({ user, params }: MemberCall): string {
  // Throwing here lets callers use the returned id without a check of their own.
  if (params.user_id !== user.id) throw notAuthorized(403);
  return user.id;
}

/** Whose valves the path names, and which of them this person may turn. */
function valvesOf({ world, user, params: { user_id: owner = '' } }: MemberCall) {
  // The second part is a test by valve id, which the routes below use both to filter lists and to
  // admit a command.
  return { owner, isShared: valvesFor(world.tables, user, owner) };
}

/**
 * The id is checked while the arguments are evaluated, so a refusal comes before anything is
 * written. Only the flag changes; locations and rules stay in the tables.
 */
const unlink = (call: MemberCall, link: 'has_flume' | 'has_derovive'): User =>
  call.world.tables.users.merge(own(call), { [link]: false });

/** A person's consent is asked on a page of the partner. */
const consent = (call: MemberCall, partner: string) => ({
  location: `${call.world.url}/consent/${partner}/${own(call)}`,
});

/**
 * A record without a user_id belongs to nobody and never matches.
 */
const isOf =
  (userId: string) =>
  (record: object): boolean =>
    'user_id' in record && record.user_id === userId;

export const partnerRoutes: ApiRoutes = {
  'GET /flume/auth/:user_id': call => consent(call, 'flume'),
  'DELETE /flume/auth/:user_id': call => unlink(call, 'has_flume'),
  'GET /flume/:user_id/locations': call => {
    // The ownership check runs even when the account isn't linked, so someone else gets a refusal
    // and not an empty list.
    const found = call.world.tables.flume_locations.all.filter(isOf(own(call)));
    return call.user.has_flume === true ? found : [];
  },

  'GET /derovive/auth/:user_id': call => consent(call, 'derovive'),
  'DELETE /derovive/auth/:user_id': call => unlink(call, 'has_derovive'),
  'GET /derovive/:user_id/locations': call => {
    // Each place is cut down to the valves this person may turn. Guests don't see places where
    // none remain, whereas the owner keeps even an empty place. In the end the owner's link
    // decides, not the guest's.
    const { owner, isShared } = valvesOf(call);
    const found = call.world.tables.derovive_locations.all
      .filter(isOf(owner))
      .map(place => ({ ...place, devices: place.devices?.filter(({ uid }) => isShared(uid)) }))
      .filter(({ devices }) => owner === call.user.id || (devices ?? []).length > 0);
    return call.world.tables.users.find(owner)?.has_derovive === true ? found : [];
  },
  'GET /derovive/:user_id/configs': call => {
    const { owner, isShared } = valvesOf(call);
    // Rules for valves that aren't shared are taken out, but the config around them stays,
    // possibly with an empty list.
    return call.world.tables.derovive_configs.all.filter(isOf(owner)).map(config => ({
      ...config,
      derovive_device_config: config.derovive_device_config?.filter(rule =>
        isShared(rule.derovive_device_id ?? ''),
      ),
    }));
  },
  'PUT /derovive/:user_id/config': call => {
    const { derovive_configs: table } = call.world.tables;
    const user_id = own(call);
    // A person's existing config is merged into, and user_id comes last so that the body can't put
    // the config under another name.
    return table.merge(table.all.find(isOf(user_id))?.id, { ...unwrap(call, 'config'), user_id });
  },
  'POST /derovive/:user_id/locations/:uid/devices/:valve/command': call => {
    const { uid: place, valve = '' } = call.params;
    const { owner, isShared } = valvesOf(call);
    if (!isShared(valve)) throw notAuthorized(403);
    // Anything but "open" closes the valve, so an unknown or absent command never lets water run.
    const command = call.body.command === 'open' ? 'open' : 'close';
    const turned = turnValve(call.world.tables, { userId: owner, place, valve }, command);
    if (!turned) throw notFound();
    return turned;
  },
};
