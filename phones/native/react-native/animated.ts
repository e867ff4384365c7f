/*
 * Lets animations end without moving anything. Starting one notes its callback and target value in
 * `running` and plans its end; the planned end and stopAnimation both go through `end`, which
 * tells the callback. The calls that build or change the graph of nodes do nothing.
 */
import { events } from '../module';
import { later } from '../clock';

/* react-native 0.89, NativeAnimatedModule: nothing moves, but each animation ends when it would. */

interface Animation {
  readonly type: string;
  readonly frames?: readonly number[];
  readonly toValue?: number;
  readonly iterations?: number;
}

type Tell = (result: { readonly finished: boolean; readonly value: number; readonly offset: number }) => void;

const running = new Map<number, { readonly tell: Tell; readonly value: number }>();
const frameMs = 16;
/** Of a spring, whose end the phone finds by itself. */
const usualMs = 250;

function end(id: number, finished: boolean): void {
  const animation = running.get(id);
  // Removed before telling, so the callback may start the same id again. After stopAnimation the
  // planned end finds no entry and tells nobody.
  running.delete(id);
  animation?.tell({ finished, value: animation.value, offset: 0 });
}

const nothing = () => {};

export const animatedModule = {
  ...events,
  // Android would take many calls in one.
  queueAndExecuteBatchedOperations: undefined,
  startOperationBatch: nothing,
  finishOperationBatch: nothing,
  createAnimatedNode: nothing,
  updateAnimatedNodeConfig: nothing,
  startListeningToAnimatedNodeValue: nothing,
  stopListeningToAnimatedNodeValue: nothing,
  connectAnimatedNodes: nothing,
  disconnectAnimatedNodes: nothing,
  setAnimatedNodeValue: nothing,
  setAnimatedNodeOffset: nothing,
  flattenAnimatedNodeOffset: nothing,
  extractAnimatedNodeOffset: nothing,
  connectAnimatedNodeToView: nothing,
  connectAnimatedNodeToShadowNodeFamily: nothing,
  disconnectAnimatedNodeFromView: nothing,
  restoreDefaultValues: nothing,
  dropAnimatedNode: nothing,
  addAnimatedEventToView: nothing,
  removeAnimatedEventFromView: nothing,
  // No node has a value of its own here: the answer is 0, and it comes later, not within the call.
  getValue: (_node: number, tell: (value: number) => void) => later(() => tell(0)),
  // Sixty frames end after 60 * 16 = 960 ms; ten would take 160 ms and are held to 250, as is a
  // spring without frames. With iterations of -1 no end is planned.
  startAnimatingNode: (id: number, _node: number, animation: Animation, tell: Tell) => {
    const { frames = [], toValue = 0, iterations = 1 } = animation;
    running.set(id, { tell, value: toValue });
    // What goes round for ever is only stopped.
    if (iterations > 0) later(() => end(id, true), Math.max(usualMs, frames.length * frameMs));
  },
  // Reports the target value too, as no value in between is kept; only `finished` tells the two
  // ends apart.
  stopAnimation: (id: number) => end(id, false),
};
