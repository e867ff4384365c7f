import { type TextKey, t } from '@/locales/core';
import { findMany, read } from '@/db/core';
import { betweenSteps } from '../progress';
import { nextStep } from '../runner';
import { saveCurrentDevice } from '../save-device';
import { send } from '@/lib/websocket/core';

const rooms = [
  'basement',
  'bathroom',
  'bedroom',
  'furnace-room',
  'kitchen',
  'laundry-room',
  'living-room',
] as const;

/** Rooms that have a sensor already come first: there may be another one. */
export const roomNames = (): readonly string[] => [
  ...new Set([
    ...findMany('records.devices', { type: 'flood_sensor' })
      .map(({ location_name }) => location_name?.trim() ?? '')
      .filter(name => name !== ''),
    ...rooms.map(room => t(`flood-sensor.default-room.${room}` satisfies TextKey)),
  ]),
];

const blinkMs = 10_000;

/** Lets the sensor blink that is being set up. */
export function identifySensor(): void {
  const device_id = read('onboarding.current-device')?.id;
  if (device_id !== undefined) void send({ event: 'fs_identify', identify_time_ms: blinkMs, device_id });
}

/** Saves the room, which alarms name. A sensor without a name of its own is called after it. */
export function saveRoom(location_name: string): Promise<void> {
  const { name = '' } = read('onboarding.current-device', {});
  return betweenSteps(
    {
      status: t('onboarding.saving-device'),
      failure: t('device.save.error'),
      work: () => saveCurrentDevice({ location_name, ...(name.trim() === '' && { name: location_name }) }),
    },
    () => nextStep('device-location'),
  );
}
