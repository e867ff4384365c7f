/*
 * Lists the zones of the user's other group-programmable devices, each in a ZonesList of its own
 * but all on the same program. Nothing is drawn unless the config switch is on and this device is
 * itself group-programmable.
 */
import { findMany, useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { ProgramFacts } from './facts';
import { RestOfDevices } from '@/components/core';
import { ZonesList } from './zones-list';
import { deviceIsa } from '@/models/device-models';

const isGroupProgrammable = (device: DeviceRecord) =>
  deviceIsa(device, 'device-feature/is-group-programmable');

/** The person's other controllers, which one program can water together with this one. */
export function GroupDevices({ device, program }: ProgramFacts) {
  const isOn = useRead('config.group-programming-enabled?') === true && isGroupProgrammable(device);
  const { id, user_id } = device;
  // Hooks must run in the same order at each render, so this stands before the early return and
  // gives an empty list when the feature is off.
  const others = useTracked(() =>
    isOn
      ? findMany('records.devices', { user_id, id: other => other !== id }).filter(isGroupProgrammable)
      : [],
  );
  if (!isOn) return null;
  return (
    <>
      {others.map(other => (
        <ZonesList key={other.id} device={other} program={program} name="group-edit" />
      ))}
      <RestOfDevices type="sprinkler_timer" />
    </>
  );
}
