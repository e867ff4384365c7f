import type { Behaviour, SimulatedDevice } from '../device';
import { skip, stop, waterNow } from '../watering';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { Task } from '../state';
import { taskOf } from './runs-programs';

/** What was asked for: the programs of some slots, or some stations. */
function tasksOf({ state }: SimulatedDevice, command: DeviceCommand<'change_mode'>): readonly Task[] {
  const { program: slots = '', stations = [] } = command;
  const programs = slots.split('').flatMap(slot => state.programs[slot] ?? []);
  if (slots !== '') return programs.map(taskOf);
  const known = stations.filter(({ station, run_time }) => station <= state.num_stations && run_time > 0);
  return [{ program: 'manual', stations: known }];
}

function water(device: SimulatedDevice, command: DeviceCommand<'change_mode'>) {
  const tasks = tasksOf(device, command).filter(({ stations }) => stations.length > 0);
  const [first] = tasks;
  if (!first) return stop(device);
  device.note({ run_mode: 'manual' });
  device.say({ event: 'change_mode', mode: 'manual', ...first });
  return waterNow(device, tasks);
}

/** Mode "auto" leaves a program alone that waters now; "off" ends whatever does. */
export function setMode(device: SimulatedDevice, mode: 'auto' | 'off') {
  const { run, status } = device.state;
  device.change({ usual_mode: mode });
  device.note({ run_mode: mode });
  device.say({ event: 'change_mode', mode });
  if (run && (mode === 'off' || status.run_mode === 'manual')) stop(device);
}

/** Waters when it is asked to, and stops or goes on to the next station at once. */
export const watersWhenAsked: Behaviour = {
  hears: {
    change_mode: (device, command) =>
      device.soon(() => (command.mode === 'manual' ? water(device, command) : setMode(device, command.mode))),
    stop_watering: device => device.soon(() => stop(device)),
    skip_active_station: device =>
      device.soon(() => {
        device.say({ event: 'skip_active_station' });
        skip(device);
      }),
  },
};
