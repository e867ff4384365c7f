import type { Behaviour, SimulatedDevice } from '../device';
import type { DeviceState, SlotProgram } from '../state';
import { watchPrograms } from './runs-programs';

function keep(device: SimulatedDevice, programs: DeviceState['programs']) {
  device.change({ programs });
  watchPrograms(device);
}

const places = ['a', 'b', 'c', 'd'];

function tellActive(device: SimulatedDevice) {
  const active = Object.values(device.state.programs).filter(({ enabled }) => enabled === true);
  device.say({ event: 'active_programs', programs: active.map(({ program }) => program).toSorted() });
}

function tellPlan(device: SimulatedDevice, slot: string) {
  const { enabled: _, ...plan } = device.state.programs[slot] ?? { program: slot };
  device.say({ event: 'set_program', frequency: { type: 'not-set' }, ...plan });
}

/** Somebody changes at the timer itself what a place holds; by "not-set" they empty it. */
export function planByHand(device: SimulatedDevice, slot: string, plan: Partial<SlotProgram>): void {
  const { [slot]: before, ...others } = device.state.programs;
  const isEmpty = plan.frequency?.type === 'not-set';
  const held = isEmpty ? { ...plan, enabled: false } : { ...before, ...plan };
  keep(device, { ...others, [slot]: { ...held, program: slot, updated_via: 'local' } });
  tellPlan(device, slot);
  tellActive(device);
}

/** Somebody switches a program on or off with the timer's buttons. */
export function switchByHand(device: SimulatedDevice, slot: string, enabled: boolean): void {
  const { [slot]: program, ...others } = device.state.programs;
  if (program === undefined || program.frequency?.type === 'not-set') return;
  keep(device, { ...others, [slot]: { ...program, enabled, updated_via: 'local' } });
  tellActive(device);
}

/** Its memory is gone, and it goes on as if nothing had ever been planned. */
export const losePrograms = (device: SimulatedDevice): void => keep(device, {});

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
    get_active_programs: tellActive,
    // Whoever sets its clock has come to bring it up to date.
    set_date_time: device => {
      if (device.state.tells_programs !== true) return;
      for (const slot of places) tellPlan(device, slot);
      tellActive(device);
    },
  },
};
