/**
 * Puts the text on the browser's clipboard; rejects when the browser refuses.
 */
export async function setClipboard(text: string): Promise<void> {
  await navigator.clipboard.writeText(text);
}
