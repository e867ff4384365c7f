import * as http from '@/lib/http';
import { Gone, type Saved, notSaved } from '@/data/form/saved';
import { deleteProgramFromDbAndMmkv, read, writeProgramToDbAndMmkv } from '@/db/core';
import { kinds, list } from '@/db/reader';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { afterOtherSaves } from '@/data/after-other-saves';
import { askForDevice } from '@/data/fetch/devices';
import { error } from '@/util/log';
import { isDeviceGone } from '@/data/device/gone';
import { isPlace } from './places';
import { layOver } from '@/db/reader/lay-over';
import { withoutGoneStations } from './stations';

type SavedProgram = Saved<SprinklerTimerProgram>;

interface Merged extends SavedProgram {
  /** How the cloud knew it before. */
  readonly known?: SprinklerTimerProgram;
}

/** Somebody else has deleted it meanwhile. */
const notFound = 404;

/** The program with what others have changed in it meanwhile: the cloud takes it as a whole. */
async function onNewest(
  program: SprinklerTimerProgram,
  known: SprinklerTimerProgram | undefined,
): Promise<Merged> {
  const { id, device_id } = program;
  if (known === undefined) return { record: program };
  const asked = await http.search(
    'sprinkler_timer_programs',
    { device_id },
    {
      logTag: 'programs-before-update',
      reads: list(kinds.sprinkler_timer_programs),
      success: (programs): Merged => {
        const newest = programs.find(one => one.id === id);
        if (newest === undefined) return { record: program };
        // How the timer hears of this change has nothing to do with the one before.
        const { updated_via } = program;
        return { record: { ...layOver(newest, known, program), updated_via }, known: newest };
      },
      error: notSaved,
    },
  );
  return asked ?? notSaved(undefined);
}

/** Somebody else may have added or removed zones of the devices that the program waters. */
const refreshZones = ({ device_id, group_run_times = [] }: SprinklerTimerProgram) =>
  Promise.all(
    [...new Set([device_id, ...group_run_times.map(entry => entry.device_id)])]
      .filter(id => id !== undefined)
      .map(id => askForDevice(id, new AbortController().signal)),
  );

async function send(program: SprinklerTimerProgram): Promise<SavedProgram> {
  const save = program.id === undefined ? http.create : http.update;
  const saved = await save('sprinkler_timer_program', program, {
    logTag: 'update-sprinkler-timer-program',
    reads: kinds.sprinkler_timer_programs,
    success: (record): SavedProgram => {
      writeProgramToDbAndMmkv(record);
      return { record };
    },
    error: async (reason, answer, status) => {
      error('Error updating sprinkler_timer_program: ', reason);
      if (status === notFound) await deleteProgramFromDbAndMmkv(program);
      return notSaved(reason, answer, status);
    },
  });
  return saved ?? notSaved(undefined);
}

/**
 * The cloud tells a timer what has become of a program, not that its old place is free: there it would go on watering.
 * So a program that moves is switched off first.
 */
async function sendMoved(
  program: SprinklerTimerProgram,
  known: SprinklerTimerProgram,
): Promise<SavedProgram> {
  const isMoving = isPlace(program.program) && isPlace(known.program) && program.program !== known.program;
  if (!isMoving || known.enabled !== true) return send(program);
  const paused = await send({ ...known, enabled: false, updated_via: 'wifi' });
  return paused.failure === undefined ? send(program) : paused;
}

async function put(
  program: SprinklerTimerProgram,
  before: SprinklerTimerProgram | undefined,
): Promise<SavedProgram> {
  const [{ record: changed, known, failure }] = await Promise.all([
    onNewest(program, before),
    refreshZones(program),
  ]);
  if (isDeviceGone(program.device_id ?? '')) return { failure: new Gone('The timer is gone') };
  if (changed === undefined) return { failure };
  const sent = withoutGoneStations(changed, known);
  return known === undefined ? send(sent) : sendMoved(sent, known);
}

/**
 * Creates or updates the program in the cloud, after all that was to be done with it before. Until that has worked, the
 * app keeps the record it has.
 */
export async function saveProgram(program: SprinklerTimerProgram): Promise<SavedProgram> {
  const { id } = program;
  if (id === undefined) return put(program, undefined);
  // When its turn comes this holds more, and what the save before has changed would count as undone here.
  const known = read(['records', 'sprinkler_timer_programs', id]);
  return (await afterOtherSaves(id, () => put(program, known))) ?? notSaved(undefined);
}

/** Takes the program out of that place, where it waits from then on, unless it has gone elsewhere by its turn. */
export async function leavePlace(id: string, place: string): Promise<SavedProgram> {
  const leave = () => {
    const newest = read(['records', 'sprinkler_timer_programs', id]);
    const left = { ...newest, program: null, enabled: false, updated_via: 'wifi' };
    return newest?.program === place ? put(left, newest) : Promise.resolve({});
  };
  return (await afterOtherSaves(id, leave)) ?? notSaved(undefined);
}

/** Deletes the program in the cloud, then here. The result holds it as it was. */
export async function deleteProgram(program: SprinklerTimerProgram): Promise<SavedProgram> {
  const { id } = program;
  if (id === undefined) return { record: program };
  const forget = async (): Promise<SavedProgram> => {
    await deleteProgramFromDbAndMmkv(program);
    return { record: program };
  };
  const deleted = await afterOtherSaves(id, () =>
    http.delete(
      'sprinkler_timer_programs',
      { id },
      {
        logTag: 'delete-sprinkler-timer-program',
        success: forget,
        error: async (reason, answer, status) =>
          status === notFound ? forget() : notSaved(reason, answer, status),
      },
    ),
  );
  return deleted ?? notSaved(undefined);
}
