import type { DeviceState, Run, Step, Task } from './state';
import { stepsOf, wateredIn } from './steps';
import type { SimulatedDevice } from './device';
import type { WateringStatus } from '@/schema/watering';
import { opensValve } from './valves';

const iso = (moment: number) => new Date(moment).toISOString();

/** A wet rain sensor keeps the valve closed while the zone's time runs on, but not where someone asked for water. */
function isHeldByRain({ zones, status }: DeviceState, { program }: Task, station: number): boolean {
  const sensors = zones.find(zone => zone.station === station)?.rain_sensor_ids ?? [];
  return program !== 'manual' && sensors.some(id => status.rain_sensors?.[id] === 'raining');
}

/** The station through which water flows now, and since when. */
export function flowing(state: DeviceState) {
  const { run } = state;
  const [step] = run?.steps ?? [];
  const isOpen = run && step && !step.isPumpDelay && !isHeldByRain(state, run, step.station);
  return isOpen ? { station: step.station, since: step.end - step.ms } : undefined;
}

/** Less water than that goes into no book. */
const leastMs = 1_000;

/** Brings the books up to this moment, and leaves out the steps that are over. */
function settle(device: SimulatedDevice): Run | undefined {
  const { state, clock } = device;
  const { run, watered } = state;
  if (!run) return undefined;
  const now = clock.now();
  const isNoted = (step: Step) => Math.min(step.end, now) - step.since >= leastMs;
  const flowed = run.steps
    .filter(step => !step.isPumpDelay && isNoted(step) && !isHeldByRain(state, run, step.station))
    .map(step => wateredIn(state, run.program, step, now));
  const steps = run.steps
    .filter(step => step.end > now)
    .map(step => (isNoted(step) ? { ...step, since: now } : step));
  device.change({ watered: [...watered, ...flowed], run: { ...run, steps } });
  return { ...run, steps };
}

type Progress = 'watering_in_progress' | 'watering_in_progress_notification';

/** Tells what the run is at. */
function tell(device: SimulatedDevice, run: Run, event: Progress) {
  const [step] = run.steps;
  if (!step) return;
  const { program, stations, steps, startedAt } = run;
  const progress = {
    program,
    stations,
    current_station: step.station,
    started_watering_station_at: iso(step.end - step.ms),
    total_run_time_sec: step.ms / 1_000,
    rain_sensor_hold: isHeldByRain(device.state, run, step.station),
  } satisfies WateringStatus;
  const pump_status = step.isPumpDelay ? 'pump_delay' : 'watering_in_progress';
  device.note({ watering_status: { ...progress, started_watering_at: iso(startedAt), pump_status } });
  device.say({
    event,
    ...progress,
    status: step.isPumpDelay ? 'pumpDelay' : 'wateringInProgress',
    time_remaining_sec: Math.round((step.end - device.clock.now()) / 1_000),
    water_event_queue: steps
      .filter(({ isPumpDelay }) => !isPumpDelay)
      .map(({ station, ms }) => ({ program, station, run_time_sec: ms / 1_000 })),
  });
}

/** The run without the station that it is at; the next one begins now. */
function withoutStation({ steps, ...run }: Run, now: number): Run {
  const rest = steps.filter(({ turn }) => turn !== steps[0]?.turn);
  const early = (rest[0]?.since ?? now) - now;
  return {
    ...run,
    steps: rest.map(step => ({ ...step, since: step.since - early, end: step.end - early })),
  };
}

function goOn(device: SimulatedDevice, run: Run, event: Progress = 'watering_in_progress'): void {
  const now = device.clock.now();
  const [step] = run.steps;
  if (!step) return finish(device);
  if (!step.isPumpDelay && !opensValve(device, step.station)) {
    return goOn(device, withoutStation(run, now), event);
  }
  device.change({ run });
  device.later('step', step.end - now, () => {
    const settled = settle(device);
    if (settled) goOn(device, settled);
  });
  return tell(device, run, event);
}

function begin(device: SimulatedDevice, task: Task, startedAt: number): void {
  const steps = stepsOf(device.state, task.stations, startedAt);
  device.change({ run: { ...task, startedAt, steps } });
  const run = settle(device);
  if (run) goOn(device, run, 'watering_in_progress_notification');
}

function finish(device: SimulatedDevice): void {
  device.forget('step');
  const { usual_mode: mode, status, waiting } = device.state;
  const [next, ...later] = waiting;
  device.change({ run: undefined, waiting: later });
  device.note({ watering_status: null });
  if (next) {
    device.say({ event: 'watering_complete' });
    return begin(device, next, device.clock.now());
  }
  device.note({ run_mode: mode });
  if (status.run_mode !== mode) device.say({ event: 'change_mode', mode });
  device.say({ event: 'watering_complete' });
  return device.say({ event: 'device_idle' });
}

/** Its rain sensors have got wet, or dry again. */
export function feelRain(device: SimulatedDevice, rain_sensors: readonly ('raining' | 'dry')[]): void {
  const run = settle(device);
  device.note({ rain_sensors });
  if (run) goOn(device, run);
}

/** Waters this at once, in place of what it waters now. */
export function waterNow(
  device: SimulatedDevice,
  [first, ...others]: readonly Task[],
  startedAt = device.clock.now(),
): void {
  settle(device);
  device.change({ waiting: [...others, ...device.state.waiting] });
  if (first) begin(device, first, startedAt);
}

/** Waters this when nothing else waters any more. */
export function waterNext(device: SimulatedDevice, tasks: readonly Task[]): void {
  if (device.state.run) device.change({ waiting: [...device.state.waiting, ...tasks] });
  else waterNow(device, tasks);
}

/** Goes on to the next station. */
export function skip(device: SimulatedDevice): void {
  const run = settle(device);
  if (run) goOn(device, withoutStation(run, device.clock.now()));
}

/** Closes all valves, and forgets what was to come. */
export function stop(device: SimulatedDevice): void {
  settle(device);
  device.change({ waiting: [] });
  finish(device);
}
