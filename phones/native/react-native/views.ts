import type { Layout, Props, View } from '../../view';
import { host, isAndroid } from '../given';
import { fail } from '../faults';
import { later } from '../clock';

/*
 * react-native 0.89, UIManagerBinding.cpp: the tree that a phone would draw.
 */

type Dispatch = (instance: unknown, event: string, detail: object) => void;

/** What is drawn, by the tag of its root. */
export const roots = new Map<number, readonly View[]>();
export const screenSize = { width: 390, height: 844 };
let hear: Dispatch = () => {};

/** What was drawn last; another one for each change. */
export const drawing = (): readonly View[] | undefined => [...roots.values()].at(-1);

/** Something happens to a view. */
export const dispatch: Dispatch = (instance, event, detail) => hear(instance, event, detail);

export const everything = (): readonly View[] => [...roots.values()].flat();

export const all = (test: (view: View) => boolean, among = everything()): readonly View[] =>
  among.flatMap(view => [...(test(view) ? [view] : []), ...all(test, view.children)]);

const isWindow = ({ viewName }: View) => viewName.endsWith('ModalHostView');
const isOpen = ({ props }: View) => props.visible !== false;
/** The dialogs that were open when last drawn. Each is a window of its own. */
let windows = new Set<number>();
/** Those that fade away. */
const leaving = new Set<number>();
/** Those that fade in or out. */
const fading = new Set<number>();
const fadeMs = 300;

/**
 * Phones tell when a window is there, and when it is gone: until then its content stays. An iPhone neither closes a
 * window that still fades in nor shows one that still fades away, and nobody asks it again. React Native doesn't wait
 * for that, as react-native-screens does for its own windows.
 */
function followWindows(): void {
  const found = all(isWindow);
  for (const view of found) {
    const { tag, instance, props } = view;
    const opens = isOpen(view);
    if (opens === windows.has(tag)) continue;
    if (!isAndroid && fading.has(tag))
      fail(`A window that still fades ${opens ? 'away is lost' : 'in stays'}`);
    if (props.animationType === 'fade') fading.add(tag);
    if (!opens) leaving.add(tag);
    later(
      () => {
        fading.delete(tag);
        if (!opens) leaving.delete(tag);
        dispatch(instance, opens ? 'topShow' : 'topDismiss', {});
      },
      fading.has(tag) ? fadeMs : 0,
    );
  }
  windows = new Set(found.filter(isOpen).map(({ tag }) => tag));
}

/** Nothing can be pressed until a window that fades away is gone. */
export const isWindowLeaving = (): boolean => leaving.size > 0;

let layouts: ReadonlyMap<number, Layout> = new Map();
const usual: Layout = { x: 0, y: 0, left: 0, top: 0, width: screenSize.width, height: 50 };
export const layoutOf = ({ tag }: View): Layout => layouts.get(tag) ?? usual;

/** React, and with it the app, waits until the phone is through. */
function layOut(): void {
  const end = Date.now() + host.drawingMs;
  const before = layouts;
  layouts = host.layOut(everything(), screenSize);
  for (const { tag, instance } of all(({ props }) => props.onLayout === true)) {
    const now = layouts.get(tag);
    const last = before.get(tag);
    if (!now || (['x', 'y', 'width', 'height'] as const).every(name => now[name] === last?.[name])) continue;
    const { x, y, width, height } = now;
    later(() => dispatch(instance, 'topLayout', { layout: { x, y, width, height } }));
  }
  while (Date.now() < end);
}

export const windowInFront = (): View | undefined => all(isWindow).findLast(isOpen);

let isHeld = false;
/** Whether a view wants the finger that lies on it for itself alone. */
export const isFingerHeld = (): boolean => isHeld;

export const uiManager = {
  createNode: (
    tag: number,
    viewName: string,
    _root: number,
    props: Props | null,
    instance: unknown,
  ): View => ({
    tag,
    viewName,
    props: props ?? {},
    instance,
    children: [],
  }),
  cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children }),
  cloneNodeWithNewProps: (view: View, props: Props): View => ({
    ...view,
    props: { ...view.props, ...props },
  }),
  /** Either the props alone, or the children before them. */
  cloneNodeWithNewChildrenAndProps: (
    view: View,
    ...more: readonly [Props] | readonly [View[], Props]
  ): View => {
    const [children, props] = more.length === 1 ? [[], more[0]] : more;
    return { ...view, props: { ...view.props, ...props }, children };
  },
  createChildSet: (): View[] => [],
  appendChildToSet: (set: View[], view: View) => void set.push(view),
  appendChild: (parent: View, view: View) => {
    parent.children.push(view);
    return parent;
  },
  completeRoot: (root: number, views: readonly View[]) => {
    if (views.length > 0) roots.set(root, views);
    else roots.delete(root);
    layOut();
    followWindows();
  },
  registerEventHandler: (handler: Dispatch) => void (hear = handler),
  getRelativeLayoutMetrics: () => ({ left: 0, top: 0, width: screenSize.width, height: 50 }),
  configureNextLayoutAnimation: () => {},
  sendAccessibilityEvent: () => {},
  dispatchCommand: () => {},
  setIsJSResponder: (_view: View, isResponder: boolean, holdsFinger: boolean) =>
    void (isHeld = isResponder && holdsFinger),
  findNodeAtPoint: () => {},
  compareDocumentPosition: () => 0,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268_435_456,
  unstable_getCurrentEventPriority: () => 32,
};
