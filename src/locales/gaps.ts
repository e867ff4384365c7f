import { getLocaleStrings, readLanguage } from './common';

type Texts = Readonly<Record<string, string | undefined>>;

const counted = /%(\d+)\$\[([^\]]*)\]/g;

/** The placeholders of a text for several things, in their order. */
const placeholdersOf = (text: string): readonly string[] =>
  text
    .replace(counted, (_, _position, forms: string) => forms.split('|').at(-1) ?? '')
    .match(/%(?:%|(?:\d+\$)?(?:\.\d)?[sdf])/g)
    ?.toSorted() ?? [];

const positionsOf = (text: string) => new Set(text.match(/%\d+(?=\$)/g));

/** What is wrong with a text, in a few words; nothing when it is well. */
function faultOf(language: string, text: string | undefined, english: string): string | undefined {
  if (text === undefined) return 'is missing';
  if (text.trim() === '') return 'is empty';
  const wanted = placeholdersOf(english);
  if (placeholdersOf(text).join() !== wanted.join()) return `needs these placeholders: ${wanted.join(' ')}`;
  if (!positionsOf(text).isSubsetOf(positionsOf(english))) return 'counts what English has not';
  const forms = readLanguage(language)?.plural().forms;
  const isWhole = [...text.matchAll(counted)].every(found => found[2]?.split('|').length === forms);
  return isWhole ? undefined : `needs ${forms} forms of a counted word`;
}

/** The texts of the language that are missing or don't fit the English ones, and what is wrong with them. */
export function gapsIn(language: string): ReadonlyMap<string, string> {
  const texts: Texts = getLocaleStrings(language) ?? {};
  const english: Texts = getLocaleStrings('en') ?? {};
  return new Map(
    Object.entries(english).flatMap(([key, text = '']) => {
      const fault = faultOf(language, texts[key], text);
      return fault === undefined ? [] : [[key, fault] as const];
    }),
  );
}
