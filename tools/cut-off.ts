import { isStateName, showState } from '@simulator/devices/states';
import { phones, signInBeforehand } from './phone';
import type { BrowserContext } from '@playwright/test';
import { mkdir } from 'node:fs/promises';
import { openPocket } from './pocket';
import { parseArgs } from 'node:util';

const usage = `npm run cut-off -- [part of a route's name]
Opens the screens on the smallest phone and lists the texts that are cut off, run out of the screen or break within a
word.
  --language en-XA the phone's language; unless told otherwise an invented one with texts that are two fifths longer
  --state watering what the garden is at
  --out folder     keeps a picture of each screen with such texts
  --height 1500    of the pictures, to see what lies further down
  --all            keeps pictures of the other screens, too`;

const options = {
  language: { type: 'string', default: 'en-XA' },
  state: { type: 'string', default: 'scheduled' },
  out: { type: 'string' },
  height: { type: 'string', default: '568' },
  all: { type: 'boolean', default: false },
  help: { type: 'boolean', default: false },
} as const;

/** What screens are opened with; each takes what it knows. */
const usual = {
  id: 'front_garden',
  device_id: 'front_garden',
  'device-id': 'front_garden',
  station: '1',
  program_id: 'front_garden_a',
  'program-letter': 'a',
  hw_match: 'rk42',
  'derovive-device-id': 'main_valve',
};
/** They lie side by side on the first screen. */
const tabs = ['home.core', 'calendar.core', 'programs.core', 'zones.core', 'my-tavlo.core'];

const own: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  'programs.edit': { id: 'front_garden_a' },
};

/** Runs in the page: the texts that can't be read whole, and why. */
function findCutOff(): readonly string[] {
  const found = new Set<string>();
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode;
    const element = node.parentElement;
    const text = node.textContent?.trim() ?? '';
    if (!element || text === '' || element.closest('[inert], script, style, noscript')) continue;
    const range = document.createRange();
    range.selectNodeContents(node);
    const box = range.getBoundingClientRect();
    if (box.width === 0 || !element.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      continue;
    const scrolls = (parent: Element | null): boolean =>
      parent !== null &&
      (/auto|scroll/.test(getComputedStyle(parent).overflowX) || scrolls(parent.parentElement));
    const isOutside = (box.right > innerWidth + 1 || box.left < -1) && !scrolls(element);
    const { overflow } = getComputedStyle(element);
    const isClipped =
      overflow !== 'visible' &&
      (element.scrollWidth > element.clientWidth + 1 || element.scrollHeight > element.clientHeight + 2);
    const places = [element.parentElement, element.parentElement?.parentElement].map(
      place => place?.getBoundingClientRect().width ?? 0,
    );
    const room = Math.min(...places.filter(width => width > 0)) + 1;
    const words = [...text.matchAll(/[\p{L}\d]{2,}/gu)].map(word => {
      const start = (node.textContent ?? '').indexOf(text) + word.index;
      range.setStart(node, start);
      range.setEnd(node, start + word[0].length);
      const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size;
      return { isBroken: lines > 1, isTooWide: range.getBoundingClientRect().width > room };
    });
    if (isClipped) found.add(`cut off: ${text}`);
    else if (isOutside) found.add(`out of the screen: ${text}`);
    else if (words.some(({ isTooWide }) => isTooWide) && !scrolls(element))
      found.add(`wider than its place: ${text}`);
    else if (words.some(({ isBroken }) => isBroken)) found.add(`breaks within a word: ${text}`);
  }
  return [...found];
}

async function main() {
  const { values, positionals } = parseArgs({ options, allowPositionals: true });
  const { language, state, out, height, all, help } = values;
  const [part = ''] = positionals;
  if (help) return console.log(usage);
  if (!isStateName(state)) throw new Error(`There is no state "${state}"`);
  const { simulator, context, close } = await openPocket({ language, size: 'small' });
  const deviceId = showState(simulator, state);
  const first = await context.newPage();
  await signInBeforehand(first, simulator, 'demo@tavlo.test', deviceId);
  await first.goto(simulator.url, { waitUntil: 'networkidle' });
  const routes = [...tabs, ...(await first.evaluate<readonly string[]>('routeNames'))].filter(name =>
    name.includes(part),
  );
  if (out !== undefined) await mkdir(out, { recursive: true });

  const look = async (opened: BrowserContext, route: string) => {
    const page = await opened.newPage();
    await page.setViewportSize({ width: phones.small.viewport.width, height: Number(height) });
    const query = new URLSearchParams({ ...usual, ...own[route] });
    await page
      .goto(`${simulator.url}/${route}?${query}`, { waitUntil: 'networkidle' })
      .catch(() => undefined);
    await page.waitForTimeout(300);
    const texts = await page.evaluate(findCutOff);
    if (texts.length > 0) console.log(`${route}\n${texts.map(text => `  ${text}`).join('\n')}`);
    if (out !== undefined && (all || texts.length > 0))
      await page.screenshot({ path: `${out}/${route}.png` });
    await page.close();
  };
  const waiting = [...routes];
  const lookOn = async (): Promise<void> => {
    const route = waiting.shift();
    if (route === undefined) return;
    await look(context, route);
    return lookOn();
  };
  await Promise.all([lookOn(), lookOn(), lookOn()]);
  console.log(`${routes.length} screens looked at`);
  await close();
}

void main();
