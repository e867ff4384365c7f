import { type Shapes, isGroup } from '@/components/art/drawing';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { brand } from '@/components/art/brand';
import { chromium } from '@playwright/test';
import { findBrowser } from './browser';
import glyphMap from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';
import { iconFont } from '@/components/icons/font';
import { paints } from '@/styles/paints';
import { palettes } from '@/styles/palette';
import { run } from './processes';
import { icons as screenIcons } from '@/components/icons/icons';
import subsetFont from 'subset-font';

type Colors = Readonly<Record<string, string>>;

const toSvg = (shapes: Shapes, colors: Colors): string =>
  shapes
    .map(item => {
      if (isGroup(item)) {
        const { x, y, scale = 1 } = item;
        return `<g transform="translate(${x} ${y}) scale(${scale})">${toSvg(item.shapes, colors)}</g>`;
      }
      const [paint, path, line] = item;
      const look =
        line === undefined ? `fill="${colors[paint]}"` : `stroke="${colors[paint]}" stroke-width="${line}"`;
      return `<path d="${path}" ${look}/>`;
    })
    .join('');

const sign = toSvg(brand['tavlo-sign'].shapes, paints.light);

/** The sign in one colour: the sun and the far hill are left out of the drop, a little wider than they are. */
const cutOut = toSvg(brand['tavlo-sign'].shapes, {
  water: 'white',
  sun: 'black',
  leaf: 'black',
  meadow: 'white',
});
const silhouette = `<mask id="sign" stroke="black" stroke-width=".6">${cutOut}</mask><path d="M0 0h48v48H0z" fill="white" mask="url(#sign)"/>`;

/** The sign, 41.4 high on its square of 48, over this share of the icon's height. */
const centred = (drawing: string, share: number) => {
  const scale = (48 * share) / 41.4;
  return `<g transform="translate(24 24) scale(${scale}) translate(-24 -23.9)">${drawing}</g>`;
};

const ground = (color: string) => `<path d="M0 0h48v48H0z" fill="${color}"/>`;

/** The phone cuts the edges off an adaptive icon, so its drawing keeps to the middle. */
const icons = {
  icon: { size: 1024, drawing: ground(palettes.light['leaf-ground']) + centred(sign, 0.7) },
  'icon-pro': { size: 1024, drawing: ground(palettes.light.ink) + centred(sign, 0.7) },
  'adaptive-icon': { size: 1024, drawing: centred(sign, 0.5) },
  'one-colour-icon': { size: 1024, drawing: centred(silhouette, 0.5) },
  'notification-icon': { size: 96, drawing: centred(silhouette, 0.9) },
  splash: { size: 768, drawing: centred(sign, 0.9) },
  favicon: { size: 64, drawing: centred(sign, 0.96) },
};

const codesFile = 'src/components/icons/codes.ts';

const wholeFont =
  'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf';

/** Of the 7,000 icons of the font the app gets those that its screens show, and where each stands. */
async function writeIconFont() {
  const glyphs = Object.values(screenIcons).toSorted();
  const signs = glyphs.map(glyph => String.fromCodePoint(glyphMap[glyph])).join('');
  await writeFile(`public/${iconFont}.ttf`, await subsetFont(await readFile(wholeFont), signs));
  const rows = glyphs.map(glyph => `  '${glyph}': 0x${glyphMap[glyph].toString(16)},`);
  const code = `/** Where each glyph stands in the font. \`npm run icons\` writes this file. */
export const iconCodes = {\n${rows.join('\n')}\n};\n`;
  await writeFile(codesFile, code);
  await run('oxfmt', [codesFile]);
}

/**
 * Draws the icons that phones and browsers want as files, and makes the font of those on the screens. Run it
 * after a change to the app's sign or to the list of icons.
 */
async function main() {
  await writeIconFont();
  await mkdir('assets', { recursive: true });
  const browser = await chromium.launch(await findBrowser());
  const page = await browser.newPage();
  for (const [name, { size, drawing }] of Object.entries(icons)) {
    await page.setViewportSize({ width: size, height: size });
    await page.setContent(
      `<style>body{margin:0}</style><svg viewBox="0 0 48 48" fill="none" display="block">${drawing}</svg>`,
    );
    await writeFile(`assets/${name}.png`, await page.screenshot({ omitBackground: true }));
  }
  await browser.close();
}

void main();
