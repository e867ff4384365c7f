import { common } from './en/common';
import { icons } from './en/icons';
import { landscape } from './en/landscape';
import { units } from './en/units';

/** Every text of the app in English: the base that the other languages are laid over. */
export const localeEnUs = {
  ...common,
  ...icons,
  ...landscape,
  ...units,
};

/** A language's own texts: what it lacks shows in English. */
export type Translation = { readonly [Key in keyof typeof localeEnUs]?: string };
