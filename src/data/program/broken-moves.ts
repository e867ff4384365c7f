import { findMany, read, readMmkv, watchTracked, writeMmkv } from '@/db/core';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { deleteProgramAndNotifyDevice } from './saving';
import { error } from '@/util/log';
import { fetch } from '@/data/fetch';
import { isForSlot } from './notify';
import { programsEqual } from '@/models/sprinkler-timer-program';
import { readFetchMeta } from '@/data/fetch-times';
import { saveProgram } from './cloud';

/*
 * A program moves in two steps: its new place gets it, then its old one is cleared. Where the second step never came,
 * zones would be watered twice. Two kinds of programs show that: those that this phone has copied and not deleted
 * ("left behind"), and those whose slot somebody has given to another program ("displaced").
 */

const kept = ['unfinished-moves', 'moves'] as const;

/** A program that has a copy in its new place, by the copy's id, and still waters in the old one. */
interface Move {
  readonly to: string;
  /** The program as it was then. */
  readonly original: SprinklerTimerProgram;
}

const moves = () => (readMmkv(...kept, 'map') ?? {}) as Readonly<Record<string, Move>>;

/** A move has begun: it is finished also when the app ends in between. */
export const noteMove = (original: SprinklerTimerProgram, to: string): void =>
  writeMmkv(...kept, { ...moves(), [original.id ?? '']: { to, original } });

export function forgetMove(fromId: string): void {
  const { [fromId]: _finished, ...others } = moves();
  writeMmkv(...kept, others);
}

const programOf = (id: string): SprinklerTimerProgram | undefined =>
  read(['records', 'sprinkler_timer_programs', id]);

/** What somebody has worked on since stays: theirs is the last word. */
const isAsItWas = (program: SprinklerTimerProgram, { original }: Move) =>
  program.name === original.name && programsEqual(program, original);

/** Programs that have a copy in their new place, and which still water in the old one. */
const leftBehind = (): readonly SprinklerTimerProgram[] =>
  Object.entries(moves()).flatMap(([from, { to }]) =>
    programOf(to) === undefined ? [] : (programOf(from) ?? []),
  );

function forgetOutdated(): void {
  for (const [from, move] of Object.entries(moves())) {
    const program = programOf(from);
    if (program !== undefined && !isAsItWas(program, move)) forgetMove(from);
  }
}

/** Programs whose place has been given to a newer one, and which still water. */
function displaced(): readonly SprinklerTimerProgram[] {
  const newest = new Map<string, SprinklerTimerProgram>();
  return findMany('records.sprinkler_timer_programs', { enabled: true })
    .filter(isForSlot)
    .flatMap(program => {
      const place = `${program.device_id}/${program.program}`;
      const older = newest.get(place);
      newest.set(place, program);
      return older ?? [];
    });
}

const devicesOf = (programs: readonly SprinklerTimerProgram[]) => [
  ...new Set(programs.flatMap(({ device_id: id }) => id ?? [])),
];

/** Finishes what broke off half-way, so that no zone is watered twice. Resolves with whether all of it is done. */
export async function finishMoves(): Promise<boolean> {
  for (const id of devicesOf([...displaced(), ...leftBehind()])) {
    // Somebody else may have finished it.
    if ((await fetch('sprinkler_timer_programs', id)) === undefined) return false;
  }
  forgetOutdated();
  let isDone = true;
  for (const program of displaced()) {
    const { failure } = await saveProgram({ ...program, program: null, enabled: false });
    isDone &&= failure === undefined;
  }
  for (const program of leftBehind()) {
    const { failure } = await deleteProgramAndNotifyDevice(program);
    if (failure === undefined) forgetMove(program.id ?? '');
    else isDone = false;
  }
  return isDone;
}

/** Whoever moves a program, here or on another phone, needs a moment for its two steps. */
const firstPauseMs = 10_000;
const longestPauseMs = 3_600_000;

/** Finishes broken moves as soon as the programs are known. Returns how to stop that. */
export function watchForBrokenMoves(): () => void {
  let pauseMs = firstPauseMs;
  let next: ReturnType<typeof setTimeout> | undefined;
  const finish = async () => {
    const isDone = await finishMoves().catch(failure => error('Could not finish a move:', failure));
    pauseMs = isDone === true ? firstPauseMs : Math.min(2 * pauseMs, longestPauseMs);
  };
  const look = (broken: string) => {
    clearTimeout(next);
    if (broken !== '') next = setTimeout(() => void finish(), pauseMs);
  };
  // It names the time of the last fetch, too: each new one is an occasion to look again.
  const describeBroken = () =>
    devicesOf([...displaced(), ...leftBehind()])
      .map(id => `${id} ${readFetchMeta('sprinkler_timer_programs', { device_id: id }).at}`)
      .join();
  const stop = watchTracked(describeBroken, look);
  look(describeBroken());
  return () => {
    stop();
    clearTimeout(next);
  };
}
