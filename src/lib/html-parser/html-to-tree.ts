import { ElementType, parseDocument } from 'htmlparser2';

export interface HtmlElement {
  readonly tag: string;
  readonly attributes: Readonly<Record<string, string>>;
  readonly children: ElementTree;
}

/** A text as it stands between the tags, or an element with all that it holds. */
export type HtmlNode = string | HtmlElement;

export type ElementTree = readonly HtmlNode[];

type ParsedNode = ReturnType<typeof parseDocument>['children'][number];

const parse = (nodes: readonly ParsedNode[]): ElementTree =>
  nodes.flatMap((node): ElementTree => {
    if (node.type === ElementType.Text) return node.data === '' ? [] : [node.data];
    // What is left are comments and instructions, which nobody reads.
    return 'attribs' in node
      ? [{ tag: node.name, attributes: node.attribs, children: parse(node.children) }]
      : [];
  });

/** What the text says, ready to be drawn; nothing for an empty one. */
export const htmlToTree = (html: string): ElementTree =>
  html.trim() === '' ? [] : parse(parseDocument(html).children);
