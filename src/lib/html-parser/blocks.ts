import type { ElementTree, HtmlElement, HtmlNode } from './html-to-tree';

/** The elements that stand inside a line of text. */
const inlineTags = new Set(
  'a abbr b br cite code del em font i ins kbd label mark q s small span strong sub sup time u'.split(' '),
);

const groupTags = new Set(
  (
    'article blockquote body center dd div dl dt figcaption figure footer header html li main p pre section ' +
    'table tbody td th thead tr'
  ).split(' '),
);

/** A link or a bold text that holds a picture or a list is no part of a line. */
const isInline = (node: HtmlNode): boolean =>
  typeof node === 'string' || (inlineTags.has(node.tag) && node.children.every(isInline));

/** Whether the element only holds others, one below the other. The cells of a table stand so, too. */
export const isGroup = ({ tag }: HtmlElement): boolean => groupTags.has(tag) || inlineTags.has(tag);

/** Texts that follow each other are one run; every other element stands for itself. */
export type Block = { readonly run: ElementTree } | { readonly element: HtmlElement };

const isBlank = (node: HtmlNode) => typeof node === 'string' && node.trim() === '';

/** Splits what an element holds into what is drawn one below the other. White space between blocks is nothing. */
export function toBlocks(nodes: ElementTree): readonly Block[] {
  const blocks: Block[] = [];
  let run: HtmlNode[] = [];
  const endRun = () => {
    if (!run.every(isBlank)) blocks.push({ run });
    run = [];
  };
  for (const node of nodes) {
    if (typeof node === 'string' || isInline(node)) run.push(node);
    else {
      endRun();
      blocks.push({ element: node });
    }
  }
  endRun();
  return blocks;
}

/** The rows of a list. White space between them is none, and a text that stands there by itself is one. */
export const toRows = (nodes: ElementTree): readonly ElementTree[] =>
  nodes
    .filter(node => !isBlank(node))
    .map(node => (typeof node !== 'string' && node.tag === 'li' ? node.children : [node]));

/** However the text was broken into lines, it reads as one. */
export const flowText = (text: string): string => text.replaceAll(/\s+/g, ' ');
