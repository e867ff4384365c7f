import type * as Native from './native';
import type { Host } from './host';
import type { Network } from './network';
import { layOut } from './layout';
import { openRadio } from './radio';
import { scriptOf } from '../tools/script';
import vm from 'node:vm';

export type App = typeof Native & { readonly end: () => void };

/** The native half, made into one text: it has to run in the world of the app. */
const compileNative = () =>
  new vm.Script(scriptOf('phones/native/index.ts', 'native'), { filename: 'native.js' });
let native: vm.Script | undefined;

/** This machine draws a change before its clock has moved on, and hides what only a phone's pace shows. */
const drawingMs = 2.5;

/** What of the phone lies around the app. */
interface Surroundings extends Pick<Host, 'platform' | 'pocket' | 'isSeen' | 'timeShift' | 'print'> {
  readonly network: Network;
  readonly openPush: Host['openPush'];
  readonly closePush: Host['closePush'];
}

/** Runs the release bundle in a world of its own, until `end`. */
export function startApp(bundle: vm.Script, { network, ...phone }: Surroundings): App {
  const timers = new Set<NodeJS.Timeout>();
  const radio = openRadio(network);
  let isOver = false;
  const host: Host = {
    ...phone,
    drawingMs,
    layOut,
    after: (ms, run) => {
      // What is under way when the app ends comes to nothing.
      if (isOver) return;
      const timer = setTimeout(() => {
        timers.delete(timer);
        run();
      }, ms);
      timers.add(timer);
    },
    bytesOf: text => Buffer.from(text),
    askRadio: radio.ask,
    hearRadio: radio.hear,
    connect: (url, protocols, ears) => network.connect(url, protocols, ears),
    fetch: (url, question, tell, fail) => {
      const controller = new AbortController();
      void network.fetch(url, question, controller.signal).then(
        answer => {
          if (!isOver) tell(answer);
        },
        (error: Error) => {
          if (!isOver) fail(error.message);
        },
      );
      return () => controller.abort();
    },
  };
  const context = vm.createContext({ host, atob, btoa, TextDecoder });
  native ??= compileNative();
  native.runInContext(context);
  bundle.runInContext(context);
  const app = context.native as typeof Native;
  if (phone.isSeen) app.open();
  const end = () => {
    isOver = true;
    timers.forEach(clearTimeout);
    network.close();
  };
  return { ...app, end };
}
