/*
 * Measures in a browser how long mounted components take to follow a write to the store, for each
 * way of reading it. A round mounts 1,000 readers, times every kind of change on them and takes
 * them down again. The counter of writes is shared by all rounds and gives each write a new value.
 * The medians end up in a global, where the program that opened the page can fetch them.
 */
import { read, useRead, useTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { flushSync } from 'react-dom';

type Devices = Readonly<Record<string, DeviceRecord>>;

/** Reads a device's name. */
type Reader = (props: { readonly id: string }) => ReactNode;

const ids = Array.from({ length: 1_000 }, (_, index) => `d${index}`);
const devicesNamed = (name: string): Devices => Object.fromEntries(ids.map(id => [id, { id, name }]));

const readers: Readonly<Record<string, Reader>> = {
  useRead: ({ id }) => useRead(['records', 'devices', id])?.name,
  useTracked: ({ id }) => useTracked(() => read(['records', 'devices', id])?.name),
};

let turn = 0;

const changes: Readonly<Record<string, () => void>> = {
  'one reader’s value': () => {
    // Goes round the readers: write 1,003 changes the name of d3.
    const id = ids[turn % ids.length] ?? '';
    write(['records', 'devices', id], { id, name: String(turn) });
  },
  'no reader’s value': () => write('common.params', { count: turn }),
  'every reader’s value': () => write('records.devices', devicesNamed(String(turn))),
};

const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Milliseconds from a write until the page shows it, taken long enough for the browser to be warm. */
function timeOf(change: () => void): number {
  const until = performance.now() + 300;
  const times: number[] = [];
  while (performance.now() < until) {
    const since = performance.now();
    // Twenty writes make one sample, so that the steps of the browser's clock weigh less.
    for (let count = 0; count < 20; count++) {
      turn++;
      // React renders before this returns; otherwise the clock would stop before the components
      // had changed.
      flushSync(change);
    }
    times.push((performance.now() - since) / 20);
  }
  return median(times);
}

function measure(Name: Reader): readonly number[] {
  const element = document.body.appendChild(document.createElement('div'));
  const root = createRoot(element);
  write('records.devices', devicesNamed('first'));
  flushSync(() => root.render(ids.map(id => <Name key={id} id={id} />)));

  const times = Object.values(changes).map(timeOf);
  // The last of the changes gives every device the current turn as its name, so the text has to
  // begin with it. A change added after it must also reach the first reader.
  if (!element.textContent?.startsWith(String(turn)))
    throw new Error('The page does not show the last write');
  root.unmount();
  element.remove();
  return times;
}

/** They take turns, so that none has the warmer machine. */
function run() {
  const names = Object.keys(readers);
  const rounds = Array.from({ length: 5 }, () => Object.values(readers).map(measure));
  const shown = Object.keys(changes);
  return Object.fromEntries(
    names.map((name, column) => {
      // Rounds hold one list per reader, and that list one time per change: hence column first,
      // then row.
      const times = shown.map((change, row) => [
        change,
        median(rounds.map(round => round[column]?.[row] ?? 0)),
      ]);
      return [name, Object.fromEntries(times)];
    }),
  );
}

Object.assign(globalThis, { result: run() });
