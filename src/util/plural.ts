const rules: readonly (readonly [ending: RegExp, plural: string])[] = [
  [/(status|alias|x|ch|ss|sh)$/, '$1es'],
  [/(matr|vert|ind)(?:ix|ex)$/, '$1ices'],
  [/([^aeiouy]|qu)y$/, '$1ies'],
  [/s$/, 's'],
  [/$/, 's'],
];

/** The English plural of a record type's name, the same for its cloud resource and its place in the store. */
export function pluralize(name: string): string {
  const [ending, plural] = rules.find(([pattern]) => pattern.test(name)) ?? [/$/, 's'];
  return name.replace(ending, plural);
}
