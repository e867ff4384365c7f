import type { Behaviour, SimulatedDevice } from '../device';
import type { DeviceState } from '../state';
import { watchPrograms } from './runs-programs';

function keep(device: SimulatedDevice, programs: DeviceState['programs']) {
  device.change({ programs });
  watchPrograms(device);
}

/** Keeps programs in its slots. */
export const keepsPrograms: Behaviour = {
  hears: {
    set_program: (device, command) => {
      const { event: _, ...program } = command;
      const { [program.program]: _before, ...others } = device.state.programs;
      const isEmpty = program.frequency?.type === 'not-set';
      keep(device, isEmpty ? others : { ...others, [program.program]: program });
    },
    set_active_programs: (device, { programs: active }) => {
      const slots = Object.entries(device.state.programs);
      keep(
        device,
        Object.fromEntries(
          slots.map(([slot, program]) => [
            slot,
            // Smart watering is the cloud's alone.
            program.is_smart_program === true ? program : { ...program, enabled: active.includes(slot) },
          ]),
        ),
      );
    },
    get_active_programs: device => {
      const slots = Object.values(device.state.programs).filter(({ enabled }) => enabled === true);
      device.say({ event: 'active_programs', programs: slots.map(({ program }) => program).toSorted() });
    },
  },
};
