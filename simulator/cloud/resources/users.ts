/*
 * Handles accounts: signing in, signing up and password resets without a session, and a person's
 * own record with one. Passwords go to the accounts service and are kept out of the user record.
 */
import { type ApiRoutes, type MemberCall, resource, unwrap } from '../resource';
import type { Call, Routes } from '../../http/routes';
import type { Fields } from '../../http/fields';
import type { User } from '@/schema/records';
import type { World } from '../../world';
import { badField } from '../refusal';

/** A request that needs no one to be signed in. */
export interface OpenCall extends Call {
  readonly world: World;
  /** What the request shows to be let in. */
  readonly key: string | undefined;
}

export const openRoutes: Routes<OpenCall> = {
  'POST /session': call => {
    const { email, password } = unwrap(call, 'session');
    return call.world.accounts.signIn(email, password);
  },
  'POST /users': call => call.world.accounts.create(unwrap(call, 'user', 'users')),
  'POST /users/send_password_reset_token': ({ world, body }) => {
    world.accounts.sendResetToken(body.email);
    return {};
  },
  'POST /users/reset_password': ({ world, body }) => {
    world.accounts.resetPassword(body.password_reset_token, body.password);
    return {};
  },
};

const isSelf = ({ user }: MemberCall, record: User) => record.id === user.id;

function accepts({ world, user }: MemberCall, fields: Fields): Fields {
  // The password is taken out so that it isn't stored with the profile, and roles are dropped so
  // that nobody can grant them to themselves.
  const { password, roles: _, preferences, ...kept } = fields;
  const email = kept.email;
  // The person's own record is left out, so sending an unchanged email isn't a clash.
  const isTaken = world.tables.users.all.some(one => one.email === email && one.id !== user.id);
  if (email !== undefined && isTaken) throw badField('email', 'must be unique');
  // Comes after the email check, so a refused update leaves the old password in force.
  if (password !== undefined) world.accounts.setPassword(user.id, password);
  // Chosen preferences are laid over the present ones: sending one keeps the others, and null
  // changes nothing.
  const chosen = typeof preferences === 'object' ? preferences : {};
  return { ...kept, preferences: { ...user.preferences, ...chosen } };
}

export const userRoutes: ApiRoutes = resource({
  table: 'users',
  type: 'user',
  methods: ['GET', 'PUT', 'DELETE'],
  sees: isSelf,
  accepts,
  removed: ({ world }, user) => world.accounts.remove(user.id),
});
