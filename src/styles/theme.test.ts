/*
 * Pins down how style names and lists of them become style objects: single names first, then
 * scaling, themes and compile-time checks, and last the merging of lists. Most cases share one
 * light theme whose scales only round, so the numbers in a name come out unchanged.
 */
import { type StyleName, type StyleRef, createTheme } from './theme';
import { describe, expect, it } from 'vitest';
import { layoutStyles } from './layout';
import { palettes } from './palette';
import { textStyles } from './texts';
import { widgetStyles } from './widgets';

const plain = { size: Math.round, text: Math.round };
const { style } = createTheme('light', plain);
const { light, dark } = palettes;

describe('a style name', () => {
  it.each<[StyleRef, object]>([
    ['m-0', { margin: 0 }],
    ['fs-350', { fontSize: 350 }],
    ['border-radius-10', { borderRadius: 10 }],
    ['border-top-1', { borderTopWidth: 1 }],
    ['border-top-line', { borderTopColor: light.line }],
    ['border-stop', { borderColor: light.stop }],
    ['bg-sun-pressed', { backgroundColor: light['sun-pressed'] }],
    ['stroke-color-water', { stroke: light.water }],
    ['bg-chat.agent-message.bg', { backgroundColor: light.card }],
    ['max-w-50%', { maxWidth: '50%' }],
    ['half-primary-p', { padding: 7 }],
    ['2x-primary-ph', { paddingHorizontal: 20 }],
    ['secondary-me', { marginEnd: 4 }],
    ['nav-item', { borderBottomWidth: 1, borderBottomColor: light.line }],
  ])('%s', (name, expected) => expect(style(name)).toEqual(expected));

  it('scales texts with the font and everything else with the screen', () => {
    // The two factors differ so that a mix-up shows: 20 points become 13 as text and 15 as an
    // icon, and a width of 100 becomes 75.
    const scaled = createTheme('light', { size: x => Math.round(x * 0.75), text: x => Math.round(x * 0.65) });
    expect(scaled.style(['fs-20', 'w-100', 'lh-20'])).toEqual({ fontSize: 13, width: 75, lineHeight: 13 });
    expect(scaled.style('icon-fs-20')).toEqual({ fontSize: 15 });
  });

  it('takes its colours from the theme', () => {
    expect(createTheme('dark', plain).style('bg-card')).toEqual({ backgroundColor: dark.card });
  });

  it('does not compile when there is no such style', () => {
    // @ts-expect-error -- boxes go up to 100 points
    expect(style('m-101')).toBeDefined();
    // @ts-expect-error -- no such colour
    expect(style(['h2', 'bg-mauve'])).toEqual(style('h2'));
  });

  it('stands for something, whichever it is', () => {
    const names = Object.keys({ ...layoutStyles, ...textStyles, ...widgetStyles }) as StyleName[];
    // The name is passed as the message too, so a failure tells which style came out empty.
    for (const name of names) expect(style(name), name).not.toEqual({});
  });
});

describe('a list of styles', () => {
  // A list in itself, so that the tests below can nest it in others.
  const bold: StyleRef = ['h2', 'text-stop'];

  it('lets the later win and skips what is missing', () => {
    // `h2` brings weight 600 and the usual text colour; the later `bold` and `text-white` replace
    // both, and its size of 17 remains.
    expect(style([bold, undefined, false, null, ['bold', { opacity: 0 }], 'text-white'])).toEqual({
      fontSize: 17,
      fontWeight: 'bold',
      color: light.white,
      opacity: 0,
    });
    expect(style(undefined)).toEqual({});
  });

  it('gives the same object for the same names, however they are nested', () => {
    // `toBe` compares identity, not content. The nesting and the `false` must leave no trace in
    // what the result is remembered by.
    expect(style(['h2', ['text-stop', false, 'mt-10']])).toBe(style([bold, 'mt-10']));
    // Order has to count, since the later style wins, even though these two would look the same.
    expect(style(['mt-10', 'h2'])).not.toBe(style(['h2', 'mt-10']));
  });
});
