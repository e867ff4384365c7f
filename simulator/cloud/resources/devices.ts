import { type ApiRoutes, type MemberCall, resource, unwrap } from '../resource';
import type { DeviceRecord, Zone } from '@/schema/device';
import { badField, notAuthorized } from '../refusal';
import { mayUse, usableDevice } from '../access';
import type { Fields } from '../../http/fields';
import { describeZones } from './landscape';

/** A zone as an app sends it: a new photo and what is known of its soil and plants travel with it. */
type SentZone = Zone & { readonly image_data?: string; readonly set_landscape_description?: object };

const zonesIn = ({ zones }: Fields): readonly SentZone[] | undefined =>
  Array.isArray(zones) ? zones : undefined;

function keptZone(sent: SentZone, { world }: MemberCall): Zone {
  const { set_landscape_description: _, ...zone } = sent;
  return world.files.takePhoto(zone);
}

function accepts(call: MemberCall, fields: Fields, before: DeviceRecord | undefined): Fields {
  const { tables, files } = call.world;
  const mac = fields.mac_address;
  if (!before && (typeof mac !== 'string' || mac === '')) throw badField('mac_address', "can't be blank");
  if (!before && tables.devices.all.some(device => device.mac_address === mac)) {
    throw badField('mac_address', 'must be unique');
  }
  const { user: _user, user_id: _owner, is_connected: _connected, ...sent } = files.takePhoto(fields);
  return {
    ...sent,
    user_id: before?.user_id ?? call.user.id,
    zones: zonesIn(fields)?.map(zone => keptZone(zone, call)) ?? before?.zones,
    status: { ...before?.status, ...(typeof sent.status === 'object' ? sent.status : {}) },
  };
}

function saved(call: MemberCall, device: DeviceRecord) {
  const zones = zonesIn(unwrap(call, 'device', 'devices')) ?? [];
  const brought = new Map(zones.map(zone => [zone.station, zone.set_landscape_description ?? {}]));
  describeZones(call.world.tables, device, brought);
  call.world.devices.follow();
}

/** What belongs to a device goes with it. */
function removed({ world: { tables } }: MemberCall, { id }: DeviceRecord) {
  const isItsOwn = (record: { readonly device_id?: string }) => record.device_id === id;
  tables.sprinkler_timer_programs.removeWhere(isItsOwn);
  tables.landscape_descriptions.removeWhere(isItsOwn);
  tables.device_authorizations.removeWhere(isItsOwn);
  tables.watering_events.removeWhere(isItsOwn);
  tables.event_logs.removeWhere(isItsOwn);
}

const devices = resource({
  table: 'devices',
  type: 'device',
  sees: ({ world, user }, device) => mayUse(world.tables, user, device),
  removes: ({ user }, device) => device.user_id === user.id,
  accepts,
  saved,
  removed,
});

export const deviceRoutes: ApiRoutes = {
  ...devices,
  'GET /devices': call => {
    const { tables } = call.world;
    const mac = call.query.get('mac_address');
    const asked = tables.devices.all.find(device => device.mac_address === mac);
    if (asked && !mayUse(tables, call.user, asked)) throw notAuthorized(403);
    return devices['GET /devices']?.(call);
  },
  'GET /users/device/:id': ({ world: { tables }, user, params }) => {
    const device = usableDevice(tables, user, params.id);
    return tables.users.all.filter(one => mayUse(tables, one, device));
  },
};
