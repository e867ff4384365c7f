/*
 * Joins the routes for documents into two tables: one whose handlers work without a user, and one
 * for members, where the day file is looked up on behalf of the user who asks. What can't be found
 * is thrown as a refusal, not returned. The two consent routes belong together: the page of the
 * first links to the second, which marks the user as connected.
 */
import { Bytes, type Routes } from '../http/routes';
import { dayFile, dayIndex } from '../cloud/days';
import { page, pageRoutes, returnPage } from './pages';
import type { ApiRoutes } from '../cloud/resource';
import type { OpenCall } from '../cloud/resources/users';
import { addressAt } from './geocoding';
import { cardsFor } from './cards';
import { helpRoutes } from './help';
import { notFound } from '../cloud/refusal';
import { supportRoutes } from '../support/routes';
import { topicRoutes } from './topics';
import { unwrap } from '../cloud/resource';
import { usableDevice } from '../cloud/access';

/**
 * The keys appear in the consent addresses and in the names of user fields, the values on the
 * page. A partner that isn't listed here is refused at both steps.
 */
const partnerNames: Readonly<Record<string, string>> = { flume: 'Flume', derovive: 'Derovive' };

/** What anyone may read. */
export const openDocuments: Routes<OpenCall> = {
  ...helpRoutes,
  ...pageRoutes,
  ...topicRoutes,
  ...supportRoutes,
  'GET /status/system-status.json': () => ({ status: 'ok' }),
  'GET /for-you/cards/:postal_code': ({ world, query }) => cardsFor(query.get('device_id') ?? '', world.url),
  'GET /assets/files/:name': ({ world, params }) => {
    const picture = world.files.find(params.name ?? '');
    if (!picture) throw notFound();
    return new Bytes(picture);
  },
  'GET /assets/days/:device_id/index.json': ({ world, params }) => {
    const device = world.tables.devices.find(params.device_id ?? '');
    if (!device) throw notFound();
    return dayIndex(world, device);
  },
  'GET /geocoding': ({ query }) => addressAt(query.get('address') ?? ''),
  'POST /apps/session': call => {
    const { email, password } = unwrap(call, 'session');
    return call.world.accounts.signIn(email, password);
  },
  'GET /consent/:partner/:user_id': ({ params }) => {
    // The user isn't looked up yet; that happens once the link is followed.
    const name = partnerNames[params.partner ?? ''];
    if (name === undefined) throw notFound();
    // The id is encoded again because the parameter goes back into an address. For flume the link
    // ends in "/auth?code=1&state=1", and code and state are the same for everybody.
    const next = `/consent/${params.partner}/${encodeURIComponent(params.user_id ?? '')}/auth?code=1&state=1`;
    return page(name, `<p>May Tavlo see your ${name} devices?</p><a href="${next}">Allow</a>`);
  },
  'GET /consent/:partner/:user_id/auth': ({ world: { tables }, params }) => {
    const user = tables.users.find(params.user_id ?? '');
    if (!user || partnerNames[params.partner ?? ''] === undefined) throw notFound();
    // The field's name is made from the path, so flume sets has_flume. The checks above have to
    // come first, or an unlisted partner would add a field of its own.
    tables.users.merge(user.id, { [`has_${params.partner}`]: true });
    return returnPage('You can go back to the app.');
  },
};

/** What only the right people may read. */
export const memberDocuments: ApiRoutes = {
  'GET /apps/apps': ({ world }) => world.tables.app_builds.all,
  'GET /assets/days/:device_id/:date': ({ world, user, params }) =>
    dayFile(world, usableDevice(world.tables, user, params.device_id), params.date ?? ''),
};
