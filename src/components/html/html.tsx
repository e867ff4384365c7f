/*
 * Turns a piece of HTML into native views. The text is parsed into a tree once for each pair of
 * text and address, and the tree is cut into blocks: runs of inline nodes become one text, other
 * elements are drawn by their tag. Lists and groups hand their children back to the same block
 * step, so nesting can go as deep as the tree does.
 */
import { type Block, flowText, isGroup, toBlocks, toRows } from '@/lib/html-parser/blocks';
import {
  type ElementTree,
  type HtmlElement,
  type HtmlNode,
  htmlToTree,
} from '@/lib/html-parser/html-to-tree';
import { Text, TextPart } from '../text';
import { Image } from '../image';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { clamp } from '@/util/math';
import { openLink } from '@/lib/open-link';
import { useMemo } from 'react';
import { useRead } from '@/db/core';
import { warn } from '@/util/log';

/**
 * A tag without an entry here still shows its words, in the style of the text around it.
 */
const inlineStyles: Readonly<Record<string, StyleRef>> = {
  a: 'text-water',
  b: 'bold',
  em: 'italic',
  i: 'italic',
  small: 'fs-13',
  strong: 'bold',
  u: { textDecorationLine: 'underline' },
};

const headings: Readonly<Record<string, StyleRef>> = {
  h1: 'fs-22',
  h2: 'fs-22',
  h3: 'fs-17',
  h4: 'fs-17',
  h5: 'fs-17',
  h6: 'fs-17',
};

/** Elements that are for browsers, not for people. */
const unseen = new Set(['script', 'style', 'head', 'title', 'meta', 'link']);

function Inline({ node }: { readonly node: HtmlNode }) {
  if (typeof node === 'string') return flowText(node);
  const { tag, attributes, children } = node;
  if (tag === 'br') return '\n';
  const { href } = attributes;
  // Without an address, or with one that only leads to a place in the same text, an anchor gets no
  // link role and no press.
  const opens = tag === 'a' && href !== undefined && !href.startsWith('#');
  return (
    <TextPart
      style={inlineStyles[tag]}
      {...(opens && { accessibilityRole: 'link', onPress: () => void openLink(href) })}
    >
      <Inlines nodes={children} />
    </TextPart>
  );
}

const Inlines = ({ nodes }: { readonly nodes: ElementTree }) =>
  nodes.map((node, position) => <Inline key={position} node={node} />);

const lowestPicture = 80;

function HtmlImage({ attributes: { src, height, alt = '' } }: HtmlElement) {
  const window = useRead('system.dimensions.height') ?? 0;
  // The floor also keeps the range valid while the window's height is unknown and counts as 0. In
  // a window of 800 the limit is 400: a wanted 600 becomes 400, a wanted 20 becomes 80, and none
  // at all gives 200.
  const highest = Math.max(lowestPicture, window * 0.5);
  const wanted = Number.parseInt(height ?? '', 10);
  return (
    <Image
      source={{ uri: src }}
      accessibilityLabel={alt}
      style={[
        'w-100%',
        'r-16',
        { resizeMode: 'contain', height: clamp(Number.isNaN(wanted) ? 200 : wanted, lowestPicture, highest) },
      ]}
    />
  );
}

/**
 * Numbers come from a row's position, so a list inside another starts again at 1.
 */
const List = ({ tag, children }: HtmlElement) => (
  <View style={{ gap: 8 }}>
    {toRows(children).map((row, position) => (
      <View key={position} style={['row', { gap: 10 }]}>
        <Text style={['base-text', 'semibold', 'tabular']}>{tag === 'ol' ? `${position + 1}.` : '•'}</Text>
        <View style={['flex-1', { gap: 8 }]}>
          <Blocks nodes={row} />
        </View>
      </View>
    ))}
  </View>
);

function Element(element: HtmlElement) {
  const { tag, children } = element;
  if (tag === 'img') return <HtmlImage {...element} />;
  if (tag === 'ol' || tag === 'ul') return <List {...element} />;
  if (tag === 'hr') return <View style="divider" />;
  const heading = headings[tag];
  if (heading !== undefined) {
    return (
      <Text accessibilityRole="header" style={['bold', heading]}>
        <Inlines nodes={children} />
      </Text>
    );
  }
  // What gets here is drawn through its children if it is a group, and otherwise dropped with all
  // it holds. The log names the tag unless it is one that people never see.
  if (isGroup(element)) return <Blocks nodes={children} />;
  if (!unseen.has(tag)) warn('Unsupported HTML element:', tag);
  return null;
}

const BlockView = (block: Block) =>
  'run' in block ? (
    <Text style="base-text">
      <Inlines nodes={block.run} />
    </Text>
  ) : (
    <Element {...block.element} />
  );

const Blocks = ({ nodes }: { readonly nodes: ElementTree }) =>
  toBlocks(nodes).map((block, position) => <BlockView key={position} {...block} />);

interface HtmlProps {
  /** Where the text comes from: links without a host lead on from there. */
  readonly address?: string;
  readonly children: string;
}

/** A text with its headings, lists, pictures and links, drawn with the app's own means. */
export function Html({ address, children }: HtmlProps) {
  const tree = useMemo(() => htmlToTree(children, address), [address, children]);
  return (
    <View style={{ gap: 12 }}>
      <Blocks nodes={tree} />
    </View>
  );
}
