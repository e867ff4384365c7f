import {
  all,
  dispatch,
  everything,
  isFingerHeld,
  isWindowLeaving,
  layoutOf,
  screenSize,
  windowInFront,
} from './react-native/views';
import { later, soon } from './clock';
import type { View } from '../view';
import { elapsed } from './react-native/timers';
import { fail } from './faults';
import { isAndroid } from './given';

/* What people read on the screen, and where they press. */

const isText = ({ viewName }: View) => viewName.endsWith('RawText');
const isPage = ({ viewName, props }: View) => viewName.endsWith('ScrollView') && props.horizontal !== true;
const isField = ({ viewName }: View) => viewName.includes('TextInput');

/** What a box without any height cuts off. */
const isFolded = (view: View) =>
  ['hidden', 'scroll'].includes(String(view.props.overflow)) && layoutOf(view).height === 0;

/** The screens that people came from lie below the one that they see. */
const isCovered = ({ props }: View) =>
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true ||
  props['aria-hidden'] === true ||
  props.pointerEvents === 'none' ||
  props.display === 'none';

const seen = (test: (view: View) => boolean, among = everything()): readonly View[] =>
  among.flatMap(view =>
    isCovered(view) || isFolded(view) ? [] : [...(test(view) ? [view] : []), ...seen(test, view.children)],
  );

/** An open dialog keeps fingers from all that lies below it. */
const inReach = (test: (view: View) => boolean): readonly View[] => {
  if (isWindowLeaving()) return [];
  const window = windowInFront();
  return seen(test, window && [window]);
};

/** Icons are letters of a font of their own. */
const icons = /[\uE000-\uF8FF]|[\uDB80-\uDBFF][\uDC00-\uDFFF]/g;
const textOf = (view: View): string =>
  all(isText, [view])
    .map(({ props }) => props.text ?? '')
    .join('')
    .replace(icons, '');

const nameOf = (view: View): string => view.props.accessibilityLabel ?? textOf(view);

/** All texts on the screen, from top to bottom. */
export const read = (): string =>
  seen(isText)
    .map(({ props }) => props.text ?? '')
    .join(' | ');

/** Whether that text is drawn, also where people don't see it yet. */
export const isDrawn = (text: string): boolean =>
  all(view => isText(view) && view.props.text === text).length > 0;

export type Name = string | RegExp;

const isCalled = (name: Name) => (view: View) =>
  typeof name === 'string' ? nameOf(view) === name || textOf(view) === name : name.test(nameOf(view));

const isPressable = ({ props }: View) =>
  props.onClick === true && props.accessibilityState?.disabled !== true;

const findPressable = (name: Name): View | undefined => {
  const pressable = inReach(isPressable);
  const is = isCalled(name);
  return pressable.findLast(is) ?? pressable.findLast(view => seen(is, view.children).length > 0);
};

/** What can be pressed now. */
export const pressables = (): readonly string[] => inReach(isPressable).map(nameOf);

let presses = 0;

/** Each elsewhere: a second press on one spot counts as a slip. */
const touch = () => ({
  identifier: 1,
  pageX: 10,
  pageY: (presses * 50) % screenSize.height,
  locationX: 10,
  locationY: 10,
  timestamp: elapsed(),
  force: 1,
});

const pressMs = 60;
let isDown = false;

type Touch = ReturnType<typeof touch>;

function tellTouch(
  { tag: target, instance }: View,
  event: 'Start' | 'Move' | 'End' | 'Cancel',
  at: Touch,
): void {
  const finger = { ...at, target };
  const touches = event === 'Start' || event === 'Move' ? [finger] : [];
  dispatch(instance, `topTouch${event}`, {
    ...finger,
    changedTouches: [finger],
    targetTouches: touches,
    touches,
  });
}

/** Presses what goes by that name; false while there is nothing, or the finger is still on something else. */
export function press(name: Name): boolean {
  const view = isDown ? undefined : findPressable(name);
  if (!view) return false;
  isDown = true;
  presses += 1;
  tellTouch(view, 'Start', touch());
  later(() => {
    isDown = false;
    tellTouch(view, 'End', touch());
  }, pressMs);
  return true;
}

const scrollEvent = {
  contentOffset: { x: 0, y: 1 },
  contentSize: screenSize,
  layoutMeasurement: screenSize,
  zoomScale: 1,
  responderIgnoreScroll: false,
};

/** How far the finger has come, to the right and down, each time that the phone tells of it. */
const strokes = {
  'up and down': [
    [2, 9],
    [25, 100],
    [1, 5],
  ],
  // A thumb turns around its joint: it goes to the side in an arc.
  aside: [
    [9, 2],
    [70, 12],
    [120, 25],
  ],
} as const;

/**
 * An Android page that scrolls takes a finger that goes up or down, however far it went aside before, unless a view holds
 * it. Nothing holds back an iPhone's page, which tells that it scrolls, and by that alone asks for the finger.
 */
async function stroke(target: View, way: keyof typeof strokes, scrolling: View | undefined): Promise<void> {
  const began = touch();
  let at = began;
  tellTouch(target, 'Start', began);
  await soon(true);
  // A phone that is busy tells of all the rest at once.
  for (const [x, y] of strokes[way]) {
    at = { ...began, pageX: began.pageX + x, pageY: began.pageY + y };
    if (scrolling && y > 8) {
      if (isAndroid && !isFingerHeld()) return tellTouch(target, 'Cancel', at);
      if (!isAndroid) {
        if (way === 'up and down' && isFingerHeld())
          fail('The page moves under a finger that something on it holds');
        dispatch(scrolling.instance, 'topScroll', scrollEvent);
      }
    }
    tellTouch(target, 'Move', at);
  }
  tellTouch(target, 'End', at);
}

/**
 * Strokes what goes by that name, on a page that is longer than the screen or not; false while there is nothing. An
 * iPhone's page may move also when it has room for all that lies on it.
 */
export function swipe(name: string, way: keyof typeof strokes, isLongPage: boolean): boolean {
  const view = isDown ? undefined : inReach(({ props }) => props.accessibilityLabel === name).at(-1);
  if (!view) return false;
  const around = all(other => all(({ tag }) => tag === view.tag, [other]).length > 0);
  const page = around.findLast(isPage);
  const scrolls = isLongPage || (!isAndroid && page?.props.alwaysBounceVertical === true);
  isDown = true;
  void stroke(view.children[0] ?? view, way, scrolls ? page : undefined)
    .catch(fail)
    .finally(() => (isDown = false));
  return true;
}

/** A field goes by its name, by what stands in it while it is empty, or by the text beside it. */
const namesOf = ({ props }: View): readonly (string | undefined)[] => [
  props.accessibilityLabel,
  props.placeholder,
  props.testID,
  ...all(
    ({ props: { nativeID } }) => nativeID !== undefined && nativeID === props.accessibilityLabelledBy,
  ).map(textOf),
];

/** The fields that can be filled in now. */
export const fields = (): readonly string[] =>
  inReach(isField).map(view => namesOf(view).find(name => name !== undefined) ?? '');

/** Fills in the field of that name; false while there is none. */
export function type(name: string, text: string): boolean {
  const view = inReach(isField).findLast(field => namesOf(field).includes(name));
  if (!view) return false;
  const { tag: target, instance } = view;
  dispatch(instance, 'topFocus', { target });
  dispatch(instance, 'topChange', { text, target, eventCount: 1 });
  dispatch(instance, 'topEndEditing', { text, target });
  dispatch(instance, 'topBlur', { target });
  return true;
}
