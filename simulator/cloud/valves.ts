import type { DeroviveLocation } from '@/schema/derovive';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { Tables } from './tables';
import type { User } from '@/schema/records';
import { mayTurnValve } from './access';
import { notAuthorized } from './refusal';

/** What a command makes of the valve. */
const motorStates = { open: 'opened', close: 'closed' } as const;

export type ValveCommand = keyof typeof motorStates;

/** Which of the owner's valves the person may turn: a guest those that are linked with a device shared for that. */
export function valvesFor(tables: Tables, user: User, ownerId: string): (valve: string) => boolean {
  if (user.id === ownerId) return () => true;
  const linked = tables.derovive_configs.all
    .filter(({ user_id }) => user_id === ownerId)
    .flatMap(({ derovive_device_config: rules = [] }) => rules)
    .filter(({ devices = [] }) =>
      devices.some(({ device_id }) => mayTurnValve(tables, user, tables.devices.find(device_id))),
    );
  if (linked.length === 0) throw notAuthorized(403);
  return valve => linked.some(({ derovive_device_id }) => derovive_device_id === valve);
}

/** Turns the valve of a linked place; gives the place as it is then. */
export function turnValve(
  { derovive_locations: table }: Tables,
  { userId, place, valve }: Readonly<Record<'userId' | 'place' | 'valve', string | undefined>>,
  command: ValveCommand,
): DeroviveLocation | undefined {
  const location = table.all.find(({ user_id, uid }) => user_id === userId && uid === place);
  return (
    location &&
    table.merge(location.id, {
      devices: (location.devices ?? []).map(one =>
        one.uid === valve ? { ...one, motor_state: motorStates[command] } : one,
      ),
    })
  );
}

/** Water where there should be none shuts the valves that were told to go by that sensor. */
export function shutValves(tables: Tables, sensor: DeviceRecord, event: DeviceEvent): void {
  if (event.event !== 'fs_status_update' || event.flood_alarm_status !== 'alarm') return;
  for (const { user_id: userId, derovive_device_config: rules = [] } of tables.derovive_configs.all) {
    for (const { derovive_location_id: place, derovive_device_id: valve, devices = [] } of rules) {
      const isMeant = devices.some(one => one.device_id === sensor.id && one.flood_alert === true);
      if (isMeant) turnValve(tables, { userId, place, valve }, 'close');
    }
  }
}
