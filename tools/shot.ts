/*
 * Takes a picture of one screen of the app as a phone would show it, with a simulated cloud behind
 * it. The command line decides on the phone, the account and the state of the garden. The
 * simulator is put in that state before the app is opened, and the session is stored before that
 * too, so the first load already finds both. A route the app doesn't know, or an option with a
 * wrong value, ends the run with a message by way of giveUp.
 */
import { conditions, unboxByName } from '@simulator/devices/boxes';
import { isStateName, showState, states } from '@simulator/devices/states';
import { phones, setTextSize, signInBeforehand } from './phone';
import type { Page } from '@playwright/test';
import { giveUp } from './processes';
import { openDrawer } from './pocket';
import { parseArgs } from 'node:util';

const usage = `npm run shot -- [route] [options]
  --account demo   whose phone it is: demo, new, kim (a neighbour), or none for someone signed out
  --state watering what the garden is at: ${Object.keys(states).join(', ')}
  --second 30      for how long it has been so
  --new rk42       a device beside the phone that is to be set up; may come several times, and in a state of
                   its own, such as jnv:no-sim (${Object.keys(conditions).join(', ')})
  --press "Next"   presses what is called so, once the screen is there; may come several times
  --size large     or small, the smallest phone that people still have
  --font 1.3       larger texts, as the phone's settings offer them
  --language he-IL the phone's language, as far as it is translated; Hebrew mirrors the layout, and en-XA is an
                   invented one with texts that are two fifths longer
  --dark           the dark theme
  --pro            the edition for professionals
  --out file.png   where the picture goes; else shots/<route>.png`;

const options = {
  account: { type: 'string', default: 'demo' },
  state: { type: 'string', default: 'scheduled' },
  second: { type: 'string' },
  new: { type: 'string', multiple: true },
  press: { type: 'string', multiple: true },
  size: { type: 'string', default: 'large' },
  font: { type: 'string', default: '1' },
  language: { type: 'string', default: 'en-US' },
  dark: { type: 'boolean', default: false },
  pro: { type: 'boolean', default: false },
  out: { type: 'string' },
  help: { type: 'boolean', default: false },
} as const;

/**
 * Own properties count alone, so that an inherited name such as "toString" doesn't pass for a
 * size.
 */
const isSize = (name: string): name is keyof typeof phones => Object.hasOwn(phones, name);

/** Whatever is called so: a button, a row, a tab. */
async function press(page: Page, name: string): Promise<void> {
  // A button whose name is also its visible text matches both ways, and a click refuses more than
  // one match, hence the first visible one. Names match in part and in either case: "next" also
  // finds "Next week".
  const named = page.getByRole('button', { name }).or(page.getByText(name)).filter({ visible: true });
  await named.first().click();
  await page.waitForLoadState('networkidle');
  // The next screen slides in.
  await page.waitForTimeout(600);
}

/** How alike two names are: the share of pairs of letters that both have. */
function likeness(one: string, other: string): number {
  // "home" becomes ho, om and me. A pair that comes twice in a name counts once.
  const [pairs, others] = [one, other].map(
    name => new Set(Array.from({ length: name.length - 1 }, (_, at) => name.slice(at, at + 2))),
  );
  // "home" and "hose" share "ho" of three pairs each: 2 × 1 / (3 + 3) = 0.33. Equal names give 1,
  // and names without a common pair give 0.
  return (2 * pairs!.intersection(others!).size) / (pairs!.size + others!.size);
}

const alikeShown = 8;

/** An address that leads nowhere shows home: better no picture than that of another screen. */
async function checkRoute(page: Page, route: string): Promise<void> {
  // What follows "?" doesn't belong to the name. An empty name is the start, which needs no check.
  const [name = ''] = route.split('?');
  // The names are globals of the app's page, so this works only after the route has been opened.
  const names = await page.evaluate<readonly string[]>('[...tabNames, ...routeNames]');
  if (name === '' || names.includes(name)) return;
  const alike = names.toSorted((one, other) => likeness(name, other) - likeness(name, one));
  throw new Error(`There is no screen "${name}", but these:\n  ${alike.slice(0, alikeShown).join('\n  ')}`);
}

async function main() {
  const { values, positionals } = parseArgs({ options, allowPositionals: true });
  const { account, state, second, font, language, dark, pro, help } = values;
  const [route = ''] = positionals;
  if (help) return console.log(usage);
  const { size } = values;
  if (!isSize(size)) throw new Error(`There is no size "${size}".\n${usage}`);
  if (!isStateName(state)) throw new Error(`There is no state "${state}".\n${usage}`);

  const drawer = await openDrawer(pro ? 'pro' : 'retail', language);
  const { simulator, context, putBack } = await drawer.takePhone({ language, size, isDark: dark });
  const deviceId = showState(simulator, state, { second: second === undefined ? undefined : Number(second) });
  for (const device of values.new ?? []) unboxByName(simulator, device);
  const page = await context.newPage();
  page.on('pageerror', error => console.error(error));
  await setTextSize(page, Number(font));
  // Only the demo account opens at the device that showState returned; others are signed in
  // without a remembered one.
  const shown = account === 'demo' ? deviceId : undefined;
  if (account !== 'none') await signInBeforehand(page, simulator, `${account}@tavlo.test`, shown);
  await page.goto(`${simulator.url}/${route}`, { waitUntil: 'networkidle' });
  await checkRoute(page, route);

  for (const name of values.press ?? []) await press(page, name);

  // Route "garden" with --dark goes to shots/garden-dark.png. A path given with --out stays as it
  // is.
  const file = values.out ?? `shots/${route === '' ? 'start' : route}${dark ? '-dark' : ''}.png`;
  await page.screenshot({ path: file, animations: 'disabled' });
  console.log(file);
  await putBack();
  await drawer.close();
}

void main().catch(giveUp);
