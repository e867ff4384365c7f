import { Parser } from 'htmlparser2';

export interface HtmlElement {
  readonly tag: string;
  readonly attributes: Readonly<Record<string, string>>;
  readonly children: ElementTree;
}

/** A text as it stands between the tags, or an element with all that it holds. */
export type HtmlNode = string | HtmlElement;

export type ElementTree = readonly HtmlNode[];

/** No page that people can read is deeper; a broken one would be too deep to be drawn. */
const deepest = 40;

/** Where a link leads from there; one within the page, or one that can't be read, stays as it is. */
function resolved(link: string, address: string | undefined): string {
  if (link.startsWith('#')) return link;
  try {
    return new URL(link, address).href;
  } catch {
    return link;
  }
}

function resolveLinks(attributes: Readonly<Record<string, string>>, address: string | undefined) {
  const links = ['href', 'src'].filter(name => attributes[name] !== undefined);
  const entries = links.map(name => [name, resolved(attributes[name] ?? '', address)] as const);
  return { ...attributes, ...Object.fromEntries(entries) };
}

/** What the text says, ready to be drawn; nothing for an empty one. Its links lead on from its own address. */
export function htmlToTree(html: string, address?: string): ElementTree {
  const tree: HtmlNode[] = [];
  /** What the open elements hold, the innermost last. What lies too deep counts to the deepest. */
  const open = [tree];
  const innermost = () => open.at(-1) ?? tree;
  const parser = new Parser({
    onopentag: (tag, attributes) => {
      const children: HtmlNode[] = open.length > deepest ? innermost() : [];
      if (children !== innermost())
        innermost().push({ tag, attributes: resolveLinks(attributes, address), children });
      open.push(children);
    },
    onclosetag: () => void open.pop(),
    ontext: text => {
      const nodes = innermost();
      const last = nodes.at(-1);
      if (typeof last === 'string') nodes.splice(-1, 1, last + text);
      else nodes.push(text);
    },
  });
  parser.end(html.trim() === '' ? '' : html);
  return tree;
}
