/*
 * Resolves style names, plain properties and lists of both to style objects for one colour scheme.
 * `style` and `classOf` call each other, since a named style can be a list of further names; a
 * name with no entry in the style tables goes to `familyClass`. Results for names and lists of
 * names are kept in the theme's closure, so each theme has its own.
 */
import { type ColorScheme, type Palette, palettes } from './palette';
import { type FamilyName, type Scales, familyClass } from './families';
import type { StyleList, StyleMap } from './types';
import { layoutStyles } from './layout';
import { textStyles } from './texts';
import { widgetStyles } from './widgets';

export type StyleName =
  | FamilyName
  | keyof typeof layoutStyles
  | keyof typeof textStyles
  | keyof typeof widgetStyles;

export type StyleRef = StyleList<StyleName>;

export interface Theme {
  readonly scheme: ColorScheme;
  readonly colors: Palette;
  /** The properties that a style stands for. Equal lists of names give the same object. */
  readonly style: (ref: StyleRef) => StyleMap;
}

const nothing: StyleMap = {};

/**
 * On a shared name the later spread wins: widgets over texts over layout.
 */
const named: Readonly<Record<string, StyleRef>> = { ...layoutStyles, ...textStyles, ...widgetStyles };

/** A list of names is remembered as a path, one step a name. */
interface Step {
  readonly style: StyleMap;
  readonly next: Map<string, Step>;
}

export function createTheme(scheme: ColorScheme, scales: Scales): Theme {
  const colors = palettes[scheme];
  const classes = new Map<string, StyleMap>();
  const start: Step = { style: nothing, next: new Map() };

  function classOf(name: string): StyleMap {
    let found = classes.get(name);
    if (found === undefined) {
      const ref = named[name];
      found = ref === undefined ? familyClass(name, colors, scales) : style(ref);
      // Stored only once it is resolved, so a named style must not lead back to its own name: the
      // calls would never end.
      classes.set(name, found);
    }
    return found;
  }

  function stepTo(name: string, from: Step): Step {
    let next = from.next.get(name);
    if (next === undefined) {
      next = { style: { ...from.style, ...classOf(name) }, next: new Map() };
      from.next.set(name, next);
    }
    return next;
  }

  /** The end of the path, or undefined when the list holds more than names. */
  function follow(list: readonly StyleRef[], from: Step): Step | undefined {
    let step: Step | undefined = from;
    for (const item of list) {
      // Undefined, null and false match no branch and leave the step as it is, so ['a', false,
      // 'b'] ends at the same step as ['a', 'b'].
      if (typeof item === 'string') step = stepTo(item, step);
      else if (isList(item)) step = follow(item, step);
      else if (typeof item === 'object' && item !== null) return undefined;
      if (step === undefined) return undefined;
    }
    return step;
  }

  function style(ref: StyleRef): StyleMap {
    if (typeof ref === 'string') return classOf(ref);
    // A list that holds plain properties has no path to remember, so it is merged afresh into a
    // new object at each call.
    if (isList(ref)) return follow(ref, start)?.style ?? Object.assign({}, ...ref.map(style));
    return typeof ref === 'object' && ref !== null ? ref : nothing;
  }

  return { scheme, colors, style };
}

const isList = (ref: StyleRef): ref is readonly StyleRef[] => Array.isArray(ref);
