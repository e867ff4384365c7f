import { read, useRead, useTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { ReactNode } from 'react';
import { create } from 'zustand';
import { createRoot } from 'react-dom/client';
import { flushSync } from 'react-dom';

type Devices = Readonly<Record<string, DeviceRecord>>;

/** One way to keep state: how a component reads a device's name, and the three writes that are timed. */
interface Contestant {
  readonly Reader: (props: { readonly id: string }) => ReactNode;
  readonly writeOne: (device: DeviceRecord) => void;
  readonly writeAll: (devices: Devices) => void;
  readonly writeElsewhere: (count: number) => void;
}

const ids = Array.from({ length: 1_000 }, (_, index) => `d${index}`);
const devicesNamed = (name: string): Devices => Object.fromEntries(ids.map(id => [id, { id, name }]));

const ours = {
  writeOne: device => write(['records', 'devices', device.id], device),
  writeAll: devices => write('records.devices', devices),
  writeElsewhere: count => write('common.params', { count }),
} satisfies Partial<Contestant>;

const useOther = create(() => ({ records: { devices: devicesNamed('') }, common: { count: 0 } }));

const contestants: Readonly<Record<string, Contestant>> = {
  'ours, useRead': { ...ours, Reader: ({ id }) => useRead(['records', 'devices', id])?.name },
  'ours, useTracked': {
    ...ours,
    Reader: ({ id }) => useTracked(() => read(['records', 'devices', id])?.name),
  },
  'zustand, selector': {
    Reader: ({ id }) => useOther(state => state.records.devices[id]?.name),
    writeOne: device =>
      useOther.setState(({ records }) => ({
        records: { ...records, devices: { ...records.devices, [device.id]: device } },
      })),
    writeAll: devices => useOther.setState(({ records }) => ({ records: { ...records, devices } })),
    writeElsewhere: count => useOther.setState({ common: { count } }),
  },
};

let turn = 0;

const changes = {
  'one reader’s value': ({ writeOne }) => writeOne({ id: ids[turn % ids.length] ?? '', name: String(turn) }),
  'no reader’s value': ({ writeElsewhere }) => writeElsewhere(turn),
  'every reader’s value': ({ writeAll }) => writeAll(devicesNamed(String(turn))),
} satisfies Readonly<Record<string, (contestant: Contestant) => void>>;

const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Milliseconds from a write until the page shows it, taken long enough for the browser to be warm. */
function timeOf(write: () => void): number {
  const until = performance.now() + 300;
  const times: number[] = [];
  while (performance.now() < until) {
    const since = performance.now();
    for (let count = 0; count < 20; count++) {
      turn++;
      flushSync(write);
    }
    times.push((performance.now() - since) / 20);
  }
  return median(times);
}

function measure(contestant: Contestant): readonly number[] {
  const { Reader } = contestant;
  const element = document.body.appendChild(document.createElement('div'));
  const root = createRoot(element);
  contestant.writeAll(devicesNamed('first'));
  flushSync(() => root.render(ids.map(id => <Reader key={id} id={id} />)));

  const times = Object.values(changes).map(change => timeOf(() => change(contestant)));
  if (!element.textContent?.startsWith(String(turn)))
    throw new Error('The page does not show the last write');
  root.unmount();
  element.remove();
  return times;
}

/** The contestants take turns, so that none has the warmer machine. */
function run() {
  const names = Object.keys(contestants);
  const rounds = Array.from({ length: 5 }, () => names.map(name => measure(contestants[name] as Contestant)));
  const shown = Object.keys(changes);
  return Object.fromEntries(
    names.map((name, column) => {
      const times = shown.map((change, row) => [
        change,
        median(rounds.map(round => round[column]?.[row] ?? 0)),
      ]);
      return [name, Object.fromEntries(times)];
    }),
  );
}

Object.assign(globalThis, { result: run() });
