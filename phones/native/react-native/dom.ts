import { all, layoutOf } from './views';
import type { View } from '../../view';

/* react-native 0.89, NativeDOM.cpp: what the app asks of a view that it holds. It answers at once. */

type Tell = (...sizes: readonly number[]) => void;

const isSame = (one: View) => (other: View) => one.tag === other.tag;
/** The view as it is drawn now lies around the other one. */
const holds = (view: View, other: View) =>
  all(isSame(view)).some(({ children }) => all(isSame(other), children).length > 0);

const onScreen = (view: View) => {
  const { left, top, width, height } = layoutOf(view);
  return [left, top, width, height] as const;
};

export const dom = {
  linkRootNode: () => null,
  getParentNode: (view: View) => all(({ children }) => children.some(isSame(view)))[0]?.instance ?? null,
  // As in a browser: contained by it, around it, or neither.
  compareDocumentPosition: (view: View, other: View) =>
    holds(view, other) ? 20 : holds(other, view) ? 10 : 1,
  setNativeProps: () => {},
  getBoundingClientRect: onScreen,
  measure: (view: View, tell: Tell) => {
    const { x, y, width, height, left, top } = layoutOf(view);
    tell(x, y, width, height, left, top);
  },
  measureInWindow: (view: View, tell: Tell) => tell(...onScreen(view)),
  measureLayout: (view: View, other: View, _fail: () => void, tell: Tell) => {
    const [left, top, width, height] = onScreen(view);
    const outer = layoutOf(other);
    tell(left - outer.left, top - outer.top, width, height);
  },
};
