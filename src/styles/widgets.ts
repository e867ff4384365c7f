/*
 * Holds the looks of dialogs, screens, bars, controls and drawings as lists of smaller style
 * names, with plain properties where a value is written out. Nothing is computed here: the groups
 * are spread into one table, and the theme resolves an entry when its name is asked for. Within a
 * list the later item wins, so the plain properties at the end override the names before them.
 */
import type { LayoutName, textStyles } from './texts';
import type { StyleList } from './types';

/**
 * The names an entry may be built from. The keys of `widgetStyles` are not among them, which keeps
 * entries from being built on each other in a circle.
 */
type BaseName = LayoutName | keyof typeof textStyles;

/**
 * `satisfies` checks each name in the lists, while `as const` keeps the keys and names literal, so
 * that `StyleName` in the theme can list them exactly. A plain `Record` annotation would widen the
 * keys to string.
 */
const dialogStyles = {
  'modal.outside.overlay': ['flex-1', 'bg-overlay'],
  'modal.alignment': ['flex-1', 'pv-40', 'center-center'],
} as const satisfies Record<string, StyleList<BaseName>>;

/**
 * An entry such as 'pagination-dot.active' holds only what differs from its base. It has to follow
 * 'pagination-dot' in a list to raise the opacity from 0.45 to 1; placed before it, it would lose.
 */
const screenStyles = {
  'app-background': ['flex-1', 'bg-app'],
  'view-container': ['ph-16', 'pv-10'],
  card: ['bg-card', 'r-16', 'p-16', 'shadow'],
  pill: ['fs-13', 'semibold', 'ph-10', 'pv-4', 'r-50', 'overflow-hidden'],
  divider: ['border-bottom-1', 'border-bottom-line'],
  'nav-item': ['border-bottom-1', 'border-bottom-line'],
  'text-input': ['pv-10', 'ph-7', 'base-text', 'flex-1', 'target'],
  'field.lines': { minHeight: 116, textAlignVertical: 'top' },
  'field.label': ['fs-13', 'text-muted', 'semibold', 'ph-4', 'mb-7'],
  'field.box': [
    'row',
    'align-center',
    'bg-card',
    'border-field-line',
    'ph-7',
    { borderWidth: 1.5, borderRadius: 12 },
  ],
  'pagination-dot': ['w-10', 'h-10', 'border-radius-10', 'mh-5', 'bg-text', { opacity: 0.45 }],
  'pagination-dot.active': { opacity: 1 },
  'image-missing': ['w-80', 'ar-1', 'r-16', 'border-1', 'border-line', 'bg-track'],
  'icon-bg': ['r-50', 'w-40', 'h-40', 'center-center'],
} as const satisfies Record<string, StyleList<BaseName>>;

const barStyles = {
  'nav.header-style': ['bg-header', 'no-shadow', { borderBottomWidth: 0 }],
  'nav.header-title-style': ['fs-17', 'text-white', 'semibold'],
  'tab-bar': ['bg-header', 'pt-10', 'ph-4'],
  'nav-right.container': ['row', 'justify-end', 'align-center'],
  'nav-right.button-style': ['ph-4', 'target'],
  'nav-right.text-style': ['fs-17', 'text-sun', 'semibold'],
  'nav-right-arrow.text-style': 'pe-4',
  'nav-right-arrow.icon-style': ['color-sun', 'icon-fs-20'],
} as const satisfies Record<string, StyleList<BaseName>>;

/**
 * Several sizes here depend on each other. The thumb is 44 wide and high: marginLeft -22 puts its
 * middle on its left position, and top -19 puts it at -19 + 22 = 3, half the track's height of 6.
 * The tab's radius of 11 is the control's 14 less its padding of 3. The switch's height of 32 less
 * twice its padding of 1 leaves 30 for the knob of 26 and the borders.
 */
const controlStyles = {
  'text-button-color': 'text-text',
  'segmented-control': ['row', 'bg-track', { borderRadius: 14, padding: 3 }],
  'segmented-control-tab': ['flex-grow-1', 'flex-shrink-1', 'center-center', 'ph-4', { borderRadius: 11 }],
  'segmented-control-active-tab': ['bg-raised', 'shadow'],
  'segmented-control-tab-text': ['text', 'text-center', 'text-muted'],
  'segmented-control-active-tab-text': ['text', 'text-center', 'semibold'],
  checkbox: ['center-center', 'border-2', 'border-muted', { width: 26, height: 26, borderRadius: 8 }],
  'checkbox.checked': ['bg-leaf-fill', 'border-leaf-fill'],
  switch: [
    'left-to-right',
    'border-2',
    'border-muted',
    { width: 52, height: 32, borderRadius: 16, padding: 1 },
  ],
  'switch.on': ['bg-leaf-fill', 'border-leaf-fill'],
  'switch-knob': { width: 26, height: 26, borderRadius: 13 },
  'progress-bar': ['overflow-hidden', { height: 8, borderRadius: 4 }],
  'slider-track': { height: 6, borderRadius: 3 },
  'slider-thumb': ['absolute', 'center-center', { width: 44, height: 44, top: -19, marginLeft: -22 }],
  'slider-knob': [
    'bg-white',
    { width: 28, height: 28, borderRadius: 14, boxShadow: '0 1px 4px rgba(11, 21, 24, 0.4)' },
  ],
} as const satisfies Record<string, StyleList<BaseName>>;

/** Texts in vector drawings and the chat take their colour from here too. */
const drawingStyles = {
  'flow-text.value': ['fs-22', 'text-white', 'bold', 'tabular'],
  'flow-text.unit': ['fs-13', 'text-white', 'text-center'],
  'chat.message-time': 'caption',
  'chat.message-input.text': ['base-text', 'border-line', 'r-10'],
  'chat.chat-connection-state': ['text', 'text-center', 'text-muted'],
} as const satisfies Record<string, StyleList<BaseName>>;

/** The looks that several screens share, by the name of what they dress. */
export const widgetStyles = {
  ...dialogStyles,
  ...screenStyles,
  ...barStyles,
  ...controlStyles,
  ...drawingStyles,
};
