import { type View, all, screenSize } from './views';

/* react-native 0.89, NativeDOM.cpp: what the app asks of a view that it holds. It answers at once. */

type Tell = (...sizes: readonly number[]) => void;

const isSame = (one: View) => (other: View) => one.tag === other.tag;
/** The view as it is drawn now lies around the other one. */
const holds = (view: View, other: View) =>
  all(isSame(view)).some(({ children }) => all(isSame(other), children).length > 0);

const viewSize = [0, 0, screenSize.width, 50] as const;

export const dom = {
  linkRootNode: () => null,
  getParentNode: (view: View) => all(({ children }) => children.some(isSame(view)))[0]?.instance ?? null,
  // As in a browser: contained by it, around it, or neither.
  compareDocumentPosition: (view: View, other: View) =>
    holds(view, other) ? 20 : holds(other, view) ? 10 : 1,
  setNativeProps: () => {},
  getBoundingClientRect: () => viewSize,
  measure: (_view: View, tell: Tell) => tell(...viewSize, 0, 0),
  measureInWindow: (_view: View, tell: Tell) => tell(...viewSize),
  measureLayout: (_view: View, _other: View, _fail: () => void, tell: Tell) => tell(...viewSize),
};
