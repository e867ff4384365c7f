/*
 * Opens the app's screens in a browser and lists texts that cannot be read whole, by language,
 * width and text size. Languages are grouped by direction, and each pair of a garden state and a
 * group gets a phone with its own simulator. On it every chosen route is opened once, then resized
 * and searched in all languages of the group. Faults are printed screen by screen and make the
 * exit code 1, while the search goes on.
 */
import { type ParseArgsOptionsConfig, parseArgs } from 'node:util';
import { type StateName, isStateName, showState, states } from '@simulator/devices/states';
import { findCutOff, settle } from './cut-off-texts';
import { setTextSize, signInBeforehand } from './phone';
import type { Page } from '@playwright/test';
import { mkdir } from 'node:fs/promises';
import type { offered } from '@/locales/languages';
import { openDrawer } from './pocket';

const usage = `npm run cut-off -- [part of a route's name]
Opens the screens on the usual phones, home in every state of the garden, and lists the texts that are cut off, run out
of the screen or break within a word.
  --language it-IT only that one; may come several times. en-XA is an invented one with texts that are two fifths longer
  --state watering opens all screens in that state of the garden
  --width 360      only phones that wide; may come several times
  --font 1.3       only texts of that size; may come several times
  --pages 3        how many are open at once
  --out folder     keeps a picture of each screen with such texts, in the last language`;

/** Where most people speak each language. */
const places = {
  de: 'de-DE',
  en: 'en-US',
  es: 'es-MX',
  fr: 'fr-FR',
  it: 'it-IT',
  iw: 'he-IL',
  pl: 'pl-PL',
  pt: 'pt-BR',
} satisfies Readonly<Record<(typeof offered)[number], string>>;

const options = {
  language: { type: 'string', multiple: true, default: Object.values(places) },
  state: { type: 'string' },
  width: { type: 'string', multiple: true, default: ['320', '360', '375', '390'] },
  font: { type: 'string', multiple: true, default: ['1', '1.3'] },
  pages: { type: 'string', default: '3' },
  out: { type: 'string' },
  help: { type: 'boolean', default: false },
} satisfies ParseArgsOptionsConfig;

/** How high the shortest phones of a width are. */
const heights: Readonly<Record<string, number>> = { 320: 568, 360: 640, 375: 667 };

/** What screens are opened with; each takes what it knows. */
const usual = {
  id: 'front_garden',
  device_id: 'front_garden',
  'device-id': 'front_garden',
  station: '1',
  index: '0',
  program_id: 'front_garden_a',
  'program-letter': 'a',
  hw_match: 'rk42',
  'derovive-device-id': 'main_valve',
};
/** They lie side by side on the first screen. */
const tabs = ['home.core', 'calendar.core', 'programs.core', 'zones.core', 'my-tavlo.core'];

/**
 * Parameters that differ for one route. They are spread after the usual ones and so win:
 * programs.edit gets the id front_garden_a instead of front_garden.
 */
const own: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  'programs.edit': { id: 'front_garden_a' },
};

const isMirrored = (language: string) => /^(he|iw)/.test(language);

