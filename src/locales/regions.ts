/** Puts words that people of one country use in the place of others. What begins like another one stands before it. */
export function swap(words: Readonly<Record<string, string>>): (text: string) => string {
  const others = new RegExp(Object.keys(words).join('|'), 'g');
  return text => text.replace(others, found => words[found] ?? found);
}
