import type { Host } from '../host';
import type { Pocket } from '../pocket';

/* Goes before all else where the app runs in the phones' engine alone: there is neither a network nor real time. */

/** What the engine's own program brings, and what is laid before this text. */
interface Engine {
  readonly print: (text: string) => void;
  readonly setTimeout: (run: () => void, ms: number) => void;
  /** A phone's pocket, its maps as lists. */
  readonly kept: Readonly<Record<string, unknown>>;
}

const engine = globalThis as unknown as Engine;
/** React Native's timers take its place, but the engine waits for nobody else. */
const { setTimeout: next } = engine;

interface Task {
  readonly at: number;
  readonly run: () => void;
}

const tasks: Task[] = [];
let time = 0;

/** Runs one task after the other, as long as there are any and the test says so; in between promises settle. */
export const run = (goesOn: () => boolean): void =>
  next(() => {
    tasks.sort((one, other) => one.at - other.at);
    const task = tasks.shift();
    if (!task) return;
    time = Math.max(time, task.at);
    task.run();
    if (goesOn()) run(goesOn);
  }, 0);

const encoder = new TextEncoder();
const nothing = { send: () => {}, sendBytes: () => {}, ping: () => {}, close: () => {} };

export const host: Host = {
  platform: 'android',
  pocket: engine.kept as unknown as Pocket,
  isSeen: true,
  timeShift: 0,
  // The engine's own work is measured here.
  drawingMs: 0,
  layOut: () => new Map(),
  print: () => {},
  after: (ms, work) => void tasks.push({ at: time + ms, run: work }),
  bytesOf: text => encoder.encode(text),
  askRadio: () => {},
  hearRadio: () => {},
  connect: () => nothing,
  fetch: () => () => {},
  openPush: () => {},
  closePush: () => {},
};
