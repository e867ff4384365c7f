/*
 * Defines the text styles, either as plain objects or as lists that mix style names with objects.
 * The names in a list are resolved elsewhere, so sizes and colours written that way follow the
 * theme, while the plain values are fixed.
 */
import type { FamilyName } from './families';
import type { StyleList } from './types';
import { aligned } from '@/platform/layout';
import type { layoutStyles } from './layout';

/**
 * What a text style may be built from. The text styles themselves are not among them, so none can
 * refer to another or to itself.
 */
export type LayoutName = FamilyName | keyof typeof layoutStyles;

/** Five sizes do: 13, 15, 17, 22 and the large figures. Weight, not size, makes the order. */
export const textStyles = {
  'base-text': ['fs-17', 'text-text'],
  text: ['fs-15', 'text-text', { textAlign: aligned.usual }],
  caption: ['fs-13', 'text-muted'],
  h1: ['fs-22', 'text-text', { fontWeight: '700', textAlign: 'center' }],
  h2: ['fs-17', 'text-text', { fontWeight: '600' }],
  'display-1': [
    'fs-60',
    'text-text',
    { fontWeight: '700', textAlign: 'center', fontVariant: ['tabular-nums'] },
  ],

  semibold: { fontWeight: '600' },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  'text-left': { textAlign: aligned.left },
  'text-center': { textAlign: 'center' },
  'text-right': { textAlign: aligned.right },
  /** Figures that change keep their width, so that nothing jumps. */
  tabular: { fontVariant: ['tabular-nums'] },
  'text-shadow': {
    textShadowColor: 'rgba(0, 0, 0, 0.75)',
    textShadowOffset: { width: -1, height: 1 },
    textShadowRadius: 10,
  },
} as const satisfies Record<string, StyleList<LayoutName>>;
