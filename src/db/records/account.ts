/*
 * Puts the session, users, meshes, network topologies, Derovive data and support chats into the
 * store and onto the phone. Most functions build a place and hand it to `keep` or `forget`, so
 * that both copies go by the same type and id. Session and users are written directly, because
 * their copies differ in content or path.
 */
import type { DeroviveConfig, DeroviveLocation } from '@/schema/derovive';
import type { Mesh, NetworkTopology, User } from '@/schema/records';
import { findDbInstances, readMmkv, writeMmkv } from '../impl/mmkv';
import { forget, keep, placeOf } from './place';
import { read, write } from '../store';
import type { Session } from '@/schema/app-db';

/** Writes the session; the phone keeps of it only what the next start needs to be signed in. */
export function writeSessionToDbAndMmkv(session: Session): void {
  write('common.session', session);
  const { user_id, nebix_api_key, created_at } = session;
  writeMmkv('common', 'session', { user_id, nebix_api_key, created_at });
}

/** Writes a user; the signed-in one is also the app's `records.user`. */
export function writeUserToDbAndMmkv(user: User): void {
  write(['records', 'users', user.id], user);
  // Needs the session in the store first: until its `user_id` is there, the user lands only among
  // `records.users`.
  if (user.id === read('common.session.user_id')) write('records.user', user);
  writeMmkv(['users', user.id], ['user', user.id], user);
}

/**
 * The owner's id picks only the phone's instance: mesh `m` of user `u` is `records.meshes.m` in
 * the store, but `meshes.m` inside `users.u` on the phone.
 */
export const writeMeshToDbAndMmkv = (userId: string, mesh: Mesh) =>
  keep(placeOf('meshes', mesh.id, 'users', userId), mesh);

export const deleteMeshFromDbAndMmkv = (userId: string, { id }: Pick<Mesh, 'id'>) =>
  forget(placeOf('meshes', id, 'users', userId));

export const writeTopologyToDbAndMmkv = (userId: string, topology: NetworkTopology) =>
  keep(placeOf('network_topologies', topology.id, 'users', userId), topology);

export const deleteTopologyFromDbAndMmkv = (userId: string, { id }: Pick<NetworkTopology, 'id'>) =>
  forget(placeOf('network_topologies', id, 'users', userId));

export const writeDeroviveLocationToDbAndMmkv = (location: DeroviveLocation) =>
  keep(placeOf('derovive_locations', location.uid), location);

export const deleteDeroviveLocationFromDbAndMmkv = ({ uid }: Pick<DeroviveLocation, 'uid'>) =>
  forget(placeOf('derovive_locations', uid));

export const writeDeroviveConfigToDbAndMmkv = (config: DeroviveConfig) =>
  keep(placeOf('derovive_configs', config.id), config);

export const deleteDeroviveConfigFromDbAndMmkv = ({ id }: Pick<DeroviveConfig, 'id'>) =>
  forget(placeOf('derovive_configs', id));

interface SupportChat {
  readonly 'chat-details'?: { readonly contact_id?: string };
}

/** Keeps a support chat under the id of its contact; one that has none yet is not kept. */
export function writeChatToDbAndMmkv(chat: SupportChat): void {
  const id = chat['chat-details']?.contact_id;
  if (id !== undefined) keep(placeOf('support_chats', id), chat);
}

/**
 * Without an owner, `placeOf` makes instance and key from the same type and id, such as
 * `support_chats.c1`, so the found name serves as both.
 */
export const readKeptChats = () =>
  findDbInstances(/^support_chats\./).flatMap(name => readMmkv(name, name, 'map') ?? []);
