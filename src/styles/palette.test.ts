/*
 * Checks in both colour schemes that the listed colours stand out enough from the grounds they are
 * drawn on. Each table row names a ground and what lies on it, and `pairs` turns the rows into one
 * test per scheme and colour. A new combination is covered only once it is in a table.
 */
import { type ColorName, type ColorScheme, palettes } from './palette';
import { expect, it } from 'vitest';

/** How bright a colour is to the eye, from 0 to 1, as WCAG works it out. */
function luminance(hex: string): number {
  // Reads `#RRGGBB` only. An `rgba(...)` colour or `transparent` gives NaN, and its test fails.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map(start => Number.parseInt(hex.slice(start, start + 2), 16) / 255)
    .map(part => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string): number {
  // Sorting makes the order of the arguments irrelevant. White on black gives 1.05 / 0.05 = 21,
  // and two equal colours give 1.
  const [dark = 0, bright = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (bright + 0.05) / (dark + 0.05);
}

const texts: [ground: ColorName, texts: ColorName[]][] = [
  ['app', ['text', 'muted', 'water', 'leaf', 'warning', 'alarm']],
  ['card', ['text', 'muted', 'water', 'leaf', 'warning', 'alarm']],
  ['selected', ['text', 'muted']],
  ['track', ['text', 'muted']],
  ['raised', ['text']],
  ['disabled', ['disabled-text']],
  ['water-ground', ['text', 'water']],
  ['leaf-ground', ['text', 'leaf']],
  ['warning-ground', ['text', 'warning']],
  ['alarm-ground', ['text', 'alarm']],
  ['header', ['white', 'sun', 'header-muted', 'header-leaf', 'tab-inactive']],
  ['ink', ['white', 'sun']],
  ['sun', ['ink']],
  ['sun-pressed', ['ink']],
  ['stop', ['white']],
  ['stop-pressed', ['white']],
  ['glass', ['ink']],
  ['program-smart', ['ink']],
  ['program-a', ['white']],
  ['program-b', ['white']],
  ['program-c', ['white']],
  ['program-d', ['white']],
  ['program-manual', ['white']],
  ['chat.agent-message.bg', ['chat.agent-message.text']],
  ['chat.customer-message.bg', ['chat.customer-message.text']],
];

const drawings: [ground: ColorName, shapes: ColorName[]][] = [
  ['app', ['field-line']],
  ['card', ['water-fill', 'leaf-fill', 'gold', 'muted', 'field-line']],
  ['leaf-fill', ['white']],
  ['program-smart', ['white']],
  ['header', ['sun', 'tab-inactive']],
];

const schemes: ColorScheme[] = ['light', 'dark'];
const pairs = (table: typeof texts) =>
  schemes.flatMap(scheme =>
    table.flatMap(([ground, names]) => names.map(name => [scheme, name, ground] as const)),
  );

it.each(pairs(texts))('%s: %s can be read on %s', (scheme, text, ground) => {
  expect(contrast(palettes[scheme][text], palettes[scheme][ground])).toBeGreaterThanOrEqual(4.5);
});

it.each(pairs(drawings))('%s: %s can be seen on %s', (scheme, shape, ground) => {
  // Shapes need less contrast than texts, which must reach 4.5.
  expect(contrast(palettes[scheme][shape], palettes[scheme][ground])).toBeGreaterThanOrEqual(3);
});
