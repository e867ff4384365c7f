/**
 * Where a dialog stands: dialogs change with a short delay, so the one that shows may no longer be the one that is
 * wanted. "waiting" is also one that another lies over.
 */
export function placeOf(
  id: string,
  showing: string | undefined,
  stack: readonly string[],
): 'closed' | 'open' | 'leaving' | 'waiting' {
  if (showing !== id) return stack.includes(id) ? 'waiting' : 'closed';
  if (stack.length === 0) return 'closed';
  return stack[0] === id ? 'open' : 'leaving';
}
