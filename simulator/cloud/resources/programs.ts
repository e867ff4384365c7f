/*
 * Serves the watering programs, with the rights taken from the device that a program belongs to:
 * use of it to read, control of it to change. Each save or removal is then announced to listeners
 * and carried over to the devices.
 */
import { type ApiRoutes, type MemberCall, resource } from '../resource';
import { controlledDevice, mayControl, mayUse } from '../access';
import type { RecordOf } from '../tables';

type Program = RecordOf<'sprinkler_timer_programs'>;

const deviceOf = ({ world }: MemberCall, { device_id: id }: Program) => world.tables.devices.find(id ?? '');

/** Everyone who has the device open hears of the change, and the device itself. */
function tell(call: MemberCall, program: Program, phase: 'update' | 'destroy') {
  const device = deviceOf(call, program);
  // When the device is no longer in the table there is nobody to tell, but the devices are still
  // brought in step.
  if (device) call.world.sockets.tell(device, { event: 'program_changed', program, lifecycle_phase: phase });
  call.world.devices.follow();
}

export const programRoutes: ApiRoutes = resource({
  table: 'sprinkler_timer_programs',
  type: 'sprinkler_timer_program',
  sees: (call, program) => mayUse(call.world.tables, call.user, deviceOf(call, program)),
  changes: (call, program) => mayControl(call.world.tables, call.user, deviceOf(call, program)),
  accepts: ({ world, user }, fields, before) => {
    // The device of an existing program wins over the one in the body, so a program can't move to
    // another device; a new one takes it from the body.
    const device = controlledDevice(world.tables, user, before?.device_id ?? fields.device_id);
    return { ...fields, device_id: device.id };
  },
  saved: (call, program) => tell(call, program, 'update'),
  removed: (call, program) => tell(call, program, 'destroy'),
});
