/*
 * Gives people the past of the devices they may use: event logs, the waterings of the last seven
 * days, and the address of a device's daily assets. Each route settles access to the device before
 * it answers.
 */
import { type ApiRoutes, resource } from '../resource';
import { mayUse, usableDevice } from '../access';

const weekMs = 7 * 86_400_000;

export const historyRoutes: ApiRoutes = {
  ...resource({
    table: 'event_logs',
    type: 'event_log',
    methods: ['GET'],
    byDevice: true,
    sees: ({ world: { tables }, user }, { device_id: id }) =>
      mayUse(tables, user, tables.devices.find(id ?? '')),
  }),
  'GET /watering_events/:device_id': ({ world: { tables, clock }, user, params }) => {
    const device = usableDevice(tables, user, params.device_id);
    // Start times are compared with this as text, which orders them rightly only while both are
    // written in the same ISO form.
    const lately = clock.iso(-weekMs);
    // One recent run is enough to keep the whole event, older runs included; an event without
    // irrigation drops out.
    return tables.watering_events.all.filter(
      event => event.device_id === device.id && event.irrigation?.some(run => run.start_time > lately),
    );
  },
  'GET /device_assets/:device_id': ({ world, user, params }) => {
    const { id } = usableDevice(world.tables, user, params.device_id);
    return { id, device_id: id, url: `${world.url}/assets/days/${id}/index.json` };
  },
};
