import type { StyleMap } from './types';

const flex = (grow: number) => ({ flex: grow });

/** How things lie beside and over each other. */
export const layoutStyles = {
  'flex-1': flex(1),
  'flex-5': flex(5),
  'flex-grow-0': { flexGrow: 0 },
  'flex-grow-1': { flexGrow: 1 },
  'flex-shrink-0': { flexShrink: 0 },
  'flex-shrink-1': { flexShrink: 1 },
  row: { flexDirection: 'row' },
  wrap: { flexWrap: 'wrap' },

  'center-center': { alignItems: 'center', justifyContent: 'center' },
  'align-center': { alignItems: 'center' },
  'align-start': { alignItems: 'flex-start' },
  'align-end': { alignItems: 'flex-end' },
  'align-baseline': { alignItems: 'baseline' },
  'align-self-start': { alignSelf: 'flex-start' },
  'align-self-center': { alignSelf: 'center' },
  'justify-start': { justifyContent: 'flex-start' },
  'justify-center': { justifyContent: 'center' },
  'justify-end': { justifyContent: 'flex-end' },
  'justify-between': { justifyContent: 'space-between' },

  /** Amounts and times of day run this way in every language. */
  'left-to-right': { direction: 'ltr' },

  absolute: { position: 'absolute' },
  'absolute-fill': { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 },
  'overflow-hidden': { overflow: 'hidden' },
  'ar-1': { aspectRatio: 1 },
  'resize-cover': { resizeMode: 'cover' },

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
