/** Vowels twice, but for those of placeholders: texts and their longest words grow by two fifths, as in other languages. */
export const lengthen = (text: string): string =>
  text.replace(/%(?:\d+\$)?(?:\.\d)?[sdf[]|[aeiouy]/gi, found =>
    found.startsWith('%') ? found : found + found,
  );
