/** The English plural of a record type's name, the same for its cloud resource and its place in the store. */
export function pluralize(name: string): string {
  if (/(?:status|x|ch|ss|sh)$/.test(name)) return `${name}es`;
  if (/[^aeiou]y$/.test(name)) return `${name.slice(0, -1)}ies`;
  return name.endsWith('s') ? name : `${name}s`;
}
