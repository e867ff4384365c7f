/*
 * Serves the devices: `resource` checks the rights, `accepts` turns what was sent into the fields
 * to keep, and after the merge `saved` brings zone descriptions, the owner's entry and smart
 * watering in line. Removal clears the records that point to the device. A change of owner has a
 * route of its own, since a normal save never takes the owner from the request.
 */
import { type ApiRoutes, type MemberCall, resource, unwrap } from '../resource';
import type { DeviceRecord, Zone } from '@/schema/device';
import { badField, notAuthorized, notFound } from '../refusal';
import { enterOwner, handOver } from '../owners';
import { mayControl, mayUse, usableDevice } from '../access';
import type { Fields } from '../../http/fields';
import type { User } from '@/schema/records';
import { describeZones } from './landscape';
import { leaveGroups } from '../groups';
import { positionOf } from '../../documents/geocoding';
import { stationFor } from '../weather-stations';

/** A zone as an app sends it: a new photo and what is known of its soil and plants travel with it. */
type SentZone = Zone & { readonly image_data?: string; readonly set_landscape_description?: object };

/**
 * Undefined means that no zones were sent and the old ones stay; an empty list does replace them.
 */
const zonesIn = ({ zones }: Fields): readonly SentZone[] | undefined =>
  Array.isArray(zones) ? zones : undefined;

/**
 * The description is left out of the zone, because `saved` hands it to `describeZones` separately.
 */
function keptZone(sent: SentZone, { world }: MemberCall): Zone {
  const { set_landscape_description: _, ...zone } = sent;
  return world.files.takePhoto(zone);
}

/** What the cloud takes for the time zone of a device until it is told where that stands. */
const localZone = { timezone_id: Intl.DateTimeFormat().resolvedOptions().timeZone };

function accepts(call: MemberCall, fields: Fields, before: DeviceRecord | undefined): Fields {
  const { tables, files } = call.world;
  // A change needn't repeat the address: the stored one then stands in for the check.
  const mac = fields.mac_address ?? before?.mac_address;
  if (typeof mac !== 'string' || mac === '') throw badField('mac_address', "can't be blank");
  // The device itself is passed over, or saving it with an unchanged address would be refused.
  if (tables.devices.all.some(({ id, mac_address }) => mac_address === mac && id !== before?.id)) {
    throw badField('mac_address', 'must be unique');
  }
  const { user: _user, user_id: _owner, is_connected: _connected, ...others } = files.takePhoto(fields);
  // The chosen station is an instruction for `stationFor`, not a field to store.
  const { set_weather_station: station, ...sent } = others;
  const found = 'address' in sent && { full_location: positionOf(sent.address) };
  // Later entries win, so a position found from the address replaces a sent one, and the owner,
  // creation time and station can't be set by the plain fields. The status is merged one level
  // deep: with `{a: 1, b: 2}` stored, sending `{b: 3}` keeps `{a: 1, b: 3}`.
  return {
    ...(!before && { timezone: localZone }),
    ...sent,
    ...found,
    created_at: before ? before.created_at : call.world.clock.iso(),
    user_id: before?.user_id ?? call.user.id,
    weather_station_id: stationFor(
      { ...before, ...sent, ...found, weather_station_id: before?.weather_station_id },
      station,
    ),
    zones: zonesIn(fields)?.map(zone => keptZone(zone, call)) ?? before?.zones,
    status: { ...before?.status, ...(typeof sent.status === 'object' ? sent.status : {}) },
  };
}

function saved(call: MemberCall, device: DeviceRecord) {
  // Reads the request again, because the saved record no longer has the descriptions.
  const zones = zonesIn(unwrap(call, 'device', 'devices')) ?? [];
  const brought = new Map(zones.map(zone => [zone.station, zone.set_landscape_description ?? {}]));
  describeZones(call.world.tables, device, brought);
  // Does nothing when the owner is already entered, so it can run on each save.
  enterOwner(call.world.tables, device);
  call.world.smartWatering.follow();
}

/** What belongs to a device goes with it. */
function removed({ world: { tables } }: MemberCall, { id }: DeviceRecord) {
  // Called without a group to stay in, so the device leaves the network topologies as well as the
  // meshes.
  leaveGroups(tables, id);
  const isItsOwn = (record: { readonly device_id?: string }) => record.device_id === id;
  tables.sprinkler_timer_programs.removeWhere(isItsOwn);
  tables.landscape_descriptions.removeWhere(isItsOwn);
  tables.device_authorizations.removeWhere(isItsOwn);
  tables.watering_events.removeWhere(isItsOwn);
  tables.event_logs.removeWhere(isItsOwn);
}

/** Whoever has the device at hand makes it their own: it was sold, or its first owner has a new account. */
function takeOver(call: MemberCall) {
  const { world, user } = call;
  const { mac_address, user_id } = unwrap(call, 'device_transfer', 'device_transfers');
  // A device can be taken over for oneself only, not on behalf of somebody else.
  if (user_id !== user.id) throw notAuthorized(403);
  const device = world.tables.devices.all.find(one => one.mac_address === mac_address);
  if (!device) throw notFound();
  // For the present owner `handOver` is skipped, as it would take the device out of its groups and
  // end everybody's access.
  if (device.user_id !== user_id) handOver(world.tables, device, user.id);
  world.devices.follow();
  return { mac_address, user_id };
}

/** What others learn of somebody who uses the same device. */
const publicPart = ({ id, first_name, last_name, email, business_name, has_derovive }: User) => ({
  id,
  first_name,
  last_name,
  email,
  business_name,
  has_derovive,
});

const devices = resource({
  table: 'devices',
  type: 'device',
  sees: ({ world, user }, device) => mayUse(world.tables, user, device),
  changes: ({ world, user }, device) => mayControl(world.tables, user, device),
  // Has to be given, since otherwise whoever may change a device could also remove it.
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
    // The plain list would leave out somebody else's device without a word; asked for by its
    // address, it is answered with 403. An address that no device has still gives an empty list.
    if (asked && !mayUse(tables, call.user, asked)) throw notAuthorized(403);
    return devices['GET /devices']?.(call);
  },
  'POST /device_transfers': takeOver,
  'GET /users/device/:id': ({ world: { tables }, user, params }) => {
    const device = usableDevice(tables, user, params.id);
    // The caller's own record comes whole, those of the others cut down by `publicPart`.
    return tables.users.all
      .filter(one => mayUse(tables, one, device))
      .map(one => (one.id === user.id ? one : publicPart(one)));
  },
};
