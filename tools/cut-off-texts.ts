/** Runs in the page: waits until it has shown the same for a moment, some seconds at most. */
export const settle = () =>
  new Promise<void>(resolve => {
    let timer = setTimeout(resolve, 300);
    new MutationObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(resolve, 300);
    }).observe(document, { subtree: true, childList: true, characterData: true });
    setTimeout(resolve, 5_000);
  });

/** Runs in the page: the texts that can't be read whole in one of the languages, and why. */
export async function findCutOff(locales: readonly string[]) {
  const faultOf = (node: Node, element: Element, text: string): string | undefined => {
    const range = document.createRange();
    range.selectNodeContents(node);
    const box = range.getBoundingClientRect();
    if (box.width === 0 || !element.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      return;
    const scrolls = (parent: Element | null): boolean =>
      parent !== null &&
      (/auto|scroll/.test(getComputedStyle(parent).overflowX) || scrolls(parent.parentElement));
    const { overflow } = getComputedStyle(element);
    if (
      overflow !== 'visible' &&
      (element.scrollWidth > element.clientWidth + 1 || element.scrollHeight > element.clientHeight + 2)
    )
      return 'cut off';
    if ((box.right > innerWidth + 1 || box.left < -1) && !scrolls(element)) return 'out of the screen';
    const parents = [element.parentElement, element.parentElement?.parentElement].map(
      place => place?.getBoundingClientRect().width ?? 0,
    );
    const room = Math.min(...parents.filter(width => width > 0)) + 1;
    const words = [...text.matchAll(/[\p{L}\d]{2,}/gu)].map(word => {
      const start = (node.textContent ?? '').indexOf(text) + word.index;
      range.setStart(node, start);
      range.setEnd(node, start + word[0].length);
      const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size;
      // Where a word may break, the hyphen counts to both of its halves.
      const isHalf = (node.textContent ?? '')[start - 1] === '\u00AD';
      return { isBroken: lines > (isHalf ? 2 : 1), isTooWide: range.getBoundingClientRect().width > room };
    });
    if (words.some(({ isTooWide }) => isTooWide) && !scrolls(element)) return 'wider than its place';
    return words.some(({ isBroken }) => isBroken) ? 'breaks within a word' : undefined;
  };

  const { setLocale } = globalThis as unknown as { readonly setLocale: (name: string) => void };
  const found: { readonly locale: string; readonly text: string; readonly fault: string }[] = [];
  for (const locale of locales) {
    setLocale(locale);
    // What asks for its size is drawn again once it knows it.
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const element = walker.currentNode.parentElement;
      const text = walker.currentNode.textContent?.trim() ?? '';
      if (!element || text === '' || element.closest('[inert], script, style, noscript')) continue;
      const fault = faultOf(walker.currentNode, element, text);
      if (fault !== undefined) found.push({ locale, text, fault });
    }
  }
  return found;
}
