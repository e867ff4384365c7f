/*
 * Looks a request up among the open routes first and, when none fits, among those for members,
 * which also get the user of the key; the path's prefix decides between API and documents.
 */
import { memberDocuments, openDocuments } from '../documents/routes';
import { notAuthorized, notFound } from '../cloud/refusal';
import type { Incoming } from './respond';
import type { World } from '../world';
import { findRoute } from './routes';
import { memberRoutes } from '../cloud/api';
import { openRoutes } from '../cloud/resources/users';

const apiPrefix = '/api';

/** The cloud's answer: some of it anyone gets, the rest only whoever shows a session's key. */
export function answerOfCloud(world: World, { url, body, key, ...incoming }: Incoming): unknown {
  const method = incoming.method === 'HEAD' ? 'GET' : incoming.method;
  const inApi = url.pathname.startsWith(`${apiPrefix}/`);
  // `/api/devices/7` becomes `/devices/7`; the leading slash stays, because `findRoute` drops the
  // piece before it.
  const path = inApi ? url.pathname.slice(apiPrefix.length) : url.pathname;
  const call = { world, body, key, query: url.searchParams };

  const open = findRoute(inApi ? openRoutes : openDocuments, method, path);
  if (open) return open.handle({ ...call, params: open.params });

  const user = world.accounts.userOf(key);
  // Comes before the second search, so without a session even an unknown path gives 401, not 404.
  if (!user) throw notAuthorized(401);
  const route = findRoute(inApi ? memberRoutes : memberDocuments, method, path);
  if (!route) throw notFound();
  return route.handle({ ...call, params: route.params, user });
}