async function main() {
  const { values, positionals } = parseArgs({ options, allowPositionals: true });
  const { language: languages, state: wanted, width: widths, font: fonts, pages, out, help } = values;
  const [part = ''] = positionals;
  if (help) return console.log(usage);
  // Stops before any browser is opened, and narrows the text to a state's name for the code below.
  if (wanted !== undefined && !isStateName(wanted)) throw new Error(`There is no state "${wanted}"`);
  if (out !== undefined) await mkdir(out, { recursive: true });
  const drawer = await openDrawer('retail', ...languages);

  const takePhone = async (state: StateName, language: string) => {
    const phone = await drawer.takePhone({ language, size: 'small' });
    const { simulator, context } = phone;
    // The state decides which device shows it, so this comes before signing in, which needs that
    // device.
    const deviceId = showState(simulator, state);
    const page = await context.newPage();
    await signInBeforehand(page, simulator, 'demo@tavlo.test', deviceId);
    await page.goto(simulator.url);
    await page.evaluate(settle);
    // The app itself tells its routes through a global, which can be read only once it has
    // started.
    const routes = await page.evaluate<readonly string[]>('routeNames');
    await page.close();
    return { ...phone, routes };
  };

  /** What can't be read on the open page, each text with the sizes at which that is so. */
  const lookAt = async (page: Page, locales: readonly string[], picture: string) => {
    // Keyed by the finished line, so that a text with the same fault at several sizes is listed
    // once, as in "(320, 320×1.3)".
    const found = new Map<string, Set<string>>();
    for (const font of fonts) {
      await setTextSize(page, Number(font));
      for (const width of widths) {
        // Widths without a height of their own, such as 390, get 844.
        await page.setViewportSize({ width: Number(width), height: heights[width] ?? 844 });
        const size = font === '1' ? width : `${width}×${font}`;
        // The function is sent to the page as source, so it can use nothing from its module. It
        // goes through the locales in order and leaves the page in the last one, which is the one
        // a picture shows.
        const faults = await page.evaluate(findCutOff, locales);
        for (const { locale, text, fault } of faults) {
          const line = `  ${locale} ${fault}: ${text}`;
          found.set(line, (found.get(line) ?? new Set()).add(size));
        }
        if (out !== undefined && faults.length > 0)
          await page.screenshot({ path: `${out}/${picture}-${size}.png` });
      }
    }
    return [...found].map(([line, sizes]) => `${line} (${[...sizes].join(', ')})`);
  };

  // A layout is mirrored from its start on or never; all languages of one direction share a phone.
  const groups = [false, true]
    .map(mirrored => languages.filter(language => isMirrored(language) === mirrored))
    .filter(group => group.length > 0);
  // The one state in which all screens are opened; the others show home only. A state asked for
  // takes this part itself, and then no others are left.
  const full = wanted ?? 'scheduled';
  const shown = wanted === undefined ? (Object.keys(states) as StateName[]) : [wanted];
  let seen = 0;

  const lookThrough = async (state: StateName, group: readonly string[]) => {
    // The group's first language sets the direction in which this phone is laid out.
    const phone = await takePhone(state, group[0] ?? '');
    // The app's names have an underscore and the old code for Hebrew: he-IL becomes iw_IL.
    const locales = group.map(language => language.replace('-', '_').replace('he', 'iw'));
    const look = async (route: string) => {
      const page = await phone.context.newPage();
      const query = new URLSearchParams({ ...usual, ...own[route] });
      await page.goto(`${phone.simulator.url}/${route}?${query}`);
      await page.evaluate(settle);
      const lines = await lookAt(page, locales, `${route}-${state}-${group[0]}`);
      if (lines.length > 0) {
        process.exitCode = 1;
        // Printed in one call, since several screens are looked at together and their lines would
        // mix.
        console.log([`${route}, ${state}`, ...lines].join('\n'));
      }
      seen++;
      await page.close();
    };
    // The part of a name from the command line narrows either list; when it is empty, every route
    // contains it.
    const routes = state === full ? [...tabs, ...phone.routes] : tabs.slice(0, 1);
    await severalAtOnce(routes.filter(name => name.includes(part)).map(route => () => look(route)));
    await phone.putBack();
  };

  const severalAtOnce = async (jobs: (() => Promise<void>)[]) => {
    const work = async () => {
      // All workers take from the same array. Taking a job is one step without waiting, so no two
      // get the same one.
      for (let job = jobs.shift(); job !== undefined; job = jobs.shift()) await job();
    };
    await Promise.all(Array.from({ length: Number(pages) }, work));
  };
  const visits = shown.flatMap(state => groups.map(group => ({ state, group })));
  // One visit after another, because each already opens as many screens at once as allowed. Three
  // visits together, with three pages each, would have nine open.
  for (const { state, group } of visits.filter(visit => visit.state === full))
    await lookThrough(state, group);
  // These visits have one screen at most, so here it is the visits that run side by side.
  await severalAtOnce(
    visits
      .filter(({ state }) => state !== full)
      .map(
        ({ state, group }) =>
          () =>
            lookThrough(state, group),
      ),
  );
  console.log(`${seen} screens looked at`);
  await drawer.close();
}

void main();
