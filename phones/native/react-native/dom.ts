import { type View, screenSize } from './views';

/* react-native 0.89, NativeDOM.cpp: what the app asks of a view that it holds. It answers at once. */

type Tell = (...sizes: readonly number[]) => void;

const viewSize = [0, 0, screenSize.width, 50] as const;

export const dom = {
  linkRootNode: () => null,
  getParentNode: () => null,
  // Nothing lies within anything else.
  compareDocumentPosition: () => 1,
  setNativeProps: () => {},
  getBoundingClientRect: () => viewSize,
  measure: (_view: View, tell: Tell) => tell(...viewSize, 0, 0),
  measureInWindow: (_view: View, tell: Tell) => tell(...viewSize),
  measureLayout: (_view: View, _other: View, _fail: () => void, tell: Tell) => tell(...viewSize),
};
