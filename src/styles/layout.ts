import type { StyleMap } from './types';

const flex = (grow: number) => ({ flex: grow });

/** How things lie beside and over each other. */
export const layoutStyles = {
  'flex-0': flex(0),
  'flex-1': flex(1),
  'flex-2': flex(2),
  'flex-3': flex(3),
  'flex-4': flex(4),
  'flex-5': flex(5),
  'flex-6': flex(6),
  'flex-7': flex(7),
  'flex-8': flex(8),
  'flex-9': flex(9),
  'flex-10': flex(10),
  'flex-grow-0': { flexGrow: 0 },
  'flex-grow-1': { flexGrow: 1 },
  'flex-shrink-0': { flexShrink: 0 },
  'flex-shrink-1': { flexShrink: 1 },
  'flex-shrink-3': { flexShrink: 3 },
  'flex-row': { flexDirection: 'row' },
  'flex-col': { flexDirection: 'column' },
  row: { flexDirection: 'row' },
  col: { flexDirection: 'column' },
  'flex-nowrap': { flexWrap: 'nowrap' },
  wrap: { flexWrap: 'wrap' },
  nowrap: { flexWrap: 'nowrap' },

  'center-center': { alignItems: 'center', justifyContent: 'center' },
  'align-center': { alignItems: 'center' },
  'align-start': { alignItems: 'flex-start' },
  'align-end': { alignItems: 'flex-end' },
  'align-baseline': { alignItems: 'baseline' },
  'align-stretch': { alignItems: 'stretch' },
  'align-self-start': { alignSelf: 'flex-start' },
  'align-self-center': { alignSelf: 'center' },
  'justify-start': { justifyContent: 'flex-start' },
  'justify-left': { justifyContent: 'flex-start' },
  'justify-center': { justifyContent: 'center' },
  'justify-end': { justifyContent: 'flex-end' },
  'justify-between': { justifyContent: 'space-between' },
  'justify-around': { justifyContent: 'space-around' },
  'space-between': { justifyContent: 'space-between' },
  'space-around': { justifyContent: 'space-around' },
  'space-evenly': { justifyContent: 'space-evenly' },

  /** Amounts and times of day run this way in every language. */
  'left-to-right': { direction: 'ltr' },

  absolute: { position: 'absolute' },
  relative: { position: 'relative' },
  'absolute-fill': { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 },
  'overflow-hidden': { overflow: 'hidden' },
  'ar-1': { aspectRatio: 1 },
  'resize-cover': { resizeMode: 'cover' },

  'r-2': { borderRadius: 2 },
  'r-10': { borderRadius: 10 },
  'r-16': { borderRadius: 16 },
  'r-50': { borderRadius: 5000 },

  /** The least that a finger hits without looking. */
  target: { minHeight: 44, minWidth: 44, justifyContent: 'center' },
  'target-row': { minHeight: 44, minWidth: 44, alignItems: 'center' },
  /** What a finger drags stays where it is while it does. */
  'drag-area': { touchAction: 'none', userSelect: 'none' },

  shadow: { boxShadow: '0 1px 3px rgba(11, 21, 24, 0.16)' },
  'no-shadow': { boxShadow: 'none' },
} as const satisfies Record<string, StyleMap>;
