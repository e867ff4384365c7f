import { expect, it } from 'vitest';
import { toBlocks, toRows } from './blocks';
import { htmlToTree } from './html-to-tree';

it.each([
  ['nothing in an empty text', '  \n', []],
  ['texts and elements in their order', 'Press <b>Stop</b>.', ['Press ', ['b', 'Stop'], '.']],
  ['no comment', '<p>One<!-- two --></p>', [['p', 'One']]],
  [
    'what was never closed',
    '<p>One<p>Two',
    [
      ['p', 'One'],
      ['p', 'Two'],
    ],
  ],
])('finds %s', (_, html, expected) => {
  const shape = (nodes: ReturnType<typeof htmlToTree>): unknown =>
    nodes.map(node => (typeof node === 'string' ? node : [node.tag, ...(shape(node.children) as unknown[])]));
  expect(shape(htmlToTree(html))).toEqual(expected);
});

it('leads on from where the text comes from', () => {
  const html =
    '<a href="/programs">1</a><a href="mailto:a@b.test">2</a><a href="#top">3</a><img src="a.png">';
  const links = htmlToTree(html, 'https://help.test/pages/one.json').map(
    node => typeof node === 'object' && (node.attributes.href ?? node.attributes.src),
  );
  expect(links).toEqual([
    'https://help.test/programs',
    'mailto:a@b.test',
    '#top',
    'https://help.test/pages/a.png',
  ]);
});

it('keeps all that a broken page says, and is never too deep to be drawn', () => {
  const depthOf = (nodes: ReturnType<typeof htmlToTree>): number =>
    Math.max(0, ...nodes.map(node => (typeof node === 'string' ? 0 : 1 + depthOf(node.children))));
  const textOf = (nodes: ReturnType<typeof htmlToTree>): string =>
    nodes.map(node => (typeof node === 'string' ? node : textOf(node.children))).join('');
  for (const tag of ['div', 'b', 'ul><li']) {
    const tree = htmlToTree(`${`<${tag}>x`.repeat(5_000)}<p>One</p> &amp; two`);
    expect(depthOf(tree)).toBeLessThan(50);
    expect(textOf(tree)).toMatch(/xOne & two$/);
  }
});

it('numbers the rows of a list, and not the white space between them', () => {
  const [list] = htmlToTree('<ol>\n  <li>One</li>\n  <li>Two <b>bold</b></li>\n</ol>');
  expect(typeof list === 'object' && toRows(list.children).map(row => row.length)).toEqual([1, 2]);
});

it('draws what follows in a line as one text, and nothing for the space between blocks', () => {
  const blocks = toBlocks(
    htmlToTree('Press <em>it</em> now\n<p>One</p>\n\n<a href="b"><img src="a.png"></a> '),
  );
  expect(blocks.map(block => ('run' in block ? block.run.length : block.element.tag))).toEqual([3, 'p', 'a']);
});
