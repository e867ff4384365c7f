/*
 * Turns a tree of views into boxes on a phone's screen. Each view gets a Yoga node, `dress` copies
 * its props onto that node through setters found by name, and text gets a function that estimates
 * its size instead of child nodes. Yoga then computes the whole tree under a root of the screen's
 * size, and a second walk reads the results into a map by tag. `loadLayout` has to finish before
 * `layOut` is called, which otherwise throws.
 */
import { Direction, Edge, MeasureMode, type Node, PositionType, type Yoga, loadYoga } from 'yoga-layout/load';
import type { Layout, Props, View } from './view';

/*
 * react-native 0.89, YogaLayoutableShadowNode.cpp: how large things are on a phone. It isn't what a browser makes of
 * them: whatever lies in a box without any height has none, either.
 */

interface Size {
  readonly width: number;
  readonly height: number;
}

let yoga: Yoga | undefined;

/** Comes before the first phone. */
export const loadLayout = async (): Promise<void> => void (yoga ??= await loadYoga());

const words = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  direction: 'DIRECTION',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
} as const;

const values = [
  'flex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'aspectRatio',
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
];

/**
 * A numeric enum also maps its numbers back to names, so only the entries from name to number are
 * kept.
 */
const edges = Object.entries(Edge).filter((entry): entry is [string, Edge] => typeof entry[1] === 'number');
/**
 * The order counts: `dress` passes the index to `setGap` as Yoga's gutter, which is 0 for columns,
 * 1 for rows and 2 for both.
 */
const gaps = ['columnGap', 'rowGap', 'gap'];

const isLength = (value: unknown) => typeof value === 'number' || typeof value === 'string';

function dress(node: Node, props: Props, constants: Yoga): void {
  const own = node as unknown as Record<string, (...given: readonly unknown[]) => void>;
  // Finds the setter by name, so `flexGrow` calls `setFlexGrow`. A name without a setter is
  // skipped silently.
  const set = (name: string, ...given: readonly unknown[]) =>
    own[`set${name.charAt(0).toUpperCase()}${name.slice(1)}`]?.(...given);
  for (const [name, kind] of Object.entries(words)) {
    const word = props[name];
    if (typeof word !== 'string') continue;
    // `flexDirection: 'row-reverse'` becomes `FLEX_DIRECTION_ROW_REVERSE`.
    const constant = `${kind}_${word.toUpperCase().replaceAll('-', '_')}`;
    // `setPosition` is the setter for the offsets of an edge, used further down, so the kind of
    // position needs the other name.
    set(name === 'position' ? 'positionType' : name, constants[constant as keyof Yoga]);
  }
  if (props.flexWrap === 'wrap') node.setFlexWrap(constants.WRAP_WRAP);
  for (const name of values) if (isLength(props[name])) set(name, props[name]);
  for (const [name, edge] of edges) {
    // The edge `All` stands for the props without a side, such as `margin`. `Left` reads
    // `marginLeft`, `paddingLeft`, `borderLeftWidth` and the offset `left`; there is no offset for
    // all sides.
    const side = name === 'All' ? '' : name;
    for (const [kind, value] of [
      ['margin', props[`margin${side}`]],
      ['padding', props[`padding${side}`]],
      ['border', props[`border${side}Width`]],
      ['position', side === '' ? undefined : props[side.toLowerCase()]],
    ] as const)
      if (isLength(value)) set(kind, edge, value);
  }
  gaps.forEach((name, gutter) => {
    if (typeof props[name] === 'number') node.setGap(gutter, props[name]);
  });
}

const lettersIn = ({ props, children }: View): number =>
  (props.text?.length ?? 0) + children.reduce((sum, child) => sum + lettersIn(child), 0);

/** About as large as it would be: letters are half as wide as high. */
function measureText(view: View, most: number): Size {
  const fontSize = typeof view.props.fontSize === 'number' ? view.props.fontSize : 14;
  const whole = lettersIn(view) * fontSize * 0.5;
  // 20 letters of size 14 are 140 wide. With 100 to spare that makes a width of 100 and two lines,
  // 2 * 14 * 1.2 = 33.6 high. The lower bound of 1 avoids a division by zero.
  return { width: Math.min(whole, most), height: Math.ceil(whole / Math.max(most, 1)) * fontSize * 1.2 };
}

const isText = ({ viewName }: View) => /^RCT(?:Selectable)?Text$|TextInput/.test(viewName);

/** Lays out what the phone draws, by the tag of each view. */
export function layOut(views: readonly View[], screen: Size): ReadonlyMap<number, Layout> {
  if (!yoga) throw new Error('The layout isn’t loaded');
  const constants = yoga;
  const config = constants.Config.create();
  config.setErrata(constants.ERRATA_ALL);
  const nodes = new Map<View, Node>();

  // A text view becomes a leaf, because Yoga takes no children on a node that measures itself. The
  // letters of its nested views are counted by `lettersIn` instead.
  const nodeOf = (view: View): Node => {
    const node = constants.Node.create(config);
    nodes.set(view, node);
    dress(node, view.props, constants);
    // This comes after `dress`, so that the screen's size wins over whatever the props say.
    if (view.viewName.endsWith('ModalHostView')) {
      node.setPositionType(PositionType.Absolute);
      node.setWidth(screen.width);
      node.setHeight(screen.height);
    }
    if (isText(view))
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const size = measureText(view, widthMode === MeasureMode.Undefined ? Infinity : width);
        return heightMode === MeasureMode.Undefined
          ? size
          : { ...size, height: Math.min(size.height, height) };
      });
    else view.children.forEach((child, index) => node.insertChild(nodeOf(child), index));
    return node;
  };

  const root = constants.Node.create(config);
  views.forEach((view, index) => root.insertChild(nodeOf(view), index));
  root.calculateLayout(screen.width, screen.height, Direction.LTR);

  const layouts = new Map<number, Layout>();
  // Yoga gives positions relative to the parent, so the sums are carried along: a child at x 10 in
  // a parent at left 20 gets x 10 and left 30.
  const note = (view: View, left: number, top: number): void => {
    const node = nodes.get(view);
    // Views inside a text have no node, and so no entry in the result.
    if (!node) return;
    const { left: x, top: y, width, height } = node.getComputedLayout();
    layouts.set(view.tag, { x, y, left: left + x, top: top + y, width, height });
    view.children.forEach(child => note(child, left + x, top + y));
  };
  views.forEach(view => note(view, 0, 0));
  // Yoga's nodes aren't garbage collected, so they are freed by hand, and only after `note` has
  // read them.
  root.freeRecursive();
  config.free();
  return layouts;
}
